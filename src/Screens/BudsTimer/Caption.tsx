import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Text } from '../../Components/Text';
import type { IconProps } from '../../Icons/icon';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/Theme';

export const Caption = ({ icon: Icon, text }: { icon: ComponentType<IconProps>; text: string }) => (
  <View style={styles.row}>
    <Icon iconSize={16} color={getColor('$textSecondary')} />
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = EStyleSheetWrapper.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  text: { flexShrink: 1, fontSize: 14, color: '$textSecondary' },
});

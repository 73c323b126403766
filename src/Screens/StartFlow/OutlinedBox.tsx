import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CloseButton } from '../../Components/Header/CloseButton';
import { Text } from '../../Components/Text';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  title: string;
  onPressClose: () => void;
  testId?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A panel that has unfolded in its screen, with a title line and a way to close it. */
export const OutlinedBox = ({ title, onPressClose, testId, style, children }: Props) => (
  <View style={[styles.box, style]} testID={testId}>
    <Text style={styles.title}>{title}</Text>
    <CloseButton size={44} style={styles.close} onPress={onPressClose} />
    {children}
  </View>
);

const styles = EStyleSheetWrapper.create({
  box: {
    alignSelf: 'stretch',
    marginHorizontal: 32,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '$textSecondary',
  },
  title: {
    // A long list below gives way instead.
    flexShrink: 0,
    marginVertical: 16,
    marginHorizontal: 40,
    fontSize: 16,
    textAlign: 'center',
    color: '$textPrimary',
  },
  // Its cross lies above and left of its middle: so it stands in one line with the title.
  close: {
    position: 'absolute',
    zIndex: 1,
    top: 2,
    right: 2,
    width: 44,
    height: 44,
    paddingTop: 8,
    paddingLeft: 6,
  },
});

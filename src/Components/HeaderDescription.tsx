import { View } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { Divider } from './Divider';
import { Text } from './Text';

/** What a settings screen is about, under its header. */
export const HeaderDescription = ({ messages }: { messages: string }) => (
  <View style={styles.block}>
    <Text style={styles.text}>{messages}</Text>
    <Divider />
  </View>
);

const styles = EStyleSheetWrapper.create({
  block: { width: '100%' },
  text: {
    marginHorizontal: 20,
    marginVertical: 12,
    fontSize: 12,
    lineHeight: 17,
    color: '$textSecondary',
  },
});

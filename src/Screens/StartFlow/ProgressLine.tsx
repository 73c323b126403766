import { ActivityIndicator, View } from 'react-native';
import { Text } from '../../Components/Text';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

/** What the app is doing, with a sign that it goes on. */
export const ProgressLine = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <Text style={styles.text}>{text}</Text>
    <ActivityIndicator size="small" color="gray" />
  </View>
);

const styles = EStyleSheetWrapper.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginHorizontal: 32,
  },
  text: { flexShrink: 1, color: '$textPrimary' },
});

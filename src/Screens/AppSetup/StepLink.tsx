import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Text } from '../../Components/Text';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

/** A quieter way than the button of the page. */
export const StepLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <PressableOpacity role="link" style={styles.link} onPress={onPress}>
    <Text style={styles.title}>{title}</Text>
  </PressableOpacity>
);

const styles = EStyleSheetWrapper.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 48, paddingHorizontal: 20 },
  title: { fontSize: 14, textDecorationLine: 'underline', color: '$textSecondary' },
});

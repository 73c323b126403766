import type { StyleProp, TextStyle } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Text } from '../../Components/Text';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** A quieter way than the button of the page. It looks like a link but leads nowhere outside the app. */
export const StepLink = ({ title, titleStyle, onPress }: Props) => (
  <PressableOpacity style={styles.link} onPress={onPress}>
    <Text style={[styles.title, titleStyle]}>{title}</Text>
  </PressableOpacity>
);

const styles = EStyleSheetWrapper.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 48, paddingHorizontal: 20 },
  title: {
    fontSize: 14,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: '$textSecondary',
  },
});

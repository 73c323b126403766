import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { TouchableOpacity } from '../pressables';
import { Text } from '../Text';

interface Props {
  buttonStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  iconSrc: ImageSourcePropType;
  textStyle?: StyleProp<TextStyle>;
  children: string;
}

/** A white row with a picture and a label. */
export const Button = ({ buttonStyle, onPress, iconSrc, textStyle, children }: Props) => (
  <TouchableOpacity
    role="button"
    // On phones the fading touchable passes on only this one.
    accessibilityRole="button"
    activeOpacity={0.5}
    onPress={onPress}
    style={[styles.row, buttonStyle]}
  >
    <Image source={iconSrc} style={styles.icon} />
    <Text style={[styles.label, textStyle]}>{children}</Text>
  </TouchableOpacity>
);

const styles = EStyleSheetWrapper.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: white,
  },
  icon: { width: 28, height: 28, marginRight: 12 },
  label: { fontSize: 16, fontWeight: 'bold', color: '#2c2c2c' },
});

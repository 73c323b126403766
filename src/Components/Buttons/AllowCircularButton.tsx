import { type StyleProp, View, type ViewStyle } from 'react-native';
import { VArrowSvg } from '../../Icons';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { PressableOpacity } from './PressableOpacity';

interface Props {
  /** Degrees: 0 points down, 90 left, 180 up, 270 right. */
  arrowRotate: number;
  onPress: () => void;
  testId?: string;
  /** Its padding is how far the touch area reaches beyond the circle. */
  style?: StyleProp<ViewStyle>;
  /** Takes no taps, and looks as before. */
  isDisabled?: boolean;
  'aria-label': string;
  'aria-expanded'?: boolean;
}

export const AllowCircularButton = ({
  arrowRotate,
  testId,
  style,
  isDisabled,
  ...props
}: Props) => (
  <PressableOpacity {...props} disabled={isDisabled} testID={testId} style={[styles.area, style]}>
    <View style={styles.circle}>
      <VArrowSvg rotate={arrowRotate} />
    </View>
  </PressableOpacity>
);

const styles = EStyleSheetWrapper.create({
  area: { padding: 12 },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$backgroundSecondary',
  },
});

import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { FittingText } from '../FittingText';
import { TouchableOpacity } from '../pressables';
import { TouchArea } from '../TouchArea';
import { PressableOpacity } from './PressableOpacity';

export interface TextButtonProps {
  title: string;
  onPress?: () => void;
  enabled?: boolean;
  height?: number;
  /** Without it the button is as wide as its title needs. */
  width?: number;
  isZeroBorder?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testId?: string;
  /** Fades at once when pressed and makes no click sound. */
  pressableComponent?: boolean;
  /** Among buttons that stand closely over each other, from their middle: -0.5 and 0.5 for two. */
  placeInStack?: number;
}

/** Stacked buttons share the gap between them, and take what a finger still lacks from outside. */
const SHIFT_PER_PLACE = 8;

/** A pill with a title. */
export function TextButton({
  title,
  onPress,
  enabled = true,
  height = 30,
  width,
  isZeroBorder = false,
  bodyStyle,
  titleStyle,
  testId = '',
  pressableComponent = false,
  placeInStack = 0,
}: TextButtonProps) {
  const Touchable = pressableComponent ? PressableOpacity : TouchableOpacity;
  return (
    <Touchable
      role="button"
      // On phones the fading touchable passes on only this one.
      accessibilityRole="button"
      aria-disabled={!enabled}
      disabled={!enabled}
      onPress={onPress}
      testID={testId}
      style={[
        styles.body,
        width === undefined ? styles.growing : { width },
        isZeroBorder && styles.borderless,
        bodyStyle,
        { opacity: enabled ? 1 : 0.5, height, borderRadius: height / 2 },
      ]}
    >
      {/* Measured from inside the border. */}
      <TouchArea height={height - 2} shift={placeInStack * SHIFT_PER_PLACE} />
      <FittingText style={[styles.title, titleStyle, { lineHeight: height - 4 }]}>
        {title}
      </FittingText>
    </Touchable>
  );
}

const styles = EStyleSheetWrapper.create({
  body: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  growing: { minWidth: 120, maxWidth: '100%', paddingHorizontal: 10 },
  borderless: { borderWidth: 0, paddingTop: 1 },
  title: { fontSize: 14, textAlign: 'center' },
});

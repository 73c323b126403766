import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../Native/phone';
import { onNativeDriver } from '../nativeDriver';
import { Pressable } from '../pressables';
import { lowShadow } from '../shadows';
import { TouchArea } from '../TouchArea';
import { untouched } from '../untouched';

const REPEAT_MS = 120;

interface Props {
  width: number;
  height: number;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  /** Border of a disabled button. */
  textColor?: ColorValue;
  dropShadow?: boolean;
  disable?: boolean;
  innerItem?: ReactNode;
  positionStyle?: StyleProp<ViewStyle>;
  /** At the touch, not at the release. */
  onPress?: () => void;
  onPressOut?: () => void;
  /** Again and again while held, with 1, 2, 3 and so on. */
  onLongPress?: (count: number) => void;
  testId?: string;
  /** What a screen reader says; without it, the text of `innerItem`. */
  'aria-label'?: string;
}

/** Shrinks under the finger and springs back; repeats while held. */
export function SpringButton({
  width,
  height,
  backgroundColor,
  borderColor,
  textColor,
  dropShadow = false,
  disable = false,
  innerItem,
  positionStyle,
  onPress,
  onPressOut,
  onLongPress,
  testId,
  'aria-label': label,
}: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  const repeat = useRef<number | undefined>(undefined);
  const latest = useRef(onLongPress);
  latest.current = onLongPress;

  const letGo = useCallback(() => {
    phone().timers.clearInterval(repeat.current);
    repeat.current = undefined;
    Animated.spring(scale, {
      toValue: 1,
      friction: 0,
      overshootClamping: true,
      ...onNativeDriver,
    }).start();
  }, [scale]);

  // A button that is disabled or removed under the finger hears of no release: its repeat would go on
  // and drive the device to the end of its range.
  useEffect(() => {
    if (disable) letGo();
  }, [disable, letGo]);
  // Without springing back: the native driver fails on a view that has gone.
  useEffect(() => () => phone().timers.clearInterval(repeat.current), []);

  const press = () => {
    onPress?.();
    Animated.timing(scale, { toValue: 0.9, duration: 40, ...onNativeDriver }).start();
  };
  const release = () => {
    letGo();
    onPressOut?.();
  };
  const hold = () => {
    if (!onLongPress) return;
    let count = 0;
    phone().timers.clearInterval(repeat.current);
    repeat.current = phone().timers.setInterval(() => {
      count += 1;
      latest.current?.(count);
    }, REPEAT_MS);
  };
  const pressUntouched = untouched(() => {
    onPress?.();
    onPressOut?.();
  });

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disable}
      disabled={disable}
      android_disableSound
      // Without one, a browser drops a click that ends before the press has begun to count.
      onPress={pressUntouched}
      onPressIn={press}
      onPressOut={release}
      onLongPress={hold}
      style={positionStyle}
      testID={testId}
    >
      <TouchArea width={width} height={height} />
      <Animated.View
        style={[
          styles.frame,
          dropShadow && !disable && styles.shadow,
          {
            width,
            height,
            borderRadius: height / 2,
            backgroundColor,
            borderColor: disable ? textColor : borderColor,
            opacity: disable ? 0.2 : 1,
            transform: [{ scale }],
          },
        ]}
      >
        {innerItem}
      </Animated.View>
    </Pressable>
  );
}

const styles = EStyleSheetWrapper.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  shadow: lowShadow,
});

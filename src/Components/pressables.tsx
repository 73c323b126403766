/** The kit's pressables, which the rule of second taps can tell from what lies beside them. */
import type { ComponentProps } from 'react';
import {
  type GestureResponderEvent,
  Pressable as KitPressable,
  TouchableOpacity as KitTouchableOpacity,
} from 'react-native';
import { readerPressed } from './screenReader';
import { useControlMark } from './taps/controlMark';

type OnPress = ((event: GestureResponderEvent) => void) | null | undefined;

const telling = (onPress: OnPress) =>
  onPress
    ? (event: GestureResponderEvent) => {
        readerPressed(event?.currentTarget);
        onPress(event);
      }
    : undefined;

export function Pressable(props: ComponentProps<typeof KitPressable>) {
  const onPress = telling(props.onPress);
  /** Otherwise VoiceOver touches the middle of the control, where another one may lie. */
  const tap = (event?: GestureResponderEvent) => event && !props.disabled && onPress?.(event);
  return (
    <KitPressable
      id={useControlMark(props)}
      {...props}
      onPress={onPress}
      onAccessibilityTap={tap}
    />
  );
}

export const TouchableOpacity = (props: ComponentProps<typeof KitTouchableOpacity>) => (
  <KitTouchableOpacity id={useControlMark(props)} {...props} onPress={telling(props.onPress)} />
);

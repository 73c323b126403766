/** The kit's pressables, which the rule of second taps can tell from what lies beside them. */
import type { ComponentProps } from 'react';
import { Pressable as KitPressable, TouchableOpacity as KitTouchableOpacity } from 'react-native';
import { useControlMark } from './taps/controlMark';

export const Pressable = (props: ComponentProps<typeof KitPressable>) => (
  <KitPressable id={useControlMark(props)} {...props} />
);

export const TouchableOpacity = (props: ComponentProps<typeof KitTouchableOpacity>) => (
  <KitTouchableOpacity id={useControlMark(props)} {...props} />
);

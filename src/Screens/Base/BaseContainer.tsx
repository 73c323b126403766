import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ScreenBaseOptions, useScreenBase } from './useScreenBase';

interface Props extends ScreenBaseOptions {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The screen base as a view around the screen.
 * @kept For a screen that is a class, and can call no hook.
 */
export function BaseContainer({ style, children, ...options }: Props) {
  useScreenBase(options);
  return <View style={style}>{children}</View>;
}

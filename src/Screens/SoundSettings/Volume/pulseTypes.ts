import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const AT_REST = { opacity: 0, scale: 1 };

export interface PulseHandle {
  /** The last step leads back to rest. */
  play(steps: readonly { toValue: number; duration: number }[]): void;
}

export interface PulseProps {
  ref: Ref<PulseHandle>;
  of: keyof typeof AT_REST;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

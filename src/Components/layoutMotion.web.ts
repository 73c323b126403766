import type { ViewStyle } from 'react-native';

/** A browser animates by style, not by announcement. */
export const animateNextLayout = (): void => {};

export const movingHeight = {
  transitionProperty: 'height',
  transitionDuration: '300ms',
} as ViewStyle;

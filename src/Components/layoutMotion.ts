import { LayoutAnimation, type LayoutAnimationConfig, type ViewStyle } from 'react-native';

/** Animates whatever the next drawing moves. */
export const animateNextLayout = (
  config: LayoutAnimationConfig = LayoutAnimation.Presets.easeInEaseOut,
): void => LayoutAnimation.configureNext(config);

/** Style of a view whose height is to move with it. */
export const movingHeight: ViewStyle | undefined = undefined;

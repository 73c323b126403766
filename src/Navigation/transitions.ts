/** How the cards of the stack come and go. */
import {
  type StackCardInterpolatedStyle,
  type StackCardInterpolationProps,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { Animated } from 'react-native';

/** Headers cross-fade in every transition. */
const { transitionSpec, headerStyleInterpolator } = TransitionPresets.SlideFromRightIOS;

const between = (
  progress: Animated.AnimatedInterpolation<number>,
  from: number,
  to: number,
): Animated.AnimatedInterpolation<number> =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' });

/** Distances in widths of the screen: where the card comes from, where a newer card pushes it. */
const slide =
  (comesFrom: number, pushedTo: number) =>
  ({
    current,
    next,
    inverted,
    layouts: { screen },
  }: StackCardInterpolationProps): StackCardInterpolatedStyle => {
    const opening = between(current.progress, comesFrom * screen.width, 0);
    const covered = next ? between(next.progress, 0, pushedTo * screen.width) : 0;
    return {
      cardStyle: {
        transform: [
          { translateX: Animated.multiply(opening, inverted) },
          { translateX: Animated.multiply(covered, inverted) },
        ],
      },
      overlayStyle: { opacity: between(current.progress, 0, 0.07) },
      shadowStyle: { shadowOpacity: between(current.progress, 0, 0.3) },
    };
  };

const cardStyleInterpolationFromRight = slide(1, -0.3);
const cardStyleInterpolationFromLeft = slide(-1, 1);
const cardStyleInterpolationFadeIn = ({
  current,
}: StackCardInterpolationProps): StackCardInterpolatedStyle => ({
  cardStyle: { opacity: current.progress },
});

const transition = (
  cardStyleInterpolator: StackNavigationOptions['cardStyleInterpolator'],
): StackNavigationOptions => ({ transitionSpec, headerStyleInterpolator, cardStyleInterpolator });

export const transitionOptionfromRight = transition(cardStyleInterpolationFromRight);
export const transitionOptionfromLeft = transition(cardStyleInterpolationFromLeft);
export const transitionOptionFadeIn = transition(cardStyleInterpolationFadeIn);
export const transitionOptionFromBottom: StackNavigationOptions =
  TransitionPresets.ModalSlideFromBottomIOS;

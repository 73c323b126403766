import type { ViewProps } from 'react-native';
import { isAndroid } from '../../Utils/Platform';

export interface Adjustable {
  /** What a screen reader calls it. */
  name: string | undefined;
  /** The value as the screen shows it. */
  text: string;
  min: number;
  max: number;
  now: number;
  isDisabled?: boolean;
  isUpright?: boolean;
  /** By keyboards and screen readers, which cannot drag. */
  onStep: (steps: number) => void;
  /** How many steps a screen reader takes at once. */
  stride?: number;
}

const STEPS = [{ name: 'increment' }, { name: 'decrement' }];

/**
 * For a view whose value is turned: a slider, a wheel, the handle of a row. VoiceOver turns only what is
 * "adjustable", which the kit's newer `role` does not know. Of the range only the value is told: with its
 * ends, Android would read out a percentage beside the text.
 */
export const adjustable = ({ name, text, now, isDisabled, onStep, stride = 1 }: Adjustable) =>
  ({
    accessible: true,
    focusable: !isDisabled,
    accessibilityRole: 'adjustable',
    'aria-label': name,
    'aria-disabled': isDisabled ?? false,
    'aria-valuenow': now,
    'aria-valuetext': text,
    // An iPhone steps without them, and would put them in the place of its own swipe.
    accessibilityActions: isAndroid() ? STEPS : undefined,
    onAccessibilityAction: ({ nativeEvent }) =>
      onStep(nativeEvent.actionName === 'increment' ? stride : -stride),
  }) satisfies ViewProps;

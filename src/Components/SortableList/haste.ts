import { makeMutable } from 'react-native-reanimated';

const HOLD_MS = 100;
/** A finger that moves further before that scrolls the page. */
const SLACK = 5;

// The library knows one way to lift a row, so these change with the place that the finger is on.
export const holdMs = makeMutable(HOLD_MS);
export const slack = makeMutable(SLACK);

export function liftAtOnce(isAtOnce: boolean): void {
  'worklet';
  holdMs.value = isAtOnce ? 0 : HOLD_MS;
  slack.value = isAtOnce ? Number.MAX_VALUE : SLACK;
}

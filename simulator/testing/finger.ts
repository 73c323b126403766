import { act } from '@testing-library/react-native';
import { touchEvents } from './touchEvents';

type Handler = 'StartShouldSetResponderCapture' | 'MoveShouldSetResponderCapture';
type Phase = 'ResponderGrant' | 'ResponderMove' | 'ResponderEnd' | 'ResponderRelease';

interface Touched {
  props: Record<string, unknown>;
}

/**
 * A finger on a view that follows drags. Distances are points from where it went down, which `place`
 * tells for a view that asks.
 */
export function finger({ props }: Touched, place?: { locationX: number; locationY: number }) {
  const { event, last } = touchEvents(place);

  const send = async (
    name: Handler | Phase | 'ResponderTerminate',
    x: number,
    y: number,
    n = 1,
  ) => {
    let answer: unknown;
    await act(async () => {
      const handler = props[`on${name}`] as ((payload: unknown) => unknown) | undefined;
      answer = handler?.(event(x, y, n));
    });
    return answer === true;
  };

  let isHeld = false;
  const grant = async (taken: boolean) => {
    if (!taken || isHeld) return;
    isHeld = true;
    await send('ResponderGrant', last.x, last.y);
  };

  return {
    down: async () => grant(await send('StartShouldSetResponderCapture', 0, 0)),
    async move(x: number, y: number, fingers = 1) {
      if (!isHeld) await grant(await send('MoveShouldSetResponderCapture', x, y, fingers));
      if (isHeld) await send('ResponderMove', x, y, fingers);
    },
    async up() {
      if (!isHeld) return;
      isHeld = false;
      await send('ResponderEnd', last.x, last.y, 0);
      await send('ResponderRelease', last.x, last.y, 0);
    },
    /** The system hands the gesture to another view. */
    async takeAway() {
      isHeld = false;
      await send('ResponderTerminate', last.x, last.y);
    },
  };
}

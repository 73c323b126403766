import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Grip } from './Grip';
import { holdMs, slack } from './haste';

type Callbacks = Record<string, () => void>;
let callbacks: Callbacks = {};

jest.mock('react-native-reanimated', () => ({ makeMutable: (value: unknown) => ({ value }) }));
jest.mock('react-native-gesture-handler', () => ({
  GestureDetector: ({ children }: { children: unknown }) => children,
  useManualGesture: (config: Callbacks) => {
    callbacks = config;
  },
}));

// The library tells these two for certain: no final state follows a touch that activates nothing.
test.each(['onTouchesUp', 'onTouchesCancel'])(
  'after a touch of its sign, a row must be held again before it moves: %s',
  async (end) => {
    await render(
      <Grip>
        <Text>sign</Text>
      </Grip>,
    );
    const atRest = [holdMs.value, slack.value];
    callbacks.onTouchesDown?.();
    expect(holdMs.value).toBe(0);
    callbacks[end]?.();
    expect([holdMs.value, slack.value]).toEqual(atRest);
  },
);

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { wait } from '../../../simulator/testing/phone';
import { SpringButton } from './SpringButton';

const calls: string[] = [];
const button = (disable = false) => (
  <SpringButton
    width={40}
    height={40}
    disable={disable}
    aria-label="Louder"
    onPress={() => calls.push('press')}
    onLongPress={(count) => calls.push(`hold ${count}`)}
    onPressOut={() => calls.push('out')}
  />
);

beforeEach(() => {
  calls.length = 0;
});

const touch = async () => {
  await fireEvent(screen.getByRole('button'), 'responderGrant', {
    persist() {},
    nativeEvent: { pageX: 0, pageY: 0, timestamp: 0 },
  });
  await act(() => wait(500 + 250));
};

test('repeats while held', async () => {
  await render(button());
  await touch();
  expect(calls).toEqual(['press', 'hold 1', 'hold 2']);
});

test.each([
  [false, ['press', 'out']],
  [true, []],
])('keys and screen readers press it without a touch; disabled: %s', async (disable, expected) => {
  await render(button(disable));
  await fireEvent(screen.getByRole('button'), 'click', {});
  await fireEvent(screen.getByRole('button'), 'accessibilityTap', {});
  expect(calls).toEqual([...expected, ...expected]);
});

test.each([
  ['disabled', (view: Awaited<ReturnType<typeof render>>) => view.rerender(button(true))],
  ['removed', (view: Awaited<ReturnType<typeof render>>) => view.unmount()],
])('stops when %s under the finger', async (_how, end) => {
  const view = await render(button());
  await touch();
  await end(view);
  const soFar = [...calls];
  await act(() => wait(2000));
  expect(soFar).toContain('hold 2');
  expect(calls).toEqual(soFar);
});

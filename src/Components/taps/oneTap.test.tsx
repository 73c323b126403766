import { fireEvent, render, screen } from '@testing-library/react-native';
import { wait } from '../../../simulator/testing/phone';
import { switchOf } from '../../../simulator/testing/user';
import { sceneChanges } from '../../Utils/oneTap';
import { Pressable } from '../pressables';
import { ToggleSwitch } from '../ToggleSwitch/ToggleSwitch';
import { TapGuard } from './TapGuard';

/** A touched view as the kit gives it with an event. */
const element = (id: string, textContent = '', parentElement: object | null = null) => ({
  id,
  textContent,
  parentElement,
});

const window = element('');
const row = element('control row', 'Function', window);
const start = element('control button', 'Start', window);
const stop = element('control button', 'Stop', window);
const icon = element('', '', start);
const otherIcon = element('', '', start);
const plain = element('', '', window);

/** The root view, which sees each touch first. */
const guard = (): Record<string, (event: object) => unknown> =>
  screen.getByTestId('inside').parent?.props ?? {};
const at = (pageX: number, pageY = 100) => ({ nativeEvent: { pageX, pageY } });

beforeEach(async () => {
  await wait(1000);
  await render(
    <TapGuard>
      <Pressable testID="inside" />
    </TapGuard>,
  );
});

/** Answers whether it counts. */
function touch(target: object, x = 100): boolean {
  return guard().onStartShouldSetResponderCapture?.({ ...at(x), target }) === false;
}

async function tap(target: object, x = 100, endsAt = x): Promise<boolean> {
  const counts = touch(target, x);
  await wait(50);
  guard().onTouchEndCapture?.(at(endsAt));
  return counts;
}

test.each([
  ['the same control', start, start, 60, 100, true],
  ['another part of the same control', icon, otherIcon, 60, 100, true],
  ['another control', row, start, 300, 110, false],
  ['the same button with another name', start, stop, 60, 100, false],
  ['what was no control', plain, start, 60, 100, false],
  ['another control, after a while', row, start, 400, 100, true],
  ['another control, elsewhere', row, start, 60, 150, true],
])('a second tap on %s', async (_what, first, second, ms, x, counts) => {
  expect(await tap(first)).toBe(true);
  await wait(ms);
  expect(await tap(second, x)).toBe(counts);
});

test('whoever goes on tapping still means the first control', async () => {
  await tap(row);
  for (let more = 0; more < 4; more += 1) {
    await wait(200);
    expect(await tap(start)).toBe(false);
  }
  await wait(200);
  expect(await tap(row)).toBe(true);
});

test('a finger on its way does not mean what has just come in', async () => {
  sceneChanges();
  await wait(250);
  expect(await tap(start)).toBe(false);
  await wait(400);
  expect(await tap(start)).toBe(true);
});

test('a second tap on what moves in does not count for what follows it', async () => {
  sceneChanges();
  await wait(250);
  await tap(row);
  await wait(100);
  expect(await tap(start)).toBe(false);
  expect(await tap(row)).toBe(true);
});

test('a list can be flung again and again', async () => {
  await tap(row, 100, 180);
  await wait(60);
  expect(await tap(start)).toBe(true);
});

test("the system's switch turns back after a touch that did not count", async () => {
  const changes: boolean[] = [];
  await screen.rerender(
    <TapGuard>
      <Pressable testID="inside" />
      <ToggleSwitch
        aria-label="Touch lock"
        isSwitchOn={false}
        onChangeSwitch={(isOn) => changes.push(isOn)}
      />
    </TapGuard>,
  );
  const turn = () => fireEvent(switchOf('Touch lock'), 'change', { nativeEvent: { value: true } });
  await tap(row);
  await wait(60);
  touch(plain);
  await wait(500);
  await turn();
  guard().onTouchEndCapture?.(at(100));
  expect(changes).toEqual([]);
  // By a screen reader, without a touch.
  await wait(500);
  await turn();
  expect(changes).toEqual([true]);
});

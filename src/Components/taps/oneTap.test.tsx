import { fireEvent, render, screen } from '@testing-library/react-native';
import { clock, wait } from '../../../simulator/testing/phone';
import { switchOf } from '../../../simulator/testing/user';
import { sceneChanges } from '../../Utils/oneTap';
import { Pressable } from '../pressables';
import { ToggleSwitch } from '../ToggleSwitch/ToggleSwitch';
import { testId } from '../testId';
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
const back = (card: string) => element(`control ${card} button Back ${testId.back}`, '', window);

/** The root view, which sees each touch first. */
const guard = (): Record<string, (event: object) => unknown> =>
  screen.getByTestId('inside').parent?.props ?? {};
const at = (pageX: number, timestamp = clock.now()) => ({
  nativeEvent: { pageX, pageY: 100, timestamp },
});

beforeEach(async () => {
  await wait(1000);
  await render(
    <TapGuard>
      <Pressable testID="inside" />
    </TapGuard>,
  );
});

/** Answers whether it counts. A busy phone hears of it late. */
function touch(target: object, x = 100, lateMs = 0): boolean {
  const event = { ...at(x, clock.now() - lateMs), target };
  return guard().onStartShouldSetResponderCapture?.(event) === false;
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
  ['another control', row, start, 200, 110, false],
  ['the same button with another name', start, stop, 60, 100, false],
  ['what was no control', plain, start, 60, 100, false],
  ['another control, after a while', row, start, 280, 100, true],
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

test('"Back" leads as quickly as anybody likes through several screens', async () => {
  await tap(back('first'));
  sceneChanges();
  await wait(200);
  expect(await tap(start, 300)).toBe(false);
  await tap(back('first'));
  sceneChanges();
  await wait(200);
  expect(await tap(back('second'))).toBe(true);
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

test.each([
  ['onTouchEndCapture', 180],
  // Android takes the touch over after 8 points, and tells no more of it.
  ['onTouchCancel', 108],
])('a list can be flung again and again: %s', async (end, x) => {
  touch(row);
  await wait(50);
  guard()[end]?.(at(x));
  await wait(60);
  expect(await tap(start)).toBe(true);
});

test('a second finger counts beside the first, also on a screen that is new to both', async () => {
  sceneChanges(true);
  await wait(1000);
  touch(row);
  await wait(30);
  expect(touch(start, 300)).toBe(true);
});

// React Native tells only the touched control of its end, such as the "Edit" over a resting equalizer.
test('a second tap on what the first has taken itself away from does not count', async () => {
  touch(row);
  await wait(130);
  expect(touch(start)).toBe(false);
  await wait(280);
  expect(touch(start)).toBe(true);
});

test.each([
  ['quick, the screen slow', 300, true, true],
  ['too quick, the phone busy', 200, true, false],
  ['quick, and a dialog came by itself', 300, false, false],
])('a second tap elsewhere: the finger was %s', async (_what, ms, isScreen, counts) => {
  await tap(row);
  await wait(190);
  sceneChanges(isScreen);
  await wait(210);
  expect(touch(start, 300, 400 - ms)).toBe(counts);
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

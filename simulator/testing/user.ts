/** A user's hand on the screen and on the system's alerts. */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { after } from './after';
import { finger } from './finger';
import { phone, wait } from './phone';

type Element = Parameters<typeof fireEvent>[0];

/** In steps, since the screen draws only between them. */
export async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= 500) await act(() => wait(Math.min(left, 500)));
}

/** `fireEvent.press` would wait for the promise of a handler that in its turn waits for the clock. */
export async function click(element: Element, ms = 1000): Promise<void> {
  await fireEvent(element, 'click', {});
  await pass(ms);
}

/** Of several alike, the last one: dialogs come after their screens. */
function last(elements: Element[]): Element {
  const element = elements.at(-1);
  if (!element) throw new Error('No such control');
  return element;
}

export const tap = (name: string | RegExp, ms?: number) =>
  click(last(screen.getAllByRole('button', { name })), ms);

export const choose = (name: string, ms?: number) => click(screen.getByRole('radio', { name }), ms);

export const isChosen = (name: string): boolean =>
  screen.queryAllByRole('radio', { name, checked: true }).length > 0;

export const sees = (text: string | RegExp): boolean => screen.queryAllByText(text).length > 0;

/** The testing library does not find Android's switch by its role. */
export const switchOf = (name: string) =>
  last(screen.getAllByLabelText(name).filter(({ props }) => props.accessibilityRole === 'switch'));

export const isOn = (name: string): boolean => switchOf(name).props.on;

export async function flip(name: string, ms = 1000): Promise<void> {
  await fireEvent(switchOf(name), 'valueChange', !isOn(name));
  await pass(ms);
}

const sliderOf = (name: string) => last(screen.getAllByRole('adjustable', { name }));

export const sliderValue = (name: string): number => sliderOf(name).props['aria-valuenow'];

/** Puts a finger on one of the kit's sliders, laid out as long as its range: each point is one unit. */
export async function touchSlider(name: string, length: number) {
  const base = sliderOf(name).parent?.children[0];
  const track = typeof base === 'object' ? base.children[0] : undefined;
  if (typeof track !== 'object') throw new Error(`The slider ${name} has no track`);
  await fireEvent(track, 'layout', { nativeEvent: { layout: { width: length, height: length } } });
  const hand = finger(sliderOf(name));
  await hand.down();
  return hand;
}

/** Presses a button of the alert in front. */
export async function answer(button: string, ms = 1000): Promise<void> {
  const alert = phone.facilities.shown.alerts.at(-1);
  if (!alert) throw new Error(`No alert is open for "${button}"`);
  await after(() => alert.press(button), 0);
  await pass(ms);
}

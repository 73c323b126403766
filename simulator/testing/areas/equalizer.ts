/** The hand of a user of the equalizer screens. */
import { fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '../../../src/Utils/navigation';
import type { DeviceRecord, Patch } from '../../devices/DeviceRecord';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import { after } from '../after';
import { finger } from '../finger';
import { phone } from '../phone';
import { openScreen } from '../screen';

/** Until a change is written and saved. In two parts, since what a drawing begins takes its time too. */
export async function settled(change: () => unknown = () => {}): Promise<void> {
  await after(change);
  await after(() => {}, 1500);
}

export const bankOf = ({ state: { eq } }: SimulatedDevice) => eq.banks[eq.bank];

/** The screen in front is drawn last. */
export function control(
  role: 'button' | 'radio' | 'checkbox' | 'adjustable',
  name: string | RegExp,
) {
  const found = screen.getAllByRole(role, { name }).at(-1);
  if (!found) throw new Error(`No ${role} "${name}"`);
  return found;
}

export const press = (name: string | RegExp, role: Parameters<typeof control>[0] = 'button') =>
  settled(() => fireEvent.press(control(role, name)));

/** Reset, undo and redo act at the touch. */
export const touch = (name: string) => settled(() => fireEvent(control('button', name), 'pressIn'));

export const answer = (text?: string) =>
  settled(() => phone.facilities.shown.alerts.at(-1)?.press(text));

export async function chooseInMenu(entry: string): Promise<void> {
  await press('More options');
  await press(entry);
}

const TRACK = 240;

/** Holds the knob of a band; `by` moves it to so many steps from where it was taken. */
export async function holdKnob(frequency: string) {
  const knob = control('adjustable', frequency);
  const [track] = knob.parent?.queryAll(({ props }) => 'onLayout' in props) ?? [];
  if (track) await fireEvent(track, 'layout', { nativeEvent: { layout: { height: TRACK } } });
  const hand = finger(knob);
  await hand.down();
  return { by: (steps: number) => hand.move(0, (-steps * TRACK) / 24), up: hand.up };
}

export async function dragKnob(frequency: string, steps: number): Promise<void> {
  const knob = await holdKnob(frequency);
  await knob.by(steps);
  await knob.up();
  await settled();
}

/** From the home, by the gear of the equalizer's card. */
export async function openEqualizer(code: string, patch?: Patch<DeviceRecord>) {
  const opened = await openScreen('DeviceHome', code, patch);
  await press(/: Equalizer$/);
  return opened;
}

export const backToHome = () => after(() => navigate('DeviceHome'));

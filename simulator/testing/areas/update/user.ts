/** Somebody who reads the update's dialogs and does what they ask. */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppScreen } from '../../../../src/Logics/Alerts/Alerts';
import type { SimulatedDevice } from '../../../devices/SimulatedDevice';
import { takeOut } from '../../../devices/update/singleBuds';
import { phone, wait } from '../../phone';

type Node = typeof screen.container;

/** Dialogs are drawn at the end of each step, and a run waits for its dialogs. */
export const STEP_MS = 400;

export async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= STEP_MS) await act(() => wait(Math.min(left, STEP_MS)));
}

const textOf = (node: Node): string =>
  node.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join(' ');

/** From the end, where it stands: this is asked at every step. */
function dialog(node: Node | string = screen.container): Node | undefined {
  if (typeof node === 'string') return undefined;
  if (node.props.role === 'dialog') return node;
  for (const child of [...node.children].reverse()) {
    const found = dialog(child);
    if (found) return found;
  }
  return undefined;
}

/** What the alert or the dialog in front says, buttons included, in one line. */
export function shownText(): string {
  const alert = phone.facilities.shown.alerts.at(-1);
  const node = dialog();
  const text = alert ? `${alert.title} ${alert.message}` : node ? textOf(node) : '';
  return text.replace(/\s+/g, ' ').trim();
}

/** Presses what has this title in the alert or the dialog; false when nothing of the kind is enabled. */
export async function press(title: string): Promise<boolean> {
  const { alerts, loading } = phone.facilities.shown;
  const alert = alerts.at(-1);
  if (alert) {
    const hasButton = alert.buttons.some(({ text }) => text === title);
    if (hasButton) await act(async () => alert.press(title));
    return hasButton;
  }
  const [control] =
    dialog()?.queryAll(
      (node) =>
        ['button', 'link', 'checkbox'].includes(node.props.role ?? node.props.accessibilityRole) &&
        !node.props.accessibilityState?.disabled &&
        textOf(node).trim() === title,
    ) ?? [];
  if (!control || loading) return false;
  await fireEvent.press(control);
  return true;
}

const WAYS_ON = ['Yes', 'Start', 'Next', 'Restart', 'Close', 'Agree', 'Check Update Details'];

/** Does one thing that leads on, if there is any. */
export async function goOn(device: SimulatedDevice): Promise<void> {
  if (phone.facilities.shown.inFront) return act(async () => phone.foreground());
  const text = shownText();
  if (!text) return;
  if (/only the (product’s )?L side/.test(text)) takeOut(phone, device, 'L');
  if (/take out (only )?the R side/.test(text)) takeOut(phone, device, 'R');
  // It may be the next morning before somebody presses it.
  if (text.endsWith('Close')) expect(phone.facilities.shown.keptAwake).toBe(false);
  for (const title of WAYS_ON) if (await press(title)) return;
  if (text.includes('Remove the pairing')) await press('Go to Bluetooth settings');
}

export const isAllClosed = () =>
  !!AppScreen.modalDialogView?.canAcquireDialogId() &&
  !phone.facilities.shown.loading &&
  shownText() === '';

/** Goes on until a text shows, or else until all is closed; gives each text that was seen. */
export async function follow(device: SimulatedDevice, until?: string): Promise<string[]> {
  const seen: string[] = [];
  for (let ms = 0, quiet = 0; ms < 600_000; ms += STEP_MS) {
    await pass(STEP_MS);
    const text = shownText();
    if (text && text !== seen.at(-1)) seen.push(text);
    if (until && text.includes(until)) return seen;
    quiet = isAllClosed() ? quiet + STEP_MS : 0;
    if (quiet > 8000) break;
    await goOn(device);
  }
  if (until || !isAllClosed()) throw new Error(`No ${until ?? 'end'} after:\n${seen.join('\n')}`);
  return seen;
}

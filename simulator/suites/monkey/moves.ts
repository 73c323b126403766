/** All that the user can do at this moment, in the app or in what the system lays over it. */
import { testId } from '../../../src/Components/testId';
import { messages } from '../../../src/Localization/messages';
import { getCurrentScreenName } from '../../../src/Utils/navigation';
import { phone } from '../../testing/phone';
import type { AppWindow } from './AppWindow';
import { gestures, TAP } from './gestures';
import { pass, type Run } from './Run';
import { nameOf, textOf } from './views';

export interface Move {
  name: string;
  weight: number;
  /** It leaves the screen, the dialog or the sheet. */
  leadsOut?: boolean;
  /** It shows more controls. */
  unfolds?: boolean;
  testID?: string;
  make(): unknown;
}

export interface Offer {
  /** What lies over the screen, if anything does. */
  cover?: string;
  moves: Move[];
}

const isWayOut = (name: string, testID?: string) =>
  testID === testId.back ||
  testID === testId.close ||
  [messages.BU_14, messages.BU_23, messages.BU_25, messages.BU_28, messages.RA_121].includes(name);

const move = (name: string, make: () => unknown, leadsOut = false): Move => ({
  name,
  weight: 1,
  leadsOut,
  make,
});

/** Some press it until they see that something happens. */
async function pressBack(run: Run): Promise<void> {
  phone.back();
  if (!run.chance(run.haste / 2)) return;
  await pass(run.pick([80, 150, 300]));
  run.tell('  back key again');
  phone.back();
}

function backKey(run: Run): Move[] {
  // In a wizard it leaves the app, and all begins anew.
  const leadsOut = !getCurrentScreenName().startsWith('AppSetup');
  const key = { ...move('back key', () => pressBack(run), leadsOut), weight: leadsOut ? 1 : 0.1 };
  return phone.os === 'android' ? [key] : [];
}

function offerOfSystem(run: Run): Offer | undefined {
  const { shown, pictures, documents } = phone.facilities;
  const dialog = shown.dialogs.at(-1);
  if (dialog) {
    const answer = (allows: boolean) =>
      move(`${allows ? 'allow' : 'refuse'} ${dialog.permission}`, () => dialog.answer(allows));
    return { cover: 'a question of the system', moves: [answer(true), answer(false)] };
  }
  if (phone.port.app.state !== 'active') {
    const back = move('return to the app', () => phone.foreground());
    return { cover: 'another app', moves: shown.asking ? [] : [back] };
  }
  const { sheet, photos } = pictures;
  if (sheet) {
    const close = () => sheet.close(run.pick([undefined, ...photos]));
    return { cover: 'a sheet', moves: [move('close the sheet', close)] };
  }
  const { picker } = documents;
  if (picker) {
    const close = () =>
      picker.close(run.pick([undefined, { name: 'a.bin', content: 'no firmware' }]));
    return { cover: 'the picker', moves: [move('close the picker', close)] };
  }
  const alert = shown.alerts.at(-1);
  if (alert) {
    const cover = `the alert "${`${alert.title} ${alert.message}`.trim().slice(0, 60)}"`;
    const buttons = alert.buttons.map(({ text, style }) =>
      move(
        `"${text}" in ${cover}`,
        () => alert.press(text),
        style === 'cancel' || isWayOut(text ?? ''),
      ),
    );
    return { cover, moves: [...buttons, ...(alert.cancelable ? backKey(run) : [])] };
  }
  // Android's overlay is a dialog of its own, which keeps the back key from the app.
  if (shown.bootSplash) return { cover: 'the launch picture', moves: [] };
  return shown.loading ? { cover: 'the loading overlay', moves: [] } : undefined;
}

export async function offerNow(window: AppWindow, run: Run): Promise<Offer> {
  const ofSystem = offerOfSystem(run);
  if (ofSystem) return ofSystem;
  await window.settle();
  const { views, isDialog } = window.look();
  const isDeveloperMenu = getCurrentScreenName() === 'DebugSettings';
  const moves = views.flatMap((view) => {
    // Its switches make the app fail on purpose, and for good.
    const isBarred = isDeveloperMenu && view.props.accessibilityRole === 'switch';
    const fitting = isBarred ? [] : gestures.filter(({ fits }) => fits(view.props, view));
    const name = fitting.length > 0 ? nameOf(view) : '';
    const { testID, accessibilityState } = view.props;
    return fitting.map((gesture) => ({
      name: `${gesture.name} "${name}"`,
      weight: gesture.weight,
      leadsOut: isWayOut(name, testID),
      ...(gesture === TAP && { testID, unfolds: accessibilityState?.expanded === false }),
      async make() {
        const spot = await window.find(view);
        if (spot) await gesture.make(view, run, window, spot);
        else run.tell('  out of reach');
      },
    }));
  });
  const cover = isDialog && views[0] ? `the dialog "${textOf(views[0]).slice(0, 80)}"` : undefined;
  return { cover, moves: [...moves, ...backKey(run)] };
}

/** People tap twice. What has meanwhile come under the finger was not meant. */
import type { TestInstance } from 'test-renderer';
import { testId } from '../../../src/Components/testId';
import { phone } from '../../testing/phone';
import type { AppWindow } from './AppWindow';
import type { Offset } from './layout';
import { pass, type Run } from './Run';
import { nameOf } from './views';
import { worldNow } from './world';

/** By then, whatever the tap has set going has reached the device. */
const MOMENT_MS = 900;

export interface Seen {
  control?: TestInstance;
  name: string;
}

export const seenAt = (window: AppWindow, spot: Offset): Seen => {
  const control = window.controlAt(spot);
  return { control, name: control ? nameOf(control) : 'nothing' };
};

/** What the system lays over the app takes the touch, and has questions of its own. */
function isCovered(): boolean {
  const { shown, pictures, documents } = phone.facilities;
  return (
    phone.port.app.state !== 'active' ||
    !shown.appOpen ||
    shown.loading ||
    shown.alerts.length + shown.dialogs.length > 0 ||
    Boolean(pictures.sheet || documents.picker)
  );
}

export async function tapAgain(
  window: AppWindow,
  run: Run,
  spot: Offset,
  first: Seen,
  tap: () => Promise<boolean>,
): Promise<void> {
  if (!run.chance(run.haste)) return;
  const gap = run.pick([60, 100, 150, 200, 250]);
  await pass(gap);
  if (isCovered()) return;
  await window.settle();
  const second = seenAt(window, spot);
  // Each screen has a "Back" of its own, and the finger means them all.
  const isSame = second.control === first.control || second.control?.props.testID === testId.back;
  const isBlind = !isSame || second.name !== first.name;
  const told = `  again after ${gap}${isBlind ? `, on "${second.name}"` : ''}`;
  run.tell(told);
  if (!isBlind || !second.control) {
    await tap();
    return;
  }
  const number = run.countBlindTap();
  const isLeftOut = number === run.leavesOut;
  const wasTaken = isLeftOut ? await pass(40) : await tap();
  await pass(MOMENT_MS);
  if (!isLeftOut && !wasTaken) return;
  run.blindTaps.push({
    number,
    told: `after "${first.name}"${told}`,
    world: worldNow(run.devices),
  });
  run.isOver = isLeftOut;
}

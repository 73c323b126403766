import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import type { ModalDialogHost } from '../../Logics/Alerts/ModalDialogHost';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError, logDebugYellowBox } from '../../Utils/log';

const { Ringing, Disabled } = BudsTimerStateType;
const SECOND_TRY_MS = 2000;

/** Closes the alert that is up once its timer is silent. */
let closeIfSilent: (() => void) | undefined;

/** None once their device has gone. */
function ringingTimers(): BudsTimerParam[] {
  const isConnected = ConnectionStatusFunc.isConnected(ConnectionStatusFunc.getRefStatus());
  const slots = isConnected ? BudsTimerFunc.getRefBudsTimer() : [];
  return slots.filter(({ state }) => state.state === Ringing).map(({ param }) => param);
}

async function askToStop(dialogId: number, { labelName, timerId }: BudsTimerParam): Promise<void> {
  const pressed = await showMessageDialog(dialogId, {
    title: withName(messages.RINGING_TIMER_ALERT, labelName, 'xxx'),
    button: [{ title: messages.RINGING_TIMER_STOP, type: 'positive' }],
  });
  if (pressed !== 0) return;
  BudsTimerFunc.mutateState(timerId, Disabled).catch(() =>
    logDebugYellowBox(`Failed to stop timer: ID - [${timerId}]`),
  );
}

/** False when the alert has gone although its timer still rings: Android took the screens away. */
async function announceNext(host: ModalDialogHost): Promise<boolean> {
  const dialogId = await host.acquireDialogId();
  const [timer] = ringingTimers();
  const isSilent = () => !ringingTimers().some(({ timerId }) => timerId === timer?.timerId);
  const close = () => void host.dismissAndRelease(dialogId).catch(logDebugError);
  closeIfSilent = () => isSilent() && close();
  const stopWatchingLink = ConnectionManagerFunc.setOnDisconnected(close);
  try {
    if (timer) await askToStop(dialogId, timer);
  } finally {
    closeIfSilent = undefined;
    stopWatchingLink();
    close();
  }
  return isSilent();
}

/** A timer that rings gets its alert, which goes when the timer falls silent. */
export async function followTimers(): Promise<void> {
  closeIfSilent?.();
  const host = AppScreen.modalDialogView;
  if (!host || ringingTimers().length === 0) return;
  if (!host.canAcquireDialogId()) await sleep_promise(SECOND_TRY_MS);
  if (!host.canAcquireDialogId()) return;
  // The other timer may begin to ring under the alert of the first.
  while (ringingTimers().length > 0 && (await announceNext(host)));
}

import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import type { ModalDialogHost } from '../../Logics/Alerts/ModalDialogHost';
import { soundscapeWhenTimerEnd } from '../../Logics/Analytics/SoundscapeEvents';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import {
  BudsTimerFunc,
  type BudsTimerStateChange,
} from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError, logDebugYellowBox } from '../../Utils/log';

const { Ringing, Disabled } = BudsTimerStateType;
const SECOND_TRY_MS = 2000;

let closeAlert: (() => void) | undefined;

/** Nothing once it was stopped or restarted, or its device has gone. */
function ringingTimer(index: number): BudsTimerParam | undefined {
  const slot = BudsTimerFunc.getRefBudsTimer()[index];
  const isConnected = ConnectionStatusFunc.isConnected(ConnectionStatusFunc.getRefStatus());
  return isConnected && slot?.state.state === Ringing ? slot.param : undefined;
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

async function announce(host: ModalDialogHost, index: number): Promise<void> {
  if (!host.canAcquireDialogId()) await sleep_promise(SECOND_TRY_MS);
  if (!host.canAcquireDialogId() || !ringingTimer(index)) return;
  soundscapeWhenTimerEnd();
  if (SoundscapeFunc.getRefIsPlaying()) SoundscapeFunc.pause().catch(logDebugError);

  const dialogId = await host.acquireDialogId();
  const close = () => void host.dismissAndRelease(dialogId).catch(logDebugError);
  const stopWatchingLink = ConnectionManagerFunc.setOnDisconnected(close);
  closeAlert = close;
  try {
    const timer = ringingTimer(index);
    if (timer) await askToStop(dialogId, timer);
  } finally {
    closeAlert = undefined;
    stopWatchingLink();
    close();
  }
}

/** A timer that rings gets its alert; any other news of the timers closes that. */
export async function onTimerState({ index, state }: BudsTimerStateChange): Promise<void> {
  const host = AppScreen.modalDialogView;
  if (state !== Ringing) closeAlert?.();
  else if (host) await announce(host, index);
}

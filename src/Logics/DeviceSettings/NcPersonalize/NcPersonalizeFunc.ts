import { getDefaultStore } from 'jotai';
import { NcSystemResult, NcSystemResultReason } from '../../../Models/SoundTypes';
import { operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { setPersonalizedEvent } from '../../Analytics/NoiseCancelEvents';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { saveDoneUserSetting } from '../../Onboarding/saveDoneUserSetting';
import { Measurement, type Outcome, refusedStart } from '../AmbienceControl/measurement';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, operationOf, readSetting } from '../settingAccess';
import { CancelableNcPersonalizedState, DidNcPersonalizedState } from './NcPersonalizeState';
import { NcPersonalizeUtils } from './NcPersonalizeUtils';

const store = getDefaultStore();
const { isSupport } = NcPersonalizeUtils;

/** The first part of a measurement cannot be cancelled. */
const UNSTOPPABLE_MS = 7000;
/** How long a device that has accepted the cancel may take to report the end. */
const CANCEL_MS = 5000;
const CANCELLED: Outcome = [NcSystemResult.CANCELED, NcSystemResultReason.NONE];

/** The last one that was started; the device's next result belongs to it. */
let latest: Measurement | undefined;
/** The one whose `start` is under way, until it is cancelled. */
let running: Measurement | undefined;
let cancelled: Measurement | undefined;

function leave(run: Measurement | undefined): void {
  if (run !== running) return;
  running = undefined;
  store.set(CancelableNcPersonalizedState, false);
}

function onNcPersonalizationResult(result: number, leftLeak: number, rightLeak: number): void {
  logDebug(`onNcPersonalizationResult: result=${result} left=${leftLeak} right=${rightLeak}`);
  setAsTold(DidNcPersonalizedState, result === NcSystemResult.SUCCESS);
  setPersonalizedEvent(result, leftLeak, rightLeak);
  latest?.end([result, NcSystemResultReason.NONE]);
}

function init(): void {
  resetCell(DidNcPersonalizedState);
  leave(running);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnNcPersonalizationCompleted?.(onNcPersonalizationResult);
  logDebug('init: DidNcPersonalizedState');
}

const query = () =>
  readSetting(operations.getNcPersonalizationState, isSupport, (state) => {
    setAsTold(DidNcPersonalizedState, state !== 0);
    return `getNcPersonalizationState: ${state}`;
  });

async function measure(device: NkDevice, run: Measurement): Promise<Outcome> {
  try {
    await operationOf(device, operations.startNcPersonalization)();
  } catch (error) {
    logDebugError(error);
    run.end(refusedStart(NcSystemResultReason.TRANSPORT_ERROR));
    return run.outcome;
  }
  logDebug('startNcPersonalization');
  await sleep_promise(UNSTOPPABLE_MS);
  if (run === running) store.set(CancelableNcPersonalizedState, true);
  // The record of another device may be the current one by now.
  if (device.deviceId === getConnectedDevice()?.deviceId)
    saveDoneUserSetting('OnboardingNcPersonalize');
  return run.outcome;
}

/** Ends with the device's result. It fails only when no run can begin; all else is an outcome. */
async function start(): Promise<Outcome> {
  const device = getConnectedDevice();
  if (!device) throw new Error('device == null');
  cancelled?.end(CANCELLED);
  if (latest && !latest.isOver) throw new Error('NcPersonalize resolover != null');
  if (running) throw new Error('Personalize: Already queuing.');
  const run = new Measurement();
  latest = run;
  running = run;
  try {
    return await measure(device, run);
  } finally {
    leave(run);
  }
}

/** The waiting `start` ends with what the device reports next, or as cancelled if it says nothing. */
async function cancel(): Promise<void> {
  const device = getConnectedDevice();
  if (!device || !isSupport(device)) return;
  const sendCancel = operationOf(device, operations.cancelNcPersonalization);
  const run = latest;
  try {
    await sendCancel();
  } catch (error) {
    logDebugError(error);
    throw error;
  }
  run?.giveUpIn(CANCEL_MS, CANCELLED);
  cancelled = run;
  leave(run);
}

const reset = () =>
  changeSetting(operations.resetNcPersonalization, isSupport, [], {
    set: () => tentatively(DidNcPersonalizedState, false),
    reread: query,
    line: 'resetNcPersonalization',
    report: () => setAnalyticsLogEvent(analyticsEventType.resetPersonalize),
  });

export const NcPersonalizeFunc = {
  init,
  query,
  start,
  cancel,
  reset,
  /** Of the run that goes on, if there is one. */
  getRefOutcome: () => running?.outcome,
  getRefDidPersonalize: () => store.get(DidNcPersonalizedState),
};

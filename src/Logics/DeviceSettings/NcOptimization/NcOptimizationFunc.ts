import { getDefaultStore } from 'jotai';
import {
  NcSystemResult,
  NcSystemResultReason,
  NoiseCancelPreset,
} from '../../../Models/SoundTypes';
import { operations } from '../../../Transports/CommandTransport';
import { BackgroundTimer, sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { setOptimizedEvent } from '../../Analytics/NoiseCancelEvents';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { AmbienceControlFunc } from '../AmbienceControl/AmbienceControlFunc';
import {
  IsInAmbienceInterval,
  NoiseCancellingPresetState,
} from '../AmbienceControl/AmbienceControlState';
import { AmbienceControlUtils } from '../AmbienceControl/AmbienceControlUtils';
import { Measurement, type Outcome, refusedStart } from '../AmbienceControl/measurement';
import { setAsTold } from '../deviceCells';
import { operationOf } from '../settingAccess';
import { askOn } from '../untilAnswered';

const store = getDefaultStore();

const REREAD_MS = 500;

let running: Measurement | undefined;

/** The device switches back from measuring, whatever came of it. */
function holdAmbience(): void {
  store.set(IsInAmbienceInterval, true);
  BackgroundTimer.setTimeout(
    () => store.set(IsInAmbienceInterval, false),
    AmbienceControlUtils.ambienceBlockingTime(),
  );
}

async function onNcOptimizationComplete(result: number = NcSystemResult.FAILED): Promise<void> {
  if (result === NcSystemResult.SUCCESS) {
    setAsTold(NoiseCancellingPresetState, NoiseCancelPreset.OPTIMIZED);
  }
  if (running && !running.isOver) {
    running.end([result, NcSystemResultReason.NONE]);
    holdAmbience();
  }
  await sleep_promise(REREAD_MS);
  await askOn(AmbienceControlFunc.query);
  setOptimizedEvent(result, store.get(NoiseCancellingPresetState));
}

function init(): void {
  running = undefined;
  getConnectedDevice()?.transport.setOnNcOptimizationCompleted?.((result) => {
    onNcOptimizationComplete(result).catch(logDebugError);
  });
}

/** Ends with the device's result. It fails only when no run can begin; all else is an outcome. */
async function start(): Promise<Outcome> {
  const device = getConnectedDevice();
  if (!device) throw new Error('device is null');
  if (running) throw new Error('NcOptimizationFunc: blocking.');
  const run = new Measurement();
  running = run;
  try {
    await operationOf(device, operations.startNcOptimization)();
    logDebug('startNcOptimization');
  } catch (error) {
    logDebugError(error);
    run.end(refusedStart(NcSystemResultReason.NONE));
  }
  const outcome = await run.outcome;
  if (running === run) running = undefined;
  return outcome;
}

/** Lets the device fit its noise cancelling to the noise around it. */
export const NcOptimizationFunc = {
  init,
  start,
  /** Of the run that goes on, if there is one. */
  getRefOutcome: () => running?.outcome,
};

import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { getConnectedDevice, isHeld } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import type { ConnectionManagerContext } from './ConnectionManagerContext';
import { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';
import { developerSwitches } from './developerSwitches';
import { navigateByStatus } from './navigateByStatus';
import type { StatusHandler, StatusRun } from './statusHandlers';
import { disconnectAndRelease, releaseOwn } from './transportConnection';

const PAUSE_AFTER_DISCONNECTION_MS = 1000;

const { CONNECTING, DETECTION_FAILURE, DISCONNECTED, NO_A2DP_CONNECTION, SYNCHRONIZING } =
  ConnectionStatus;

/** The device, or the status to go on with when there is none. */
export type DetectionResult = NkDevice | ConnectionStatus;

/** How a platform finds the device behind the phone's audio link. */
export interface Detection {
  isAudioLinked(context: ConnectionManagerContext): Promise<boolean>;
  /** Null when somebody ended the search, who also decides what follows. */
  detect(context: ConnectionManagerContext, run: StatusRun): Promise<DetectionResult | null>;
}

async function goOnWith(
  result: DetectionResult,
  context: ConnectionManagerContext,
  run: StatusRun,
): Promise<void> {
  if (run.isCurrent()) context.didLoseProbe = false;
  if (typeof result === 'string') {
    run.moveTo(result);
    return;
  }
  if (!isHeld(result)) {
    if (run.isCurrent()) context.connectingDevice = result;
    run.moveTo(CONNECTING);
    return;
  }
  // Detection had to connect the device already.
  if (run.isCurrent()) context.connectingDevice = null;
  if (!run.moveTo(SYNCHRONIZING)) await releaseOwn(result);
}

/** Again when a link came up on the way, which this search may have passed over. */
async function detectAmongAllLinks(
  { detect }: Detection,
  context: ConnectionManagerContext,
  run: StatusRun,
): Promise<DetectionResult | null> {
  let result: DetectionResult | null;
  let linksSeen: number;
  do {
    linksSeen = context.linkCount;
    result = await detect(context, run);
  } while (typeof result === 'string' && linksSeen !== context.linkCount && run.isCurrent());
  return result;
}

export const detectionHandler = (detection: Detection): StatusHandler => {
  const hasLink = async (context: ConnectionManagerContext, run: StatusRun) => {
    if (await detection.isAudioLinked(context)) return run.isCurrent();
    run.moveTo(NO_A2DP_CONNECTION);
    return false;
  };

  return async (context, previous, run) => {
    logDebug('ConnectionManager: onDetectingModelType');
    context.syncRetryCount = 0;
    if (!(await hasLink(context, run))) return;
    navigateByStatus(context);
    if (previous === DISCONNECTED) {
      logDebug('onDetectingModelType: Delay the start of detection.');
      await sleep_promise(PAUSE_AFTER_DISCONNECTION_MS);
      if (!(await hasLink(context, run))) return;
    }
    const { DETECTION_DELAY } = developerSwitches;
    if (DETECTION_DELAY > 0) {
      logDebug('onDetectingModelType: DETECTION_DELAY', DETECTION_DELAY);
      await sleep_promise(DETECTION_DELAY);
      if (!run.isCurrent()) return;
    }
    if (developerSwitches.DETECTION_FAILURE_TEST) {
      logDebug('onDetectingModelType: DETECTION_FAILURE_TEST');
      run.moveTo(DETECTION_FAILURE);
      return;
    }
    try {
      // Whatever is held now was left over, and would be taken for the device that is to be found.
      if (getConnectedDevice()) await disconnectAndRelease();
      const result = run.isCurrent() ? await detectAmongAllLinks(detection, context, run) : null;
      if (result) await goOnWith(result, context, run);
    } catch (error) {
      logDebugError(error);
      run.moveTo(DETECTION_FAILURE);
    }
  };
};

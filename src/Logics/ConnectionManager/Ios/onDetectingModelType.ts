import { latestRun } from '../../../Utils/latestRun';
import { logDebug } from '../../../Utils/log';
import { isBackgroundState } from '../../AppManager/appState';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { type DetectionResult, detectionHandler } from '../detectionHandler';
import { buildSwitches } from '../developerSwitches';
import { currentRun, type StatusHandler, type StatusRun } from '../statusHandlers';
import { hasRoute, startA2dpStatusListener } from './audioRoutes';
import { detectGattOverEdrDevice } from './detectGattOverEdrDevice';
import { startDetectionByBleScan, stopDetectionByBleScan } from './detectionByBleScan';
import { detectKnownDevice } from './detectKnownDevice';

const SCAN_MS = 10000;

const { DETECTING_MODEL_TYPE, DETECTION_FAILURE, NO_A2DP_CONNECTION } = ConnectionStatus;

async function detect(
  context: ConnectionManagerContext,
  run: StatusRun,
): Promise<DetectionResult | null> {
  const linked = await detectGattOverEdrDevice(run.isCurrent);
  if (linked) return linked;
  const known = run.isCurrent() ? await detectKnownDevice(context, run.isCurrent) : null;
  if (known && !buildSwitches.DETECTION_FORCE_UNKNOWN) return known;
  // Only the front sees advertisements; coming back there starts the detection anew.
  if (isBackgroundState() && !known) return NO_A2DP_CONNECTION;
  if (!run.isCurrent()) return null;
  const scan = await startDetectionByBleScan(context, SCAN_MS, run.isCurrent);
  if (scan.result === 'Detected') return scan.device;
  if (scan.result !== 'Timeout') return null;
  return isBackgroundState() ? NO_A2DP_CONNECTION : DETECTION_FAILURE;
}

const search = detectionHandler({ isAudioLinked: hasRoute, detect });

const searches = latestRun();

/** A search may begin anew without a change of the status; the one before it must not act any more. */
function newSearch(run: StatusRun): StatusRun {
  const isLatest = searches.begin();
  const isCurrent = () => isLatest() && run.isCurrent();
  return { isCurrent, moveTo: (next) => isCurrent() && run.moveTo(next) };
}

export const onDetectingModelType: StatusHandler = async (context, previous, run) => {
  logDebug('a2dpDevices', context.a2dpInfo);
  startA2dpStatusListener(context);
  await search(context, previous, newSearch(run));
};

export async function detectAnew(context: ConnectionManagerContext): Promise<void> {
  stopDetectionByBleScan();
  await onDetectingModelType(context, DETECTING_MODEL_TYPE, currentRun());
}

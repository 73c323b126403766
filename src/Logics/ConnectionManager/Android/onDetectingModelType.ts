import type { NkDevice } from '../../../Models/NkDevice';
import { phone } from '../../../Native/phone';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { buildSwitches, developerSwitches } from '../developerSwitches';
import { navigateByStatus } from '../navigateByStatus';
import type { StatusHandler, StatusRun } from '../statusHandlers';
import { disconnectAndRelease, isHeld, releaseOwn } from '../transportConnection';
import { getIsGpsEnabled, isNoAudioConnection } from './audioLinks';
import { detectDeviceByBleScan } from './detectDeviceByBleScan';
import { detectKnownDevice } from './detectKnownDevice';
import { detectUnknownDevice } from './detectUnknownDevice';

const PAUSE_AFTER_DISCONNECTION_MS = 1000;
/** From Android 12 on, a scan for devices needs no location. */
const FIRST_API_WITHOUT_LOCATION = 31;

const { DETECTION_FAILURE, GPS_OFF } = ConnectionStatus;
type Result = NkDevice | typeof DETECTION_FAILURE | typeof GPS_OFF;

async function detect(context: ConnectionManagerContext, run: StatusRun): Promise<Result> {
  const { DETECTION_FORCE_UNKNOWN, DETECTION_FORCE_BLE } = buildSwitches;
  const known = await detectKnownDevice(context, run.isCurrent);
  if (known && !DETECTION_FORCE_UNKNOWN && !DETECTION_FORCE_BLE) return known;
  const unknown = DETECTION_FORCE_BLE ? null : await detectUnknownDevice(context, run.isCurrent);
  if (unknown) return unknown;
  if (!run.isCurrent()) return DETECTION_FAILURE;
  const needsLocation = phone().osVersion < FIRST_API_WITHOUT_LOCATION;
  if (needsLocation && !(await getIsGpsEnabled())) return GPS_OFF;
  const found = await detectDeviceByBleScan(context.a2dpDevices, undefined, run.isCurrent);
  if (found) return found;
  logDebug('ConnectionManager: Failed to detect device');
  return DETECTION_FAILURE;
}

/** Again when a link came up on the way, which this detection may have passed over. */
async function detectAmongAllLinks(
  context: ConnectionManagerContext,
  run: StatusRun,
): Promise<Result> {
  let result: Result;
  let linksSeen: number;
  do {
    linksSeen = context.linkCount;
    result = await detect(context, run);
  } while (typeof result === 'string' && linksSeen !== context.linkCount && run.isCurrent());
  return result;
}

async function delay(previous: ConnectionStatus): Promise<void> {
  if (previous === ConnectionStatus.DISCONNECTED) {
    logDebug('onDetectingModelType: Delay the start of detection.');
    await sleep_promise(PAUSE_AFTER_DISCONNECTION_MS);
  }
  const { DETECTION_DELAY } = developerSwitches;
  if (DETECTION_DELAY > 0) {
    logDebug('onDetectingModelType: DETECTION_DELAY', DETECTION_DELAY);
    await sleep_promise(DETECTION_DELAY);
  }
}

async function goOnWith(
  result: Result,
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
    run.moveTo(ConnectionStatus.CONNECTING);
    return;
  }
  // Detection had to connect the device already.
  if (run.isCurrent()) context.connectingDevice = null;
  if (!run.moveTo(ConnectionStatus.SYNCHRONIZING)) await releaseOwn(result);
}

export const onDetectingModelType: StatusHandler = async (context, previous, run) => {
  logDebug('ConnectionManager: onDetectingModelType');
  context.syncRetryCount = 0;
  logDebug('a2dpDevices', context.a2dpDevices, 'leaDevices', context.leaDevices);
  if (isNoAudioConnection(context)) {
    run.moveTo(ConnectionStatus.NO_A2DP_CONNECTION);
    return;
  }
  navigateByStatus(context);
  await delay(previous);
  if (!run.isCurrent()) return;
  if (developerSwitches.DETECTION_FAILURE_TEST) {
    logDebug('onDetectingModelType: DETECTION_FAILURE_TEST');
    run.moveTo(DETECTION_FAILURE);
    return;
  }
  try {
    // Whatever is held now was left over, and would be taken for the device that is to be found.
    if (getConnectedDevice()) await disconnectAndRelease();
    if (run.isCurrent()) await goOnWith(await detectAmongAllLinks(context, run), context, run);
  } catch (error) {
    logDebugError(error);
    run.moveTo(DETECTION_FAILURE);
  }
};

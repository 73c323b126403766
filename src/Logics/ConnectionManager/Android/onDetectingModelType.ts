import { phone } from '../../../Native/phone';
import { logDebug } from '../../../Utils/log';
import { type ConnectionManagerContext, isNoAudioConnection } from '../ConnectionManagerContext';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { type DetectionResult, detectionHandler } from '../detectionHandler';
import { buildSwitches } from '../developerSwitches';
import type { StatusRun } from '../statusHandlers';
import { getIsGpsEnabled } from './audioLinks';
import { detectDeviceByBleScan } from './detectDeviceByBleScan';
import { detectKnownDevice } from './detectKnownDevice';
import { detectUnknownDevice } from './detectUnknownDevice';

/** From Android 12 on, a scan for devices needs no location. */
const FIRST_API_WITHOUT_LOCATION = 31;

const { DETECTION_FAILURE, GPS_OFF } = ConnectionStatus;

async function detect(context: ConnectionManagerContext, run: StatusRun): Promise<DetectionResult> {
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

export const onDetectingModelType = detectionHandler({
  isAudioLinked: async (context) => {
    logDebug('a2dpDevices', context.a2dpDevices, 'leaDevices', context.leaDevices);
    return !isNoAudioConnection(context);
  },
  detect,
});

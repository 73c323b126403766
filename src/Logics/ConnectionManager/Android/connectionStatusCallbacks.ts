/** What each status sets going on Android. */

import { AudioConnectionType } from '../../../Models/AudioConnectionType';
import { BluetoothManagerAndroid } from '../../../Utils/BluetoothManagerAndroid';
import { isBdAddress } from '../../../Utils/Converters';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import {
  linkedDevice,
  nothing,
  onBtOff,
  onConnecting,
  rememberAndShow,
  showScreen,
  showScreenOfFailure,
  synchronizingHandler,
} from '../connectionHandlers';
import { KnownDevices } from '../KnownDevices';
import { navigateByStatus } from '../navigateByStatus';
import type { StatusHandler, StatusHandlers } from '../statusHandlers';
import { onDetectingModelType } from './onDetectingModelType';

const PAIRING_MS = 5000;

const { BT_OFF, DETECTING_MODEL_TYPE, SYNCHRONIZING } = ConnectionStatus;

const onDisconnected: StatusHandler = async (context, _previous, run) => {
  if (context.isBtOff) {
    run.moveTo(BT_OFF);
    return;
  }
  navigateByStatus(context);
  run.moveTo(DETECTING_MODEL_TYPE);
};

/** The other bud of the pair has a link of its own on LE Audio, by which the app must know it too. */
async function partnerAddress({ connectionId }: NkDevice): Promise<string | null> {
  try {
    const address = await BluetoothManagerAndroid.getLeaSameCigAddress(connectionId);
    return isBdAddress(address) ? address : null;
  } catch {
    return null;
  }
}

async function updateKnownDevice(device: NkDevice): Promise<void> {
  await KnownDevices.addNkDevice(device, device.connectionId);
  if (!device.modelInfo.isTw || device.connectionType === AudioConnectionType.CLASSIC) return;
  const partner = await partnerAddress(device);
  if (partner) await KnownDevices.addNkDevice({ ...device, connectionId: partner }, partner);
}

const onSynchronized: StatusHandler = async (context, previous, run) => {
  const device = await linkedDevice(context, run);
  if (!device || previous !== SYNCHRONIZING) return;
  await rememberAndShow(context, device, run, updateKnownDevice);
};

export const connectionStatusCallbacks: StatusHandlers = {
  BT_OFF: onBtOff,
  NOT_PERMITTED: showScreen,
  GPS_OFF: showScreenOfFailure,
  NO_A2DP_CONNECTION: showScreen,
  DETECTING_MODEL_TYPE: onDetectingModelType,
  DETECTION_FAILURE: showScreenOfFailure,
  DETECTION_SUSPENDED: nothing,
  CONNECTING: onConnecting,
  SYNCHRONIZING: synchronizingHandler(PAIRING_MS),
  SYNCHRONIZED: onSynchronized,
  CONNECTION_FAILURE: showScreenOfFailure,
  DISCONNECTED: onDisconnected,
  PAUSED: nothing,
};

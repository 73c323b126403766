import { DeviceModelType } from '../../../Models/ProductIds';
import { listenFor } from '../../../Utils/BackgroundTimer';
import { logDebug } from '../../../Utils/log';
import { isBackgroundState } from '../../AppManager/appState';
import { BackgroundConnectionUtils } from '../../BackgroundConnection/BackgroundConnectionUtils';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import { discoveredDeviceToNkDevice, knownDeviceToNkDevice } from '../deviceRecords';
import { KnownDevices } from '../KnownDevices';
import type { IsWanted } from '../probe';
import { scanForDevices } from '../scanForDevices';
import { supportsAutoBleConnection } from './pickList';

const { NKP_LUN6, NKP_ORB8, NKP_NEK1 } = DeviceModelType;

/** How long to look for the models that change their BLE address, and with it the phone's id for them. */
const rescanMs: { readonly [Model in DeviceModelType]?: number } = {
  [NKP_LUN6]: 5000,
  [NKP_ORB8]: 3000,
  [NKP_NEK1]: 3000,
};

/** The device under its present id, or as it was when it is not seen in time. */
function rescanKnownDeviceForRpa(
  device: NkDevice,
  timeoutMs: number,
  isWanted: IsWanted,
): Promise<NkDevice> {
  const { deviceId, connectionId } = device;
  logDebug(
    `rescanKnownDeviceForRpa: targetAddress=${deviceId} currentConnectionId=${connectionId}`,
  );
  return listenFor(
    (end) =>
      scanForDevices(
        (found) => {
          const match = found.find(({ brEdrAddr }) => brEdrAddr === deviceId);
          const current = match && discoveredDeviceToNkDevice(match);
          if (!current) return;
          logDebug(
            `rescanKnownDeviceForRpa: found targetAddress=${current.deviceId} newConnectionId=${current.connectionId}`,
          );
          end(current);
        },
        { isWanted },
      ),
    timeoutMs,
    () => {
      logDebug('rescanKnownDeviceForRpa: timeout');
      return device;
    },
  );
}

/** The device of an open route, if it was synchronised before and may be taken without asking. */
export async function detectKnownDevice(
  { a2dpInfo }: ConnectionManagerContext,
  isWanted: IsWanted = () => true,
): Promise<NkDevice | null> {
  logDebug(`detectKnownDevice: a2dpInfo=${JSON.stringify(a2dpInfo)}`);
  const known = a2dpInfo
    .flatMap(({ uid }) => KnownDevices.getByA2dpId(uid) ?? [])
    .find(({ moodelType }) => supportsAutoBleConnection(moodelType));
  if (!known) return null;
  const device = knownDeviceToNkDevice(known);
  logDebug(`detectKnownDevice: ${device.modelInfo.modelName}(${device.deviceId}) is connected`);
  if (isBackgroundState() && !BackgroundConnectionUtils.isActive(device)) return null;
  const timeoutMs = rescanMs[device.modelType];
  return timeoutMs ? rescanKnownDeviceForRpa(device, timeoutMs, isWanted) : device;
}

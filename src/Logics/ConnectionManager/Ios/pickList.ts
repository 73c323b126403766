/** Which of the devices found by a scan the app takes by itself, and which it offers to the user. */
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import type { AudioRoute } from '../../../Native/modules/BluetoothManagerModule';
import type { FoundDevice } from '../../../Native/modules/NkDeviceLeScanner';
import { logDebug } from '../../../Utils/log';
import { isBackgroundState } from '../../AppManager/appState';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { IosLastChangedName } from '../../DeviceSettings/DeviceName/IosLastChangedName';
import { removePrefix } from '../../DeviceUtils/deviceNamePrefix';
import { addressOf } from '../ConnectionManagerContext';
import { buildSwitches } from '../developerSwitches';
import { discoveredDeviceToNkDevice } from '../deviceRecords';

const LEAST_SIGNAL = -75;
const NO_SIGNAL = -100;

/** Advertisements have room for no more of a name. */
const NAME_LENGTH = 14;

export function supportsAutoBleConnection(productId: number): boolean {
  const features = DEVICE_MODEL_INFO_LIST.get(productId)?.supportFeatures;
  if (!features || features.gattOverEdrIos?.() || !features.autoConnectionForegroundIos?.()) {
    return false;
  }
  return !isBackgroundState() || !!features.backgroundConnectionIos?.();
}

/** The first found device that advertises the address of a route. */
export function findConnectedBleDevice(
  found: readonly FoundDevice[],
  routes: readonly AudioRoute[],
): NkDevice | null {
  const match = found.find(
    ({ productId, brEdrAddr }) =>
      supportsAutoBleConnection(productId) &&
      routes.some((route) => addressOf(route) === brEdrAddr),
  );
  return match ? discoveredDeviceToNkDevice(match) : null;
}

const beginning = (name: string) => name.trim().slice(0, NAME_LENGTH).trim();

/**
 * By its address, where it advertises that, or by its name: an iPhone goes on calling a device as it was
 * called when they were paired, however often it was renamed since.
 */
function isOnRoute(device: NkDevice, leName: string, routes: readonly AudioRoute[]): boolean {
  const { deviceId, modelInfo } = device;
  const lastName = IosLastChangedName.get(deviceId) ?? '';
  const names = [beginning(removePrefix(leName, true)), modelInfo.modelName, beginning(lastName)];
  return routes.some((route) => {
    const { name } = route;
    logDebug(
      `connectedName=${name} connectingName=${leName} modelName=${modelInfo.modelName} lastChangedName=${lastName}`,
    );
    return addressOf(route) === deviceId || names.includes(beginning(name));
  });
}

const signalOf = ({ leRssiIos = NO_SIGNAL }: NkDevice) => leRssiIos;

function isConnectableBleDevice(
  device: NkDevice,
  leastSignal: number,
  routes: readonly AudioRoute[],
): boolean {
  const { modelInfo, leLocalName } = device;
  if (signalOf(device) < leastSignal) return false;
  if (modelInfo.noNeedA2dpCheckOnIos) return true;
  if (leLocalName === undefined || modelInfo.supportFeatures.gattOverEdrIos?.()) return false;
  return buildSwitches.DISABLE_BLE_NAME_FILTER_IOS || isOnRoute(device, leLocalName, routes);
}

/** What the user may pick from, the nearest first. */
export const filterDiscoveredDevice = (
  found: readonly FoundDevice[],
  routes: readonly AudioRoute[],
): NkDevice[] =>
  found
    .flatMap((record) => discoveredDeviceToNkDevice(record) ?? [])
    .filter(({ modelType }) => !supportsAutoBleConnection(modelType))
    .filter((device) => isConnectableBleDevice(device, LEAST_SIGNAL, routes))
    .sort((a, b) => signalOf(b) - signalOf(a));

/** Which cards the home shows, and in which order. */
import {
  type DeviceAppSettings,
  getDeviceAppList,
} from '../../Logics/ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { DeviceColor } from '../../Logics/DeviceSettings/DeviceColor/DeviceColor';
import { filterFunctionList } from '../../Logics/DeviceUtils/HomeFunctionSupport';
import { type DeviceFunctionType, defaultHomeFunctionList } from '../../Models/HomeFunctions';

export const CARDS_KEY = 'homeSettingCardEnabledState';
export type CardEntry = DeviceAppSettings[typeof CARDS_KEY][number];

function defaultList(device: NkDevice | null): readonly DeviceFunctionType[] {
  if (!device) return [];
  const { deviceHomeContents = defaultHomeFunctionList } = device.modelInfo;
  return typeof deviceHomeContents === 'function'
    ? deviceHomeContents(DeviceColor.getColorId(device.deviceId))
    : deviceHomeContents;
}

export const supportedFunctions = (device: NkDevice | null) =>
  filterFunctionList(device, defaultList(device));

/** The user's own list, which replaces the model's altogether. */
export const cardEntries = (device: NkDevice | null): CardEntry[] =>
  getDeviceAppList(CARDS_KEY) ??
  supportedFunctions(device).map((kind) => ({ function: kind, isEnabled: true }));

export function shownFunctions(device: NkDevice | null): DeviceFunctionType[] {
  const enabled = cardEntries(device).filter(({ isEnabled }) => isEnabled);
  return filterFunctionList(
    device,
    enabled.map((entry) => entry.function),
  );
}

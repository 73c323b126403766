import { getDefaultStore } from 'jotai';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { ProtocolType } from '../../Models/ProductIds';
import { isAndroid } from '../../Utils/Platform';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { BackgroundConnectionSettingState } from './BackgroundConnectionSettingState';

export function isSupport(model: DeviceModelInfo | null | undefined): boolean {
  if (!model) return false;
  if (isAndroid()) return model.protocolType !== ProtocolType.GAIA_V2;
  const { backgroundConnectionIos, gattOverEdrIos } = model.supportFeatures;
  return !!backgroundConnectionIos?.() || !!gattOverEdrIos?.();
}

/** The device stays connected while no screen is open. */
export const isActive = (device: NkDevice | null | undefined): boolean =>
  isSupport(device?.modelInfo) && getDefaultStore().get(BackgroundConnectionSettingState).isEnabled;

export const BackgroundConnectionUtils = { isSupport, isActive };

import { DeviceFunctionType } from '../../Models/HomeFunctions';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { offers } from './DeviceUtils';

type SupportTest = (device: NkDevice | null | undefined) => boolean;

/** Whether a device has something to show on each kind of home card. */
const DeviceFunctionSupportMap: Readonly<Record<DeviceFunctionType, SupportTest>> = {
  [DeviceFunctionType.AmbienceControl]: offers((features) => features.ambienceModeSetting),
  [DeviceFunctionType.Equalizer]: offers((features) => features.eq),
  [DeviceFunctionType.BgmMode]: offers((features) => features.bgmMode),
  [DeviceFunctionType.LowLatencyMode]: offers((features) => features.lowLatencyMode),
  [DeviceFunctionType.PrivateTimer]: offers((features) => features.budsTimer),
  [DeviceFunctionType.Soundscape]: offers((features) => features.Soundscape),
  [DeviceFunctionType.MediaInfo]: () => true,
};

/** The stored order of the cards may name kinds that this release no longer knows. */
export const filterFunctionList = (
  device: NkDevice | null | undefined,
  functions: readonly DeviceFunctionType[],
): DeviceFunctionType[] =>
  device
    ? functions.filter(
        (kind) =>
          Object.hasOwn(DeviceFunctionSupportMap, kind) && DeviceFunctionSupportMap[kind](device),
      )
    : [];

import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers, primaryFirmware } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const LowLatencyModeUtils = {
  isSupport: offers((features) => features.lowLatencyMode),
  toString: onOffLabel,
  /** The codec modes that the device gives up for low latency. */
  unsupportedCodec: (device: NkDevice | null): readonly number[] =>
    device?.modelInfo.supportFeatures.lowLatencyUnsupportedCodec?.(primaryFirmware()) ?? [],
};

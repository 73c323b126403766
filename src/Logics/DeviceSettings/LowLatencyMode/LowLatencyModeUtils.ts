import { messages } from '../../../Localization/messages';
import type { NkDevice } from '../../../Models/NkDevice';
import { offers, primaryFirmware } from '../../DeviceUtils/DeviceUtils';

export const LowLatencyModeUtils = {
  isSupport: offers((features) => features.lowLatencyMode),
  toString: (isOn: boolean): string => (isOn ? messages.ON : messages.OFF),
  /** The codec modes that the device gives up for low latency. */
  unsupportedCodec: (device: NkDevice | null): readonly number[] =>
    device?.modelInfo.supportFeatures.lowLatencyUnsupportedCodec?.(primaryFirmware()) ?? [],
};

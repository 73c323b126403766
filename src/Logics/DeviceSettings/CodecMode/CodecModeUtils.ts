import { messages } from '../../../Localization/messages';
import { CodecModeType } from '../../../Models/SoundTypes';
import { isIOS } from '../../../Utils/Platform';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers, primaryFirmware } from '../../DeviceUtils/DeviceUtils';

const labels: Readonly<Record<number, () => string>> = {
  [CodecModeType.AUTO]: () => messages.Auto,
  [CodecModeType.APTX]: () => messages.aptx,
  [CodecModeType.AAC]: () => messages.AAC,
  [CodecModeType.SBC]: () => messages.SBC,
  [CodecModeType.APTX_HD]: () => messages.aptxHD,
  [CodecModeType.LDAC]: () => messages.LDAC,
  [CodecModeType.APTX_ADAPTIVE]: () => messages.aptXadaptive,
  [CodecModeType.LHDC]: () => messages.LHDC,
};

const IOS_MODES: readonly number[] = [CodecModeType.AUTO, CodecModeType.AAC, CodecModeType.SBC];

const isIosSupportedCodec = (mode: number): boolean => IOS_MODES.includes(mode);

/** The modes that the user can choose on this phone, in the model's order. */
function createCodecArray(device: NkDevice | null): CodecModeType[] {
  const modes = device?.modelInfo.supportFeatures.codecTypes?.(primaryFirmware()) ?? [];
  return isIOS() ? modes.filter(isIosSupportedCodec) : modes;
}

export const CodecModeUtils = {
  /** Empty for a mode that this release does not know. */
  toString: (mode: number): string => labels[mode]?.() ?? '',
  isIosSupportedCodec,
  createCodecArray,
  isSupport: offers((features) => features.codecSetting),
  /** The device names its codec by a set of flags instead of a number. */
  isSupportV2: offers((features) => features.codecSettingV2),
  hiddenCodecSetting: offers((features) => features.hiddenCodecSetting),
};

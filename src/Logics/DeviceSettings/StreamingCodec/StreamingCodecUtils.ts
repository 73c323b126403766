import { messages } from '../../../Localization/messages';
import { StreamingCodecType } from '../../../Models/DeviceSettingTypes';
import { offers } from '../../DeviceUtils/DeviceUtils';

const labels: Readonly<Record<StreamingCodecType, () => string>> = {
  [StreamingCodecType.None]: () => '...',
  [StreamingCodecType.SBC]: () => messages.SBC,
  [StreamingCodecType.AAC]: () => messages.AAC,
  [StreamingCodecType.APTX]: () => messages.aptx,
  [StreamingCodecType.APTX_LL]: () => messages.aptxLL,
  [StreamingCodecType.APTX_HD]: () => messages.aptxHD,
  [StreamingCodecType.LDAC]: () => messages.LDAC,
  [StreamingCodecType.APTX_ADAPTIVE]: () => messages.aptXadaptive,
  [StreamingCodecType.LHDC]: () => messages.LHDC,
  [StreamingCodecType.LC3]: () => messages.LeAudioCodec + messages.LC3,
};

export const StreamingCodecUtils = {
  canGetStreamingCodec: offers((features) => features.streamingCodecSetting),
  /** Empty for a codec that this release does not know. */
  toString: (codec: number): string => labels[codec as StreamingCodecType]?.() ?? '',
};

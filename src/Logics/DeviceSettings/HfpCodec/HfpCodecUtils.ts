import { HfpCodec } from '../../../Models/DeviceSettingTypes';

export const HfpCodecUtils = {
  toString: (codec: number): string => (codec === HfpCodec.APTX_VOICE ? 'aptX Voice' : '…'),
};

/** How devices name a codec mode, where that is not by the app's own number. */
import { DeviceModelType } from '../../../Models/ProductIds';
import { CodecModeType } from '../../../Models/SoundTypes';

const { AUTO, SBC, AAC, APTX, APTX_HD, LDAC, LHDC, APTX_ADAPTIVE } = CodecModeType;

const FLAG = { SBC: 1, AAC: 2, APTX: 4, APTX_HD: 8, LDAC: 16, LHDC: 32, APTX_ADAPTIVE: 64 };
/** For phones that lack the wanted codec. */
const FALLBACKS = FLAG.AAC | FLAG.SBC;

export const CODEC_TYPE_TO_FLAGS_MAP: readonly { codecMode: number; codecFlags: number }[] = [
  { codecMode: AUTO, codecFlags: 0 },
  { codecMode: SBC, codecFlags: FLAG.SBC },
  { codecMode: AAC, codecFlags: FALLBACKS },
  { codecMode: APTX, codecFlags: FLAG.APTX | FALLBACKS },
  { codecMode: APTX_HD, codecFlags: FLAG.APTX_HD | FALLBACKS },
  { codecMode: LDAC, codecFlags: FLAG.LDAC | FALLBACKS },
  { codecMode: LHDC, codecFlags: FLAG.LHDC | FALLBACKS },
  { codecMode: APTX_ADAPTIVE, codecFlags: FLAG.APTX_ADAPTIVE | FALLBACKS },
];

/** FLT3 has only these two, and counts them from 0. */
const FLT3_MODES: readonly number[] = [AAC, SBC];

const isFlt3 = (model: DeviceModelType | undefined) => model === DeviceModelType.NKP_FLT3;

export const flt3CodecModeToCodecMode = (code: number, model?: DeviceModelType): number =>
  isFlt3(model) ? (FLT3_MODES[code] ?? code) : code;

export const codecModeToFlt3Codec = (mode: number, model?: DeviceModelType): number =>
  isFlt3(model) && FLT3_MODES.includes(mode) ? FLT3_MODES.indexOf(mode) : mode;

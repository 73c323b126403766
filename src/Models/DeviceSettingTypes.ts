/** Which modes the ambience key goes through. */
export const AmbienceModeCycle = {
  NC_OFF_HT: 0,
  NC_OFF: 1,
  NC_HT: 2,
  OFF_HT: 3,
  UNSPECIFIED: 255,
} as const;
export type AmbienceModeCycle = (typeof AmbienceModeCycle)[keyof typeof AmbienceModeCycle];

export const isAmbienceModeCycle = (value: unknown): value is AmbienceModeCycle =>
  Object.values<unknown>(AmbienceModeCycle).includes(value);

export const StreamingCodecType = {
  None: 0,
  SBC: 1,
  AAC: 2,
  APTX: 3,
  APTX_LL: 4,
  APTX_HD: 5,
  LDAC: 6,
  APTX_ADAPTIVE: 7,
  LHDC: 8,
  LC3: 9,
} as const;
export type StreamingCodecType = (typeof StreamingCodecType)[keyof typeof StreamingCodecType];

export const QhtMode = { NORMAL: 0, VOICE_FOCUS: 1 } as const;
export type QhtMode = (typeof QhtMode)[keyof typeof QhtMode];

/** What becomes of the music during quick hear-through. */
export const QhtStreamingMode = { PLAY: 0, MUTE: 1 } as const;
export type QhtStreamingMode = (typeof QhtStreamingMode)[keyof typeof QhtStreamingMode];

export const HfpCodec = { NONE: 0, APTX_VOICE: 1 } as const;
export type HfpCodec = (typeof HfpCodec)[keyof typeof HfpCodec];

export const CallMicSetting = { NATURAL_MODE: 0, NOISE_REDUCTION_MODE: 1 } as const;
export type CallMicSetting = (typeof CallMicSetting)[keyof typeof CallMicSetting];

/** Profiles by which a phone is connected to the device. */
export const BtProfile = { None: 0, A2DP: 1, HFP: 2, A2DP_HFP: 3 } as const;
export type BtProfile = (typeof BtProfile)[keyof typeof BtProfile];

export const BudsTimerStateType = { Enabled: 0, Disabled: 1, Ringing: 2 } as const;
export type BudsTimerStateType = (typeof BudsTimerStateType)[keyof typeof BudsTimerStateType];

/** Link by which the command channel reaches a device that offers both. */
export const ConnectionMode = { SPP: 1, BLE: 2 } as const;
export type ConnectionMode = (typeof ConnectionMode)[keyof typeof ConnectionMode];

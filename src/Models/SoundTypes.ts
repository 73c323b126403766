export const CodecModeType = {
  AUTO: 0,
  APTX: 1,
  AAC: 2,
  SBC: 3,
  LDAC: 4,
  APTX_HD: 5,
  APTX_ADAPTIVE: 6,
  LHDC: 7,
} as const;
export type CodecModeType = (typeof CodecModeType)[keyof typeof CodecModeType];

export const AmbienceMode = {
  UNSPECIFIED: 255,
  OFF: 0,
  HEAR_THROUGH: 1,
  NOISE_CANCEL: 2,
  QUICK_HEAR_THROUGH: 16,
} as const;
export type AmbienceMode = (typeof AmbienceMode)[keyof typeof AmbienceMode];

export const NoiseCancelPreset = {
  UNSPECIFIED: 0,
  OFFICE_STUDY: 1,
  ON_THE_GO: 2,
  AIRPLANE: 3,
  HOME: 4,
  TRAIN: 5,
  OPTIMIZED: 129,
} as const;
export type NoiseCancelPreset = (typeof NoiseCancelPreset)[keyof typeof NoiseCancelPreset];

/** Result of a noise-cancelling personalization or optimization. */
export const NcSystemResult = { SUCCESS: 0, FAILED: 1, CANCELED: 2 } as const;
export type NcSystemResult = (typeof NcSystemResult)[keyof typeof NcSystemResult];

/** Why a measurement failed; `NONE` where the device itself says so. */
export const NcSystemResultReason = {
  NONE: 0,
  TRANSPORT_ERROR: 1,
  NO_SECONDARY: 2,
  IN_CALLING: 3,
  TIMEOUT: 4,
} as const;
export type NcSystemResultReason = (typeof NcSystemResultReason)[keyof typeof NcSystemResultReason];

/** What the voice key starts; `DEFAULT` is the model's own function. */
export const VoiceAssistantOption = { DEFAULT: 0, AMA: 1, GAA: 2 } as const;
export type VoiceAssistantOption = (typeof VoiceAssistantOption)[keyof typeof VoiceAssistantOption];

export const VpType = { VOICE: 0, BEEP: 1 } as const;
export type VpType = (typeof VpType)[keyof typeof VpType];

export const VolumeStepId = { STEP16: 0, STEP32: 1, STEP64: 2, STEP100: 3 } as const;
export type VolumeStepId = (typeof VolumeStepId)[keyof typeof VolumeStepId];

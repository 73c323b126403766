/** Kind of audio link to the device; the values reach the analytics. */
export const AudioConnectionType = {
  CLASSIC: 'Classic',
  LEAUDIO_DUAL_MODE: 'LEAudioDual',
  LEAUDIO_LEONLY_MODE: 'LEAudioLeONly',
} as const;
export type AudioConnectionType = (typeof AudioConnectionType)[keyof typeof AudioConnectionType];

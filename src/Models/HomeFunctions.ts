/** The kinds of cards on the device home. */
export const DeviceFunctionType = {
  AmbienceControl: 'AmbienceControl',
  Equalizer: 'Equalizer',
  BgmMode: 'BgmMode',
  LowLatencyMode: 'LowLatencyMode',
  PrivateTimer: 'PrivateTimer',
  Soundscape: 'Soundscape',
  MediaInfo: 'MediaInfo',
} as const;
export type DeviceFunctionType = (typeof DeviceFunctionType)[keyof typeof DeviceFunctionType];

/** The order of the cards until the user, or the model, sets another. */
export const defaultHomeFunctionList: readonly DeviceFunctionType[] = [
  DeviceFunctionType.AmbienceControl,
  DeviceFunctionType.Equalizer,
  DeviceFunctionType.BgmMode,
  DeviceFunctionType.LowLatencyMode,
  DeviceFunctionType.PrivateTimer,
  DeviceFunctionType.Soundscape,
  DeviceFunctionType.MediaInfo,
];

/** The two tabs of the customize menu. */
export const CustomizeTabValue = { AUDIO: 0, SYSTEM: 1 } as const;
export type CustomizeTabValue = (typeof CustomizeTabValue)[keyof typeof CustomizeTabValue];

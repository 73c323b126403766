/** Facilities that fail on demand. */
export const noFaults = () => ({
  storage: false,
  /** The phone's memory is full: what is stored can be read, and nothing is added. */
  fullStorage: false,
  files: false,
  remoteConfig: false,
  notifications: false,
  association: false,
  foregroundService: false,
  links: false,
  share: false,
  /** The document picker cannot copy the chosen file. */
  copy: false,
  recorder: false,
  takePhoto: false,
  resize: false,
  crop: false,
  player: false,
  /** The player cannot read a sound file. */
  sound: false,
  /** The app service describes its soundscapes wrongly. */
  trackList: false,
});

export type FacilityFaults = ReturnType<typeof noFaults>;

/** Facts and actions of the phone that no other module has. */
export interface CommonModule {
  /** iOS: such as "iPhone14,2". */
  readonly IOS_MODEL_CODE?: string;
  /** One overlay without counting: a single dismiss removes it. */
  showLoading(): void;
  dismissLoading(): void;
  getFileSize(path: string): Promise<{ size: number } | null>;
  getCurrentTimeZone(): Promise<string>;
  getMusicState(): Promise<boolean>;
  hasGpsFeature(): Promise<boolean>;
  hasCameraFeature(): Promise<boolean>;
  hasMicFeature(): Promise<boolean>;
  isGPSEnabled(): Promise<boolean>;
  openGPSSettings(): void;
  openSettingApp(): void;
  encodeUrl(text: string): Promise<string>;
  callInAppReview(): Promise<void>;
  isScreenOn(): Promise<boolean>;
  isFlavorChina(): Promise<boolean>;
}

export interface CommonModuleEvents {
  locationStatusChanged: unknown;
}

/** Levels are whole numbers up to the maximum on Android, fractions from 0 to 1 on iOS. */
export interface MusicController {
  /** iOS: once, before any other use. */
  initalize?(): void;
  /** Android. */
  getMusicMaxVolume(): Promise<number>;
  getMusicVolume(): Promise<number>;
  setMusicVolume(level: number): void;
}

export interface MusicControllerEvents {
  /** iOS: the volume changed; ask for it 300 ms later. */
  EventVolume: unknown;
  /** Android: the new level. */
  musicVolumeChanged: { value: number };
}

/** Android. */
export interface HapticFeedbackModule {
  trigger(kind: number): void;
}

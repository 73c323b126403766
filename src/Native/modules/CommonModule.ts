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

export interface MusicController {
  getMusicMaxVolume(): Promise<number>;
  getMusicVolume(): Promise<number>;
  setMusicVolume(level: number): void;
}

/** Android. */
export interface HapticFeedbackModule {
  trigger(kind: number): void;
}

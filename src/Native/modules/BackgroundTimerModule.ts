/** Android: one-shot timers that also run out while the app is in the background. */
export interface BackgroundTimerModule {
  /** Cannot be cancelled; each id fires once. */
  setTimeout(timerId: number, ms: number): void;
}

export interface BackgroundTimerModuleEvents {
  onBackgroundTimerTimeout: { timerId: number };
}

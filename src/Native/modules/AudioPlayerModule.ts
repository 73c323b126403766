/** Plays one file over and over until it is paused, also in the background. */
export interface AudioPlayerModule {
  /** Android: before the first `prepare`, and again after a release. */
  initialize(): void | Promise<void>;
  /**
   * Loads a file in place of the former one, which stops. Takes its path, without a scheme. Completes when
   * it can be played; fails also when another file takes its place before.
   */
  prepare(path: string): Promise<void>;
  /** Completes when the sound has begun; rejects when it cannot, as with nothing loaded. */
  play(): Promise<void>;
  pause(): void;
  stop(): Promise<void>;
  releasePlayer(): void;
  readonly isPlaying: boolean;
}

export interface AudioPlayerModuleEvents {
  /** At every change of `isPlaying`, also for a call or a key on the lock screen. */
  AudioPlayerChangeEvent: boolean;
}

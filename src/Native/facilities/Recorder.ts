export interface RecordingReport {
  /** Below 0: the recording has broken off. */
  positionMs: number;
  /** 0 at most. */
  levelDb?: number | undefined;
}

export interface PlaybackReport {
  positionMs: number;
  hasEnded: boolean;
}

/**
 * The phone's one recorder, with one file in the app's cache folder. Operations take effect in the order
 * of their calls; stopping what does not run does nothing.
 */
export interface Recorder {
  /** Records speech in place of the last recording, and reports at the interval. */
  startRecording(intervalMs: number, onReport: (report: RecordingReport) => void): Promise<void>;
  stopRecording(): Promise<void>;
  /** At full volume. Fails without a recording. */
  startPlaying(intervalMs: number, onReport: (report: PlaybackReport) => void): Promise<void>;
  stopPlaying(): Promise<void>;
  /** Deletes the file. */
  discard(): Promise<void>;
}

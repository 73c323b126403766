/** The phone's audio around a recording. Nobody waits for these, and none has a result. */
export interface RecordingModule {
  /** Other apps fall silent. */
  getAudioFocus(): void;
  /** Turns to the microphone of the Bluetooth device, which takes a few seconds. */
  startRecorderAudio(): void;
  stopRecorderAudio(): void;
}

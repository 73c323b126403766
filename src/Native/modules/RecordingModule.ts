/**
 * The phone's audio around a recording, which the app makes and plays by itself. Nobody waits for these, and
 * none has a result. On Android the device's microphone takes `AudioManager.setCommunicationDevice` with its
 * output.
 */
export interface RecordingModule {
  /** Other apps fall silent. */
  getAudioFocus(): void;
  /** Turns to the microphone of the Bluetooth device, which takes a few seconds. */
  startRecorderAudio(): void;
  stopRecorderAudio(): void;
}

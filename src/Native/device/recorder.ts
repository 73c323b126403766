import type { AudioRecorder, RecordingOptions } from 'expo-audio';
import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { logDebugError } from '../../Utils/log';
import { takingTurns } from '../../Utils/takingTurns';
import type { Recorder } from '../facilities/Recorder';
import type { RecordingModule } from '../modules/RecordingModule';
import { audioLibrary, changeAudioMode } from './audioSession';

/** Under one name, so that what a killed app leaves behind goes with the next recording. */
async function speechOptions(): Promise<RecordingOptions> {
  const { AudioQuality, IOSOutputFormat } = await audioLibrary();
  return {
    directory: 'cache',
    fileName: 'call-test',
    extension: '.m4a',
    isMeteringEnabled: true,
    sampleRate: 44100,
    numberOfChannels: 1,
    bitRate: 64000,
    android: { outputFormat: 'mpeg4', audioEncoder: 'aac', audioSource: 'mic' },
    ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH },
    web: {},
  };
}

let made: AudioRecorder | undefined;

async function theRecorder(): Promise<AudioRecorder> {
  const { AudioModule } = await audioLibrary();
  const options = await speechOptions();
  // The constructor takes the platform's options beside the common ones.
  made ??= new AudioModule.AudioRecorder({
    ...options,
    ...(Platform.OS === 'ios' ? options.ios : options.android),
  });
  return made;
}

/** A stop that overtook its start would leave the microphone on. */
const inTurn = takingTurns();

let uri: string | null = null;
let endRecording: (() => Promise<void>) | undefined;
let endPlayback: (() => void) | undefined;

async function stopRecording(): Promise<void> {
  const end = endRecording;
  endRecording = undefined;
  await end?.();
}

function stopPlaying(): void {
  endPlayback?.();
  endPlayback = undefined;
}

function deleteFile(): void {
  const file = uri ? new File(uri) : undefined;
  if (file?.exists) file.delete();
  uri = null;
}

export const deviceRecorder: Recorder = {
  startRecording: (intervalMs, onReport) =>
    inTurn(async () => {
      deleteFile();
      const recorder = await theRecorder();
      await recorder.prepareToRecordAsync(await speechOptions());
      uri = recorder.uri;
      const failures = recorder.addListener('recordingStatusUpdate', ({ hasError }) => {
        if (hasError) onReport({ positionMs: -1 });
      });
      const reports = setInterval(() => {
        const { isRecording, durationMillis, metering } = recorder.getStatus();
        // The system pauses a recording for a call, and tells of no error.
        onReport({ positionMs: isRecording ? durationMillis : -1, levelDb: metering });
      }, intervalMs);
      endRecording = () => {
        clearInterval(reports);
        failures.remove();
        return recorder.stop();
      };
      recorder.record();
    }),

  stopRecording: () => inTurn(stopRecording),

  startPlaying: (intervalMs, onReport) =>
    inTurn(async () => {
      if (!uri) throw new Error('There is no recording');
      const player = (await audioLibrary()).createAudioPlayer(
        { uri },
        { updateInterval: intervalMs },
      );
      const reports = player.addListener(
        'playbackStatusUpdate',
        ({ currentTime, didJustFinish, error }) =>
          onReport({ positionMs: currentTime * 1000, hasEnded: didJustFinish || !!error }),
      );
      endPlayback = () => {
        reports.remove();
        player.pause();
        player.remove();
        player.release();
      };
      player.volume = 1;
      player.play();
    }),

  stopPlaying: () => inTurn(stopPlaying),

  discard: () => inTurn(deleteFile),
};

const unwaited = (operation: () => Promise<void>) => () =>
  void inTurn(operation).catch(logDebugError);

/**
 * An iPhone turns to the microphone of its Bluetooth device by itself. On Android the library asks the
 * system for an input where that takes outputs only.
 */
export const recordingModule = (): RecordingModule | undefined =>
  Platform.OS === 'ios'
    ? {
        // The library takes the focus itself, when it begins to play or to record.
        getAudioFocus: unwaited(() => changeAudioMode({ interruptionMode: 'doNotMix' })),
        startRecorderAudio: unwaited(async () => {
          await changeAudioMode({ allowsRecording: true, interruptionMode: 'doNotMix' });
          // Only an active session turns to the microphone, and the end of the last playback has ended it.
          await (await audioLibrary()).setIsAudioActiveAsync(true);
        }),
        stopRecorderAudio: unwaited(() => changeAudioMode({ allowsRecording: false })),
      }
    : undefined;

import { wait } from '../../../simulator/testing/phone';
import { deviceRecorder, recordingModule } from './recorder';

const mockLog: string[] = [];

jest.mock('react-native', () => ({ Platform: { OS: 'android', Version: 34 } }));
jest.mock('expo-file-system', () => ({
  File: class {
    exists = true;
    delete = () => mockLog.push('delete');
  },
}));
jest.mock('expo-audio', () => ({
  AudioQuality: {},
  IOSOutputFormat: {},
  setAudioModeAsync: async () => {},
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///cache/call-test.m4a';
      prepareToRecordAsync = () => new Promise((resolve) => setTimeout(resolve, 300));
      getAvailableInputs = () => [
        { type: 'MicrophoneBuiltIn', uid: 'phone' },
        { type: 'BluetoothSCO', uid: 'earbuds' },
      ];
      setInput = (uid: string) => mockLog.push(uid);
      addListener = () => ({ remove: () => {} });
      getStatus = () => ({ isRecording: true, durationMillis: 200 });
      record = () => mockLog.push('record');
      stop = async () => void mockLog.push('stop');
    },
  },
}));

test('a recording that is given up while it is prepared leaves no microphone on and no file', async () => {
  const audio = recordingModule();
  const onReport = jest.fn();
  audio.startRecorderAudio();
  const all = [deviceRecorder.startRecording(200, onReport), deviceRecorder.stopRecording()];
  audio.stopRecorderAudio();
  all.push(deviceRecorder.discard());
  await wait(2000);
  await Promise.all(all);
  expect(mockLog).toEqual(['earbuds', 'earbuds', 'record', 'stop', 'phone', 'delete']);
  expect(onReport).not.toHaveBeenCalled();
  await expect(deviceRecorder.startPlaying(200, onReport)).rejects.toThrow('no recording');
});

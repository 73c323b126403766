import { Platform } from 'react-native';
import { wait } from '../../../simulator/testing/phone';
import { deviceRecorder, recordingModule } from './recorder';

const mockLog: string[] = [];

jest.mock('react-native', () => ({ Platform: { OS: 'ios' } }));
jest.mock('expo-file-system', () => ({
  File: class {
    exists = true;
    delete = () => mockLog.push('delete');
  },
}));
jest.mock('expo-audio', () => {
  let mayRecord = false;
  return {
    AudioQuality: {},
    IOSOutputFormat: {},
    setAudioModeAsync: async ({ allowsRecording = false }) => {
      mayRecord = allowsRecording;
      mockLog.push(`may record: ${mayRecord}`);
    },
    setIsAudioActiveAsync: async (isActive: boolean) => void mockLog.push(`active: ${isActive}`),
    AudioModule: {
      AudioRecorder: class {
        uri = 'file:///cache/call-test.m4a';
        prepareToRecordAsync = () => new Promise((resolve) => setTimeout(resolve, 300));
        addListener = () => ({ remove: () => {} });
        getStatus = () => ({ isRecording: true, durationMillis: 200 });
        record() {
          if (!mayRecord) throw new Error('Recording is disabled');
          mockLog.push('record');
        }
        stop = async () => void mockLog.push('stop');
      },
    },
  };
});

test('a recording that is given up while it is prepared leaves no microphone on and no file', async () => {
  const audio = recordingModule();
  const onReport = jest.fn();
  audio?.startRecorderAudio();
  const all = [deviceRecorder.startRecording(200, onReport), deviceRecorder.stopRecording()];
  audio?.stopRecorderAudio();
  all.push(deviceRecorder.discard());
  await wait(2000);
  await Promise.all(all);
  expect(mockLog).toEqual([
    'may record: true',
    'active: true',
    'record',
    'stop',
    'may record: false',
    'delete',
  ]);
  expect(onReport).not.toHaveBeenCalled();
  await expect(deviceRecorder.startPlaying(200, onReport)).rejects.toThrow('no recording');
});

test('Android has the earbuds’ microphone only with a module of the maker’s', () => {
  Object.assign(Platform, { OS: 'android' });
  expect(recordingModule()).toBeUndefined();
});

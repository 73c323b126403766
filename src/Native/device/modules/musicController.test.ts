import { AppState, type AppStateStatus, Platform } from 'react-native';
import { wait } from '../../../../simulator/testing/phone';
import { changeAudioMode, setTrackPlaying } from '../audioSession';
import { musicController } from './musicController';

const mockPhone = {
  mode: 'soloAmbient',
  volume: 0.2,
  listeners: 0,
  activations: [] as string[],
  press: (_volume: number) => {},
};
const mockActivate = () => mockPhone.activations.push(mockPhone.mode);

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async ({ interruptionMode }: { interruptionMode: string }) => {
    mockPhone.mode = interruptionMode;
  },
}));
jest.mock('react-native-volume-manager', () => {
  mockActivate();
  return {
    setActive: mockActivate,
    getVolume: async () => ({ volume: mockPhone.volume }),
    addVolumeListener(listener: (result: { volume: number }) => void) {
      mockPhone.listeners += 1;
      mockPhone.press = (volume) => listener({ volume });
      return { remove: () => mockPhone.listeners-- };
    },
  };
});

async function start(os: 'android' | 'ios') {
  Object.assign(Platform, { OS: os });
  mockPhone.volume = 0.2;
  const listening = jest.spyOn(AppState, 'addEventListener');
  const emit = jest.fn();
  const module = musicController(emit);
  await wait(10);

  async function become(state: AppStateStatus) {
    Object.assign(AppState, { currentState: state });
    listening.mock.lastCall?.[1](state);
    await wait(10);
  }
  async function leaveAndReturn(meanwhile = () => {}) {
    await become('background');
    meanwhile();
    // As the library does when the app comes to the front.
    if (mockPhone.listeners > 0) mockActivate();
    await become('active');
  }
  return { module, emit, leaveAndReturn };
}

test('an iPhone’s music goes on when the app starts, and when it returns after a sound of its own', async () => {
  const { leaveAndReturn } = await start('ios');
  await changeAudioMode({ interruptionMode: 'doNotMix' });
  await leaveAndReturn();
  expect([...new Set(mockPhone.activations)]).toEqual(['mixWithOthers']);
  expect(mockPhone.listeners).toBe(1);

  // A track that mixed would lose its controls on the lock screen.
  await changeAudioMode({ interruptionMode: 'doNotMixPersistent' });
  setTrackPlaying(true);
  await leaveAndReturn();
  expect(mockPhone.mode).toBe('doNotMixPersistent');
});

test('an iPhone’s keys change the volume, although the library’s own slider stays', async () => {
  const { module, emit } = await start('ios');
  mockPhone.press(0.75);
  expect(emit).toHaveBeenLastCalledWith('EventVolume', undefined);
  expect(await module.getMusicVolume()).toBe(0.75);
});

test.each([
  ['android', 9, ['musicVolumeChanged', { value: 9 }]],
  ['ios', 0.6, ['EventVolume', undefined]],
] as const)(
  'tells a volume that was changed while the app was away: %s',
  async (os, level, event) => {
    const { module, emit, leaveAndReturn } = await start(os);
    mockPhone.press(0.75);
    await leaveAndReturn(() => {
      mockPhone.volume = 0.6;
    });
    expect(emit).toHaveBeenLastCalledWith(...event);
    expect(await module.getMusicVolume()).toBe(level);
  },
);

test('an iPhone whose slider stays keeps the level that its keys have told', async () => {
  const { module, leaveAndReturn } = await start('ios');
  mockPhone.press(0.75);
  await leaveAndReturn();
  expect(await module.getMusicVolume()).toBe(0.75);
});

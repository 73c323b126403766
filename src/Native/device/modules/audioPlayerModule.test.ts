import { failureOf } from '../../../../simulator/testing/operations';
import { wait } from '../../../../simulator/testing/phone';
import { audioPlayerModule } from './audioPlayerModule';

/** As the library's: each call returns at once, and a report follows. */
class MockPlayer {
  isLoaded = false;
  playing = false;
  loop = false;
  isOnLockScreen = false;
  isReleased = false;
  /** Until the end of a call, when the library plays what it was not allowed to before. */
  isPutOff = false;
  private readonly listeners = new Set<(status: object) => void>();

  constructor(readonly uri: string) {
    this.later(uri.includes('broken') ? { error: 'Cannot decode' } : { isLoaded: true });
  }
  report(change: object = {}) {
    Object.assign(this, change);
    for (const listener of [...this.listeners]) listener({ ...this });
  }
  private later(change: object) {
    setTimeout(() => this.report(change), 50);
  }
  addListener(_: string, listener: (status: object) => void) {
    this.listeners.add(listener);
    return { remove: () => this.listeners.delete(listener) };
  }
  play = () => (isInCall ? this.report({ isPutOff: true }) : this.later({ playing: true }));
  pause = () => this.later({ playing: false, isPutOff: false });
  setActiveForLockScreen = (isOnLockScreen: boolean) => Object.assign(this, { isOnLockScreen });
  clearLockScreenControls = () => this.setActiveForLockScreen(false);
  remove() {}
  release = () => Object.assign(this, { isReleased: true });
}

let isInCall = false;
const mockPlayers: MockPlayer[] = [];
const mockSetMode = jest.fn();

jest.mock('expo-audio', () => ({
  setAudioModeAsync: (mode: object) => mockSetMode(mode),
  createAudioPlayer({ uri }: { uri: string }) {
    mockPlayers.push(new MockPlayer(uri));
    return mockPlayers.at(-1);
  },
}));

test('loops in the background, and tells only when playing changes', async () => {
  const changes: boolean[] = [];
  const module = audioPlayerModule((_, isPlaying) => void changes.push(isPlaying));
  await failureOf(module.prepare('/rain.wav').then(module.play));
  const [player] = mockPlayers;
  expect(player).toMatchObject({ playing: true, loop: true, isOnLockScreen: true });
  expect(mockSetMode).toHaveBeenCalledWith({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMixPersistent',
  });

  player?.report();
  player?.report({ playing: false, isBuffering: true });
  player?.report({ playing: true, isBuffering: false });
  // A call, and its end.
  player?.report({ playing: false });
  player?.report({ playing: true });
  await failureOf(module.prepare('/fire.wav'));
  await wait(100);
  expect([changes, module.isPlaying]).toEqual([[true, false, true, false], false]);
  expect(player).toMatchObject({ isReleased: true, isOnLockScreen: false });
});

test('a sound that a call refuses does not begin after it, and leaves the call where it is heard', async () => {
  const module = audioPlayerModule(() => {});
  await failureOf(module.prepare('/rain.wav').then(module.play));
  module.pause();
  await wait(100);
  mockSetMode.mockClear();
  isInCall = true;
  expect((await failureOf(module.play()))?.message).toBe('No "playing" came');
  isInCall = false;
  expect(mockPlayers.at(-1)).toMatchObject({ playing: false, isPutOff: false });
  expect(mockSetMode).not.toHaveBeenCalled();
});

test('a load that another one overtakes fails at once; its name may hold any sign', async () => {
  const module = audioPlayerModule(() => {});
  const overtaken = failureOf(module.prepare('/rain 100%.wav'), 20);
  const last = failureOf(module.prepare('/fire.wav'), 100);
  expect([(await overtaken)?.message, await last]).toEqual(['The file was unloaded', undefined]);
  expect(mockPlayers.at(-2)?.uri).toBe('file:///rain%20100%25.wav');
});

test('does not play what is not loaded', async () => {
  const module = audioPlayerModule(() => {});
  expect((await failureOf(module.play()))?.message).toBe('Nothing is loaded');
  expect((await failureOf(module.prepare('/broken.wav')))?.message).toBe('Cannot decode');
  expect((await failureOf(module.play()))?.message).toBe('Nothing is loaded');
});

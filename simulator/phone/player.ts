import type { AudioPlayerModule } from '../../src/Native/modules/AudioPlayerModule';
import { PHONE, type SourceRecord } from '../devices/DeviceRecord';
import type { SimulatedDevice } from '../devices/SimulatedDevice';
import type { PhoneCore } from './PhoneCore';

/** What a device is told that it plays. */
const SESSION = { title: 'Soundscape', album: '', artist: 'Norvek' };
const START_MS = 50;
/** A long file takes longer. */
const loadMs = (bytes: Uint8Array | undefined) => 100 + (bytes?.length ?? 0) / 10_000;

const uriOf = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

const isOurs = ({ state }: SimulatedDevice) => state.media.title === SESSION.title;

const withPhoneActive = (sources: SourceRecord[]) =>
  sources.map((source) => ({
    ...source,
    active: source.address === PHONE.address && source.connected > 0,
  }));

/** The phone's audio player. It only keeps its state; in a browser the page makes that heard. */
export function createPlayer(phone: PhoneCore) {
  const state = {
    /** The stored file as it was when it was loaded. */
    file: undefined as { uri: string; bytes: Uint8Array } | undefined,
    isPlaying: false,
  };
  let isReady = phone.os === 'ios';
  /** Changes with everything that the player is told to load or to leave. */
  let load = {};
  let loaded: Promise<void> = Promise.resolve();
  /** The device that the sound went to last. */
  let listener: SimulatedDevice | undefined;

  function setPlaying(playing: boolean): void {
    if (playing === state.isPlaying) return;
    state.isPlaying = playing;
    phone.emit('AudioPlayerModule', 'AudioPlayerChangeEvent', playing);
    if (playing) {
      listener = phone.linkedDevices().at(-1);
      listener?.change({
        sources: withPhoneActive(listener.state.sources),
        leAudio: { sources: withPhoneActive(listener.state.leAudio.sources) },
        media: { ...SESSION, playing },
      });
    } else if (listener && isOurs(listener)) {
      listener.change({ media: { playing } });
    }
    phone.changed();
  }

  function unload(): void {
    load = {};
    state.file = undefined;
    setPlaying(false);
    phone.changed();
  }

  /** Whoever waits for the player goes empty-handed when another file has taken the place of theirs. */
  function answer(action: () => void, ms: number): Promise<void> {
    const own = load;
    return phone.work(() => {
      if (own !== load) throw new Error('The file was unloaded');
      action();
    }, ms);
  }

  /** The device's keys pause and resume the player; other music ends it, and so does the loss of the device. */
  function followDevice(): void {
    if (!listener || !state.file) return;
    const { code } = listener;
    setPlaying(phone.isLinked(code) && isOurs(listener) && listener.state.media.playing);
  }

  function module(): AudioPlayerModule {
    const { files, faults } = phone.facilities;
    phone.onChange(followDevice);
    // The sound ended with the app's former process.
    for (const device of phone.linkedDevices().filter(isOurs)) {
      device.change({ media: { playing: false } });
    }
    return {
      initialize: () => {
        isReady = true;
      },
      prepare: (path) => {
        unload();
        const uri = uriOf(path);
        const bytes = files.get(uri);
        loaded = answer(() => {
          if (!isReady || !bytes || faults.sound) throw new Error(`Cannot load ${path}`);
          state.file = { uri, bytes };
          phone.changed();
        }, loadMs(bytes));
        return loaded;
      },
      // A file that is still being loaded plays as soon as it can.
      play: async () => {
        const own = load;
        await loaded;
        if (own !== load) throw new Error('The file was unloaded');
        await answer(() => {
          if (!state.file || faults.player) throw new Error('The player does not start');
          setPlaying(true);
        }, START_MS);
      },
      pause: () => setPlaying(false),
      stop: () => phone.answer(unload),
      releasePlayer: () => {
        isReady = false;
        unload();
      },
      get isPlaying() {
        return state.isPlaying;
      },
    };
  }

  /** `interrupt`: as by a call, or by another app that begins to play. */
  return { state, module, interrupt: () => setPlaying(false) };
}

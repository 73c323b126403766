import type { AudioPlayerModule } from '../../src/Native/modules/AudioPlayerModule';
import { PHONE, type SourceRecord } from '../devices/DeviceRecord';
import type { SimulatedDevice } from '../devices/SimulatedDevice';
import type { PhoneCore } from './PhoneCore';

/** What a device is told that it plays. */
const SESSION = { title: 'Soundscape', album: '', artist: 'Norvek' };
const PREPARE_MS = 20;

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

  function load(file: typeof state.file): void {
    state.file = file;
    setPlaying(false);
    phone.changed();
  }

  /** The device's keys pause and resume the player, and other music ends it. */
  function followDevice(): void {
    if (!listener || !state.file || !phone.isLinked(listener.code)) return;
    setPlaying(isOurs(listener) && listener.state.media.playing);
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
      prepare: (uri) =>
        phone.answer(() => {
          const bytes = files.get(uri);
          if (!isReady || !bytes) throw new Error(`Cannot load ${uri}`);
          load({ uri, bytes });
        }, PREPARE_MS),
      play: () =>
        phone.answer(() => {
          if (!state.file || faults.player) throw new Error('The player does not start');
          setPlaying(true);
        }),
      pause: () => setPlaying(false),
      stop: () => phone.answer(() => load(undefined)),
      releasePlayer: () => {
        isReady = false;
        load(undefined);
      },
      get isPlaying() {
        return state.isPlaying;
      },
    };
  }

  /** `interrupt`: as by a call, or by another app that begins to play. */
  return { state, module, interrupt: () => setPlaying(false) };
}

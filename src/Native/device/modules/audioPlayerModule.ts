import type { AudioPlayer, AudioStatus } from 'expo-audio';
import type { AudioPlayerModule, AudioPlayerModuleEvents } from '../../modules/AudioPlayerModule';
import { audioLibrary, changeAudioMode, isTrackPlaying, setTrackPlaying } from '../audioSession';
import type { Emit } from './Emit';

const PATIENCE_MS = 5000;

interface LoadedFile {
  player: AudioPlayer;
  stopListening(): void;
  /** End whatever waits for the player, which tells nothing more once it has been released. */
  waits: Set<(error: string) => void>;
}

/** The library's calls return at once, and only its reports tell what came of them. */
function until({ player, waits }: LoadedFile, state: 'isLoaded' | 'playing'): Promise<void> {
  if (player[state]) return Promise.resolve();
  return new Promise((resolve, reject) => {
    const end = (error?: string) => {
      clearTimeout(timer);
      reports.remove();
      waits.delete(end);
      if (error) reject(new Error(error));
      else resolve();
    };
    const timer = setTimeout(() => end(`No "${state}" came`), PATIENCE_MS);
    const reports = player.addListener('playbackStatusUpdate', (status) => {
      if (status.error) end(status.error);
      else if (status[state]) end();
    });
    waits.add(end);
  });
}

const uriOf = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

export function audioPlayerModule(emit: Emit<AudioPlayerModuleEvents>): AudioPlayerModule {
  let loaded: LoadedFile | undefined;

  function report(playing: boolean): void {
    if (playing === isTrackPlaying()) return;
    setTrackPlaying(playing);
    queueMicrotask(() => emit('AudioPlayerChangeEvent', playing));
  }

  /** Reports come twice a second; those at the turn of the loop tell of no pause. */
  function onStatus({ playing, isBuffering, didJustFinish }: AudioStatus): void {
    if (playing || !(isBuffering || didJustFinish)) report(playing);
  }

  function unload(): void {
    if (!loaded) return;
    const { player, stopListening, waits } = loaded;
    loaded = undefined;
    stopListening();
    for (const end of [...waits]) end('The file was unloaded');
    player.pause();
    player.clearLockScreenControls();
    player.remove();
    player.release();
    report(false);
  }

  return {
    // Each file gets a player of its own.
    initialize: () => {},

    async prepare(path) {
      const { createAudioPlayer } = await audioLibrary();
      unload();
      // An iPhone tells a change of its volume only while the session is active, also in a pause.
      const player = createAudioPlayer({ uri: uriOf(path) }, { keepAudioSessionActive: true });
      player.loop = true;
      const reports = player.addListener('playbackStatusUpdate', onStatus);
      const file = { player, stopListening: () => reports.remove(), waits: new Set<() => void>() };
      loaded = file;
      await until(file, 'isLoaded').catch((error) => {
        if (loaded === file) unload();
        throw error;
      });
    },

    async play() {
      // With plain 'doNotMix' the music of another app would start again at each pause and change of track.
      await changeAudioMode({
        shouldPlayInBackground: true,
        interruptionMode: 'doNotMixPersistent',
      });
      if (!loaded) throw new Error('Nothing is loaded');
      const file = loaded;
      const { player } = file;
      // Without it Android ends the sound after some three minutes in the background.
      player.setActiveForLockScreen(true, { title: 'Norvek' });
      player.play();
      await until(file, 'playing').catch((error) => {
        // Or a sound that was refused during a call would begin by itself when that ends.
        if (loaded === file) player.pause();
        throw error;
      });
      report(true);
    },

    pause: () => loaded?.player.pause(),
    stop: async () => unload(),
    releasePlayer: unload,
    get isPlaying() {
      return isTrackPlaying();
    },
  };
}

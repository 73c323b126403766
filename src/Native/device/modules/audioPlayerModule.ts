import type { AudioPlayer, AudioStatus } from 'expo-audio';
import type { AudioPlayerModule, AudioPlayerModuleEvents } from '../../modules/AudioPlayerModule';
import { audioLibrary, changeAudioMode, isTrackPlaying, setTrackPlaying } from '../audioSession';
import type { Emit } from './Emit';

const PATIENCE_MS = 5000;

/** The library's calls return at once, and only its reports tell what came of them. */
function until(player: AudioPlayer, state: 'isLoaded' | 'playing'): Promise<void> {
  if (player[state]) return Promise.resolve();
  return new Promise((resolve, reject) => {
    const end = (error?: string) => {
      clearTimeout(timer);
      reports.remove();
      if (error) reject(new Error(error));
      else resolve();
    };
    const timer = setTimeout(() => end(`No "${state}" came`), PATIENCE_MS);
    const reports = player.addListener('playbackStatusUpdate', (status) => {
      if (status.error) end(status.error);
      else if (status[state]) end();
    });
  });
}

export function audioPlayerModule(emit: Emit<AudioPlayerModuleEvents>): AudioPlayerModule {
  let loaded: { player: AudioPlayer; stopListening(): void } | undefined;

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
    const { player, stopListening } = loaded;
    loaded = undefined;
    stopListening();
    player.pause();
    player.clearLockScreenControls();
    player.remove();
    player.release();
    report(false);
  }

  return {
    // Each file gets a player of its own.
    initialize: () => {},

    async prepare(uri) {
      const { createAudioPlayer } = await audioLibrary();
      unload();
      // An iPhone tells a change of its volume only while the session is active, also in a pause.
      const player = createAudioPlayer({ uri }, { keepAudioSessionActive: true });
      player.loop = true;
      const reports = player.addListener('playbackStatusUpdate', onStatus);
      loaded = { player, stopListening: () => reports.remove() };
      await until(player, 'isLoaded').catch((error) => {
        if (loaded?.player === player) unload();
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
      const { player } = loaded;
      // Without it Android ends the sound after some three minutes in the background.
      player.setActiveForLockScreen(true, { title: 'Norvek' });
      player.play();
      await until(player, 'playing');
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

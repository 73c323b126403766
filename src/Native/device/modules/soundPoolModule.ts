import type { AudioPlayer } from 'expo-audio';
import { logDebugError } from '../../../Utils/log';
import type { SoundPoolModule } from '../../modules/SoundPoolModule';
import { audioLibrary, letOthersPlay } from '../audioSession';

type Players = Record<'shutter' | 'complete', AudioPlayer>;

async function loadPlayers(): Promise<Players> {
  const { createAudioPlayer } = await audioLibrary();
  await letOthersPlay();
  return {
    shutter: createAudioPlayer(require('../../../../assets/sounds/shutter.wav')),
    complete: createAudioPlayer(require('../../../../assets/sounds/complete.wav')),
  };
}

export function soundPoolModule(): SoundPoolModule {
  let pool: Promise<Players> | undefined;

  const play = (name: keyof Players) => () => {
    pool
      ?.then(async (players) => {
        // A player that has played stands at its end.
        await players[name].seekTo(0);
        players[name].play();
      })
      .catch(logDebugError);
  };

  return {
    initializeSoundPool() {
      pool ??= loadPlayers();
      pool.catch(logDebugError);
    },
    playShutter: play('shutter'),
    playComplete: play('complete'),
    releaseSoundPool() {
      pool
        ?.then(({ shutter, complete }) => {
          shutter.release();
          complete.release();
        })
        .catch(logDebugError);
      pool = undefined;
    },
  };
}

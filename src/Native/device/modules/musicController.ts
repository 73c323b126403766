import { AppState, Platform } from 'react-native';
import type { VolumeResult } from 'react-native-volume-manager';
import { logDebugError } from '../../../Utils/log';
import type { MusicController, MusicControllerEvents } from '../../modules/CommonModule';
import type { Subscription } from '../../Subscription';
import { letOthersPlay } from '../audioSession';
import type { Emit } from './Emit';

/** The library knows fractions only; most Android phones have this many steps. */
const STEPS = 15;
/** The library cuts fractions off, and 7/15 of 15 comes out just under 7. */
const AGAINST_ROUNDING = 0.001;

export function musicController(emit: Emit<MusicControllerEvents>): MusicController {
  const isIOS = Platform.OS === 'ios';
  const levelOf = (fraction: number) => (isIOS ? fraction : Math.round(fraction * STEPS));
  const fractionOf = (level: number) => (isIOS ? level : level / STEPS + AGAINST_ROUNDING);

  // An iPhone tells its volume only to an active audio session. The library activates it as it loads,
  // and at each return to the front while somebody listens, in whatever mode the session was left:
  // that would stop the user's music. So it loads late, and nobody listens in the background.
  const prepareSession = async () => isIOS && letOthersPlay().catch(logDebugError);
  const library = prepareSession().then(() => import('react-native-volume-manager'));
  let changes: Subscription | undefined;
  /** iOS: the last change. The library itself reads a slider that it never shows, and that need not follow. */
  let heard: { volume: number; slider: Promise<VolumeResult> } | undefined;

  function report(volume: number): void {
    if (isIOS) emit('EventVolume', undefined);
    else emit('musicVolumeChanged', { value: levelOf(volume) });
  }

  async function listen(): Promise<void> {
    const { addVolumeListener, getVolume, setActive } = await library;
    await prepareSession();
    if (changes || AppState.currentState === 'background') return;
    changes = addVolumeListener(({ volume, type }) => {
      if (isIOS) heard = { volume, slider: getVolume() };
      if (isIOS || type === 'music') report(volume);
    });
    await setActive(true);
    // It may have changed meanwhile. A slider that has moved since the last change does follow.
    const { volume } = await getVolume();
    if (volume !== (await heard?.slider)?.volume) heard = undefined;
    report(volume);
  }

  function leave(): void {
    changes?.remove();
    changes = undefined;
  }

  listen().catch(logDebugError);
  AppState.addEventListener('change', (state) => {
    if (state === 'active' && !changes) listen().catch(logDebugError);
    if (state === 'background') leave();
  });

  return {
    getMusicMaxVolume: async () => STEPS,
    getMusicVolume: async () =>
      heard?.volume ?? levelOf((await (await library).getVolume()).volume),
    setMusicVolume(level) {
      library.then(({ setVolume }) => setVolume(fractionOf(level))).catch(logDebugError);
    },
  };
}

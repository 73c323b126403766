import { Platform } from 'react-native';
import { addVolumeListener, getVolume, setVolume } from 'react-native-volume-manager';
import { logDebugError } from '../../../Utils/log';
import type { MusicController, MusicControllerEvents } from '../../modules/CommonModule';
import type { Emit } from './Emit';

/** The library knows fractions only; most Android phones have this many steps. */
const STEPS = 15;
/** The library cuts fractions off, and 7/15 of 15 comes out just under 7. */
const AGAINST_ROUNDING = 0.001;

export function musicController(emit: Emit<MusicControllerEvents>): MusicController {
  const isIOS = Platform.OS === 'ios';
  const levelOf = (fraction: number) => (isIOS ? fraction : Math.round(fraction * STEPS));
  const fractionOf = (level: number) => (isIOS ? level : level / STEPS + AGAINST_ROUNDING);

  addVolumeListener(({ volume, type }) => {
    if (isIOS) emit('EventVolume', undefined);
    else if (type === 'music') emit('musicVolumeChanged', { value: levelOf(volume) });
  });
  return {
    getMusicMaxVolume: async () => STEPS,
    getMusicVolume: async () => levelOf((await getVolume()).volume),
    setMusicVolume: (level) => void setVolume(fractionOf(level)).catch(logDebugError),
  };
}

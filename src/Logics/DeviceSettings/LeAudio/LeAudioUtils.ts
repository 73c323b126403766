import { offers } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const LeAudioUtils = {
  isSupportLea: offers((features) => features.leAudio),
  toString: onOffLabel,
};

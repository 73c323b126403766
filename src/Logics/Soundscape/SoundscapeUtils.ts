import { offers } from '../DeviceUtils/DeviceUtils';
import type { SoundTrack } from './SoundscapeState';

export const SoundscapeUtils = {
  isSupport: offers((features) => features.Soundscape),
  /** In megabytes, such as "1.2". */
  trackSize: (track: SoundTrack): string => (track.soundDownloadInfo.size / 1e6).toFixed(1),
};

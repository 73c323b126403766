import { offers } from '../DeviceUtils/DeviceUtils';

export const SoundscapeUtils = { isSupport: offers((features) => features.Soundscape) };

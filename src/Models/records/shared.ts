import { floor5 } from '../../Utils/Converters';
import type { OwnScreens } from '../DeviceModelInfo';
import { modelSwitches } from '../modelSwitches';
import { CodecModeType } from '../SoundTypes';

export const JAPAN_AND_TAIWAN = ['Asia/Tokyo', 'Asia/Taipei'];
export const EAST_ASIA = ['Asia/Tokyo', 'Asia/Taipei', 'Asia/Shanghai', 'Asia/Urumqi'];

/** For devices that report the battery in steps which they round down. */
export const nextFive = (percent: number) => floor5(Math.min(percent + 5, 100));

/** These codecs, and SBC as well while developer-only features are on. */
export const withSbcForDevelopers =
  (...codecs: CodecModeType[]) =>
  () =>
    modelSwitches.limitedFeatures ? [...codecs, CodecModeType.SBC] : [...codecs];

/** For the models whose screens are those of all. */
export const NO_OWN_SCREENS: OwnScreens = {
  keyAssign: null,
  controlGuide: null,
  unlockGuide: null,
  leaPairing: null,
};

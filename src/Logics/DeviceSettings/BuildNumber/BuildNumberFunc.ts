import { byte2Hex } from '../../../Utils/Converters';
import { primaryFirmware } from '../../DeviceUtils/DeviceUtils';
import { readSetting } from '../settingAccess';

const NONE = 255;

/** Hexadecimal; empty until read. */
let primary = '';
let secondary = '';

const toText = (build: number) => byte2Hex(build, false);

export const BuildNumberFunc = {
  init(): void {
    primary = '';
    secondary = '';
  },

  query: () =>
    readSetting(
      'getBuildNumber',
      ({ modelInfo }) => modelInfo.hasBuildNumber?.(primaryFirmware()) ?? false,
      ([ofPrimary, ofSecondary]) => {
        if (Number.isFinite(ofPrimary)) primary = toText(ofPrimary);
        if (Number.isFinite(ofSecondary) && ofSecondary !== NONE) secondary = toText(ofSecondary);
        return `getBuildNumber: primary=${primary} secondary=${secondary}`;
      },
    ),

  getRefPrimaryBuildNumber: () => primary,
  getRefSecondaryBuildNumber: () => secondary,
};

import { operations } from '../../../Transports/CommandTransport';
import { logDebug } from '../../../Utils/log';
import { primaryFirmware } from '../../DeviceUtils/DeviceUtils';
import { readSetting } from '../settingAccess';

/** The phone holds a link to each bud; the codec is fixed then. */
let isTwsPlus = false;

export const TwsPlusFunc = {
  init(): void {
    isTwsPlus = false;
    logDebug('init: TwsPlus');
  },

  query: () =>
    readSetting(
      operations.getTwsPlusMode,
      ({ modelInfo }) => modelInfo.twsPlus?.(primaryFirmware()) ?? false,
      (mode) => {
        isTwsPlus = mode !== 0;
        return `getTwsPlusMode: ${isTwsPlus}`;
      },
    ),

  getRefIsTwsPlus: () => isTwsPlus,
};

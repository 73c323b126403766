import { messages } from '../../../Localization/messages';
import { QhtMode } from '../../../Models/DeviceSettingTypes';
import { offers } from '../../DeviceUtils/DeviceUtils';

export const QuickHearThroughUtils = {
  isSupportSetting: offers((features) => features.qhtSetting),
  toString: (mode: number): string =>
    mode === QhtMode.NORMAL ? messages.OP_36_02 : messages.OP_36_03,
};

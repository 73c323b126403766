import { messages } from '../../../Localization/messages';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import { EqUtils } from '../../../Logics/DeviceSettings/Equalizer/EqUtils';

/** Whether to switch the equalizer on; the user is asked where that costs sound quality. */
export const askToEnable = async (): Promise<boolean> =>
  !EqUtils.needReconnect() ||
  confirmSetting({ message: messages.ME_128, yes: messages.BU_34, isNoFirst: true });

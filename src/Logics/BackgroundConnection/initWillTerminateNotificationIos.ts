import { messages } from '../../Localization/messages';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { nativeModule } from '../../Native/phone';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { logDebug } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { KnownDevices } from '../ConnectionManager/KnownDevices';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { isSupport } from './BackgroundConnectionUtils';

/** A fresh connection joins the known devices meanwhile. */
const PAUSE_MS = 100;

const canRecordPositions = () =>
  ProductLocatorFunc.isEnabled() &&
  KnownDevices.getAll().some(({ moodelType }) => isSupport(DEVICE_MODEL_INFO_LIST.get(moodelType)));

function decide(): void {
  const native = nativeModule('WillTerminateNotificationModule');
  if (canRecordPositions()) {
    logDebug('WillTerminateNotificationIos: setNotificationMessage');
    native.setNotificationMessage(messages.APP_TERMINATE_NOTIFICATION);
  } else {
    logDebug('WillTerminateNotificationIos: clearNotificationMessage');
    native.clearNotificationMessage();
  }
}

/** iOS: who ends the app while the locator counts on it is told so. */
export function initWillTerminateNotificationIos(): void {
  if (!isIOS()) return;
  decide();
  const decideSoon = () => void BackgroundTimer.setTimeout(decide, PAUSE_MS);
  ConnectionManagerFunc.setOnConnected(decideSoon);
  ProductLocatorFunc.subscribeSetting(decideSoon);
}

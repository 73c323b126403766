/** Android's service that keeps the app alive without screens, and its ongoing notice. */

import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import type { ForegroundServiceType } from '../../Native/modules/BackgroundModules';
import { nativeEvents, nativeModule } from '../../Native/phone';
import { isAndroid } from '../../Utils/Platform';
import { logAnalyticsEvent } from '../Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { DeviceNameFunc } from '../DeviceSettings/DeviceName/DeviceNameFunc';
import { BackgroundConnectionUtils } from './BackgroundConnectionUtils';

const native = () => nativeModule('MainForegroundService');

export const MainForegroundServiceAndroid = {
  start: (text: string, serviceTypes: ForegroundServiceType[], flag: boolean) =>
    native().start(text, serviceTypes, flag),
  stop: () => native().stop(),
  isRunning: () => native().isRunning(),
};

const reportError = (errorMessage: string) =>
  logAnalyticsEvent('ErrorAndroidService', {
    device: getConnectedDevice()?.modelInfo.modelName ?? '',
    service: 'MainForegroundService',
    errorMessage,
  });

/** Android may refuse a start from the background; the connection goes on without the service. */
function start(text: string, serviceTypes: ForegroundServiceType[], flag = false): void {
  try {
    if (isAndroid()) MainForegroundServiceAndroid.start(text, serviceTypes, flag);
  } catch (error) {
    reportError(String(error));
  }
}

const FOR_CONNECTION: ForegroundServiceType[] = ['connection', 'location'];

const connectedTo = (name = DeviceNameFunc.getRefDeviceName()) =>
  withName(messages.CONNECTION_NOTIFY_1, name);

/** Each starts the service, or changes the notice of the running one. */
export const MainForegroundServiceAndroidUtils = {
  startWithConnectingNotification: (name: string) =>
    start(withName(messages.CONNECTION_NOTIFY_2, name), FOR_CONNECTION),
  startWithConnectedNotification: (name?: string) => start(connectedTo(name), FOR_CONNECTION),
  startWithEmptyNotification: () => start('', FOR_CONNECTION),
  startForProductLocator: () =>
    start(messages.ME_073, ['location'], !BackgroundConnectionUtils.isActive(getConnectedDevice())),
  startForSoundscape: (name?: string) => start(connectedTo(name), ['media'], true),
};

if (isAndroid()) {
  nativeEvents('MainForegroundService').addListener('onMainForegroundServiceError', ({ error }) =>
    reportError(error),
  );
}

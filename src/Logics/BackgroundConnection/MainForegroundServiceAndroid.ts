/** Android's service that keeps the app alive without screens, and its ongoing notice. */

import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import type {
  ForegroundServiceType,
  MainForegroundService,
} from '../../Native/modules/BackgroundModules';
import { nativeEvents, nativeModule } from '../../Native/phone';
import { isAndroid } from '../../Utils/Platform';
import { logAnalyticsEvent } from '../Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { DeviceNameFunc } from '../DeviceSettings/DeviceName/DeviceNameFunc';
import { BackgroundConnectionUtils } from './BackgroundConnectionUtils';

const native = () => nativeModule('MainForegroundService');

const reportError = (errorMessage: string) =>
  logAnalyticsEvent('ErrorAndroidService', {
    device: getConnectedDevice()?.modelInfo.modelName ?? '',
    service: 'MainForegroundService',
    errorMessage,
  });

type Notice = Parameters<MainForegroundService['start']>;

type Reason = 'connection' | 'locator' | 'soundscape';

/** Who needs the service now. The notice of the last one shows. */
const needs = new Map<Reason, Notice>();

/** Android may refuse a start from the background; the connection goes on without the service. */
function show(notice: Notice): void {
  try {
    native().start(...notice);
  } catch (error) {
    reportError(String(error));
  }
}

function need(reason: Reason, ...notice: Notice): void {
  if (!isAndroid()) return;
  needs.delete(reason);
  needs.set(reason, notice);
  show(notice);
}

function stopIfUnneeded(): void {
  if (isAndroid() && needs.size === 0) native().stop();
}

const FOR_CONNECTION: ForegroundServiceType[] = ['connection', 'location'];

const connectedTo = (name = DeviceNameFunc.getRefDeviceName()) =>
  withName(messages.CONNECTION_NOTIFY_1, name);

/** Each starts the service, or changes the notice of the running one, until its reason is taken back. */
export const MainForegroundServiceAndroidUtils = {
  startWithConnectingNotification: (name: string) =>
    need('connection', withName(messages.CONNECTION_NOTIFY_2, name), FOR_CONNECTION, false),
  startWithConnectedNotification: (name?: string) =>
    need('connection', connectedTo(name), FOR_CONNECTION, false),
  startWithEmptyNotification: () => need('connection', '', FOR_CONNECTION, false),
  startForProductLocator: () =>
    need(
      'locator',
      messages.ME_073,
      ['location'],
      !BackgroundConnectionUtils.isActive(getConnectedDevice()),
    ),
  startForSoundscape: (name?: string) => need('soundscape', connectedTo(name), ['media'], true),
};

export const MainForegroundServiceAndroid = {
  /** The service goes on for who else needs it. */
  takeBack(reason: Reason): void {
    const isShown = [...needs.keys()].at(-1) === reason;
    needs.delete(reason);
    const next = [...needs.values()].at(-1);
    if (isShown && next) show(next);
    stopIfUnneeded();
  },
  isNeeded: () => needs.size > 0,
  /** Android may have started it by itself. */
  stopIfUnneeded,
  /** For everyone. */
  stop(): void {
    needs.clear();
    stopIfUnneeded();
  },
};

if (isAndroid()) {
  nativeEvents('MainForegroundService').addListener('onMainForegroundServiceError', ({ error }) =>
    reportError(error),
  );
}

import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid, isAppInForeground } from '../../Utils/Platform';
import { AppManagerFunc } from '../AppManager/AppManagerFunc';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { KnownDevices } from '../ConnectionManager/KnownDevices';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { BackgroundConnectionSettingFunc } from './BackgroundConnectionSettingFunc';
import { isSupport } from './BackgroundConnectionUtils';
import {
  MainForegroundServiceAndroid,
  MainForegroundServiceAndroidUtils,
} from './MainForegroundServiceAndroid';

const log = (text: string) => logDebug(`executeBackgroundConnectionTask: ${text}`);

function refuse(reason: string): void {
  log(reason);
  MainForegroundServiceAndroid.stopIfUnneeded();
}

function startWithoutScreens({ modelName }: DeviceModelInfo): void {
  MainForegroundServiceAndroidUtils.startWithConnectingNotification(modelName);
  AppManagerFunc.start().catch(logDebugError);
}

async function run(address: string): Promise<void> {
  await ProductLocatorFunc.init();
  await BackgroundConnectionSettingFunc.init();
  if (!BackgroundConnectionSettingFunc.get().isEnabled) {
    return refuse('BackgroundConnectionSetting is disabled');
  }
  if (getConnectedDevice()) return log('App and device are already connected');
  // Screens have started the connection manager, which finds the device by itself.
  if (AppManagerFunc.isAppMounted()) {
    return refuse(isAppInForeground() ? 'App is in forground' : 'App is is background');
  }
  if (!KnownDevices.exists()) await KnownDevices.load();
  const known = KnownDevices.getByConnectionId(address);
  if (!known) return refuse('Unknown device');
  const model = DEVICE_MODEL_INFO_LIST.get(known.moodelType);
  if (!model || !isSupport(model)) return refuse('Unsupported known device');
  startWithoutScreens(model);
}

let isRunning = false;

/** Android saw a device appear: starts the app for it, unless it runs already or has no use for it. */
export async function executeBackgroundConnectionTask(address: string): Promise<void> {
  if (!isAndroid() || isRunning) return;
  isRunning = true;
  try {
    await run(address);
  } finally {
    isRunning = false;
  }
}

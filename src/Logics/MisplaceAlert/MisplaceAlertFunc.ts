/** Warns when a bud is left behind, and has the locator save the place. */
import { getDefaultStore } from 'jotai';
import { NoSecondaryBudError } from '../../Models/errors';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { QUELLIN_APP_UUID } from '../BackgroundConnection/backgroundBle';
import { NotificationSetting } from '../BackgroundConnection/NotificationSetting';
import { getConnectedDevice, getLastDevice } from '../ConnectedDevice/ConnectedDevice';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionManager/ConnectionStatus/ConnectionStatusState';
import { DeviceLoadingFunc } from '../DeivceLoading/DeviceLoadingFunc';
import { BudsInfoFunc } from '../DeviceSettings/BudsInfo/BudsInfoFunc';
import { DeviceNameFunc } from '../DeviceSettings/DeviceName/DeviceNameFunc';
import { FwUpdateServiceStatusFunc } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { setOnBleDisconnected } from './bleLink';
import { MisplaceAlertService, usesIosBleLink } from './MisplaceAlertService';
import {
  defaultOptions,
  type MisplaceAlertOptions,
  MisplaceAlertOptionsState,
  MisplaceAlertState,
} from './MisplaceAlertState';
import { MisplaceAlertUtils } from './MisplaceAlertUtils';
import { MisplaceNotification } from './MisplaceNotification';
import { reportPrimaryNotice, reportSecondaryNotice, reportSetting } from './misplaceAnalytics';
import { scanForCacheDeviceUuids } from './scanForCacheDeviceUuids';

const PAUSE_AFTER_UPDATE_MS = 1000;

const store = getDefaultStore();
const { SYNCHRONIZED } = ConnectionStatus;

const isEnabled = () => store.get(MisplaceAlertState);
const isWished = () => getDeviceAppSetting('misplaceAlert') ?? false;

// Verdicts

const saveLocation = (alsoOtherSide: boolean) =>
  void ProductLocatorFunc.getAndSaveLocation(alsoOtherSide).catch(logDebugError);

/** The other bud is where the primary one is, unless it is away or far from it. */
const saveLocationOfPrimary = () =>
  saveLocation(
    !!getLastDevice()?.modelInfo.isTw &&
      BudsInfoFunc.getRefIsSecondaryConnected() &&
      !MisplaceAlertService.getLowRssiStatus().secondary,
  );

function warnOfPrimary(): void {
  MisplaceNotification.notifyPrimary(DeviceNameFunc.getRefDeviceName());
  reportPrimaryNotice();
}

function onPrimaryVerdict(isMisplaced: boolean): void {
  ProductLocatorFunc.notifyMisplacedState(MisplaceAlertService.getLowRssiStatus());
  saveLocationOfPrimary();
  if (isMisplaced) {
    logDebug('ProductLocator: Primary bud has become distant from me.');
    warnOfPrimary();
  } else {
    logDebug('ProductLocator: Primary bud got closer to me.');
    MisplaceNotification.clearPrimary();
  }
}

function onSecondaryVerdict(isApart: boolean): void {
  const state = MisplaceAlertService.getLowRssiStatus();
  ProductLocatorFunc.notifyMisplacedState(state);
  if (!isApart) {
    logDebug('ProductLocator: Secondary bud got closer to primary.');
    if (!state.primary) saveLocation(true);
    MisplaceNotification.clearSecondary();
  } else if (!state.primary) {
    logDebug('ProductLocator: Secondary bud has become distant from primary.');
    MisplaceNotification.notifySecondary(DeviceNameFunc.getRefDeviceName());
    saveLocation(true);
    reportSecondaryNotice();
  }
}

// When the monitor runs

const isUpdating = () => FwUpdateServiceStatusFunc.getRef() === FwUpdateServiceStatus.UPDATING;

function startMisplaceAlertService(reason: string): void {
  const device = getConnectedDevice();
  // A device is held during its synchronisation too, whose failure would stop no monitor.
  const isConnected = ConnectionStatusFunc.isConnected(ConnectionStatusFunc.getRefStatus());
  if (!device || !isConnected || !MisplaceAlertUtils.isSupport(device) || !isEnabled()) return;
  if (isUpdating() || MisplaceAlertService.isRunningService()) return;
  logDebug(`startMisplaceAlertService: reason=${reason}`);
  MisplaceAlertService.startService(device, onPrimaryVerdict, onSecondaryVerdict);
}

/** Nobody judges the buds that are still there any more, so the locator saves their places again. */
function stopWatching(): void {
  MisplaceAlertService.stopService();
  ProductLocatorFunc.notifyMisplacedState(MisplaceAlertService.getLowRssiStatus());
}

/** A link that drops after a weak signal was walked away from, before the verdict could form. */
function onDisconnected(): void {
  const { getSemiLowRssiStatus, needsIosBleConnection, stopService } = MisplaceAlertService;
  if (getSemiLowRssiStatus() && !needsIosBleConnection()) warnOfPrimary();
  stopService();
}

function onBleDisconnected(): void {
  if (!MisplaceAlertService.getSemiLowRssiStatus()) return;
  warnOfPrimary();
  saveLocationOfPrimary();
}

function onLocatorSettingChanged(): void {
  if (!getConnectedDevice()) return;
  if (!ProductLocatorFunc.isEnabled()) {
    store.set(MisplaceAlertState, false);
    stopWatching();
  } else if (!isEnabled() && isWished()) {
    store.set(MisplaceAlertState, true);
    startMisplaceAlertService('Product locator is enabled');
  }
}

function onFwUpdateStatusChanged(): void {
  if (MisplaceAlertService.isRunningService()) {
    if (isUpdating()) stopWatching();
  } else if (!isUpdating() && getConnectedDevice() && isEnabled()) {
    const start = () => startMisplaceAlertService('Fw Update is done or canceled');
    BackgroundTimer.setTimeout(start, PAUSE_AFTER_UPDATE_MS);
  }
}

ProductLocatorFunc.subscribeSetting(onLocatorSettingChanged);
ConnectionManagerFunc.setOnDisconnected(onDisconnected);
// Also after a pause, in which the device may have been read anew.
ConnectionStatusFunc.setOnStatusChanged((status) => {
  if (status === SYNCHRONIZED) startMisplaceAlertService('onConnected');
});
setOnBleDisconnected(onBleDisconnected);
FwUpdateServiceStatusFunc.setOnStatusChanged(onFwUpdateStatusChanged);

// Operations

function init(): void {
  MisplaceAlertService.initService();
  store.set(MisplaceAlertState, isWished() && ProductLocatorFunc.isEnabled());
  store.set(
    MisplaceAlertOptionsState,
    getDeviceAppSetting('misplaceAlertOptions') ?? defaultOptions,
  );
  // Read anew outside of a pause, the device stays the same, and no change of the status follows.
  if (ConnectionStatusFunc.getRefStatus() === SYNCHRONIZED)
    startMisplaceAlertService('onConnected');
}

async function preProcessSetIsEnabled(device: NkDevice): Promise<void> {
  if (!usesIosBleLink(device)) return;
  if (!BudsInfoFunc.getRefIsSecondaryConnected()) throw new NoSecondaryBudError();
  logDebug('preProcessSetIsEnabled: START');
  DeviceLoadingFunc.setIsLoading(true);
  try {
    const isCached = await scanForCacheDeviceUuids(QUELLIN_APP_UUID);
    if (!isCached) throw new Error('Failed to scanForCacheDeviceUuids');
  } catch (error) {
    if (getConnectedDevice()) throw error;
  } finally {
    DeviceLoadingFunc.setIsLoading(false);
    logDebug('preProcessSetIsEnabled: END');
  }
}

/** The wish is kept while the locator is off, and takes effect with it. */
async function setIsEnabled(on: boolean): Promise<void> {
  if (on) {
    const device = getConnectedDevice();
    if (!device) return;
    await preProcessSetIsEnabled(device);
  }
  store.set(MisplaceAlertState, on && ProductLocatorFunc.isEnabled());
  try {
    await saveDeviceAppSetting('misplaceAlert', on);
  } finally {
    // Also when the phone cannot store the wish: the monitor must do what the switch shows.
    if (isEnabled()) {
      await NotificationSetting.createMisplaceAlertChannel().catch(logDebugError);
      startMisplaceAlertService('Setting is enabled');
    } else stopWatching();
  }
  reportSetting();
}

async function setOptions(options: MisplaceAlertOptions): Promise<void> {
  store.set(MisplaceAlertOptionsState, options);
  await saveDeviceAppSetting('misplaceAlertOptions', options);
  reportSetting();
}

export const MisplaceAlertFunc = {
  init,
  isEnabled,
  getOptions: () => store.get(MisplaceAlertOptionsState),
  setIsEnabled,
  setOptions,
};

import type { AppState } from '../../Native/facilities/AppLifecycle';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { isBackgroundState } from '../AppManager/appState';
import { BackgroundConnectionUtils } from '../BackgroundConnection/BackgroundConnectionUtils';
import { ConnectionNotification } from '../BackgroundConnection/ConnectionNotification';
import {
  MainForegroundServiceAndroid,
  MainForegroundServiceAndroidUtils,
} from '../BackgroundConnection/MainForegroundServiceAndroid';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionManager/ConnectionStatus/ConnectionStatusState';
import { BudsInfoFunc } from '../DeviceSettings/BudsInfo/BudsInfoFunc';
import { DeviceNameFunc } from '../DeviceSettings/DeviceName/DeviceNameFunc';
import { fixLocation, type Snapshot, waitForGettingLocation } from './locationFix';
import { ProductLocatorData } from './ProductLocatorData';
import {
  getSetting,
  isAuthorized,
  isAuthorizedAlwaysIos,
  isWaiting,
  loadSetting,
  saveSetting,
  subscribeSetting,
} from './ProductLocatorSetting';

/** True for a bud that the out-of-range alert judges distant: it keeps the place where it was left. */
export interface MisplacedState {
  primary: boolean;
  secondary: boolean;
}

const { PAUSED, SYNCHRONIZED, SYNCHRONIZING } = ConnectionStatus;
const IN_RANGE: MisplacedState = { primary: false, secondary: false };

let snapshot: Snapshot | null = null;
let misplaced = IN_RANGE;

const isEnabled = () => getSetting().isEnabled;
const isSynchronized = () => ConnectionStatusFunc.getRefStatus() === SYNCHRONIZED;

function takeSnapshot(): void {
  const device = getConnectedDevice();
  snapshot = device && {
    device,
    name: DeviceNameFunc.getRefDeviceName(),
    primaryBud: BudsInfoFunc.getRefPrimaryBud(),
    isSecondaryConnected: BudsInfoFunc.getRefIsSecondaryConnected(),
    isCleared: false,
  };
  misplaced = IN_RANGE;
}

const hasOtherBud = ({ device, isSecondaryConnected }: Snapshot) =>
  device.modelInfo.isTw && isSecondaryConnected;

/** For the primary side of the device that is there now. Never fails. */
async function getAndSaveLocation(alsoOtherSide: boolean): Promise<void> {
  if (snapshot && isEnabled()) await fixLocation(snapshot, alsoOtherSide);
}

function fixConnectedSides(): void {
  if (snapshot) getAndSaveLocation(hasOtherBud(snapshot)).catch(logDebugError);
}

// Android's foreground service and the notices belong to the background connection while it is active

const isOnItsOwn = (device: NkDevice | null) => !BackgroundConnectionUtils.isActive(device);

const endService = () => MainForegroundServiceAndroid.takeBack('locator');

function startService(): void {
  if (isOnItsOwn(getConnectedDevice())) MainForegroundServiceAndroidUtils.startForProductLocator();
  else endService();
}

function onAppStateChanged(state: AppState): void {
  if (state === 'active') endService();
  else if (isEnabled() && isSynchronized()) startService();
}

// When a position is taken

function onConnected(): void {
  takeSnapshot();
  if (isBackgroundState()) startService();
  fixConnectedSides();
}

function forgetConnection(): void {
  snapshot = null;
  endService();
}

async function onDisconnected(own: Snapshot): Promise<void> {
  const { primary, secondary } = misplaced;
  if (isBackgroundState() && isOnItsOwn(own.device)) {
    const name = own.name || own.device.modelInfo.modelName;
    await ConnectionNotification.notifyDisconnection(name).catch(logDebugError);
  }
  if (!primary) await fixLocation(own, hasOtherBud(own) && !secondary);
  own.isCleared = true;
  // A fix may take half a minute, in which the next device may have come.
  if (snapshot === own) forgetConnection();
}

function onStatusChanged(status: ConnectionStatus, previous: ConnectionStatus): void {
  const { isConnected } = ConnectionStatusFunc;
  if (previous === SYNCHRONIZING && status === SYNCHRONIZED && isEnabled()) onConnected();
  if (!isConnected(previous) || isConnected(status)) return;
  if (previous !== PAUSED && snapshot && isEnabled()) onDisconnected(snapshot).catch(logDebugError);
  // Kept, it would stand for the next device until that has a snapshot of its own.
  else forgetConnection();
}

function onBudsInfoChanged(): void {
  if (!snapshot || !isSynchronized()) return;
  snapshot.primaryBud = BudsInfoFunc.getRefPrimaryBud();
  const isThere = BudsInfoFunc.getRefIsSecondaryConnected();
  if (isThere === snapshot.isSecondaryConnected) return;
  snapshot.isSecondaryConnected = isThere;
  if (!misplaced.primary) getAndSaveLocation(isThere || !misplaced.secondary).catch(logDebugError);
}

function onSettingChanged(): void {
  if (!isEnabled() || !ConnectionStatusFunc.isConnected(ConnectionStatusFunc.getRefStatus()))
    return;
  takeSnapshot();
  if (isSynchronized()) fixConnectedSides();
}

async function start(): Promise<void> {
  await loadSetting().catch(logDebugError);
  await ProductLocatorData.load();
  ConnectionStatusFunc.setOnStatusChanged(onStatusChanged);
  BudsInfoFunc.setOnBudsInfoChanged(onBudsInfoChanged);
  subscribeSetting(onSettingChanged);
  phone().app.addListener(onAppStateChanged);
}

let started: Promise<void> | undefined;

/** Remembers where each earbud was last together with the phone. */
export const ProductLocatorFunc = {
  /** Starts once; whoever calls later waits for the same start. */
  init(): Promise<void> {
    started ??= start();
    return started;
  },
  /** In effect, which takes the permission as well. */
  isEnabled,
  isWaiting,
  subscribeSetting,
  /** Without the permission the choice is kept, and takes effect when the permission comes. */
  enable: () => saveSetting({ isEnabled: true }),
  async disable(): Promise<void> {
    await saveSetting({ isEnabled: false });
    endService();
  },
  /** What the phone allowed when it was last asked: at each change, and whenever the app came back. */
  isAuthorized,
  /** iOS: at all times, not only while the app is in use. On Android the same as `isAuthorized`. */
  isAuthorizedAlwaysIos,
  getSavedLocations: ProductLocatorData.getAllSorted,
  getAndSaveLocation,
  waitForGettingLocation,
  notifyMisplacedState(state: MisplacedState): void {
    misplaced = state;
  },
};

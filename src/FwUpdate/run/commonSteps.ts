/** Steps that the sequences of several protocols take. */

import { messages } from '../../Localization/messages';
import { showLoading } from '../../Logics/Alerts/Alerts';
import { BackgroundConnectionFuncAndroid } from '../../Logics/BackgroundConnection/BackgroundConnectionFuncAndroid';
import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import {
  ConnectionManagerFunc,
  type ReconnectOptions,
} from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { syncDeviceSettings } from '../../Logics/ConnectionManager/SettingsSync/syncDeviceSettings';
import { checkActiveDebugSettings } from '../../Logics/DeveloperSettings/DebugFlags';
import { BatteryInfoFunc } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BatteryInfoUtils } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { BudsInfoFunc } from '../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { MultipointFunc } from '../../Logics/DeviceSettings/Multipoint/MultipointFunc';
import {
  navigateToDeviceFaq,
  navigateToDeviceFaqWithQuery,
} from '../../Logics/SupportContents/deviceSupport';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError, maskAddresses } from '../../Utils/log';
import { popTo } from '../../Utils/navigation';
import { releaseDialog } from '../dialogs/dialogKit';

const DISCONNECTION_MS = 3000;
const PAIRING_MS = 5000;
/** Until the screens have followed a disconnection. */
const SCREENS_FOLLOW_MS = 1000;

/** For steps that nobody waits for, such as a progress view. */
export const unawaited = (step: Promise<unknown>): void => void step.catch(logDebugError);

export async function withLoading(work: () => Promise<unknown>): Promise<void> {
  showLoading(true);
  try {
    await work();
  } finally {
    showLoading(false);
  }
}

/**
 * On a phone that locks itself after a minute, a transfer of half an hour may never end. A dialog that says
 * how it ended may wait for somebody until the morning, so the light goes out before it.
 */
export const keepLit = (on: boolean): void => phone().window.keepAwake(on);

// The connection

/** From here on the device may drop its link without the app leaving its screen. */
export function pauseConnection(): void {
  keepLit(true);
  ConnectionManagerFunc.pause();
  BackgroundConnectionFuncAndroid.pause();
}

export async function resumeConnection(): Promise<void> {
  keepLit(false);
  ConnectionManagerFunc.resume();
  // Nobody follows the buds' roles during an update, and not every end of one reads all settings anew.
  unawaited(BudsInfoFunc.queryPrimaryBud());
  await sleep_promise(100);
  BackgroundConnectionFuncAndroid.resume();
}

/** A transfer outlives a stopped run, and must leave the device alone that was connected since. */
export async function reconnect(device: NkDevice, options?: ReconnectOptions): Promise<void> {
  if (!isHeld(device)) throw new Error('reconnect: connected device is null');
  await ConnectionManagerFunc.reconnect(options);
}

/** Also gives the device's notifications their receivers, which a bare reconnection leaves without. */
export const readSettingsAnew = (): Promise<void> => syncDeviceSettings(PAIRING_MS);

export async function disconnectIfHeld(device: NkDevice): Promise<void> {
  if (isHeld(device)) await ConnectionManagerFunc.disconnect();
}

export async function reconnectOrDisconnect(device: NkDevice): Promise<void> {
  try {
    await reconnect(device);
  } catch (error) {
    logDebugError(error);
    await disconnectIfHeld(device);
  }
}

export async function disconnectAndReleaseDialog(dialogId: number): Promise<void> {
  logDebug('disconnectAndReleaseDialog');
  await ConnectionManagerFunc.disconnect();
  await ConnectionManagerFunc.waitForDisconnection(DISCONNECTION_MS);
  unawaited(releaseDialog(dialogId));
}

// Ways out

export async function disconnectAndGoFaqScreen(
  dialogId: number,
  modelInfo: DeviceModelInfo,
): Promise<void> {
  await disconnectAndReleaseDialog(dialogId);
  await sleep_promise(SCREENS_FOLLOW_MS);
  navigateToDeviceFaq(modelInfo);
}

export const openFirmwareFaq = (modelInfo: DeviceModelInfo): void =>
  navigateToDeviceFaqWithQuery(modelInfo, messages.ME_EX_003);

/** A device that has gone is let go first: its loss would close the FAQ a moment after it has opened. */
export async function goToFaq(dialogId: number, modelInfo: DeviceModelInfo): Promise<void> {
  if (await ConnectionManagerFunc.isDisconnected()) {
    await disconnectAndReleaseDialog(dialogId);
    await sleep_promise(SCREENS_FOLLOW_MS);
  }
  openFirmwareFaq(modelInfo);
}

/** @kept For a flow that begins away from the home; none does at present. */
export async function backToHomeScreen(): Promise<void> {
  popTo('DeviceHome');
  await sleep_promise(500);
}

/** The words of an update library mean nothing to users. */
export const forDevelopers = (error: string): string => (checkActiveDebugSettings() ? error : '');

// Before a transfer

export async function isSecondaryConnected(): Promise<boolean> {
  await BudsInfoFunc.querySecondaryState();
  return BudsInfoFunc.getRefIsSecondaryConnected();
}

/** By the device's flags or by its levels; a bud of a pair that tells no level counts as empty. */
export async function isEitherBatteryLow({ modelInfo }: NkDevice): Promise<boolean> {
  if (await BatteryInfoUtils.isLowBattery()) return true;
  const { isTw, lowBatteryPercent = 10 } = modelInfo;
  const { primaryLevel, secondaryLevel } = BatteryInfoFunc.getRefBatteryInfo();
  return primaryLevel <= lowBatteryPercent || (isTw && secondaryLevel <= lowBatteryPercent);
}

/** A second phone at the device would disturb the update. True when there was one to send away. */
export async function disconnectOtherSource(): Promise<boolean> {
  const own = MultipointFunc.getRefAppBdAddress();
  const connected = MultipointFunc.getRefPairedDeviceList()
    .filter(({ isConnected }) => isConnected)
    .map(({ address }) => address);
  logDebug(maskAddresses(`connected sources: ${connected}, this phone: ${own}`));
  const other = connected.find((address) => address !== own);
  if (!own || connected.length < 2 || !other) return false;
  await MultipointFunc.disconnectToPairedDevice(other).catch(logDebugError);
  return true;
}

/** A device that has restarted does not always come back to the phone's audio by itself. */
export async function connectPhoneIfAway(own: string): Promise<void> {
  const isThere = MultipointFunc.getRefPairedDeviceList().some(
    ({ address, isConnected }) => isConnected && address === own,
  );
  if (isThere) return;
  await MultipointFunc.connectToPairedDevice(own);
  await sleep_promise(5000);
}

/** From Android 13 on, the system starts the app when a device appears that it was asked to observe. */
import { AudioConnectionType } from '../../Models/AudioConnectionType';
import { phone } from '../../Native/phone';
import type { Subscription } from '../../Native/Subscription';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isBackgroundState } from '../AppManager/appState';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { KnownDevices } from '../ConnectionManager/KnownDevices';

/** The other bud joins the known devices meanwhile. */
const PARTNER_IS_KNOWN_MS = 500;
const TRIES = 3;
const PAUSE_BETWEEN_TRIES_MS = 200;

const native = () => phone().module('CompanionDeviceManagerModule');

const hasLinkPerBud = ({ connectionType, modelInfo }: NkDevice) =>
  connectionType !== AudioConnectionType.CLASSIC && modelInfo.isTw;

const addressesOf = (device: NkDevice): string[] =>
  hasLinkPerBud(device)
    ? KnownDevices.getByDeviceId(device.deviceId).map(({ connectionId }) => connectionId)
    : [device.connectionId];

let retry: Subscription | undefined;

/** The system asks the user, for which it needs a screen. */
function retryOnForeground(): void {
  if (retry) return;
  logDebug('CompanionManager: registerAndObserveDevice will be retried on foreground.');
  retry = phone().app.addListener((state) => {
    const device = getConnectedDevice();
    if (state !== 'active' || !device) return;
    logDebug('CompanionManager: onForeground');
    retry?.remove();
    retry = undefined;
    registerAndObserveCompanionDevice(device).catch(logDebugError);
  });
}

async function associate(address: string): Promise<boolean> {
  if (isBackgroundState()) {
    retryOnForeground();
    return false;
  }
  for (let failed = 0; failed < TRIES; failed += 1) {
    if (await native()?.associate(address)) return true;
    await sleep_promise(PAUSE_BETWEEN_TRIES_MS);
  }
  return false;
}

async function registerAndObserveCompanionDeviceImpl(address: string): Promise<void> {
  const manager = native();
  if (!manager) return;
  if ((await manager.isAssociated(address)) || (await associate(address))) {
    manager.startObserving(address).catch(logDebugError);
  }
}

export async function registerAndObserveCompanionDevice(device: NkDevice): Promise<void> {
  if (hasLinkPerBud(device)) await sleep_promise(PARTNER_IS_KNOWN_MS);
  for (const address of addressesOf(device)) await registerAndObserveCompanionDeviceImpl(address);
}

export async function stopObservingCompanionDevice(device: NkDevice): Promise<void> {
  const manager = native();
  if (!manager) return;
  for (const address of addressesOf(device)) {
    if (await manager.isAssociated(address)) manager.stopObserving(address).catch(logDebugError);
  }
}

import { EdrBleNotMatchedError } from '../../../Models/errors';
import type { NkDevice } from '../../../Models/NkDevice';
import { BackgroundTimer, sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { loadDeviceAppSettings } from '../../ConnectedDevice/DeviceAppSettings';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { ConnectionManagerFunc } from '../ConnectionManagerFunc';
import { buildSwitches, developerSwitches } from '../developerSwitches';
import { isHeld } from '../transportConnection';
import { deviceFeatures } from './deviceFeatures';
import { postProcess } from './fastPairRepair';
import { type FeatureQuery, initOrder } from './featureUnits';
import { ProductSettingsFunc, ProductSettingsUtils, tooManyApps } from './ProductSettings';
import { type SpecialStep, type SyncOrder, type SyncStep, syncOrders } from './syncOrders';

/** Puts every feature back to its initial state and lets it listen to the connected device. */
export function initDeviceSettings(): void {
  for (const name of initOrder) {
    const unit = deviceFeatures[name];
    if (unit) Promise.resolve(unit.init()).catch(logDebugError);
  }
}

/** The device counts this app too. One that does not tell the number counts as taken. */
export async function rejectSecondAppIfNeed({ modelInfo, transport }: NkDevice): Promise<void> {
  if (!modelInfo.rejectSecondaApp) return;
  const connections = await transport.getNumberOfAppConnections?.();
  logDebug(`app connections = ${connections}`);
  if (connections !== 1) throw tooManyApps();
}

/** The device tells which phones and players it is paired with. */
export const managesSources = offers((features) => features.multipointManagement);

const NOT_OUR_LINK = 'syncData BR/EDR is not connected';

const specialSteps: Record<SpecialStep, (device: NkDevice, pairingMs: number) => Promise<void>> = {
  waitForIosPairing: ({ transport }, pairingMs) => transport.waitForIosPairing(pairingMs),
  rejectSecondApp: rejectSecondAppIfNeed,
  'ProductSettingsFunc.query': ProductSettingsFunc.query,
  'paired sources': async (device) => {
    if (!managesSources(device)) return;
    await deviceFeatures.MultipointFunc?.queryPairedDeviceList();
    await deviceFeatures.MultipointFunc?.queryAppBdAddress();
  },
  'own link among the sources': async (device) => {
    if (!managesSources(device)) return;
    if ((await deviceFeatures.MultipointFunc?.isBrEdrConnected()) ?? true) return;
    // With the settings in one record, the caller is to try once more.
    throw ProductSettingsUtils.supportsCommand(device)
      ? new Error(NOT_OUR_LINK)
      : new EdrBleNotMatchedError(NOT_OUR_LINK);
  },
  'repair Fast Pair identity': postProcess,
};

const isSpecial = (step: string): step is SpecialStep => Object.hasOwn(specialSteps, step);

async function runQuery(query: FeatureQuery): Promise<void> {
  const [unit = '', operation = ''] = query.split('.');
  const units = deviceFeatures as Record<string, Record<string, () => Promise<unknown>>>;
  await units[unit]?.[operation]?.();
}

/** Every feature asks whichever device is connected, so a run must end with its own device. */
async function runSteps(
  steps: readonly SyncStep[],
  device: NkDevice,
  pairingMs: number,
): Promise<void> {
  for (const step of steps) {
    if (typeof step === 'object') {
      await runSteps(step.when(device) ? step.steps : step.otherwise, device, pairingMs);
    } else if (isSpecial(step)) await specialSteps[step](device, pairingMs);
    else await runQuery(step);
    if (!isHeld(device)) throw new Error('syncDeviceSettings: the device is gone');
  }
}

async function runOrder(
  { name, steps, inBackground }: SyncOrder,
  device: NkDevice,
  pairingMs: number,
): Promise<void> {
  logDebug(`${name}: START`);
  try {
    await runSteps(steps, device, pairingMs);
    for (const query of inBackground) runQuery(query).catch(logDebugError);
  } finally {
    logDebug(`${name}: END`);
  }
}

const orderOf = (device: NkDevice | null): SyncOrder | undefined =>
  device ? syncOrders[device.modelInfo.protocolType] : undefined;

async function applyDeveloperSwitches(): Promise<void> {
  const { SYNCHRONIZING_DELAY } = developerSwitches;
  if (SYNCHRONIZING_DELAY > 0) {
    logDebug('syncDeviceSettings: SYNCHRONIZING_DELAY', SYNCHRONIZING_DELAY);
    await sleep_promise(SYNCHRONIZING_DELAY);
  }
  if (buildSwitches.SYNCHRONIZING_FAILURE_TEST) {
    throw new Error('syncDeviceSettings: SYNCHRONIZING_FAILURE_TEST');
  }
  if (buildSwitches.SYNCHRONIZING_DISCTONNECTION_TEST) {
    BackgroundTimer.setTimeout(() => {
      logDebug('syncDeviceSettings: SYNCHRONIZING_DISCTONNECTION_TEST');
      ConnectionManagerFunc.disconnect().catch(logDebugError);
    }, 500);
  }
}

/** From the beginning of a synchronisation until all settings have been read. */
let isIncomplete = false;
export const isSyncIncomplete = () => isIncomplete;

/** Reads all settings of the connected device. The time is what an iPhone's pairing dialog may take. */
export async function syncDeviceSettings(pairingMs: number): Promise<void> {
  const device = getConnectedDevice();
  if (!device) return;
  isIncomplete = true;
  await loadDeviceAppSettings(device.deviceId);
  if (!isHeld(device)) throw new Error('syncDeviceSettings: the device is gone');
  initDeviceSettings();
  await applyDeveloperSwitches();
  if (!device.modelInfo.forceCommandTest) {
    const order = orderOf(device);
    if (!order) throw new Error('syncDeviceSettings: unknown protocol type');
    await runOrder(order, device, pairingMs);
  }
  isIncomplete = false;
}

/** The voice assistant may have been set up in its own app meanwhile. */
export async function syncDeviceSettingsOnForeground(): Promise<void> {
  await runQuery('VoiceAssistantFunc.query');
  await runQuery('VoiceAssistantKeySettingFunc.query');
}

/** For developers: reads everything again without resetting the features. */
export async function syncDeviceSettingsOnDebug(): Promise<void> {
  const device = getConnectedDevice();
  const order = orderOf(device);
  if (!device || !order) throw new Error('syncDeviceSettingsOnDebug: unknown protocol type');
  await runOrder(order, device, 10000);
}

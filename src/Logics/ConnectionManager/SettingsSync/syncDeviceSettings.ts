import { BackgroundTimer, sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice, isHeld } from '../../ConnectedDevice/ConnectedDevice';
import { loadDeviceAppSettings } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { untilAnswered } from '../../DeviceSettings/untilAnswered';
import { VoiceAssistantFunc } from '../../DeviceSettings/VoiceAssistant/VoiceAssistantFunc';
import { VoiceAssistantKeySettingFunc } from '../../DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingFunc';
import { ConnectionManagerFunc } from '../ConnectionManagerFunc';
import { buildSwitches, developerSwitches } from '../developerSwitches';
import { isConnected } from '../transportConnection';
import { initDeviceSettings } from './initDeviceSettings';
import { type SyncOrder, type SyncStep, syncOrders } from './syncOrders';

/** Every feature asks whichever device is connected, so a run must end with its own device. */
function checkHeld(device: NkDevice): void {
  if (!isHeld(device)) throw new Error('syncDeviceSettings: the device is gone');
}

/** A link that was lost after the last question costs no answer, and its event was left to this run. */
async function checkLinked(device: NkDevice): Promise<void> {
  if (!(await isConnected(device))) throw new Error('syncDeviceSettings: the link is lost');
}

async function runSteps(steps: readonly SyncStep[], device: NkDevice): Promise<void> {
  for (const step of steps) {
    if (typeof step === 'function') await step();
    else await runSteps(step.when(device) ? step.steps : step.otherwise, device);
    checkHeld(device);
  }
}

async function runOrder(
  { name, steps, inBackground }: SyncOrder,
  device: NkDevice,
  pairingMs: number,
): Promise<void> {
  logDebug(`${name}: START`);
  try {
    const pairing = () => device.transport.waitForIosPairing(pairingMs);
    await runSteps([pairing, ...steps, () => checkLinked(device)], device);
    for (const query of inBackground) untilAnswered(query).catch(logDebugError);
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
  checkHeld(device);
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
  await VoiceAssistantFunc.query();
  await VoiceAssistantKeySettingFunc.query();
}

/** For developers: reads everything again without resetting the features. */
export async function syncDeviceSettingsOnDebug(): Promise<void> {
  const device = getConnectedDevice();
  const order = orderOf(device);
  if (!device || !order) throw new Error('syncDeviceSettingsOnDebug: unknown protocol type');
  await runOrder(order, device, 10000);
}

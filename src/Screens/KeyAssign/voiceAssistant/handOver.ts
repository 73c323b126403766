/** What the three views do alike. None of it fails: the user has nothing to do about it. */
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { logDebugError } from '../../../Utils/log';
import { openAlexaAppDeviceSetting, openGoogleAssistantDeviceSetting } from './assistantApps';

type FirstStep = 'alexaDoneFirstStep' | 'gaaDoneFirstStep';

/** Whether the user was once sent to that assistant's app with this device. */
export const isDone = (step: FirstStep) => getDeviceAppSetting(step) === true;

export const markDone = (step: FirstStep) =>
  void saveDeviceAppSetting(step, true).catch(logDebugError);

export const openAlexa = () => openAlexaAppDeviceSetting().catch(logDebugError);

export async function openGoogleAssistant(): Promise<void> {
  const device = getConnectedDevice();
  if (device) await openGoogleAssistantDeviceSetting(device.connectionId).catch(logDebugError);
}

/** Writes nothing: it is Google's app that takes the key, and the device tells afterwards. */
export async function setUpGoogleAssistant(): Promise<void> {
  await openGoogleAssistant();
  markDone('gaaDoneFirstStep');
}

/** What changes the theme while the app runs: the phone's appearance, and edition devices. */

import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { AppStatus } from '../AppManager/AppStatusState';
import { isBackgroundState } from '../AppManager/appState';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { DeviceColor } from '../DeviceSettings/DeviceColor/DeviceColor';
import { getCurrentTheme, setCurrentTheme } from './Theme';

const takePhoneAppearance = () => setCurrentTheme(phone().appearance.colorScheme);

/** The theme of an edition device outlasts every change of the phone's appearance. */
function takeAppearanceUnlessEdition(): void {
  const current = getCurrentTheme();
  if (current === 'light' || current === 'dark') takePhoneAppearance();
}

export function followAppearance(): void {
  const { app, appearance } = phone();
  app.addListener((state) => {
    if (state === 'active') takeAppearanceUnlessEdition();
  });
  // In the background iOS switches to the other appearance and back, to take pictures of the app.
  appearance.addListener(() => {
    if (!isBackgroundState()) takeAppearanceUnlessEdition();
  });
}

/** A colour without a theme of its own leaves the theme as it is. */
function takeDeviceTheme(device: NkDevice | null): void {
  if (!device || AppStatusFunc.getRefStatus() !== AppStatus.ACTIVE) return;
  const theme = device.modelInfo.colorIdDeps?.theme?.[DeviceColor.getColorId(device.deviceId)];
  if (theme) setCurrentTheme(theme);
}

async function leaveDeviceTheme(): Promise<void> {
  await sleep_promise(100);
  takePhoneAppearance();
}

/** In this order: a synchronisation that is tried again is "connecting" and "cancelled" at once. */
export function followDevice(): void {
  ConnectionManagerFunc.setOnConnecting(takeDeviceTheme);
  DeviceColor.subscribe(({ deviceId }) => {
    const device = getConnectedDevice();
    if (device?.deviceId === deviceId) takeDeviceTheme(device);
  });
  ConnectionManagerFunc.setOnCancelledConnection(takePhoneAppearance);
  ConnectionManagerFunc.setOnDisconnected(() => {
    leaveDeviceTheme().catch(logDebugError);
  });
  AppStatusFunc.setOnAppStatusChanged(() => takeDeviceTheme(getConnectedDevice()));
}

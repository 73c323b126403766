/** What changes the theme while the app runs: the phone's appearance, and edition devices. */
import type { NkDevice } from '../../Models/NkDevice';
import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { AppStatus } from '../AppManager/AppStatusState';
import { isBackgroundState } from '../AppManager/appState';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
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

interface ConnectionEvents {
  setOnConnecting(callback: (device: NkDevice | null) => void): unknown;
  setOnCancelledConnection(callback: () => void): unknown;
  setOnDisconnected(callback: () => void): unknown;
}

interface DeviceColors {
  getColorId(deviceId: string): number;
  subscribe(listener: (saved: { deviceId: string; colorId: number }) => void): unknown;
}

/** A colour without a theme of its own leaves the theme as it is. */
function takeDeviceTheme(device: NkDevice | null, colorId: (deviceId: string) => number): void {
  if (!device || AppStatusFunc.getRefStatus() !== AppStatus.ACTIVE) return;
  const theme = device.modelInfo.colorIdDeps?.theme?.[colorId(device.deviceId)];
  if (theme) setCurrentTheme(theme);
}

async function leaveDeviceTheme(): Promise<void> {
  await sleep_promise(100);
  takePhoneAppearance();
}

/** In this order: a synchronisation that is tried again is "connecting" and "cancelled" at once. */
export function followDevice(connection: ConnectionEvents, colors: DeviceColors): void {
  connection.setOnConnecting((device) => takeDeviceTheme(device, colors.getColorId));
  colors.subscribe(({ deviceId, colorId }) => {
    const device = getConnectedDevice();
    if (device?.deviceId === deviceId) takeDeviceTheme(device, () => colorId);
  });
  connection.setOnCancelledConnection(takePhoneAppearance);
  connection.setOnDisconnected(() => {
    leaveDeviceTheme().catch(logDebugError);
  });
  AppStatusFunc.setOnAppStatusChanged(() =>
    takeDeviceTheme(getConnectedDevice(), colors.getColorId),
  );
}

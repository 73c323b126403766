/** What analytics hears of updates. */
import { type EventParameters, logAnalyticsEvent } from '../Logics/Analytics/logAnalyticsEvent';
import type { NkDevice } from '../Logics/ConnectedDevice/NkDevice';
import { BuildNumberFunc } from '../Logics/DeviceSettings/BuildNumber/BuildNumberFunc';
import { FirmwareVersionFunc } from '../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { int2Hex } from '../Utils/Converters';

export interface UpdateSubject {
  device: NkDevice;
  latestFwInfo: { versionString: string };
}

export const versionText = (version = FirmwareVersionFunc.getRefPrimary()) =>
  int2Hex(version, false);

export const buildNumber = () => ({ buildNumber: BuildNumberFunc.getRefPrimaryBuildNumber() });

export const logUpdateEvent = (
  name: string,
  { device, latestFwInfo }: UpdateSubject,
  parameters: EventParameters,
) =>
  logAnalyticsEvent(name, {
    device: device.modelInfo.modelName,
    targetFwVersion: latestFwInfo.versionString,
    ...parameters,
  });

let offered: UpdateSubject | undefined;

/** The update that the service knows of, and that a Cancel in the dialogs declines. */
export function setOfferedUpdate(update: UpdateSubject | undefined): void {
  offered = update;
}

/** Logs nothing where the dialogs show without the service. */
export function firebaseCancelEvent(step: string, extra: Record<string, string> = {}): void {
  if (!offered) return;
  logUpdateEvent(`CancelFwUpdateIn${step}`, offered, { prevFwVersion: versionText(), ...extra });
}

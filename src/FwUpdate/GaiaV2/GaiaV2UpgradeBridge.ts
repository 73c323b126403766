/** The one place that talks to the upgrade part of the GAIA v2 module. Failures come as events. */
import { nativePath } from '../../Logics/AppService/fileUtils';
import type { GaiaV2UpgradeEvents } from '../../Native/modules/DfuModules';
import { nativeEvents, nativeModule } from '../../Native/phone';
import { isIOS } from '../../Utils/Platform';

/** What the device asks during an upgrade. */
export enum ConfirmationType {
  /** It waits to restart into the new image. */
  TRANSFER_COMPLETE = 1,
  COMMIT = 2,
  /** After its restart: whether to go on. */
  IN_PROGRESS = 3,
  WARNING_FILE_IS_DIFFERENT = 4,
  BATTERY_LOW_ON_DEVICE = 5,
}

export enum ResumePoint {
  DATA_TRANSFER = 0,
  VALIDATION = 1,
  TRANSFER_COMPLETE = 2,
  IN_PROGRESS = 3,
  COMMIT = 4,
}

export const LOW_BATTERY_CODE = 33;

/** All but the path count on iOS only. */
interface UpgradeOptions {
  filePath: string;
  keepUpdateMode: boolean;
  useRwcp: boolean;
  rwcpMaxLength: number | undefined;
}

const bluetoothModule = () => nativeModule('GaiaV2Module');

export function startFwUpdate(options: UpgradeOptions): void {
  const { keepUpdateMode, useRwcp, rwcpMaxLength } = options;
  const filePath = nativePath(options.filePath);
  if (!isIOS()) {
    bluetoothModule().startUpgrading(filePath);
    return;
  }
  if (rwcpMaxLength !== undefined) bluetoothModule().setRwcpMaxLength(rwcpMaxLength);
  bluetoothModule().startUpgrading(filePath, keepUpdateMode, useRwcp);
}

export const cancelFwUpdate = (): void => bluetoothModule().cancelUpgrading();

export const sendUpdateConfirmation = (type: ConfirmationType, accept: boolean): void =>
  bluetoothModule().sendUpdateConfirmation(type, accept);

const events = nativeEvents('GaiaV2Module');

type Callback<Event extends keyof GaiaV2UpgradeEvents> = (info: GaiaV2UpgradeEvents[Event]) => void;

export const registerUpdateProgressEventListener = (callback: Callback<'upgradeProgress'>) =>
  events.addListener('upgradeProgress', callback);
export const registerUpdateErrorEventListener = (callback: Callback<'upgradeFailed'>) =>
  events.addListener('upgradeFailed', callback);
export const registerUpdateConfirmationEventListener = (
  callback: Callback<'upgradeConfirmation'>,
) => events.addListener('upgradeConfirmation', callback);
export const registerUpdateCompletenEventListener = (callback: () => void) =>
  events.addListener('upgradeCompleted', callback);

/** What follows a GAIA v2 transfer that was cancelled or has failed. */
import { hideDialog } from '../../Components/Dialog/drawDialog';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { isEnabledFwuStressTest } from '../../Logics/DeveloperSettings/DebugFlags';
import { BudsInfoFunc } from '../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { SystemControlFunc } from '../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { DeviceModelType } from '../../Models/ProductIds';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import {
  FAQ,
  showLowBatteryError,
  showUpdateErrorNeedChargeInCase,
  showUpdateErrorNoReboot,
} from '../dialogs/failureDialogs';
import {
  disconnectAndGoFaqScreen,
  disconnectAndReleaseDialog,
  readSettingsAnew,
  reconnect,
  unawaited,
  withLoading,
} from '../run/commonSteps';
import { showStressNote } from '../run/stressTest';
import { leaveCanceled } from './budProcedures';
import { LOW_BATTERY_CODE } from './GaiaV2UpgradeBridge';

const RESTART_MS = 5000;

export const readSettingsOrDisconnect = (dialogId: number) =>
  withLoading(() =>
    readSettingsAnew().catch((error: unknown) => {
      logDebugError(error);
      return disconnectAndReleaseDialog(dialogId);
    }),
  );

const resetAndReconnect = (device: NkDevice) =>
  withLoading(async () => {
    unawaited(SystemControlFunc.rebootDevice());
    await sleep_promise(RESTART_MS);
    await reconnect(device, { skipSync: true }).catch(logDebugError);
  });

export async function endCanceled(
  dialogId: number,
  device: NkDevice,
  isStopped: () => boolean,
): Promise<void> {
  const { modelType, modelInfo } = device;
  const { fwUpdateSleepOnCancel = 0 } = modelInfo.supportFeatures;
  if (fwUpdateSleepOnCancel > 0) {
    unawaited(hideDialog(dialogId));
    await withLoading(() => sleep_promise(fwUpdateSleepOnCancel));
  }
  if (modelType !== DeviceModelType.NKP_DAR6 && BudsInfoFunc.getRefPrimaryBud() === 'L') {
    return leaveCanceled(dialogId);
  }
  if ((await ConnectionManagerFunc.isDisconnected()) || isStopped()) return;
  if (modelType === DeviceModelType.NKP_NEK1 && isIOS()) await resetAndReconnect(device);
  if (!isStopped()) await readSettingsOrDisconnect(dialogId);
}

export async function endFailed(
  dialogId: number,
  { modelInfo }: NkDevice,
  code: number | undefined,
  message: string | undefined,
): Promise<void> {
  const { isTw, hasFwUpdateErrorFaq = false } = modelInfo;
  if (isEnabledFwuStressTest()) {
    await showStressNote(dialogId, 'ファームウェアアップデートに失敗しました', message);
  } else if (code === LOW_BATTERY_CODE) {
    await showLowBatteryError(dialogId);
    if (isTw) await disconnectAndReleaseDialog(dialogId);
  } else {
    const show = isTw ? showUpdateErrorNeedChargeInCase : showUpdateErrorNoReboot;
    const answer = await show(dialogId, message, hasFwUpdateErrorFaq);
    if (hasFwUpdateErrorFaq && answer === FAQ) await disconnectAndGoFaqScreen(dialogId, modelInfo);
    else if (hasFwUpdateErrorFaq || isTw) await disconnectAndReleaseDialog(dialogId);
  }
}

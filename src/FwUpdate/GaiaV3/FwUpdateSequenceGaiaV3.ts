import { DialogPage, hideDialog } from '../../Components/Dialog/drawDialog';
import { showLoading } from '../../Logics/Alerts/Alerts';
import { isEnabledFwuStressTest } from '../../Logics/DeveloperSettings/DebugFlags';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { openManual } from '../../Logics/SupportContents/deviceSupport';
import { FAQ_LINK, showUpdateCompleteDialogForEarbuds } from '../dialogs/completionDialogs';
import {
  showUpdatePreparing,
  showUpdateProgress,
  showUpdateProgressCommiting,
  showUpdateProgressRebooting,
} from '../dialogs/FwUpdateProgressDialog';
import {
  FAQ,
  showLowBatteryError,
  showNoSecondaryError,
  showUpdateErrorNoRebootWithFaq,
} from '../dialogs/failureDialogs';
import { forDevelopers, goToFaq, unawaited } from '../run/commonSteps';
import { FwUpdateSequence } from '../run/FwUpdateSequence';
import { recoverByReconnecting, runStressTest } from '../run/stressTest';
import { buildNumber, logUpdateEvent, versionText } from '../updateEvents';
import {
  ERROR_LOW_BATTERY,
  ERROR_NO_SECONDARY,
  GaiaV3FwUpdateExecutor,
} from './GaiaV3FwUpdateExecutor';

export class FwUpdateSequenceGaiaV3 extends FwUpdateSequence {
  private prevFwVersion = 0;

  override start(): Promise<boolean> {
    const { device, dialogId } = this.params;
    this.prevFwVersion = FirmwareVersionFunc.getRefPrimary();
    if (!isEnabledFwuStressTest()) return this.update();
    return runStressTest(dialogId, () => this.update(), recoverByReconnecting(device));
  }

  private async update(): Promise<boolean> {
    const { device, dialogId, filePath, latestFwInfo } = this.params;
    const page = new DialogPage(dialogId);
    const awaitEnd = () => {
      showLoading(true);
      unawaited(hideDialog(dialogId));
    };
    const cancel = () => {
      awaitEnd();
      executor.cancel();
    };
    const showProgress = (progress: number, isLinkLost: boolean) =>
      unawaited(showUpdateProgress(page, progress, cancel, isLinkLost));
    // Also after a completion: a Cancel may have come too late for the module.
    const end = (isUpdated: boolean, lastSteps: () => Promise<void>) => {
      showLoading(false);
      this.deliverAfter(isUpdated, lastSteps);
    };
    const executor = new GaiaV3FwUpdateExecutor(device, latestFwInfo.version, {
      onPreparing: () => unawaited(showUpdatePreparing(page)),
      onPrepared: () => this.checkTransfer(device, filePath),
      onProgress: (progress) => showProgress(progress, false),
      onReconnecting: (progress) => showProgress(progress, true),
      onValidation: () => unawaited(showUpdateProgressCommiting(page, 100)),
      onReboot: () => unawaited(showUpdateProgressRebooting(page, 100)),
      onError: awaitEnd,
      onComplete: () => end(true, () => this.onComplete()),
      onAbortedByCancel: () => end(false, async () => this.onAbortedByCancel()),
      onAbortedByError: (error) => end(false, () => this.onAbortedByError(error)),
      onUnreachable: () => end(false, () => this.endUnreachable()),
    });
    return this.transfer(() => executor.execute(filePath));
  }

  private async onComplete(): Promise<void> {
    if (isEnabledFwuStressTest()) return;
    const { params, prevFwVersion } = this;
    const answer = await showUpdateCompleteDialogForEarbuds(params.dialogId, () =>
      openManual(params.device.modelInfo),
    );
    if (answer === FAQ_LINK) unawaited(goToFaq(params.dialogId, params.device.modelInfo));
    logUpdateEvent('FwUpdateComplete', params, { prevFwVersion, ...buildNumber() });
  }

  private onAbortedByCancel(): void {
    const parameters = { prevFwVersion: versionText(), ...buildNumber() };
    logUpdateEvent('CancelFwUpdateInUpdating', this.params, parameters);
  }

  private async onAbortedByError(error: string | number): Promise<void> {
    const { device, dialogId } = this.params;
    logUpdateEvent('ErrorFwUpdate', this.params, {
      fwVersion: versionText(),
      ...buildNumber(),
      errorCode: 'NONE',
      errorMessage: error,
    });
    if (error === ERROR_LOW_BATTERY) await showLowBatteryError(dialogId);
    if (error === ERROR_NO_SECONDARY) await showNoSecondaryError(dialogId);
    if (typeof error !== 'string') return;
    const answer = await showUpdateErrorNoRebootWithFaq(dialogId, forDevelopers(error));
    if (answer === FAQ) unawaited(goToFaq(dialogId, device.modelInfo));
  }
}

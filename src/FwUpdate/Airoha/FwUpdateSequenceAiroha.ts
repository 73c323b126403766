import { DialogPage, hideDialog } from '../../Components/Dialog/drawDialog';
import { isEnabledFwuStressTest } from '../../Logics/DeveloperSettings/DebugFlags';
import { MediaInformationFunc } from '../../Logics/DeviceSettings/MediaInformation/MediaInformationFunc';
import { showNote } from '../dialogs/dialogKit';
import {
  showFwUpdateProgressDialog,
  showUpdatePreparing,
  showUpdateProgressRebooting,
} from '../dialogs/FwUpdateProgressDialog';
import {
  FAQ,
  showLowBatteryError,
  showNoSecondaryError,
  showUpdateErrorNoRebootWithFaq,
} from '../dialogs/failureDialogs';
import { texts } from '../dialogs/updateMessages';
import { forDevelopers, openFirmwareFaq, unawaited, withLoading } from '../run/commonSteps';
import { FwUpdateSequence } from '../run/FwUpdateSequence';
import { recoverByReconnecting, runStressTest } from '../run/stressTest';
import {
  AirohaFwUpdateExecutor,
  ERROR_LOW_BATTERY,
  ERROR_NO_SECONDARY,
} from './AirohaFwUpdateExecutor';

function showUpdateProgressAiroha(
  page: DialogPage,
  progress: number,
  onCanceled: () => void,
): Promise<void> {
  const hint = MediaInformationFunc.getRefIsPlaying() ? ` \n ${texts.MESSAGE_UPDATING_1}` : '';
  return showFwUpdateProgressDialog(page, {
    message: texts.MESSAGE_UPDATING + hint,
    progress,
    enableIndicator: false,
    cancelable: true,
    onCanceled,
  });
}

const showUpdateCompleteDialog = (dialogId: number) =>
  showNote(dialogId, texts.MESSAGE_UPDATE_COMPLETE);

export class FwUpdateSequenceAiroha extends FwUpdateSequence {
  override start(): Promise<boolean> {
    const { device, dialogId } = this.params;
    if (!isEnabledFwuStressTest()) return this.update();
    return runStressTest(dialogId, () => this.update(), recoverByReconnecting(device));
  }

  private async update(): Promise<boolean> {
    const { device, dialogId, filePath, latestFwInfo } = this.params;
    const page = new DialogPage(dialogId);
    const cancel = () =>
      this.deliverAfter(false, () =>
        withLoading(() => {
          executor.cancel();
          return hideDialog(dialogId);
        }),
      );
    const executor = new AirohaFwUpdateExecutor(device, latestFwInfo.version, {
      onPreparing: () => unawaited(showUpdatePreparing(page)),
      onPrepared: () => this.checkTransfer(device, filePath),
      onProgress: (progress) => {
        if (progress === 100) return;
        unawaited(showUpdateProgressAiroha(page, progress, cancel));
      },
      onReboot: () => unawaited(showUpdateProgressRebooting(page, 100)),
      onComplete: () =>
        this.deliverAfter(
          true,
          async () => isEnabledFwuStressTest() || showUpdateCompleteDialog(dialogId),
        ),
      onError: (message) => this.deliverAfter(false, () => this.showError(message)),
      onUnreachable: () => this.deliverAfter(false, () => this.endUnreachable()),
    });
    return this.transfer(() => executor.execute(filePath)).finally(() => executor.dispose());
  }

  private async showError(error: string): Promise<void> {
    const { device, dialogId } = this.params;
    if (error === ERROR_LOW_BATTERY) await showLowBatteryError(dialogId);
    else if (error === ERROR_NO_SECONDARY) await showNoSecondaryError(dialogId);
    else if ((await showUpdateErrorNoRebootWithFaq(dialogId, forDevelopers(error))) === FAQ) {
      openFirmwareFaq(device.modelInfo);
    }
  }
}

import { hideDialog } from '../../Components/Dialog/drawDialog';
import { isEnabledFwuStressTest } from '../../Logics/DeveloperSettings/DebugFlags';
import { isMusicActive } from '../../Utils/Platform';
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

/** `isWanted` is asked after the phone has answered: by then a later view may be on the screen. */
async function showUpdateProgressAiroha(
  dialogId: number,
  progress: number,
  onCanceled: () => void,
  isWanted: () => boolean,
): Promise<void> {
  const hint = (await isMusicActive()) ? ` \n ${texts.MESSAGE_UPDATING_1}` : '';
  if (!isWanted()) return;
  await showFwUpdateProgressDialog(dialogId, {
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

  private update(): Promise<boolean> {
    const { device, dialogId, filePath } = this.params;
    let isTransferring = true;
    const end = (isUpdated: boolean, lastSteps: () => Promise<unknown>) => {
      isTransferring = false;
      this.deliverAfter(isUpdated, lastSteps);
    };
    const cancel = () =>
      end(false, () =>
        withLoading(() => {
          executor.cancel();
          return hideDialog(dialogId);
        }),
      );
    const executor = new AirohaFwUpdateExecutor(device, {
      onPreparing: () => unawaited(showUpdatePreparing(dialogId)),
      onPrepared: () => this.checkTransfer(device, filePath),
      onProgress: (progress) => {
        if (progress === 100) return;
        unawaited(showUpdateProgressAiroha(dialogId, progress, cancel, () => isTransferring));
      },
      onReboot: () => {
        isTransferring = false;
        unawaited(showUpdateProgressRebooting(dialogId, 100));
      },
      onComplete: () =>
        end(true, async () => isEnabledFwuStressTest() || showUpdateCompleteDialog(dialogId)),
      onError: (message) => end(false, () => this.showError(message)),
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

import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { logDebug, logDebugError } from '../../Utils/log';
import { releaseDialog } from '../dialogs/dialogKit';
import { unawaited } from '../run/commonSteps';
import { FwUpdateSequence } from '../run/FwUpdateSequence';
import { UpgradeDialogView } from './UpgradeDialogView';
import { UpgradeLoop } from './UpgradeLoop';

/** The update of the oldest GAIA v2 devices, some of which take it in a boot mode of its own. */
export class FwUpdateSequenceV1 extends FwUpdateSequence {
  private loop: UpgradeLoop | undefined;

  /** Never fails. */
  override async start(): Promise<boolean> {
    const { device, dialogId, filePath } = this.params;
    try {
      if (!filePath || (await ConnectionManagerFunc.isDisconnected())) return false;
      if (this.isStopped) return false;
      this.loop = new UpgradeLoop(this.params, new UpgradeDialogView(dialogId));
      const isUpdated = await this.loop.run(() => this.checkTransfer(device, filePath));
      if (isUpdated) logDebug('update completed!!!');
      return isUpdated;
    } catch (error) {
      logDebugError(error);
      return false;
    }
  }

  override stop(): void {
    super.stop();
    this.loop?.end();
    unawaited(releaseDialog(this.params.dialogId));
  }
}

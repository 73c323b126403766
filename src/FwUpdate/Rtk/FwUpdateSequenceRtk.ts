import { DialogPage, hideDialog } from '../../Components/Dialog/drawDialog';
import { messages } from '../../Localization/messages';
import { showLoading } from '../../Logics/Alerts/Alerts';
import { isEnabledFwuStressTest } from '../../Logics/DeveloperSettings/DebugFlags';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { MultipointFunc } from '../../Logics/DeviceSettings/Multipoint/MultipointFunc';
import { DeviceModelType } from '../../Models/ProductIds';
import type { RtkWorkMode } from '../../Native/modules/DfuModules';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import { isAndroid } from '../../Utils/Platform';
import { showOpa1CompleteDialog, showStv2CompleteDialog } from '../dialogs/completionDialogs';
import { showUpdateProgress, showUpdateProgressCommiting } from '../dialogs/FwUpdateProgressDialog';
import {
  FAQ,
  showCub2VpUpdateCancelDialog,
  showCub2VpUpdateErrorDialog,
  showLowBatteryError,
  showUpdateErrorNoRebootWithFaq,
} from '../dialogs/failureDialogs';
import {
  connectPhoneIfAway,
  goToFaq,
  openFirmwareFaq,
  unawaited,
  withLoading,
} from '../run/commonSteps';
import { FwUpdateSequence, type FwUpdateSequenceParams } from '../run/FwUpdateSequence';
import { runStressTest, STRESS_PAUSE_MS } from '../run/stressTest';
import { buildNumber, logUpdateEvent, versionText } from '../updateEvents';
import {
  RTK_LOW_BATTERY_CODE,
  RTK_ROLE_SWAP_FAILED_CODE,
  type RtkError,
  RtkFwUpdateExecutor,
} from './RtkFwUpdateExecutor';

const FIRST_OPA1_WITH_LDAC = 0x1003;

interface Params extends FwUpdateSequenceParams {
  workMode: RtkWorkMode;
  /** The id of those that the file holds, where it holds nothing else. */
  voicePrompts?: string;
}

export class FwUpdateSequenceRtk extends FwUpdateSequence<Params> {
  private prevFwVersion = 0;

  override start(): Promise<boolean> {
    this.prevFwVersion = FirmwareVersionFunc.getRefPrimary();
    if (!isEnabledFwuStressTest()) return this.update();
    return runStressTest(
      this.params.dialogId,
      () => this.update(),
      async () => {
        await sleep_promise(STRESS_PAUSE_MS);
        await connectPhoneIfAway(MultipointFunc.getRefAppBdAddress()).catch(logDebugError);
        return undefined;
      },
    );
  }

  private get workMode(): RtkWorkMode {
    return isEnabledFwuStressTest() ? 'VPOTA' : this.params.workMode;
  }

  private get isCub2VpUpdate(): boolean {
    return this.params.device.modelType === DeviceModelType.NKP_CUB2 && this.workMode === 'VPOTA';
  }

  private async update(): Promise<boolean> {
    const { device, dialogId, filePath, latestFwInfo, voicePrompts } = this.params;
    const page = new DialogPage(dialogId);
    const target = { version: this.workMode === 'VPOTA' ? 0 : latestFwInfo.version, voicePrompts };
    const cancel = () => {
      if (!executor.hasEnded) this.deliverAfter(false, () => this.onCanceled(executor));
    };
    const showProgress = (percent: number) =>
      unawaited(showUpdateProgress(page, Math.min(percent, 99), cancel));
    const executor = new RtkFwUpdateExecutor(device, target, {
      onPreparing: () => showProgress(0),
      onPrepared: () => this.checkTransfer(device, filePath),
      onProgress: showProgress,
      onReboot: () => unawaited(showUpdateProgressCommiting(page, 100)),
      onComplete: () => this.deliverAfter(true, () => this.onComplete()),
      onErrorStart: (error) => this.onErrorStart(error),
      onErrorEnd: (error) => {
        this.deliverAfter(false, () => this.showUpdateError(error));
        showLoading(false);
      },
      onUnreachable: () => this.deliverAfter(false, () => this.endUnreachable()),
    });
    return this.transfer(() => executor.execute(filePath, this.workMode));
  }

  private async onComplete(): Promise<void> {
    if (isEnabledFwuStressTest()) return;
    const { params, prevFwVersion } = this;
    const gainedLdac =
      params.device.modelType === DeviceModelType.NKP_OPA1 &&
      isAndroid() &&
      prevFwVersion < FIRST_OPA1_WITH_LDAC &&
      FirmwareVersionFunc.getRefPrimary() >= FIRST_OPA1_WITH_LDAC;
    if (!gainedLdac) await showStv2CompleteDialog(params.dialogId);
    else if ((await showOpa1CompleteDialog(params.dialogId)) === 0) navigate('CodecMode');
    const parameters = { prevFwVersion: versionText(prevFwVersion), ...buildNumber() };
    logUpdateEvent('FwUpdateComplete', params, parameters);
  }

  private onErrorStart({ code, message }: RtkError): void {
    logDebug(`onError: code=${code} message=${message}`);
    logUpdateEvent('ErrorFwUpdate', this.params, {
      fwVersion: versionText(),
      errorCode: code ?? '',
      errorMessage: message ?? '',
    });
    showLoading(true);
    unawaited(hideDialog(this.params.dialogId));
  }

  private async showUpdateError({ code, message }: RtkError): Promise<void> {
    const { device, dialogId } = this.params;
    if (code === RTK_LOW_BATTERY_CODE) return void (await showLowBatteryError(dialogId));
    const detail = code === RTK_ROLE_SWAP_FAILED_CODE ? messages.ME_091 : message;
    const answer = this.isCub2VpUpdate
      ? await showCub2VpUpdateErrorDialog(dialogId)
      : await showUpdateErrorNoRebootWithFaq(dialogId, detail);
    if (answer === FAQ) await goToFaq(dialogId, device.modelInfo);
  }

  private async onCanceled(executor: RtkFwUpdateExecutor): Promise<void> {
    const { device, dialogId } = this.params;
    await withLoading(() => {
      unawaited(hideDialog(dialogId));
      return executor.cancel();
    });
    if (this.isCub2VpUpdate && (await showCub2VpUpdateCancelDialog(dialogId)) === FAQ) {
      openFirmwareFaq(device.modelInfo);
    }
    const parameters = { prevFwVersion: versionText(), ...buildNumber() };
    logUpdateEvent('CancelFwUpdateInUpdating', this.params, parameters);
  }
}

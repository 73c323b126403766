import { DialogPage } from '../../Components/Dialog/drawDialog';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../Logics/ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { isConnected } from '../../Logics/ConnectionManager/transportConnection';
import {
  enableFwDowngrade,
  isEnabledFwuStressTest,
  isEnabledSkipSlaveUpdate,
} from '../../Logics/DeveloperSettings/DebugFlags';
import { BudsInfoFunc } from '../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { DeviceModelType } from '../../Models/ProductIds';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { FAQ_LINK, showSimpleCompleteDialog } from '../dialogs/completionDialogs';
import {
  showUpdatePreparing,
  showUpdateProgress,
  showUpdateProgressCommiting,
  showUpdateProgressRebooting,
} from '../dialogs/FwUpdateProgressDialog';
import { FwInfoType } from '../LatestFwInfo';
import {
  disconnectAndGoFaqScreen,
  disconnectAndReleaseDialog,
  keepLit,
  unawaited,
} from '../run/commonSteps';
import { FwUpdateSequence } from '../run/FwUpdateSequence';
import { runStressTest } from '../run/stressTest';
import { buildNumber, logUpdateEvent } from '../updateEvents';
import {
  showLchIsLatestDialog,
  showLun1CompleteProcedure,
  showLun1UpdateCompleteDialog,
  showUpdateCompleteDialog,
} from './budDialogs';
import {
  doDar6ConnectionSequence,
  doLchConnectionSequence,
  doRchConnectionSequence,
  getListedName,
} from './budProcedures';
import { endCanceled, endFailed, readSettingsOrDisconnect } from './endings';
import { FwUpdateExecutor } from './FwUpdateExecutor';
import type { Channel } from './GaiaV2UpdateConnectionFunc';

const { NKP_DAR6, NKP_LUN1, NKP_NEK1 } = DeviceModelType;
const { getRefPrimary } = FirmwareVersionFunc;

const STRESS_PAUSE_MS = 5000;

/** The command link reaches one bud at a time, so that pairs take two transfers. */
export class FwUpdateSequenceGaiaV2 extends FwUpdateSequence {
  /** Never fails. */
  override async start(): Promise<boolean> {
    const { device, latestFwInfo } = this.params;
    try {
      if (device.modelType === NKP_DAR6) return await this.doDar6UpdateSequence();
      if (latestFwInfo.type === FwInfoType.SINGLE_FILE) return await this.doSingleUpdateSequence();
      const isManual = device.modelInfo.supportFeatures.fwUpdateSlaveProcedure === 'manual';
      return isManual && (await this.doManualUpdateSequence());
    } catch (error) {
      logDebugError(error);
      return false;
    }
  }

  private async doSingleUpdateSequence(): Promise<boolean> {
    const { device, dialogId } = this.params;
    if (isEnabledFwuStressTest()) return this.stressTest();
    if (!(await this.updateBud(device))) return false;
    if (device.modelType === NKP_NEK1) {
      keepLit(false);
      await showSimpleCompleteDialog(dialogId);
      await readSettingsOrDisconnect(dialogId);
    } else await this.completeAndDisconnect();
    return true;
  }

  private async completeAndDisconnect(): Promise<void> {
    const { device, dialogId } = this.params;
    keepLit(false);
    if (!device.modelInfo.isTw) await showSimpleCompleteDialog(dialogId);
    else if (device.modelType !== NKP_LUN1) await showLun1UpdateCompleteDialog(dialogId);
    else await showLun1CompleteProcedure(dialogId, await getListedName(device));
    await disconnectAndReleaseDialog(dialogId);
  }

  /** The left bud first. Its version is kept, so that a second try can begin with the right one. */
  private async doManualUpdateSequence(): Promise<boolean> {
    const { device, dialogId, latestFwInfo: latest } = this.params;
    const kept = getDeviceAppSetting('secondaryFwVersionForUpdate');
    if (kept && !latest.needSlaveUpdate(kept)) return this.doSingleUpdateSequence();

    const name = await getListedName(device);
    const left = await doLchConnectionSequence(dialogId, device);
    if (!left) return false;
    const isOld = latest.needSlaveUpdate(getRefPrimary());
    const hasOwnFile = latest.type === FwInfoType.MULTI_FILE_TW;
    if (isOld && !(await this.updateBud(left, hasOwnFile))) return false;
    const version = latest.slaveVersion ?? latest.version;
    await saveDeviceAppSetting('secondaryFwVersionForUpdate', version).catch(logDebugError);
    if (!isOld) await showLchIsLatestDialog(dialogId);

    if (!(await doRchConnectionSequence(dialogId, device, name))) return false;
    if (!(await this.updateBud(device))) return false;
    await this.completeAndDisconnect();
    return true;
  }

  private async doDar6UpdateSequence(): Promise<boolean> {
    const { device, dialogId } = this.params;
    if (isEnabledFwuStressTest()) return true;
    if (!(await this.dar6LchUpdate()) || !(await this.dar6RchUpdate())) return false;
    keepLit(false);
    if ((await showUpdateCompleteDialog(dialogId, device.modelInfo)) === FAQ_LINK) {
      await disconnectAndGoFaqScreen(dialogId, device.modelInfo);
    } else await disconnectAndReleaseDialog(dialogId);
    return true;
  }

  private async dar6LchUpdate(): Promise<boolean> {
    const { device, dialogId, latestFwInfo } = this.params;
    const isLatest = async () =>
      FirmwareVersionFunc.getRefLch() >= latestFwInfo.version && !(await enableFwDowngrade());
    if ((await isLatest()) || (await isEnabledSkipSlaveUpdate())) return true;
    const held = this.heldBud('L');
    if (held) return this.updateBud(held);
    const left = await doDar6ConnectionSequence(dialogId, device, 'L');
    if (!left) return false;
    if (!(await isLatest())) return this.updateBud(left);
    await showLchIsLatestDialog(dialogId);
    return true;
  }

  private async dar6RchUpdate(): Promise<boolean> {
    const { device, dialogId } = this.params;
    const right = this.heldBud('R') ?? (await doDar6ConnectionSequence(dialogId, device, 'R'));
    return !!right && this.updateBud(right);
  }

  /** Its record may be a newer one than that with which the service began. */
  private heldBud(channel: Channel): NkDevice | undefined {
    const held = getConnectedDevice();
    const isThere =
      BudsInfoFunc.getRefPrimaryBud() === channel &&
      held?.connectionId === this.params.device.connectionId;
    return isThere ? held : undefined;
  }

  private stressTest(): Promise<boolean> {
    const { device, dialogId } = this.params;
    return runStressTest(
      dialogId,
      () => this.updateBud(device),
      async () => {
        await sleep_promise(STRESS_PAUSE_MS);
        if (await isConnected(device)) return undefined;
        return 'アップデート完了後のSPP/BLE再接続に失敗しました。';
      },
    );
  }

  /** One transfer, to the device or bud that is connected. */
  private async updateBud(target: NkDevice, isSecondaryImage = false): Promise<boolean> {
    const { dialogId, latestFwInfo, filePath, slaveFilePath = '' } = this.params;
    const { versionString, slaveVersionString = '' } = latestFwInfo;
    const path = isSecondaryImage ? slaveFilePath : filePath;
    const page = new DialogPage(dialogId);

    const cancel = () => {
      if (!executor.hasEnded()) this.deliverAfter(false, () => this.onCanceled(executor, target));
    };
    const showProgress = (progress: number, isLinkLost = false) =>
      unawaited(showUpdateProgress(page, Math.min(progress, 99), cancel, isLinkLost));
    const agreeShowing = (show: typeof showUpdateProgressCommiting) => () => {
      unawaited(show(page, 99));
      return true;
    };
    const version = isSecondaryImage ? slaveVersionString : versionString;
    const executor = new FwUpdateExecutor(target, version, {
      onPreparing: () => unawaited(showUpdatePreparing(page)),
      onPrepared: () => {
        showProgress(0);
        return this.checkTransfer(target, path);
      },
      onProgress: showProgress,
      onProgressTimeout: (progress) => showProgress(progress, true),
      onRebootCfm: agreeShowing(showUpdateProgressRebooting),
      onInProgressCfm: agreeShowing(showUpdateProgressCommiting),
      onCommitCfm: agreeShowing(showUpdateProgressCommiting),
      onComplete: () =>
        unawaited(showUpdateProgressCommiting(page, 100).finally(() => this.deliver(true))),
      onError: (code, message) => this.deliverAfter(false, () => this.onError(code, message)),
      onUnreachable: () => this.deliverAfter(false, () => this.endUnreachable()),
    });
    return this.transfer(() => executor.execute(path));
  }

  private async onCanceled(executor: FwUpdateExecutor, target: NkDevice): Promise<void> {
    executor.cancel();
    if (isEnabledFwuStressTest()) return;
    await endCanceled(this.params.dialogId, target, () => this.isStopped);
    const parameters = { prevFwVersion: getRefPrimary(), ...buildNumber() };
    logUpdateEvent('CancelFwUpdateInUpdating', this.params, parameters);
  }

  private async onError(code?: number, message?: string): Promise<void> {
    logDebug(`onError: code=${code} message=${message}`);
    logUpdateEvent('ErrorFwUpdate', this.params, {
      fwVersion: getRefPrimary(),
      ...buildNumber(),
      errorCode: code ?? '',
      errorMessage: message ?? '',
    });
    await endFailed(this.params.dialogId, this.params.device, code, message);
  }
}

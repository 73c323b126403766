import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { isConnected } from '../../Logics/ConnectionManager/transportConnection';
import { SystemControlFunc } from '../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { SystemControlUtils } from '../../Logics/DeviceSettings/SystemControl/SystemControlUtils';
import { DeviceModelType } from '../../Models/ProductIds';
import { BootMode } from '../../Models/UpdateTypes';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { releaseDialog } from '../dialogs/dialogKit';
import { showUnreachableDialog } from '../dialogs/failureDialogs';
import {
  disconnectIfHeld,
  keepLit,
  readSettingsAnew,
  reconnect,
  unawaited,
  withLoading,
} from '../run/commonSteps';
import type { FwUpdateSequenceParams } from '../run/FwUpdateSequence';
import { outcomeOf } from '../run/outcome';
import { getBootMode, setBootMode } from './bootMode';
import { removeSuccessCheck, showSuccess } from './successCheck';
import type { DialogContentType, ErrorMessageType, UpgradeDialogView } from './UpgradeDialogView';
import { v1Texts } from './v1Messages';

const DISCONNECTION_MS = 10000;
const BEFORE_RECONNECT_MS = 2000;
const RECONNECT_MS = 60000;
const SETTLE_MS = 3000;

/** The steps of an older-style run that lie around its transfer: boot modes, and every way to end. */
export class UpgradeSteps {
  private didReconnect = false;

  constructor(
    private readonly params: FwUpdateSequenceParams,
    private readonly view: UpgradeDialogView,
  ) {}

  private get features() {
    return this.params.device.modelInfo.supportFeatures;
  }

  /** Rejects when the device does not end in that mode. */
  async changeMode(mode: BootMode): Promise<void> {
    const { device } = this.params;
    if ((await getBootMode(device)) === mode) return;
    await setBootMode(device, mode);
    await sleep_promise(DISCONNECTION_MS);
    await sleep_promise(BEFORE_RECONNECT_MS);
    this.didReconnect = true;
    await reconnect(device, { skipSync: true, connectTimeout: RECONNECT_MS });
    if ((await getBootMode(device)) !== mode) throw new Error('invalid boot mode');
  }

  /** A device that stays connected must be heard again after the reconnections. */
  async listenToDeviceAgain(): Promise<void> {
    const { device } = this.params;
    if (this.didReconnect && isHeld(device) && (await isConnected(device))) {
      await readSettingsAnew();
    }
  }

  /** True when the device runs the new firmware, whatever the update module says. */
  async conclude(errorMessage?: string): Promise<boolean> {
    const { device, dialogId, latestFwInfo } = this.params;
    const { updateMode, normalMode } = this.features;
    const outcome = await outcomeOf(device, latestFwInfo.version);
    if (outcome !== 'updated') {
      if (outcome === 'old') await this.showError(errorMessage);
      else await this.endUnreachable();
      return false;
    }
    this.view.setProgress(100);
    const isNormal = normalMode ? await this.backToNormal(v1Texts.MESSAGE_REBOOTING) : !updateMode;
    if (!isNormal) await this.showAndDisconnect('UPDATE_COMPLETE_AND_NOTE');
    else if (device.modelType === DeviceModelType.NKP_LUN1) {
      await removeSuccessCheck();
      await this.showAndDisconnect('UPDATE_COMPLETE_AND_NOTE_TW');
    } else {
      await sleep_promise(SETTLE_MS);
      unawaited(releaseDialog(dialogId));
      await sleep_promise(100);
      await showSuccess().catch(logDebugError);
      await sleep_promise(SETTLE_MS);
    }
    return true;
  }

  async showCanceled(): Promise<void> {
    const { device } = this.params;
    const { updateMode, normalMode } = this.features;
    if (!updateMode) return;
    const canAsk = normalMode && (await isConnected(device));
    const mode = canAsk ? await getBootMode(device) : BootMode.UNSPECIFIED;
    const isNormal =
      mode === BootMode.NORMAL_MODE ||
      (mode === BootMode.UPDATE_MODE &&
        (await this.backToNormal(v1Texts.MESSAGE_REBOOT_FOR_CANCEL)));
    if (!isNormal) await this.showAndDisconnect('UPDATE_CANCELED_NOTE');
  }

  private async endUnreachable(): Promise<void> {
    const { device, dialogId } = this.params;
    keepLit(false);
    await showUnreachableDialog(dialogId, device.modelInfo.isTw);
    this.disconnectAndGoSearchScreen();
  }

  showLowBattery = () => this.showAndDisconnect('UPDATE_LOW_BATTERY');

  async showError(detail?: string): Promise<void> {
    const { device, dialogId } = this.params;
    const kind = this.errorKind();
    this.view.setErrorMessage(kind, detail);
    const isPressed = await this.view.showWithResult('UPDATE_ERROR');
    if (isPressed && kind === 'ERROR_REBOOTABLE') {
      await withLoading(async () => {
        unawaited(releaseDialog(dialogId));
        if (this.features.updateMode) await setBootMode(device, BootMode.NORMAL_MODE);
        else unawaited(SystemControlFunc.rebootDevice());
        await ConnectionManagerFunc.waitForDisconnection(DISCONNECTION_MS);
      });
    }
    this.disconnectAndGoSearchScreen();
  }

  private errorKind(): ErrorMessageType {
    const { updateMode, normalMode } = this.features;
    if (!SystemControlUtils.canReboot(this.params.device)) return 'ERROR_NOT_REBOOTABLE_TWS';
    return updateMode && !normalMode ? 'ERROR_NOT_REBOOTABLE' : 'ERROR_REBOOTABLE';
  }

  /** False when the device stays in its update mode, which a computer then has to end. */
  private async backToNormal(message: string): Promise<boolean> {
    this.view.setProgressCancelable(false);
    this.view.setProgressMessage(message);
    await sleep_promise(SETTLE_MS);
    try {
      await this.changeMode(BootMode.NORMAL_MODE);
      return true;
    } catch (error) {
      logDebugError(error);
      return false;
    }
  }

  private async showAndDisconnect(content: DialogContentType): Promise<void> {
    await this.view.showWithResult(content);
    this.disconnectAndGoSearchScreen();
  }

  private disconnectAndGoSearchScreen(): void {
    unawaited(disconnectIfHeld(this.params.device));
    unawaited(releaseDialog(this.params.dialogId));
  }
}

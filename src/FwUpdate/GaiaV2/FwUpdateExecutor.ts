import { getConnectedDevice, isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { BatteryInfoFunc } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BatteryInfoUtils } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { stopIfPlaying } from '../../Logics/DeviceSettings/MediaControl/stopIfPlaying';
import { SystemControlFunc } from '../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { DeviceModelType } from '../../Models/ProductIds';
import type { GaiaV2UpgradeEvents } from '../../Native/modules/DfuModules';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError, logError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { connectPhoneIfAway, reconnect, unawaited } from '../run/commonSteps';
import { outcomeOf } from '../run/outcome';
import { buildNumber, logUpdateEvent, versionText } from '../updateEvents';
import {
  ConfirmationType,
  LOW_BATTERY_CODE,
  registerUpdateCompletenEventListener,
  registerUpdateConfirmationEventListener,
  registerUpdateErrorEventListener,
  registerUpdateProgressEventListener,
  sendUpdateConfirmation,
  startFwUpdate,
} from './GaiaV2UpgradeBridge';
import { UpgradeWatch } from './UpgradeWatch';

enum FwUpdateExecutorStatus {
  IDLE,
  PREPARE,
  DATA_TRANSFER,
  REBOOT,
  IN_PROGRESS,
  COMMIT,
  COMPLETE,
  ABORT,
  /** The device is asked for its version. */
  CHECK,
}

const { IDLE, PREPARE, DATA_TRANSFER, REBOOT, IN_PROGRESS, COMMIT, COMPLETE, ABORT, CHECK } =
  FwUpdateExecutorStatus;
/** The device may run its new firmware by now. */
const SINCE_RESTART = [REBOOT, IN_PROGRESS, COMMIT];

const QUIET_MS = 5000;
const LAST_PERCENT_MS = 30000;
const ANSWER_MS = 180000;
const BEFORE_REBOOT_MS = 1500;
const AFTER_ERROR_MS = 15000;

export interface FwUpdateExecutorListener {
  onPreparing(): void;
  /** Rejects when the transfer must not start after all. */
  onPrepared(): Promise<void>;
  onProgress(progress: number): void;
  /** No progress has come for a while, and the device is away. The transfer may still go on. */
  onProgressTimeout(lastProgress: number): void;
  // The device's questions
  onRebootCfm(): boolean;
  onInProgressCfm(): boolean;
  onCommitCfm(): boolean;
  onComplete(): void;
  /** Without a code: a time-out, or the device has another version afterwards. */
  onError(code?: number, message?: string): void;
  /** After its restart, the device cannot be asked for its version. */
  onUnreachable(): void;
}

async function setDataEndPointMode({ transport }: NkDevice): Promise<void> {
  await transport
    .setDataEndPointMode?.(1)
    .catch((error: unknown) => logDebug(`Failed to setDataEndPointMode: ${error}`));
}

/** NEK1 runs its new firmware in full only after one more restart. */
async function restartNek1(device: NkDevice): Promise<void> {
  await sleep_promise(3000);
  if (!isHeld(device)) return;
  unawaited(SystemControlFunc.rebootDevice());
  await sleep_promise(7000);
  try {
    await reconnect(device);
    await connectPhoneIfAway((await device.transport.getAppBdAddress?.()) ?? '');
  } catch (error) {
    logDebugError(error);
    if (!getConnectedDevice()) await ConnectionManagerFunc.disconnect();
  }
}

/** One transfer to one GAIA v2 device or bud, up to the version that it tells afterwards. */
export class FwUpdateExecutor {
  private status: FwUpdateExecutorStatus = IDLE;
  private progress = 0;
  private readonly watch = new UpgradeWatch<'progress' | 'answer'>();

  constructor(
    private readonly device: NkDevice,
    /** Hexadecimal. */
    private readonly targetVersion: string,
    private readonly listener: FwUpdateExecutorListener,
  ) {}

  hasEnded(): boolean {
    return this.status === ABORT || this.status === COMPLETE;
  }

  /** Returns once the transfer is started or refused. */
  async execute(filePath: string): Promise<void> {
    if (this.status !== IDLE) throw new Error('Invalid state: FwUpdateExecutor.execute');
    const { updateMode = false, rwcpMaxLength } = this.device.modelInfo.supportFeatures;
    await this.prepare().catch((error: unknown) => {
      logDebugError(error);
      this.fail();
    });
    // Refused, or cancelled while the file was checked.
    if (this.hasEnded()) return;
    this.watch.listen(
      registerUpdateProgressEventListener((info) => this.onProgress(info?.progress)),
      registerUpdateErrorEventListener((info) => unawaited(this.onFailed(info))),
      registerUpdateConfirmationEventListener((info) => unawaited(this.onConfirmation(info))),
      registerUpdateCompletenEventListener(() => unawaited(this.conclude())),
    );
    startFwUpdate({ filePath, useRwcp: isIOS(), rwcpMaxLength, keepUpdateMode: updateMode });
  }

  cancel(): void {
    logDebug('FwUpdateExecutor.cancel');
    this.watch.abort();
    this.setStatus(ABORT);
  }

  private async prepare(): Promise<void> {
    const { lowBatteryPercent = -Infinity, supportFeatures } = this.device.modelInfo;
    this.setStatus(PREPARE);
    this.listener.onPreparing();
    const isLow =
      (await BatteryInfoUtils.isLowBattery()) ||
      BatteryInfoFunc.getRefBatteryInfo().primaryLevel <= lowBatteryPercent;
    if (isLow) return this.fail(LOW_BATTERY_CODE);
    if (isIOS()) await setDataEndPointMode(this.device);
    if (supportFeatures.needStopMusicOnUpdate) await stopIfPlaying();
    this.setStatus(DATA_TRANSFER);
    await this.listener.onPrepared();
  }

  private setStatus(next: FwUpdateExecutorStatus): void {
    logDebug(
      `FwUpdateExecutor status ${FwUpdateExecutorStatus[this.status]} => ${FwUpdateExecutorStatus[next]}`,
    );
    this.status = next;
    if (this.hasEnded()) this.watch.end();
    else this.watch.clearTimers();
    this.watchProgress();
  }

  private fail(code?: number, message?: string): void {
    if (this.hasEnded()) return;
    this.setStatus(ABORT);
    this.listener.onError(code, message);
  }

  private onProgress(progress: number | undefined): void {
    if (typeof progress !== 'number') {
      logError('invalid data: _handleProgressEvent');
      return;
    }
    if (this.status !== DATA_TRANSFER) return;
    this.progress = progress;
    this.listener.onProgress(progress);
    this.watchProgress();
  }

  private watchProgress(): void {
    if (this.status !== DATA_TRANSFER) return;
    const warnIfAway = async () => {
      const isAway = await ConnectionManagerFunc.isDisconnected();
      if (isAway && this.status === DATA_TRANSFER) {
        this.listener.onProgressTimeout(this.progress);
      }
    };
    const giveUp = async () => {
      this.setStatus(ABORT);
      await this.watch.abortAndSettle();
      this.listener.onError();
    };
    if (this.progress < 99) this.watch.arm('progress', QUIET_MS, () => unawaited(warnIfAway()));
    else this.watch.arm('progress', LAST_PERCENT_MS, () => unawaited(giveUp()));
  }

  private async onConfirmation(info: GaiaV2UpgradeEvents['upgradeConfirmation']): Promise<void> {
    if (!info) return logError('invalid data: _handleConfirmEvent');
    const { confirmationType: type } = info;
    if (type === ConfirmationType.TRANSFER_COMPLETE) {
      this.setStatus(REBOOT);
      const accept = this.listener.onRebootCfm();
      await sleep_promise(BEFORE_REBOOT_MS);
      if (this.status === REBOOT) this.answer(type, accept);
    } else if (type === ConfirmationType.IN_PROGRESS && this.status === COMMIT) {
      await this.watch.refuseRepetition();
      await this.conclude();
    } else if (type === ConfirmationType.IN_PROGRESS) {
      this.setStatus(IN_PROGRESS);
      this.answer(type, this.listener.onInProgressCfm());
    } else if (type === ConfirmationType.COMMIT) {
      this.setStatus(COMMIT);
      this.answer(type, this.listener.onCommitCfm());
    } else if (this.status === DATA_TRANSFER) sendUpdateConfirmation(type, true);
    else this.answer(type, true);
  }

  /** These phases offer no Cancel, so that each answer is followed by a time-out. */
  private answer(type: ConfirmationType, accept: boolean): void {
    sendUpdateConfirmation(type, accept);
    this.watch.arm('answer', ANSWER_MS, () => {
      logDebug(`${this.status === REBOOT ? 'commitTimer' : 'completeTimer'} timeout`);
      unawaited(this.watch.abortAndSettle().then(() => this.conclude()));
    });
  }

  /** Whatever the update module says: its error may be no more than a link that was lost at the end. */
  private async conclude(info?: GaiaV2UpgradeEvents['upgradeFailed']): Promise<void> {
    const { device, targetVersion } = this;
    this.setStatus(CHECK);
    this.watch.end();
    await BatteryInfoFunc.query().catch(logDebugError);
    const outcome = await outcomeOf(device, Number.parseInt(targetVersion, 16));
    if (outcome === 'old') return this.fail(info?.errorCode, info?.errorMessage);
    if (outcome === 'unknown') {
      this.setStatus(ABORT);
      return this.listener.onUnreachable();
    }
    this.setStatus(COMPLETE);
    const update = { device, latestFwInfo: { versionString: targetVersion } };
    logUpdateEvent('FwUpdateComplete', update, { prevFwVersion: versionText(), ...buildNumber() });
    if (device.modelType === DeviceModelType.NKP_NEK1) await restartNek1(device);
    this.listener.onComplete();
  }

  private async onFailed(info: GaiaV2UpgradeEvents['upgradeFailed']): Promise<void> {
    if (!info) logError('invalid data: _handleErrorEvent');
    if (SINCE_RESTART.includes(this.status)) return this.conclude(info);
    this.setStatus(ABORT);
    await sleep_promise(AFTER_ERROR_MS);
    this.listener.onError(info?.errorCode, info?.errorMessage);
  }
}

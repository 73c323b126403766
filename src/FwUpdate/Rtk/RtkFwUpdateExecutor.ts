import { nativePath } from '../../Logics/AppService/fileUtils';
import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { saveDeviceAppSetting } from '../../Logics/ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { BatteryInfoFunc } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { GfpsModelIdFunc } from '../../Logics/DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { stopIfPlaying } from '../../Logics/DeviceSettings/MediaControl/stopIfPlaying';
import { SystemControlFunc } from '../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { VpIdFunc } from '../../Logics/DeviceSettings/VpId/VpIdFunc';
import { DeviceModelType } from '../../Models/ProductIds';
import type { RtkWorkMode } from '../../Native/modules/DfuModules';
import { nativeEvents, nativeModule } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { int2Hex } from '../../Utils/Converters';
import { logDebug, logDebugError, logDebugYellowBox } from '../../Utils/log';
import { toTenths } from '../dialogs/FwUpdateProgressDialog';
import {
  disconnectOtherSource,
  isSecondaryConnected,
  reconnect,
  unawaited,
} from '../run/commonSteps';
import { type Outcome, outcomeOf } from '../run/outcome';
import { TransferWatch } from '../run/TransferWatch';
import { AUDIO_LINK_MS, dofwUpdatePostPropcess, RESTART_MS } from './postUpdateRepairs';

export const RTK_LOW_BATTERY_CODE = 0x010d;
export const RTK_ROLE_SWAP_FAILED_CODE = 0x011b;
const WATCHDOG_CODE = 0xffff;

const WATCHDOG_MS = 30000;
const SETTLE_MS = 3000;
const RECONNECT_MS = 12000;
const DEFAULT_LOW_BATTERY_PERCENT = 30;
/** A device may miss the command, or refuse it while it is busy. */
const RESTARTS = 3;

const dfu = () => nativeModule('RtkDfuModule');

export interface RtkError {
  code?: number;
  message?: string;
}

/** What the device is to run afterwards. */
export interface RtkTarget {
  /** 0: any. */
  version: number;
  voicePrompts?: string | undefined;
}

export interface RtkFwUpdateExecutorListener {
  onPreparing(): void;
  /** Rejects when the transfer must not start after all. */
  onPrepared(): Promise<void>;
  onProgress(percent: number): void;
  onReboot(): void;
  onComplete(): void;
  /** The command link is brought back between these two. A refusal has only the second. */
  onErrorStart(error: RtkError): void;
  onErrorEnd(error: RtkError): void;
  /** After its restart, the device cannot be asked for its version. */
  onUnreachable(): void;
}

/** The ids of devices that restart with new firmware, also after a run that was left to itself. */
const restarting = new Set<string>();

/** The module is done before the device restarts, and its word says nothing of how that goes. */
async function outcomeOfRestart(device: NkDevice, target: RtkTarget): Promise<Outcome> {
  const outcome = await outcomeOf(device, target.version);
  if (outcome !== 'updated' || target.voicePrompts === undefined) return outcome;
  try {
    await VpIdFunc.query();
  } catch {
    return 'unknown';
  }
  return VpIdFunc.getRefVpId() === target.voicePrompts ? 'updated' : 'old';
}

/** One transfer through the update module of RTK. It ends once: complete, failed or cancelled. */
export class RtkFwUpdateExecutor {
  hasEnded = false;

  private readonly watch = new TransferWatch<'progress'>();
  private readonly prevVersion = FirmwareVersionFunc.getRefPrimary();
  private isCompletePrimaryTransfer = false;

  constructor(
    private readonly device: NkDevice,
    private readonly target: RtkTarget,
    private readonly listener: RtkFwUpdateExecutorListener,
  ) {}

  /** Returns once the transfer is asked for or refused; fails when the device does not answer. */
  async execute(filePath: string, mode: RtkWorkMode): Promise<void> {
    this.listener.onPreparing();
    const refusal = await this.prepare().catch((error: unknown) => {
      // After a Cancel it is the reconnection that took the answer away.
      if (!this.hasEnded) throw error;
    });
    if (this.hasEnded) return;
    if (refusal) {
      this.end();
      return this.listener.onErrorEnd(refusal);
    }
    const { addListener } = nativeEvents('RtkDfuModule');
    this.watch.listen(
      addListener('rtkOtaProgress', ({ progress }) => this.onProgress(progress)),
      addListener('rtkOtaPreparingSecondBud', () => this.onSecondBud()),
      addListener('rtkOtaPendingReboot', () => unawaited(this.complete(true))),
      addListener('rtkOtaComplete', () => unawaited(this.complete(false))),
      addListener('rtkOtaError', ({ errorCode }) => unawaited(this.fail(errorCode))),
    );
    const targetAddr = this.device.connectionId;
    dfu()
      .startOta({
        filePath: nativePath(filePath),
        targetAddr,
        versionCheckEnabled: false,
        mode,
        vpId: 0,
      })
      .catch((error: unknown) => {
        logDebugError(error);
        unawaited(this.fail());
      });
  }

  async cancel(): Promise<void> {
    this.end();
    dfu().abortOta();
    await sleep_promise(SETTLE_MS);
    await reconnect(this.device, { connectTimeout: RECONNECT_MS }).catch(logDebugError);
  }

  /** Gives the reason why the device cannot be updated now, if there is one. */
  private async prepare(): Promise<RtkError | undefined> {
    const { modelInfo, modelType } = this.device;
    const { isTw, lowBatteryPercent = DEFAULT_LOW_BATTERY_PERCENT, supportFeatures } = modelInfo;
    if (isTw && !(await isSecondaryConnected())) return { code: RTK_ROLE_SWAP_FAILED_CODE };
    await BatteryInfoFunc.query();
    if (BatteryInfoFunc.getRefBatteryInfo().primaryLevel <= lowBatteryPercent) {
      return { code: RTK_LOW_BATTERY_CODE };
    }
    if (!(await this.openDfuLink())) return {};
    if (supportFeatures.fwUpdateCancelMultipoint && (await disconnectOtherSource())) {
      await sleep_promise(SETTLE_MS);
    }
    logDebug(`active bank: ${await dfu().getActiveBank()}`);
    if (this.hasEnded) return undefined;
    if (modelType === DeviceModelType.NKP_CUB2) {
      await saveDeviceAppSetting('cub2GfpsModelId', GfpsModelIdFunc.getRefGfpsModelId());
    }
    if (supportFeatures.needStopMusicOnUpdate) unawaited(stopIfPlaying());
    return this.listener.onPrepared().then(
      () => undefined,
      (error: unknown) => {
        logDebugError(error);
        return {};
      },
    );
  }

  private async openDfuLink(): Promise<boolean> {
    if (await dfu().isConnected()) return true;
    try {
      await this.device.transport.connectDfu?.();
      return true;
    } catch (error) {
      logDebugYellowBox('Failed to connect to DFU', error);
      return false;
    }
  }

  private onProgress(progress: number): void {
    const ofPair = toTenths(progress / 2 + (this.isCompletePrimaryTransfer ? 50 : 0));
    this.listener.onProgress(this.device.modelInfo.isTw ? ofPair : Math.round(progress));
    this.watch.arm('progress', WATCHDOG_MS, () => {
      dfu().abortOta();
      unawaited(this.fail(WATCHDOG_CODE));
    });
  }

  private onSecondBud(): void {
    this.isCompletePrimaryTransfer = true;
    this.listener.onProgress(50);
  }

  private end(): void {
    this.hasEnded = true;
    this.watch.end();
  }

  private async complete(isRebootPending: boolean): Promise<void> {
    const { device, listener } = this;
    const isAsked =
      isRebootPending && (device.modelInfo.supportFeatures.fwUpdateRtkIosRboot ?? false);
    this.end();
    listener.onReboot();
    restarting.add(device.deviceId);
    let outcome = await this.restart(isAsked);
    for (let restarts = 1; isAsked && outcome === 'old' && restarts < RESTARTS; restarts += 1) {
      outcome = await this.restart(isAsked);
    }
    restarting.delete(device.deviceId);
    await this.tell(outcome, {});
  }

  private async tell(outcome: Outcome, error: RtkError): Promise<void> {
    const { device, listener } = this;
    if (outcome === 'unknown') return listener.onUnreachable();
    if (outcome === 'old') {
      listener.onErrorStart(error);
      return listener.onErrorEnd(error);
    }
    if (isHeld(device)) await dofwUpdatePostPropcess(device, this.prevVersion);
    listener.onComplete();
  }

  /** `isAsked`: the device waits for the command. */
  private async restart(isAsked: boolean): Promise<Outcome> {
    const { device } = this;
    if (isAsked) {
      await reconnect(device, { skipSync: true }).catch(logDebugError);
      if (isHeld(device)) unawaited(SystemControlFunc.rebootDevice());
    }
    await sleep_promise(RESTART_MS);
    await reconnect(device).catch(logDebugError);
    // The audio link may come up for a moment and drop again.
    await ConnectionManagerFunc.waitForA2dpConnection(AUDIO_LINK_MS).catch(logDebugError);
    await ConnectionManagerFunc.waitForA2dpConnection(AUDIO_LINK_MS).catch(logDebugError);
    return outcomeOfRestart(device, this.target);
  }

  private async fail(code?: number): Promise<void> {
    if (this.hasEnded) return;
    this.end();
    const error = code === undefined ? {} : { code, message: `Error code: ${int2Hex(code)}` };
    if (restarting.has(this.device.deviceId)) {
      // It was the restart after an earlier run that took the link away, and the firmware is the same.
      this.listener.onReboot();
      return this.tell(await this.restart(false), error);
    }
    this.listener.onErrorStart(error);
    const options = { connectTimeout: RECONNECT_MS, noNeedIfConnected: true };
    await reconnect(this.device, options).catch(logDebugError);
    this.listener.onErrorEnd(error);
  }
}

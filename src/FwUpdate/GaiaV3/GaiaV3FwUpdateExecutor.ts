import { nativePath } from '../../Logics/AppService/fileUtils';
import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { BudsInfoFunc } from '../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { MultipointUtils } from '../../Logics/DeviceSettings/Multipoint/MultipointUtils';
import { DeviceModelType } from '../../Models/ProductIds';
import type { GaiaV3EndType, GaiaV3UpdateState } from '../../Native/modules/DfuModules';
import { nativeEvents, nativeModule } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid, isIOS } from '../../Utils/Platform';
import { toTenths } from '../dialogs/FwUpdateProgressDialog';
import {
  disconnectOtherSource,
  isEitherBatteryLow,
  isSecondaryConnected,
  reconnect,
  reconnectOrDisconnect,
  unawaited,
} from '../run/commonSteps';
import { OLD_VERSION, outcomeOf } from '../run/outcome';
import { TransferWatch } from '../run/TransferWatch';

export const ERROR_NO_SECONDARY = 112;
export const ERROR_LOW_BATTERY = 113;

const FIRST_PROGRESS_MS = 40000;
const VALIDATION_MS = 180000;
const REBOOT_MS = 80000;
const ABORTING_MS = 30000;
const ORB8_RESTART_MS = 10000;

const UPLOAD_IN_REBOOT = 'Invalid state: UPLOAD';

const dfu = () => nativeModule('GaiaV3DfuModule');

export interface GaiaV3FwUpdateExecutorListener {
  onPreparing(): void;
  /** Rejects when the transfer must not start after all. */
  onPrepared(): Promise<void>;
  onProgress(progress: number): void;
  onReconnecting(progress: number): void;
  onValidation(): void;
  onReboot(): void;
  /** The run goes on until the module has aborted it. */
  onError(message: string): void;
  // One of these ends the run
  onComplete(): void;
  onAbortedByCancel(): void;
  onAbortedByError(error: string | number): void;
  /** After its restart, the device cannot be asked for its version. */
  onUnreachable(): void;
}

/** One transfer through the update module of GAIA v3, up to the version that the device tells after it. */
export class GaiaV3FwUpdateExecutor {
  private readonly watch = new TransferWatch<
    'firstProgress' | 'validation' | 'reboot' | 'aborting'
  >();
  private prevProgress = 0;
  private errorMessage: string | undefined;
  private isTranferring = false;
  private mayHaveRestarted = false;
  private didComplete = false;

  constructor(
    private readonly device: NkDevice,
    private readonly latestVersion: number,
    private readonly listener: GaiaV3FwUpdateExecutorListener,
  ) {}

  /** Returns once the transfer is started or refused. */
  async execute(filePath: string): Promise<void> {
    const { device, listener, watch } = this;
    listener.onPreparing();
    try {
      if (!(await isSecondaryConnected())) return listener.onAbortedByError(ERROR_NO_SECONDARY);
      if (await isEitherBatteryLow(device)) return listener.onAbortedByError(ERROR_LOW_BATTERY);
      await listener.onPrepared();
    } catch (error) {
      logDebugError(error);
      return this.endAborted('Failed to preparing.');
    }
    const { addListener } = nativeEvents('GaiaV3DfuModule');
    watch.listen(
      addListener('UPLOAD_PROGRESS', ({ progress }) => this.onProgress(progress)),
      addListener('STATE', ({ state }) => this.onState(state)),
      addListener('CONFIRMATION', ({ confirmation }) => logDebug(`confirmation: ${confirmation}`)),
      addListener('ERROR', ({ message }) => this.onError(message)),
      this.listenForEnd(),
    );
    dfu().initialize();
    dfu().startUpgrade(nativePath(filePath), 31);
    this.awaitProgress();
  }

  /** From here on only the end is heard: some modules report the abort as an error. */
  cancel(): void {
    if (this.didComplete) return;
    this.watch.end();
    this.watch.listen(this.listenForEnd());
    dfu().abortUpgrade();
    this.awaitAbort();
  }

  private readonly listenForEnd = () =>
    nativeEvents('GaiaV3DfuModule').addListener('END', ({ type }) => this.onEnd(type));

  private awaitProgress(): void {
    this.watch.arm('firstProgress', FIRST_PROGRESS_MS, () => this.abort('preparing timeout error'));
  }

  private onProgress(progress: number): void {
    const isFirst = this.watch.isArmed('firstProgress');
    if (isFirst) this.isTranferring = true;
    this.watch.clear('firstProgress');
    if (isIOS() && this.watch.isArmed('reboot')) this.abort(UPLOAD_IN_REBOOT);
    else if (toTenths(progress) !== 0) {
      this.prevProgress = toTenths(progress);
      this.listener.onProgress(this.prevProgress);
    } else if (isFirst) {
      // Nothing is drawn for 0, so that the view without Cancel stays.
      this.awaitProgress();
    }
  }

  private onState(state: GaiaV3UpdateState): void {
    const { watch, listener } = this;
    logDebug(`GaiaV3 update state: ${state}`);
    // An update that is taken up again may begin with its last phase.
    if (state === 'VERIFICATION' && watch.isArmed('firstProgress')) this.awaitValidation();
    if (['VALIDATION', 'REBOOT', 'VERIFICATION'].includes(state)) watch.clear('firstProgress');
    if (state === 'UPLOAD' && isAndroid() && watch.isArmed('reboot')) this.abort(UPLOAD_IN_REBOOT);
    if (state === 'VALIDATION') unawaited(this.onValidation());
    if (state === 'REBOOT') this.onReboot();
    if (state === 'RECONNECTING' && this.isTranferring) listener.onReconnecting(this.prevProgress);
  }

  private async onValidation(): Promise<void> {
    const { device, watch } = this;
    this.isTranferring = false;
    if (device.modelType === DeviceModelType.NKP_LUN6) {
      // Without an answer the last known state counts: the phase must get its time-out in any case.
      await BudsInfoFunc.querySecondaryState().catch(logDebugError);
      if (this.didComplete || watch.isArmed('reboot')) return;
      if (!BudsInfoFunc.getRefIsSecondaryConnected()) {
        return this.abort('Secondary is not connected.');
      }
      if (MultipointUtils.isSupportManagement(device)) unawaited(disconnectOtherSource());
    }
    this.awaitValidation();
  }

  private awaitValidation(): void {
    if (this.watch.isArmed('validation')) return;
    this.watch.arm('validation', VALIDATION_MS, () => this.abort('Validation timeout error'));
    this.listener.onValidation();
  }

  private onReboot(): void {
    this.isTranferring = false;
    this.mayHaveRestarted = true;
    this.watch.clear('validation');
    if (this.watch.isArmed('reboot')) return;
    this.watch.arm('reboot', REBOOT_MS, () => this.abort('Reboot timeout error'));
    this.listener.onReboot();
  }

  private onError(message: string): void {
    this.listener.onError(message);
    this.errorMessage = message;
    this.awaitAbort();
  }

  private abort(message: string): void {
    this.onError(message);
    dfu().abortUpgrade();
  }

  private awaitAbort(): void {
    this.watch.arm('aborting', ABORTING_MS, () => this.onEnd('ABORTED'));
  }

  private onEnd(type: GaiaV3EndType): void {
    if (type === 'COMPLETE') unawaited(this.endComplete());
    if (type === 'ABORTED') unawaited(this.endAborted());
  }

  /** From here on no event and no time-out has any effect. */
  private end(): void {
    this.didComplete = true;
    this.watch.end();
  }

  private async endComplete(): Promise<void> {
    this.end();
    dfu().dispose();
    await this.orb8PostProcess().catch(logDebugError);
    await this.conclude(OLD_VERSION);
  }

  private async endAborted(error = this.errorMessage): Promise<void> {
    this.end();
    if (error !== undefined && this.mayHaveRestarted) await this.conclude(error);
    else {
      await reconnectOrDisconnect(this.device);
      if (error === undefined) this.listener.onAbortedByCancel();
      else this.listener.onAbortedByError(error);
    }
    dfu().dispose();
  }

  /** Whatever the module says, which may have lost the device only at the very end. */
  private async conclude(error: string): Promise<void> {
    const { device, listener, latestVersion } = this;
    await reconnect(device).catch(logDebugError);
    const outcome = await outcomeOf(device, latestVersion);
    if (outcome === 'updated') listener.onComplete();
    else if (outcome === 'old') listener.onAbortedByError(error);
    else listener.onUnreachable();
  }

  /** ORB8 restarts once more after the module is done with it. */
  private async orb8PostProcess(): Promise<void> {
    const { device } = this;
    if (device.modelType !== DeviceModelType.NKP_ORB8 || !isHeld(device)) return;
    if (isAndroid()) await ConnectionManagerFunc.waitForDisconnection(ORB8_RESTART_MS);
    device.transport.disconnect();
    if (isAndroid()) await ConnectionManagerFunc.waitForA2dpConnection(ORB8_RESTART_MS);
    else await sleep_promise(ORB8_RESTART_MS);
  }
}

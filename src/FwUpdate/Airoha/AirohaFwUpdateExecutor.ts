import { nativePath } from '../../Logics/AppService/fileUtils';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { stopIfPlaying } from '../../Logics/DeviceSettings/MediaControl/stopIfPlaying';
import type { AirohaUpdateState } from '../../Native/modules/DfuModules';
import { nativeEvents, nativeModule } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { isEitherBatteryLow, isSecondaryConnected, reconnect, unawaited } from '../run/commonSteps';
import { OLD_VERSION, outcomeOf } from '../run/outcome';
import { TransferWatch } from '../run/TransferWatch';

/** The module's own words for the same troubles. */
export const ERROR_NO_SECONDARY = 'DEVICE_CANCELLED_PARTNER_LOSS';
export const ERROR_LOW_BATTERY = 'BATTERY_LOW';

const START_MS = 300000;
const RESTART_MS = 300000;

const dfu = () => nativeModule('AirohaDfuModule');

export interface AirohaFwUpdateExecutorListener {
  onPreparing(): void;
  /** Rejects when the transfer must not start after all. */
  onPrepared(): Promise<void>;
  onProgress(progress: number): void;
  onReboot(): void;
  onComplete(): void;
  /** May come more than once. */
  onError(message: string): void;
  /** After its restart, the device cannot be asked for its version. */
  onUnreachable(): void;
}

/** One transfer through the update module of Airoha, up to the version that the device tells after it. */
export class AirohaFwUpdateExecutor {
  private readonly watch = new TransferWatch<'start' | 'restart'>();
  private mayHaveRestarted = false;

  constructor(
    private readonly device: NkDevice,
    private readonly latestVersion: number,
    private readonly listener: AirohaFwUpdateExecutorListener,
  ) {}

  /** Returns once the transfer is started or refused; fails when the device does not answer. */
  async execute(filePath: string): Promise<void> {
    const { listener, watch } = this;
    listener.onPreparing();
    if (!(await isSecondaryConnected())) return listener.onError(ERROR_NO_SECONDARY);
    if (await isEitherBatteryLow(this.device)) return listener.onError(ERROR_LOW_BATTERY);
    unawaited(stopIfPlaying());
    try {
      await listener.onPrepared();
    } catch (error) {
      return listener.onError(String(error));
    }
    const { addListener } = nativeEvents('AirohaDfuModule');
    watch.listen(
      addListener('UPLOAD_PROGRESS', ({ progress }) => this.onProgress(progress)),
      addListener('STATE', ({ state }) => this.onState(state)),
      addListener('ERROR', ({ message }) => this.fail(message)),
    );
    dfu().startUpgrade(nativePath(filePath));
    watch.arm('start', START_MS, () => this.giveUp('startUpgrade timeout'));
  }

  cancel(): void {
    this.dispose();
    dfu().abortUpgrade();
  }

  /** Otherwise its time-out would abort the next run, and it would answer that run's events. */
  dispose(): void {
    this.watch.end();
  }

  private giveUp(message: string): void {
    dfu().abortUpgrade();
    this.fail(message);
    this.dispose();
  }

  /** After the restart, the module may have lost a device that is updated all the same. */
  private fail(message: string): void {
    if (this.mayHaveRestarted) unawaited(this.conclude(message));
    else this.listener.onError(message);
  }

  private async conclude(error: string): Promise<void> {
    const { device, listener, latestVersion } = this;
    this.dispose();
    await reconnect(device).catch(logDebugError);
    const outcome = await outcomeOf(device, latestVersion);
    if (outcome === 'updated') listener.onComplete();
    else if (outcome === 'old') listener.onError(error);
    else listener.onUnreachable();
  }

  /** The view of the restart offers no Cancel. */
  private awaitRestart(): void {
    this.watch.arm('restart', RESTART_MS, () => this.giveUp('commitUpgrade timeout'));
  }

  private onProgress(progress: number): void {
    // A device that takes more data after its restart is still at work.
    if (this.watch.isArmed('restart')) this.awaitRestart();
    else this.listener.onProgress(progress);
  }

  private onState(state: AirohaUpdateState): void {
    logDebug(`Airoha update state: ${state}`);
    switch (state) {
      case 'STATUS_STARTED':
        // The time-out gives way to a view with Cancel, since the first progress may never come.
        if (this.watch.isArmed('start')) this.listener.onProgress(0);
        this.watch.clear('start');
        break;
      case 'STATUS_REBOOT':
      case 'STATUS_AUTO_REBOOT':
        this.mayHaveRestarted = true;
        this.listener.onReboot();
        dfu().commitUpgrade();
        this.awaitRestart();
        break;
      case 'STATUS_SUCCEED':
        unawaited(this.conclude(OLD_VERSION));
        break;
      case 'STATUS_FAILED':
      case 'STATUS_CANCELED':
        this.fail(state);
        this.dispose();
        break;
    }
  }
}

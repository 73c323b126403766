import { MediaControlFunc } from '../../Logics/DeviceSettings/MediaControl/MediaControlFunc';
import type { NkDevice } from '../../Models/NkDevice';
import type { AirohaUpdateState } from '../../Native/modules/DfuModules';
import { nativeEvents, nativeModule } from '../../Native/phone';
import { logDebug } from '../../Utils/log';
import { isMusicActive } from '../../Utils/Platform';
import {
  isEitherBatteryLow,
  isSecondaryConnected,
  reconnectOrDisconnect,
  unawaited,
} from '../run/commonSteps';
import { TransferWatch } from '../run/TransferWatch';

/** The module's own words for the same troubles. */
export const ERROR_NO_SECONDARY = 'DEVICE_CANCELLED_PARTNER_LOSS';
export const ERROR_LOW_BATTERY = 'BATTERY_LOW';

const START_MS = 300000;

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
}

/** One transfer through the update module of Airoha. */
export class AirohaFwUpdateExecutor {
  private readonly watch = new TransferWatch<'start'>();

  constructor(
    private readonly device: NkDevice,
    private readonly listener: AirohaFwUpdateExecutorListener,
  ) {}

  /** Returns once the transfer is started or refused; fails when the device does not answer. */
  async execute(filePath: string): Promise<void> {
    const { listener, watch } = this;
    listener.onPreparing();
    if (!(await isSecondaryConnected())) return listener.onError(ERROR_NO_SECONDARY);
    if (await isEitherBatteryLow(this.device)) return listener.onError(ERROR_LOW_BATTERY);
    if (await isMusicActive()) unawaited(MediaControlFunc.pause());
    try {
      await listener.onPrepared();
    } catch (error) {
      return listener.onError(String(error));
    }
    const { addListener } = nativeEvents('AirohaDfuModule');
    watch.listen(
      addListener('UPLOAD_PROGRESS', ({ progress }) => listener.onProgress(progress)),
      addListener('STATE', ({ state }) => this.onState(state)),
      addListener('ERROR', ({ message }) => listener.onError(message)),
    );
    dfu().startUpgrade(filePath);
    watch.arm('start', START_MS, () => {
      listener.onError('startUpgrade timeout');
      this.cancel();
    });
  }

  cancel(): void {
    dfu().abortUpgrade();
    this.dispose();
  }

  /** Otherwise its time-out would abort the next run, and it would answer that run's events. */
  dispose(): void {
    this.watch.end();
  }

  private onState(state: AirohaUpdateState): void {
    logDebug(`Airoha update state: ${state}`);
    switch (state) {
      case 'STATUS_STARTED':
        this.watch.clear('start');
        break;
      case 'STATUS_REBOOT':
      case 'STATUS_AUTO_REBOOT':
        this.listener.onReboot();
        dfu().commitUpgrade();
        break;
      case 'STATUS_SUCCEED':
        this.dispose();
        unawaited(reconnectOrDisconnect(this.device).then(() => this.listener.onComplete()));
        break;
      case 'STATUS_FAILED':
      case 'STATUS_CANCELED':
        this.dispose();
        this.listener.onError(state);
        break;
    }
  }
}

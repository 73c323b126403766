import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { BatteryInfoUtils } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { stopIfPlaying } from '../../Logics/DeviceSettings/MediaControl/stopIfPlaying';
import { DeviceModelType } from '../../Models/ProductIds';
import { BootMode } from '../../Models/UpdateTypes';
import { DEFALUT_COMMAND_TIMEOUT_MS, DeviceDisconnectedEvent } from '../../Utils/Constants';
import { byte2Uint16 } from '../../Utils/Converters';
import { eventBus } from '../../Utils/events';
import { logDebug, logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { texts } from '../dialogs/updateMessages';
import {
  ConfirmationType,
  LOW_BATTERY_CODE,
  ResumePoint,
  registerUpdateCompletenEventListener,
  registerUpdateConfirmationEventListener,
  registerUpdateErrorEventListener,
  registerUpdateProgressEventListener,
  sendUpdateConfirmation,
  startFwUpdate,
} from '../GaiaV2/GaiaV2UpgradeBridge';
import { UpgradeWatch } from '../GaiaV2/UpgradeWatch';
import { unawaited } from '../run/commonSteps';
import type { FwUpdateSequenceParams } from '../run/FwUpdateSequence';
import { BlockingQueue } from './BlockingQueue';
import { storeSuccessCheck } from './successCheck';
import type { UpgradeDialogView } from './UpgradeDialogView';
import { UpgradeSteps } from './UpgradeSteps';
import { v1Texts } from './v1Messages';

type UpdateEvent =
  | { type: 'TRANSFER_PROGRESS'; progress: number }
  | { type: 'FAILED'; errorCode: number | undefined; errorMessage: string }
  | { type: 'CONFIRMATION'; confirmationType: ConfirmationType }
  | { type: 'BT_DISCONNECTED' | 'CANCELED' | 'UPDATE_COMPLETE' | 'CONFIRM_TIMEOUT' | 'STALLED' };

const LAST_PERCENT_MS = 30000;
const ANSWER_MS = 90000;
const FIRMWARE_KEY = 25;
const PHASES = [
  ConfirmationType.TRANSFER_COMPLETE,
  ConfirmationType.IN_PROGRESS,
  ConfirmationType.COMMIT,
];

/** An STV1 whose key is set restarts by itself; an older one needs its buttons held. */
async function isUpdatedFirmWare({ transport }: NkDevice): Promise<boolean> {
  const reply = (await transport.retrievePsKey?.(FIRMWARE_KEY).catch(logDebugError)) ?? [];
  if (reply.length < 13) return false;
  return (
    byte2Uint16(reply[1], reply[2]) === FIRMWARE_KEY && byte2Uint16(reply[11], reply[12]) === 1
  );
}

/** Answers whether the faster way of transfer can be used. */
async function setDataEndPointMode({ transport }: NkDevice): Promise<boolean> {
  if (!isIOS()) return false;
  try {
    await transport.setDataEndPointMode?.(1);
    return true;
  } catch (error) {
    logDebug(`Failed to setDataEndPointMode: ${error}`);
    return false;
  }
}

/**
 * Handles the events of one upgrade strictly one after the other, dialogs and their answers included. The
 * first that ends the run is the last: what comes behind it is only an echo.
 */
export class UpgradeLoop {
  private readonly queue = new BlockingQueue<UpdateEvent>();
  private readonly watch = new UpgradeWatch<'progress' | 'commit' | 'complete'>();
  private readonly steps: UpgradeSteps;
  private resumePoint = ResumePoint.DATA_TRANSFER;
  private progress = 0;
  private isDataTransferring = false;
  private isDisconnected = false;
  private needsRestartNote = false;

  constructor(
    private readonly params: FwUpdateSequenceParams,
    private readonly view: UpgradeDialogView,
  ) {
    this.steps = new UpgradeSteps(params, view);
  }

  /** `checkTransfer` rejects when the file must not go to the device after all. */
  async run(checkTransfer: () => Promise<void>): Promise<boolean> {
    try {
      await this.startUpdate(checkTransfer);
      while (!this.queue.isClosed) {
        const event = await this.queue.take();
        const isUpdated = event && (await this.handle(event));
        if (isUpdated !== undefined) return isUpdated;
      }
      return false;
    } finally {
      this.end();
      await this.steps.listenToDeviceAgain().catch(logDebugError);
    }
  }

  end(): void {
    this.isDataTransferring = false;
    this.queue.close();
    this.watch.end();
  }

  private async startUpdate(checkTransfer: () => Promise<void>): Promise<void> {
    const { device, filePath, latestFwInfo } = this.params;
    const {
      updateMode = false,
      rwcpMaxLength,
      needStopMusicOnUpdate,
    } = device.modelInfo.supportFeatures;
    this.showProgress(v1Texts.MESSAGE_PREPARING);
    if (device.modelType === DeviceModelType.NKP_STV1 && isIOS()) {
      this.needsRestartNote = !(await isUpdatedFirmWare(device));
    }
    if (updateMode) await this.steps.changeMode(BootMode.UPDATE_MODE);
    const useRwcp = await setDataEndPointMode(device);
    if (needStopMusicOnUpdate) await stopIfPlaying();
    try {
      await checkTransfer();
    } catch (error) {
      // The device may be in its update mode by now, and the dialog tells the way out.
      if (!this.queue.isClosed) await this.steps.showError();
      throw error;
    }
    this.listen();
    startFwUpdate({ filePath, keepUpdateMode: updateMode, useRwcp, rwcpMaxLength });
    this.isDataTransferring = true;
    this.showProgress(v1Texts.MESSAGE_UPDATING);
    await storeSuccessCheck(device, latestFwInfo.versionString);
  }

  private listen(): void {
    const onLinkLost = () => this.queue.put({ type: 'BT_DISCONNECTED' });
    eventBus.on(DeviceDisconnectedEvent, onLinkLost);
    this.watch.listen(
      { remove: () => eventBus.off(DeviceDisconnectedEvent, onLinkLost) },
      registerUpdateProgressEventListener(({ progress } = {}) => {
        if (progress !== undefined) this.queue.put({ type: 'TRANSFER_PROGRESS', progress });
      }),
      registerUpdateErrorEventListener(({ errorCode, errorMessage } = {}) => {
        if (errorMessage !== undefined) this.queue.put({ type: 'FAILED', errorCode, errorMessage });
      }),
      registerUpdateConfirmationEventListener((info) => {
        if (info) this.queue.put({ type: 'CONFIRMATION', ...info });
      }),
      registerUpdateCompletenEventListener(() => this.queue.put({ type: 'UPDATE_COMPLETE' })),
    );
  }

  /** With Cancel while data is being transferred. */
  private showProgress(message: string): void {
    const { view } = this;
    view.setProgressMessage(message);
    view.setProgressCancelable(this.isDataTransferring);
    const watchCancel = async () => {
      if ((await view.showWithResult('UPDATE_PROGRESS')) || !this.isDataTransferring) return;
      logDebug('cancel button pressed');
      this.cancel();
    };
    unawaited(watchCancel());
  }

  private cancel(): void {
    this.watch.abort();
    this.queue.put({ type: 'CANCELED' });
  }

  /** Gives the result once the run has one. */
  private async handle(event: UpdateEvent): Promise<boolean | undefined> {
    const { steps, watch } = this;
    if (event.type !== 'TRANSFER_PROGRESS') logDebug(`handleUpdateEvent: ${event.type}`);
    switch (event.type) {
      case 'TRANSFER_PROGRESS':
        this.onProgress(event.progress);
        return undefined;
      case 'BT_DISCONNECTED':
        this.isDisconnected = true;
        this.watchProgress();
        return undefined;
      case 'CONFIRMATION':
        return this.onConfirmation(event.confirmationType);
      case 'UPDATE_COMPLETE':
        watch.end();
        return steps.conclude();
      case 'CONFIRM_TIMEOUT':
        await watch.abortAndSettle();
        return steps.conclude();
      case 'CANCELED':
        await steps.showCanceled();
        return false;
      case 'STALLED':
        await watch.abortAndSettle();
        if (await BatteryInfoUtils.isLowBattery()) await steps.showLowBattery();
        else await steps.showError();
        return false;
      case 'FAILED':
        watch.end();
        if (event.errorCode === LOW_BATTERY_CODE) await steps.showLowBattery();
        else if (this.resumePoint !== ResumePoint.DATA_TRANSFER)
          return steps.conclude(event.errorMessage);
        else await steps.showError(event.errorMessage);
        return false;
    }
  }

  private onProgress(progress: number): void {
    // 100 is kept for the completion.
    this.progress = Math.min(progress, 99);
    this.view.setProgressMessage(v1Texts.MESSAGE_UPDATING);
    this.view.setProgress(this.progress);
    this.watchProgress();
  }

  private watchProgress(): void {
    const { watch } = this;
    watch.clear('progress');
    if (!this.isDataTransferring) return;
    if (this.progress >= 99) {
      watch.arm('progress', LAST_PERCENT_MS, () => {
        logDebug('timeout progressTimer');
        if (this.isDataTransferring) this.queue.put({ type: 'STALLED' });
      });
    } else if (this.isDisconnected) {
      watch.arm('progress', DEFALUT_COMMAND_TIMEOUT_MS, () => {
        if (this.isDataTransferring) this.view.setProgressMessage(texts.MESSAGE_BT_WARN);
        this.isDisconnected = false;
      });
    }
  }

  private async onConfirmation(type: ConfirmationType): Promise<boolean | undefined> {
    const { watch } = this;
    if (!PHASES.includes(type)) {
      // A mere warning leaves the phase as it is, with its Cancel or its time-out.
      sendUpdateConfirmation(type, true);
      return undefined;
    }
    this.isDataTransferring = false;
    if (type === ConfirmationType.TRANSFER_COMPLETE) {
      await this.onTransferComplete();
      return undefined;
    }
    if (type === ConfirmationType.IN_PROGRESS && this.resumePoint === ResumePoint.COMMIT) {
      await watch.refuseRepetition();
      return this.steps.conclude();
    }
    watch.clear('commit');
    const isCommit = type === ConfirmationType.COMMIT;
    this.resumePoint = isCommit ? ResumePoint.COMMIT : ResumePoint.IN_PROGRESS;
    this.view.setProgress(99);
    this.showProgress(v1Texts.MESSAGE_UPDATING);
    if (!watch.isArmed('complete')) this.expectAnswer('complete');
    sendUpdateConfirmation(type, true);
    return undefined;
  }

  private async onTransferComplete(): Promise<void> {
    this.resumePoint = ResumePoint.DATA_TRANSFER;
    this.watch.clearTimers();
    const accept = !this.needsRestartNote || (await this.view.showWithResult('UPDATE_NOTE_STV1'));
    if (accept) {
      this.resumePoint = ResumePoint.TRANSFER_COMPLETE;
      this.view.setProgress(99);
      this.showProgress(v1Texts.MESSAGE_REBOOTING);
      this.expectAnswer('commit');
    }
    sendUpdateConfirmation(ConfirmationType.TRANSFER_COMPLETE, accept);
    if (!accept) this.cancel();
  }

  private expectAnswer(timer: 'commit' | 'complete'): void {
    this.watch.arm(timer, ANSWER_MS, () => {
      logDebug(`${timer}Timer timeout`);
      this.queue.put({ type: 'CONFIRM_TIMEOUT' });
    });
  }
}

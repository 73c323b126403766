import { hostOf } from '../../Components/Dialog/drawDialog';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { logDebugError } from '../../Utils/log';
import { showUnreachableDialog, showUpdateErrorNoReboot } from '../dialogs/failureDialogs';
import type { LatestFwInfo } from '../LatestFwInfo';
import { disconnectAndReleaseDialog, keepLit } from './commonSteps';
import { confirmModel } from './confirmModel';

export interface FwUpdateSequenceParams {
  device: NkDevice;
  /** The caller holds it, and releases it after the run unless the sequence has done so. */
  dialogId: number;
  latestFwInfo: LatestFwInfo;
  filePath: string;
  /** GAIA v2: where the secondary bud has a file of its own. */
  slaveFilePath?: string | undefined;
  /** Tests a file against its digest. Absent for a file without one, such as a developer's. */
  isIntact?: (filePath: string) => Promise<boolean>;
}

/**
 * One update over one protocol, with all its dialogs. The caller keeps the connection manager paused
 * meanwhile, so that the device may restart.
 */
export abstract class FwUpdateSequence<
  Params extends FwUpdateSequenceParams = FwUpdateSequenceParams,
> {
  protected isStopped = false;
  private resolve: ((isUpdated: boolean) => void) | undefined;

  constructor(protected readonly params: Params) {}

  /** True only when the device was updated. Fails when the device does not answer before its transfer. */
  abstract start(): Promise<boolean>;

  /** The same, where a failure gets the dialog that the sequence had no time for. */
  async run(): Promise<boolean> {
    const { dialogId } = this.params;
    try {
      hostOf(dialogId).outliveScreens(dialogId);
      return await this.start();
    } catch (error) {
      logDebugError(error);
      keepLit(false);
      await showUpdateErrorNoReboot(dialogId);
      return false;
    }
  }

  /** Ends the wait for a transfer with false, and keeps any other from starting; one that runs goes on. */
  stop(): void {
    this.isStopped = true;
    this.deliver(false);
  }

  /**
   * The last step before a file goes to an update module, which sends it to whatever device is linked
   * at that moment. Rejects when the file or the device is no longer the one that was meant.
   */
  async checkTransfer(target: NkDevice, filePath: string): Promise<void> {
    const { isIntact = async () => true } = this.params;
    await confirmModel(target);
    if (!(await isIntact(filePath))) throw new Error('The update file is damaged');
    if (this.isStopped) throw new Error('The update was stopped');
    if (getConnectedDevice()?.deviceId !== target.deviceId) throw new Error('The device is gone');
  }

  /** Starts a transfer and waits for the first result that is delivered. */
  protected async transfer(execute: () => Promise<void>): Promise<boolean> {
    if (this.isStopped) return false;
    // In a developer's stress test, the end of the transfer before has put it out.
    keepLit(true);
    const result = new Promise<boolean>((resolve) => {
      this.resolve = resolve;
    });
    return Promise.race([result, execute().then(() => result)]);
  }

  protected deliver(isUpdated: boolean): void {
    this.resolve?.(isUpdated);
    this.resolve = undefined;
  }

  /** Neither "complete" nor "failed" is sure to be true: the next connection reads the version. */
  protected async endUnreachable(): Promise<void> {
    const { device, dialogId } = this.params;
    await showUnreachableDialog(dialogId, device.modelInfo.isTw);
    await disconnectAndReleaseDialog(dialogId);
  }

  /** Delivers whatever becomes of the last steps: their dialog may be released from outside. */
  protected deliverAfter(isUpdated: boolean, lastSteps: () => Promise<unknown>): void {
    // The transfer of a stopped run may end in the middle of the next one's.
    if (!this.isStopped) keepLit(false);
    lastSteps()
      .finally(() => this.deliver(isUpdated))
      .catch(logDebugError);
  }
}

import { DeviceModelType } from '../../Models/ProductIds';
import { isIOS } from '../../Native/facts';
import { nativeModule } from '../../Native/phone';
import { eventBus } from '../../Utils/events';
import { latestRun } from '../../Utils/latestRun';
import { logDebug } from '../../Utils/log';
import type { CommandTransport, OperationTable } from '../CommandTransport';
import { offering, stub } from '../offering';
import { onEnding, onLinked, reset } from './commandTasks';
import { standardCommands } from './standardCommands';
import { userEq } from './userEq';
import { vendorCommands } from './vendorCommands';
import type { VendorEvents } from './vendorEvents';

const missing = stub('GaiaV2 Method not implemented.');
const missingLater = stub('Method not implemented.');

const stubs = {
  getLowLatencyMode: missing,
  setLowLatencyMode: missing,
  getFunctionKeySetting: missing,
  setFunctionKeySetting: missing,
  getTouchSensitivity: missing,
  setTouchSensitivity: missing,
  startNcOptimization: missing,
  getNcPersonalizationState: missing,
  startNcPersonalization: missing,
  resetNcPersonalization: missing,
  getQhtMode: missing,
  setQhtMode: missing,
  getQhtStreamingMode: missing,
  setQhtStreamingMode: missing,
  cancelNcPersonalization: missingLater,
  getCallPreset: missingLater,
  setCallPreset: missingLater,
  getLrInfo: missingLater,
  getSidetoneSetting: missingLater,
  setSidetoneSetting: missingLater,
  getCodecModeV2: missingLater,
  setCodecModeV2: missingLater,
} satisfies OperationTable;

const gaia = () => nativeModule('GaiaV2Module');

/** Devices that speak GAIA in version 2, most settings in commands of the maker's own. */
export class GaiaV2
  extends offering({ ...standardCommands, ...userEq, ...vendorCommands, ...stubs })
  implements CommandTransport
{
  private model: DeviceModelType | undefined;
  /** A connect that was given up must not go on. */
  private readonly attempts = latestRun();
  private readonly subscriptions = new Map<string, (event: unknown) => void>();

  connect(
    connectionId: string,
    done: (connected: boolean) => void,
    modelType: DeviceModelType,
  ): void {
    this.model = modelType;
    const isWanted = this.attempts.begin();
    const open = () => {
      if (!isWanted()) return done(false);
      gaia().connect(connectionId, (connected) => {
        if (connected) onLinked();
        done(connected);
      });
    };
    if (isIOS) gaia().initalize(open);
    else open();
  }

  async isConnected(connectionId: string): Promise<boolean> {
    const connected = await gaia().isConnected(connectionId);
    logDebug(`GaiaV2.isConnected: ${connected}`);
    return connected;
  }

  disconnect(): void {
    this.attempts.begin();
    onEnding();
    gaia().disconnect();
    reset();
  }

  dispose(): void {
    this.attempts.begin();
    this.removeSubscriptions();
    reset();
  }

  async waitForIosPairing(timeoutMs: number): Promise<void> {
    if (isIOS) await this.getApplicationVersion(timeoutMs);
  }

  // Notifications

  setOnSecondaryStateChanged = this.slot('gaiaV2SendSlaveState', (event) => [event.state]);
  setOnEarDetectionModeChanged = this.slot('gaiaV2SendEarDetectionMode', (event) => [event.mode]);
  setOnVolumeLevelChanged = this.slot('gaiaV2SendVolumeLevel', (event) => [event.level]);
  setOnPlayingMediaChanged = this.slot('gaiaV2SendPlayingMediaState', (event) => [
    event.trackChange,
    event.playStatus,
  ]);
  setOnPairedDeviceStateChanged = this.slot(
    'gaiaV2NotificationOfDeviceConnectionState',
    (event) => [event.address, event.state, event.profile],
  );
  setOnActiveDeviceChanged = this.slot('gaiaV2NotificationOfActiveDevice', (event) => [
    event.address,
  ]);
  setOnPairedDeviceRemoved = this.slot('gaiaV2NotificationOfRemovedPairedDevice', (event) => [
    event.address,
  ]);
  setOnCallStateChanged = this.slot('gaiaV2NotificationOfCallState', (event) => [event.state]);

  private readonly onAmbienceMode = this.slot('gaiaV2SendAmbienceMode', (event) => [event.mode]);
  private readonly onQuickHearThroughState = this.slot(
    'gaiaV2SendQuickHearThroughState',
    (event) => [event.state],
  );

  /** NKP_FLT3 knows quick hear-through as its only ambience mode. */
  setOnAmbienceModeChanged(callback: (mode: number) => void): void {
    if (this.model === DeviceModelType.NKP_FLT3) this.onQuickHearThroughState(callback);
    else this.onAmbienceMode(callback);
  }

  setOnQuickHearThroughStateChanged(callback: (state: number) => void): void {
    if (this.model !== DeviceModelType.NKP_FLT3) this.onQuickHearThroughState(callback);
  }

  /** A slot holds one callback and hears one event of the bus. */
  private slot<Name extends keyof VendorEvents, Values extends [unknown, ...unknown[]]>(
    name: Name,
    valuesOf: (event: VendorEvents[Name]) => Values,
  ) {
    return (callback: (...values: Values) => void): void =>
      this.setSubscription(name, (event) => callback(...valuesOf(event as VendorEvents[Name])));
  }

  private setSubscription(name: string, handler: (event: unknown) => void): void {
    const replaced = this.subscriptions.get(name);
    if (replaced) eventBus.off(name, replaced);
    this.subscriptions.set(name, handler);
    eventBus.on(name, handler);
  }

  private removeSubscriptions(): void {
    for (const [name, handler] of this.subscriptions) eventBus.off(name, handler);
    this.subscriptions.clear();
  }
}

import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import type { EqParameter } from '../../Models/EqParameter';
import { DeviceModelType } from '../../Models/ProductIds';
import type { AmbienceMode } from '../../Models/SoundTypes';
import type { RtkModuleEvents } from '../../Native/modules/RtkModule';
import { nativeEvents, nativeModule } from '../../Native/phone';
import type { Subscription } from '../../Native/Subscription';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { emitEvent } from '../../Utils/events';
import { latestRun } from '../../Utils/latestRun';
import { logDebug, logDebugError } from '../../Utils/log';
import type { BatteryInfo, CommandTransport } from '../CommandTransport';
import { NativeLink } from '../NativeLink';
import { tellOutcome } from '../nativeCall';
import { offering } from '../offering';
import { converted } from './converted';
import { versionOfPackedParts, versionOfParts } from './firmwareVersion';
import { toAmbienceMode, toListening } from './listeningMode';
import { forgetUnanswered, limited, timed } from './nativeCall';
import { passedOn } from './passedOn';
import { fromDevice, toDevice } from './qFactors';
import { stubs } from './stubs';

const rtk = () => nativeModule('RtkModule');
const dfu = () => nativeModule('RtkDfuModule');
const events = nativeEvents('RtkModule');

/** What is asked of a device whose model is not known yet. */
const USUAL_METHODS = { version: 'getFwVersionV2', battery: 'getBudBatteryInfo' } as const;

const batteryInfo = (native: RtkModuleEvents['rtkDidChangeBatteryInfo']): BatteryInfo => ({
  level: native.primaryBattery,
  lowBattState: 0,
  slaveLevel: native.secondaryBattery,
  slaveLowBattState: 0,
});

const initialised = (module: { init(done: () => void): void }) =>
  new Promise<void>((resolve) => module.init(resolve));

const link = new NativeLink();

// The link may drop while no transport is connected to it, such as during a firmware update.
events.addListener('rtkDeviceDisconnected', () => {
  logDebug('RTK deviceDisconnected');
  if (link.isLost()) emitEvent(DeviceDisconnectedEvent);
});
events.addListener('rtkScoLinkEstablished', () => logDebug('RTK: SCO Link has been established'));

/** Devices with RTK chips. The native side speaks the protocol: one method per operation. */
export class Rtk
  extends offering({ ...passedOn, ...converted, ...stubs })
  implements CommandTransport
{
  private connectionId: string | undefined;
  private model: DeviceModelType = DeviceModelType.None;
  /** A connect that was given up must not go on. */
  private readonly attempts = latestRun();
  private readonly subscriptions = new Map<string, Subscription>();
  /** Tells the instances apart in the log. */
  private timestamp = Date.now();

  constructor() {
    super();
    logDebug(`RTK: constructor ${this.timestamp}`);
  }

  connect(
    connectionId: string,
    done: (connected: boolean) => void,
    modelType: DeviceModelType,
  ): void {
    this.timestamp = Date.now();
    logDebug(`RTK: connect ${this.timestamp}`);
    this.model = modelType;
    tellOutcome(this.openLink(connectionId), done);
  }

  private async openLink(connectionId: string): Promise<true> {
    const isWanted = this.attempts.begin();
    logDebug('RTK: rtk.init');
    await initialised(rtk());
    if (!isWanted()) throw new Error('RTK: the connect was given up');
    logDebug('RTK: eq.init');
    nativeModule('RtkEqModule').init(() => {});
    logDebug('RTK: rtk.connect');
    await new Promise<void>((resolve, reject) => {
      rtk().connect(connectionId, (linked) => (linked ? resolve() : reject(new Error())));
    });
    link.opened();
    this.connectionId = connectionId;
    return true;
  }

  setModelType(modelType: DeviceModelType): void {
    this.model = modelType;
  }

  isConnected(connectionId: string): Promise<boolean> {
    return rtk().isConnected(connectionId);
  }

  disconnect(): void {
    logDebug(`RTK: disconnect ${this.timestamp}`);
    this.attempts.begin();
    forgetUnanswered();
    dfu().disconnect();
    link.end();
    rtk().disconnect();
    this.removeSubscriptions();
  }

  dispose(): void {
    logDebug(`RTK: dispose ${this.timestamp}`);
    this.attempts.begin();
    this.connectionId = undefined;
    this.removeSubscriptions();
    nativeModule('RtkEqModule').dispose();
    dfu().dispose();
    rtk().dispose();
  }

  async waitForIosPairing(timeoutMs: number): Promise<void> {
    await this.getBatteryInfo(timeoutMs);
  }

  /** Opens the link of the firmware update beside the command link. */
  async connectDfu(): Promise<void> {
    logDebug('RTK: dfu.init');
    await limited(() => initialised(dfu()));
    logDebug('RTK: dfu.connect');
    await limited(
      () =>
        new Promise<void>((resolve, reject) => {
          // Without a connected device there is nothing to link to: the time-out ends the wait.
          if (this.connectionId === undefined) return;
          dfu().connect(this.connectionId, (linked) => (linked ? resolve() : reject(new Error())));
        }),
    );
  }

  eqAsTold(parameters: EqParameter): EqParameter {
    return fromDevice(toDevice(parameters));
  }

  // Operations that depend on the model

  private get methods() {
    return DEVICE_MODEL_INFO_LIST.get(this.model)?.rtkMethods ?? USUAL_METHODS;
  }

  async getApplicationVersion(timeoutMs?: number): Promise<number> {
    const { version } = this.methods;
    if (version === 'getAppUiVersion') return this.versionOfUpdateModule(timeoutMs);
    return versionOfParts(await timed(() => rtk()[version](), 'getFwVersion', timeoutMs));
  }

  private async versionOfUpdateModule(timeoutMs?: number): Promise<number> {
    if (!(await limited(() => dfu().isConnected()))) await this.connectDfu();
    const version = await limited(() => dfu().getAppUiVersion(), 'getAppUiVersion', timeoutMs);
    if (version >= 0) return versionOfPackedParts(version);
    logDebugError(`getApplicationVersion: invalid value ${version}`);
    return 0;
  }

  async getBatteryInfo(timeoutMs?: number): Promise<BatteryInfo> {
    const { battery } = this.methods;
    return batteryInfo(await timed(() => rtk()[battery](), battery, timeoutMs));
  }

  async getAmbienceModeV2(): Promise<AmbienceMode> {
    const listening = await timed(() => rtk().getListeningMode(), 'getListeningMode');
    logDebug(`Rtk.getAmbienceModeV2: scenario=${listening.scenarioIndex}`);
    return toAmbienceMode(this.model, listening);
  }

  setAmbiecneModeV2(mode: AmbienceMode): Promise<void> {
    const { listeningMode, scenarioIndex } = toListening(this.model, mode);
    return timed(() => rtk().setListeningMode(listeningMode, scenarioIndex), 'setListeningMode');
  }

  // Notifications

  setOnBatteryInfoChanged = this.slot('rtkDidChangeBatteryInfo', (event) => [batteryInfo(event)]);
  setOnSecondaryStateChanged = this.slot('rtkDidChangeSecondaryState', (event) => [event.state]);
  setOnHandOver = this.slot('rtkDidChangeBudsSide', (event) => [event.primary]);
  setOnVolumeLevelChanged = this.slot('rtkDidChangeVolumeLevel', (event) => [event.level]);
  setOnPlayingMediaChanged = this.slot('rtkDidChangePlayingSong', (event) => [
    event.trackChange,
    event.playStatus,
  ]);
  setOnPairedDeviceStateChanged = this.slot('rtkDidChangeStateOfConnection', (event) => [
    event.address,
    event.state,
    event.profile,
  ]);
  setOnActiveDeviceChanged = this.slot('rtkDidChangeActiveDevice', (event) => [event.address]);
  setOnPairedDeviceRemoved = this.slot('rtkDidRemovePairedDevice', (event) => [event.address]);
  setOnStreamingCodecChanged = this.slot('rtkDidChangeStreamingCodec', (event) => [event.codec]);
  setOnTouchTestEvent = this.slot('rtkDidTouchTestEvent', (event) => [event.bud, event.operation]);
  setOnTouchMeasurementValue = this.slot('rtkDidUpdateTouchMeasurementValue', (event) => [
    event.value,
  ]);
  setOnAmbienceModeChanged = this.slot('rtkDidChangeListeningMode', (event) => [
    toAmbienceMode(this.model, event),
  ]);
  setOnTalkThroughStateChanged = this.slot('rtkDidChangeTalkThroughState', (event) => [
    event.state,
  ]);
  setOnLowLatencyModeChanged = this.slot('rtkDidChangeLowLatencyMode', (event) => [event.state, 0]);
  setOnEqStateChanged = this.slot('rtkDidChangeEqState', (event) => [event.state]);
  setOnCallStateChanged = this.slot('rtkDidChangeScoLinkState', (event) => [event.state]);
  setOnBudsTimerStateChanged = this.slot('rtkDidChangeBudsTimerState', (event) => [
    event.index,
    event.state,
  ]);
  setOnReceivedPayload = this.slot('rtkReceivedPayload', (event) => [event.payload]);

  /** A slot holds one callback and hears one native event. */
  private slot<E extends keyof RtkModuleEvents, Values extends [unknown, ...unknown[]]>(
    event: E,
    valuesOf: (payload: RtkModuleEvents[E]) => Values,
  ) {
    return (callback: (...values: Values) => void): void => {
      this.subscriptions.get(event)?.remove();
      const listener = (payload: RtkModuleEvents[E]) => callback(...valuesOf(payload));
      this.subscriptions.set(event, events.addListener(event, listener));
    };
  }

  private removeSubscriptions(): void {
    logDebug(`RTK: removeSubscriptions ${this.timestamp} ${[...this.subscriptions.keys()]}`);
    for (const subscription of this.subscriptions.values()) subscription.remove();
    this.subscriptions.clear();
  }
}

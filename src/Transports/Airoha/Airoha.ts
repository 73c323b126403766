import type { ConnectionMode } from '../../Models/DeviceSettingTypes';
import type { EqParameter } from '../../Models/EqParameter';
import { DeviceModelType } from '../../Models/ProductIds';
import { isIOS } from '../../Native/facts';
import { nativeEvents, nativeModule } from '../../Native/phone';
import type { Subscription } from '../../Native/Subscription';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { DEFALUT_COMMAND_TIMEOUT_MS, DeviceDisconnectedEvent } from '../../Utils/Constants';
import { bdAddrBytes2Str } from '../../Utils/Converters';
import { emitEvent } from '../../Utils/events';
import { latestRun } from '../../Utils/latestRun';
import { logDebug } from '../../Utils/log';
import type { CommandTransport } from '../CommandTransport';
import { FeatureChannel, operationsOf } from '../FeatureChannel';
import { Command } from '../featureCommands';
import { NativeLink } from '../NativeLink';
import { limitNativeCall, tellOutcome } from '../nativeCall';
import { offering } from '../offering';
import { sharedCommandsOf } from '../sharedCommands';
import { ancCommands, setTalkThroughType } from './ancCommands';
import { basicCommands, getPrimaryFirmwareVersion } from './basicCommands';
import { callCommands } from './callCommands';
import { connectionCommands } from './connectionCommands';
import { eqCommands, switchEqualizer } from './eqCommands';
import * as ids from './ids';
import { RaceId, RaceType } from './ids';
import { AirohaCommand, RaceChannel } from './RaceChannel';
import { stubs } from './stubs';

const operations = operationsOf({
  ...sharedCommandsOf(ids),
  ...basicCommands,
  ...ancCommands,
  ...eqCommands,
  ...connectionCommands,
  ...callCommands,
});

const airoha = () => nativeModule('AirohaModule');
const equalizer = () => nativeModule('AirohaEqModule');
const events = nativeEvents('AirohaModule');

const link = new NativeLink();

const limited = <T>(call: () => Promise<T>, name?: string) =>
  limitNativeCall(call, { timeoutMs: DEFALUT_COMMAND_TIMEOUT_MS, name });

/** LUN7 needs this pause before its equalizer is switched on or off. */
const PAUSE_BEFORE_SWITCH_MS = 1000;

/** Devices with Airoha chips: the maker's feature commands, and a few of the chip's own. */
export class Airoha extends offering({ ...operations, ...stubs }) implements CommandTransport {
  readonly features = new FeatureChannel({
    send(command) {
      logDebug(`sendCommand: ${command}`);
      airoha().sendCommand(command.featureId, command.commandId, command.payload);
    },
    notification: RaceType.NOTIFICATION,
    error: RaceType.ERROR,
    describeError: ({ featureId, commandId }) =>
      `command error featureId: ${featureId} commandId: ${commandId} `,
    emptyReplyTo: ({ featureId, commandId }) =>
      new Command(featureId, commandId, [], RaceType.RESPONSE),
  });

  private readonly race = new RaceChannel();
  private _subscriptions: Subscription[] = [];
  /** A connect that was given up must not go on. */
  private readonly _attempts = latestRun();
  private _model: DeviceModelType = DeviceModelType.None;
  /** Ends with the last save that was asked for, and never fails. */
  private _eqPromise: Promise<unknown> = Promise.resolve();

  // Connection

  connect(
    connectionId: string,
    done: (connected: boolean) => void,
    modelType: DeviceModelType,
  ): void {
    this._model = modelType;
    tellOutcome(this._connect(connectionId), done);
  }

  /** Android knows one link only and takes no id. */
  isConnected(connectionId: string): Promise<boolean> {
    return isIOS ? airoha().isConnected(connectionId) : airoha().isConnected();
  }

  /** Whatever waits or listens stays: the same transport may connect again. */
  disconnect(): void {
    this._attempts.begin();
    link.end();
    airoha().disconnect();
  }

  dispose(): void {
    this._attempts.begin();
    airoha().dispose();
    equalizer().dispose();
    for (const subscription of this._subscriptions) subscription.remove();
    this._subscriptions = [];
    this.features.reset();
    this.race.reset();
  }

  async waitForIosPairing(timeoutMs: number): Promise<void> {
    if (isIOS) await this.getApplicationVersion(timeoutMs);
  }

  setModelType(modelType: DeviceModelType): void {
    this._model = modelType;
  }

  async setConnectionMode(mode: ConnectionMode): Promise<void> {
    if (!isIOS) await airoha().setConnectionMode(mode);
  }

  private async _connect(connectionId: string): Promise<boolean> {
    const isWanted = this._attempts.begin();
    await airoha().initialize();
    if (!isWanted()) return false;
    this._subscribe();
    const linked = await new Promise((resolve) => airoha().connect(connectionId, resolve));
    if (linked !== true) return false;
    link.opened();
    this.features.onLinked();
    this.race.onLinked();
    return limited(() => equalizer().initialize());
  }

  /** A repeated connect finds its listeners in place; a second set would handle everything twice. */
  private _subscribe(): void {
    if (this._subscriptions.length > 0) return;
    this._subscriptions = [
      events.addListener('onAirohaDeviceDisconnected', () => {
        if (link.isLost()) emitEvent(DeviceDisconnectedEvent);
      }),
      events.addListener('onReceivedAirohaNkCommand', ({ featureId, commandId, payload, type }) => {
        const packet = new Command(featureId, commandId, payload, type);
        logDebug(`onReceivedAirohaNkCommand: ${packet}`);
        this.features.receive(packet);
      }),
      events.addListener('onReceivedAirohaCommand', ({ raceId, payload, type }) => {
        const packet = new AirohaCommand(raceId, payload, type);
        logDebug(`onReceivedAirohaCommand: ${packet}`);
        this.race.receive(packet);
      }),
    ];
  }

  // Equalizer

  getEqBank(): Promise<number> {
    return limited(() => equalizer().getEqBank());
  }

  setEqBank(bank: number): Promise<void> {
    return limited(() => equalizer().setEqBank(bank));
  }

  getEqParams(bank: number): Promise<EqParameter> {
    return limited(() => equalizer().getEqParams(bank));
  }

  setEqParams(bank: number, parameters: EqParameter): Promise<void> {
    return limited(() => equalizer().setEqParam(bank, parameters, false));
  }

  /** One at a time: each save starts when the one before has ended, however it ended. */
  saveEqParameter(bank: number): Promise<void> {
    const save = this._eqPromise.then(() => limited(() => equalizer().saveEqParam(bank)));
    this._eqPromise = save.catch(() => undefined);
    return save;
  }

  async setEqState(state: number): Promise<void> {
    if (this._model === DeviceModelType.NKP_LUN7) await sleep_promise(PAUSE_BEFORE_SWITCH_MS);
    await this._savesEnded();
    await this.features.request(switchEqualizer, [state]);
  }

  /** Another save may have been asked for while this waited. */
  private async _savesEnded(): Promise<void> {
    let last: Promise<unknown>;
    do {
      last = this._eqPromise;
      await last;
    } while (last !== this._eqPromise);
  }

  // Operations with a way of their own

  getApplicationVersion(timeoutMs?: number): Promise<number> {
    return this.features.request(getPrimaryFirmwareVersion, [], timeoutMs);
  }

  async setTtEqIndex(index: number): Promise<number> {
    await this.features.request(setTalkThroughType, [index]);
    return index;
  }

  /** The chip sends the last byte first. */
  async getBdAddress(): Promise<string> {
    const bytes = await this.race.request(RaceId.GET_BR_EDR_ADDRESS, [0]);
    return bdAddrBytes2Str([...bytes].reverse());
  }

  async doRoleSwitch(): Promise<void> {
    await this.race.request(RaceId.ROLE_SWITCH, []);
  }

  async getPrimaryRssiIos(): Promise<number> {
    return isIOS ? limited(() => airoha().getPrimaryRssi(), 'getPrimaryRssi') : 0;
  }
}

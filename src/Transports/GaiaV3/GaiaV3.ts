import type { DeviceModelType } from '../../Models/ProductIds';
import { isIOS } from '../../Native/facts';
import { nativeEvents, nativeModule } from '../../Native/phone';
import type { Subscription } from '../../Native/Subscription';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { byte2Hex, byteArray2Hex } from '../../Utils/Converters';
import { emitEvent } from '../../Utils/events';
import { latestRun } from '../../Utils/latestRun';
import { logDebug } from '../../Utils/log';
import type { CommandTransport, OperationTable } from '../CommandTransport';
import { FeatureChannel, operationsOf } from '../FeatureChannel';
import { Command } from '../featureCommands';
import { NativeLink } from '../NativeLink';
import { tellOutcome } from '../nativeCall';
import { offering, stub } from '../offering';
import { sharedCommandsOf } from '../sharedCommands';
import { ancCommands } from './ancCommands';
import { basicCommands, getPrimaryFirmwareVersion } from './basicCommands';
import { callCommands } from './callCommands';
import { connectionCommands } from './connectionCommands';
import { eqCommands } from './eqCommands';
import * as ids from './ids';
import { PduType } from './ids';

const notImplemented = stub('Method not implemented.');
const stubs = {
  setEqGain: notImplemented,
  getCurrentBatteryLevel: notImplemented,
  getBootMode: notImplemented,
  setBootMode: notImplemented,
  retrievePsKey: notImplemented,
  getAutoPowerOffTimer: notImplemented,
  setAutoPowerOffTimer: notImplemented,
  getTwsPlusMode: notImplemented,
  setDataEndPointMode: notImplemented,
} satisfies OperationTable;

const operations = operationsOf({
  ...sharedCommandsOf(ids),
  ...basicCommands,
  ...ancCommands,
  ...eqCommands,
  ...connectionCommands,
  ...callCommands,
});

const gaia = () => nativeModule('GaiaV3Module');
const events = nativeEvents('GaiaV3Module');

const link = new NativeLink();

/** Devices that speak GAIA in version 3. */
export class GaiaV3 extends offering({ ...operations, ...stubs }) implements CommandTransport {
  readonly features = new FeatureChannel({
    send(command) {
      logDebug(`sendCommand: ${command}`);
      gaia().sendCommand(command.featureId, command.commandId, command.payload);
    },
    notification: PduType.NOTIFICATION,
    error: PduType.ERROR,
    describeError: ({ featureId, commandId, payload }) =>
      `command error response: ${byte2Hex(payload[0] ?? 0)}, featureId: ${featureId} ` +
      `commandId: ${commandId} payload: ${byteArray2Hex(payload)}`,
    emptyReplyTo: ({ featureId, commandId }) =>
      new Command(featureId, commandId, [], PduType.RESPONSE),
  });

  private _subscriptions: Subscription[] = [];
  private _isConnetionInProgress = false;
  private _cantPairedOnIos = false;
  private _isKnown = false;
  /** A connect that was given up must not go on. */
  private readonly _attempts = latestRun();

  connect(
    connectionId: string,
    done: (connected: boolean) => void,
    _modelType?: DeviceModelType,
    isKnown = false,
  ): void {
    this._isKnown ||= isKnown;
    tellOutcome(this._connect(connectionId), done);
  }

  /** Android knows one link only and takes no id. */
  isConnected(connectionId: string): Promise<boolean> {
    return isIOS ? gaia().isConnected(connectionId) : gaia().isConnected();
  }

  disconnect(): void {
    logDebug('GaiaV3.disconnect()');
    this._attempts.begin();
    link.end();
    gaia().disconnect();
    this._reset();
  }

  dispose(): void {
    logDebug('GaiaV3.dispose()');
    this._attempts.begin();
    gaia().dispose();
    this._reset();
  }

  async waitForIosPairing(timeoutMs: number): Promise<void> {
    if (isIOS) await this.getApplicationVersion(timeoutMs);
  }

  getApplicationVersion(timeoutMs?: number): Promise<number> {
    return this.features.request(getPrimaryFirmwareVersion, [], timeoutMs);
  }

  private async _connect(connectionId: string): Promise<boolean> {
    if (this._cantPairedOnIos) return false;
    const isWanted = this._attempts.begin();
    this._isConnetionInProgress = true;
    try {
      logDebug('GaiaV3.init()');
      await gaia().initialize();
      if (!isWanted()) return false;
      this._subscribe();
      logDebug('GaiaV3.connect()');
      const linked = await new Promise<boolean>((resolve) => gaia().connect(connectionId, resolve));
      if (linked) {
        this._isKnown = true;
        link.opened();
        this.features.onLinked();
      }
      return linked;
    } finally {
      this._isConnetionInProgress = false;
    }
  }

  /** A repeated connect finds its listeners in place; a second pair would handle everything twice. */
  private _subscribe(): void {
    if (this._subscriptions.length > 0) return;
    this._subscriptions = [
      events.addListener('onGaiaV3DeviceDisconnected', () => this._onDisconnected()),
      events.addListener('onReceivedGaiaV3Command', ({ featureId, commandId, payload, type }) => {
        const packet = new Command(featureId, commandId, payload, type);
        logDebug(`onReceivedGaiaV3Command: ${packet}`);
        this.features.receive(packet);
      }),
    ];
  }

  private _onDisconnected(): void {
    if (!link.isLost()) return;
    // The user refused to pair: an iPhone would ask again at each further try. A device that was linked
    // before may also drop its link while it restarts.
    if (isIOS && this._isConnetionInProgress && !this._isKnown) this._cantPairedOnIos = true;
    logDebug('Gaia deviceDisconnected');
    emitEvent(DeviceDisconnectedEvent);
  }

  /** In the same step as the native request: a wanted disconnection is not reported as a lost link. */
  private _reset(): void {
    logDebug('GaiaV3._reset()');
    for (const subscription of this._subscriptions) subscription.remove();
    this._subscriptions = [];
    this.features.reset();
  }
}

import { nativeModule } from '../../Native/phone';
import { DEFALUT_COMMAND_TIMEOUT_MS } from '../../Utils/Constants';
import { byteArray2Hex, int2Hex } from '../../Utils/Converters';
import { logDebug } from '../../Utils/log';
import { PendingCommands } from '../PendingCommands';
import { RaceType } from './ids';

/** A command of the chip itself, beside those of the maker's features. */
export class AirohaCommand {
  constructor(
    readonly raceId: number,
    readonly payload: number[] = [],
    readonly type?: number,
  ) {}

  toString(): string {
    return `raceId: ${int2Hex(this.raceId)} payload: [${byteArray2Hex(this.payload)}]`;
  }
}

export class RaceChannel {
  private readonly _commandTasks = new PendingCommands<AirohaCommand, AirohaCommand>();

  /** Completes with the payload of the reply. */
  async request(raceId: number, payload: number[]): Promise<number[]> {
    const command = new AirohaCommand(raceId, payload);
    logDebug(`sendAirohaCommand: ${command}`);
    nativeModule('AirohaModule').sendAirohaCommand(raceId, payload);
    const reply = await this._commandTasks.wait(command, DEFALUT_COMMAND_TIMEOUT_MS);
    return reply.payload;
  }

  /** The chip also sends acknowledgements and indications with the id of a waiting command. */
  receive(packet: AirohaCommand): void {
    if (packet.type !== RaceType.RESPONSE) return;
    this._commandTasks.complete(packet, ({ raceId }) => raceId === packet.raceId);
  }

  /** A new link is open, which answers nothing that was sent before. */
  onLinked(): void {
    this._commandTasks.expireAll();
  }

  reset(): void {
    this._commandTasks.completeAll(
      ({ raceId }) => new AirohaCommand(raceId, [], RaceType.RESPONSE),
    );
  }
}

import { DEFALUT_COMMAND_TIMEOUT_MS } from '../Utils/Constants';
import {
  Command,
  type CommandRow,
  type NotificationRow,
  type OperationOf,
} from './featureCommands';
import { ByteReader } from './fields';
import { PendingCommands } from './PendingCommands';

/** Where the chip families differ. */
interface Protocol {
  send(command: Command): void;
  /** Packet types. */
  notification: number;
  error: number;
  describeError(reply: Command): string;
  emptyReplyTo(command: Command): Command;
}

type Listener = (payload: number[]) => void;

const keyOf = (featureId: number, notificationId: number) => `${featureId}/${notificationId}`;

/** The maker's feature commands over one link: finds the command of a reply, the slot of a notification. */
export class FeatureChannel {
  private readonly _commandTasks = new PendingCommands<Command, Command>();
  /** Those whose reply may yet come, although nobody waits for it any more. */
  private _givenUp: Command[] = [];
  private readonly _notificationListeners = new Map<string, Listener>();

  constructor(private readonly protocol: Protocol) {}

  async sendCommandAsync(
    command: Command,
    timeoutMs: number = DEFALUT_COMMAND_TIMEOUT_MS,
  ): Promise<Command> {
    const { _givenUp } = this;
    this.protocol.send(command);
    const reply = await this._commandTasks.wait(command, timeoutMs).catch((error) => {
      if (command.subject.length > 0) _givenUp.push(command);
      throw error;
    });
    if (reply.type === this.protocol.error) throw new Error(this.protocol.describeError(reply));
    return reply;
  }

  async request<Arguments extends unknown[], Result>(
    {
      featureId,
      commandId,
      request,
      reply,
      timeoutMs,
      repeatsRequest,
    }: CommandRow<Arguments, Result>,
    values: Arguments,
    limitMs = timeoutMs,
  ): Promise<Result> {
    const command = new Command(featureId, commandId, request.write(...values));
    if (repeatsRequest) command.subject = command.payload;
    const { payload } = await this.sendCommandAsync(command, limitMs);
    return reply.read(new ByteReader(payload));
  }

  /** One callback per notification: the next one takes its place. */
  setNotificationListener<Arguments extends unknown[]>(
    { featureId, notificationId, payload }: NotificationRow<Arguments>,
    callback: (...values: Arguments) => void,
  ): void {
    this._notificationListeners.set(keyOf(featureId, notificationId), (bytes) => {
      let values: Arguments;
      try {
        values = payload.read(new ByteReader(bytes));
      } catch {
        return; // Too short, or no address: a cell must not take it.
      }
      callback(...values);
    });
  }

  receive(packet: Command): void {
    const { featureId, commandId, type, payload } = packet;
    if (type === this.protocol.notification) {
      this.onReceiveNotificaiton(packet);
      return;
    }
    const hasIds = (command: Command) =>
      command.featureId === featureId && command.commandId === commandId;
    // An error says nothing but what is wrong.
    const isMeant = (command: Command) =>
      hasIds(command) &&
      (type === this.protocol.error || command.subject.every((byte, at) => byte === payload[at]));
    if (this._commandTasks.complete(packet, isMeant)) return;
    // Not every device may repeat the request, and then its replies come in turn.
    const late = this._givenUp.findIndex(isMeant);
    if (late >= 0) this._givenUp.splice(late, 1);
    else this._commandTasks.complete(packet, hasIds);
  }

  private onReceiveNotificaiton({ featureId, commandId, payload }: Command): void {
    this._notificationListeners.get(keyOf(featureId, commandId))?.(payload);
  }

  /** A new link is open, which answers nothing that was sent before. */
  onLinked(): void {
    this._givenUp = [];
    this._commandTasks.expireAll();
  }

  /** The link is given up: whoever waits gets an empty reply, and the slots are free. */
  reset(): void {
    this._commandTasks.completeAll(this.protocol.emptyReplyTo);
    this._notificationListeners.clear();
  }
}

type Rows = Record<string, CommandRow<unknown[], unknown> | NotificationRow<unknown[]>>;

interface FeatureTransport {
  readonly features: FeatureChannel;
}

/** The operations that a table of rows describes, as methods of a transport with such a channel. */
export function operationsOf<Table extends object>(
  table: Table,
): { [Name in keyof Table]: OperationOf<Table[Name]> } {
  const operations = Object.entries(table as Rows).map(([name, row]) => [
    name,
    'commandId' in row
      ? function (this: FeatureTransport, ...values: unknown[]) {
          return this.features.request(row, values);
        }
      : function (this: FeatureTransport, callback: (...values: unknown[]) => void) {
          this.features.setNotificationListener(row, callback);
        },
  ]);
  return Object.fromEntries(operations);
}

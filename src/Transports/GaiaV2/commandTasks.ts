import { isIOS } from '../../Native/facts';
import { nativeEvents, nativeModule, phone } from '../../Native/phone';
import { DEFALUT_COMMAND_TIMEOUT_MS, DeviceDisconnectedEvent } from '../../Utils/Constants';
import { emitEvent } from '../../Utils/events';
import { logDebug } from '../../Utils/log';
import { NativeLink } from '../NativeLink';
import { PendingCommands } from '../PendingCommands';
import { Command, Gaiav2CommandIds } from './Command';
import { parseEventCommandAndEmit } from './vendorEvents';

/** There is one native link, so all transports of this protocol share the list. */
const commandTasks = new PendingCommands<Command, Command>();

function answers(reply: Command, command: Command): boolean {
  // Some devices confirm the version request before they answer it.
  const { GET_APPLICATION_VERSION } = Gaiav2CommandIds;
  if (reply.id === GET_APPLICATION_VERSION && reply.payload.length < 2) return false;
  if (reply.id !== command.id) return false;
  return !reply.isNkCommand || reply.nkCommandId === command.nkCommandId;
}

export async function sendCommandAsync(
  command: Command,
  timeoutMs = DEFALUT_COMMAND_TIMEOUT_MS,
): Promise<Command> {
  logDebug(`sendCommand: ${command}`);
  nativeModule('GaiaV2Module').sendCommand(command.id, command.payload);
  const reply = await commandTasks.wait(command, timeoutMs);
  if (!reply.isSuccessResponse) throw new Error(`error response: ${reply}`);
  return reply;
}

const link = new NativeLink();

/** A new link is open, which answers nothing that was sent before. */
export function onLinked(): void {
  link.opened();
  commandTasks.expireAll();
}

/** The app is about to end the link. */
export const onEnding = () => link.end();

/** Ends the wait of every command: an empty reply counts as an error. */
export const reset = () => commandTasks.completeAll(({ id }) => new Command(id));

// An app without this chip family's library must still run with the others.
if (!isIOS) phone().module('GaiaV2Module')?.initalize();

const events = nativeEvents('GaiaV2Module');

events.addListener('receiveCommand', ({ commandId, payload }) => {
  const reply = new Command(commandId, payload);
  logDebug(`receiveCommand: ${reply}`);
  const awaited = commandTasks.complete(reply, (command) => answers(reply, command));
  if (!awaited && reply.isNkCommand) parseEventCommandAndEmit(payload);
});

events.addListener('deviceDisconnected', () => {
  logDebug('Gaia deviceDisconnected');
  if (link.isLost()) emitEvent(DeviceDisconnectedEvent);
});

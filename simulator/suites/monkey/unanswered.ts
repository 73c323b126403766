/**
 * The one excuse for a wrong cell: the last time that the app asked for its value, the device
 * refused, or gave no answer in time. The app does not ask a second time of its own accord.
 * A name goes to the device in several commands, so there a failed write counts as well.
 */
import type { CommandTransport } from '../../../src/Transports/CommandTransport';
import { questionsOf } from '../../testing/settings/questionsOf';
import { readsOf } from '../../testing/settings/wrongCells';

type Factory = typeof import('../../../src/Transports/createCommandTransport');

/** No protocol numbers its replies: so long after a time-out, one may belong to the earlier request. */
const LATE_MS = 3000;

/** By the name of the operation with its arguments, when a read has failed. */
const failures = new WeakMap<CommandTransport, Map<string, number>>();

/** Whether a device may have been left with a part of its new name, or with two names. */
export let wasRenamingCut = false;

function watchRenaming(transport: CommandTransport): void {
  const rename = transport.setDeviceName?.bind(transport);
  if (!rename) return;
  transport.setDeviceName = (name) =>
    rename(name).catch((error: unknown) => {
      wasRenamingCut = true;
      throw error;
    });
}

function watched(transport: CommandTransport): CommandTransport {
  watchRenaming(transport);
  const failedAt = new Map<string, number>();
  failures.set(transport, failedAt);
  for (const name of new Set(questionsOf(transport))) {
    const read = Reflect.get(transport, name);
    Reflect.set(transport, name, async (...values: unknown[]) => {
      const request = `${name} ${values}`;
      const begun = Date.now();
      try {
        const reply = await read.apply(transport, values);
        if (begun > (failedAt.get(request) ?? 0) + LATE_MS) failedAt.delete(request);
        return reply;
      } catch (error) {
        failedAt.set(request, Date.now());
        // The texts are asked for only after the state.
        if (name === 'getPlayingMediaState') failedAt.set('getPlayingMediaTitle ', Date.now());
        throw error;
      }
    });
  }
  return transport;
}

/** Before the app connects. */
export function watchReads(): void {
  const factory: Factory = require('../../../src/Transports/createCommandTransport');
  const create = factory.createCommandTransport;
  factory.createCommandTransport = (protocol) => watched(create(protocol));
}

export const isUnanswered = (cell: string, transport: CommandTransport): boolean =>
  (cell === 'name' && wasRenamingCut) ||
  [...(failures.get(transport)?.keys() ?? [])].some((request) =>
    readsOf(cell).includes(request.split(' ')[0] ?? ''),
  );

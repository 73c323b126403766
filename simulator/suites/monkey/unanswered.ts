/**
 * The excuses for a wrong cell. A slow device may take a change after the app has given it up, and miss
 * the question that follows.
 */
import type { CommandTransport } from '../../../src/Transports/CommandTransport';
import { operationsOf } from '../../testing/settings/operationsOf';
import { readsOf } from '../../testing/settings/wrongCells';

type Factory = typeof import('../../../src/Transports/createCommandTransport');

/** No protocol numbers its replies: so long after a time-out, one may belong to the earlier request. */
const LATE_MS = 3000;

/** By the name of the operation with its arguments, when it has failed. */
const failures = new WeakMap<CommandTransport, Map<string, number>>();

function watched(transport: CommandTransport): CommandTransport {
  const failedAt = new Map<string, number>();
  failures.set(transport, failedAt);
  const requests = operationsOf(transport).filter((name) => /^(get|set(?!On))/.test(name));
  for (const name of new Set(requests)) {
    const operation = Reflect.get(transport, name);
    if (typeof operation !== 'function') continue;
    Reflect.set(transport, name, (...values: unknown[]) => {
      const request = `${name} ${values}`;
      const begun = Date.now();
      const outcome = operation.apply(transport, values);
      const onReply = () => {
        if (begun > (failedAt.get(request) ?? 0) + LATE_MS) failedAt.delete(request);
      };
      const onFailure = () => {
        failedAt.set(request, Date.now());
        // The texts are asked for only after the state.
        if (name === 'getPlayingMediaState') failedAt.set('getPlayingMediaTitle ', Date.now());
      };
      Promise.resolve(outcome).then(onReply, onFailure);
      return outcome;
    });
  }
  return transport;
}

/** Before the app connects. */
export function watchRequests(): void {
  const factory: Factory = require('../../../src/Transports/createCommandTransport');
  const create = factory.createCommandTransport;
  factory.createCommandTransport = (protocol) => watched(create(protocol));
}

export function isUnanswered(cell: string, transport: CommandTransport): boolean {
  const failed = [...(failures.get(transport)?.keys() ?? [])].map(
    (request) => request.split(' ')[0],
  );
  const isUnread = failed.some((name = '') => readsOf(cell).includes(name));
  return isUnread && failed.some((name) => name?.startsWith('set'));
}

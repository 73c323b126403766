/**
 * Synchronisation with each protocol's device, in simulated time: whatever the app takes beyond the
 * replies that it waits for is a pause of its own. Script takes no time here.
 */
import { writeFileSync } from 'node:fs';
import { getDefaultStore } from 'jotai';
import { CommandLink } from '../../simulator/devices/CommandLink';
import { synchronise } from '../../simulator/testing/connection';
import { clock, phone, wait } from '../../simulator/testing/phone';
import {
  ConnectionStatus,
  ConnectionStatusState,
} from '../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusState';

interface Span {
  from: number;
  to: number;
}

const store = getDefaultStore();
const DEVICES = ['LUN6', 'ORB6', 'LUN7', 'DAR6'];

/** From each request of the app to its reply. */
const replies: Span[] = [];
const { request } = CommandLink.prototype;
CommandLink.prototype.request = function timed(name, handle, reply) {
  const from = clock.now();
  request.call(this, name, handle, (outcome) => {
    replies.push({ from, to: clock.now() });
    reply(outcome as Parameters<typeof reply>[0]);
  });
};

/** Replies that are on their way together are waited for once. */
function waitedForReplies({ from, to }: Span): number {
  let counted = from;
  let time = 0;
  for (const reply of replies.toSorted((a, b) => a.from - b.from)) {
    const start = Math.max(reply.from, counted);
    const end = Math.min(reply.to, to);
    if (end <= start) continue;
    time += end - start;
    counted = end;
  }
  return time;
}

async function synchronisationOf(code: string): Promise<Span> {
  const times = new Map<ConnectionStatus, number>();
  const stop = store.sub(ConnectionStatusState, () =>
    times.set(store.get(ConnectionStatusState), clock.now()),
  );
  await synchronise(code);
  stop();
  const { SYNCHRONIZING, SYNCHRONIZED } = ConnectionStatus;
  return {
    from: times.get(SYNCHRONIZING) ?? Number.NaN,
    to: times.get(SYNCHRONIZED) ?? Number.NaN,
  };
}

test('measure', async () => {
  const ratios: Record<string, number> = {};
  for (const code of DEVICES) {
    const span = await synchronisationOf(code);
    ratios[code] = (span.to - span.from) / waitedForReplies(span);
    phone.unlink(code);
    await wait(5000);
  }
  writeFileSync(process.env.BENCH_RESULT ?? '', JSON.stringify(ratios));
});

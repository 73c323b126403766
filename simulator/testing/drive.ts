/** Drives a transport against its simulated device, for the tests of the protocols. */

import type { DeviceModelType } from '../../src/Models/ProductIds';
import type {
  CommandTransport,
  OperationName,
  SlotName,
} from '../../src/Transports/CommandTransport';
import { phone, wait } from './phone';

/** Links the phone with the device and connects the transport; gives the device. */
export async function connectTo(transport: CommandTransport, code: string) {
  phone.link(code);
  const device = phone.device(code);
  expect(await connect(transport, code)).toEqual([true]);
  return device;
}

/** What the transport answers to one connect, call by call. */
export async function connect(transport: CommandTransport, code: string): Promise<boolean[]> {
  const answers: boolean[] = [];
  const { address, peripheralId, productId } = phone.device(code).state;
  transport.connect(
    phone.os === 'ios' ? peripheralId : address,
    (connected) => answers.push(connected),
    productId as DeviceModelType,
  );
  await wait(1000);
  phone.calls.length = 0;
  return answers;
}

/** A row of a test: a write with what it sends, and the read that shows its effect. */
export type Setting<Sent = [featureId: number, commandId: number, payload: number[]]> = [
  write: OperationName,
  args: unknown[],
  sent: Sent,
  read: OperationName,
  readArgs: unknown[],
  result: unknown,
];

export const WAITING = 'still waiting';

/** Calls an operation by name and looks at it after `ms`: its result, or the text of its error. */
export async function run(
  transport: CommandTransport,
  name: OperationName,
  args: readonly unknown[] = [],
  ms = 100,
): Promise<unknown> {
  const outcome = start(transport, name, args);
  await wait(ms);
  return outcome();
}

/** As `run`, for several at once. */
export function start(
  transport: CommandTransport,
  name: OperationName,
  args: readonly unknown[] = [],
): () => unknown {
  let outcome: unknown = WAITING;
  const operation = transport[name] as (...args: unknown[]) => Promise<unknown>;
  Promise.resolve(operation.apply(transport, [...args])).then(
    (result) => {
      outcome = result;
    },
    (error: Error) => {
      outcome = error.message;
    },
  );
  return () => outcome;
}

/** Collects the calls of the named slots, each as the slot's name with its arguments. */
export function listen(transport: CommandTransport, ...slots: SlotName[]): unknown[][] {
  const heard: unknown[][] = [];
  for (const slot of slots) {
    const register = transport[slot] as (callback: (...args: unknown[]) => void) => void;
    register.call(transport, (...args) => heard.push([slot, ...args]));
  }
  return heard;
}

/** What went to the native side by this method since the last look. */
export function sent(method = 'sendCommand'): unknown[][] {
  const calls = phone.calls.splice(0);
  phone.calls.push(...calls.filter((call) => call.method !== method));
  return calls.filter((call) => call.method === method).map(({ args }) => args);
}

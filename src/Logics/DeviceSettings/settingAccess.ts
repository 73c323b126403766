/** The order in which nearly every feature reads and changes its setting. */

import { NotImplementedError } from '../../Models/errors';
import type { ServiceType } from '../../Models/ServiceType';
import type { DeviceOperations, OperationName } from '../../Transports/CommandTransport';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { getConnectedDevice, isHeld } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { BudsInfoUtils } from '../DeviceUtils/BudsInfoUtils';
import { ask, rereadOrTakeBack, type Tentative } from './deviceCells';
import { askOn, untilAnswered } from './untilAnswered';

type SupportTest = (device: NkDevice) => boolean;
export type ReplyOf<Name extends OperationName> = Awaited<ReturnType<DeviceOperations[Name]>>;
type AnyOperation = (...values: unknown[]) => Promise<unknown>;

/** The device that the feature is to talk to; null when there is none that has the feature. */
export function supportingDevice(
  operation: OperationName,
  isSupport: SupportTest,
): NkDevice | null {
  const device = getConnectedDevice();
  if (!device || !isSupport(device)) return null;
  if (!device.transport[operation]) throw new NotImplementedError(operation);
  return device;
}

/** An operation of the device's transport, for features with an order of their own. */
export function operationOf<Name extends OperationName>(
  { transport }: NkDevice,
  operation: Name,
): DeviceOperations[Name] {
  const method = transport[operation];
  if (!method) throw new NotImplementedError(operation);
  return method.bind(transport) as DeviceOperations[Name];
}

const run = ({ transport }: NkDevice, operation: OperationName, values: readonly unknown[]) =>
  (transport[operation] as AnyOperation).apply(transport, [...values]);

/** One command of a question; fails when its device has gone, since the next one may know other answers. */
type Command = <Name extends OperationName>(
  operation: Name,
  ...values: Parameters<DeviceOperations[Name]>
) => Promise<ReplyOf<Name>>;

/**
 * Asks the connected device something that takes several commands, and hands over what they have found;
 * the line for the log comes back. Does nothing without a device that has the feature and the operation.
 */
export async function readTogether<T>(
  operation: OperationName,
  isSupport: SupportTest,
  question: (command: Command, device: NkDevice) => Promise<T>,
  take: (reply: T) => string,
): Promise<void> {
  const device = supportingDevice(operation, isSupport);
  if (!device) return;
  const command: Command = (name, ...values) => {
    if (!isHeld(device)) throw new Error(`${name}: the device is gone`);
    return (operationOf(device, name) as AnyOperation)(...values) as Promise<ReplyOf<typeof name>>;
  };
  try {
    await ask(
      () => question(command, device),
      (reply) => {
        // A late reply must not end up in the cells of the next device.
        if (isHeld(device)) logDebug(take(reply));
      },
    );
  } catch (error) {
    logDebugError(error);
    throw error;
  }
}

/** The same with a single command. */
export const readSetting = <Name extends OperationName>(
  operation: Name,
  isSupport: SupportTest,
  take: (reply: ReplyOf<Name>) => string,
  ...values: Parameters<DeviceOperations[Name]>
): Promise<void> =>
  readTogether(operation, isSupport, (command) => command(operation, ...values), take);

export interface SettingChange {
  /** Puts the new value into its cell, or its cells. */
  set: () => Tentative | Tentative[];
  /** Brings the device's value back when it refuses. */
  reread: () => Promise<void>;
  /** For the log. */
  line: string;
  /** Tells analytics, once the device has accepted. */
  report?: () => void;
  /** Some models need both earbuds for it. */
  service?: ServiceType;
  /** The caller learns of a failure only when the cell shows the device's value again. */
  failsAfterReread?: boolean;
}

/** By then the device has answered to all that was sent before. */
const CAUGHT_UP_MS = 10_000;

/**
 * A slow device may have taken a change all the same. And since no protocol numbers its replies, the next
 * question may get the late one to an earlier question.
 */
export async function followSlowDevice(
  device: NkDevice,
  reread: () => Promise<void>,
  firstLook: Promise<void>,
): Promise<void> {
  await firstLook.catch(() => untilAnswered(reread)).catch(logDebugError);
  await sleep_promise(CAUGHT_UP_MS);
  if (isHeld(device)) await askOn(reread);
}

/** The cell changes at once, then the device; the error of a refusing device goes to the caller. */
export async function changeSetting<Name extends OperationName>(
  operation: Name,
  isSupport: SupportTest,
  values: Parameters<DeviceOperations[Name]>,
  { set, reread, line, report, service, failsAfterReread }: SettingChange,
): Promise<void> {
  const device = supportingDevice(operation, isSupport);
  if (!device) return;
  if (service !== undefined) BudsInfoUtils.throwNoSecondaryErrorIfNeed(device, service);
  const changes = [set()].flat();
  try {
    await run(device, operation, values);
  } catch (error) {
    logDebugError(error);
    const undone = rereadOrTakeBack(reread, ...changes);
    void followSlowDevice(device, reread, undone);
    if (failsAfterReread) await Promise.allSettled([undone]);
    throw error;
  }
  // Only the device knows which came last, the change or its own report.
  const isCertain = changes.map((change) => change.confirm()).every(Boolean);
  if (!isCertain) void askOn(reread);
  report?.();
  logDebug(line);
}

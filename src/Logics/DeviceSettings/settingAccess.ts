/** The order in which nearly every feature reads and changes its setting. */

import { getDefaultStore, type PrimitiveAtom } from 'jotai';
import { NotImplementedError } from '../../Models/errors';
import type { NkDevice } from '../../Models/NkDevice';
import type { ServiceType } from '../../Models/ServiceType';
import type { DeviceOperations, OperationName } from '../../Transports/CommandTransport';
import { keysOf } from '../../Utils/keysOf';
import { logDebug, logDebugError } from '../../Utils/log';
import { getConnectedDevice, isHeld } from '../ConnectedDevice/ConnectedDevice';
import { BudsInfoUtils } from '../DeviceUtils/BudsInfoUtils';
import { rereadOrTakeBack, type Tentative, takeReply } from './tentatively';

type SupportTest = (device: NkDevice) => boolean;
type ReplyOf<Name extends OperationName> = Awaited<ReturnType<DeviceOperations[Name]>>;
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

/**
 * Asks the connected device and hands over the reply, whose line for the log comes back. Does nothing
 * without a device that has the feature.
 */
export async function readSetting<Name extends OperationName>(
  operation: Name,
  isSupport: SupportTest,
  take: (reply: ReplyOf<Name>) => string,
  ...values: Parameters<DeviceOperations[Name]>
): Promise<void> {
  const device = supportingDevice(operation, isSupport);
  if (!device) return;
  try {
    await takeReply(run(device, operation, values), (reply) => {
      // A late reply must not end up in the cells of the next device.
      if (isHeld(device)) logDebug(take(reply as ReplyOf<Name>));
    });
  } catch (error) {
    logDebugError(error);
    throw error;
  }
}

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
}

/** The cell changes at once, then the device; the error of a refusing device goes to the caller. */
export async function changeSetting<Name extends OperationName>(
  operation: Name,
  isSupport: SupportTest,
  values: Parameters<DeviceOperations[Name]>,
  { set, reread, line, report, service }: SettingChange,
): Promise<void> {
  const device = supportingDevice(operation, isSupport);
  if (!device) return;
  if (service !== undefined) BudsInfoUtils.throwNoSecondaryErrorIfNeed(device, service);
  const changes = [set()].flat();
  try {
    await run(device, operation, values);
  } catch (error) {
    logDebugError(error);
    rereadOrTakeBack(reread, ...changes).catch(logDebugError);
    throw error;
  }
  for (const change of changes) change.confirm?.();
  report?.();
  logDebug(line);
}

/** Back to the value that the cell began with, for a new connection. */
export const resetCell = <T>(cell: PrimitiveAtom<T> & { init: T }): void =>
  getDefaultStore().set(cell, cell.init);

/** Leaves the record as it is when nothing in it changes, so that nobody is told. */
export function updateCell<T extends object>(cell: PrimitiveAtom<T>, patch: Partial<T>): void {
  const store = getDefaultStore();
  const before = store.get(cell);
  const keys = keysOf(patch);
  if (keys.some((key) => before[key] !== patch[key])) store.set(cell, { ...before, ...patch });
}

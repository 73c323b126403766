import { DEFALUT_COMMAND_TIMEOUT_MS } from '../Utils/Constants';
import { byteArray2Hex, int2Hex } from '../Utils/Converters';
import type { DeviceOperations, NotificationSlots } from './CommandTransport';
import { list, type Reading, type Writing } from './fields';

/** Features of the maker, the same for every chip family that has them. */
export const FeatureId = {
  NK_BASIC: 112,
  NK_ANC: 113,
  NK_EQ: 114,
  NK_CONNECTION: 115,
  NK_CALL: 116,
} as const;
export type FeatureId = (typeof FeatureId)[keyof typeof FeatureId];

/** One packet in either direction. A notification has its own id in place of the command's. */
export class Command {
  /** What its reply begins with, where that says what it is about. */
  subject: readonly number[] = [];

  constructor(
    readonly featureId: number,
    readonly commandId: number,
    readonly payload: number[] = [],
    /** How the chip family marks replies, notifications and errors. */
    readonly type?: number,
  ) {}

  toString(): string {
    const { featureId, commandId, payload } = this;
    return `featureId: ${int2Hex(featureId)}, pduId: ${int2Hex(commandId)} payload: [${byteArray2Hex(payload)}]`;
  }
}

/** All there is to know about a command: its ids, what goes out and what comes back. */
export interface CommandRow<Arguments extends unknown[], Result> {
  featureId: FeatureId;
  commandId: number;
  request: Writing<Arguments>;
  reply: Reading<Result>;
  timeoutMs: number;
  /** The reply begins with the request's payload. */
  repeatsRequest?: boolean;
}

export interface NotificationRow<Arguments extends unknown[]> {
  featureId: FeatureId;
  notificationId: number;
  payload: Reading<Arguments>;
}

/** Makes the rows of one feature. */
export const feature = (featureId: FeatureId) => ({
  command: <Arguments extends unknown[], Result>(
    commandId: number,
    request: Writing<Arguments>,
    reply: Reading<Result>,
    timeoutMs: number = DEFALUT_COMMAND_TIMEOUT_MS,
  ): CommandRow<Arguments, Result> => ({ featureId, commandId, request, reply, timeoutMs }),

  /** The values go to the slot's callback in this order; a payload without all of them is dropped. */
  notification: <Arguments extends unknown[]>(
    notificationId: number,
    ...values: { [K in keyof Arguments]: Reading<Arguments[K]> }
  ): NotificationRow<Arguments> => ({
    featureId,
    notificationId,
    payload: list<Arguments>(...values),
  }),
});

/** The method that a row stands for: the operation itself, or the registration of its one callback. */
export type OperationOf<Row> =
  Row extends CommandRow<infer Arguments, infer Result>
    ? (...values: Arguments) => Promise<Result>
    : Row extends NotificationRow<infer Arguments>
      ? (callback: (...values: Arguments) => void) => void
      : never;

/** What the tables of rows may hold: each row under the name of the operation or slot that it makes. */
export type FeatureTable = {
  [Name in keyof DeviceOperations]?: RowOf<DeviceOperations[Name]>;
} & {
  [Name in keyof NotificationSlots]?: SlotRowOf<NotificationSlots[Name]>;
};

type RowOf<Operation> = Operation extends (...values: infer Arguments) => Promise<infer Result>
  ? CommandRow<Arguments, Result>
  : never;
type SlotRowOf<Slot> = Slot extends (callback: (...values: infer Arguments) => void) => void
  ? NotificationRow<Arguments>
  : never;

/** Byte layouts that devices of several protocols share. */
import { addressBytes, hexBytes, readPadded } from './bytes';
import type { Device } from './Device';
import { type DeviceRecord, type KeyEntry, type Patch, PHONE } from './DeviceRecord';

export type Answer = (device: Device, payload: number[]) => number[];
export type Change = Patch<DeviceRecord>;

/** Answers with what the record holds. */
export const read =
  (bytes: (state: DeviceRecord, payload: number[]) => number[]): Answer =>
  (device, payload) =>
    bytes(device.state, payload);

/** Takes a value of one or more bytes into the record. */
export const write =
  (change: (payload: number[], state: DeviceRecord) => Change): Answer =>
  (device, payload) => {
    device.write(change(payload, device.state));
    return [];
  };

/** Starts something; whatever comes of it is told by notifications. */
export const act =
  (action: (device: Device, payload: number[]) => void): Answer =>
  (device, payload) => {
    action(device, payload);
    return [];
  };

/** A request that the simulation does not know must be seen, not time out. */
export function answerWith(answer: Answer | undefined, name: string, payload: number[]) {
  if (!answer) throw new Error(`Simulated device: no answer to ${name} [${payload}]`);
  return (device: Device) => answer(device, payload);
}

const QUICK_HEAR_THROUGH = 16;

export const ambienceMode = ({ ambience, quickHearThrough }: DeviceRecord) =>
  quickHearThrough.on ? QUICK_HEAR_THROUGH : ambience.mode;

/** The second byte is the level of hear-through, or the preset of noise cancelling. */
export function selectAmbience(device: Device, [mode = 0, level = 0]: number[]): void {
  const detail = { 1: { level }, 2: { preset: level } }[mode];
  device.write({ ambience: { mode, ...detail } });
  device.change({ quickHearThrough: { on: false } });
}

const UNKNOWN = 255;
const LOW_PERCENT = 10;
const isLow = (percent: number) => Number(percent <= LOW_PERCENT);

/** Level and low flag of both buds. */
export const batteryBytes = ({ battery, buds }: DeviceRecord) => [
  battery.primary,
  isLow(battery.primary),
  buds.secondary ? battery.secondary : UNKNOWN,
  buds.secondary ? isLow(battery.secondary) : 0,
];

export const battery: Answer = ({ state, hasCaseBattery }) => [
  ...batteryBytes(state),
  ...(hasCaseBattery ? [state.battery.case] : []),
];

export const assignedKeys = read(({ keys }, [bud = 0, keyType = 0]) => {
  const entries = keys.assigned[`${bud}/${keyType}`] ?? [];
  return [
    entries.length,
    bud,
    keyType,
    ...entries.flatMap(({ operation, state, function: assigned }) => [operation, state, assigned]),
  ];
});

export const assignKeys = write(([count = 0, bud = 0, keyType = 0, ...bytes], state) => {
  const entries = Array.from({ length: count }, (_, index) => {
    const [operation = 0, keyState = 0, assigned = 0] = bytes.slice(3 * index);
    return { operation, state: keyState, function: assigned };
  });
  return withKeys(state, bud, keyType, entries);
});

/** A device keeps what a write does not name. */
export function withKeys(
  { keys }: DeviceRecord,
  bud: number,
  keyType: number,
  entries: KeyEntry[],
): Change {
  const isNamed = (old: KeyEntry) =>
    entries.some(({ operation, state }) => old.operation === operation && old.state === state);
  const key = `${bud}/${keyType}`;
  const kept = (keys.assigned[key] ?? []).filter((old) => !isNamed(old));
  return { keys: { assigned: { [key]: [...kept, ...entries] } } };
}

export const phoneAddress = read(() => addressBytes(PHONE.address));

export const rename = write((payload) => {
  const name = readPadded(payload).trimEnd();
  return { name, leName: name };
});

export const fastPairId = read(({ fastPair }) => hexBytes(fastPair.modelId));

/** Payloads of the notifications that a change brings about. */
export type Notice = (before: DeviceRecord, after: DeviceRecord) => number[][];

/** Feature, notification id and what it tells. */
export type NoticeTable = readonly (readonly [
  featureId: number,
  notificationId: number,
  notice: Notice,
])[];

export const noticesOf = (table: NoticeTable, before: DeviceRecord, after: DeviceRecord) =>
  table.flatMap(([featureId, commandId, notice]) =>
    notice(before, after).map((payload) => ({ featureId, commandId, payload })),
  );

/** One notification when the bytes are no longer the same. */
export const whenChanged =
  (bytes: (state: DeviceRecord) => number[]): Notice =>
  (before, after) =>
    String(bytes(before)) === String(bytes(after)) ? [] : [bytes(after)];

/** Track changed, and whether it plays. */
export const mediaNotice: Notice = ({ media: before }, { media: after }) => {
  const isOtherSong = before.title !== after.title || before.artist !== after.artist;
  return isOtherSong || before.playing !== after.playing
    ? [[Number(isOtherSong), Number(after.playing)]]
    : [];
};

export const handOverNotice: Notice = ({ buds: before }, { buds: after }) =>
  before.primary === after.primary ? [] : [[Number(after.primary === 'L')]];

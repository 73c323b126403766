/** The maker's own commands, which travel inside one GAIA v2 command: data in and data out, by id. */
import { reboot } from './actions';
import { bankOf, withBank } from './banks';
import { padded, readPadded, readS8, readUtf16, s8, u16, utf8, utf16 } from './bytes';
import { codecNumber, selectCodec } from './codecs';
import type { Device } from './Device';
import type { DeviceRecord } from './DeviceRecord';
import {
  type Answer,
  ambienceMode,
  batteryBytes,
  type Change,
  fastPairId,
  mediaNotice,
  type Notice,
  phoneAddress,
  read,
  selectAmbience,
  whenChanged,
  write,
} from './payloads';
import {
  activeNotice,
  beginPairing,
  changeProfile,
  connectSource,
  describeSource,
  disconnectSource,
  endPairing,
  forgetSource,
  listSources,
  reconnectedNotice,
  removedNotice,
} from './sources';
import { selectVolumeSteps } from './volume';

/** Most writes are answered with what was taken. */
const echoAfter =
  (action: (device: Device, payload: number[]) => void): Answer =>
  (device, payload) => {
    // An action that throws gives no echo. Command 48 with steps 4 ends so: selectVolumeSteps
    // knows the scales 0 to 3 and throws a RefusedRequest.
    action(device, payload);
    return payload;
  };
/**
 * For writes that are a plain change of the record. The echo is the payload as it came, not the
 * value as stored: command 45 with [5] stores true and answers [5].
 */
const echo = (change: (payload: number[]) => Change) =>
  echoAfter((device, payload) => device.write(change(payload)));

const NAME_LENGTH = 30;
/**
 * Commands 25, 26 and 27 carry the bytes 0 to 9, 10 to 19 and 20 to 29 of the name.
 */
const NAME_PART = 10;

/** A new name comes in three parts, and each takes effect at once. */
const namePart =
  (part: number): Answer =>
  (device, payload) => {
    // The present name is laid out at full length, so that a part replaces its own ten bytes and
    // leaves the others standing.
    const bytes = padded(utf8(device.state.name), NAME_LENGTH);
    // A payload of ten bytes keeps the later parts in their place; any other length would shift
    // them. The zero added for the search below serves a name that fills all 30 bytes: without it
    // indexOf would give -1, and slice would cut off the last byte.
    bytes.splice(part * NAME_PART, NAME_PART, ...payload);
    // What follows the first zero is the rest of a longer name.
    const name = readPadded(bytes.slice(0, [...bytes, 0].indexOf(0)));
    // The parts build on each other through the stored name, so they have to come in order. If the
    // name is "Ab" and part 1 comes first, its bytes lie behind a zero and are lost.
    device.write({ name, leName: name });
    return payload;
  };

/**
 * The second number depends on the mode: 0 in mode 0, the level in mode 1, the preset in mode 2,
 * and 0 in a mode beyond these. With mode 2, level 5 and preset 3 the answer ends in 3, 3, 5.
 */
function ambience(state: DeviceRecord) {
  const { mode, level, preset } = state.ambience;
  return [ambienceMode(state), [0, level, preset][mode] ?? 0, preset, level];
}

/**
 * Answers by command id. Many settings are read under one id and written under the next, as with
 * 12 and 13 or 41 and 42. What the device sends unasked has its ids in vendorNotices, and no id
 * stands in both tables.
 */
export const vendorAnswers: Record<number, Answer> = {
  12: read(({ keys }) => [keys.pattern]),
  13: echo(([pattern]) => ({ keys: { pattern } })),
  21: read((state) => [codecNumber(state)]),
  22: echoAfter((device, [mode = 0]) => selectCodec(device, mode)),
  23: read(({ codec }) => [codec.streaming]),
  24: echoAfter((device, [bootMode]) => {
    // The mode has to be stored before the restart, because gaiaV2Upgrade looks at it when the
    // update starts.
    device.write({ bootMode });
    // Models without an update mode keep the number and go on running.
    if (device.model.supportFeatures.updateMode) reboot(device);
  }),
  25: namePart(0),
  26: namePart(1),
  27: namePart(2),
  28: read(ambience),
  29: echoAfter(selectAmbience),
  32: read(({ buds }) => [Number(buds.secondary)]),
  37: read(({ firmware }) => u16(firmware.secondary)),
  39: read(({ name }) => padded(utf8(name), NAME_LENGTH)),
  40: read(batteryBytes),
  41: read(({ voice }) => [voice.assistant]),
  42: echo(([assistant]) => ({ voice: { assistant } })),
  44: read(({ power }) => [Number(power.offOnDisconnect)]),
  45: echo(([on]) => ({ power: { offOnDisconnect: on !== 0 } })),
  46: read(({ codec }) => [Number(codec.twsPlus)]),
  47: read(({ volume }) => [volume.steps]),
  48: echoAfter((device, [steps]) => selectVolumeSteps(device, steps)),
  49: read(({ volume }) => [volume.level]),
  50: echo(([level]) => ({ volume: { level } })),
  52: read(({ volume }) => [s8(volume.balance)]),
  53: echo(([balance]) => ({ volume: { balance: readS8(balance) } })),
  61: write(([bank = 0], state) => withBank(state, bank, { saved: true })),
  62: read((state, [bank = 0]) => {
    // The length counts the numbers that utf16 gives. Command 63 uses its own length byte to cut
    // the name, so whatever the payload carries beyond it is dropped.
    const name = utf16(bankOf(state, bank).name);
    return [bank, name.length, ...name];
  }),
  63: write(([bank = 0, length = 0, ...name], state) =>
    withBank(state, bank, { name: readUtf16(name.slice(0, length)) }),
  ),
  67: read(({ wearing }) => [Number(wearing.playPause)]),
  68: echo(([on]) => ({ wearing: { playPause: on !== 0 } })),
  69: read(({ wearing }) => [Number(wearing.powerOff)]),
  70: echo(([on]) => ({ wearing: { powerOff: on !== 0 } })),
  71: read(({ wearing }) => [Number(wearing.detection)]),
  72: echo(([on]) => ({ wearing: { detection: on !== 0 } })),
  76: fastPairId,
  78: read(({ firmware }) => firmware.build),
  79: read(({ call }) => [Number(call.noiseCancelling)]),
  80: echo(([on]) => ({ call: { noiseCancelling: on !== 0 } })),
  81: read(({ media }) => [Number(media.playing)]),
  82: read(({ media }) => utf8(media.title)),
  83: read(({ media }) => utf8(media.album)),
  84: read(({ media }) => utf8(media.artist)),
  86: listSources,
  87: describeSource,
  88: connectSource,
  89: disconnectSource,
  90: changeProfile,
  93: forgetSource,
  95: beginPairing,
  96: endPairing,
  97: phoneAddress,
  98: read(({ call }) => [Number(call.active)]),
};

/** This model knows no other hear-through, and tells of its one as of the quick one. */
const quickHearThroughState = ({ model, ambience, quickHearThrough }: DeviceRecord) =>
  model === 'NKP-FLT3' ? ambience.mode : Number(quickHearThrough.on);

/** Frames that the device sends by itself. The two about ambience keep a byte free in front. */
export const vendorNotices: readonly (readonly [id: number, notice: Notice])[] = [
  [30, whenChanged((state) => [0, state.ambience.mode])],
  [31, whenChanged((state) => [0, quickHearThroughState(state)])],
  [34, whenChanged(({ buds }) => [Number(buds.secondary)])],
  [51, whenChanged(({ volume }) => [volume.level])],
  [73, whenChanged(({ wearing }) => [Number(wearing.detection)])],
  [85, mediaNotice],
  [91, reconnectedNotice],
  [92, activeNotice],
  [94, removedNotice()],
  [99, whenChanged(({ call }) => [Number(call.active)])],
];

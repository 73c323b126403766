import { ProtocolType } from '../../src/Models/ProductIds';
import type { AirohaEqModule, AirohaModule } from '../../src/Native/modules/AirohaModule';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import {
  factoryReset,
  reboot,
  remoteControl,
  removeSource,
  setProfiles,
  swapRoles,
} from './actions';
import { bandsOf, bankOf, withBands, withBank } from './banks';
import {
  addressBytes,
  addressText,
  hexText,
  padded,
  readS8,
  readU16,
  readU24,
  readUtf16,
  s8,
  timerIdBytes,
  timerIdText,
  u16,
  u24,
  utf8,
  utf16,
} from './bytes';
import { CommandLink } from './CommandLink';
import { codecFlags, selectCodecFlags, selectLowLatency } from './codecs';
import type { Device } from './Device';
import type { DeviceRecord, TimerRecord } from './DeviceRecord';
import { oncePerPhone } from './oncePerPhone';
import {
  type Answer,
  act,
  answerWith,
  assignedKeys,
  assignKeys,
  battery,
  batteryBytes,
  fastPairId,
  handOverNotice,
  mediaNotice,
  type Notice,
  type NoticeTable,
  noticesOf,
  phoneAddress,
  read,
  rename,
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
  reconnectedSources,
  removedNotice,
  sourceInfo,
  sourceList,
  sourceOf,
} from './sources';
import { remainingSeconds, setTimer, setTimerState } from './timers';
import { selectVolumeSteps } from './volume';

const RESPONSE = 91;
const NOTIFICATION = 93;
const ERROR = 94;

/** Connection modes: the serial port of classic Bluetooth, and BLE. */
const SPP = 1;
const BLE = 2;

const TIMER_STATES = ['off', 'running', 'ringing'] as const;
const timerCode = ({ state }: TimerRecord) => TIMER_STATES.indexOf(state);

/** The secondary version comes as decimal numbers whose digits are the hexadecimal ones. */
const decimalVersion = (version: number) => u16(version).map((byte) => Number(hexText([byte])));

function timer(device: Device, [slot = 0]: number[]) {
  const record = device.state.timers[slot];
  if (!record) return [slot];
  const label = utf16(record.label);
  return [
    slot,
    ...timerIdBytes(record.id),
    record.sound,
    ...u24(record.seconds),
    timerCode(record),
    ...u24(remainingSeconds(device, record)),
    label.length,
    ...label,
  ];
}

function writeTimer(device: Device, [slot = 0, ...bytes]: number[]) {
  setTimer(device, slot, {
    id: timerIdText(bytes.slice(0, 6)),
    sound: bytes[6] ?? 0,
    seconds: readU24(bytes, 7),
    label: readUtf16(bytes.slice(11, 11 + (bytes[10] ?? 0))),
  });
}

const answers: Record<string, Answer> = {
  '112/0': read(({ firmware }) => u16(firmware.primary)),
  '112/1': read(({ firmware }) => firmware.build),
  '112/2': read(({ firmware }) => decimalVersion(firmware.secondary)),
  '112/3': read(({ name }) => padded(utf8(name), 16)),
  '112/4': rename,
  '112/5': battery,
  '112/6': read(({ codec }) => [codec.streaming]),
  '112/7': read(({ volume }) => [volume.steps]),
  '112/8': act((device, [steps]) => selectVolumeSteps(device, steps)),
  '112/9': read(({ volume }) => [volume.level]),
  '112/10': write(([level]) => ({ volume: { level } })),
  '112/11': read(({ volume }) => [s8(volume.balance)]),
  '112/12': write(([balance]) => ({ volume: { balance: readS8(balance) } })),
  '112/13': read(({ lowLatency }) => [Number(lowLatency), 0]),
  '112/14': act((device, [mode = 0]) => selectLowLatency(device, mode)),
  '112/15': act((device, [key = 0]) => remoteControl(device, key)),
  '112/22': fastPairId,
  '112/25': read(({ media }) => utf8(media.title)),
  '112/26': read(({ media }) => utf8(media.album)),
  '112/27': read(({ media }) => utf8(media.artist)),
  '112/29': read(({ buds }) => [Number(buds.primary === 'L')]),
  '112/30': act(reboot),
  '112/31': read(({ media }) => [Number(media.playing)]),
  '112/32': read(({ codec }) => [codecFlags(codec.mode)]),
  '112/33': act((device, [flags = 0]) => selectCodecFlags(device, flags)),
  '112/34': assignedKeys,
  '112/35': assignKeys,
  '112/38': read(({ keys }) => [keys.multiClickMs / 10]),
  '112/39': write(([interval = 0]) => ({ keys: { multiClickMs: interval * 10 } })),
  '112/40': read(({ voice }) => u16(voice.language)),
  '112/41': write((language) => ({ voice: { language: readU16(language) } })),
  '112/44': read(({ productId }) => u16(productId)),
  '112/45': act(factoryReset),
  '112/48': read(({ power }) => [Number(power.offWhenIdle), power.idleMinutes]),
  '112/49': write(([on, idleMinutes]) => ({ power: { offWhenIdle: on !== 0, idleMinutes } })),
  '112/50': timer,
  '112/51': act(writeTimer),
  '112/53': act((device, [slot = 0, code = 0]) =>
    setTimerState(device, slot, TIMER_STATES[code] ?? 'ringing'),
  ),
  '112/54': write(([play, sound = 0]) => ({ timerPreview: play ? sound : null })),
  '112/55': read(({ signal }) => [s8(signal.secondary)]),
  '112/56': read(({ colorId }) => [colorId]),
  '112/59': read(({ wearing }) => [wearing.attach]),
  '112/60': write(([attach]) => ({ wearing: { attach } })),
  '112/61': read(({ leAudio }) => [Number(leAudio.on)]),
  '112/62': write(([on]) => ({ leAudio: { on: on !== 0 } })),
  '112/63': read(({ eq }) => [Number(eq.backgroundMusic)]),
  '112/64': write(([on]) => ({ eq: { backgroundMusic: on !== 0 } })),

  '113/0': read(({ ambience }) => [ambience.mode]),
  '113/1': write(([mode]) => ({ ambience: { mode } })),
  '113/9': read(({ ambience }) => [ambience.cycle]),
  '113/10': write(([cycle]) => ({ ambience: { cycle } })),
  '113/11': read(({ talkThrough }) => [Number(talkThrough.on)]),
  '113/12': act((device, [on]) => device.change({ talkThrough: { on: on !== 0 } })),
  '113/13': read(({ talkThrough }) => [talkThrough.streamingLevel]),
  '113/14': write(([streamingLevel]) => ({ talkThrough: { streamingLevel } })),
  '113/15': read(({ talkThrough }) => [talkThrough.type - 1]),
  '113/16': write(([type = 0]) => ({ talkThrough: { type: type + 1 } })),
  '113/17': read(({ ambience }) => [ambience.level - 1]),
  '113/18': write(([level = 0]) => ({ ambience: { level: level + 1 } })),

  '114/0': read((state, [bank = 0]) => [bank, ...utf16(bankOf(state, bank).name)]),
  '114/1': write(([bank = 0, ...name], state) => withBank(state, bank, { name: readUtf16(name) })),
  '114/2': read(({ eq }) => [Number(eq.on)]),
  '114/3': write(([on]) => ({ eq: { on: on !== 0 } })),
  '114/4': read(({ eq }) => u16(eq.parameterId)),
  '114/5': write((id) => ({ eq: { parameterId: readU16(id) } })),

  '115/0': read(({ buds }) => [Number(buds.secondary)]),
  '115/1': listSources,
  '115/2': describeSource,
  '115/3': connectSource,
  '115/4': disconnectSource,
  '115/5': changeProfile,
  '115/8': forgetSource,
  '115/9': beginPairing,
  '115/10': endPairing,
  '115/11': phoneAddress,
  '115/12': ({ faults }) => [faults.appConnections ?? 1],
  '115/14': read(({ leAudio }) => sourceList(leAudio.sources)),
  '115/15': read(({ leAudio }, address) =>
    sourceInfo(sourceOf(leAudio.sources, addressText(address))),
  ),
  '115/16': act((device, address) => setProfiles(device, addressText(address), 1, true, 'leAudio')),
  '115/17': act((device, address) =>
    setProfiles(device, addressText(address), 1, false, 'leAudio'),
  ),
  '115/19': act((device, address) => removeSource(device, addressText(address), 'leAudio')),
  '115/20': read(({ leAudio }) => [Number(leAudio.broadcast)]),

  '116/0': read(({ call }) => [Number(call.active)]),
  '116/1': read(({ call }) => [call.sidetone.state]),
  '116/2': write(([state]) => ({ call: { sidetone: { state } } })),
  '116/3': read(({ call }) => [Number(call.noiseCancelling)]),
  '116/4': write(([on]) => ({ call: { noiseCancelling: on !== 0 } })),
};

/** Commands of the chip itself. Its numbers come with the least significant byte first. */
const raceAnswers: Record<number, Answer> = {
  3285: read(({ address }) => addressBytes(address).reverse()),
  3287: act(swapRoles),
};

const leSources = ({ leAudio }: DeviceRecord) => leAudio.sources;

const sourceNotice =
  (of: (state: DeviceRecord) => DeviceRecord['sources']): Notice =>
  (before, after) =>
    reconnectedSources(of(before), of(after)).map(({ address, connected }) => [
      ...addressBytes(address),
      connected,
    ]);

const timerNotice: Notice = ({ timers: before }, { timers: after }) =>
  after.flatMap((record, slot) =>
    record.state === before[slot]?.state ? [] : [[slot, timerCode(record)]],
  );

const notices: NoticeTable = [
  [112, 5, whenChanged(batteryBytes)],
  [112, 6, whenChanged(({ codec }) => [codec.streaming])],
  [112, 9, whenChanged(({ volume }) => [volume.level])],
  [112, 13, whenChanged(({ lowLatency }) => [Number(lowLatency), 0])],
  [112, 16, whenChanged(({ wearing }) => [Number(wearing.detection)])],
  [112, 28, mediaNotice],
  [112, 52, timerNotice],
  [113, 0, whenChanged(({ ambience }) => [ambience.mode])],
  [113, 11, whenChanged(({ talkThrough }) => [Number(talkThrough.on)])],
  [114, 2, whenChanged(({ eq }) => [Number(eq.on)])],
  [115, 0, whenChanged(({ buds }) => [Number(buds.secondary)])],
  [115, 6, sourceNotice(({ sources }) => sources)],
  [115, 7, activeNotice],
  [115, 8, removedNotice()],
  [115, 13, handOverNotice],
  [115, 18, sourceNotice(leSources)],
  [115, 19, removedNotice(leSources)],
  [115, 20, whenChanged(({ leAudio }) => [Number(leAudio.broadcast)])],
  [116, 0, whenChanged(({ call }) => [Number(call.active)])],
];

const airohaFront = oncePerPhone((phone) => {
  const emit = (featureId: number, commandId: number, type: number, payload: number[]) =>
    phone.emit('AirohaModule', 'onReceivedAirohaNkCommand', {
      featureId,
      commandId,
      payload,
      type,
    });

  const link = new CommandLink(phone, ProtocolType.AIROHA, {
    dropped: () => phone.emit('AirohaModule', 'onAirohaDeviceDisconnected', undefined),
    changed: (before, after, report) => {
      for (const { featureId, commandId, payload } of noticesOf(notices, before, after)) {
        report(() => emit(featureId, commandId, NOTIFICATION, payload));
      }
    },
  });

  let mode = phone.os === 'ios' ? BLE : SPP;
  /** A device that is linked over LE Audio alone has no classic link for the serial port. */
  const reaches = ({ state }: Device) => mode === BLE || !state.leAudio.linked;

  const module: AirohaModule = {
    initialize: () => phone.answer(() => {}),
    connect: (id, done) => link.connect(id, done, reaches),
    disconnect: () => link.disconnect(),
    dispose: () => link.disconnect(),
    isConnected: (id) => link.isConnected(id),
    setConnectionMode: (wanted) =>
      phone.answer(() => {
        mode = wanted;
      }),
    getPrimaryRssi: () => link.call('getPrimaryRssi', ({ state }) => state.signal.primary),

    sendCommand(featureId, commandId, payload) {
      const name = `${featureId}/${commandId}`;
      link.request(name, answerWith(answers[name], name, payload), (reply) =>
        reply.refused
          ? emit(featureId, commandId, ERROR, [1])
          : emit(featureId, commandId, RESPONSE, reply.value),
      );
    },

    sendAirohaCommand(raceId, payload) {
      const name = `race/${raceId}`;
      link.request(name, answerWith(raceAnswers[raceId], name, payload), (reply) =>
        phone.emit('AirohaModule', 'onReceivedAirohaCommand', {
          raceId,
          payload: reply.refused ? [1] : reply.value,
          type: reply.refused ? ERROR : RESPONSE,
        }),
      );
    },
  };

  const eqModule: AirohaEqModule = {
    initialize: () => link.call('initialize', () => true),
    getEqBank: () => link.call('getEqBank', ({ state }) => state.eq.bank),
    setEqBank: (bank) => link.call('setEqBank', (device) => device.write({ eq: { bank } })),
    getEqParams: (bank) => link.call('getEqParams', ({ state }) => bandsOf(state, bank)),
    setEqParam: (bank, bands) =>
      link.call('setEqParam', (device) => device.write(withBands(device.state, bank, bands))),
    saveEqParam: (bank) =>
      link.call('saveEqParam', (device) =>
        device.write(withBank(device.state, bank, { saved: true })),
      ),
    dispose: () => {},
  };

  return { module, eqModule };
});

export const airohaModule = (phone: SimulatedPhone) => airohaFront(phone).module;
export const airohaEqModule = (phone: SimulatedPhone) => airohaFront(phone).eqModule;

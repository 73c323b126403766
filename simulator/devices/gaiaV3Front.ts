import { ProtocolType } from '../../src/Models/ProductIds';
import type { GaiaV3Module } from '../../src/Native/modules/GaiaV3Module';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { awaitPhone, cancelPersonalization, measure, reboot, remoteControl } from './actions';
import { bankOf, withBands, withBank } from './banks';
import { hex4, padded, readS8, readS16, readU16, readUtf16, s8, u16, utf8, utf16 } from './bytes';
import { CommandLink } from './CommandLink';
import { codecFlags, selectCodec, selectCodecFlags, selectLowLatency } from './codecs';
import type { BankRecord, DeviceRecord } from './DeviceRecord';
import {
  type Answer,
  act,
  ambienceMode,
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

const NOTIFICATION = 1;
const RESPONSE = 2;
const ERROR = 3;

/** Four hexadecimal digits as characters: 0x1011 travels as 31 30 31 31. */
const versionText = (version: number) => utf8(hex4(version));

/** The device counts Google's assistant as 1 and Amazon's as 2, the app the other way round. */
const swapAssistants = (option = 0) => [0, 2, 1][option] ?? option;

/** Gains in 1/60 dB, frequencies in 1/3 Hz, widths in 1/4096. */
function bandBytes({ globalGain, bandNum, gains, freq, q }: BankRecord) {
  const bands = Array.from({ length: bandNum }, (_, band) => [
    ...u16((gains[band] ?? 0) * 60),
    ...u16((freq[band] ?? 0) * 3),
    ...u16((q[band] ?? 0) * 4096),
    255,
  ]);
  return [...u16(globalGain * 60), bandNum, ...bands.flat()];
}

function setBands([bank = 0, ...bytes]: number[], state: DeviceRecord) {
  const bandNum = bytes[2] ?? 0;
  const bands = Array.from({ length: bandNum }, (_, band) => 3 + 7 * band);
  const q = (at: number) => Math.round((readU16(bytes, at + 4) / 4096) * 100) / 100;
  return withBands(state, bank, {
    globalGain: readS16(bytes) / 60,
    bandNum,
    gains: bands.map((at) => readS16(bytes, at) / 60),
    freq: bands.map((at) => readU16(bytes, at + 2) / 3),
    q: bands.map(q),
  });
}

const answers: Record<string, Answer> = {
  '112/0': read(({ firmware }) => versionText(firmware.primary)),
  '112/1': read(({ firmware }) => firmware.build),
  '112/2': read(({ firmware }) => versionText(firmware.secondary)),
  '112/3': read(({ name }) => padded(utf8(name), 16)),
  '112/4': rename,
  '112/5': battery,
  '112/6': read(({ codec }) => [codec.streaming]),
  '112/7': read(({ codec }) => [codec.mode]),
  '112/8': act((device, [mode = 0]) => selectCodec(device, mode)),
  '112/9': read(({ keys }) => [keys.pattern]),
  '112/10': write(([pattern]) => ({ keys: { pattern } })),
  '112/11': read(({ volume }) => [volume.steps]),
  '112/12': act((device, [steps]) => selectVolumeSteps(device, steps)),
  '112/13': read(({ volume }) => [volume.level]),
  '112/14': write(([level]) => ({ volume: { level } })),
  '112/15': read(({ volume }) => [s8(volume.balance)]),
  '112/16': write(([balance]) => ({ volume: { balance: readS8(balance) } })),
  '112/17': read(({ lowLatency }) => [Number(lowLatency), 0]),
  '112/18': act((device, [mode = 0]) => selectLowLatency(device, mode)),
  '112/19': act((device, [key = 0]) => remoteControl(device, key)),
  '112/20': read(({ voice }) => [voice.promptType]),
  '112/21': write(([promptType]) => ({ voice: { promptType } })),
  '112/22': read(({ wearing }) => [Number(wearing.detection)]),
  '112/23': write(([on]) => ({ wearing: { detection: on !== 0 } })),
  '112/24': read(({ wearing }) => [Number(wearing.playPause)]),
  '112/25': write(([on]) => ({ wearing: { playPause: on !== 0 } })),
  '112/26': read(({ wearing }) => [Number(wearing.powerOff)]),
  '112/27': write(([on]) => ({ wearing: { powerOff: on !== 0 } })),
  '112/28': act(awaitPhone),
  '112/29': fastPairId,
  '112/30': read(({ keys }, [key = 0, operation = 0]) => [
    key,
    operation,
    keys.functionKeys[`${key}/${operation}`] ?? 0,
  ]),
  '112/31': write(([key, operation, assigned = 0]) => ({
    keys: { functionKeys: { [`${key}/${operation}`]: assigned } },
  })),
  '112/32': read(({ keys: { touch } }) => [Number(touch.on), touch.sensitivity]),
  '112/33': write(([on, sensitivity]) => ({ keys: { touch: { on: on !== 0, sensitivity } } })),
  '112/34': read(({ media }) => utf8(media.title)),
  '112/35': read(({ media }) => utf8(media.album)),
  '112/36': read(({ media }) => utf8(media.artist)),
  '112/38': read(({ buds }) => [Number(buds.primary === 'L')]),
  '112/39': act(reboot),
  '112/40': read(({ media }) => [Number(media.playing)]),
  '112/41': read(({ voice }) => [swapAssistants(voice.assistant)]),
  '112/42': write(([assistant]) => ({ voice: { assistant: swapAssistants(assistant) } })),
  '112/43': read(({ codec }) => [codecFlags(codec.mode)]),
  '112/44': act((device, [flags = 0]) => selectCodecFlags(device, flags)),
  '112/45': assignedKeys,
  '112/46': assignKeys,
  '112/47': read(({ keys }) => keys.assistant),
  '112/48': write((assistant) => ({ keys: { assistant } })),
  '112/49': read(({ keys }) => [keys.multiClickMs / 10]),
  '112/50': write(([interval = 0]) => ({ keys: { multiClickMs: interval * 10 } })),
  '112/51': read(({ firmware }) => u16(firmware.voicePrompts)),

  '113/1': read((state) => [ambienceMode(state), state.ambience.preset, state.ambience.level]),
  '113/2': act(selectAmbience),
  '113/4': act((device) => measure(device, 'optimization')),
  '113/6': read((state) => [Number(state.ambience.personalized)]),
  '113/7': act((device) => measure(device, 'personalization')),
  '113/9': write(() => ({ ambience: { personalized: false } })),
  '113/10': read(({ quickHearThrough }) => [quickHearThrough.mode]),
  '113/11': write(([mode]) => ({ quickHearThrough: { mode } })),
  '113/12': read(({ quickHearThrough }) => [Number(quickHearThrough.muted)]),
  '113/13': write(([muted]) => ({ quickHearThrough: { muted: muted !== 0 } })),
  '113/14': act(cancelPersonalization),
  '113/15': read((state) => [state.ambience.cycle]),
  '113/16': write(([cycle]) => ({ ambience: { cycle } })),

  '114/1': read(({ eq }) => [Number(eq.on)]),
  '114/2': write(([on]) => ({ eq: { on: on !== 0 } })),
  '114/3': read(({ eq }) => [eq.bank]),
  '114/4': write(([bank]) => ({ eq: { bank } })),
  '114/5': read((state, [bank]) => bandBytes(bankOf(state, bank))),
  '114/6': write(setBands),
  '114/7': write(([bank = 0], state) => withBank(state, bank, { saved: true })),
  '114/8': read((state, [bank]) => utf16(bankOf(state, bank).name)),
  '114/9': write(([bank = 0, ...name], state) => withBank(state, bank, { name: readUtf16(name) })),

  '115/1': read(({ buds }) => [Number(buds.secondary)]),
  '115/2': listSources,
  '115/3': describeSource,
  '115/4': connectSource,
  '115/5': disconnectSource,
  '115/6': changeProfile,
  '115/9': forgetSource,
  '115/10': beginPairing,
  '115/11': endPairing,
  '115/12': phoneAddress,
  '115/13': ({ faults }) => [faults.appConnections ?? 1],

  '116/1': read(({ call }) => [Number(call.active)]),
  '116/2': read(({ call }) => [call.codec]),
  '116/3': read(({ call }) => [call.sidetone.state]),
  '116/4': write(([state]) => ({ call: { sidetone: { state } } })),
  '116/5': read(({ call }) => [call.microphone]),
  '116/6': write(([microphone]) => ({ call: { microphone } })),
};

const optimizedNotice: Notice = (before, { ambience: { optimization } }) =>
  before.ambience.optimization.running && !optimization.running ? [[optimization.result]] : [];

const CANCELLED = 2;

const personalizedNotice: Notice = (before, { ambience: { personalization } }) =>
  before.ambience.personalization.running && !personalization.running
    ? [[personalization.cancelled ? CANCELLED : personalization.result, ...personalization.leaks]]
    : [];

const notices: NoticeTable = [
  [112, 5, whenChanged(batteryBytes)],
  [112, 6, whenChanged(({ codec }) => [codec.streaming])],
  [112, 13, whenChanged(({ volume }) => [volume.level])],
  [112, 17, whenChanged(({ lowLatency }) => [Number(lowLatency), 0])],
  [112, 22, whenChanged(({ wearing }) => [Number(wearing.detection)])],
  [112, 37, mediaNotice],
  [113, 1, whenChanged((state) => [state.ambience.mode])],
  [113, 3, whenChanged(({ quickHearThrough }) => [Number(quickHearThrough.on)])],
  [113, 5, optimizedNotice],
  [113, 8, personalizedNotice],
  [115, 1, whenChanged(({ buds }) => [Number(buds.secondary)])],
  [115, 7, reconnectedNotice],
  [115, 8, activeNotice],
  [115, 9, removedNotice()],
  [115, 14, handOverNotice],
  [116, 1, whenChanged(({ call }) => [Number(call.active)])],
];

export function gaiaV3Module(phone: SimulatedPhone): GaiaV3Module {
  const emit = (featureId: number, commandId: number, type: number, payload: number[]) =>
    phone.emit('GaiaV3Module', 'onReceivedGaiaV3Command', { featureId, commandId, payload, type });

  const link = new CommandLink(phone, ProtocolType.GAIA_V3, {
    dropped: () => phone.emit('GaiaV3Module', 'onGaiaV3DeviceDisconnected', undefined),
    changed: (before, after, report) => {
      for (const { featureId, commandId, payload } of noticesOf(notices, before, after)) {
        report(() => emit(featureId, commandId, NOTIFICATION, payload));
      }
    },
  });

  return {
    initialize: () => phone.answer(() => {}),
    connect: (id, done) => link.connect(id, done),
    disconnect: () => link.disconnect(),
    dispose: () => link.disconnect(),
    isConnected: (id) => link.isConnected(id),
    sendCommand(featureId, commandId, payload) {
      const name = `${featureId}/${commandId}`;
      link.request(name, answerWith(answers[name], name, payload), (reply) =>
        reply.refused
          ? emit(featureId, commandId, ERROR, [1])
          : emit(featureId, commandId, RESPONSE, reply.value),
      );
    },
  };
}

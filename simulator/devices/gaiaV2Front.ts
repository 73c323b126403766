import { ProtocolType } from '../../src/Models/ProductIds';
import type { GaiaV2Module } from '../../src/Native/modules/GaiaV2Module';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { awaitPhone, reboot, remoteControl } from './actions';
import { bankOf, withBands } from './banks';
import { hex4, readS16, readU16, u16 } from './bytes';
import { CommandLink } from './CommandLink';
import type { BankRecord, DeviceRecord } from './DeviceRecord';
import { type Answer, act, answerWith, read, write } from './payloads';
import { gaiaV2Upgrade } from './update/gaiaV2Update';
import { vendorAnswers, vendorNotices } from './vendorCommands';
import { batteryVoltage } from './voltages';

const VENDOR = 0x0800;
const SUCCESS = 0;
const FAILURE = 1;

const FREQUENCY = 1;
const GAIN = 2;

/** One value of a bank is found by the bank and by band and kind, which share a byte. */
function parameter(state: DeviceRecord, [bank = 0, place = 0]: number[]): number[] {
  const { bandNum, freq, gains, q } = bankOf(state, bank);
  const band = place >> 4;
  if (band === 0) return u16(bandNum);
  const values = [0, (freq[band - 1] ?? 0) * 3, (gains[band - 1] ?? 0) * 60, q[band - 1] ?? 0];
  return u16(values[place & 0x0f] ?? 0);
}

function setParameter(state: DeviceRecord, [bank = 0, place = 0, ...value]: number[]) {
  const bands: BankRecord = bankOf(state, bank);
  const index = (place >> 4) - 1;
  const changed = (list: readonly number[], next: number) =>
    list.map((old, at) => (at === index ? next : old));
  const kind = place & 0x0f;
  return withBands(state, bank, {
    ...(kind === GAIN && { gains: changed(bands.gains, readS16(value) / 60) }),
    ...(kind === FREQUENCY && { freq: changed(bands.freq, readU16(value) / 3) }),
  });
}

/** A group begins with its length; each member takes four bytes. */
const members = ([high = 0, low = 0, ...bytes]: number[]) =>
  Array.from({ length: readU16([high, low]) }, (_, index) => bytes.slice(4 * index, 4 * index + 4));

const parameterGroup = read((state, payload) => [
  ...payload.slice(0, 2),
  ...members(payload).flatMap((member) => [...member.slice(0, 2), ...parameter(state, member)]),
]);

const setParameterGroup = act((device, payload) => {
  for (const member of members(payload)) device.write(setParameter(device.state, member));
});

/** Standard commands by id; the status byte goes in front of what they give. */
const answers: Record<string, Answer> = {
  '0x0202': act(reboot),
  '0x020A': write(([promptType]) => ({ voice: { promptType } })),
  '0x0212': write(([language]) => ({ voice: { language } })),
  '0x0214': write(([bank]) => ({ eq: { bank } })),
  '0x021A': write((payload, state) => setParameter(state, payload)),
  '0x021B': setParameterGroup,
  '0x021D': act(awaitPhone),
  '0x021F': act((device, [key = 0]) => remoteControl(device, key)),
  '0x0220': (device, [on = 0]) => {
    device.write({ eq: { on: on !== 0 } });
    return [on];
  },
  '0x022E': act(() => {}),
  '0x0282': read(({ bootMode }) => [bootMode]),
  '0x028A': read(({ voice }) => [voice.promptType]),
  '0x0292': read(({ voice }) => [voice.language]),
  '0x0294': read(({ eq }) => [eq.bank]),
  '0x029A': read((state, address) => [...address.slice(0, 2), ...parameter(state, address)]),
  '0x029B': parameterGroup,
  '0x02A0': read(({ eq }) => [Number(eq.on)]),
  '0x0302': read((state) => u16(batteryVoltage(state))),
  '0x0304': read(({ firmware }) => [0, 0, 0, 0, 0, 0, ...u16(firmware.primary)]),
  // The key comes first and its value last: no new firmware waits to be installed.
  '0x0710': (_, [high = 0, low = 0]) => [high, low, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0],
};

const hex = (id: number) => `0x${hex4(id)}`;

export function gaiaV2Module(phone: SimulatedPhone): GaiaV2Module {
  const emit = (commandId: number, payload: number[]) =>
    phone.emit('GaiaV2Module', 'receiveCommand', { commandId, payload });
  const tellName = () =>
    link.deliver(() => {
      if (phone.os !== 'ios' || !link.device) return;
      phone.emit('GaiaV2Module', 'deviceNameChanged', { device_name: link.device.state.name });
    });

  const link = new CommandLink(phone, ProtocolType.GAIA_V2, {
    dropped: () => phone.emit('GaiaV2Module', 'deviceDisconnected', undefined),
    changed: (before, after, report) => {
      for (const [id, notice] of vendorNotices) {
        for (const data of notice(before, after)) {
          report(() => emit(VENDOR, [0, id, ...data]));
        }
      }
      if (before.name !== after.name) tellName();
    },
  });

  const sendVendor = ([, id = 0, ...data]: number[]) => {
    const name = `v${id}`;
    const answer = answerWith(vendorAnswers[id], name, data);
    const handle: typeof answer = (device) => {
      const before = device.state.name;
      const reply = answer(device);
      // An iPhone's Bluetooth tells of a new name, whoever gave it.
      if (device.state.name !== before) tellName();
      return reply;
    };
    link.request(name, handle, (reply) =>
      emit(VENDOR, reply.refused ? [FAILURE, id] : [SUCCESS, id, SUCCESS, ...reply.value]),
    );
  };

  return {
    ...gaiaV2Upgrade(phone, link),
    initalize: (done) => {
      if (done) phone.later(done, 1);
    },
    connect: (id, done) =>
      link.connect(id, (connected) => {
        done(connected);
        if (connected) tellName();
      }),
    disconnect: () => link.disconnect(),
    isConnected: (id) => link.isConnected(id),
    sendCommand(commandId, payload) {
      if (commandId === VENDOR) return sendVendor(payload);
      const name = hex(commandId);
      link.request(name, answerWith(answers[name], name, payload), (reply) =>
        emit(commandId, reply.refused ? [FAILURE] : [SUCCESS, ...reply.value]),
      );
    },
  };
}

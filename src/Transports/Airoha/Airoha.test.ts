import {
  connect,
  connectTo,
  listen,
  run,
  type Setting,
  sent,
  start,
  WAITING,
} from '../../../simulator/testing/drive';
import { phone, wait } from '../../../simulator/testing/phone';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import type { CommandTransport, OperationName, SlotName } from '../CommandTransport';
import { Airoha } from './Airoha';

const REPLY = 91;
const NOTIFICATION = 93;

let transport: CommandTransport;
let device: Awaited<ReturnType<typeof connectTo>>;
const lost = jest.fn();
eventBus.on(DeviceDisconnectedEvent, lost);

beforeEach(async () => {
  transport = new Airoha();
  device = await connectTo(transport, 'LUN7');
  lost.mockClear();
});

afterEach(() => {
  device.fault({ silent: undefined, refuse: undefined, delayMs: undefined });
  transport.dispose();
});

/** A packet that no simulated device sends of itself. */
async function receive(featureId: number, commandId: number, type: number, payload: number[]) {
  phone.emit('AirohaModule', 'onReceivedAirohaNkCommand', { featureId, commandId, type, payload });
  await wait(1);
}

const LAPTOP = '3C:22:FB:7A:01:9C';
const LAPTOP_BYTES = [0x3c, 0x22, 0xfb, 0x7a, 0x01, 0x9c];
const timer = { timerId: '010203040506', labelName: 'AB', sound: 2, time: 3600 };

test.each<Setting>([
  [
    'setDeviceName',
    ['Ada'],
    [112, 4, [65, 100, 97, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]],
    'getDeviceName',
    [],
    'Ada',
  ],
  ['setCodecModeV2', [7], [112, 33, [7]], 'getCodecModeV2', [], 7],
  ['setVolumeBalance', [-2], [112, 12, [0xfe]], 'getVolumeBalance', [], -2],
  ['setEqNickName', [101, 'Añ'], [114, 1, [101, 0, 65, 0, 0xf1]], 'getEqNickName', [101], 'Añ'],
  ['setEqAppParameterId', [0x0102], [114, 5, [1, 2]], 'getEqAppParameterId', [], 0x0102],
  ['setBgmMode', [1], [112, 64, [1]], 'getBgmMode', [], 1],
  ['setAmbiecneModeV2', [1], [113, 1, [1]], 'getAmbienceModeV2', [], 1],
  ['setHearThroughLevel', [3], [113, 18, [2]], 'getHearThroughLevel', [], 3],
  ['setTtEqIndex', [2], [113, 16, [1]], 'getTtEqIndex', [], 2],
  ['setVpLanguage', [257], [112, 41, [1, 1]], 'getVpLanguage', [], 257],
  ['setCallNoiseCancelling', [1], [116, 4, [1]], 'getCallNoiseCancelling', [], 1],
  ['setMultiClickInterval', [304], [112, 39, [30]], 'getMultiClickInterval', [], 300],
  ['setAutoPowerOffOnIdle', [1, 15], [112, 49, [1, 15]], 'getAutoPowerOffOnIdle', [], [1, 15]],
  ['setBudsAttachSetting', [2], [112, 60, [2]], 'getBudsAttachSetting', [], 2],
  [
    'setBudsTimerParameters',
    [1, timer],
    [112, 51, [1, 1, 2, 3, 4, 5, 6, 2, 0, 0x0e, 0x10, 4, 0, 65, 0, 66]],
    'getBudsTimerParameters',
    [1],
    { param: timer, state: { state: 1, remainingTime: 0 } },
  ],
  ['setLeaMode', [1], [112, 62, [1]], 'getLeaMode', [], 1],
  [
    'removePairedDevice',
    [LAPTOP],
    [115, 8, LAPTOP_BYTES],
    'getPairedDeviceList',
    [],
    ['A4:5E:60:12:34:56'],
  ],
  ['avRemoteControlPlay', [], [112, 15, [0x44]], 'getPlayingMediaState', [], 1],
])('%s%j sends %j, and %s%j reads it back', async (write, args, bytes, read, readArgs, result) => {
  await run(transport, write, args, 300);
  expect(sent()).toEqual([bytes]);
  expect(await run(transport, read, readArgs)).toEqual(result);
});

test.each<[OperationName, unknown[], number, number, number[], unknown]>([
  ['getApplicationVersion', [], 112, 0, [1, 18], 0x0112],
  ['getSecondaryFirmwareVersion', [], 112, 2, [1, 18], 0x0118],
  ['getSecondaryRssi', [], 112, 55, [0xc4], -60],
  ['getEqNickName', [1], 114, 0, [1, 0, 65, 0, 0, 0, 66, 0], 'AB'],
  ['getBgmMode', [], 112, 63, [], 'command parse error: []'],
  [
    'getLeaBondedDeviceInfo',
    [LAPTOP],
    115,
    15,
    [...LAPTOP_BYTES, 1, 65, 1, 0],
    { bdAddress: LAPTOP, name: 'A', connectionState: 1, activeState: 0 },
  ],
  ['getLeaBondedDeviceInfo', [LAPTOP], 115, 15, [1, 2], 'bdAddrBytes2Str: Invalid argument'],
  ['getLeaBondedDeviceList', [], 115, 14, [200, 1], 'command parse error: [200,1]'],
  [
    'getBudsTimerParameters',
    [0],
    112,
    50,
    [0, 1, 2, 3, 4, 5, 123, 2, 0, 0, 60, 3, 0, 0, 9, 0],
    {
      param: { timerId: '010203040523', labelName: '', sound: 2, time: 60 },
      state: { state: 2, remainingTime: 9 },
    },
  ],
])('%s%j reads %i/%i %j', async (name, args, featureId, commandId, payload, result) => {
  device.fault({ silent: true });
  const outcome = start(transport, name, args);
  await receive(featureId, commandId, REPLY, payload);
  expect(outcome()).toEqual(result);
});

test('the chip gives the address and swaps the buds', async () => {
  expect(await run(transport, 'getBdAddress')).toBe(device.state.address);
  expect(sent('sendAirohaCommand')).toEqual([[0x0cd5, [0]]]);
  expect(await run(transport, 'doRoleSwitch')).toBeUndefined();
  expect(sent('sendAirohaCommand')).toEqual([[0x0cd7, []]]);
});

test('only a response of the chip answers its command', async () => {
  device.fault({ silent: true });
  const address = start(transport, 'getBdAddress');
  phone.emit('AirohaModule', 'onReceivedAirohaCommand', { raceId: 0x0cd5, type: 94, payload: [] });
  await wait(4999);
  expect(address()).toBe(WAITING);
  await wait(1);
  expect(address()).toBe('timeout: raceId: 0x0CD5 payload: [0x00]');
});

test.each<[SlotName, number, number, number[], unknown[] | null]>([
  ['setOnHandOver', 115, 13, [], []],
  ['setOnBudsTimerStateChanged', 112, 52, [1, 1], [1, 0]],
  ['setOnPairedDeviceStateChanged', 115, 6, [...LAPTOP_BYTES, 0], [LAPTOP, 0, 0]],
  ['setOnPairedDeviceStateChanged', 115, 6, [...LAPTOP_BYTES, 2], [LAPTOP, 1, 2]],
  ['setOnPairedDeviceStateChanged', 115, 6, [1, 2], null],
  ['setOnActiveDeviceChanged', 115, 7, [...LAPTOP_BYTES, 0], null],
  ['setOnLeaBroadcastStateChanged', 115, 20, [1], [1]],
])('%s hears %i/%i %j as %j', async (slot, featureId, id, payload, values) => {
  const heard = listen(transport, slot);
  await receive(featureId, id, NOTIFICATION, payload);
  expect(heard).toEqual(values ? [[slot, ...values]] : []);
});

test('follows what changes at the device', async () => {
  const heard = listen(
    transport,
    'setOnVolumeLevelChanged',
    'setOnAmbienceModeChanged',
    'setOnTalkThroughStateChanged',
    'setOnEqStateChanged',
  );
  device.change({
    volume: { level: 3 },
    ambience: { mode: 2 },
    talkThrough: { on: true },
    eq: { on: false },
  });
  await wait(100);
  expect(heard).toEqual([
    ['setOnVolumeLevelChanged', 3],
    ['setOnAmbienceModeChanged', 2],
    ['setOnTalkThroughStateChanged', 1],
    ['setOnEqStateChanged', 0],
  ]);
});

test('refusal, silence and a late reply', async () => {
  device.fault({ refuse: ['112/5'] });
  expect(await run(transport, 'getBatteryInfo')).toBe('command error featureId: 112 commandId: 5 ');
  device.fault({ refuse: undefined, silent: true });
  expect(await run(transport, 'getGfpsModelId', [], 14999)).toBe(WAITING);
  device.fault({ silent: undefined, delayMs: 6000 });
  expect(await run(transport, 'getVolumeLevel', [], 5000)).toBe(
    'timeout: featureId: 0x0070, pduId: 0x0009 payload: []',
  );
  device.fault({ delayMs: undefined });
  await wait(2000);
  expect(await run(transport, 'getVolumeLevel')).toBe(device.state.volume.level);
});

test('a disconnected command waits on, a disposed transport answers at once', async () => {
  device.fault({ silent: true });
  const [battery, name, address] = [
    start(transport, 'getBatteryInfo'),
    start(transport, 'getDeviceName'),
    start(transport, 'getBdAddress'),
  ];
  transport.disconnect();
  await wait(100);
  expect(battery()).toBe(WAITING);
  transport.dispose();
  await wait(1);
  expect([battery(), name(), address()]).toEqual([
    'command parse error: []',
    '',
    'bdAddrBytes2Str: Invalid argument',
  ]);
});

test('a lost link is reported once, however often the transport connected', async () => {
  transport.disconnect();
  expect(await connect(transport, 'LUN7')).toEqual([true]);
  phone.unlink('LUN7');
  await wait(1000);
  expect(lost).toHaveBeenCalledTimes(1);
});

test('saves of the equalizer run one after another, and its switch waits for them', async () => {
  device.fault({ silent: ['saveEqParam'] });
  const [first, second] = [1, 2].map((bank) => start(transport, 'saveEqParameter', [bank]));
  const off = start(transport, 'setEqState', [0]);
  await wait(4999);
  expect(sent('saveEqParam')).toEqual([[1]]);

  device.fault({ silent: undefined, delayMs: 300 });
  start(transport, 'saveEqParameter', [3]);
  await wait(600);
  expect([first?.(), second?.(), off()]).toEqual(['command timeout', undefined, WAITING]);
  expect(sent('saveEqParam')).toEqual([[2], [3]]);
  expect(sent()).toEqual([]);
  await wait(100);
  expect(sent()).toEqual([[114, 3, [0]]]);
});

test('LUN7 gets the switch of its equalizer a second later', async () => {
  start(transport, 'setEqState', [0]);
  await wait(999);
  expect(sent()).toEqual([]);
  await wait(10);
  expect(sent()).toEqual([[114, 3, [0]]]);
});

test('without its equalizer the device does not count as connected', async () => {
  device.fault({ silent: ['initialize'] });
  const done = jest.fn();
  transport.connect(device.state.address, done, 23);
  await wait(5000);
  expect(done).not.toHaveBeenCalled();
  await wait(1000);
  expect(done.mock.calls).toEqual([[false]]);
});

test.each<[OperationName, string]>([
  ['getVolumeLevel', 'timeout: featureId: 0x0070, pduId: 0x0009 payload: []'],
  ['getBdAddress', 'timeout: raceId: 0x0CD5 payload: [0x00]'],
])('%s sent over a dead link does not take a reply of the next one', async (name, failure) => {
  const answer = await run(transport, name);
  transport.disconnect();
  await wait(100);
  const stale = start(transport, name);
  expect(await connect(transport, 'LUN7')).toEqual([true]);

  expect(await run(transport, name)).toBe(answer);
  expect(stale()).toBe(failure);
});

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
import { GaiaV3 } from './GaiaV3';

const NOTIFICATION = 1;
const REPLY = 2;

let transport: CommandTransport;
let device: Awaited<ReturnType<typeof connectTo>>;
const lost = jest.fn();
eventBus.on(DeviceDisconnectedEvent, lost);

beforeEach(async () => {
  transport = new GaiaV3();
  device = await connectTo(transport, 'LUN6');
  lost.mockClear();
});

afterEach(() => {
  device.fault({ silent: undefined, refuse: undefined, delayMs: undefined });
  transport.dispose();
});

/** A packet that no simulated device sends of itself. */
async function receive(featureId: number, commandId: number, type: number, payload: number[]) {
  phone.emit('GaiaV3Module', 'onReceivedGaiaV3Command', { featureId, commandId, type, payload });
  await wait(1);
}

const LAPTOP = '3C:22:FB:7A:01:9C';
const LAPTOP_BYTES = [0x3c, 0x22, 0xfb, 0x7a, 0x01, 0x9c];
const curve = {
  globalGain: -6,
  bandNum: 2,
  gains: [1.5, -0.5],
  freq: [80, 12500],
  q: [0.83, 0.67],
};

test.each<Setting>([
  [
    'setDeviceName',
    ['Ada é 1'],
    [112, 4, [65, 100, 97, 32, 32, 49, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]],
    'getDeviceName',
    [],
    'Ada  1',
  ],
  ['setCodecModeV2', [7], [112, 44, [7]], 'getCodecModeV2', [], 7],
  ['setLowLatencyMode', [1, 0], [112, 18, [1, 0]], 'getLowLatencyMode', [], [1, 0]],
  ['setVolumeBalance', [-5], [112, 16, [0xfb]], 'getVolumeBalance', [], -5],
  [
    'setEqParams',
    [63, curve],
    [
      114,
      6,
      [
        63, 0xfe, 0x98, 2, 0, 0x5a, 0, 0xf0, 0x0d, 0x47, 255, 0xff, 0xe2, 0x92, 0x7c, 0x0a, 0xb8,
        255,
      ],
    ],
    'getEqParams',
    [63],
    curve,
  ],
  ['setEqNickName', [63, 'Añ'], [114, 9, [63, 0, 65, 0, 0xf1]], 'getEqNickName', [63], 'Añ'],
  [
    'setAmbiecneMode',
    [1, 4],
    [113, 2, [1, 4]],
    'getAmbienceMode',
    [],
    { mode: 1, ncLevel: 3, htLevel: 4 },
  ],
  ['setQhtMode', [1], [113, 11, [1]], 'getQhtMode', [], 1],
  ['setVpType', [1], [112, 21, [1]], 'getVpType', [], 1],
  ['setVoiceAssistant', [2], [112, 42, [1]], 'getVoiceAssistant', [], 2],
  [
    'setAssistantKeySetting',
    [0, 1, 2],
    [112, 48, [0, 1, 2]],
    'getAssistantKeySetting',
    [],
    [0, 1, 2],
  ],
  ['setSidetoneSetting', [1, 5], [116, 4, [1]], 'getSidetoneSetting', [], [1, 0]],
  [
    'setFunctionKeySetting',
    [1, 0, 7],
    [112, 31, [1, 0, 7]],
    'getFunctionKeySetting',
    [1, 0],
    [1, 0, 7],
  ],
  ['setMultiClickInterval', [405], [112, 50, [41]], 'getMultiClickInterval', [], 410],
  ['setEarDetectionMode', [0], [112, 23, [0]], 'getEarDetectionMode', [], 0],
  [
    'removePairedDevice',
    [LAPTOP],
    [115, 9, LAPTOP_BYTES],
    'getPairedDeviceList',
    [],
    ['A4:5E:60:12:34:56'],
  ],
  ['avRemoteControlPause', [], [112, 19, [0x45]], 'getPlayingMediaState', [], 0],
])('%s%j sends %j, and %s%j reads it back', async (write, args, bytes, read, readArgs, result) => {
  await run(transport, write, args, 300);
  expect(sent()).toEqual([bytes]);
  expect(await run(transport, read, readArgs)).toEqual(result);
});

test('keys travel with their number in front', async () => {
  const functions = [
    { operation: 0, state: 1, function: 9 },
    { operation: 2, state: 0, function: 0 },
  ];
  await run(transport, 'setKeyAssignSettings', [1, 0, functions]);
  expect(sent()).toEqual([[112, 46, [2, 1, 0, 0, 1, 9, 2, 0, 0]]]);
});

const cutName = [0x41, 0xe3, 0x81];

test.each<[OperationName, unknown[], number, number, number[], unknown]>([
  ['getApplicationVersion', [], 112, 0, [0x30, 0x31, 0x41, 0x33], 419],
  ['getApplicationVersion', [], 112, 0, [0x31, 0x32, 0x47, 0x34], 0x12],
  ['getApplicationVersion', [], 112, 0, [0x47, 0, 0, 0], 'command parse error: [71,0,0,0]'],
  [
    'getBatteryInfo',
    [],
    112,
    5,
    [80, 0, 75, 1, 60],
    { level: 80, lowBattState: 0, slaveLevel: 75, slaveLowBattState: 1, caseLevel: 60 },
  ],
  ['getBatteryInfo', [], 112, 5, [80, 0, 75], 'command parse error: [80,0,75]'],
  ['getVpId', [], 112, 51, [0x12], 0x1200],
  ['getTouchSensitivity', [], 112, 32, [1], [1, undefined]],
  ['getVoiceAssistant', [], 112, 41, [7], 7],
  ['getAssistantKeySetting', [], 112, 47, [2, 0, 0], 'command parse error: [2,0,0]'],
  ['getAmbienceModeCycle', [], 113, 15, [255], 255],
  [
    'getAmbienceModeCycle',
    [],
    113,
    15,
    [4],
    'getAmbienceModeCycle: Ambience mode cycle is unknown.',
  ],
  [
    'getEqParams',
    [1],
    114,
    5,
    [0, 0, 0],
    { globalGain: 0, bandNum: 0, gains: [], freq: [], q: [] },
  ],
  [
    'getEqParams',
    [1],
    114,
    5,
    [0, 0, 1, 0, 0, 0, 0, 0, 0],
    'command parse error: [0,0,1,0,0,0,0,0,0]',
  ],
  ['getKeyAssignSettings', [0, 0], 112, 45, [1, 0, 0, 4, 5], 'command parse error: [1,0,0,4,5]'],
  ['getPairedDeviceList', [], 115, 2, [0], []],
  ['getAppBdAddress', [], 115, 12, [...LAPTOP_BYTES, 0], 'bdAddrBytes2Str: Invalid argument'],
  // A name and a title that the device cut in the middle of a character
  [
    'getPairedDeviceInfo',
    [LAPTOP],
    115,
    3,
    [...LAPTOP_BYTES, 4, 0x20, ...cutName, 3, 1, 3],
    { bdAddress: LAPTOP, name: 'A\uFFFD', connectionState: 3, activeState: 1, supportedProfile: 3 },
  ],
  ['getPlayingMediaTitle', [], 112, 34, cutName, 'A\uFFFD'],
])('%s%j reads %i/%i %j', async (name, args, featureId, commandId, payload, result) => {
  device.fault({ silent: true });
  const outcome = start(transport, name, args);
  await receive(featureId, commandId, REPLY, payload);
  expect(outcome()).toEqual(result);
});

test.each<[OperationName, unknown[], string]>([
  ['setLowLatencyMode', [1], 'setLowLatencyMode: invalid argument'],
  ['setEqParams', [1, { bandNum: 0, gains: [], freq: [] }], 'setEqParams: Invalid params'],
  ['setDeviceName', ['Seventeen letters'], 'The name is longer than 16'],
  ['getBootMode', [], 'Method not implemented.'],
])('%s%j fails before anything is sent', async (name, args, message) => {
  expect(await run(transport, name, args)).toBe(message);
  expect(sent()).toEqual([]);
});

test('operations that these devices lack are absent', () => {
  expect(transport.getProductId).toBeUndefined();
  expect('setOnEqStateChanged' in transport).toBe(false);
});

test('follows what changes at the device', async () => {
  const heard = listen(
    transport,
    'setOnBatteryInfoChanged',
    'setOnVolumeLevelChanged',
    'setOnAmbienceModeChanged',
    'setOnPairedDeviceRemoved',
    'setOnCallStateChanged',
  );
  device.change({
    battery: { primary: 9 },
    volume: { level: 3 },
    ambience: { mode: 2 },
    call: { active: true },
  });
  await wait(100);
  expect(heard).toEqual([
    [
      'setOnBatteryInfoChanged',
      { level: 9, lowBattState: 1, slaveLevel: 75, slaveLowBattState: 0 },
    ],
    ['setOnVolumeLevelChanged', 3],
    ['setOnAmbienceModeChanged', 2],
    ['setOnCallStateChanged', 1],
  ]);
});

test.each<[SlotName, number, number, number[], unknown[] | null]>([
  ['setOnHandOver', 115, 14, [1], []],
  ['setOnPlayingMediaChanged', 112, 37, [], [undefined, undefined]],
  ['setOnNcOptimizationCompleted', 113, 5, [], [undefined]],
  ['setOnNcPersonalizationCompleted', 113, 8, [0, 4], [0, 4, 0]],
  ['setOnLowLatencyModeChanged', 112, 17, [1], [1, 0]],
  ['setOnPairedDeviceStateChanged', 115, 7, [...LAPTOP_BYTES, 1, 3], [LAPTOP, 1, 3]],
  ['setOnPairedDeviceStateChanged', 115, 7, [...LAPTOP_BYTES, 1], null],
  ['setOnBatteryInfoChanged', 112, 5, [80, 0, 75], null],
  ['setOnActiveDeviceChanged', 115, 8, [...LAPTOP_BYTES, 0], null],
])('%s hears %i/%i %j as %j', async (slot, featureId, id, payload, values) => {
  const heard = listen(transport, slot);
  await receive(featureId, id, NOTIFICATION, payload);
  expect(heard).toEqual(values ? [[slot, ...values]] : []);
});

test('a refusal fails the operation and leaves the transport usable', async () => {
  device.fault({ refuse: ['113/2'] });
  expect(await run(transport, 'setAmbiecneMode', [2, 1])).toBe(
    'command error response: 0x01, featureId: 113 commandId: 2 payload: 0x01',
  );
  expect(await run(transport, 'getVolumeLevel')).toBe(device.state.volume.level);
});

test('a silent device costs 5 seconds, or 15 for what is playing', async () => {
  device.fault({ silent: true });
  const title = start(transport, 'getPlayingMediaTitle');
  expect(await run(transport, 'getBatteryInfo', [], 4999)).toBe(WAITING);
  expect(await run(transport, 'getApplicationVersion', [300], 300)).toBe(
    'timeout: featureId: 0x0070, pduId: 0x0000 payload: []',
  );
  expect(title()).toBe(WAITING);
  await wait(10000);
  expect(title()).toBe('timeout: featureId: 0x0070, pduId: 0x0022 payload: []');
});

test('a late reply is dropped', async () => {
  device.fault({ delayMs: 6000 });
  expect(await run(transport, 'getVpType', [], 5000)).toMatch('timeout: ');
  device.fault({ delayMs: undefined });
  await wait(2000);
  expect(await run(transport, 'getVpType')).toBe(device.state.voice.promptType);
});

test('of two equal commands the older gets the first reply, and notifications answer neither', async () => {
  device.fault({ silent: true });
  const [older, younger] = [start(transport, 'getVolumeLevel'), start(transport, 'getVolumeLevel')];
  await receive(112, 13, NOTIFICATION, [1]);
  expect([older(), younger()]).toEqual([WAITING, WAITING]);
  await receive(112, 13, REPLY, [2]);
  expect([older(), younger()]).toEqual([2, WAITING]);
  await receive(112, 13, REPLY, [3]);
  expect(younger()).toBe(3);
});

test('disconnecting ends every wait, reports no lost link and frees the slots', async () => {
  device.fault({ silent: true });
  const heard = listen(transport, 'setOnVolumeLevelChanged');
  const [read, write] = [start(transport, 'getVpType'), start(transport, 'setVpType', [1])];
  transport.disconnect();
  await wait(100);
  expect([read(), write()]).toEqual(['command parse error: []', undefined]);

  expect(await connect(transport, 'LUN6')).toEqual([true]);
  device.change({ volume: { level: 12 } });
  await wait(100);
  expect(heard).toEqual([]);
  expect(lost).not.toHaveBeenCalled();
});

test('a lost link is reported once, however often the transport connected', async () => {
  expect(await connect(transport, 'LUN6')).toEqual([true]);
  const heard = listen(transport, 'setOnVolumeLevelChanged', 'setOnVolumeLevelChanged');
  device.change({ volume: { level: 5 } });
  await wait(100);
  expect(heard).toHaveLength(1);
  phone.unlink('LUN6');
  await wait(1000);
  expect(lost).toHaveBeenCalledTimes(1);
  expect(await connect(transport, 'LUN6')).toEqual([false]);
});

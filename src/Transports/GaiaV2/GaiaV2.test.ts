import { listen, run, start, WAITING } from '../../../simulator/testing/drive';
import { phone, wait } from '../../../simulator/testing/phone';
import { DeviceModelType } from '../../Models/ProductIds';
import type { CommandTransport, OperationName } from '../CommandTransport';

const NK = 0x0800;
type Frame = [commandId: number, payload: number[]];

/** What the device answers to the next commands, in order; then it stays silent. */
let replies: number[][] = [];
let sent: Frame[] = [];

const receive = (commandId: number, payload: number[]) =>
  phone.emit('GaiaV2Module', 'receiveCommand', { commandId, payload });

phone.provide({
  GaiaV2Module: () => ({
    initalize: () => {},
    connect: (_id: string, done: (connected: boolean) => void) => phone.later(() => done(true)),
    disconnect: () => {},
    sendCommand: (id: number, payload: number[]) => {
      sent.push([id, payload]);
      const reply = replies.shift();
      if (reply) receive(id, reply);
    },
  }),
});

// Loaded after its native module is there, which it initialises while it loads.
const { GaiaV2 } = require('./GaiaV2') as typeof import('./GaiaV2');

async function connected(model: DeviceModelType = DeviceModelType.NKP_DAR6) {
  const transport: CommandTransport = new GaiaV2();
  transport.connect('00:11:22:33:44:55', () => {}, model);
  await wait(1);
  return transport;
}

beforeEach(() => {
  replies = [];
  sent = [];
});

const text = (value: string) => [...Buffer.from(value)];
const SOURCE = [0xaa, 0xbb, 0xcc, 0xdd, 0xee, 0x0f];

interface Case {
  name: OperationName;
  args?: unknown[];
  frames: Frame[];
  replies: number[][];
  result?: unknown;
}

test.each<Case>([
  {
    name: 'getApplicationVersion',
    frames: [[0x0304, []]],
    replies: [[0, 1, 2, 3, 4, 5, 6, 0x12, 0x34]],
    result: 0x1234,
  },
  {
    name: 'getApplicationVersion',
    frames: [[0x0304, []]],
    replies: [[0, 1, 2, 3, 4, 5, 6, 7]],
    result:
      'gaia command parse error: id: 0x0304, payload: [0x00,0x01,0x02,0x03,0x04,0x05,0x06,0x07]',
  },
  { name: 'avRemoteControlPause', frames: [[0x021f, [0x46]]], replies: [[0]] },
  {
    name: 'retrievePsKey',
    args: [25],
    frames: [[0x0710, [0, 25]]],
    replies: [[0, 9]],
    result: [0, 9],
  },
  {
    name: 'getEqBank',
    frames: [[0x0294, []]],
    replies: [[1]],
    result: 'error response: id: 0x0294, payload: [0x01]',
  },
  {
    name: 'getEqParams',
    args: [1],
    frames: [
      [0x029a, [1, 0x00]],
      [0x029b, [0, 2, 1, 0x11, 0, 0, 1, 0x21, 0, 0]],
      [0x029b, [0, 2, 1, 0x12, 0, 0, 1, 0x22, 0, 0]],
    ],
    replies: [
      [0, 1, 0x00, 0, 2],
      [0, 0, 2, 1, 0x11, 0x0b, 0xb8, 1, 0x21, 0x75, 0x30],
      [0, 0, 2, 1, 0x12, 0, 60, 1, 0x22, 0xff, 0x2e],
    ],
    result: { bandNum: 2, freq: [1000, 10000], gains: [1, -3.5] },
  },
  {
    name: 'setEqParams',
    args: [1, { bandNum: 2, freq: [1000, 10000], gains: [1, -3.5] }],
    frames: [[0x021b, [0, 2, 1, 0x12, 0, 60, 1, 0x22, 0xff, 0x2e, 0, 0]]],
    replies: [[0]],
  },
  {
    name: 'setEqGain',
    args: [1, 1, -3.5, 10000],
    frames: [[0x021a, [1, 0x22, 0xff, 0x2e, 0]]],
    replies: [[0]],
  },
  {
    name: 'getAmbienceMode',
    frames: [[NK, [0, 28]]],
    replies: [[0, 28, 0, 1, 5]],
    result: { mode: 1, currentLevel: 5, ncLevel: 0, htLevel: 0 },
  },
  {
    name: 'setAmbiecneMode',
    args: [2],
    frames: [[NK, [0, 29, 2, 0]]],
    replies: [[0, 29, 0, 2, 0]],
  },
  {
    name: 'getBatteryInfo',
    frames: [[NK, [0, 40]]],
    replies: [[0, 40, 0, 80, 1]],
    result: { level: 80, lowBattState: 1 },
  },
  {
    name: 'setVolumeBalance',
    args: [-3],
    frames: [[NK, [0, 53, 0xfd]]],
    replies: [[0, 53, 0, 0xfd]],
  },
  {
    name: 'getVolumeBalance',
    frames: [[NK, [0, 52]]],
    replies: [[0, 52, 0, 0xfd]],
    result: -3,
  },
  {
    name: 'getVolumeLevel',
    frames: [[NK, [0, 49]]],
    replies: [[0, 49, 5]],
    result: 'nk command error response: 0x05, payload: 0x00,0x31,0x05',
  },
  {
    name: 'getVolumeLevel',
    frames: [[NK, [0, 49]]],
    replies: [[0, 49, 0]],
    result: 'nk command parse error: 0x00,0x31,0x00',
  },
  {
    name: 'setAutoPowerOffTimer',
    args: [1],
    frames: [[NK, [0, 45, 1]]],
    replies: [[0, 45, 0, 1]],
    result: 1,
  },
  {
    name: 'getEqNickName',
    args: [3],
    frames: [[NK, [0, 62, 3]]],
    replies: [[0, 62, 0, 3, 4, 0, 0x4d, 0x30, 0x42]],
    result: 'Mあ',
  },
  {
    name: 'getEqNickName',
    args: [3],
    frames: [[NK, [0, 62, 3]]],
    replies: [[0, 62, 0, 3, 6, 0, 0x4d, 0x30, 0x42]],
    result: 'nk command GetEqNickName invalid length 6',
  },
  {
    name: 'setEqNickName',
    args: [3, 'Mあ'],
    frames: [[NK, [0, 63, 3, 4, 0, 0x4d, 0x30, 0x42]]],
    replies: [[0, 63, 0]],
  },
  {
    name: 'getPlayingMediaTitle',
    frames: [[NK, [0, 82]]],
    // The device cuts the title in the middle of its last character.
    replies: [[0, 82, 0, ...text('Caf'), 0, 0xc3]],
    result: 'Caf\uFFFD',
  },
  { name: 'getPlayingMediaTitle', frames: [[NK, [0, 82]]], replies: [[0, 82, 0]], result: '' },
  {
    name: 'getPairedDeviceList',
    frames: [[NK, [0, 86]]],
    replies: [[0, 86, 0, 1, ...SOURCE]],
    result: ['AA:BB:CC:DD:EE:0F'],
  },
  {
    name: 'getPairedDeviceList',
    frames: [[NK, [0, 86]]],
    replies: [[0, 86, 0, 2, ...SOURCE]],
    result: 'nk command parse error: 0x00,0x56,0x00,0x02,0xAA,0xBB,0xCC,0xDD,0xEE,0x0F',
  },
  {
    name: 'getPairedDeviceInfo',
    args: ['aa:bb:cc:dd:ee:0f'],
    frames: [[NK, [0, 87, ...SOURCE]]],
    replies: [[0, 87, 0, ...SOURCE, 4, ...text('Ada '), 3, 1, 3]],
    result: {
      bdAddress: 'AA:BB:CC:DD:EE:0F',
      name: 'Ada',
      connectionState: 3,
      activeState: 1,
      supportedProfile: 3,
    },
  },
  {
    name: 'changeProfileOfConnectedDevice',
    args: ['AA:BB:CC:DD:EE:0F', 1, 0],
    frames: [[NK, [0, 90, ...SOURCE, 1, 0]]],
    replies: [[0, 90, 0]],
  },
  {
    name: 'getDeviceName',
    frames: [[NK, [0, 39]]],
    replies: [[0, 39, 0, ...text('NKP-DAR6'), ...Array<number>(22).fill(0)]],
    result: 'NKP-DAR6',
  },
  {
    name: 'setDeviceName',
    args: ['Anné, my earbuds'],
    frames: [
      [NK, [0, 25, ...text('Ann, my ea')]],
      [NK, [0, 26, ...text('rbuds'), 0, 0, 0, 0, 0]],
      [NK, [0, 27, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]],
    ],
    replies: [25, 26, 27].map((id) => [0, id, 0, ...Array<number>(10).fill(0)]),
  },
  {
    name: 'setDeviceName',
    args: ['x'.repeat(31)],
    frames: [],
    replies: [],
    result: 'The name is longer than 30',
  },
])('$name: $result', async ({ name, args = [], frames, replies: answers, result }) => {
  const transport = await connected();
  replies = [...answers];
  expect(await run(transport, name, args)).toEqual(result);
  expect(sent).toEqual(frames);
});

test('replies find the oldest command with their id, and events find none', async () => {
  const transport = await connected();
  const heard = listen(transport, 'setOnSecondaryStateChanged');
  const first = start(transport, 'getEqBank');
  const second = start(transport, 'getEqBank');
  const volume = start(transport, 'getVolumeLevel');
  receive(NK, [0, 34, 1]);
  receive(0x0294, [0, 3]);
  await wait(1);
  expect([first(), second(), volume()]).toEqual([3, WAITING, WAITING]);
  receive(NK, [0, 49, 0, 8]);
  receive(0x0294, [0, 4]);
  await wait(1);
  expect([second(), volume()]).toEqual([4, 8]);
  expect(heard).toEqual([['setOnSecondaryStateChanged', 1]]);
});

test('a late reply does not answer the next command', async () => {
  const transport = await connected();
  expect(await run(transport, 'getEqBank', [], 5000)).toBe('timeout: id: 0x0294, payload: []');
  receive(0x0294, [0, 3]);
  await wait(1);
  const next = start(transport, 'getEqBank');
  receive(0x0294, [0, 4]);
  await wait(1);
  expect(next()).toBe(4);
});

test('a version request waits on when the device only confirms it', async () => {
  const transport = await connected();
  const version = start(transport, 'getApplicationVersion', [15000]);
  receive(0x0304, [0]);
  await wait(14000);
  receive(0x0304, [0, 0, 0, 0, 0, 0, 0, 2, 1]);
  await wait(1);
  expect(version()).toBe(0x0201);
});

test('giving up the link ends the waiting commands of all transports', async () => {
  const transport = await connected();
  const other = await connected();
  const bank = start(transport, 'getEqBank');
  const level = start(other, 'getVolumeLevel');
  transport.disconnect();
  await wait(1);
  expect([bank(), level()]).toEqual([
    'error response: id: 0x0294, payload: []',
    'error response: id: 0x0800, payload: []',
  ]);
});

test('notifications reach the callback of their slot until the transport is disposed', async () => {
  const transport = await connected();
  const heard: unknown[] = [];
  transport.setOnVolumeLevelChanged?.(() => heard.push('replaced'));
  transport.setOnVolumeLevelChanged?.((level) => heard.push(level));
  transport.setOnAmbienceModeChanged?.((mode) => heard.push(mode));
  transport.setOnPairedDeviceStateChanged?.((...values) => heard.push(values));
  const notify = async () => {
    receive(NK, [0, 51, 7]);
    receive(NK, [0, 30, 0, 2]);
    receive(NK, [0, 91, ...SOURCE, 1, 3]);
    receive(NK, [0, 91, ...SOURCE]);
    receive(NK, [1, 51, 9]);
    await wait(1);
  };
  await notify();
  expect(heard).toEqual([7, 2, ['AA:BB:CC:DD:EE:0F', 1, 3]]);
  transport.dispose();
  await notify();
  expect(heard).toHaveLength(3);
});

test('the FLT3 tells quick hear-through as its ambience mode', async () => {
  const transport = await connected(DeviceModelType.NKP_FLT3);
  const heard: unknown[] = [];
  transport.setOnAmbienceModeChanged?.((mode) => heard.push(mode));
  transport.setOnQuickHearThroughStateChanged?.(() => heard.push('registered'));
  receive(NK, [0, 31, 0, 1]);
  await wait(1);
  expect(heard).toEqual([1]);
});

test('operations that GAIA v2 devices lack are absent or fail with their text', async () => {
  const transport = await connected();
  expect('getProductId' in transport).toBe(false);
  expect(transport.setOnHandOver).toBeUndefined();
  expect(await run(transport, 'getLowLatencyMode')).toBe('GaiaV2 Method not implemented.');
  expect(await run(transport, 'getCallPreset')).toBe('Method not implemented.');
  expect(sent).toEqual([]);
});

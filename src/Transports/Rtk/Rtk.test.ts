import { run, start, WAITING } from '../../../simulator/testing/drive';
import { phone, wait } from '../../../simulator/testing/phone';
import { DeviceModelType } from '../../Models/ProductIds';
import { AmbienceMode } from '../../Models/SoundTypes';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import type { CommandTransport, OperationName } from '../CommandTransport';
import { Rtk } from './Rtk';

/** What the native side answers, by method; a method without an answer stays silent. */
let answers: Record<string, unknown> = {};

const nativeSide = () =>
  new Proxy(
    {},
    {
      get: (_target, method: string) => {
        if (method === 'init') return (done: () => void) => phone.later(done);
        if (method === 'connect') {
          return (_id: string, done: (linked: unknown) => void) =>
            phone.later(() => done(answers.connect ?? true));
        }
        return () =>
          method in answers ? phone.answer(() => answers[method]) : new Promise(() => {});
      },
    },
  );

phone.provide({ RtkModule: nativeSide, RtkEqModule: nativeSide, RtkDfuModule: nativeSide });

beforeEach(() => {
  answers = {};
});

async function connected(model: DeviceModelType): Promise<CommandTransport> {
  const transport: CommandTransport = new Rtk();
  const done = jest.fn();
  transport.connect('00:11:22:33:44:55', done, model);
  await wait(10);
  expect(done.mock.calls).toEqual([[true]]);
  phone.calls.length = 0;
  return transport;
}

/** Native calls since the connection, without the phone's own timers. */
const sent = () =>
  phone.calls
    .filter(({ module }) => module.startsWith('Rtk'))
    .map(({ method, args }) => [method, ...args]);

const { NKP_ORB6, NKP_STV2, NKP_LUN3plus, NKP_CUB2, NKP_ORB8 } = DeviceModelType;
const SOURCE = 'AA:BB:CC:DD:EE:0f';
const SOURCE_BYTES = [0xaa, 0xbb, 0xcc, 0xdd, 0xee, 0x0f];
const listening = (listeningMode: number, scenarioIndex: number) => ({
  getListeningMode: { listeningMode, scenarioIndex },
});

interface Read {
  model?: DeviceModelType;
  operation: OperationName;
  args?: unknown[];
  native: Record<string, unknown>;
  result: unknown;
}

test.each<Read>([
  {
    operation: 'getApplicationVersion',
    native: { getFwVersionV1: [33, 50, 67, 84] },
    result: 4660,
  },
  {
    model: NKP_ORB8,
    operation: 'getApplicationVersion',
    native: { getFwVersionV2: [1, 2, 3, 4] },
    result: 0x1234,
  },
  {
    model: NKP_STV2,
    operation: 'getApplicationVersion',
    native: { isConnected: false, getAppUiVersion: 0x01020304 },
    result: 0x1234,
  },
  {
    model: NKP_STV2,
    operation: 'getApplicationVersion',
    native: { isConnected: true, getAppUiVersion: -1 },
    result: 0,
  },
  {
    operation: 'getBatteryInfo',
    native: { getBudBatteryInfo: { primaryBattery: 80, secondaryBattery: 75 } },
    result: { level: 80, lowBattState: 0, slaveLevel: 75, slaveLowBattState: 0 },
  },
  {
    model: NKP_STV2,
    operation: 'getBatteryInfo',
    native: { getBatteryStatus: { primaryBattery: 80, secondaryBattery: 255 } },
    result: { level: 80, lowBattState: 0, slaveLevel: 255, slaveLowBattState: 0 },
  },
  { operation: 'getAmbienceModeV2', native: listening(2, 0), result: AmbienceMode.NOISE_CANCEL },
  { operation: 'getAmbienceModeV2', native: listening(3, 0), result: AmbienceMode.HEAR_THROUGH },
  { operation: 'getAmbienceModeV2', native: listening(3, 3), result: AmbienceMode.UNSPECIFIED },
  { operation: 'getAmbienceModeV2', native: listening(3, 4), result: AmbienceMode.OFF },
  {
    model: NKP_LUN3plus,
    operation: 'getAmbienceModeV2',
    native: listening(3, 3),
    result: AmbienceMode.NOISE_CANCEL,
  },
  {
    model: NKP_CUB2,
    operation: 'getAmbienceModeV2',
    native: listening(3, 3),
    result: AmbienceMode.OFF,
  },
  { operation: 'getHearThroughLevel', native: { getAptVolume: 0 }, result: 1 },
  { operation: 'getNoiseCancellingGain', native: { getAptVolume: 5 }, result: { rch: 5, lch: 5 } },
  {
    operation: 'getAmbienceModeCycle',
    native: { getAmbienceModeCycle: 4 },
    result: 'getAmbienceModeCycle: Ambience mode cycle is unknown.',
  },
  { operation: 'getTouchSensitivity', native: { getTouchSensitivity: [1, 0] }, result: [1, 1] },
  { operation: 'getSecondaryRssi', native: { getSecondaryRssi: 60 }, result: -60 },
  { operation: 'getPrimaryRssiIos', native: {}, result: 0 },
  { operation: 'getEqNickName', args: [3], native: { getEqNickname: null }, result: '' },
  {
    operation: 'getEqParams',
    args: [1],
    native: { getEqParams: { bandNum: 2, gains: [6.04, -3.96], freq: [60, 9000], q: [2, 1, 7] } },
    result: { bandNum: 2, gains: [6, -4], freq: [60, 9000], q: [1.4, 0.8, 1], globalGain: 0 },
  },
  {
    operation: 'getPairedDeviceInfo',
    args: [SOURCE],
    native: { getPairedDeviceInfo: { bdAddress: SOURCE, name: '6\u0012', activeState: 1 } },
    result: { bdAddress: SOURCE, name: 'Unknown Device', activeState: 1 },
  },
  {
    operation: 'getBudsTimerParameters',
    args: [0],
    native: {
      getBudsTimerParameters: {
        appId: [1, 2, 3, 4, 5, 123],
        label: 'Tea',
        soundId: 2,
        time: 180,
        state: 0,
        remainingTime: 42,
      },
    },
    result: {
      param: { timerId: '010203040523', labelName: 'Tea', sound: 2, time: 180 },
      state: { state: 0, remainingTime: 42 },
    },
  },
])('$operation reads $native', async ({ model = NKP_ORB6, operation, args, native, result }) => {
  answers = native;
  expect(await run(await connected(model), operation, args ?? [])).toEqual(result);
});

interface Write {
  model?: DeviceModelType;
  operation: OperationName;
  args: unknown[];
  calls: unknown[][];
}

const flat = { bandNum: 2, gains: [0, 10], freq: [60, 9000], globalGain: 0 };

test.each<Write>([
  { operation: 'setAmbiecneModeV2', args: [1], calls: [['setListeningMode', 3, 0]] },
  { operation: 'setAmbiecneModeV2', args: [2], calls: [['setListeningMode', 2, 0]] },
  { operation: 'setAmbiecneModeV2', args: [0], calls: [['setListeningMode', 0, 0]] },
  {
    model: NKP_LUN3plus,
    operation: 'setAmbiecneModeV2',
    args: [2],
    calls: [['setListeningMode', 3, 3]],
  },
  { operation: 'setHearThroughLevel', args: [1], calls: [['setAptVolume', 0]] },
  { operation: 'setNoiseCancellingGain', args: [{ rch: 4, lch: 9 }], calls: [['setAptVolume', 4]] },
  { operation: 'setTouchSensitivity', args: [1, 1], calls: [['setTouchSensitivity', 1, 0]] },
  { operation: 'setMultiTouchInterval', args: [449], calls: [['setMultiTouchInterval', 4]] },
  { operation: 'setMultiTouchInterval', args: [450], calls: [['setMultiTouchInterval', 5]] },
  { operation: 'setLowLatencyMode', args: [1, 0], calls: [['setLowLatencyMode', 1]] },
  {
    operation: 'setEqParams',
    args: [1, { ...flat, q: [0.7, 1, 5] }],
    calls: [['setEqParams', 1, { ...flat, q: [0.7, 1.8, 1] }]],
  },
  {
    operation: 'setEqGain',
    args: [1, 0, -10, 60, 1],
    calls: [['setEqParam', 1, 0, -10, 60, 1.8]],
  },
  {
    operation: 'setDeviceName',
    args: ['Ada'],
    calls: [
      ['setBrEdrName', 'Ada'],
      ['setLeName', 'LE_Ada'],
    ],
  },
  {
    operation: 'changeProfileOfConnectedDevice',
    args: [SOURCE, 1, 0],
    calls: [['changeProfileOfConnectedDevice', SOURCE_BYTES, 1, 0]],
  },
  {
    operation: 'setBudsTimerParameters',
    args: [1, { timerId: '010203040506', labelName: 'Tea', sound: 2, time: 180 }],
    calls: [
      [
        'setBudsTimerParameters',
        1,
        { appId: [1, 2, 3, 4, 5, 6], label: 'Tea', soundId: 2, time: 180 },
      ],
    ],
  },
  { operation: 'playBudsTimerSound', args: [false, 0], calls: [['playBudsTimerSound', 0, 0]] },
  { operation: 'avRemoteControlPause', args: [], calls: [['avRemoteControl', 0x46]] },
  { operation: 'sendNkCommand', args: ['0a1'], calls: [['sendNkCommand', [10, 1]]] },
])('$operation $args writes $calls', async ({ model = NKP_ORB6, operation, args, calls }) => {
  const transport = await connected(model);
  answers = Object.fromEntries(calls.map(([method]) => [String(method), undefined]));
  await run(transport, operation, args);
  expect(sent()).toEqual(calls);
});

test('a silent device: the call fails and the native queues are cleared', async () => {
  const transport = await connected(NKP_ORB6);
  expect(await run(transport, 'getProductId', [], 2000)).toBe('timeout getProductId');
  expect(sent()).toEqual([
    ['getProductId'],
    ['removeCommandQueueIfTimeoutAndroid', 2000],
    ['removeCommandQueueIfTimeoutAndroid', 2000],
  ]);
  // The second name would not fit the first any more.
  expect(await run(transport, 'setDeviceName', ['Ada'], 8000)).toBe('command timeout');
  expect(sent()).not.toContainEqual(['setLeName', 'LE_Ada']);
});

const CLEARED = [
  ['removeCommandQueueIfTimeoutAndroid', 8000],
  ['removeCommandQueueIfTimeoutAndroid', 8000],
];
const VOLUME = ['setVolumeLevel', 3];

test.each<{
  hangs: OperationName;
  error: string;
  behind: OperationName;
  args: unknown[];
  outcome: unknown;
  sentAfter: unknown[][];
}>([
  {
    hangs: 'getPlayingMediaTitle',
    error: 'timeout getPlayingMediaTitle',
    behind: 'setVolumeLevel',
    args: [3],
    outcome: undefined,
    sentAfter: [...CLEARED, VOLUME],
  },
  {
    hangs: 'avRemoteControlForward',
    error: 'command timeout',
    behind: 'setVolumeLevel',
    args: [3],
    outcome: undefined,
    sentAfter: [...CLEARED, VOLUME],
  },
  // One tap is one song: the key is not pressed again, and ends by its own time-out.
  {
    hangs: 'getPlayingMediaTitle',
    error: 'timeout getPlayingMediaTitle',
    behind: 'avRemoteControlForward',
    args: [],
    outcome: WAITING,
    sentAfter: [...CLEARED, ...CLEARED],
  },
])('$hangs hangs, with $behind behind it in the native queue', async (row) => {
  const transport = await connected(NKP_ORB6);
  const first = start(transport, row.hangs);
  await wait(3000);
  const second = start(transport, row.behind, row.args);
  await wait(4900);
  answers = { setVolumeLevel: undefined };
  await wait(200);
  expect([first(), second()]).toEqual([row.error, row.outcome]);
  await wait(10_000);
  // After the two calls themselves.
  expect(sent().slice(2)).toEqual(row.sentAfter);
});

test('a refused link is told as an outcome, not as an error', async () => {
  answers = { connect: false };
  const done = jest.fn();
  const transport: CommandTransport = new Rtk();
  transport.connect('00:11:22:33:44:55', done, NKP_ORB6);
  await wait(10);
  expect(done.mock.calls).toEqual([[false]]);
});

test('each slot holds one callback until the transport disconnects', async () => {
  const transport = await connected(NKP_CUB2);
  const heard: unknown[] = [];
  transport.setOnAmbienceModeChanged?.(() => heard.push('replaced'));
  transport.setOnAmbienceModeChanged?.((mode) => heard.push(mode));
  transport.setOnPlayingMediaChanged?.((...values) => heard.push(values));
  const notify = async () => {
    phone.emit('RtkModule', 'rtkDidChangeListeningMode', { listeningMode: 3, scenarioIndex: 0 });
    phone.emit('RtkModule', 'rtkDidChangePlayingSong', { trackChange: 1, playStatus: 0 });
    await wait(1);
  };
  await notify();
  expect(heard).toEqual([AmbienceMode.HEAR_THROUGH, [1, 0]]);
  transport.disconnect();
  await notify();
  expect(heard).toHaveLength(2);
});

test('a lost link is told to the app, connected or not, and the end that it wanted itself is not', async () => {
  const transport = await connected(NKP_ORB6);
  const lost = jest.fn();
  eventBus.on(DeviceDisconnectedEvent, lost);
  transport.disconnect();
  phone.emit('RtkModule', 'rtkDeviceDisconnected', undefined, 700);
  await wait(700);
  expect(lost).not.toHaveBeenCalled();
  phone.emit('RtkModule', 'rtkDeviceDisconnected', undefined);
  await wait(1);
  expect(lost).toHaveBeenCalledTimes(1);
});

test('operations that RTK devices lack are absent or fail with their text', async () => {
  const transport: CommandTransport = new Rtk();
  expect(transport.getColorId).toBeUndefined();
  expect('setOnEarDetectionModeChanged' in transport).toBe(false);
  await expect(transport.getQhtMode?.()).rejects.toThrow('RTK Method not implemented.');
  await expect(transport.getCodecModeV2?.()).rejects.toThrow(/^Method not implemented\.$/);
});

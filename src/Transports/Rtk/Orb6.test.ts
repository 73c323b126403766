import {
  connect,
  connectTo,
  listen,
  run,
  type Setting,
  start,
  WAITING,
} from '../../../simulator/testing/drive';
import { phone, wait } from '../../../simulator/testing/phone';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import type { CommandTransport } from '../CommandTransport';
import { Rtk } from './Rtk';

let transport: CommandTransport;
let device: Awaited<ReturnType<typeof connectTo>>;
const lost = jest.fn();
eventBus.on(DeviceDisconnectedEvent, lost);

beforeEach(async () => {
  transport = new Rtk();
  device = await connectTo(transport, 'ORB6');
  lost.mockClear();
});

afterEach(() => {
  device.fault({ silent: undefined, refuse: undefined, delayMs: undefined });
  transport.dispose();
});

const sent = () =>
  phone.calls
    .filter(({ module }) => module.startsWith('Rtk'))
    .map(({ method, args }) => [method, ...args]);

const LAPTOP = '3C:22:FB:7A:01:9C';
const LAPTOP_BYTES = [0x3c, 0x22, 0xfb, 0x7a, 0x01, 0x9c];
const curve = { bandNum: 2, gains: [10, -3.5], freq: [80, 9000], q: [1, 0.7], globalGain: -6 };
const tea = { timerId: '010203040506', labelName: 'Tea', sound: 2, time: 180 };

test.each<Setting<unknown[]>>([
  ['setCodecMode', [2], ['setCodecMode', 2], 'getCodecMode', [], 2],
  ['setLowLatencyMode', [1, 0], ['setLowLatencyMode', 1], 'getLowLatencyMode', [], 1],
  ['setVolumeBalance', [-5], ['setVolumeBalance', -5], 'getVolumeBalance', [], -5],
  [
    'setEqParams',
    [5, curve],
    ['setEqParams', 5, { ...curve, q: [1.8, 0.9] }],
    'getEqParams',
    [5],
    curve,
  ],
  ['setAmbiecneModeV2', [2], ['setListeningMode', 2, 0], 'getAmbienceModeV2', [], 2],
  ['setTalkThroughState', [1], ['setTalkThroughState', 1], 'getTalkThroughState', [], 1],
  ['setVpType', [1], ['setAudioPromptControl', 1], 'getVpType', [], 1],
  ['setCallPreset', [1], ['setDspConfigImage', 1], 'getCallPreset', [], 1],
  ['setTouchSensitivity', [1, 2], ['setTouchSensitivity', 1, 1], 'getTouchSensitivity', [], [1, 2]],
  [
    'setAutoPowerOffOnIdle',
    [1, 60],
    ['setAutoPowerOffSetting', 1, 60],
    'getAutoPowerOffOnIdle',
    [],
    [1, 60],
  ],
  [
    'removePairedDevice',
    [LAPTOP],
    ['removePairedDevice', LAPTOP_BYTES],
    'getPairedDeviceList',
    [],
    ['A4:5E:60:12:34:56'],
  ],
  [
    'setBudsTimerParameters',
    [0, tea],
    [
      'setBudsTimerParameters',
      0,
      { appId: [1, 2, 3, 4, 5, 6], label: 'Tea', soundId: 2, time: 180 },
    ],
    'getBudsTimerParameters',
    [0],
    expect.objectContaining({ param: tea }),
  ],
  ['avRemoteControlPlay', [], ['avRemoteControl', 0x44], 'getPlayingMediaState', [], 1],
])('%s%j calls %j, and %s%j reads it back', async (write, args, native, read, readArgs, result) => {
  await run(transport, write, args, 300);
  expect(sent()).toEqual([native]);
  expect(await run(transport, read, readArgs)).toEqual(result);
});

test('follows what changes at the device', async () => {
  const heard = listen(
    transport,
    'setOnBatteryInfoChanged',
    'setOnHandOver',
    'setOnAmbienceModeChanged',
    'setOnLowLatencyModeChanged',
  );
  device.change({
    battery: { primary: 9 },
    buds: { primary: device.state.buds.primary === 'L' ? 'R' : 'L' },
    ambience: { mode: 1 },
    lowLatency: !device.state.lowLatency,
  });
  await wait(100);
  expect(heard).toEqual([
    [
      'setOnBatteryInfoChanged',
      { level: 9, lowBattState: 0, slaveLevel: 75, slaveLowBattState: 0 },
    ],
    ['setOnHandOver', Number(device.state.buds.primary === 'L')],
    ['setOnAmbienceModeChanged', 1],
    ['setOnLowLatencyModeChanged', Number(device.state.lowLatency), 0],
  ]);
});

test('a refusal fails the operation and leaves the transport usable', async () => {
  device.fault({ refuse: ['setVolumeLevel'] });
  expect(await run(transport, 'setVolumeLevel', [3])).toBe('setVolumeLevel: refused');
  expect(await run(transport, 'getVolumeLevel')).toBe(device.state.volume.level);
});

test('a silent device costs 8 seconds, or 2 for its model', async () => {
  device.fault({ silent: true });
  const level = start(transport, 'getVolumeLevel');
  expect(await run(transport, 'getProductId', [], 2000)).toBe('timeout getProductId');
  expect(level()).toBe(WAITING);
  await wait(6000);
  expect(level()).toBe('command timeout');
});

test('a late reply is ignored', async () => {
  device.fault({ delayMs: 9000 });
  const late = start(transport, 'getCallState');
  await wait(8000);
  expect(late()).toBe('timeout getCallState');
  device.fault({ delayMs: undefined });
  await wait(2000);
  expect(late()).toBe('timeout getCallState');
  expect(await run(transport, 'getCallState')).toBe(0);
});

test('a lost link is told once, however often the transport connected', async () => {
  expect(await connect(transport, 'ORB6')).toEqual([true]);
  phone.unlink('ORB6');
  await wait(1000);
  expect(lost).toHaveBeenCalledTimes(1);
  expect(await connect(transport, 'ORB6')).toEqual([false]);
});

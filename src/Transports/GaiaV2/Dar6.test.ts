/*
 * Drives the GaiaV2 transport against a simulated DAR6 and checks both the frames it sends and the
 * values it reads back. Every test starts with a new, connected transport, and afterEach lifts the
 * faults before disposing of it. A failed operation comes back from run as its error message, so
 * refusals and timeouts are compared as text.
 */
import {
  connect,
  connectTo,
  listen,
  run,
  type Setting,
  sent,
} from '../../../simulator/testing/drive';
import { phone, wait } from '../../../simulator/testing/phone';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import type { CommandTransport } from '../CommandTransport';
import { GaiaV2 } from './GaiaV2';

const NK = 0x0800;

let transport: CommandTransport;
let device: Awaited<ReturnType<typeof connectTo>>;
/**
 * Registered once for the whole file, so its calls add up across tests until beforeEach clears
 * them, after connecting.
 */
const lost = jest.fn();
eventBus.on(DeviceDisconnectedEvent, lost);

beforeEach(async () => {
  transport = new GaiaV2();
  device = await connectTo(transport, 'DAR6');
  lost.mockClear();
});

afterEach(() => {
  device.fault({ silent: undefined, refuse: undefined, delayMs: undefined });
  transport.dispose();
});

const LAPTOP = '3C:22:FB:7A:01:9C';
const LAPTOP_BYTES = [0x3c, 0x22, 0xfb, 0x7a, 0x01, 0x9c];
/**
 * A gain travels as a signed 16-bit number of sixtieths: 1 is 60, -3.5 is -210 or 0xff2e, and 6 is
 * 360 or 0x0168. The frequencies are not in the expected frame, yet getEqParams must return them.
 */
const curve = { bandNum: 5, freq: [80, 250, 1000, 4000, 12500], gains: [1, -3.5, 0, 0, 6] };

// Each row holds a setter, its arguments, the one frame expected, then a getter, its arguments and
// the expected result. Negative numbers go out in two's complement, so balance -5 is 0xfb. The 4
// before the name 'Añ' counts bytes, two for each character.
test.each<Setting<[commandId: number, payload: number[]]>>([
  ['setCodecMode', [2], [NK, [0, 22, 2]], 'getCodecMode', [], 2],
  ['setVolumeBalance', [-5], [NK, [0, 53, 0xfb]], 'getVolumeBalance', [], -5],
  [
    'setEqParams',
    [3, curve],
    [
      0x021b,
      [
        0, 5, 3, 0x12, 0, 60, 3, 0x22, 0xff, 0x2e, 3, 0x32, 0, 0, 3, 0x42, 0, 0, 3, 0x52, 1, 0x68,
        0, 0,
      ],
    ],
    'getEqParams',
    [3],
    curve,
  ],
  ['setEqNickName', [3, 'Añ'], [NK, [0, 63, 3, 4, 0, 65, 0, 0xf1]], 'getEqNickName', [3], 'Añ'],
  [
    'setAmbiecneMode',
    [1, 4],
    [NK, [0, 29, 1, 4]],
    'getAmbienceMode',
    [],
    { mode: 1, currentLevel: 4, ncLevel: 3, htLevel: 4 },
  ],
  ['setVpType', [1], [0x020a, [1]], 'getVpType', [], 1],
  ['setCallNoiseCancelling', [1], [NK, [0, 80, 1]], 'getCallNoiseCancelling', [], 1],
  ['setKeyAssignMode', [2], [NK, [0, 13, 2]], 'getKeyAssignMode', [], 2],
  ['setAutoPowerOffTimer', [0], [NK, [0, 45, 0]], 'getAutoPowerOffTimer', [], 0],
  ['setEarDetectionMode', [0], [NK, [0, 72, 0]], 'getEarDetectionMode', [], 0],
  [
    'removePairedDevice',
    [LAPTOP],
    [NK, [0, 93, ...LAPTOP_BYTES]],
    'getPairedDeviceList',
    [],
    ['A4:5E:60:12:34:56'],
  ],
  ['avRemoteControlPlay', [], [0x021f, [0x44]], 'getPlayingMediaState', [], 1],
  ['setBootMode', [2], [NK, [0, 24, 2]], 'getBootMode', [], 2],
])('%s%j sends %j, and %s%j reads it back', async (write, args, bytes, read, readArgs, result) => {
  await run(transport, write, args, 300);
  // Checked before the getter runs, because that sends a frame of its own. The list must hold
  // exactly one frame, so a setter that sends twice fails too.
  expect(sent()).toEqual([bytes]);
  expect(await run(transport, read, readArgs)).toEqual(result);
});

test('a new name replaces the old one to its last letter', async () => {
  await run(transport, 'setDeviceName', ['Ada']);
  expect(await run(transport, 'getDeviceName')).toBe('Ada');
});

test('follows what changes at the device', async () => {
  const heard = listen(
    transport,
    'setOnSecondaryStateChanged',
    'setOnVolumeLevelChanged',
    'setOnAmbienceModeChanged',
    'setOnCallStateChanged',
  );
  device.change({
    buds: { secondary: false },
    volume: { level: 3 },
    ambience: { mode: 2 },
    call: { active: true },
  });
  await wait(100);
  // Sorted on both sides, so the test does not depend on the order in which the four notifications
  // arrive.
  expect(heard.sort()).toEqual([
    ['setOnAmbienceModeChanged', 2],
    ['setOnCallStateChanged', 1],
    ['setOnSecondaryStateChanged', 0],
    ['setOnVolumeLevelChanged', 3],
  ]);
});

test('a refusal fails the operation and leaves the transport usable', async () => {
  // 'v50' names a maker's command by its decimal id, the 0x32 in the first message below; '0x0214'
  // names a plain frame id.
  device.fault({ refuse: ['v50', '0x0214'] });
  expect(await run(transport, 'setVolumeLevel', [3])).toBe(
    'error response: id: 0x0800, payload: [0x01,0x32]',
  );
  expect(await run(transport, 'setEqBank', [1])).toBe(
    'error response: id: 0x0214, payload: [0x01]',
  );
  // Reading the level is command 0x31, which is not refused, so it must still work after two
  // failures.
  expect(await run(transport, 'getVolumeLevel')).toBe(device.state.volume.level);
});

test('a late reply completes nobody', async () => {
  device.fault({ delayMs: 6000 });
  // The timeout message shows the request, with 0 in front, whereas a refusal shows the reply with
  // its status.
  expect(await run(transport, 'getVolumeLevel', [], 5000)).toBe(
    'timeout: id: 0x0800, payload: [0x00,0x31]',
  );
  device.fault({ delayMs: undefined });
  // About 5000 ms have gone by, so these 2000 carry the clock past the 6000 at which the old reply
  // arrives. Nobody waits then, and the next request must still get its own answer.
  await wait(2000);
  expect(await run(transport, 'getVolumeLevel')).toBe(device.state.volume.level);
});

test('a lost link is told once, however often the transport connected', async () => {
  // The second connect on this transport, after the one in beforeEach; a loss handler added by
  // each would report the loss twice.
  expect(await connect(transport, 'DAR6')).toEqual([true]);
  phone.unlink('DAR6');
  await wait(1000);
  expect(lost).toHaveBeenCalledTimes(1);
  expect(await connect(transport, 'DAR6')).toEqual([false]);
});

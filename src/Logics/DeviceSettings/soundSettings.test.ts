/** Codec, volume, media and buds, where they do more than read and write their value. */
import type { DeviceRecord } from '../../../simulator/devices/DeviceRecord';
import { connectAnew, countAnew } from '../../../simulator/testing/connection';
import { holdDevice } from '../../../simulator/testing/heldDevice';
import { valuesOf } from '../../../simulator/testing/observed';
import { failureOf } from '../../../simulator/testing/operations';
import { clock, phone, wait } from '../../../simulator/testing/phone';
import { requestsSent } from '../../../simulator/testing/requests';
import { NoSecondaryBudError } from '../../Models/errors';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { AmbienceMode, CodecModeType } from '../../Models/SoundTypes';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { FwUpdateServiceStatusFunc } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { AmbienceControlFunc } from './AmbienceControl/AmbienceControlFunc';
import { BatteryInfoFunc } from './BatteryInfo/BatteryInfoFunc';
import { BudsInfoFunc } from './BudsInfo/BudsInfoFunc';
import { CodecModeFunc } from './CodecMode/CodecModeFunc';
import { EarDetectionFunc } from './EarDetection/EarDetectionFunc';
import { LowLatencyModeFunc } from './LowLatencyMode/LowLatencyModeFunc';
import { MediaControlFunc } from './MediaControl/MediaControlFunc';
import { MediaInformationFunc } from './MediaInformation/MediaInformationFunc';
import { NoiseCancellingGainFunc } from './NoiseCancellingGain/NoiseCancellingGainFunc';
import { StreamingCodecFunc } from './StreamingCodec/StreamingCodecFunc';
import { VolumeBalanceFunc } from './VolumeBalance/VolumeBalanceFunc';
import { VolumeLevelFunc } from './VolumeLevel/VolumeLevelFunc';
import { VolumeStepFunc } from './VolumeStep/VolumeStepFunc';

const { AUTO, AAC, SBC, LDAC } = CodecModeType;

test.each([
  { code: 'FLT3', mode: SBC, sent: [0x0800, [expect.any(Number), 22, 1]] },
  { code: 'FLT3', mode: AAC, sent: [0x0800, [expect.any(Number), 22, 0]] },
  { code: 'LUN6', mode: LDAC, sent: [112, 44, [19]] },
  { code: 'LUN6', mode: AUTO, sent: [112, 44, [0]] },
])('$code is told codec $mode in its own way', async ({ code, mode, sent }) => {
  await connectAnew(code);
  await failureOf(CodecModeFunc.mutate(mode));
  expect(phone.calls.find(({ method }) => method === 'sendCommand')?.args).toEqual(sent);
  await connectAnew(code);
  expect(CodecModeFunc.getRefCodecMode()).toBe(mode);
});

test.each([
  ['in the app', () => void LowLatencyModeFunc.mutate(true)],
  ['at the device', () => phone.device('ORB6').change({ lowLatency: true })],
])(
  'low latency switched on %s outlasts the new audio link, and shows the new codec',
  async (_, switchOn) => {
    await connectAnew('ORB6', { lowLatency: false, codec: { mode: AUTO, streaming: 6 } });
    const statuses: string[] = [];
    const stop = ConnectionStatusFunc.setOnStatusChanged((status) => statuses.push(status));
    switchOn();
    await wait(1000);
    expect(phone.isLinked('ORB6')).toBe(false);
    await wait(5000);
    stop();
    expect(statuses).toEqual(['PAUSED', 'SYNCHRONIZED']);
    expect([CodecModeFunc.getRefCodecMode(), StreamingCodecFunc.getRefStreamingCodec()]).toEqual([
      AAC,
      2,
    ]);
  },
);

test('low latency that a device takes without an answer shows the new codec too', async () => {
  const device = await connectAnew('ORB6', { lowLatency: false, codec: { mode: AUTO } });
  const failure = failureOf(LowLatencyModeFunc.mutate(true), 30_000);
  device.fault({ stallsMs: 9000 });
  expect(await failure).toBeDefined();
  expect([LowLatencyModeFunc.getRefLowLatencyMode(), CodecModeFunc.getRefCodecMode()]).toEqual([
    true,
    AAC,
  ]);
});

test('low latency switched again while the audio link is away keeps the connection', async () => {
  const device = await connectAnew('ORB6', { lowLatency: false, codec: { mode: AUTO } });
  const statuses: string[] = [];
  const stop = ConnectionStatusFunc.setOnStatusChanged((status) => statuses.push(status));
  device.change({ lowLatency: true });
  await wait(2000);
  device.change({ lowLatency: false, codec: { mode: AUTO } });
  await wait(700);
  device.change({ lowLatency: true });
  await wait(8000);
  stop();
  expect(statuses).toEqual(['PAUSED', 'SYNCHRONIZED']);
});

test('a change of the volume steps ends with the level in the new scale, and shuts out another', async () => {
  await connectAnew('ORB6', { volume: { steps: 0, level: 5 } });
  await failureOf(Promise.all([VolumeStepFunc.mutate(2), VolumeStepFunc.mutate(1)]), 50);
  expect([valuesOf('setVolumeStep'), VolumeLevelFunc.getRefVolumeLevel()]).toEqual([[2], 20]);
});

test.each([
  { playing: true, sent: [9], after: 9 },
  { playing: false, sent: [], after: 5 },
])(
  'a device with two sources is sent a volume only while it plays: $playing',
  async ({ playing, sent, after }) => {
    await connectAnew('ORB6', { media: { playing }, volume: { level: 5 } });
    await failureOf(VolumeLevelFunc.mutate(9), 900);
    expect(VolumeLevelFunc.getRefVolumeLevel()).toBe(9);
    await wait(200);
    expect([valuesOf('setVolumeLevel'), VolumeLevelFunc.getRefVolumeLevel()]).toEqual([
      sent,
      after,
    ]);
  },
);

test('the balance stays in its range, and goes on with the waiting value after a failure', async () => {
  const device = await connectAnew('ORB6', { buds: { secondary: false } });
  const run = failureOf(Promise.all([10, 20, -120].map(VolumeBalanceFunc.mutate)), 1000);
  device.change({ buds: { secondary: true } });
  expect(await run).toBeInstanceOf(NoSecondaryBudError);
  expect(valuesOf('setVolumeBalance')).toEqual([-100]);
});

test('a new track is read a moment after it began, and a key that the player ignores is taken back', async () => {
  const device = await connectAnew('ORB6', { media: { playing: false } });
  await failureOf(MediaControlFunc.forward(), 2000);
  expect(MediaInformationFunc.getRefInformation().title).toBe('Papierflieger');

  device.fault({ refuse: ['avRemoteControl'] });
  expect(await failureOf(MediaControlFunc.pause(), 4900)).toBeInstanceOf(Error);
  expect(MediaInformationFunc.getRefIsPlaying()).toBe(false);
  await wait(200);
  expect(MediaInformationFunc.getRefIsPlaying()).toBe(true);
});

test('a track that begins while a slow device still tells the last one is read after it', async () => {
  const device = await connectAnew('ORB6', { media: { playing: true } });
  device.fault({ delayMs: 1000 });
  device.change({ media: { title: 'Second', album: 'Two' } });
  await wait(5000);
  device.change({ media: { title: 'Third', album: 'Three' } });
  await wait(15_000);
  expect(MediaInformationFunc.getRefInformation()).toMatchObject({
    title: 'Third',
    album: 'Three',
  });
});

test('songs that are skipped faster than they can be read are left out, but not the last', async () => {
  const device = await connectAnew('ORB6', { media: { playing: true } });
  await wait(5000);
  countAnew();
  for (let song = 1; song <= 12; song += 1) {
    device.change({ media: { title: `Song ${song}` } });
    await wait(400);
  }
  await wait(20_000);
  expect(MediaInformationFunc.getRefInformation().title).toBe('Song 12');
  expect(requestsSent().filter((name) => name === 'getPlayingMediaTitle')).toHaveLength(5);
});

test.each([
  { missOnce: ['getPlayingMediaTitle', 'getPlayingMediaState'] },
  // It refuses at once, and all for twenty-five seconds.
  { refuse: true },
])('a song that the device does not tell at first is asked for again: %j', async (faults) => {
  const device = await connectAnew('ORB6', { media: { title: 'First' } });
  device.fault(faults);
  device.change({ media: { playing: true, title: 'Second' } });
  await wait(25_000);
  device.fault({ refuse: undefined });
  await wait(5000);
  expect(MediaInformationFunc.getRefInformation().title).toBe('Second');
});

test('a phone that falls asleep while it asks for a song asks on when it wakes', async () => {
  const device = await connectAnew('ORB6', { media: { title: 'First' } });
  device.fault({ silent: true });
  device.change({ media: { playing: true, title: 'Second' } });
  await wait(14_000);
  clock.stall(600_000);
  await wait(1000);
  device.fault({ silent: undefined });
  await wait(10_000);
  expect(MediaInformationFunc.getRefInformation().title).toBe('Second');
});

test('music that the device has reported plays on, though the later check gets no answer', async () => {
  const device = await connectAnew('ORB6', { media: { playing: false } });
  await failureOf(MediaControlFunc.play(), 1000);
  device.fault({ silent: true });
  await wait(30_000);
  expect(MediaInformationFunc.getRefIsPlaying()).toBe(true);
});

test.each([
  ['ORB6', 'at the earbuds', () => void phone.device('ORB6').change({ media: { playing: true } })],
  ['LUN7', 'at the earbuds', () => void phone.device('LUN7').change({ media: { playing: true } })],
  ['ORB6', 'with the next song', () => void MediaControlFunc.forward()],
])(
  '%s: music that goes on %s soon after a pause in the app plays, and takes a volume',
  async (code, _, goOn) => {
    const device = await connectAnew(code, { media: { playing: true }, volume: { level: 5 } });
    await failureOf(MediaControlFunc.pause(), 1000);
    goOn();
    await wait(500);
    expect(MediaInformationFunc.getRefIsPlaying()).toBe(true);
    await failureOf(VolumeLevelFunc.mutate(3), 500);
    expect(device.state.volume.level).toBe(3);
  },
);

const crossings = [
  {
    code: 'WDN1',
    name: 'the volume',
    change: () => VolumeLevelFunc.mutate(15),
    patch: { volume: { level: 4 } },
    shown: VolumeLevelFunc.getRefVolumeLevel,
    held: ({ volume }: DeviceRecord) => volume.level,
  },
  {
    code: 'ORB8',
    name: 'ear detection',
    change: () => EarDetectionFunc.mutateMode(true),
    patch: { wearing: { detection: false } },
    shown: EarDetectionFunc.getRefEarDetectionMode,
    held: ({ wearing }: DeviceRecord) => wearing.detection,
  },
  ...['ORB8', 'ORB6'].map((code) => ({
    code,
    name: 'the ambience mode',
    change: () => AmbienceControlFunc.mutateMode(AmbienceMode.NOISE_CANCEL),
    patch: { ambience: { mode: AmbienceMode.OFF } },
    shown: AmbienceControlFunc.getRefAmbiemceMode,
    held: ({ ambience }: DeviceRecord) => ambience.mode,
  })),
];

// The device is changed before and after the app's own change has reached it.
describe.each([100, 450])('%i ms after a change in the app', (ms) => {
  test.each(crossings)('$name of $code, changed at the device, is shown as it is', async (row) => {
    const device = await connectAnew(row.code, {
      media: { playing: true },
      volume: { level: 8 },
      wearing: { detection: false },
      ambience: { mode: AmbienceMode.HEAR_THROUGH },
    });
    device.fault({ delayMs: 400, lateResultsMs: 200 });
    const changed = row.change();
    await wait(ms);
    device.change({ wearing: { detection: true } });
    device.change(row.patch);
    await failureOf(changed);
    expect(row.shown()).toBe(row.held(device.state));
  });
});

describe('the buds', () => {
  const buds = { primary: 'R', secondary: true } as const;
  const battery = { primary: 80, secondary: 40 };
  const shown = () => {
    const { primaryLevel, secondaryLevel } = BatteryInfoFunc.getRefBatteryInfo();
    return [BudsInfoFunc.getRefPrimaryBud(), primaryLevel, secondaryLevel];
  };

  test('are read anew a second after the other one is back', async () => {
    const device = await connectAnew('DAR6', { buds, battery });
    device.change({ buds: { secondary: false } });
    await wait(2000);
    expect([shown(), requestsSent()]).toEqual([['R', 80, -1], []]);
    device.change({ buds: { secondary: true } });
    await wait(1500);
    expect([shown(), requestsSent().slice(0, 4)]).toEqual([
      ['R', 80, 40],
      ['v37', 'v40', 'v78', '0x0294'],
    ]);
  });

  test.each([
    { code: 'LUN6', after: ['L', 40, 80] },
    { code: 'LUN7', after: ['L', 40, 80] },
    { code: 'ORB6', after: ['L', -1, -1] },
    { code: 'LUN6', after: ['R', 40, 80], status: FwUpdateServiceStatus.UPDATING },
  ])('of $code swap their roles: $after', async ({ code, after, status }) => {
    const device = await connectAnew(code, { buds, battery });
    if (status) FwUpdateServiceStatusFunc.set(status);
    device.change({ buds: { primary: 'L' } });
    await wait(2000);
    FwUpdateServiceStatusFunc.init();
    expect(shown()).toEqual(after);
  });
});

test('gains are written 300 ms apart, and a return to the present one drops the waiting one', async () => {
  const sent: number[] = [];
  // No model of the catalogue offers it yet.
  const supportFeatures = { noiseCancellingGainSetting: () => true };
  holdDevice(
    { ...LUN6_MODEL_INFO, supportFeatures },
    { setNoiseCancellingGain: async ({ rch }) => void sent.push(rch) },
  );
  const drag = (gains: number[], ms: number) =>
    Promise.all([...gains.map((gain) => NoiseCancellingGainFunc.mutate(gain, gain)), wait(ms)]);
  await drag([1, 2, 3], 600);
  await drag([4, 8, 4], 600);
  expect(sent).toEqual([1, 3, 4]);
});

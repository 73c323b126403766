import { connectAnew, HEALTHY } from '../../../../simulator/testing/connection';
import { usageEvents } from '../../../../simulator/testing/observed';
import { failureOf } from '../../../../simulator/testing/operations';
import { phone, wait } from '../../../../simulator/testing/phone';
import { requestsSent } from '../../../../simulator/testing/requests';
import { AmbienceMode } from '../../../Models/SoundTypes';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { QuickHearThroughFunc } from '../QuickHearThrough/QuickHearThroughFunc';
import { TalkThroughFunc } from '../TalkThrough/TalkThroughFunc';
import { AmbienceControlFunc } from './AmbienceControlFunc';

const { OFF, HEAR_THROUGH, NOISE_CANCEL } = AmbienceMode;
const { mutateMode, mutateHearThroughLevel, mutateNoiseCancellingPreset } = AmbienceControlFunc;

const cells = () => [
  AmbienceControlFunc.getRefAmbiemceMode(),
  AmbienceControlFunc.getRefHearThroughLevel(),
  AmbienceControlFunc.getRefNoiseCancellingPreset(),
];

/** The hear-through levels that ORB8 was sent. */
const levelsSent = () =>
  phone.calls
    .filter(({ args }) => args[0] === 113 && args[1] === 2)
    .map(({ args }) => Array.isArray(args[2]) && args[2][1]);

test.each([
  ['ORB8', 4100],
  ['QEN8', 1200],
  ['LUN7', 600],
  ['ORB6', 0],
])('%s stays busy for %i ms after it took a mode', async (code, busyMs) => {
  await connectAnew(code, { ambience: { mode: OFF } });
  expect(await failureOf(mutateMode(NOISE_CANCEL), 30)).toBeUndefined();
  await wait(Math.max(0, busyMs - 50));
  expect(DeviceLoadingFunc.getIsLoading()).toBe(busyMs > 0);
  await wait(100);
  expect(DeviceLoadingFunc.getIsLoading()).toBe(false);
  expect(usageEvents()).toMatchObject([
    { name: 'SetAmbience', parameters: { settingValue: 'NoiseCanceling' } },
  ]);
});

test('an RTK device is asked for its level once it has left noise cancelling', async () => {
  await connectAnew('ORB6', { ambience: { mode: NOISE_CANCEL, level: 7 } });
  const change = mutateMode(HEAR_THROUGH);
  await wait(1400);
  expect(requestsSent()).toEqual(['setListeningMode']);
  await failureOf(change, 200);
  expect(cells().slice(0, 2)).toEqual([HEAR_THROUGH, 7]);
});

test('the levels of a device that tells only the current one are remembered', async () => {
  await connectAnew('QEN4', { ambience: { mode: OFF } });
  expect(cells()).toEqual([OFF, 2, 3]);
  await failureOf(mutateHearThroughLevel(3));
  await failureOf(mutateNoiseCancellingPreset(1));

  const device = await connectAnew('QEN4', { ambience: { mode: OFF, level: 1, preset: 2 } });
  expect(cells()).toEqual([OFF, 3, 1]);
  await failureOf(mutateMode(HEAR_THROUGH));
  expect(device.state.ambience).toMatchObject({ mode: HEAR_THROUGH, level: 3 });
});

test.each([
  [0x0500, false],
  [0x0501, true],
])('FLT3 with firmware %i is asked: %s', async (primary, isAsked) => {
  await connectAnew('FLT3', { firmware: { primary } });
  await failureOf(AmbienceControlFunc.query());
  expect(requestsSent().includes('v28')).toBe(isAsked);
});

test('quick hear-through keeps the mode, and its end brings the one that the device returns to', async () => {
  const device = await connectAnew('ORB8', {
    ambience: { mode: NOISE_CANCEL, preset: 140, level: 1 },
  });
  device.change({ quickHearThrough: { on: true } });
  await failureOf(AmbienceControlFunc.query(), 2000);
  expect([QuickHearThroughFunc.getRefQuickHearThroughIsOn(), cells()]).toEqual([
    true,
    [NOISE_CANCEL, 1, 129],
  ]);

  device.change({ quickHearThrough: { on: false }, ambience: { level: 4 } });
  await wait(100);
  expect(cells()).toEqual([NOISE_CANCEL, 4, 129]);
  expect(usageEvents().at(-1)?.parameters).toMatchObject({ settingValue: false, activeTime: 2 });
});

test.each(['ORB6', 'LUN7'])(
  'talk-through on %s holds the ambience back until it ends',
  async (code) => {
    const device = await connectAnew(code, { talkThrough: { on: true }, ambience: { mode: OFF } });
    device.change({ ambience: { mode: NOISE_CANCEL } });
    expect((await failureOf(mutateMode(HEAR_THROUGH)))?.message).toMatch('Talk Through is ON');
    expect([cells()[0], DeviceLoadingFunc.getIsLoading()]).toEqual([
      AmbienceMode.UNSPECIFIED,
      false,
    ]);

    await failureOf(TalkThroughFunc.mutateIsOn(false), 700);
    expect(cells()[0]).toBe(NOISE_CANCEL);
  },
);

describe('a drag over the hear-through levels', () => {
  const connect = () => connectAnew('ORB8', { ambience: { mode: HEAR_THROUGH, level: 1 } });
  const drag = (levels: number[]) =>
    failureOf(Promise.all(levels.map((level) => mutateHearThroughLevel(level))));

  test.each([
    { levels: [3, 4, 5], sent: [3, 5] },
    { levels: [2, 4, 2], sent: [2] },
  ])('$levels sends $sent, and is reported once', async ({ levels, sent }) => {
    await connect();
    await drag(levels);
    expect(levelsSent()).toEqual(sent);
    expect(usageEvents().map(({ name }) => name)).toEqual(['SetHearThroughLevel']);
  });

  test('a level that waited behind a failure never follows a newer one', async () => {
    const device = await connect();
    device.fault({ refuse: ['113/2'] });
    expect(await drag([2, 5])).toBeInstanceOf(Error);
    device.fault(HEALTHY);
    await drag([3]);
    expect([levelsSent(), device.state.ambience.level]).toEqual([[2, 3], 3]);
  });
});

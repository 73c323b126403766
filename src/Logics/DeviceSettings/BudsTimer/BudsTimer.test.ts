import type { TimerRecord } from '../../../../simulator/devices/DeviceRecord';
import { connectAnew } from '../../../../simulator/testing/connection';
import { failureOf } from '../../../../simulator/testing/operations';
import { phone, wait } from '../../../../simulator/testing/phone';
import { BudsTimerStateType } from '../../../Models/DeviceSettingTypes';
import { DEFAULT_TIMER_ID } from './BudsTiemrState';
import { BudsTimerFunc } from './BudsTimerFunc';

const { Enabled, Disabled, Ringing } = BudsTimerStateType;

const TEA = { timerId: '260101120000', labelName: 'Tea', sound: 1, time: 180 };
const NAP = { timerId: '260101130000', labelName: 'Nap', sound: 2, time: 1200 };
const EMPTY = { timerId: DEFAULT_TIMER_ID, labelName: '', sound: 0, time: 0 };

const slot = (timer = EMPTY, state: TimerRecord['state'] = 'off', leftMs = 0): TimerRecord => ({
  id: timer.timerId,
  label: timer.labelName,
  sound: timer.sound,
  seconds: timer.time,
  state,
  endsAt: phone.clock.now() + leftMs,
});

const states = () => BudsTimerFunc.getRefBudsTimer().map(({ state }) => state.state);

describe.each(['ORB6', 'LUN7'])('%s', (code) => {
  test('a timer runs on the device, which says when it rings', async () => {
    const device = await connectAnew(code, { timers: [slot(), slot(TEA)] });
    const heard = jest.fn();
    const stop = BudsTimerFunc.setOnBudsTimerState(heard);
    await failureOf(BudsTimerFunc.mutateParameters(TEA), 500);
    expect(device.state.timers.map(({ label }) => label)).toEqual(['Tea', '']);

    await failureOf(BudsTimerFunc.mutateState(TEA.timerId, Enabled), 60_000);
    expect((await failureOf(BudsTimerFunc.mutateParameters(TEA), 0))?.message).toMatch(
      'is not disabled',
    );
    await failureOf(BudsTimerFunc.queryParameters(), 500);
    expect(BudsTimerFunc.getRefRemainingTimes()).toEqual([
      { param: TEA, state: { state: Enabled, remainingTime: 120 } },
    ]);
    expect(heard).not.toHaveBeenCalled();
    await wait(121_000);
    stop();
    expect(heard.mock.calls).toEqual([[{ index: 0, state: Ringing }]]);

    await failureOf(BudsTimerFunc.mutateState(TEA.timerId, Disabled));
    await failureOf(BudsTimerFunc.deleteBudsTimerId(TEA.timerId));
    expect(device.state.timers).toMatchObject([{ id: DEFAULT_TIMER_ID, state: 'off' }, {}]);
  });

  test('a new connection silences the first slot that rings', async () => {
    const timers = [slot(TEA, 'ringing'), slot(NAP, 'ringing')];
    const device = await connectAnew(code, { timers, timerPreview: 1 });
    expect(states()).toEqual([Disabled, Ringing]);
    expect(device.state).toMatchObject({
      timers: [{ state: 'off' }, { state: 'ringing' }],
      timerPreview: null,
    });
  });
});

test('a refused start leaves the slot as the device has it', async () => {
  const device = await connectAnew('LUN7', { timers: [slot(TEA), slot(NAP, 'running')] });
  // The second has run out, whatever the device calls it.
  expect(states()).toEqual([Disabled, Disabled]);
  device.fault({ refuse: ['112/53'] });
  expect(await failureOf(BudsTimerFunc.mutateState(TEA.timerId, Enabled))).toBeDefined();
  expect(states()).toEqual([Disabled, Disabled]);
});

test('a second start, while the app asks what became of a refused one, is shown as running', async () => {
  const device = await connectAnew('LUN7', { timers: [slot(TEA), slot()] });
  device.fault({ refuse: ['112/53'], delayMs: 100 });
  const refused = failureOf(BudsTimerFunc.mutateState(TEA.timerId, Enabled), 150);
  expect(await refused).toBeDefined();
  device.fault({ refuse: undefined });
  expect(await failureOf(BudsTimerFunc.mutateState(TEA.timerId, Enabled), 3000)).toBeUndefined();
  expect([states()[0], device.state.timers[0]?.state]).toEqual([Enabled, 'running']);
});

test('timers that are started while the device is out of reach stay in their slots', async () => {
  const device = await connectAnew('LUN7', { timers: [slot(TEA), slot(NAP)] });
  device.fault({ stallsMs: 12_000 });
  for (const { timerId } of [TEA, NAP]) {
    BudsTimerFunc.mutateState(timerId, Enabled).catch(() => {});
    await wait(4000);
  }
  await wait(6000);
  expect(BudsTimerFunc.getRefBudsTimer().map(({ param }) => param)).toEqual([TEA, NAP]);
  expect(states()).toEqual([Enabled, Enabled]);
});

test('nothing is sent for a slot or a timer that is not there', async () => {
  await connectAnew('LUN7', { timers: [slot(TEA, 'running', 1e6), slot(NAP, 'running', 1e6)] });
  const before = BudsTimerFunc.getRefBudsTimer();
  const outcomes = await Promise.allSettled([
    BudsTimerFunc.mutateParameters({ ...TEA, timerId: '260101140000' }),
    BudsTimerFunc.mutateParametersWithIndex(2, TEA),
    BudsTimerFunc.queryParametersWithIndex(2),
    BudsTimerFunc.queryParametersWithIndex(-1),
    BudsTimerFunc.mutateState('260101140000', Disabled),
  ]);
  expect(outcomes.filter(({ status }) => status !== 'rejected')).toEqual([]);
  expect([phone.calls, BudsTimerFunc.getRefBudsTimer()]).toEqual([[], before]);
});

test.each([
  { second: slot(NAP), preview: 2 },
  { second: slot(NAP, 'running', 1e8), preview: null },
])('CUB2 plays $preview while its second slot is $second.state', async ({ second, preview }) => {
  const device = await connectAnew('CUB2', { timers: [slot(), second], timerPreview: null });
  expect(await failureOf(BudsTimerFunc.playBudsTimerSound(2))).toBeUndefined();
  expect(device.state.timerPreview).toBe(preview);
});

test('each device remembers the timer that was used last', async () => {
  await connectAnew('ORB6');
  BudsTimerFunc.setRecentId(TEA.timerId);
  await connectAnew('LUN7');
  expect(BudsTimerFunc.getRefRecentTimerId()).toBe('');
  await connectAnew('ORB6');
  expect(BudsTimerFunc.getRefRecentTimerId()).toBe(TEA.timerId);
});

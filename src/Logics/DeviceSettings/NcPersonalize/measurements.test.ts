import { getDefaultStore } from 'jotai';
import { connectAnew, HEALTHY } from '../../../../simulator/testing/connection';
import { failureOf } from '../../../../simulator/testing/operations';
import { phone, wait } from '../../../../simulator/testing/phone';
import { NcSystemResult, NcSystemResultReason } from '../../../Models/SoundTypes';
import { ShouldSetListState } from '../../Onboarding/OnboardingState';
import { AmbienceControlFunc } from '../AmbienceControl/AmbienceControlFunc';
import { IsInAmbienceInterval } from '../AmbienceControl/AmbienceControlState';
import type { Outcome } from '../AmbienceControl/measurement';
import { NcOptimizationFunc } from '../NcOptimization/NcOptimizationFunc';
import { NcPersonalizeFunc } from './NcPersonalizeFunc';
import { CancelableNcPersonalizedState } from './NcPersonalizeState';

const store = getDefaultStore();
const { SUCCESS, FAILED, CANCELED } = NcSystemResult;
const { NONE, TRANSPORT_ERROR, NO_SECONDARY, IN_CALLING, TIMEOUT } = NcSystemResultReason;

const connect = () =>
  connectAnew('ORB8', {
    call: { active: false },
    buds: { secondary: true },
    ambience: { mode: 2, preset: 3, personalization: { result: 0 }, optimization: { result: 0 } },
  });

/** Its outcome stays empty while the run goes on. */
function begin(feature: { start(): Promise<Outcome> }) {
  const run: { outcome?: Outcome } = {};
  void feature.start().then((outcome) => Object.assign(run, { outcome }));
  return run;
}

/** The device goes on measuring, and says nothing. */
const forget = (what: 'personalization' | 'optimization') =>
  Object.assign(phone.device('ORB8').state.ambience[what], { running: false });

describe.each([
  {
    what: 'personalization',
    feature: NcPersonalizeFunc,
    command: '113/7',
    refused: TRANSPORT_ERROR,
  },
  { what: 'optimization', feature: NcOptimizationFunc, command: '113/4', refused: NONE },
] as const)('the $what', ({ what, feature, command, refused }) => {
  test.each([
    { patch: { call: { active: true } }, reason: IN_CALLING },
    { patch: { buds: { secondary: false } }, reason: NO_SECONDARY },
    { patch: {}, reason: refused },
  ])('that is refused with $patch ends at once', async ({ patch, reason }) => {
    const device = await connect();
    device.change(patch);
    device.fault({ refuse: [command] });
    for (const _ of ['first', 'at once again']) {
      const run = begin(feature);
      await wait(100);
      expect(run.outcome).toEqual([FAILED, reason]);
    }
  });

  test('waits for the device alone, and gives up after 30 seconds', async () => {
    await connect();
    const run = begin(feature);
    expect(await failureOf(feature.start(), 100)).toBeInstanceOf(Error);
    forget(what);
    await wait(29_000);
    expect(run.outcome).toBeUndefined();
    await wait(1000);
    expect(run.outcome).toEqual([FAILED, TIMEOUT]);
  });
});

test('an optimization sets the preset, and holds the ambience for the time of the switch', async () => {
  await connect();
  const run = begin(NcOptimizationFunc);
  await wait(5100);
  expect([run.outcome, AmbienceControlFunc.getRefNoiseCancellingPreset()]).toEqual([
    [SUCCESS, NONE],
    129,
  ]);
  await wait(4300);
  expect(store.get(IsInAmbienceInterval)).toBe(true);
  await wait(200);
  expect(store.get(IsInAmbienceInterval)).toBe(false);
  expect(phone.facilities.shown.analytics.events).toMatchObject([{ name: 'SetNcOptimized' }]);
});

test('a personalization can be cancelled after seven seconds, and counts as made then', async () => {
  await connect();
  store.set(ShouldSetListState, ['OnboardingNcPersonalize', 'OnboardingMultipoint']);
  const run = begin(NcPersonalizeFunc);
  await wait(6900);
  expect(store.get(CancelableNcPersonalizedState)).toBe(false);
  await wait(200);
  expect([store.get(CancelableNcPersonalizedState), store.get(ShouldSetListState)]).toEqual([
    true,
    ['OnboardingMultipoint'],
  ]);

  await failureOf(NcPersonalizeFunc.cancel(), 100);
  expect([run.outcome, store.get(CancelableNcPersonalizedState)]).toEqual([
    [CANCELED, NONE],
    false,
  ]);
});

describe('a cancel that the device', () => {
  async function silentRun() {
    const device = await connect();
    const run = begin(NcPersonalizeFunc);
    await wait(8000);
    forget('personalization');
    return { device, run };
  }

  test('refuses leaves the time-out running', async () => {
    const { device, run } = await silentRun();
    device.fault({ refuse: ['113/14'] });
    expect(await failureOf(NcPersonalizeFunc.cancel(), 23_000)).toBeInstanceOf(Error);
    expect(run.outcome).toEqual([FAILED, TIMEOUT]);
    device.fault(HEALTHY);
  });

  test('takes without a result ends the run five seconds later', async () => {
    const { run } = await silentRun();
    await failureOf(NcPersonalizeFunc.cancel(), 4900);
    expect(run.outcome).toBeUndefined();
    await wait(200);
    expect(run.outcome).toEqual([CANCELED, NONE]);
  });

  test('takes without a result does not hold up the next run', async () => {
    const { run } = await silentRun();
    await failureOf(NcPersonalizeFunc.cancel(), 100);
    const next = begin(NcPersonalizeFunc);
    await wait(8000);
    expect([run.outcome, store.get(CancelableNcPersonalizedState)]).toEqual([
      [CANCELED, NONE],
      true,
    ]);
    await wait(3000);
    expect([next.outcome, NcPersonalizeFunc.getRefDidPersonalize()]).toEqual([
      [SUCCESS, NONE],
      true,
    ]);
  });
});

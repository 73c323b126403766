import { holdDevice } from '../../../simulator/testing/heldDevice';
import { phone, wait } from '../../../simulator/testing/phone';
import { EQ_ORIGINAL_BANK_PARAM } from '../../Models/Equalizer';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { NEK1_MODEL_INFO } from '../../Models/records/NEK1';
import { analyticsEventType, setAnalyticsLogEvent } from './Analytics';
import {
  initAnalytics,
  isCollectionEnabled,
  setCollectionEnabled,
  setInitialSetting,
} from './Consent';
import {
  ButtonType,
  countUpUiTouch,
  setEqV2AnalyticsFixedEvent,
  setPeqUiTouchEvent,
} from './EqualizerEvents';
import { editHomeOrderFirebaseEvent, tapHomeDeviceImage } from './HomeEvents';
import { setOptimizedEvent } from './NoiseCancelEvents';

const { analytics } = phone.facilities.shown;

/** The events that arrived since the last question. */
async function events() {
  await wait(10);
  return analytics.events.splice(0).map(({ name, parameters }) => [name, parameters]);
}

beforeEach(async () => {
  holdDevice(NEK1_MODEL_INFO);
  await Promise.all([setCollectionEnabled(true), wait(10)]);
});

describe('consent', () => {
  const start = () => Promise.all([initAnalytics(), wait(10)]);

  test('nothing is collected before the first yes, nor after a no', async () => {
    phone.storage.remove('FirebaseAnalyticsCollectionEnabled');
    await start();
    expect(analytics.enabled).toBe(false);

    await Promise.all([setInitialSetting(true), wait(20)]);
    expect(analytics.enabled).toBe(true);
    expect(analytics.properties).toEqual({
      app_language: 'en',
      developer_option: 'off',
      first_session: 'true',
    });

    await Promise.all([setCollectionEnabled(false), wait(10)]);
    analytics.enabled = true; // what a client might do on its own at the next start
    await start();
    expect(analytics.enabled).toBe(false);
    const [answer] = await Promise.all([isCollectionEnabled(), wait(10)]);
    expect(answer).toBe(false);
  });
});

describe('setting changes', () => {
  const device = NEK1_MODEL_INFO.modelName;

  const row = <K extends analyticsEventType>(
    name: string,
    parameters: object,
    ...change: Parameters<typeof setAnalyticsLogEvent<K>>
  ) => ({ name, parameters, report: () => setAnalyticsLogEvent<K>(...change) });

  test.each([
    row('SetGuideSound', { settingValue: 'Off' }, 'setGuideSound', 0),
    row('SetVoiceAssistant', { settingValue: undefined }, 'setVoiceAssistant', 2),
    row('SetNoiseCancelPreset', { settingValue: 'Train' }, 'setNoiseCancelPreset', 5),
    row('SetNoiseCancelPreset', { settingValue: undefined }, 'setNoiseCancelPreset', 129),
    row('SetLowLatencyMode', { settingValue: 1 }, 'setLowLatencyMode', true),
    row('SetTouchSensor', { settingValue: false, sensitivity: 0 }, 'setTouchSensor', {
      isEnabled: false,
      sensitivity: 4,
    }),
    row('SetEqAppParameterId', { settingValue: '0x1008' }, 'setEqAppParameterId', 4104),
    row('SetMultipointState', { settingValue: true }, 'setMultipoint', true),
    row('ResetNcPersonalized', {}, 'resetPersonalize'),
  ])('$name with $parameters', async ({ name, parameters, report }) => {
    report();
    expect(await events()).toEqual([[name, { device, ...parameters }]]);
  });

  test('the banked equalizer names the bank as its model does', async () => {
    const banks = NEK1_MODEL_INFO.supportFeatures.eqInfo ?? [];
    for (const bank of [999, ...banks.map((info) => info.bank)]) {
      setAnalyticsLogEvent(analyticsEventType.fixedEqualizerParameter, { bank, gains: [1, 2, 3] });
    }
    const [unknown, ...known] = await events();
    expect(unknown?.[0]).toBe('FixedEqualizerParameter');
    expect(unknown?.[1]).toMatchObject({
      bankName: 'Original',
      band3Gain: 3,
      band4Gain: undefined,
    });
    expect(known.map((event) => event[1])).toEqual(
      banks.map(({ name, type }) =>
        expect.objectContaining({ bankName: type === 'Customize' ? 'CustomizedEQ' : name }),
      ),
    );
  });

  test('quick hear-through reports how long it was on', async () => {
    setAnalyticsLogEvent('setQuickHearThrough', false);
    setAnalyticsLogEvent('setQuickHearThrough', true);
    await wait(2500);
    setAnalyticsLogEvent('setQuickHearThrough', false);
    const times = (await events()).map((event) => event[1]);
    expect(times).toMatchObject([{ activeTime: 0 }, { activeTime: 0 }, { activeTime: 2.5 }]);
  });

  test('nothing is reported without a device', async () => {
    holdDevice(null);
    setAnalyticsLogEvent('disconnect');
    expect(await events()).toEqual([]);
  });
});

test('the second equalizer generation tells presets of the model from own settings', async () => {
  holdDevice(LUN6_MODEL_INFO);
  const preset = LUN6_MODEL_INFO.supportFeatures.eqV2Presets?.geq[0]?.name ?? '';
  const { q: _, ...withoutQ } = EQ_ORIGINAL_BANK_PARAM;
  setEqV2AnalyticsFixedEvent(preset, withoutQ, 'GEQ');
  setEqV2AnalyticsFixedEvent('Mine', EQ_ORIGINAL_BANK_PARAM, 'GEQ');
  expect((await events()).map((event) => event[1])).toMatchObject([
    { bankName: preset, gains: '[0,0,0,0,0]', q: undefined },
    { bankName: 'CustomizedEQ', q: '[0.83,0.67,0.67,0.67,0.83]' },
  ]);
});

test.each([
  { graph: 10, buttons: 11, state: 'Button_use' },
  { graph: 11, buttons: 10, state: 'Graph_use' },
  { graph: 11, buttons: 11, state: 'Both_method_use' },
  { graph: 0, buttons: 0, state: 'Not_many_use' },
])('$graph touches of the graph and $buttons of buttons: $state', async (row) => {
  holdDevice(null);
  for (let i = 0; i < row.graph; i += 1) countUpUiTouch('GRAPH_TOUCH');
  for (let i = 0; i < row.buttons; i += 1) countUpUiTouch('BUTTON_TOUCH', ButtonType.q);
  countUpUiTouch('BUTTON_TOUCH');
  setPeqUiTouchEvent();
  const buttonEvents = row.buttons
    ? [['TapPeqUiButtonQ', { device: undefined, value: row.buttons }]]
    : [];
  expect(await events()).toEqual([
    [
      'TapPeqUi',
      {
        device: undefined,
        state: row.state,
        peqGraphicTouchCount: row.graph,
        peqButtonTouchCount: row.buttons,
      },
    ],
    ...buttonEvents,
  ]);
});

test('taps on the device picture are counted across runs', async () => {
  holdDevice(null);
  tapHomeDeviceImage('Single');
  await wait(10);
  tapHomeDeviceImage('Long');
  expect(await events()).toEqual([
    ['TapSingleHomeDeviceImage', { device: '', tryTimes: '0' }],
    ['TapLongHomeDeviceImage', { device: '', tryTimes: '1' }],
  ]);
  expect(phone.storage.get('TapHomeTryTimes')).toBe('2');
});

test('the card order reports places, hidden cards and cards that the model lacks', async () => {
  editHomeOrderFirebaseEvent([
    { function: 'Equalizer', isEnabled: true },
    { function: 'BgmMode', isEnabled: false },
    { function: 'MediaInfo', isEnabled: true },
  ]);
  expect((await events())[0]?.[1]).toMatchObject({
    equalizerCard: 1,
    bgmModeCard: 0,
    mediaInfoCard: 3,
    soundscapeCard: -1,
  });
});

test('an optimization without a preset is not reported', async () => {
  setOptimizedEvent(0);
  setOptimizedEvent(2, 4);
  expect(await events()).toEqual([
    ['SetNcOptimized', { device: NEK1_MODEL_INFO.modelName, result: 'Cancel', ncPreset: 'Home' }],
  ]);
});

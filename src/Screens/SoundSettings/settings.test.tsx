/** The screens that are a few switches and choices. */
import type { DeviceRecord, Patch } from '../../../simulator/devices/DeviceRecord';
import { after } from '../../../simulator/testing/after';
import { alertMessages, FAILED } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { requestsSent } from '../../../simulator/testing/requests';
import { openScreen } from '../../../simulator/testing/screen';
import { answer, choose, flip, isChosen, isOn, sees, tap } from '../../../simulator/testing/user';
import { getCurrentScreenName } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';

/** Even a silent device has had its time then. */
const SETTLE_MS = 12_000;

type Change = Patch<DeviceRecord>;
type Control = [
  route: PlainRoute,
  code: string,
  kind: 'radio' | 'switch',
  name: string,
  from: Change,
  to: Change,
];

const ambience = (mode: number, more = {}) => ({ ambience: { mode, ...more } });
const sidetone = (state: number, gain: number) => ({ call: { sidetone: { state, gain } } });
const touch = (on: boolean, sensitivity: number) => ({ keys: { touch: { on, sensitivity } } });
const talkThrough = (change: Change['talkThrough']) => ({ talkThrough: { on: false, ...change } });

// biome-ignore format: a table
const CONTROLS: Control[] = [
  ['AmbienceControl', 'DAR6', 'radio', 'Hear-Through', ambience(0), ambience(1)],
  ['AmbienceControl', 'LUN6', 'radio', 'Noise-Cancelling', ambience(0), ambience(2)],
  ['AmbienceControl', 'LUN3plus', 'radio', 'Noise-Cancelling', ambience(0), ambience(2)],
  ['AmbienceControl', 'LUN7', 'radio', 'High', ambience(1, { level: 1 }), ambience(1, { level: 2 })],
  ['AmbienceControl', 'ORB8', 'radio', '4/5', ambience(1, { level: 1 }), ambience(1, { level: 4 })],
  ['NoiseCancellingSetting', 'QEN2', 'radio', 'On The Go', ambience(2, { preset: 3 }), ambience(2, { preset: 2 })],
  ['LowLatency', 'LUN6', 'switch', 'Low Latency Mode', { lowLatency: false }, { lowLatency: true }],
  ['LowLatency', 'WDN1', 'switch', 'Low Latency Mode', { lowLatency: false, codec: { mode: 2 } }, { lowLatency: true }],
  ['QuickHearThrough', 'ORB8', 'radio', 'Strong', { quickHearThrough: { mode: 0 } }, { quickHearThrough: { mode: 1 } }],
  ['QuickHearThrough', 'ORB8', 'radio', 'Mute', { quickHearThrough: { muted: false } }, { quickHearThrough: { muted: true } }],
  ['TalkThrough', 'ORB6', 'switch', 'Talk-Through', talkThrough({}), talkThrough({ on: true })],
  ['TalkThrough', 'ORB6', 'radio', 'Strong', talkThrough({ type: 1 }), talkThrough({ type: 2 })],
  ['TalkThrough', 'LUN7', 'radio', 'Medium Volume', talkThrough({ streamingLevel: 0 }), talkThrough({ streamingLevel: 2 })],
  ['Sidetone', 'ORB8', 'switch', 'Side Tone', sidetone(0, 0), sidetone(1, 0)],
  ['Sidetone', 'LUN3', 'radio', 'High', sidetone(1, 0), sidetone(1, 1)],
  ['VpType', 'DAR6', 'radio', 'Confirmation Tone and Voice Guidance', { voice: { promptType: 0 } }, { voice: { promptType: 1 } }],
  ['TouchSensor', 'ORB8', 'switch', 'Touch Sensors', touch(false, 2), touch(true, 2)],
  ['TouchSensor', 'CUB2', 'radio', 'Low', touch(true, 3), touch(true, 1)],
  ['VolumeStep', 'WDN1', 'radio', '100steps', { volume: { steps: 0, level: 8 } }, { volume: { steps: 3, level: 50 } }],
];

test.each(CONTROLS)(
  '%s of %s: the %s "%s" changes the device, or returns',
  async (route, code, kind, name, from, to) => {
    const [use, isSet] = kind === 'radio' ? [choose, isChosen] : [flip, isOn];
    const { device, app } = await openScreen(route, code, from);
    phone.calls.length = 0;
    await use(name, SETTLE_MS);
    expect(device.state).toMatchObject(to);
    expect([isSet(name), alertMessages()]).toEqual([true, []]);
    const write = requestsSent().slice(0, 1);
    await app.unmount();

    await openScreen(route, code, from);
    for (const fault of [{ refuse: write }, { refuse: [], silent: write }]) {
      device.fault(fault);
      await use(name, SETTLE_MS);
      expect([isSet(name), alertMessages(), phone.facilities.shown.loading]).toEqual([
        false,
        [FAILED],
        false,
      ]);
      await answer('Cancel');
    }
  },
);

test.each([
  {
    route: 'LowLatency',
    code: 'STV2',
    name: 'Low Latency Mode',
    no: 'No',
    to: { lowLatency: true, codec: { mode: 2 } },
  },
  {
    route: 'BgmMode',
    code: 'NEK2',
    name: 'BGM Mode',
    no: 'Cancel',
    to: { eq: { backgroundMusic: true } },
  },
] as const)('$route asks before it switches on', async ({ route, code, name, no, to }) => {
  const { device } = await openScreen(route, code);
  await flip(name);
  await answer(no);
  expect(isOn(name)).toBe(false);
  await flip(name);
  await answer('Turn On', SETTLE_MS);
  expect(device.state).toMatchObject(to);
  await flip(name, SETTLE_MS);
  expect([isOn(name), alertMessages(), getCurrentScreenName()]).toEqual([false, [], route]);
});

test('talk-through is not switched during a call', async () => {
  const { device } = await openScreen('TalkThrough', 'CUB2', { call: { active: true } });
  await flip('Talk-Through');
  expect([alertMessages(), device.state.talkThrough.on]).toEqual([[FAILED], false]);
  await answer('Cancel');
  await after(() => device.change({ call: { active: false } }));
});

test.each([
  ['ORB6', 'Unlock by pressing the button once', false],
  ['LUN3plus', /^Touch the touch sensor on the L or R side/, true],
])('locking the sensors of %s shows how to unlock them', async (code, text, hasCaption) => {
  const { device } = await openScreen('TouchSensor', code);
  await flip('Touch Sensor Lock');
  expect([device.state.keys.locked, sees(text), sees('x2, x3')]).toEqual([true, true, hasCaption]);
  await tap('OK');
  await flip('Touch Sensor Lock');
  expect(sees('The touch sensors are locked.')).toBe(false);
});

test.each(['AmbienceControl', 'LowLatency', 'VolumeBalance', 'VolumeStep'] as const)(
  'quick hear-through ends %s',
  async (route) => {
    const { device } = await openScreen(route, 'ORB8', { quickHearThrough: { on: false } });
    await after(() => device.change({ quickHearThrough: { on: true } }));
    expect(getCurrentScreenName()).toBe('DeviceHome');
  },
);

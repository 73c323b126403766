import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import {
  goBack,
  openFromMenu,
  press,
  SILENCE_MS,
  shownTexts,
  tap,
} from '../../../../simulator/testing/areas/keyScreens';
import { alertMessages, FAILED } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { answer, flip } from '../../../../simulator/testing/user';
import { testId } from '../../../Components/testId';
import { DAR1_MODEL_INFO } from '../../../Models/records/DAR1';
import { showRebootDialog } from './showRebootDialog';

const scrollView = () => screen.getByTestId(testId.scrollView);

const SWAP = 'Switch Between Right and Left';
const MUSIC_ONLY = 'Music Controls Only';
const OLDER_LUN6 = { firmware: { primary: 0x1010 } };
const OLDER_ORB8 = { firmware: { primary: 0x1012 } };

test.each([
  {
    code: 'DAR1',
    chosen: 'Pattern B',
    fault: {},
    pattern: 2,
    told: [expect.stringMatching(/^To apply/)],
  },
  { code: 'DAR6', chosen: 'Pattern C', fault: {}, pattern: 3, told: [] },
  { code: 'QEN2', chosen: 'Pattern B', fault: { refuse: ['v13'] }, pattern: 1, told: [FAILED] },
  {
    code: 'DAR1',
    chosen: 'Pattern B',
    fault: { silent: true },
    pattern: 1,
    told: [expect.stringMatching(/^The key assignment cannot be changed.\nCheck that/)],
  },
])('$code chooses $chosen, fault: $fault', async ({ code, chosen, fault, pattern, told }) => {
  const device = await openFromMenu('Key Assign', code);
  device.fault(fault);
  await press('radio', chosen, SILENCE_MS);
  expect(device.state.keys.pattern).toBe(pattern);
  screen.getByRole('radio', { name: pattern === 1 ? 'Pattern A' : chosen, checked: true });
  expect(alertMessages()).toEqual(told);
  await after(() => phone.facilities.shown.alerts[0]?.press());
});

test('a screen reader tells the picture of a pattern', async () => {
  await openFromMenu('Key Assign', 'DAR6');
  screen.getByRole('img', {
    name:
      'L, × 2: Noise-Cancelling, Press and hold: Ear Detection. ' +
      'R, × 1: Quick Hear-Through, × 2: Hear-Through, Press and hold: Speech recognition',
  });
});

test('a device without a case is restarted, under an overlay that ends even if it stays', async () => {
  const device = await openFromMenu('Key Assign', 'DAR1');
  device.fault({ silent: true });
  await after(() => showRebootDialog({ ...DAR1_MODEL_INFO, isTw: false }));
  expect(alertMessages()[0]).toMatch(/apply this setting\. After restarting/);
  await answer('Restart', 7000);
  expect(phone.facilities.shown.loading).toBe(true);
  await after(() => {}, 10_000);
  expect(phone.facilities.shown.loading).toBe(false);
});

test('the legend of DAR6 gives the dialog host back', async () => {
  await openFromMenu('Key Assign', 'DAR6');
  for (const _time of [1, 2]) {
    await press('button', 'Icon meanings');
    screen.getByText('Quick Hear-Through');
    await tap('Close');
    expect(screen.queryByText('Quick Hear-Through')).toBeNull();
  }
});

test.each([
  {
    code: 'ORB8',
    from: 1,
    switches: ['Prioritize Music', SWAP, 'Prioritize Music', SWAP],
    patterns: [3, 4, 2, 1],
  },
  { code: 'LUN6', from: 1, switches: [SWAP, MUSIC_ONLY, SWAP, SWAP], patterns: [2, 3, 2, 1] },
  { code: 'LUN6', from: 4, switches: [SWAP, SWAP], patterns: [5, 4] },
])(
  'the switches of $code lead from $from to $patterns',
  async ({ code, from, switches, patterns }) => {
    const older = code === 'ORB8' ? OLDER_ORB8 : OLDER_LUN6;
    const device = await openFromMenu('Key Assign', code, { ...older, keys: { pattern: from } });
    const reached: number[] = [];
    for (const name of switches) {
      await flip(name);
      reached.push(device.state.keys.pattern);
    }
    expect(reached).toEqual(patterns);
    if (from === 4) expect(screen.getByLabelText(MUSIC_ONLY)).toHaveProp('enabled', false);
  },
);

test('after a refused switch the next one starts from what the device holds', async () => {
  const device = await openFromMenu('Key Assign', 'ORB8', OLDER_ORB8);
  device.fault({ refuse: ['112/10'] });
  await flip('Prioritize Music');
  device.fault({ refuse: [] });
  await flip(SWAP);
  expect([device.state.keys.pattern, alertMessages()]).toEqual([2, []]);
  screen.getByText('The key controls of the R side will prioritize music.');
});

test('the button hides the settings, or scrolls back to them', async () => {
  await openFromMenu('Key Assign', 'ORB8', OLDER_ORB8);
  const scrollTo = (y: number) =>
    after(() =>
      fireEvent.scroll(scrollView(), {
        nativeEvent: { contentOffset: { y } },
      }),
    );
  await tap('Confirm Settings');
  expect(screen.queryByText(SWAP)).toBeNull();
  await scrollTo(-51);
  screen.getByText(SWAP);

  await scrollTo(217);
  await tap('Configure Settings');
  screen.getByText(SWAP);
  await scrollTo(0);
  screen.getByText('Confirm Settings');
});

test('a function key of LUN6 is refused, then chosen, and preview and guide follow', async () => {
  const device = await openFromMenu('Key Assign', 'LUN6', OLDER_LUN6);
  await tap('Select Function');
  await press('button', /Button R/);
  expect(shownTexts()).toMatch(
    /Button R.*Ambience Control.*Low Latency Mode.*Unassigned.*Button L/,
  );

  device.fault({ refuse: ['112/31'] });
  await press('radio', /Low Latency Mode/);
  screen.getByRole('radio', { name: /Quick Hear-Through/, checked: true });
  device.fault({ refuse: [] });
  await press('radio', /Low Latency Mode/);
  expect([device.state.keys.functionKeys, alertMessages()]).toEqual([{ '0/0': 4, '1/0': 1 }, []]);
  expect(phone.facilities.shown.analytics.events.at(-1)).toEqual({
    name: 'SetFunctionKeySetting',
    parameters: { device: 'NKP-LUN6', key: 0, settingValue: 4 },
  });

  await goBack();
  expect(shownTexts()).toContain('Button R | Selected | 1 sec | Low Latency Mode');
  await press('button', 'Control Guide');
  await tap('Rch');
  expect(shownTexts()).toContain('Button R | Selected | 1 sec | Low Latency Mode | × 1');
});

test("ORB8's function key shows the chosen assistant, and the way to its settings", async () => {
  await openFromMenu('Key Assign', 'ORB8', { ...OLDER_ORB8, voice: { assistant: 1 } });
  expect(shownTexts()).toContain('Touch Sensors R | Selected | × 1 | Amazon Alexa | Button L');
  await tap('Select Function');
  await tap('Voice Assistant Settings');
  screen.getByRole('radio', { name: 'Amazon Alexa', checked: true });
});

test.each([
  { keys: { pattern: 9 }, shown: /Confirm Settings$/ },
  { keys: { functionKeys: { '0/0': 7 } }, shown: /Touch Sensors R \| Button L/ },
])('what no table has stays empty: $keys', async ({ keys, shown }) => {
  await openFromMenu('Key Assign', 'ORB8', { ...OLDER_ORB8, keys });
  expect(shownTexts()).toMatch(shown);
  await press('button', 'Control Guide');
  await tap('Rch');
  expect(shownTexts()).toMatch(/Touch Sensors R$/);
});

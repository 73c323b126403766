import { fireEvent, screen } from '@testing-library/react-native';
import { factoryKeys } from '../../../../simulator/devices/defaultKeys';
import { after } from '../../../../simulator/testing/after';
import {
  goBack,
  openFromMenu,
  press,
  SILENCE_MS,
  shownTexts,
  takeKeyWrites,
  tap,
} from '../../../../simulator/testing/areas/keyScreens';
import { alertMessages, FAILED } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { speak } from '../../../../simulator/testing/speak';
import { answer } from '../../../../simulator/testing/user';
import { messages } from '../../../Localization/messages';
import { AmbienceModeCycleState } from '../../../Logics/DeviceSettings/AmbienceModeCycle/AmbienceModeCycleState';
import { resetCell } from '../../../Logics/DeviceSettings/deviceCells';
import type { AmbienceModeCycle } from '../../../Models/DeviceSettingTypes';

const AMBIENCE = 'Ambience Control';
const SPEECH = 'Speech Recognition Feature';
const UP = 'Turn up the volume';
const DOWN = 'Turn down the volume';
const MUTE = 'Mute microphone';

/** Opens the model's keys on the left bud, on its button where it has both kinds. */
async function openKeys(code: string, kind = 'touch') {
  const device = await openFromMenu('Key Assign', code);
  if (code === 'LUN6') await tap('Close');
  if (kind === 'button' && code.startsWith('ORB')) await tap('Button');
  return device;
}

/** The list for calls comes second. */
function openRow(list: string, trigger: string) {
  const rows = screen.getAllByText(trigger);
  const row = (list === 'call' ? rows.at(-1) : rows[0]) ?? screen.getByText(trigger);
  return after(() => fireEvent.press(row));
}

async function reset(ms?: number) {
  await press('button', 'More options');
  await tap('Reset Key Assign Settings');
  await answer('Reset', ms);
}

test.each([
  [
    'ORB8',
    'touch',
    `× 1 | Unassigned | × 2 | ${AMBIENCE} | Select Switching Mode | × 3 | Unassigned | 3 sec | Optimize Noise-Cancelling | Call Operations | × 1 | Unassigned | × 2 | ${AMBIENCE} | Select Switching Mode | × 3 | Unassigned | 2 sec | Unassigned`,
    0,
  ],
  [
    'ORB8',
    'button',
    `× 3 | Quick Hear-Through | Call Operations | × 1 | Answer call | ${UP} | × 2 | ${DOWN} | × 3 | Unassigned | 2 sec | End call`,
    1,
  ],
  [
    'ORB6',
    'button',
    `× 3 | Unassigned | Call Operations | × 1 | Answer call | ${UP} | × 2 | ${DOWN} | × 3 | Unassigned | 2 sec | Reject call | End call`,
    1,
  ],
  [
    'LUN3+',
    'touch',
    `× 3 | Equalizer | 2 sec | Press and hold to decrease volume | Call Operations | × 1 | Answer call | ${UP} | × 2 | ${DOWN} | × 3 | Unassigned | 2 sec | Reject call | End call`,
    1,
  ],
  [
    'LUN6',
    'button',
    `1.5 sec | ${AMBIENCE} | Select Switching Mode | Call Operations | × 1 | Answer call | 1.5 sec | End call`,
    0,
  ],
  [
    'LUN7',
    'button',
    `2.5 sec | Unassigned | Call Operations | × 1 | Answer call | ${UP} | × 2 | ${DOWN} | × 3 | Unassigned | 1.5 sec | ${AMBIENCE} | Select Switching Mode`,
    0,
  ],
])('%s lists its %s', async (code, kind, rows, locks) => {
  await openKeys(code, kind);
  expect(`${shownTexts()}$`).toContain(`${rows}$`);
  expect(screen.queryAllByRole('button', { disabled: true })).toHaveLength(locks);
});

test.each([
  // Model, key, list, trigger, how many functions it offers, the choice, state/operation=function
  ['ORB8', 'touch', 'music', '× 2', 12, 'Quick Hear-Through', '0/1=9'],
  ['ORB8', 'touch', 'music', '3 sec', 10, 'Play/Pause', '0/3=1'],
  ['ORB8', 'touch', 'call', '× 3', 5, AMBIENCE, '1/2=8 2/2=8'],
  ['ORB8', 'touch', 'call', '2 sec', 3, MUTE, '1/3=0 2/3=12'],
  ['ORB8', 'button', 'call', '× 1', 5, DOWN, '2/0=5'],
  ['ORB6', 'button', 'music', '× 2', 11, 'Play/Pause', '33/2=16 32/2=16 16/2=0'],
  [
    'ORB6',
    'touch',
    'music',
    '2 sec',
    11,
    'Press and hold to increase volume',
    '33/17=21 32/17=0 16/17=0',
  ],
  ['ORB6', 'button', 'call', '× 1', 6, MUTE, '49/1=55'],
  ['LUN3+', 'touch', 'music', '× 1', 12, AMBIENCE, '33/1=56 32/1=56 16/1=56'],
  ['LUN3+', 'touch', 'music', '× 2', 12, UP, '33/2=19 32/2=0 16/2=0'],
  ['LUN3+', 'touch', 'call', '× 3', 4, DOWN, '49/3=20'],
  ['LUN6', 'button', 'music', '× 1', 10, 'Play/Pause', '0/0=1 2/0=0'],
  ['LUN6', 'button', 'music', '× 3', 10, UP, '0/2=4 2/2=4'],
  ['LUN6', 'button', 'music', '1.5 sec', 8, 'Low Latency Mode', '0/3=10'],
  ['LUN7', 'button', 'music', '2.5 sec', 12, SPEECH, '1/4=133 0/4=0'],
  ['LUN7', 'button', 'call', '× 1', 5, MUTE, '3/0=143 2/0=139'],
  ['LUN7', 'button', 'call', '× 2', 5, UP, '3/1=141 2/1=0'],
  ['LUN7', 'button', 'call', '1.5 sec', 6, 'End call', '3/3=140 2/3=140'],
])(
  '%s, %s, %s, %s: one of %d is %s',
  async (code, kind, list, trigger, offered, chosen, written) => {
    await openKeys(code, kind);
    const count = () => screen.queryAllByText(chosen).length;
    const before = count();
    await openRow(list, trigger);
    expect(screen.getAllByRole('radio')).toHaveLength(offered);
    screen.getByRole('radio', { checked: true });
    await press('radio', chosen);
    expect(takeKeyWrites()).toEqual([`L ${kind}: ${written}`]);
    await goBack();
    expect(count()).toBe(before + 1);
  },
);

test("ORB8's check box writes the ringing call alone, and reports it", async () => {
  await openKeys('ORB8', 'button');
  await tap('Rch');
  await openRow('call', '× 1');
  screen.getByRole('radio', { name: 'Unassigned', checked: true });
  await press('checkbox', 'Answer call');
  expect(shownTexts()).toContain('During a call | Unassigned | Receiving a call | Unassigned');
  await press('checkbox', 'Answer call');
  expect(takeKeyWrites()).toEqual(['R button: 1/0=0', 'R button: 1/0=6']);
  expect(phone.facilities.shown.analytics.events.at(-1)).toEqual({
    name: 'SetKeyAssignV4',
    parameters: {
      device: 'NKP-ORB8',
      budsSide: 1,
      keyType: 1,
      state: 1,
      operation: 0,
      function: 6,
    },
  });
});

test.each([{ refuse: ['112/35'] }, { silent: true }])(
  'a failed choice stays marked, and the view shows the device: %j',
  async (fault) => {
    const device = await openKeys('LUN7');
    const before = shownTexts();
    await openRow('music', '× 1');
    device.fault(fault);
    await press('radio', 'Equalizer', SILENCE_MS);
    expect(alertMessages()).toEqual([FAILED]);
    await answer('Cancel');
    screen.getByRole('radio', { name: 'Equalizer', checked: true });
    await goBack();
    expect(shownTexts()).toBe(before);
  },
);

test.each([
  ['ORB8', ['L touch', 'L button', 'R touch', 'R button'], [12, 9, 12, 9]],
  ['ORB6', ['L button', 'L touch', 'R button', 'R touch'], [12, 12, 12, 12]],
  ['LUN3+', ['L touch', 'R touch'], [15, 15]],
  ['LUN7', ['L button', 'R button'], [20, 20]],
  ['LUN6', ['L button', 'R button', 'L button', 'R button'], [8, 8, 1, 1]],
])('a reset of %s brings the factory keys back', async (code, keys, sizes) => {
  const device = await openKeys(code);
  await openRow('music', '× 2');
  await press('radio', 'Skip back');
  await goBack();
  takeKeyWrites();
  await reset();
  const writes = takeKeyWrites().map((line) => line.split(': '));
  expect(writes.map(([key]) => key)).toEqual(keys);
  expect(writes.map(([, entries = '']) => entries.split(' ').length)).toEqual(sizes);
  for (const [key, entries] of Object.entries(factoryKeys(code))) {
    expect(device.state.keys.assigned[key]).toHaveLength(entries.length);
    expect(device.state.keys.assigned[key]).toEqual(expect.arrayContaining(entries));
  }
});

test('a reset without the second bud writes nothing', async () => {
  const device = await openKeys('ORB6');
  await after(() => device.change({ buds: { secondary: false } }), 5000);
  await reset();
  expect([takeKeyWrites(), alertMessages()]).toEqual([[], [FAILED]]);
  await answer('Cancel');
});

test('a link lost in the middle of a reset leaves no overlay', async () => {
  const device = await openKeys('ORB8');
  device.fault({ delayMs: 400 });
  await reset(500);
  expect(phone.facilities.shown.loading).toBe(true);
  await after(() => phone.unlink('ORB8'), SILENCE_MS);
  expect([takeKeyWrites().length, phone.facilities.shown.loading]).toEqual([2, false]);
});

test('of a cycle that this release does not know there is no picture', async () => {
  const pictures = () => screen.container.queryAll(({ type }) => type === 'Image').length;
  await openKeys('ORB6');
  await tap('Select Switching Mode');
  const before = pictures();
  await after(() => resetCell(AmbienceModeCycleState, 7 as AmbienceModeCycle));
  expect(pictures()).toBe(before - 1);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3);
});

test('the cycle keeps two modes, and its note follows it and the language', async () => {
  const device = await openKeys('ORB6');
  await tap('Select Switching Mode');
  await press('checkbox', 'Off');
  expect(device.state.ambience.cycle).toBe(2);
  expect(screen.getAllByRole('checkbox', { checked: true, disabled: true })).toHaveLength(2);

  device.fault({ refuse: ['setAmbienceModeCycle'] });
  await press('checkbox', 'Off');
  expect(alertMessages()).toEqual([FAILED]);
  await answer('Cancel');
  screen.getByRole('checkbox', { name: 'Off', checked: false });

  await goBack();
  expect(screen.getAllByText('Switch between Noise-Cancelling and Hear-Through.')).toHaveLength(2);
  await after(() => speak('de-DE'));
  expect(screen.getAllByText(messages.GU_AMB_NOTE_NC_HT)).toHaveLength(2);
  expect(messages.GU_AMB_NOTE_NC_HT).not.toMatch(/^Switch/);
  await after(() => speak('en-US'));
});

test.each([
  {
    assistant: 1,
    rows: '× 1 | Cancel Voice Input | × 2 | Read Notifications Aloud | 1.5 sec | Voice Input',
  },
  { assistant: 2, rows: '× 1 | Amazon Alexa' },
])("an assistant has ORB8's sensor, outside calls: $rows", async ({ assistant, rows }) => {
  await openFromMenu('Key Assign', 'ORB8', { keys: { assistant: [0, 0, assistant] } });
  expect(shownTexts()).toContain(
    `Operations | ${rows} | Voice Assistant Settings | Call Operations`,
  );
  await tap('Button');
  await openRow('music', '× 1');
  expect(screen.queryByRole('radio', { name: SPEECH })).toBeNull();
});

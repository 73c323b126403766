import { screen } from '@testing-library/react-native';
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

const GUIDE = 'Control Guide';
const SPEECH = 'Speech Recognition Feature';
const VOLUME = '+ Button / − Button | × 1 | Turn up the volume | Turn down the volume';

test.each([
  {
    code: 'NEK1',
    first: `Multifunction Button | × 1 | Play/Pause | Answer call | End call | 2 sec | ${SPEECH} | Reject call`,
    other: /^\+ Button/,
    second: `${VOLUME} | 2 sec | Skip forward | Skip back`,
  },
  {
    code: 'NEK2',
    first: `Multifunction Button | × 1 | Play/Pause | Answer call | End call | × 2 | ${SPEECH} | 2 sec | Reject call`,
    other: /^\+ Button/,
    second: `${VOLUME} | 2 sec | Skip forward | Skip back`,
  },
  {
    code: 'OPA1',
    first: `Function Button | × 1 | Play/Pause | Answer call | × 2 | ${SPEECH}`,
    other: /^\+ Button/,
    second: `${VOLUME} | 1.5 sec | Skip forward | Skip back`,
  },
  {
    code: 'WDN1',
    first: `× 2 | Skip forward | Mute microphone | × 3 | Skip back | 2 sec | ${SPEECH} | End call | Reject call`,
    other: 'Rch',
    second: `${VOLUME} | 2 sec | Press and hold to increase volume | Press and hold to decrease volume`,
  },
  {
    code: 'ORB8',
    patch: { firmware: { primary: 0x1012 }, keys: { pattern: 2 } },
    first: `Touch Sensors L | Selected | 2 sec | ${SPEECH} | Voice Assistant Settings`,
    other: 'Button',
    second: 'Button L | × 1 | Play/Pause | Answer call | × 2 | Skip forward | Mute microphone',
  },
  {
    code: 'CUB2',
    first:
      'Selected | 2 sec | Talk-Through | × 1 | Answer call | Turn up the volume | × 2 | Turn down the volume | × 3 | Unassigned | 2 sec | Reject call | End call',
    other: 'Rch',
    second: `Selected | 2 sec | ${SPEECH} | × 1 | Answer call | Play/Pause`,
  },
  {
    // The device's own entries, with the call that is ended twice shown once.
    code: 'LUN6',
    patch: { keys: { assigned: { '1/1': [{ state: 0, operation: 1, function: 99 }] } } },
    first:
      'Button L | × 1 | Turn up the volume | Answer call | × 2 | Turn down the volume | × 3 | Unassigned | 1.5 sec | Ambience Control | End call',
    other: 'Rch',
    second: 'Button R | × 1 | × 2 | no data | × 3 | 1.5 sec',
  },
])('the guide of $code shows its keys', async ({ code, patch, first, other, second }) => {
  await openFromMenu(GUIDE, code, patch);
  expect(`${shownTexts()}$`).toContain(`${first}$`);
  await tap(other);
  expect(shownTexts()).toContain(second);
});

test("single touches alone make LUN3's guide show pattern C, without the box", async () => {
  const playing = [32, 33].map((state) => ({ state, operation: 1, function: 16 }));
  await openFromMenu(GUIDE, 'LUN3', { keys: { assigned: { '0/0': playing, '1/0': playing } } });
  expect(shownTexts()).toContain(
    'Touch Sensors L | × 1 | Answer call | Play/Pause | × 2 | Skip back | × 3 | Unassigned | 2 sec | Press and hold to decrease volume',
  );
});

test('the sensors of ORB8 lead to their setting while they are off, its buttons do not', async () => {
  await openFromMenu(GUIDE, 'ORB8', {
    firmware: { primary: 0x1012 },
    keys: { touch: { on: false } },
  });
  await tap('Button');
  expect(screen.queryByText('Touch sensors are off')).toBeNull();
  await tap('Touch Sensors');
  await tap('Touch sensors are off');
  expect(screen.queryByText(GUIDE)).toBeNull();
});

test.each([
  {
    code: 'LUN3',
    firmware: 0x1008,
    choices: 6,
    chosen: 'Equalizer',
    written: '33/17=52 32/17=52 16/17=52',
  },
  {
    code: 'LUN3',
    firmware: 0x1009,
    choices: 9,
    chosen: 'Equalizer',
    written: '33/17=52 32/17=52 16/17=0',
  },
  {
    code: 'CUB2',
    firmware: 0x1022,
    choices: 8,
    chosen: SPEECH,
    written: '33/17=48 16/17=0 17/17=0 32/17=48',
  },
])(
  'the long press of $code at $firmware becomes $chosen',
  async ({ code, firmware, choices, chosen, written }) => {
    await openFromMenu(GUIDE, code, { firmware: { primary: firmware } });
    await tap('Talk-Through');
    await press('radio', /Talk-Through/);
    expect(screen.getAllByRole('radio')).toHaveLength(choices);
    await press('radio', new RegExp(chosen));
    expect(takeKeyWrites()).toEqual([`L touch: ${written}`]);
    await goBack();
    expect(shownTexts()).toContain(`Selected | 2 sec | ${chosen}`);
  },
);

test.each([
  { trouble: 'refuses', fault: { refuse: ['setKeyAssignSettings'] }, secondary: true },
  { trouble: 'is silent', fault: { silent: true }, secondary: true },
  { trouble: 'lacks a bud', fault: {}, secondary: false },
])('when the device $trouble, the mark returns to its function', async ({ fault, secondary }) => {
  const device = await openFromMenu(GUIDE, 'LUN3');
  await tap('Selected');
  await tap('Set');
  await after(() => device.change({ buds: { secondary } }), 5000);
  device.fault(fault);
  await press('radio', /Equalizer/, SILENCE_MS);
  expect([alertMessages(), phone.facilities.shown.loading]).toEqual([[FAILED], false]);
  screen.getByRole('radio', { name: /Talk-Through/, checked: true });
  await after(() => phone.facilities.shown.alerts[0]?.press());
});

test('the overlay of a write goes with its screen', async () => {
  const device = await openFromMenu(GUIDE, 'LUN3');
  await tap('Selected');
  await tap('Set');
  device.fault({ delayMs: 4000 });
  await press('radio', /Equalizer/);
  expect(phone.facilities.shown.loading).toBe(true);
  await goBack();
  expect(phone.facilities.shown.loading).toBe(false);
  await after(() => {}, 5000);
});

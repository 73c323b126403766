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
import { answer, flip, isOn } from '../../../../simulator/testing/user';
import { KeyAssignMethod, storedMethod } from '../keyAssignMethod';

const SWAP = 'Switch Between Right and Left';
const MUSIC_ONLY = 'Music Controls Only';

const switchesOn = () => [MUSIC_ONLY, SWAP].filter(isOn);

const VOLUME =
  '32/1=0 32/2=0 32/3=0 33/1=19 33/2=20 33/3=0 80/1=0 48/1=32 48/17=33 49/1=19 49/2=20 49/17=34 50/17=35';
const MUSIC =
  '32/1=16 32/2=17 32/3=18 33/1=16 33/2=17 33/3=18 80/1=49 48/1=32 48/17=33 49/1=0 49/2=55 49/17=34 50/17=35';
const musicOnly = (skip: number, volume: number) =>
  `32/1=16 32/2=${skip} 32/3=0 33/1=16 33/2=${skip} 33/3=0 32/17=0 33/17=${volume} 16/17=0 80/1=49 48/1=32 48/17=0 49/1=0 49/2=0 49/17=${volume} 50/17=0`;

test.each(['LUN3', 'CUB2'])('%s goes through its three patterns', async (code) => {
  await openFromMenu('Key Assign', code);
  await flip(SWAP);
  expect(takeKeyWrites()).toEqual([`L touch: ${MUSIC}`, `R touch: ${VOLUME}`]);
  expect(switchesOn()).toEqual([SWAP]);
  expect(
    screen
      .getAllByRole('img')
      .slice(0, 3)
      .map(({ props }) => props['aria-label']),
  ).toEqual(['Answer call', 'Play/Pause', 'Skip forward']);

  await flip(MUSIC_ONLY);
  expect(takeKeyWrites()).toEqual([
    `L touch: ${musicOnly(18, 22)}`,
    `R touch: ${musicOnly(17, 21)}`,
  ]);
  expect(switchesOn()).toEqual([MUSIC_ONLY]);
  expect(screen.queryByText('Selected')).toBeNull();
  screen.getByRole('button', { name: /Select Function/, disabled: true });

  // Pattern A leaves the long press as C has set it.
  await flip(MUSIC_ONLY);
  expect(takeKeyWrites()).toEqual([`L touch: ${VOLUME}`, `R touch: ${MUSIC}`]);
  expect(shownTexts()).toContain(
    'Touch Sensors L | Selected | 2 sec | Press and hold to decrease volume',
  );
  await tap('Select Function');
  expect(screen.getAllByRole('radio', { name: /Press and hold/, checked: true })).toHaveLength(2);
});

test.each([
  [0x1007, false],
  [0x1008, true],
])('LUN3 at %d has pattern C: %s', async (firmware, isOffered) => {
  await openFromMenu('Key Assign', 'LUN3', { firmware: { primary: firmware } });
  expect(screen.queryByText(MUSIC_ONLY) !== null).toBe(isOffered);
});

test('a pattern ends with the first key that fails, and the switch goes back', async () => {
  const device = await openFromMenu('Key Assign', 'CUB2');
  device.fault({ silent: ['setKeyAssignSettings'] });
  await flip(SWAP, SILENCE_MS);
  expect([takeKeyWrites().length, alertMessages(), switchesOn()]).toEqual([1, [FAILED], []]);
  await answer('Cancel');
});

describe('LUN6', () => {
  const volume = '0/0=4 0/1=5 0/2=0 1/0=6 1/3=7 2/0=4 2/1=5 2/3=7';
  const music = '0/0=1 0/1=2 0/2=3 1/0=6 1/3=7 2/0=0 2/1=0 2/3=7';

  async function chooseInMenu(entry: string) {
    await press('button', 'More options');
    await tap(entry);
  }

  test('keys that follow a pattern change the method without a question, and it is remembered', async () => {
    await openFromMenu('Key Assign', 'LUN6');
    await tap('Close');
    await chooseInMenu('Pattern Selection Mode');
    expect([alertMessages(), takeKeyWrites()]).toEqual([[], []]);
    expect(phone.facilities.shown.analytics.events).toContainEqual({
      name: 'SetKeyAssignMethod',
      parameters: { device: 'NKP-LUN6', settingValue: 1 },
    });
    expect(screen.queryByText('Google Assistant') !== null).toBe(phone.os === 'android');

    await flip(MUSIC_ONLY);
    expect(takeKeyWrites()).toEqual([`L button: ${music}`, `R button: ${music}`]);
    await goBack();
    await tap('Key Assign');
    expect([switchesOn(), screen.queryByText('Close')]).toEqual([[MUSIC_ONLY], null]);

    await chooseInMenu('Control Guide');
    await tap('Selected');
    await tap('Set');
    await press('radio', /Low Latency Mode/);
    expect(takeKeyWrites()).toEqual(['L button: 0/3=10']);
    await goBack();
    expect(shownTexts()).toContain(
      'Button L | Selected | 1.5 sec | Low Latency Mode | × 1 | Play/Pause | Answer call',
    );
  });

  test('keys that follow none are reset first, if the user agrees', async () => {
    await openFromMenu('Key Assign', 'LUN6', {
      keys: { assigned: { '0/1': [{ state: 0, operation: 0, function: 2 }] } },
    });
    await tap('Close');
    await chooseInMenu('Pattern Selection Mode');
    await answer('Cancel');
    expect([takeKeyWrites(), screen.queryByText(SWAP)]).toEqual([[], null]);

    await chooseInMenu('Pattern Selection Mode');
    await answer('Reset');
    expect(takeKeyWrites()).toEqual([
      `L button: ${volume}`,
      `R button: ${music}`,
      'L button: 0/3=8',
      'R button: 0/3=9',
    ]);
    expect(shownTexts()).toContain('Button R | Selected | 1.5 sec | Quick Hear-Through');
    expect(phone.facilities.shown.loading).toBe(false);
  });

  test('a link lost in the middle of that reset leaves the method', async () => {
    const device = await openFromMenu('Key Assign', 'LUN6', {
      keys: { assigned: { '0/1': [{ state: 0, operation: 0, function: 2 }] } },
    });
    await tap('Close');
    await chooseInMenu('Pattern Selection Mode');
    device.fault({ delayMs: 400 });
    await answer('Reset', 500);
    await after(() => phone.unlink('LUN6'), SILENCE_MS);
    expect([takeKeyWrites().length, storedMethod()]).toEqual([2, KeyAssignMethod.FULL_CUSTOM]);
  });

  test('with failing storage the first guide closes and the method changes', async () => {
    await openFromMenu('Key Assign', 'LUN6');
    phone.facilities.faults.storage = true;
    await tap('Close');
    await chooseInMenu('Pattern Selection Mode');
    await after(() => Object.assign(phone.facilities.faults, { storage: false }));
    expect([screen.queryByText('Close'), phone.facilities.shown.loading]).toEqual([null, false]);
    screen.getByText(SWAP);
  });
});

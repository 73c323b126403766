import { fireEvent, render, screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { connectAnew } from '../../../../simulator/testing/connection';
import { alertMessages } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { requestsSent } from '../../../../simulator/testing/requests';
import { openScreen } from '../../../../simulator/testing/screen';
import { answer, choose, isChosen, pass, sees, tap } from '../../../../simulator/testing/user';
import { NcOptimizationFunc } from '../../../Logics/DeviceSettings/NcOptimization/NcOptimizationFunc';
import { NcPersonalizeFunc } from '../../../Logics/DeviceSettings/NcPersonalize/NcPersonalizeFunc';
import { getCurrentScreenName } from '../../../Utils/navigation';
import { PersonalizeView } from '../Personalize/PersonalizeView';

const START = 'Calibration Start';
const FAILED = 'Calibration failed.';

const record = (result = 0) => ({
  call: { active: false },
  quickHearThrough: { on: false },
  ambience: {
    mode: 2,
    preset: 3,
    personalized: false,
    personalization: { result },
    optimization: { result },
  },
});

const starts = () => requestsSent().filter((request) => request === '113/4').length;

/** The device goes on measuring, and says nothing. */
const fallSilent = (what: 'personalization' | 'optimization') =>
  Object.assign(phone.device('ORB8').state.ambience[what], { running: false });

afterEach(() => after(() => phone.facilities.shown.alerts[0]?.press(), 31_000));

test.each([
  ['optimization', 'NoiseCancellingSetting', NcOptimizationFunc, 'Optimization complete.'],
  ['personalization', 'Personalize', NcPersonalizeFunc, /results will be applied/],
] as const)('the %s that a screen before has begun is joined', async (_, route, feature, done) => {
  await openScreen(route, 'ORB8', record());
  if (route === 'NoiseCancellingSetting') await choose('Optimized');
  else await tap(START);
  void feature.start();
  await tap(START, 2000);
  expect(alertMessages()).toEqual([]);
  await pass(10_000);
  expect([alertMessages(), sees(done)]).toEqual([[], true]);
});

describe('the optimization', () => {
  async function start(result?: number) {
    await openScreen('NoiseCancellingSetting', 'ORB8', record(result));
    await choose('Optimized');
    await tap(START);
    expect(sees('Optimizing.')).toBe(true);
  }

  test.each([
    { result: 1, says: [FAILED] },
    { result: 2, says: [] },
    { result: 0, isSilent: true, says: [FAILED] },
  ])(
    'with result $result, silent $isSilent, closes and says $says',
    async ({ result, isSilent, says }) => {
      await start(result);
      if (isSilent) fallSilent('optimization');
      await pass(31_000);
      await pass(1000);
      expect([alertMessages(), sees('Optimizing.'), isChosen('Airplane')]).toEqual([
        says,
        false,
        true,
      ]);
    },
  );

  test('that cannot begin does not leave the user on its waiting page', async () => {
    await openScreen('NoiseCancellingSetting', 'ORB8', record());
    await choose('Optimized');
    jest.spyOn(NcOptimizationFunc, 'start').mockRejectedValueOnce(new Error('No device'));
    await tap(START);
    await pass(1000);
    expect([alertMessages(), sees('Optimizing.')]).toEqual([[FAILED], false]);
  });

  test('gives way to quick hear-through, together with the screens', async () => {
    const { device } = await openScreen('AmbienceControl', 'ORB8', record());
    await tap(/Airplane/);
    await choose('Optimized');
    await after(() => device.change({ quickHearThrough: { on: true } }));
    await pass(1000);
    expect([getCurrentScreenName(), sees(START)]).toEqual(['DeviceHome', false]);
  });

  test('starts exactly once when its preparation is skipped', async () => {
    await openScreen('AmbienceControl', 'ORB8', {
      ...record(),
      ambience: { mode: 2, preset: 129, optimization: { result: 0 } },
    });
    await tap('Optimize Again');
    await fireEvent.press(screen.getByRole('checkbox', { name: 'Do Not Show Again' }));
    await tap(START, 6000);
    await tap('Close');
    expect(sees('Optimize Again')).toBe(false);
    await pass(5000);

    await tap('Optimize Again');
    expect(sees('Optimizing.')).toBe(true);
    await pass(5000);
    await tap('Close', 10_000);
    expect([starts(), sees('Optimize Noise-Cancelling')]).toEqual([2, false]);
  });
});

describe('the personalization', () => {
  async function start(result?: number) {
    const { device } = await openScreen('Personalize', 'ORB8', record(result));
    await tap(START);
    await tap(START);
    return device;
  }

  test('is applied, confirmed, and reset after a question', async () => {
    const device = await start();
    await pass(10_000);
    expect(sees(/The calibration results will be applied/)).toBe(true);
    await pass(12_000);
    await tap('Close');
    expect(sees('Your headphones have already been personalized.')).toBe(true);
    await tap('Reset');
    await answer('Reset');
    expect([device.state.ambience.personalized, sees(START)]).toEqual([false, true]);
  });

  test('that the device fails gives advice, and can be tried again', async () => {
    const device = await start(1);
    await pass(24_000);
    for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
    await after(() => phone.foreground());
    expect(phone.facilities.shown.opened.at(-1)).toMatch(/NKP-ORB8\/en\/.*replacing-eartips.html$/);
    device.change({ ambience: { personalization: { result: 0 } } });
    await tap('Perform Calibration Again', 23_000);
    expect(sees('Personalization complete.')).toBe(true);
  });

  test('can be cancelled after a while, and the old run leaves the next dialog alone', async () => {
    await start();
    expect(sees('Cancel')).toBe(false);
    await pass(6500);
    fallSilent('personalization');
    await tap('Cancel');
    await tap(START, 6000);
    expect([sees('To Enable Correct Calibration'), alertMessages()]).toEqual([true, []]);
  });

  test('without an answer ends in an alert, and during a call says why', async () => {
    const device = await start();
    fallSilent('personalization');
    await pass(30_000);
    expect(alertMessages()).toEqual([FAILED]);
    await answer('Cancel');

    await after(() => device.change({ call: { active: true } }));
    await tap(START);
    await tap(START);
    expect(alertMessages()).toEqual(['Calibration cannot be started while talking on a call.']);
  });

  test('goes on where quick hear-through has hidden it', async () => {
    const device = await connectAnew('ORB8', record());
    await render(<PersonalizeView isFirstStep onPressExitButton={jest.fn()} />);
    await tap(START);
    await tap(START, 2000);
    for (const on of [true, false]) {
      await after(() => device.change({ quickHearThrough: { on } }));
    }
    await tap(START);
    await tap(START);
    expect([alertMessages(), sees(/Do not move the headphones/)]).toEqual([[], true]);
    await pass(25_000);
    expect(sees('Personalization complete.')).toBe(true);
  });

  test.each([
    [0, 'Close', ['OnboardingNcPersonalize']],
    [1, 'Done', []],
  ])('as a first step with result %i goes on by "%s"', async (result, button, reported) => {
    await connectAnew('ORB8', record(result));
    const goOn = jest.fn();
    await render(
      <PersonalizeView isFirstStep onPressExitButton={goOn} onPressDialogLater={goOn} />,
    );
    await tap(START);
    await tap(START, 8000);
    expect(sees('Cancel')).toBe(false);
    await pass(17_000);
    await tap(button);
    const names = phone.facilities.shown.analytics.events.map(({ name }) => name);
    expect([goOn.mock.calls.length, names]).toEqual([1, ['SetNcPersonalized', ...reported]]);
  });
});

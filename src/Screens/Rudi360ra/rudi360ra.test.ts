import { screen } from '@testing-library/react-native';
import { RUDI_360RA_CALLS as CALLS } from '../../../simulator/services/rudi360raCalls';
import {
  openEntry,
  optimizeButtonOf,
  photoFiles,
  testRudi360ra,
} from '../../../simulator/suites/bothPhones/testRudi360ra';
import { after } from '../../../simulator/testing/after';
import { photographBothEars } from '../../../simulator/testing/areas/earPhotos';
import { alertMessages } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { answer, click, pass, sees, tap } from '../../../simulator/testing/user';
import { HRTF_FILE_PATH } from '../../Logics/Rudi360ra/locations';
import { Rudi360raInfo } from '../../Logics/Rudi360ra/Rudi360raInfo';
import { getCurrentScreenName } from '../../Utils/navigation';

const { internet, files, shown, faults } = phone.facilities;
const FAILED = 'Communication with the server failed';
const APPS = ['Tonara Music', 'Wavebay', 'Stagelink'];

const profile = () => new TextDecoder().decode(files.get(HRTF_FILE_PATH));
const listedApps = () =>
  screen.queryAllByLabelText(new RegExp(APPS.join('|'))).map(({ props }) => props['aria-label']);
const requestsFor = (call: RegExp) => internet.requests.filter(({ url }) => call.test(url)).length;

async function openList(code?: string): Promise<void> {
  files.add(HRTF_FILE_PATH, 'earlier profile');
  await openEntry(code);
  await tap(/Optimize Supported Services/, 2000);
}

async function comeBack(): Promise<void> {
  await after(() => phone.background());
  await after(() => phone.foreground(), 0);
  await pass(3000);
}

testRudi360ra();

describe('the calculation', () => {
  test('every failure is told and keeps photos and profile, until a try succeeds', async () => {
    files.add(HRTF_FILE_PATH, 'earlier profile');
    await openEntry();
    await photographBothEars();
    const calls = [
      CALLS['Country query'],
      CALLS['Sending photos'],
      CALLS['Status query'],
      CALLS['Profile download'],
    ];
    const troubles = [
      ...calls.flatMap((call) =>
        ([500, 200, 'loginPage', 'silent'] as const).map(
          (fault) => () => internet.faults.set(call, fault),
        ),
      ),
      () => phone.set({ hrtfCalculation: 'fails' }),
      () => phone.set({ hrtfCalculation: 'endless' }),
      () => phone.set({ network: false }),
    ];
    for (const [number, trouble] of troubles.entries()) {
      trouble();
      await tap('Calibration Start', 0);
      expect(sees(FAILED)).toBe(false);
      await after(() => {}, 302_000);
      expect([number, sees(FAILED), profile()]).toEqual([number, true, 'earlier profile']);
      await tap('Close');
      internet.faults.clear();
      phone.set({ hrtfCalculation: 'completes', network: true });
    }
    await tap('Calibration Start', 20_000);
    expect([sees('Measurement complete.'), profile().slice(0, 4)]).toEqual([true, 'RIFF']);
  });

  test('"Cancel" stops the requests, and the next start works at once', async () => {
    await openEntry();
    await photographBothEars();
    await tap('Calibration Start', 2000);
    await tap('Cancel', 20_000);
    expect([requestsFor(CALLS['Status query']), sees(FAILED)]).toEqual([0, false]);

    await tap('Calibration Start', 2000);
    await tap('Cancel', 200);
    await tap('Calibration Start', 6000);
    expect([sees(/^The photos will be sent/), sees(FAILED)]).toEqual([true, false]);
    expect(shown.keptAwake).toBe(true);
    await pass(15_000);
    expect(shown.keptAwake).toBe(false);
    expect([sees('Measurement complete.'), requestsFor(CALLS['Profile download'])]).toEqual([
      true,
      1,
    ]);
  });

  test('leaving with photos asks first, and lists them for the next start', async () => {
    await openEntry();
    await photographBothEars();
    await after(() => phone.back());
    expect(alertMessages()).toEqual(['Your current edits will be discarded.']);
    await answer('Cancel');
    screen.getByText('Calibration Start');
    await tap('Back');
    await answer('Discard and go back');
    await after(() => phone.back());
    expect(getCurrentScreenName()).toBe('Rudi360raIndex');
    expect(photoFiles()).toHaveLength(12);
    expect(JSON.parse(phone.storage.get('imageCacheKey') ?? '')).toEqual(
      expect.arrayContaining(photoFiles()),
    );
  });
});

describe('the list of music apps', () => {
  test.each([
    [{}, APPS],
    [{ installedApps: ['example.stagelink.app'] }, ['Stagelink', 'Wavebay']],
    [{ country: 'FR' }, ['Wavebay']],
    [{ country: 'IS' }, []],
    [{ country: 'AQ' }, []],
    [{ network: false }, []],
  ])('with %j has %j', async (state, apps) => {
    phone.set(state);
    await openList();
    expect([listedApps(), shown.loading]).toEqual([apps, false]);
  });

  test.each([
    ['Country query', 'silent'],
    ['Country table', 500],
    ['Country table', 'loginPage'],
    ['Country table', 'stalls'],
    ['App list', 'loginPage'],
    ['App list', 'silent'],
  ] as const)('is empty while "%s" meets %s, and fills afterwards', async (call, fault) => {
    internet.faults.set(CALLS[call], fault);
    await openList();
    await after(() => {}, 125_000);
    expect([listedApps(), shown.loading]).toEqual([[], false]);
    internet.faults.clear();
    await comeBack();
    expect(listedApps()).toEqual(APPS);
  });

  test('follows the network, and keeps its files for three hours', async () => {
    const downloads = () => [CALLS['Country table'], CALLS['App list']].map(requestsFor);
    await openList();
    await after(() => phone.setNetwork(false));
    expect(listedApps()).toEqual([]);
    await after(() => phone.setNetwork(true));
    await pass(1000);
    expect([listedApps(), downloads()]).toEqual([APPS, [1, 1]]);

    const later = jest.spyOn(phone.port.timers, 'now');
    later.mockImplementation(() => phone.clock.now() + 10_800_000);
    await comeBack();
    expect(downloads()).toEqual([2, 2]);
    // The clock was a day ahead, and has been set right.
    later.mockImplementation(() => phone.clock.now() - 86_400_000);
    await comeBack();
    later.mockRestore();
    expect(downloads()).toEqual([3, 3]);
  });

  test('an app is optimised for one model, and only while it is installed', async () => {
    await openList('OPA1');
    await click(optimizeButtonOf('Tonara Music'));
    await tap('Open app and optimize');
    expect(shown.inFront).toMatch(
      /^tonara:\/\/optimize\.rudi\.example\/start-optimize\?hrtf=https%3A.*&devtype=active_a2dp_wired&/,
    );
    await comeBack();
    expect(optimizeButtonOf('Tonara Music')).toHaveTextContent('Re-optimize');
    await openList('LUN6');
    expect(optimizeButtonOf('Tonara Music')).toHaveTextContent('Optimize');

    const { installedApps } = phone.state;
    phone.set({ installedApps: [] });
    await openList('OPA1');
    phone.set({ installedApps });
    await comeBack();
    expect(optimizeButtonOf('Tonara Music')).toHaveTextContent('Optimize');
  });
});

describe('the optimisation', () => {
  const launchWith = (deepLinkInfo: object) => () =>
    void Rudi360raInfo.instance.updateAppInfo({ wavebay: { appName: 'Wavebay', deepLinkInfo } });
  const recorded = () => JSON.parse(phone.storage.get('Rudi360raInfos') ?? '').optimizedAppKeys;

  test('fails without opening or recording anything, until a try succeeds', async () => {
    await openList();
    const wavebay = Rudi360raInfo.instance.getDeepLinkInfo('wavebay') ?? {};
    const opened = () => phone.calls.filter(({ method }) => method === 'openDeepLink');
    const troubles = [
      () => internet.faults.set(CALLS['Profile upload'], 500),
      () => internet.faults.set(CALLS['Profile upload'], 'silent'),
      launchWith({ launchType: 'adjust' }),
      launchWith({ launchType: 'pre_install' }),
      launchWith({ launchType: 'pre_install', urlScheme: 'Intent' }),
      ...['javascript:alert(1)//', ' https://a.example/', 'file:///x?', 'content://x?'].map((url) =>
        launchWith({ launchParam: { url } }),
      ),
    ];
    for (const [number, trouble] of troubles.entries()) {
      trouble();
      await click(optimizeButtonOf('Wavebay'));
      await tap('Open app and optimize', 0);
      await after(() => {}, 181_000);
      expect([number, sees(FAILED), opened()]).toEqual([number, true, []]);
      await tap('Close');
      internet.faults.clear();
    }

    launchWith(wavebay)();
    for (const isRefused of [true, false]) {
      expect(Object.values(recorded()).flat()).toEqual([]);
      faults.links = isRefused;
      await click(optimizeButtonOf('Wavebay'));
      await tap('Open app and optimize');
      if (isRefused) await tap('Close');
    }
    expect(shown.inFront).toMatch(/optimize%3Fhrtf%3Dhttps%253A%252F%252F.*%26cp%3D/);
    expect(Object.values(recorded()).flat()).toEqual(['wavebay']);
  });

  test('"Cancel" stops the upload, and the next opening is a normal one', async () => {
    await openList();
    internet.faults.set(CALLS['Profile upload'], 'silent');
    await click(optimizeButtonOf('Wavebay'));
    await tap('Open app and optimize');
    await tap('Cancel');
    internet.faults.clear();
    await click(optimizeButtonOf('Stagelink'));
    await tap('Open app and optimize');
    expect(shown.inFront).toMatch(/^https:\/\/stagelink/);
  });

  test('shows that it is under way until the music app has opened', async () => {
    await openList();
    await click(optimizeButtonOf('Wavebay'));
    const { answerMs } = phone.pace;
    phone.pace.answerMs = () => 250;
    await tap('Open app and optimize', 0);
    for (let step = 0; step < 100 && !shown.inFront; step += 1) {
      expect(sees('Open app and optimize')).toBe(false);
      await after(() => {}, 50);
    }
    phone.pace.answerMs = answerMs;
    expect(shown.inFront).toMatch('optimize');
  });
});

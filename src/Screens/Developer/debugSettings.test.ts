import { fireEvent, screen } from '@testing-library/react-native';
import '../../../simulator/testing/withoutServices';
import { after } from '../../../simulator/testing/after';
import { countAnew } from '../../../simulator/testing/connection';
import { mountScreens } from '../../../simulator/testing/mountScreens';
import { phone } from '../../../simulator/testing/phone';
import { flip, isOn, pass, sees, tap } from '../../../simulator/testing/user';
import * as flags from '../../Logics/DeveloperSettings/DebugFlags';
import { logDebug } from '../../Utils/log';
import { getCurrentScreenName, goBack, navigate } from '../../Utils/navigation';

const { faults, shown } = phone.facilities;

const TEST_FILES = 'テスト用アップデートファイルを使用する';
const FW_FILES = 'FW開発者専用アップデートファイルを使用する';
const APP_FILES = 'アプリ開発者専用アップデートファイルを使用する';
const LIMITED = '開発者用の製品機能を有効化する';
const TEST_NOTICES = 'Receive Test Notification';

const hasSuffix = (part: string) => () => flags.getFwUpdateDataSuffix().includes(part);

/** The stored keys, spelled out: earlier releases of the app have left them on testers' phones. */
const READERS: Record<string, () => boolean | Promise<boolean>> = {
  [TEST_FILES]: hasSuffix('-test'),
  ローカルファイルを使用してFWアップデートする: flags.isActiveFileFwUpdate,
  [FW_FILES]: hasSuffix('-fwdev'),
  [APP_FILES]: hasSuffix('-appdev'),
  FWのダウングレードを有効にする: flags.enableFwDowngrade,
  [LIMITED]: flags.isEnabledLimitedFeatures,
  GFPSカラー設定を表示する: flags.isEnabledGfpsColorSetting,
  通知テスト画面を有効にする: flags.isEnabledNotificationTest,
  サウンドスケープ全楽曲を表示する: flags.isEnabledAllSoundscape,
  'Enable FW update for all model': flags.enableUpdateForAllModel,
  'Enable FW update stress test': flags.isEnabledFwuStressTest,
  'Connection delay mode': flags.isEnabledConnectionDelayMode,
  'Detection failure mode': flags.isEnabledDetectionFailureMode,
  'Connection failure mode': flags.isEnabledConnectionFailureMode,
  'Enable debug log': () => {
    const log = jest.spyOn(console, 'log').mockClear();
    logDebug('');
    return log.mock.calls.length > 0;
  },
  'Fw update capture mode': flags.isFwUpdateCaptureMode,
  'Skip slave fw update': flags.isEnabledSkipSlaveUpdate,
  'Use mock device': flags.forceToUseMock,
  'Ignore InAppReview calling lock': flags.ignoreInAppReviewCallingLocked,
  'E2E Test Mode': flags.e2eTestMode,
};

async function acting(): Promise<string[]> {
  const answers = Promise.all(Object.values(READERS).map((read) => read()));
  await pass(10);
  const states = await answers;
  return Object.keys(READERS).filter((_, place) => states[place]);
}

const restart = () => after(() => void flags.init(), 50);

async function openSettings(): Promise<void> {
  await after(() => navigate('DebugSettings'));
  await pass(100);
  await tap('ユーザーデバッグ設定', 10);
  await tap('開発者デバッグ設定', 10);
}

async function reopen(): Promise<void> {
  await after(goBack);
  await pass(100);
  await openSettings();
}

describe('the hidden menu', () => {
  beforeEach(async () => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    faults.storage = false;
    for (const title of Object.keys(READERS)) phone.storage.remove(title);
    phone.storage.set('isActiveDebugSetting', '1');
    await restart();
    await mountScreens('Menu');
    await openSettings();
  });
  afterEach(() => void jest.restoreAllMocks());

  test('each switch acts at once and alone, outlives a restart, and can be taken back', async () => {
    for (const title of Object.keys(READERS)) {
      const expected = title.includes('stress')
        ? ['FWのダウングレードを有効にする', title]
        : [title];
      await flip(title, 10);
      expect([phone.storage.get(title), await acting()]).toEqual(['on', expected]);
      await restart();
      expect(await acting()).toEqual(expected);
      await flip(title, 10);
      expect([phone.storage.get(title), await acting()]).toEqual(['off', []]);
    }
  });

  test('the suffix has the order of the switching until the next start', async () => {
    for (const title of [APP_FILES, TEST_FILES, FW_FILES, TEST_FILES]) await flip(title, 10);
    expect(flags.getFwUpdateDataSuffix()).toBe('-appdev-fwdev');
    await restart();
    expect(flags.getFwUpdateDataSuffix()).toBe('-fwdev-appdev');
  });

  test('the switch for test notices only tells analytics, at each change', async () => {
    countAnew();
    for (let turn = 0; turn < 3; turn += 1) await flip(TEST_NOTICES, 10);
    const event = { name: 'ReceiveTestNotification', parameters: { settingValue: '-' } };
    expect([isOn(TEST_NOTICES), shown.analytics.events]).toEqual([true, [event, event, event]]);
    await reopen();
    expect(isOn(TEST_NOTICES)).toBe(false);
  });

  test('the reset empties the storage, which the screen shows while the app acts as before', async () => {
    await flip(LIMITED);
    await reopen();
    expect(isOn(LIMITED)).toBe(true);
    await after(() => fireEvent.press(screen.getByText('ストレージをリセットする')));
    expect(phone.storage.keys()).toEqual([]);
    await reopen();
    expect([isOn(LIMITED), await acting()]).toEqual([false, [LIMITED]]);
  });

  test('the exit locks the menu and switches nothing off', async () => {
    await flip('通知テスト画面を有効にする');
    await tap('Exit developer mode');
    expect([getCurrentScreenName(), phone.storage.get('isActiveDebugSetting')]).toEqual([
      'Menu',
      null,
    ]);
    expect(sees('Developer Mode')).toBe(false);
    expect(await acting()).toEqual(['通知テスト画面を有効にする']);
  });

  test('a failing storage leaves all of it usable', async () => {
    faults.storage = true;
    await reopen();
    await flip(LIMITED);
    await flip('E2E Test Mode');
    expect([isOn(LIMITED), isOn('E2E Test Mode'), await acting()]).toEqual([true, true, [LIMITED]]);
    await after(() => fireEvent.press(screen.getByText('ストレージをリセットする')));
    await tap('Exit developer mode');
    expect([getCurrentScreenName(), flags.checkActiveDebugSettings()]).toEqual(['Menu', false]);
    faults.storage = false;
  });
});

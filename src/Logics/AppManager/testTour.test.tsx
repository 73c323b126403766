import { act, screen } from '@testing-library/react-native';
import { launchApp } from '../../../simulator/testing/app';
import { phone, wait } from '../../../simulator/testing/phone';
import { testId } from '../../Components/testId';
import { language } from '../../Localization/messages';

const SCREENS = [
  testId.bluetoothOffAlert,
  testId.bluetoothPermissionAlert,
  testId.bluetoothPermissionAlertOldAndroid,
  testId.gpsOffAlert,
  testId.appSetupEula,
  testId.appSetupPrivacyPolicyText,
  testId.appSetupPrivacyPolicyAgreement,
  testId.appSetupBluetoothPermission,
  testId.appSetupBluetoothPermissionOldAndroid,
  testId.appSetupProductLocator,
  testId.appSetupNotification,
  testId.appSetupWelcome,
  testId.onboardingMisplaceAlert,
  testId.onboardingMultipoint,
  testId.onboardingNcPersonalize,
  testId.onboardingRudi360ra,
  testId.onboardingVoiceAssistant,
  testId.onboardingFirstTime,
  testId.endOfSupportDialog,
];
const LOOK_MS = 3000;
const LATER_LANGUAGES = ['en', 'de', 'fr', 'es', 'it', 'ko', 'ru', 'pt', 'zh_cn', 'zh_tw', 'en'];

test('the tour shows its screens without a device, goes through the languages and switches itself off', async () => {
  phone.storage.set('E2E Test Mode', 'on');
  const app = await launchApp(LOOK_MS / 2);
  for (const id of SCREENS) {
    expect([id, language, screen.queryAllByTestId(id).length]).toEqual([id, 'jp', 1]);
    await act(() => wait(LOOK_MS));
  }

  // The same screens again, which need not be drawn for this.
  await app.unmount();
  for (const code of LATER_LANGUAGES) {
    expect(language).toBe(code);
    await wait(SCREENS.length * LOOK_MS);
  }
  expect(phone.storage.get('E2E Test Mode')).toBe('off');
}, 60_000);

/** Shows a fixed series of screens in every language, for a test run that looks at them from outside. */
import { LanguageCode, setLanguage } from '../../Localization/messages';
import { AudioConnectionType } from '../../Models/AudioConnectionType';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import type { NkDevice } from '../../Models/NkDevice';
import { MEL2_MODEL_INFO } from '../../Models/records/MEL2';
import { ORB6_MODEL_INFO } from '../../Models/records/ORB6';
import { createCommandTransport } from '../../Transports/createCommandTransport';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { replace } from '../../Utils/navigation';
import { isIOS } from '../../Utils/Platform';
import type { RouteName } from '../../Utils/RouteName';
import { debugFlagTitles, setDebugSettingBoolean } from '../DeveloperSettings/DebugFlags';

const LOOK_MS = 3000;

interface Stop {
  route: RouteName;
  params?: object;
  only?: 'android' | 'ios';
}

const testDevice = (modelInfo: DeviceModelInfo): NkDevice => ({
  deviceId: '',
  connectionId: '',
  connectionType: AudioConnectionType.CLASSIC,
  modelType: modelInfo.productId,
  modelInfo,
  transport: createCommandTransport(modelInfo.protocolType),
});

const setupPage = (testScreenName: string, testParam?: string): Stop => ({
  route: 'AppSetup',
  params: testParam ? { testScreenName, testParam } : { testScreenName },
});

const oldAndroid = 'BluetoothPermissionOldAndroid';

const stops = (): Stop[] => [
  { route: 'BluetoothOffAlert' },
  { route: 'BluetoothPermissionAlert' },
  { route: 'BluetoothPermissionAlert', params: { testParam: oldAndroid }, only: 'android' },
  { route: 'GpsOffAlert', only: 'android' },
  setupPage('AppSetupEula'),
  setupPage('AppSetupPrivacyPolicy'),
  setupPage('AppSetupCollectDataAgreement'),
  setupPage('AppSetupBluetoothPermission'),
  { ...setupPage('AppSetupBluetoothPermission', oldAndroid), only: 'android' },
  setupPage('AppSetupProductLocator'),
  { ...setupPage('AppSetupProductLocator', 'ProductLocatorRequestAlwaysIos'), only: 'ios' },
  setupPage('AppSetupNotification'),
  setupPage('AppSetupWelcome'),
  { route: 'OnboardingMisplaceAlert' },
  { route: 'OnboardingMultipoint' },
  { route: 'OnboardingNcPersonalize' },
  { route: 'OnboardingRudi360ra' },
  { route: 'OnboardingVoiceAssistant' },
  { route: 'Onboarding', params: { testDevice: testDevice(ORB6_MODEL_INFO) } },
  { route: 'DeviceHome', params: { testDevice: testDevice(MEL2_MODEL_INFO) } },
];

export async function executeE2eTest(): Promise<void> {
  const platform = isIOS() ? 'ios' : 'android';
  const tour = stops().filter(({ only = platform }) => only === platform);
  for (const code of Object.values(LanguageCode)) {
    // "zh_cn" and "zh_tw" differ in their country.
    const [languageCode, countryCode] = [code.slice(0, 2), code.slice(-2)];
    setLanguage({ languageCode, countryCode, languageTag: '', isRTL: false });
    for (const { route, params } of tour) {
      replace(route, params);
      await sleep_promise(LOOK_MS);
    }
  }
  replace('Splash');
  await setDebugSettingBoolean(debugFlagTitles.e2eTestMode, false);
}

/** Shows a fixed series of screens in every language, for a test run that looks at them from outside. */
import { LanguageCode, setLanguage } from '../../Localization/messages';
import { AudioConnectionType } from '../../Models/AudioConnectionType';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { MEL2_MODEL_INFO } from '../../Models/records/MEL2';
import { ORB6_MODEL_INFO } from '../../Models/records/ORB6';
import { createCommandTransport } from '../../Transports/createCommandTransport';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { replace } from '../../Utils/navigation';
import { isIOS } from '../../Utils/Platform';
import type { Destination, SetupStep } from '../../Utils/RouteName';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { debugFlagTitles, setDebugSettingBoolean } from '../DeveloperSettings/DebugFlags';

const LOOK_MS = 3000;

interface Stop {
  to: Destination;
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

const setupPage = (testScreenName: SetupStep, testParam?: string): Stop => ({
  to: ['AppSetup', { testScreenName, testParam }],
});

const oldAndroid = 'BluetoothPermissionOldAndroid';

const stops = (): Stop[] => [
  { to: ['BluetoothOffAlert'] },
  { to: ['BluetoothPermissionAlert'] },
  { to: ['BluetoothPermissionAlert', { testParam: oldAndroid }], only: 'android' },
  { to: ['GpsOffAlert'], only: 'android' },
  setupPage('AppSetupEula'),
  setupPage('AppSetupPrivacyPolicy'),
  setupPage('AppSetupCollectDataAgreement'),
  setupPage('AppSetupBluetoothPermission'),
  { ...setupPage('AppSetupBluetoothPermission', oldAndroid), only: 'android' },
  setupPage('AppSetupProductLocator'),
  { ...setupPage('AppSetupProductLocator', 'ProductLocatorRequestAlwaysIos'), only: 'ios' },
  setupPage('AppSetupNotification'),
  setupPage('AppSetupWelcome'),
  { to: ['OnboardingMisplaceAlert'] },
  { to: ['OnboardingMultipoint'] },
  { to: ['OnboardingNcPersonalize'] },
  { to: ['OnboardingRudi360ra'] },
  { to: ['OnboardingVoiceAssistant'] },
  { to: ['Onboarding', { testDevice: testDevice(ORB6_MODEL_INFO) }] },
  { to: ['DeviceHome', { testDevice: testDevice(MEL2_MODEL_INFO) }] },
];

export async function executeE2eTest(): Promise<void> {
  const platform = isIOS() ? 'ios' : 'android';
  const tour = stops().filter(({ only = platform }) => only === platform);
  for (const code of Object.values(LanguageCode)) {
    // "zh_cn" and "zh_tw" differ in their country.
    const [languageCode, countryCode] = [code.slice(0, 2), code.slice(-2)];
    setLanguage({ languageCode, countryCode, languageTag: '', isRTL: false });
    for (const { to } of tour) {
      replace(...to);
      await sleep_promise(LOOK_MS);
    }
  }
  replace('Splash');
  await setDebugSettingBoolean(debugFlagTitles.e2eTestMode, false);
}

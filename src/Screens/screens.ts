import type { Screens } from '../Navigation/MainNavigation';
import { onFirstUse } from '../Utils/onFirstUse';
import { AppSetupScreen } from './AppSetup/AppSetupScreen';
import { AppSetupUpdatedScreen } from './AppSetup/AppSetupUpdatedScreen';
import { lateArea } from './lateArea';
import { BluetoothOffAlertScreen } from './StartFlow/BluetoothOffAlertScreen';
import { BluetoothPermissionAlertScreen } from './StartFlow/BluetoothPermissionAlertScreen';
import { ConnectionFailureScreen } from './StartFlow/ConnectionFailureScreen';
import { DetectionFailureScreen } from './StartFlow/DetectionFailureScreen';
import { DeviceConnectionScreen } from './StartFlow/DeviceConnectionScreen';
import { DeviceDetectionScreen } from './StartFlow/DeviceDetectionScreen';
import { GpsOffAlertScreen } from './StartFlow/GpsOffAlertScreen';
import { NoA2dpConnectionScreen } from './StartFlow/NoA2dpConnectionScreen';
import { SplashScreen } from './StartFlow/SplashScreen';

const menu = lateArea(() => import('./Menu'));
const onboarding = lateArea(() => import('./Onboarding'));
const home = lateArea(() => import('./Home'));
const keys = lateArea(() => import('./KeyAssign'));
const management = lateArea(() => import('./DeviceManagement'));
const locator = lateArea(() => import('./Locator'));
const firmware = lateArea(() => import('./FwUpdate'));
const support = lateArea(() => import('./Support'));
const equalizer = lateArea(() => import('./Equalizer'));
const eqSharing = lateArea(() => import('./Equalizer/Sharing'));
const soundscape = lateArea(() => import('./Soundscape'));
const timer = lateArea(() => import('./BudsTimer'));
const developer = lateArea(() => import('./Developer'));

const rudi360ra = lateArea(() => import('./Rudi360ra'));
const hooksSample = lateArea(() => import('./Developer/Rudi360ra/Rudi360raHooksSampleScreen'));
const sound = lateArea(() => import('./SoundSettings'));

/**
 * The screen of each route; a screen joins the app with its line here. Only the way to the home comes
 * with the start, all others with their area on first use.
 */
export const screens: Screens = onFirstUse<Screens>({
  Splash: () => SplashScreen,

  AppSetup: () => AppSetupScreen,
  AppSetupUpdated: () => AppSetupUpdatedScreen,

  BluetoothPermissionAlert: () => BluetoothPermissionAlertScreen,
  BluetoothOffAlert: () => BluetoothOffAlertScreen,
  GpsOffAlert: () => GpsOffAlertScreen,
  NoA2dpConnection: () => NoA2dpConnectionScreen,
  DeviceDetection: () => DeviceDetectionScreen,
  DetectionFailure: () => DetectionFailureScreen,
  DeviceConnection: () => {
    home.preload();
    return DeviceConnectionScreen;
  },
  ConnectionFailure: () => ConnectionFailureScreen,

  Onboarding: onboarding('OnboardingScreen'),
  OnboardingDeviceColor: onboarding('OnboardingDeviceColorScreen'),
  OnboardingVoiceAssistant: onboarding('OnboardingVoiceAssistantScreen'),
  OnboardingNcPersonalize: onboarding('OnboardingNcPersonalizeScreen'),
  OnboardingRudi360ra: onboarding('OnboardingRudi360raScreen'),
  OnboardingMultipoint: onboarding('OnboardingMultipointScreen'),
  OnboardingMisplaceAlert: onboarding('OnboardingMisplaceAlertScreen'),

  DeviceHome: home('DeviceHomeScreen'),
  HomeEdit: home('HomeEditScreen'),
  CallingHome: home('CallingHomeScreen'),

  ForceFwUpdate: firmware('ForceUpdateScreen'),
  VpUpdateIndex: firmware('VpUpdateIndexScreen'),
  VpUpdate: firmware('VpUpdateScreen'),
  VpSwitch: firmware('VpSwitchScreen'),

  Customize: sound('CustomizeScreen'),
  AmbienceControl: sound('AmbienceControl'),
  NoiseCancellingSetting: sound('NoiseCancellingScreen'),
  NoiseCancellingGain: sound('NoiseCancellingGainScreen'),
  Personalize: sound('PersonalizeScreen'),
  VolumeStep: sound('VolumeStepScreen'),
  VolumeBalance: sound('VolumeBalanceScreen'),
  CodecMode: sound('CodecModeScreen'),
  LowLatency: sound('LowLatencyScreen'),
  QuickHearThrough: sound('QuickHearThroughScreen'),
  TalkThrough: sound('TalkThroughScreen'),
  Sidetone: sound('SidetoneScreen'),
  VpType: sound('VpTypeScreen'),
  TouchSensor: sound('TouchSensorScreen'),
  BgmMode: sound('BgmModeScreen'),

  EqualizerPreset: equalizer('EqualizerPresetScreen'),
  EqualizerCustomize: equalizer('EqualizerCustomizeScreen'),
  EqualizerPresetList: equalizer('EqualizerPresetListScreen'),
  EasyEq: equalizer('EasyEqScreen'),
  NEK2EasyEq: equalizer('NEK2EasyEqScreen'),
  EqualizerModeSelect: equalizer('EqualizerModeSelectScreen'),
  EqualizerV2: equalizer('EqualizerV2Screen'),
  EqualizerLibrary: equalizer('EqualizerLibraryScreen'),
  EqualizerExport: eqSharing('EqualizerExportScreen'),
  EqualizerImport: eqSharing('EqualizerImportScreen'),

  KeyAssignV1: keys('KeyAssignV1Screen'),
  KeyAssignV2: keys('KeyAssignV2Screen'),
  KeyAssignV3: keys('KeyAssignV3Screen'),
  SelectKeyFunction: keys('SelectKeyFunctionScreen'),
  SelectKeyFunctionV4: keys('SelectKeyFunctionScreenV4'),
  OperationGuide: keys('OperationGuideScreen'),
  VoiceAssistant: keys('VoiceAssistantScreen'),
  Lun3KeyAssign: keys('Lun3KeyAssignScreen'),
  Lun3plusKeyAssign: keys('Lun3plusKeyAssignScreen'),
  Lun6KeyAssign: keys('Lun6KeyAssignScreen'),
  Lun7KeyAssign: keys('Lun7KeyAssignScreen'),
  Cub2KeyAssign: keys('Cub2KeyAssignScreen'),
  Orb6KeyAssign: keys('Orb6KeyAssignScreen'),
  Orb8KeyAssign: keys('Orb8KeyAssignScreen'),
  Lun3plusSelectFunction: keys('Lun3plusSelectFunctionScreen'),
  Lun6SelectFunction: keys('Lun6SelectFunctionScreen'),
  Lun7SelectFunction: keys('Lun7SelectFunctionScreen'),
  Orb6SelectFunction: keys('Orb6SelectFunctionScreen'),
  Orb8SelectFunction: keys('Orb8SelectFunctionScreen'),
  AmbienceCycleSetting: keys('AmbienceCycleSettingScreen'),
  MultipointManagement: management('MultipointManagementScreen'),
  LeAudio: management('LeAudioScreen'),
  EarDetection: management('EarDetectionScreen'),
  CallNoiseCancelling: management('CallNoiseCancellingScreen'),
  CallMicSetting: management('CallMicSettingScreen'),
  MultiClickInterval: management('MultiClickIntervalScreen'),
  ProductInfo: management('ProductInfoScreen'),
  ChangeDeviceName: management('ChangeDeviceNameScreen'),
  AutoPowerOffOnDisconnect: management('AutoPowerOffOnDisconnectScreen'),
  AutoPowerOffOnIdle: management('AutoPowerOffOnIdleScreen'),
  BudsAttach: management('BudsAttachScreen'),
  ColorSelect: management('ColorSelectScreen'),
  FactoryReset: management('FactoryResetScreen'),
  AppInformation: management('AppInformationViewController'),

  LocatorList: locator('LocatorListScreen'),
  LocatorMap: locator('LocatorMapScreen'),
  LocatorSetting: locator('LocatorSettingScreen'),
  NotificationSetting: locator('NotificationSettingScreen'),
  MisplaceAlert: locator('MisplaceAlertSettingScreen'),

  Soundscape: soundscape('SoundscapeScreen'),
  BudsTimer: timer('BudsTimerScreen'),

  Rudi360raIndex: rudi360ra('Rudi360raIndexScreen'),
  Rudi360raHrtf: rudi360ra('Rudi360raHrtfScreen'),
  Rudi360raCamera: rudi360ra('Rudi360raCameraScreen'),
  Rudi360raServiceList: rudi360ra('Rudi360raServiceListScreen'),
  Rudi360raCertifiedAndroid: rudi360ra('Rudi360raCertifiedAndroidScreen'),

  Menu: menu('MenuScreen'),
  BackgroundConnectionSetting: menu('BackgroundConnectionSettingScreen'),
  LanguageSetting: menu('LanguageSettingScreen'),
  FAQStep1: support('FAQStep1ViewController'),
  FAQSearchResult: support('FAQSearchResultViewController'),
  FAQStep2: support('FAQStep2Screen'),
  FAQSearchResultDetail: support('FAQSearchResultDetailScreen'),
  FAQStep3: support('FAQStep3ViewController'),
  SoftwareLicence: support('SoftwareLicenceScreen'),
  PrivacyPolicyText: support('PrivacyPolicyTextScreen'),
  PrivacyPolicyAgreement: support('PrivacyPolicyAgreementScreen'),
  Help: support('HelpScreen'),
  QuickGuide: support('QuickGuideScreen'),
  UserManual: support('UserManualViewController'),
  ServicePartsInformation: support('ServicePartsInformationViewController'),

  DebugSettings: developer('DebugSettingViewController'),
  NotificationTest: developer('NotificationTestScreen'),
  SendNkCommand: developer('SendNkCommandScreen'),
  EqualizerTest: developer('EqualizerTestScreen'),
  TouchRegisterSetting: developer('TouchRegisterSettingScreen'),
  GfpsColorSetting: developer('GfpsColorSettingScreen'),
  FileFwUpdate: developer('FileFwUpdateScreen'),
  Rudi360raHooksSample: hooksSample('Rudi360raHooksSampleScreen'),
});

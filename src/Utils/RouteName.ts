// Types only, which is why this file may name those of the layers above it.

import type { FaqQuestionItem } from '../Content/Faq/FaqEntry';
import type { VpInfo } from '../FwUpdate/VpUpdate/fetchVpInfo';
import type { NkDevice } from '../Logics/ConnectedDevice/NkDevice';
import type { ConnectionErrorInfo } from '../Logics/ConnectionManager/ConnectionManagerContext';
import type { ProductLocatorRecord } from '../Logics/ProductLocator/ProductLocatorData';
import type { EarSide } from '../Logics/Rudi360ra/EarSide';
import type { DeviceModelInfo } from '../Models/DeviceModelInfo';
import type { GuideOperation } from '../Models/KeyPatterns';
import type {
  AmbienceCycleParams,
  SelectFunctionParams,
  SelectKeyFunctionV4Params,
} from '../Screens/KeyAssign/routeParams';

/** `isDeviceGuide`: inside the onboarding, whose step `exitDeviceGuide` ends. */
type Rudi360raEntry = { isDeviceGuide: boolean; exitDeviceGuide?: () => void };

/** The routes of the one stack, each with what it is opened with. `Screens/screens.ts` has their screens. */
export type RouteParams = {
  // Start and connection
  Splash: undefined;
  BluetoothPermissionAlert: { testParam?: string } | undefined;
  BluetoothOffAlert: undefined;
  GpsOffAlert: undefined;
  NoA2dpConnection: { isConnectionCheckFlow?: boolean } | undefined;
  DeviceDetection: { detectionTestDevice?: NkDevice[] } | undefined;
  DetectionFailure: { isShowSupportList?: boolean } | undefined;
  DeviceConnection: { connectingDevice: NkDevice };
  ConnectionFailure: { errorInfo?: Partial<ConnectionErrorInfo> | null } | undefined;
  AppSetup: { testScreenName?: SetupStep; testParam?: string } | undefined;
  AppSetupUpdated: undefined;
  Onboarding: { testDevice?: NkDevice } | undefined;
  OnboardingDeviceColor: undefined;
  OnboardingVoiceAssistant: undefined;
  OnboardingNcPersonalize: undefined;
  OnboardingRudi360ra: undefined;
  OnboardingMultipoint: undefined;
  OnboardingMisplaceAlert: undefined;

  // Device home
  DeviceHome: { testDevice?: NkDevice } | undefined;
  HomeEdit: { reload: () => void };
  CallingHome: undefined;

  // Firmware
  ForceFwUpdate: undefined;
  /** The voice prompts of one language. */
  VpUpdate: { vpList: VpInfo[] };
  VpUpdateIndex: undefined;
  VpSwitch: undefined;

  // Sound settings
  VolumeStep: undefined;
  Customize: undefined;
  CodecMode: undefined;
  LowLatency: undefined;
  AmbienceControl: undefined;
  NoiseCancellingSetting: undefined;
  NoiseCancellingGain: undefined;
  Personalize: undefined;
  QuickHearThrough: undefined;
  TalkThrough: undefined;
  Sidetone: undefined;
  VpType: undefined;
  TouchSensor: undefined;
  BgmMode: undefined;
  VolumeBalance: undefined;

  // Equalizer
  EqualizerPreset: undefined;
  EqualizerCustomize: undefined;
  EqualizerV2: undefined;
  EqualizerLibrary: { editMode?: boolean } | undefined;
  EqualizerModeSelect: undefined;
  EqualizerExport: undefined;
  EqualizerImport: undefined;

  // Keys
  KeyAssignV1: undefined;
  KeyAssignV2: undefined;
  KeyAssignV3: undefined;
  SelectKeyFunction: { functionKeys: readonly (readonly GuideOperation[])[] };
  SelectKeyFunctionV4: SelectKeyFunctionV4Params;
  OperationGuide: undefined;
  VoiceAssistant: undefined;
  Lun3KeyAssign: undefined;
  Lun3plusKeyAssign: undefined;
  Lun6KeyAssign: undefined;
  Lun7KeyAssign: undefined;
  Cub2KeyAssign: undefined;
  Orb6KeyAssign: undefined;
  Orb8KeyAssign: undefined;
  Lun3plusSelectFunction: Omit<SelectFunctionParams, 'keyId'>;
  Lun6SelectFunction: Pick<SelectFunctionParams, 'channel' | 'operation'>;
  Lun7SelectFunction: Omit<SelectFunctionParams, 'keyId'>;
  Orb6SelectFunction: SelectFunctionParams;
  Orb8SelectFunction: SelectFunctionParams;
  AmbienceCycleSetting: AmbienceCycleParams;

  // Device management
  MultipointManagement: undefined;
  LeAudio: undefined;
  EarDetection: undefined;
  EqualizerPresetList: undefined;
  EasyEq: undefined;
  NEK2EasyEq: undefined;
  CallNoiseCancelling: undefined;
  CallMicSetting: undefined;
  MultiClickInterval: undefined;
  ProductInfo: undefined;
  ChangeDeviceName: undefined;
  AutoPowerOffOnDisconnect: undefined;
  AutoPowerOffOnIdle: undefined;
  BudsAttach: undefined;
  ColorSelect: undefined;
  FactoryReset: undefined;
  AppInformation: undefined;

  // Locator, timer, soundscape
  MisplaceAlert: undefined;
  LocatorList: undefined;
  /** For the screenshot tour, which forces each state. */
  LocatorSetting:
    | {
        enableTestLocatorSetting?: boolean;
        enableTestNotification?: boolean;
        enableTestRequestAlwaysIos?: boolean;
        isTestVisibleDialog?: boolean;
      }
    | undefined;
  LocatorMap: { data: ProductLocatorRecord; isAppleMap: boolean };
  NotificationSetting: undefined;
  BudsTimer: undefined;
  Soundscape: undefined;

  // 360 Reality Audio
  Rudi360raIndex: Rudi360raEntry;
  Rudi360raHrtf: { isDeviceGuide: boolean };
  Rudi360raCamera: {
    side: EarSide;
    setEar: (side: EarSide, uri: string) => void;
    needToShowGuidePopup: boolean;
  };
  Rudi360raServiceList: { isDeviceGuide: boolean };
  Rudi360raCertifiedAndroid: Rudi360raEntry;

  // Support and menu
  Help: undefined;
  QuickGuide: undefined;
  Menu: undefined;
  FAQStep1: undefined;
  FAQStep2: { title: string; modelInfo: DeviceModelInfo; popNum: number };
  FAQStep3: { question: FaqQuestionItem; popNum: number } & (
    | { isDetect: false }
    | { isDetect: true; query: string }
  );
  FAQSearchResult: { query: string };
  FAQSearchResultDetail: {
    title: string;
    query: string;
    modelInfo: DeviceModelInfo;
    popNum: number;
  };
  SoftwareLicence: undefined;
  PrivacyPolicyAgreement: undefined;
  PrivacyPolicyText: undefined;
  ServicePartsInformation: undefined;
  UserManual: undefined;
  BackgroundConnectionSetting: undefined;
  LanguageSetting: undefined;

  // For developers
  TouchRegisterSetting: undefined;
  EqualizerTest: undefined;
  GfpsColorSetting: undefined;
  Rudi360raHooksSample: undefined;
  FileFwUpdate: undefined;
  SendNkCommand: undefined;
  DebugSettings: undefined;
  NotificationTest: undefined;
};

export type RouteName = keyof RouteParams;

/** The routes that open without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

/** A route with the parameters that belong to it, as the arguments of a call. */
export type Destination =
  [name: PlainRoute] | { [Name in RouteName]: [name: Name, params: RouteParams[Name]] }[RouteName];

/** The pages of the first-run wizard, which has a stack of its own. */
export type SetupStep =
  | 'AppSetupEula'
  | 'AppSetupPrivacyPolicy'
  | 'AppSetupCollectDataAgreement'
  | 'AppSetupBluetoothPermission'
  | 'AppSetupProductLocator'
  | 'AppSetupNotification'
  | 'AppSetupWelcome';

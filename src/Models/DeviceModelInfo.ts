import type { LocalImageKey } from '../Utils/LocalImages';
import type { EqParameter } from './EqParameter';
import type { EasyEqParameterId, EasyEqPreset, EqV1BankInfo, EqV2Entity } from './Equalizer';
import type { DeviceFunctionType } from './HomeFunctions';
import type { GuideOperation, KeyAssignPattern } from './KeyPatterns';
import type { KeyTypeId, keyAssignScreenType } from './KeyTypes';
import type { DeviceModelType, ProtocolType } from './ProductIds';
import type { ServiceType } from './ServiceType';
import type { CodecModeType, NoiseCancelPreset, VoiceAssistantOption } from './SoundTypes';
import type { VpUpdateType } from './UpdateTypes';

/**
 * An answer that depends on the primary firmware version (0 until it has been read). Ask at every
 * use: it may also depend on the platform, the developer settings and the language.
 */
export type ByFirmware<T> = (firmware: number) => T;
export type FlagByFirmware = boolean | ByFirmware<boolean>;
export type ByColor<T> = (colorId: number) => T;

/** What a device's colour changes. A colour without an entry keeps the ordinary behaviour. */
export interface ColorIdDeps {
  theme: Readonly<Record<number, string>>;
  fwUpdateFileSuffix: Readonly<Record<number, string>>;
  soundscapeModelName: Readonly<Record<number, string>>;
  urlModelName: Readonly<Record<number, string>>;
  partsModelName: Readonly<Record<number, string>>;
}

/** All that is known of a model without asking the device. An absent flag counts as false. */
export type DeviceModelInfo = ModelRecord & (RtkModel | OtherModel);

interface RtkModel {
  readonly protocolType: typeof ProtocolType.RTK;
  /** The native methods that the model answers: its chip has more than one for the same question. */
  readonly rtkMethods: {
    readonly version: 'getFwVersionV1' | 'getFwVersionV2' | 'getAppUiVersion';
    readonly battery: 'getBatteryStatus' | 'getBudBatteryInfo';
  };
}

interface OtherModel {
  readonly protocolType: Exclude<ProtocolType, typeof ProtocolType.RTK>;
  readonly rtkMethods?: undefined;
}

interface ModelRecord {
  readonly productId: DeviceModelType;
  /** Shown, and sent to every service; also the prefix of a GAIA v3 device's Bluetooth name. */
  readonly modelName: string;

  /** Two earbuds, of which the primary one is linked to the phone. */
  readonly isTw: boolean;
  readonly twMirroring?: boolean;
  /** The buds can swap the primary role. */
  readonly isRoleSwap?: boolean;
  readonly twsPlus?: ByFirmware<boolean>;
  /** The settings that cannot be changed while the secondary bud is away. */
  readonly needSlaveForSetting?: readonly ServiceType[];

  readonly multipoint?: boolean;
  /** Synchronisation fails while another app is connected to the device. */
  readonly rejectSecondaApp?: boolean;
  readonly noNeedA2dpCheckOnIos?: boolean;
  readonly disableDetection?: () => boolean;
  /** Left out of the utility screens' model lists. */
  readonly diabledUtility?: boolean;
  /** Time zones in which the model is sold; absent means everywhere. */
  readonly salesRegion?: readonly string[];

  readonly lowBatteryPercent?: number;
  /** Millivolts, for devices that report their battery as a voltage. */
  readonly lowBatteryVoltage?: number;
  readonly batteryRoundFunc?: (percent: number) => number;

  readonly hasBuildNumber?: ByFirmware<boolean>;
  readonly needCustomizeTab?: boolean;
  readonly deviceHomeContents?: readonly DeviceFunctionType[] | ByColor<DeviceFunctionType[]>;
  readonly hasWebFaq?: boolean;
  readonly hasFwUpdateErrorFaq?: boolean;
  readonly invisibleInAppReview?: boolean;
  /** A headset, whose home stays the ordinary one during calls. */
  readonly isHs?: boolean;
  /** Development hardware: only raw commands, no synchronisation. */
  readonly forceCommandTest?: boolean;

  /** The user tells the app the device's colour. */
  readonly supportColorOptions: boolean;
  readonly numOfColorOptions?: number;
  readonly hasLimitedColor?: boolean;
  /** The device tells the app its colour. */
  readonly supportColorId?: boolean;
  readonly colorIds?: readonly number[];
  readonly colorIdDeps?: ColorIdDeps;
  /** Fast Pair model id to colour id. */
  readonly gfpsColors?: Readonly<Record<string, number>>;

  readonly ownScreens: OwnScreens;
  readonly supportFeatures: SupportFeatures;
}

/** What the model's own screens show. Every record answers; null where the model has no such screen. */
export interface OwnScreens {
  /** The route of "Key Assign" while `keyAssignType` is V4. */
  readonly keyAssign:
    | `${'Lun3' | 'Lun3plus' | 'Lun6' | 'Lun7' | 'Cub2' | 'Orb6' | 'Orb8'}KeyAssign`
    | null;
  /** The page behind "Control Guide", while `quickGuideVersion` is V2. */
  readonly controlGuide: ControlGuide | null;
  /** With `operationLock`: the earbud whose keys unlock the sensors, on a light and a dark ground. */
  readonly unlockGuide: Readonly<Record<'light' | 'dark', LocalImageKey>> | null;
  /** With `leAudio`: how the device is paired again, by the mode that it starts in. */
  readonly leaPairing: (() => Readonly<Record<'on' | 'off', PairingGuide>>) | null;
}

export type ControlGuide = 'Cub2' | 'Lun3' | 'Lun6' | 'Nek1' | 'Nek2' | 'Opa1' | 'Orb8' | 'Wdn1';

export interface PairingGuide {
  readonly steps: readonly string[];
  readonly notes?: readonly string[];
}

export interface SignalThreshold {
  readonly low: number;
  readonly high: number;
}

/** The capabilities of a model. Times are milliseconds unless a line says otherwise. */
export interface SupportFeatures {
  // Connection
  readonly gattOverEdrIos?: () => boolean;
  readonly autoConnectionForegroundIos?: () => boolean;
  readonly backgroundConnectionIos?: () => boolean;
  readonly getProductSettings?: ByFirmware<boolean>;

  // Battery and name
  readonly getBatteryInfo?: boolean;
  readonly showSecondaryBatteryInfo?: boolean;
  readonly getCaseBatteryInfo?: boolean;
  readonly secondaryState?: boolean;
  readonly getSlaveVersion?: boolean;
  readonly getDeviceName?: boolean;
  readonly deviceNameSetting?: ByFirmware<boolean>;
  readonly deviceNameNoNeedSuffix?: boolean;
  readonly brEdrNameMaxLength?: number;
  /** The length at which the device cuts the name that it advertises. */
  readonly leLocalNameMaxLength?: number;

  // Codec and latency
  readonly codecSetting?: ByFirmware<boolean>;
  readonly codecSettingV2?: ByFirmware<boolean>;
  readonly codecTypes?: ByFirmware<CodecModeType[]>;
  readonly hiddenCodecSetting?: ByFirmware<boolean>;
  readonly codecNoReset?: boolean;
  readonly streamingCodecSetting?: boolean;
  readonly lowLatencyMode?: boolean;
  readonly lowLatencyUnsupportedCodec?: ByFirmware<CodecModeType[]>;

  // Ambience control
  readonly ambienceModeSetting?: boolean;
  readonly ambienceModeV2?: boolean;
  readonly ambienceModeCycle?: ByFirmware<boolean>;
  readonly ambienceModeChangeTime?: number;
  readonly htLevelChangeTime?: number;
  readonly hearThrough?: boolean;
  readonly hearThroughLevelSteps?: ByFirmware<number>;
  readonly noiseCanceling?: ByFirmware<boolean>;
  readonly noiseCancellingPresets?: readonly NoiseCancelPreset[];
  readonly noiseCancellingGainSetting?: ByFirmware<boolean>;
  readonly noAmbienceLevelInfo?: boolean;
  readonly talkThrough?: boolean;
  readonly talkThroughType?: boolean;
  readonly qhtSetting?: boolean;
  readonly ncPersonalization?: boolean;

  // Equalizer
  readonly eq?: FlagByFirmware;
  readonly eqVersion?: 'V1' | 'V2';
  readonly eqInfo?: readonly EqV1BankInfo[];
  readonly eqOriginal?: EqParameter;
  readonly eqOnlyPreset?: boolean;
  readonly eqV2Bank?: number;
  readonly eqV2Presets?: {
    readonly geq: readonly EqV2Entity[];
    readonly peq: readonly EqV2Entity[];
  };
  readonly eqV2Peq?: boolean;
  readonly eqV2Easy?: boolean;
  readonly easyEqPresets?: () => EasyEqPreset[];
  readonly easyEqParameterIds?: () => EasyEqParameterId[];
  readonly eqV2Sharing?: boolean;
  /** Under this codec, an equalizer switch makes the device re-form its audio link. */
  readonly eqV2NeedReconnect?: (codec: number, firmware: number) => boolean;
  readonly eqv2NeedInitOnConnect?: boolean;

  // Volume
  readonly volumeLevel?: boolean;
  readonly volumeStep?: boolean;
  readonly has100StepVolume?: boolean;
  readonly volumeBalance?: boolean;
  readonly volumeBalanceBlockTime?: number;
  readonly volumeBalanceStep?: number;

  // Calls, voice prompts and voice assistant
  readonly callState?: boolean;
  readonly callingHome?: boolean;
  readonly callNoiseCancelling?: boolean;
  readonly callMicSetting?: boolean;
  readonly sidetone?: FlagByFirmware;
  /** Only the length counts: a list with entries adds the choice between high and low. */
  readonly sidetoneGains?: readonly string[];
  readonly vpSetting?: ByFirmware<boolean>;
  readonly vpSwitch?: () => boolean;
  /** The low byte of an id is the language, the high byte 1 when all notifications are spoken. */
  readonly vpSwitchLanguage?: () => { id: number; name: string }[];
  readonly vpUpdate?: ByFirmware<boolean>;
  readonly vpUpdateType?: VpUpdateType;
  readonly voiceAssistant?: boolean;
  /** The lowest firmware version that offers the choice. */
  readonly voiceAssistantVersion?: number;
  readonly voiceAssistantSettingOptions?: ByFirmware<VoiceAssistantOption[]>;
  readonly voiceAssistantDefaultImage?: ByFirmware<VoiceAssistantIcon>;
  readonly voiceAssistantDefaultString?: ByFirmware<string>;
  readonly voiceAssistantKeySetting?: ByFirmware<boolean>;
  readonly voiceAssistantKeyImage?: LocalImageKey;

  // Keys and touch
  readonly keyAssignPattern?: FlagByFirmware;
  /** One entry per key pattern, or on newer models one per bud with a light and a dark picture. */
  readonly keyAssignImages?: readonly (readonly LocalImageKey[])[];
  readonly noRebootForKeyAssign?: boolean;
  readonly keyFullAssign?: ByFirmware<boolean>;
  readonly keyTypes?: readonly KeyTypeId[];
  readonly keyAssignType?: ByFirmware<keyAssignScreenType>;
  readonly keyAssignPatternList?: readonly KeyAssignPattern[];
  readonly functionKeys?: readonly { key: number; op: number; func: number }[];
  readonly functionKeysOperation?: readonly (readonly GuideOperation[])[];
  readonly touchSensitivity?: boolean;
  readonly touchRegister?: () => boolean;
  readonly multiTouchInterval?: boolean;
  readonly operationLock?: ByFirmware<boolean>;
  readonly multiClickInterval?: ByFirmware<boolean>;
  readonly multiClickIntervalFastTime?: number;
  readonly multiClickIntervalSlowTime?: number;

  // Multipoint and LE Audio
  readonly multipointManagement?: FlagByFirmware;
  readonly multipointState?: boolean;
  readonly multipointPairingTimeout?: number;
  readonly multipointPairedDeviceMaxNum?: number;
  readonly multipointBondedDeviceMaxNum?: number;
  readonly multipointBlockTime?: number;
  readonly disableRemovePairedDeviceOnSingleBud?: boolean;
  readonly leAudio?: ByFirmware<boolean>;

  // Power, wearing and system
  readonly autoPowerOff?: boolean;
  readonly autoPowerOffOnIdle?: boolean;
  /** Minutes. */
  readonly autoPowerOffOnIdleTimeoutList?: readonly number[];
  readonly earDetection?: boolean;
  readonly earDetectionAutoPausePlay?: boolean;
  readonly earDetectionPowerOff?: boolean;
  readonly earDetectionStatus?: boolean;
  readonly earDetectionSensitivity?: boolean;
  readonly earDetectionOpeartionLock?: boolean;
  readonly earDetectionHsMute?: boolean;
  readonly budsAttachSetting?: boolean;
  readonly reboot?: boolean;
  readonly factoryReset?: boolean;
  readonly factoryResetWaitingTime?: number;

  // Media, sound content and locator
  readonly mediaInfo?: FlagByFirmware;
  readonly bgmMode?: boolean;
  readonly Soundscape?: boolean;
  readonly budsTimer?: ByFirmware<boolean>;
  /** How much earlier than reckoned a buds timer ends. */
  readonly budsTimerCorrectedValueMsec?: number;
  readonly budsTimerSoundLabels?: ByColor<string[]>;
  readonly misplaceNotification?: boolean;
  /** dBm: below `low` counts towards left behind, above `high` as near again. */
  readonly misplaceThreshold?: { primary: SignalThreshold; secondary: SignalThreshold };
  readonly rudi360ra?: boolean;
  readonly quickGuideVersion?: QuickGuideVersion | ByFirmware<QuickGuideVersion>;

  // Firmware update
  readonly fwUpdate?: boolean;
  /** 0 means any version. */
  readonly minFwUpdatableVersion?: number;
  /** The older sequence with boot modes; absent means the newer ones. */
  readonly fwUpdateMethod?: 'V1';
  readonly fwUpdateAppCode?: string;
  readonly fwUpdateGfpsAppCode?: boolean;
  readonly fwUpdateSameFileLch?: boolean;
  readonly fwUpdateSlaveProcedure?: 'manual';
  readonly fwUpdateSleepOnCancel?: number;
  /** Minutes, as shown in the update notes. */
  readonly fwUpdateMaxTimeAndroid?: string;
  readonly fwUpdateMaxTimeIos?: string;
  readonly fwUpdateDetails?: boolean;
  readonly fwUpdateCancelMultipoint?: boolean;
  readonly fwUpdateRtkIosRboot?: boolean;
  readonly needStopMusicOnUpdate?: boolean;
  readonly rwcpMaxLength?: number;
  readonly updateMode?: boolean;
  readonly normalMode?: boolean;
}

export type VoiceAssistantIcon = 'quick_hear_through' | 'voice_recognition' | 'ambience_off';
export type QuickGuideVersion = 'V1' | 'V2' | 'NONE';

/*
 * Describes the NKP-ORB6 as one constant record of literals, platform choices and small functions.
 * The isIOS choice inside misplaceThreshold is made once at load, giving a primary low of -85 on
 * iOS and -82 elsewhere, whereas touchRegister checks its conditions at each call. budsTimer is
 * the one member here that compares a firmware version; the other function members ignore it or
 * look at the codec or a switch.
 */
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { gfpsColors } from '../gfpsColors';
import { KeyTypeId, keyAssignScreenType } from '../KeyTypes';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { GEQ_PRESET } from '../presets/Orb6';
import { ServiceType } from '../ServiceType';
import { CodecModeType } from '../SoundTypes';
import { VpUpdateType } from '../UpdateTypes';
import { nextFive, withSbcForDevelopers } from './shared';

/**
 * batteryRoundFunc receives nextFive itself and not a result, so the rounding runs when a reader
 * of the record calls it with a level.
 */
export const ORB6_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_ORB6,
  modelName: 'NKP-ORB6',
  protocolType: ProtocolType.RTK,
  rtkMethods: { version: 'getFwVersionV1', battery: 'getBudBatteryInfo' },

  isTw: true,
  twMirroring: true,
  needSlaveForSetting: [
    ServiceType.Equalizer,
    ServiceType.VolumeBalance,
    ServiceType.KeyAssign,
    ServiceType.TalkThrough,
    ServiceType.VpUpdate,
    ServiceType.ChangeName,
  ],

  multipoint: true,
  rejectSecondaApp: true,

  lowBatteryPercent: 10,
  batteryRoundFunc: nextFive,

  needCustomizeTab: true,
  hasWebFaq: true,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: false,
  gfpsColors: gfpsColors.NKP_ORB6,

  ownScreens: {
    keyAssign: 'Orb6KeyAssign',
    controlGuide: null,
    unlockGuide: { light: 'orb6_guide_lch_button_light', dark: 'orb6_guide_lch_button_dark' },
    leaPairing: null,
  },

  supportFeatures: {
    autoConnectionForegroundIos: () => true,
    backgroundConnectionIos: () => true,
    getProductSettings: () => true,

    getBatteryInfo: true,
    showSecondaryBatteryInfo: true,
    secondaryState: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,
    leLocalNameMaxLength: 18,

    codecSetting: () => true,
    codecTypes: withSbcForDevelopers(CodecModeType.AUTO, CodecModeType.AAC),
    codecNoReset: true,
    streamingCodecSetting: true,
    lowLatencyMode: true,
    // Names LDAC as well as AUTO, so a check for a conflict with low latency has to search the
    // whole list and not just compare with AUTO.
    lowLatencyUnsupportedCodec: () => [CodecModeType.AUTO, CodecModeType.LDAC],

    ambienceModeSetting: true,
    ambienceModeV2: true,
    ambienceModeCycle: () => true,
    ambienceModeChangeTime: 50,
    hearThrough: true,
    hearThroughLevelSteps: () => 10,
    noiseCanceling: () => true,
    talkThrough: true,
    talkThroughType: true,

    eq: true,
    eqVersion: 'V2',
    eqV2Bank: 5,
    eqV2Presets: { geq: GEQ_PRESET, peq: [] },
    eqV2Peq: false,
    // Written as an exclusion, so a codec added to CodecModeType later needs a reconnect by
    // default: AUTO and LDAC give true, AAC and SBC give false. No firmware version is consulted.
    eqV2NeedReconnect: (codec) => codec !== CodecModeType.AAC && codec !== CodecModeType.SBC,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,

    callMicSetting: true,
    vpUpdate: () => true,
    vpUpdateType: VpUpdateType.ALLIMAGES,

    keyAssignPattern: false,
    noRebootForKeyAssign: true,
    keyFullAssign: () => true,
    keyTypes: [KeyTypeId.Touch, KeyTypeId.Switch],
    keyAssignType: () => keyAssignScreenType.V4,
    touchSensitivity: true,
    // False on iOS regardless of the switch. Elsewhere limitedFeatures is read anew at each call,
    // so a stored answer can go stale.
    touchRegister: () => !isIOS && modelSwitches.limitedFeatures,
    multiTouchInterval: true,
    operationLock: () => true,

    // multipointManagement is a function while multipointState just below is a plain boolean; the
    // first must be called, the second read directly.
    multipointManagement: () => true,
    multipointState: true,
    multipointPairingTimeout: 30000,
    multipointPairedDeviceMaxNum: 7,
    disableRemovePairedDeviceOnSingleBud: true,

    autoPowerOffOnIdle: true,
    autoPowerOffOnIdleTimeoutList: [5, 15, 30, 60],
    reboot: true,
    factoryReset: true,
    factoryResetWaitingTime: 8000,

    mediaInfo: true,
    Soundscape: true,
    // Strict bound: 0x0513 gives false and 0x0514 is the first version to give true.
    // budsTimerCorrectedValueMsec is set regardless, so its presence does not show that the timer
    // is available.
    budsTimer: (firmware) => firmware > 0x0513,
    budsTimerCorrectedValueMsec: 700,
    misplaceNotification: true,
    misplaceThreshold: {
      primary: { low: isIOS ? -85 : -82, high: -66 },
      secondary: { low: -80, high: -65 },
    },

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateMaxTimeAndroid: '10',
    fwUpdateMaxTimeIos: '10',
    fwUpdateCancelMultipoint: true,
    needStopMusicOnUpdate: true,
  },
};

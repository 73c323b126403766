/*
 * Describes the NKP-LUN3 as one constant record that mixes values fixed at load with values worked
 * out on demand. Literals and plain isIOS expressions, such as the primary misplaceThreshold low
 * of -77 on iOS and -74 elsewhere, are settled when the module loads. Function members are
 * evaluated when called, from the firmware version passed in or from modelSwitches. Three of them
 * compare against the exported LUN3_MP_FW_VERSION, so changing that number moves all three
 * together.
 */
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { gfpsColors } from '../gfpsColors';
import { KeyTypeId, keyAssignScreenType } from '../KeyTypes';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { Lun3EasyEqPreset, lun3ParameterIds } from '../presets/Lun3';
import { ServiceType } from '../ServiceType';
import { CodecModeType } from '../SoundTypes';
import { VpUpdateType } from '../UpdateTypes';

/** Firmware after this version has multipoint, and with it the equalizer and the touch lock. */
export const LUN3_MP_FW_VERSION = 0x1008;

export const LUN3_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_LUN3,
  modelName: 'NKP-LUN3',
  protocolType: ProtocolType.RTK,
  rtkMethods: { version: 'getFwVersionV1', battery: 'getBudBatteryInfo' },

  isTw: true,
  twMirroring: true,
  needSlaveForSetting: [
    ServiceType.Codec,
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

  needCustomizeTab: true,
  hasWebFaq: true,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: false,
  gfpsColors: gfpsColors.NKP_LUN3,

  ownScreens: {
    keyAssign: 'Lun3KeyAssign',
    controlGuide: 'Lun3',
    unlockGuide: { light: 'lun3_guide_lch_light', dark: 'lun3_guide_lch_dark' },
    leaPairing: null,
  },

  supportFeatures: {
    autoConnectionForegroundIos: () => true,
    backgroundConnectionIos: () => true,
    // The comparison is strict, so the constant names the last version without the feature: 0x1008
    // gives false and 0x1009 gives true. Using >= here would switch it on one version too early.
    getProductSettings: (firmware) => firmware > LUN3_MP_FW_VERSION,

    getBatteryInfo: true,
    showSecondaryBatteryInfo: true,
    secondaryState: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,
    leLocalNameMaxLength: 18,

    // Reads modelSwitches at the time of the call, so a later change of limitedFeatures shows in
    // the next answer; a plain property would keep the value seen at load.
    codecSetting: () => modelSwitches.limitedFeatures,
    codecTypes: () => [CodecModeType.AUTO, CodecModeType.AAC, CodecModeType.SBC],
    streamingCodecSetting: true,
    lowLatencyMode: true,

    ambienceModeSetting: true,
    ambienceModeV2: true,
    ambienceModeChangeTime: 50,
    hearThrough: true,
    hearThroughLevelSteps: () => 10,
    noiseCanceling: () => false,
    talkThrough: true,
    talkThroughType: true,

    // Uses the same strict bound as getProductSettings and operationLock. The other equalizer
    // members below are unconditional, so they hold values even when this returns false for 0x1008
    // or older.
    eq: (firmware) => firmware > LUN3_MP_FW_VERSION,
    eqVersion: 'V2',
    eqV2Bank: 5,
    eqV2Peq: false,
    eqV2Easy: true,
    easyEqPresets: Lun3EasyEqPreset,
    easyEqParameterIds: lun3ParameterIds,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,

    sidetone: () => true,
    sidetoneGains: ['Low', 'High'],
    vpUpdate: () => true,
    vpUpdateType: VpUpdateType.ALLIMAGES,

    keyAssignPattern: false,
    keyAssignImages: [
      ['keyAssign_LUN3_L', 'keyAssign_LUN3_L_dark'],
      ['keyAssign_LUN3_R', 'keyAssign_LUN3_R_dark'],
    ],
    noRebootForKeyAssign: true,
    keyFullAssign: () => true,
    keyTypes: [KeyTypeId.Touch],
    keyAssignType: () => keyAssignScreenType.V4,
    touchSensitivity: true,
    // Both conditions must hold: on iOS the answer is false whatever the switch says, and
    // elsewhere it follows limitedFeatures as it stands at the call.
    touchRegister: () => !isIOS && modelSwitches.limitedFeatures,
    multiTouchInterval: true,
    operationLock: (firmware) => firmware > LUN3_MP_FW_VERSION,

    multipointManagement: () => true,
    multipointPairingTimeout: 30000,
    multipointPairedDeviceMaxNum: 7,

    reboot: true,
    factoryReset: true,
    factoryResetWaitingTime: 5000,

    mediaInfo: true,
    misplaceNotification: true,
    misplaceThreshold: {
      primary: { low: isIOS ? -77 : -74, high: -58 },
      secondary: { low: -80, high: -65 },
    },
    quickGuideVersion: 'V2',

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateMaxTimeAndroid: '10',
    fwUpdateMaxTimeIos: '10',
    fwUpdateCancelMultipoint: true,
    needStopMusicOnUpdate: true,
  },
};

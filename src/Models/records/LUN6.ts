/*
 * Describes the NKP-LUN6 as one constant record, with several members that change their answer by
 * firmware version. The functionKeys table is computed once at load by pairing keys 0 and 1 with
 * functions 0, 1, 2, 4, 3, which gives ten entries: the fourth is key 0 with func 4, and the sixth
 * starts key 1 again at func 0. The function members are evaluated at each call, so the caller has
 * to supply the version they compare.
 */
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { gfpsColors } from '../gfpsColors';
import { KeyTypeId, keyAssignScreenType } from '../KeyTypes';
import { Lun6FunctionKeyOperations, Lun6Patterns } from '../keyTables/Lun6';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { GEQ_PRESET } from '../presets/Lun6';
import { ServiceType } from '../ServiceType';
import { CodecModeType } from '../SoundTypes';
import { withSbcForDevelopers } from './shared';

export const LUN6_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_LUN6,
  modelName: 'NKP-LUN6',
  protocolType: ProtocolType.GAIA_V3,

  isTw: true,
  twMirroring: true,
  needSlaveForSetting: [ServiceType.Codec, ServiceType.Equalizer, ServiceType.VolumeBalance],

  multipoint: true,
  rejectSecondaApp: true,

  lowBatteryPercent: 10,

  hasBuildNumber: () => true,
  needCustomizeTab: true,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: false,
  gfpsColors: gfpsColors.NKP_LUN6,

  ownScreens: {
    keyAssign: 'Lun6KeyAssign',
    controlGuide: 'Lun6',
    unlockGuide: null,
    leaPairing: null,
  },

  supportFeatures: {
    autoConnectionForegroundIos: () => true,
    backgroundConnectionIos: () => false,

    getBatteryInfo: true,
    showSecondaryBatteryInfo: true,
    secondaryState: true,
    getDeviceName: true,
    deviceNameSetting: () => modelSwitches.limitedFeatures,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,

    codecSetting: () => true,
    // A strict bound: 0x0909 still gives false and 0x090A is the first version to give true.
    // codecSetting above is true for either.
    codecSettingV2: (firmware) => firmware > 0x0909,
    codecTypes: withSbcForDevelopers(
      CodecModeType.AUTO,
      CodecModeType.APTX_ADAPTIVE,
      CodecModeType.APTX,
      CodecModeType.AAC,
    ),
    // True in one case out of four: on iOS with limitedFeatures off. It reads the switch at each
    // call, so the answer can change while the app runs.
    hiddenCodecSetting: () => isIOS && !modelSwitches.limitedFeatures,
    streamingCodecSetting: true,
    lowLatencyMode: true,

    ambienceModeSetting: true,
    // The bound 0x1010 is written out here and again in voiceAssistantKeySetting, keyFullAssign,
    // keyAssignType and multiClickInterval; a change to one leaves the others behind.
    ambienceModeCycle: (firmware) => firmware > 0x1010,
    ambienceModeChangeTime: 2000,
    hearThrough: true,
    hearThroughLevelSteps: () => 0,
    noiseCanceling: () => true,

    eq: true,
    eqVersion: 'V2',
    eqV2Bank: 63,
    eqV2Presets: { geq: GEQ_PRESET, peq: [] },
    eqV2Peq: false,
    eqv2NeedInitOnConnect: true,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,

    // Inclusive, unlike the strict comparisons around it: 0x1003 itself already gives true.
    sidetone: (firmware) => firmware >= 0x1003,
    vpSetting: () => true,
    voiceAssistantKeySetting: (firmware) => firmware > 0x1010 && !isIOS,

    keyAssignPattern: true,
    keyAssignImages: [
      ['keyAssign_LUN6_L', 'keyAssign_LUN6_L_dark'],
      ['keyAssign_LUN6_R', 'keyAssign_LUN6_R_dark'],
    ],
    noRebootForKeyAssign: true,
    keyFullAssign: (firmware) => firmware > 0x1010,
    keyTypes: [KeyTypeId.Switch],
    // Switches at the same version as keyFullAssign, so the two stay in step: 0x1010 gives V3 with
    // keyFullAssign false, 0x1011 gives V4 with it true.
    keyAssignType: (firmware) =>
      firmware > 0x1010 ? keyAssignScreenType.V4 : keyAssignScreenType.V3,
    keyAssignPatternList: Lun6Patterns,
    functionKeys: [0, 1].flatMap((key) => [0, 1, 2, 4, 3].map((func) => ({ key, op: 0, func }))),
    functionKeysOperation: Lun6FunctionKeyOperations,
    multiClickInterval: (firmware) => firmware > 0x1010,
    multiClickIntervalFastTime: 320,
    multiClickIntervalSlowTime: 500,

    multipointManagement: () => true,
    multipointPairingTimeout: 300000,
    multipointPairedDeviceMaxNum: 4,
    multipointBlockTime: 2000,

    reboot: true,

    mediaInfo: true,
    rudi360ra: true,
    quickGuideVersion: 'V2',

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '30',
    needStopMusicOnUpdate: false,
    rwcpMaxLength: 31,
  },
};

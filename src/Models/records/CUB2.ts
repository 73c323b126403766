/*
 * Describes the CUB2 earbuds as one constant record that the app can question. Flags and limits
 * are plain values, fixed when the module loads, including the platform choice in
 * misplaceThreshold. Answers that may depend on firmware or settings are functions and run at each
 * question; several of them ignore their argument and return a constant. Presets and their
 * parameter ids are passed as functions too, so their names are read when asked for.
 */
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { gfpsColors } from '../gfpsColors';
import { KeyTypeId, keyAssignScreenType } from '../KeyTypes';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { Cub2EasyEqPreset, cub2ParameterIds } from '../presets/Cub2';
import { ServiceType } from '../ServiceType';
import { VpUpdateType } from '../UpdateTypes';
import { nextFive } from './shared';

export const CUB2_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_CUB2,
  modelName: 'NKP-CUB2',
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
  batteryRoundFunc: nextFive,

  needCustomizeTab: true,
  hasWebFaq: true,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: false,
  gfpsColors: gfpsColors.NKP_CUB2,

  ownScreens: {
    keyAssign: 'Cub2KeyAssign',
    controlGuide: 'Cub2',
    unlockGuide: { light: 'cub2_guide_lch_light', dark: 'cub2_guide_lch_dark' },
    leaPairing: null,
  },

  supportFeatures: {
    autoConnectionForegroundIos: () => true,
    backgroundConnectionIos: () => true,
    // The limit itself counts: 0x052F gives false, 0x0530 gives true.
    getProductSettings: (firmware) => firmware >= 0x0530,

    getBatteryInfo: true,
    showSecondaryBatteryInfo: true,
    secondaryState: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,
    leLocalNameMaxLength: 18,

    codecSetting: () => false,
    // Empty to match codecSetting, which answers false: there is no codec to list.
    codecTypes: () => [],
    streamingCodecSetting: true,
    lowLatencyMode: true,

    ambienceModeSetting: true,
    ambienceModeV2: true,
    ambienceModeChangeTime: 50,
    hearThrough: true,
    hearThroughLevelSteps: () => 10,
    talkThrough: true,
    talkThroughType: true,

    eq: true,
    eqVersion: 'V2',
    eqV2Bank: 5,
    eqV2Peq: false,
    eqV2Easy: true,
    easyEqPresets: Cub2EasyEqPreset,
    easyEqParameterIds: cub2ParameterIds,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,

    callState: true,
    sidetone: () => true,
    vpUpdate: () => true,
    vpUpdateType: VpUpdateType.ALLIMAGES,

    keyAssignPattern: false,
    keyAssignImages: [
      ['keyAssign_CUB2_L', 'keyAssign_CUB2_L_dark'],
      ['keyAssign_CUB2_R', 'keyAssign_CUB2_R_dark'],
    ],
    noRebootForKeyAssign: true,
    // Goes with keyAssignPattern being false above: this model has keys assigned in full instead
    // of by a choice of patterns.
    keyFullAssign: () => true,
    keyTypes: [KeyTypeId.Touch],
    keyAssignType: () => keyAssignScreenType.V4,
    touchSensitivity: true,
    // On iOS this is false whatever the switch says; elsewhere it follows the switch. It has to
    // remain a function, since a plain value would keep the state the switch had when the record
    // was loaded and miss later changes.
    touchRegister: () => !isIOS && modelSwitches.limitedFeatures,
    multiTouchInterval: true,
    operationLock: () => true,

    multipointManagement: () => true,
    multipointPairingTimeout: 30000,
    multipointPairedDeviceMaxNum: 7,
    disableRemovePairedDeviceOnSingleBud: true,

    reboot: true,
    factoryReset: true,
    factoryResetWaitingTime: 5000,

    mediaInfo: true,
    Soundscape: true,
    // Here the limit itself does not count, unlike in getProductSettings: 0x1006 gives false and
    // 0x1007 is the first version to give true.
    budsTimer: (firmware) => firmware > 0x1006,
    budsTimerCorrectedValueMsec: 700,
    misplaceNotification: true,
    misplaceThreshold: {
      primary: { low: isIOS ? -81 : -78, high: -62 },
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

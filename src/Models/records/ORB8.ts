import { messages } from '../../Localization/messages';
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { KeyTypeId, keyAssignScreenType } from '../KeyTypes';
import { Orb8FunctionKeyOperations, Orb8Patterns } from '../keyTables/Orb8';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { GEQ_PRESET } from '../presets/Orb8';
import { ServiceType } from '../ServiceType';
import { CodecModeType, NoiseCancelPreset, VoiceAssistantOption } from '../SoundTypes';
import { withSbcForDevelopers } from './shared';

export const ORB8_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_ORB8,
  modelName: 'NKP-ORB8',
  protocolType: ProtocolType.GAIA_V3,

  isTw: true,
  twMirroring: true,
  needSlaveForSetting: [ServiceType.Codec, ServiceType.Equalizer, ServiceType.VolumeBalance],

  multipoint: true,
  rejectSecondaApp: true,

  needCustomizeTab: true,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: false,

  ownScreens: {
    keyAssign: 'Orb8KeyAssign',
    controlGuide: 'Orb8',
    unlockGuide: null,
    leaPairing: null,
  },

  supportFeatures: {
    autoConnectionForegroundIos: () => true,
    backgroundConnectionIos: () => false,

    getBatteryInfo: true,
    showSecondaryBatteryInfo: true,
    getCaseBatteryInfo: true,
    secondaryState: true,
    getDeviceName: true,
    deviceNameSetting: () => modelSwitches.limitedFeatures,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,

    codecSetting: () => true,
    codecSettingV2: (firmware) => firmware > 0x0917,
    codecTypes: withSbcForDevelopers(
      CodecModeType.AUTO,
      CodecModeType.APTX_ADAPTIVE,
      CodecModeType.APTX,
      CodecModeType.AAC,
    ),
    hiddenCodecSetting: () => isIOS && !modelSwitches.limitedFeatures,
    streamingCodecSetting: true,
    lowLatencyMode: true,

    ambienceModeSetting: true,
    ambienceModeCycle: (firmware) => firmware > 0x1012,
    ambienceModeChangeTime: 4500,
    htLevelChangeTime: 1000,
    hearThrough: true,
    hearThroughLevelSteps: () => 5,
    noiseCanceling: () => true,
    noiseCancellingPresets: [
      NoiseCancelPreset.OPTIMIZED,
      NoiseCancelPreset.AIRPLANE,
      NoiseCancelPreset.TRAIN,
      NoiseCancelPreset.ON_THE_GO,
      NoiseCancelPreset.OFFICE_STUDY,
      NoiseCancelPreset.HOME,
    ],
    qhtSetting: true,
    ncPersonalization: true,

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

    callState: true,
    callingHome: true,
    sidetone: (firmware) => firmware >= 0x0905,
    vpSetting: () => true,
    voiceAssistant: true,
    voiceAssistantSettingOptions: (firmware) =>
      firmware > 0x1012 && !isIOS
        ? [VoiceAssistantOption.DEFAULT, VoiceAssistantOption.AMA, VoiceAssistantOption.GAA]
        : [VoiceAssistantOption.DEFAULT, VoiceAssistantOption.AMA],
    voiceAssistantDefaultImage: (firmware) =>
      firmware > 0x1012 ? 'ambience_off' : 'voice_recognition',
    voiceAssistantDefaultString: (firmware) =>
      firmware > 0x1012 ? messages.OFF : messages.OP_30_01,
    voiceAssistantKeySetting: (firmware) => firmware > 0x1012,

    keyAssignPattern: (firmware) => firmware <= 0x1012,
    keyAssignImages: [
      ['keyAssign_ORB8_L', 'keyAssign_ORB8_L_dark'],
      ['keyAssign_ORB8_R', 'keyAssign_ORB8_R_dark'],
    ],
    noRebootForKeyAssign: true,
    keyFullAssign: (firmware) => firmware > 0x1012,
    keyTypes: [KeyTypeId.Switch, KeyTypeId.Touch],
    keyAssignType: (firmware) =>
      firmware > 0x1012 ? keyAssignScreenType.V4 : keyAssignScreenType.V3,
    keyAssignPatternList: Orb8Patterns,
    functionKeys: [0, 1, 2].map((func) => ({ key: 0, op: 0, func })),
    functionKeysOperation: Orb8FunctionKeyOperations,
    touchSensitivity: true,

    multipointManagement: (firmware) => firmware >= 0x0903,
    multipointPairingTimeout: 300000,
    multipointPairedDeviceMaxNum: 4,
    multipointBlockTime: 2000,

    earDetection: true,
    earDetectionAutoPausePlay: true,
    earDetectionPowerOff: true,
    reboot: true,

    mediaInfo: (firmware) => firmware >= 0x0903,
    rudi360ra: true,
    quickGuideVersion: (firmware) => (firmware > 0x1012 ? 'NONE' : 'V2'),

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '30',
    fwUpdateDetails: true,
    needStopMusicOnUpdate: false,
    rwcpMaxLength: 31,
  },
};

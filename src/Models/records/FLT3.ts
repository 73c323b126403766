/*
 * Describes the NKP-FLT3 as one constant record, the same on both platforms and for every firmware
 * version, since no member looks at either.
 */
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const FLT3_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_FLT3,
  modelName: 'NKP-FLT3',
  protocolType: ProtocolType.GAIA_V2,

  isTw: true,

  lowBatteryVoltage: 3400,

  invisibleInAppReview: true,

  supportColorOptions: true,
  numOfColorOptions: 2,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    secondaryState: true,
    deviceNameSetting: () => true,

    codecSetting: () => true,
    // There is no AUTO entry, so index 0 is a concrete codec; code that takes the first element
    // for the automatic choice would be wrong with this record.
    codecTypes: () => [CodecModeType.AAC, CodecModeType.SBC],
    streamingCodecSetting: true,

    ambienceModeSetting: true,
    ambienceModeChangeTime: 1600,
    hearThrough: true,
    hearThroughLevelSteps: () => 3,
    noAmbienceLevelInfo: true,

    vpSetting: () => true,

    keyAssignPattern: true,
    keyAssignImages: [['keyassign_FLT3_A'], ['keyassign_FLT3_B']],

    reboot: false,

    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0x0500,
    fwUpdateMethod: 'V1',
    updateMode: false,
  },
};

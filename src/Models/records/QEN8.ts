import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType, NoiseCancelPreset } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const QEN8_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_QEN8,
  modelName: 'NKP-QEN8',
  protocolType: ProtocolType.GAIA_V2,

  isTw: false,

  lowBatteryVoltage: 3500,

  invisibleInAppReview: true,

  supportColorOptions: false,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    deviceNameSetting: () => true,

    codecSetting: () => true,
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.APTX,
      CodecModeType.AAC,
      CodecModeType.SBC,
    ],
    streamingCodecSetting: true,

    ambienceModeSetting: true,
    ambienceModeChangeTime: 1600,
    hearThrough: true,
    hearThroughLevelSteps: () => 3,
    noiseCanceling: () => true,
    noiseCancellingPresets: [
      NoiseCancelPreset.AIRPLANE,
      NoiseCancelPreset.ON_THE_GO,
      NoiseCancelPreset.OFFICE_STUDY,
    ],
    noAmbienceLevelInfo: true,

    vpSetting: () => true,

    reboot: true,

    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0x0106,
    updateMode: true,
    normalMode: true,
  },
};

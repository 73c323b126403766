import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const STV1_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_STV1,
  modelName: 'NKP-STV1',
  protocolType: ProtocolType.GAIA_V2,

  isTw: false,

  lowBatteryVoltage: 3500,

  invisibleInAppReview: true,

  supportColorOptions: true,
  numOfColorOptions: 2,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    deviceNameSetting: (firmware) => firmware >= 0x1002,

    codecSetting: () => true,
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.APTX,
      CodecModeType.AAC,
      CodecModeType.SBC,
    ],
    streamingCodecSetting: true,

    vpSetting: () => true,

    reboot: true,

    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0x1001,
    fwUpdateMethod: 'V1',
    updateMode: true,
    normalMode: false,
  },
};

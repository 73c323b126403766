import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { JAPAN_AND_TAIWAN, NO_OWN_SCREENS } from './shared';

export const SPK4_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NK_SPK4,
  modelName: 'NK-SPK4',
  protocolType: ProtocolType.GAIA_V2,

  isTw: false,

  noNeedA2dpCheckOnIos: true,
  salesRegion: JAPAN_AND_TAIWAN,

  lowBatteryVoltage: 0,

  invisibleInAppReview: true,

  supportColorOptions: true,
  numOfColorOptions: 3,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    deviceNameSetting: () => false,

    streamingCodecSetting: false,

    vpSetting: () => true,

    reboot: false,

    quickGuideVersion: 'V1',

    fwUpdate: false,
  },
};

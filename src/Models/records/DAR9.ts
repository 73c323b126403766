/*
 * Describes the NKP-DAR9 as one constant record with no platform or firmware condition, so its
 * function members give the same answer whatever they are called with.
 */
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType } from '../SoundTypes';
import { EAST_ASIA, NO_OWN_SCREENS } from './shared';

export const DAR9_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_DAR9,
  modelName: 'NKP-DAR9',
  protocolType: ProtocolType.GAIA_V2,

  isTw: false,

  salesRegion: EAST_ASIA,

  lowBatteryVoltage: 3580,

  invisibleInAppReview: true,

  supportColorOptions: false,
  numOfColorOptions: 3,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    deviceNameSetting: () => true,

    codecSetting: () => true,
    // Two calls give equal lists but separate arrays, so comparing results with === yields false
    // even though the six codecs are the same.
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.LDAC,
      CodecModeType.APTX_HD,
      CodecModeType.APTX,
      CodecModeType.AAC,
      CodecModeType.SBC,
    ],
    streamingCodecSetting: true,

    vpSetting: () => true,

    reboot: true,

    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0x1000,
    fwUpdateMethod: 'V1',
    updateMode: true,
    normalMode: true,
  },
};

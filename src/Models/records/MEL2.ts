/*
 * Describes the NKP-MEL2 as one constant record, with no platform or firmware condition in it; the
 * function members return fixed answers.
 */
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const MEL2_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_MEL2,
  modelName: 'NKP-MEL2',
  protocolType: ProtocolType.GAIA_V2,

  isTw: false,

  lowBatteryVoltage: 0,

  invisibleInAppReview: true,

  supportColorOptions: true,
  numOfColorOptions: 2,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    deviceNameSetting: () => true,

    codecSetting: () => true,
    // Being a function, this builds its list anew for each caller, so removing an entry from one
    // result leaves the next one whole. It must be called before its length or contents can be
    // read.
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
    noAmbienceLevelInfo: true,

    vpSetting: () => true,

    reboot: true,

    quickGuideVersion: 'V1',

    fwUpdate: false,
    minFwUpdatableVersion: 0x0500,
    updateMode: true,
    normalMode: false,
  },
};

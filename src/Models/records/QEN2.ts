import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { ServiceType } from '../ServiceType';
import { CodecModeType, NoiseCancelPreset } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const QEN2_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_QEN2,
  modelName: 'NKP-QEN2',
  protocolType: ProtocolType.GAIA_V2,

  isTw: true,
  twsPlus: () => true,
  needSlaveForSetting: [
    ServiceType.Ambience,
    ServiceType.Codec,
    ServiceType.KeyAssign,
    ServiceType.VpType,
    ServiceType.AutoPowerOff,
    ServiceType.ChangeName,
  ],

  hasFwUpdateErrorFaq: true,
  invisibleInAppReview: true,

  supportColorOptions: false,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    getBatteryInfo: true,
    secondaryState: true,
    getSlaveVersion: true,
    getDeviceName: !isIOS,
    deviceNameSetting: () => true,
    brEdrNameMaxLength: 24,

    codecSetting: () => true,
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.APTX,
      CodecModeType.AAC,
      CodecModeType.SBC,
    ],
    streamingCodecSetting: true,

    ambienceModeSetting: true,
    ambienceModeChangeTime: 3000,
    hearThrough: true,
    hearThroughLevelSteps: () => 3,
    noiseCanceling: () => true,
    noiseCancellingPresets: [
      NoiseCancelPreset.AIRPLANE,
      NoiseCancelPreset.ON_THE_GO,
      NoiseCancelPreset.OFFICE_STUDY,
    ],

    vpSetting: () => true,

    keyAssignPattern: true,
    keyAssignImages: [['keyassign_QEN2_A'], ['keyassign_QEN2_B']],
    noRebootForKeyAssign: true,

    autoPowerOff: true,
    reboot: false,

    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0x0001,
    fwUpdateAppCode: 'nkp-qen2',
    fwUpdateSameFileLch: true,
    fwUpdateSlaveProcedure: 'manual',
    needStopMusicOnUpdate: true,
    rwcpMaxLength: 50,
  },
};

import { messages } from '../../Localization/messages';
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType, NoiseCancelPreset, VoiceAssistantOption } from '../SoundTypes';
import { JAPAN_AND_TAIWAN, NO_OWN_SCREENS } from './shared';

export const QEN4_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_QEN4,
  modelName: 'NKP-QEN4',
  protocolType: ProtocolType.GAIA_V2,

  isTw: false,

  salesRegion: JAPAN_AND_TAIWAN,

  invisibleInAppReview: true,

  supportColorOptions: false,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    getBatteryInfo: true,
    getDeviceName: !isIOS,
    deviceNameSetting: () => true,

    codecSetting: () => true,
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.APTX_HD,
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
    noAmbienceLevelInfo: true,

    vpSetting: () => true,
    voiceAssistant: false,
    voiceAssistantVersion: 0x0300,
    voiceAssistantSettingOptions: () => [VoiceAssistantOption.DEFAULT, VoiceAssistantOption.AMA],
    voiceAssistantDefaultImage: () => 'quick_hear_through',
    voiceAssistantDefaultString: () => messages.OP_03,

    reboot: true,

    quickGuideVersion: 'V1',

    fwUpdate: false,
    minFwUpdatableVersion: 0x0200,
    needStopMusicOnUpdate: true,
    rwcpMaxLength: 50,
  },
};

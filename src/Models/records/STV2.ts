import { messages } from '../../Localization/messages';
import { isNotSupportLeDleIosDevice } from '../../Utils/Platform';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { gfpsColors } from '../gfpsColors';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { GEQ_PRESET, PEQ_PRESET } from '../presets/Opa1Stv2';
import { CodecModeType, VoiceAssistantOption } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const STV2_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_STV2,
  modelName: 'NKP-STV2',
  protocolType: ProtocolType.RTK,
  rtkMethods: { version: 'getAppUiVersion', battery: 'getBatteryStatus' },

  isTw: false,

  multipoint: true,
  rejectSecondaApp: true,

  lowBatteryPercent: 10,

  needCustomizeTab: true,

  supportColorOptions: false,
  gfpsColors: gfpsColors.NKP_STV2,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    getBatteryInfo: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,

    codecSetting: () => true,
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.LDAC,
      CodecModeType.AAC,
      CodecModeType.SBC,
    ],
    codecNoReset: true,
    streamingCodecSetting: true,
    lowLatencyMode: true,
    lowLatencyUnsupportedCodec: () => [CodecModeType.AUTO, CodecModeType.LDAC, CodecModeType.LHDC],

    eq: (firmware) => !isNotSupportLeDleIosDevice() || firmware > 0x1003,
    eqVersion: 'V2',
    eqV2Bank: 5,
    eqV2Presets: { geq: GEQ_PRESET, peq: PEQ_PRESET },
    eqV2Peq: true,
    eqV2NeedReconnect: (codec) => codec !== CodecModeType.AAC && codec !== CodecModeType.SBC,
    eqv2NeedInitOnConnect: true,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,

    sidetone: (firmware) => firmware > 0x1003,
    sidetoneGains: ['Low', 'High'],
    vpSetting: () => true,
    voiceAssistant: true,
    voiceAssistantSettingOptions: () => [VoiceAssistantOption.DEFAULT, VoiceAssistantOption.AMA],
    voiceAssistantDefaultImage: () => 'voice_recognition',
    voiceAssistantDefaultString: () => messages.OP_30_01,
    voiceAssistantKeyImage: 'stv2_va_button',

    reboot: true,

    rudi360ra: false,
    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateGfpsAppCode: true,
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '15',
    fwUpdateRtkIosRboot: true,
    needStopMusicOnUpdate: true,
  },
};

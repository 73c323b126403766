import { isIOS } from '../../Native/facts';
import { ceil10 } from '../../Utils/Converters';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { GEQ_PRESET, PEQ_PRESET } from '../presets/Wdn1';
import { CodecModeType } from '../SoundTypes';
import { withSbcForDevelopers } from './shared';

export const WDN1_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_WDN1,
  modelName: 'NKP-WDN1',
  protocolType: ProtocolType.RTK,
  rtkMethods: { version: 'getAppUiVersion', battery: 'getBudBatteryInfo' },

  isTw: false,

  multipoint: true,
  rejectSecondaApp: true,
  diabledUtility: false,

  lowBatteryPercent: 10,
  batteryRoundFunc: ceil10,

  needCustomizeTab: true,
  hasWebFaq: true,

  supportColorOptions: false,

  ownScreens: {
    keyAssign: null,
    controlGuide: 'Wdn1',
    unlockGuide: null,
    leaPairing: null,
  },

  supportFeatures: {
    getBatteryInfo: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,

    codecSetting: () => true,
    codecTypes: withSbcForDevelopers(CodecModeType.AUTO, CodecModeType.AAC),
    hiddenCodecSetting: () => isIOS && !modelSwitches.limitedFeatures,
    codecNoReset: true,
    streamingCodecSetting: true,
    lowLatencyMode: true,
    lowLatencyUnsupportedCodec: () => [CodecModeType.AUTO],

    eq: true,
    eqVersion: 'V2',
    eqV2Bank: 5,
    eqV2Presets: { geq: GEQ_PRESET, peq: PEQ_PRESET },
    eqV2Peq: true,
    eqV2NeedReconnect: () => true,

    volumeLevel: true,
    volumeStep: true,
    has100StepVolume: true,

    vpSetting: () => false,

    multipointManagement: true,
    multipointPairingTimeout: 300000,
    multipointPairedDeviceMaxNum: 8,

    reboot: true,
    factoryReset: true,

    mediaInfo: true,
    quickGuideVersion: 'V2',

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '15',
    needStopMusicOnUpdate: true,
  },
};

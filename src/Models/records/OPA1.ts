/*
 * Describes the NKP-OPA1 as one constant record in which firmware 0x1003 marks a change in codec
 * behaviour. From that version on, codecSetting, lowLatencyUnsupportedCodec and eqV2NeedReconnect
 * answer differently, so their bounds have to move together.
 */
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { GEQ_PRESET, PEQ_PRESET } from '../presets/Opa1Stv2';
import { CodecModeType } from '../SoundTypes';
import { JAPAN_AND_TAIWAN, withSbcForDevelopers } from './shared';

export const OPA1_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_OPA1,
  modelName: 'NKP-OPA1',
  protocolType: ProtocolType.RTK,
  rtkMethods: { version: 'getAppUiVersion', battery: 'getBatteryStatus' },

  isTw: false,

  multipoint: true,
  rejectSecondaApp: true,
  noNeedA2dpCheckOnIos: true,
  salesRegion: JAPAN_AND_TAIWAN,

  lowBatteryPercent: 10,

  needCustomizeTab: true,

  supportColorOptions: false,

  ownScreens: {
    keyAssign: null,
    controlGuide: 'Opa1',
    unlockGuide: null,
    leaPairing: null,
  },

  supportFeatures: {
    getBatteryInfo: true,
    getDeviceName: true,
    deviceNameSetting: () => modelSwitches.limitedFeatures,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,

    // From 0x1003 the setting is present whatever the switch says; for older versions such as
    // 0x1002 it follows limitedFeatures at the time of the call.
    codecSetting: (firmware) => firmware >= 0x1003 || modelSwitches.limitedFeatures,
    codecTypes: withSbcForDevelopers(CodecModeType.AUTO, CodecModeType.AAC),
    codecNoReset: true,
    streamingCodecSetting: true,
    lowLatencyMode: true,
    // Older firmware yields an empty array and not undefined, so callers can search the result
    // without a null check.
    lowLatencyUnsupportedCodec: (firmware) => (firmware >= 0x1003 ? [CodecModeType.AUTO] : []),

    eq: true,
    eqVersion: 'V2',
    eqV2Bank: 5,
    eqV2Presets: { geq: GEQ_PRESET, peq: PEQ_PRESET },
    eqV2Peq: true,
    eqV2Sharing: true,
    // The codec comes first and the firmware second, unlike the members that take firmware alone.
    // With 0x1003, AUTO gives true while AAC and SBC give false; with 0x1002 every codec gives
    // false.
    eqV2NeedReconnect: (codec, firmware) =>
      firmware >= 0x1003 && codec !== CodecModeType.AAC && codec !== CodecModeType.SBC,
    eqv2NeedInitOnConnect: true,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,

    vpSetting: () => true,

    multipointManagement: true,
    multipointPairingTimeout: 300000,
    multipointPairedDeviceMaxNum: 8,

    reboot: true,

    mediaInfo: true,
    rudi360ra: true,
    quickGuideVersion: 'V2',

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateAppCode: 'nkp-opa1_ldac',
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '15',
    fwUpdateRtkIosRboot: true,
    needStopMusicOnUpdate: true,
  },
};

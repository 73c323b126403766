/*
 * Describes the NKP-NEK1 as one constant record and supplies its three equalizer banks and its
 * list of voice languages. Texts from messages are reached through getters or functions, so they
 * are looked up on use and not when the module loads.
 */
import { messages } from '../../Localization/messages';
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { EQ_ORIGINAL_BANK_PARAM, type EqV1BankInfo } from '../Equalizer';
import { gfpsColors } from '../gfpsColors';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType } from '../SoundTypes';
import { JAPAN_AND_TAIWAN } from './shared';

/**
 * Bank numbers match the array positions here, 0 to 2, and bank 0 is a valid entry; test for a
 * missing bank with undefined and not with truthiness.
 */
const EQ_BANKS: EqV1BankInfo[] = [
  {
    get name() {
      return messages.ORIGINAL_EQ;
    },
    bank: 0,
    type: 'Preset',
    // A getter for the same reason as the name above: the description is fetched from messages on
    // each read, so it is not tied to what was loaded at import.
    get description() {
      return messages.OP_48_01;
    },
  },
  {
    name: 'Bass Boost',
    bank: 1,
    type: 'Preset',
    get description() {
      return messages.OP_48_02;
    },
  },
  {
    name: 'Clear Voice',
    bank: 2,
    type: 'Preset',
    get description() {
      return messages.OP_48_04;
    },
  },
];

/**
 * Builds the list per call to pick up the current names. The first id is 0, so a check such as "if
 * (id)" would wrongly skip that language.
 */
const vpSwitchLanguage = () => [
  { id: 0, name: messages.ENGLISH },
  { id: 1, name: messages.JAPANESE },
];

export const NEK1_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_NEK1,
  modelName: 'NKP-NEK1',
  protocolType: ProtocolType.GAIA_V2,

  isTw: false,

  multipoint: true,
  salesRegion: JAPAN_AND_TAIWAN,

  lowBatteryPercent: 1,

  needCustomizeTab: true,
  hasWebFaq: true,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: false,
  gfpsColors: gfpsColors.NKP_NEK1,

  ownScreens: {
    keyAssign: null,
    controlGuide: 'Nek1',
    unlockGuide: null,
    leaPairing: null,
  },

  supportFeatures: {
    autoConnectionForegroundIos: () => true,

    getBatteryInfo: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,
    leLocalNameMaxLength: 15,

    // Outside iOS this is true without looking at the switch; on iOS it follows limitedFeatures as
    // it stands at the call, so the setting is absent there while the switch is off.
    codecSetting: () => !isIOS || modelSwitches.limitedFeatures,
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.APTX_HD,
      CodecModeType.APTX,
      CodecModeType.AAC,
    ],
    streamingCodecSetting: true,

    eq: true,
    eqVersion: 'V1',
    eqInfo: EQ_BANKS,
    eqOriginal: EQ_ORIGINAL_BANK_PARAM,
    eqOnlyPreset: true,

    volumeLevel: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,
    volumeBalanceStep: 5,

    callState: true,
    callNoiseCancelling: true,
    vpSwitch: () => true,
    vpSwitchLanguage,

    multipointManagement: true,
    multipointPairingTimeout: 30000,
    multipointPairedDeviceMaxNum: 8,

    reboot: true,

    mediaInfo: true,
    quickGuideVersion: 'V2',

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateSleepOnCancel: 5000,
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '15',
    rwcpMaxLength: 31,
  },
};

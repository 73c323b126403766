/*
 * Describes the NKP-NEK2 as one constant record together with its list of voice languages. The
 * misplaceThreshold low for primary is chosen by platform at load, -85 on iOS and -82 elsewhere,
 * while pairing texts, language names and firmware conditions are worked out when their functions
 * are called.
 */
import { messages } from '../../Localization/messages';
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { Nek2EasyEqPreset, nek2ParameterIds } from '../presets/Nek2';
import { CodecModeType } from '../SoundTypes';

/**
 * A function so that both names are read from messages on each call; the ids stay constant and can
 * be compared between results.
 */
const vpSwitchLanguage = () => [
  { id: 0x0100, name: messages.ENGLISH },
  { id: 0x0101, name: messages.JAPANESE },
];

export const NEK2_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_NEK2,
  modelName: 'NKP-NEK2',
  protocolType: ProtocolType.AIROHA,

  isTw: false,

  multipoint: true,
  rejectSecondaApp: true,
  disableDetection: () => false,

  lowBatteryPercent: 20,

  needCustomizeTab: true,
  hasWebFaq: true,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: false,
  supportColorId: true,

  ownScreens: {
    keyAssign: null,
    controlGuide: 'Nek2',
    unlockGuide: null,
    // Returns a new object with the current texts on each call. Notes exist for the on part alone,
    // so code that shows both parts must cope without them for off.
    leaPairing: () => ({
      on: {
        steps: [messages.ME_060, messages.ME_276_1, messages.ME_276_2],
        notes: [messages.ME_274_4],
      },
      off: { steps: [messages.ME_060, messages.ME_062] },
    }),
  },

  supportFeatures: {
    gattOverEdrIos: () => true,

    getBatteryInfo: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,
    leLocalNameMaxLength: 18,

    codecSetting: () => modelSwitches.limitedFeatures,
    codecSettingV2: () => true,
    codecTypes: () => [CodecModeType.AUTO, CodecModeType.AAC, CodecModeType.SBC],
    streamingCodecSetting: true,

    // A function although it has no condition, so callers have to invoke it; the bare member is
    // truthy whatever it would return.
    eq: () => true,
    eqVersion: 'V2',
    eqV2Bank: 101,
    eqV2Easy: true,
    easyEqPresets: Nek2EasyEqPreset,
    easyEqParameterIds: nek2ParameterIds,

    volumeLevel: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,
    volumeBalanceStep: 5,

    vpSwitch: () => true,
    vpSwitchLanguage,

    multipointManagement: true,
    multipointPairingTimeout: 30000,
    multipointPairedDeviceMaxNum: 8,
    // Inclusive bound: 0x0302 gives false, 0x0303 gives true.
    leAudio: (firmware) => firmware >= 0x0303,

    reboot: true,
    factoryReset: true,
    factoryResetWaitingTime: 5000,

    mediaInfo: true,
    bgmMode: true,
    Soundscape: true,
    misplaceNotification: true,
    misplaceThreshold: {
      primary: { low: isIOS ? -85 : -82, high: -66 },
      secondary: { low: 0, high: 0 },
    },
    quickGuideVersion: 'V2',

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '15',
  },
};

/*
 * Describes the NKP-DAR6 as one constant record and supplies the seven equalizer banks that the
 * record hands over as eqInfo. Values built from isIOS, such as getDeviceName, are settled when
 * the module loads, while the members written as functions are worked out at each call.
 */
import { messages } from '../../Localization/messages';
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { EQ_ORIGINAL_BANK_PARAM, type EqV1BankInfo } from '../Equalizer';
import { keyAssignScreenType } from '../KeyTypes';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { ServiceType } from '../ServiceType';
import { CodecModeType } from '../SoundTypes';
import { JAPAN_AND_TAIWAN, NO_OWN_SCREENS } from './shared';

/**
 * The entries do not stand in bank order: the bank numbers run 3, 5, 6, 4, 7, 1, 2. Look an entry
 * up by its bank field and not by its index, since index 3 holds bank 4. Banks 1 and 2 are the
 * Customize ones.
 */
const EQ_BANKS: EqV1BankInfo[] = [
  {
    // A getter, so the text is read from messages each time the name is asked for; a plain
    // property would keep the text that was there at import. Spreading the entry into a new object
    // freezes the name in the same way.
    get name() {
      return messages.ORIGINAL_EQ;
    },
    bank: 3,
    type: 'Preset',
  },
  { name: 'Bass Boost', bank: 5, type: 'Preset' },
  { name: 'Clear Vocal', bank: 6, type: 'Preset' },
  { name: 'V-shaped', bank: 4, type: 'Preset' },
  { name: 'Treble Enhance', bank: 7, type: 'Preset' },
  { name: 'MySetting1', bank: 1, type: 'Customize' },
  { name: 'MySetting2', bank: 2, type: 'Customize' },
];

export const DAR6_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_DAR6,
  modelName: 'NKP-DAR6',
  protocolType: ProtocolType.GAIA_V2,

  isTw: true,
  isRoleSwap: true,
  twsPlus: () => true,
  needSlaveForSetting: [
    ServiceType.Ambience,
    ServiceType.Codec,
    ServiceType.Equalizer,
    ServiceType.VolumeBalance,
  ],

  salesRegion: JAPAN_AND_TAIWAN,

  // The lower bound is exclusive and one later version is carved out: 0x1003 gives false, 0x1004
  // true, 0x1005 false, and 0x1006 onwards true.
  hasBuildNumber: (firmware) => firmware > 0x1003 && firmware !== 0x1005,
  hasFwUpdateErrorFaq: true,

  supportColorOptions: true,
  numOfColorOptions: 2,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    getBatteryInfo: true,
    showSecondaryBatteryInfo: true,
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
    ambienceModeChangeTime: 1000,
    hearThrough: true,
    hearThroughLevelSteps: () => 9,
    noiseCanceling: () => true,

    eq: true,
    eqVersion: 'V1',
    eqInfo: EQ_BANKS,
    eqOriginal: EQ_ORIGINAL_BANK_PARAM,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 800,

    vpSetting: () => true,

    keyAssignPattern: true,
    keyAssignImages: [
      ['keyassign_DAR6_A_touch', 'keyassign_DAR6_A_multi'],
      ['keyassign_DAR6_B_touch', 'keyassign_DAR6_B_multi'],
      ['keyassign_DAR6_C_touch', 'keyassign_DAR6_C_multi'],
    ],
    noRebootForKeyAssign: true,
    keyAssignType: () => keyAssignScreenType.V2,

    earDetection: true,
    earDetectionAutoPausePlay: true,
    earDetectionPowerOff: true,
    reboot: false,

    rudi360ra: false,
    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0x0001,
    fwUpdateSameFileLch: true,
    fwUpdateSlaveProcedure: 'manual',
    fwUpdateSleepOnCancel: 3000,
    rwcpMaxLength: 50,
  },
};

/*
 * Describes the NKP-LUN1 as one constant record of literal values and small functions; twsPlus is
 * the one member whose answer depends on the firmware version it is given.
 */
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const LUN1_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_LUN1,
  modelName: 'NKP-LUN1',
  protocolType: ProtocolType.GAIA_V2,

  isTw: true,
  // The bound is inclusive: 0x1005 gives false and 0x1006 gives true. Since this is a function, it
  // has to be called with a version; testing the member itself for truthiness would pass for old
  // firmware too.
  twsPlus: (firmware) => firmware >= 0x1006,

  lowBatteryVoltage: 3500,

  hasFwUpdateErrorFaq: true,
  invisibleInAppReview: true,

  supportColorOptions: true,
  numOfColorOptions: 4,
  hasLimitedColor: true,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    secondaryState: true,
    deviceNameSetting: () => true,

    codecSetting: () => true,
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.APTX,
      CodecModeType.AAC,
      CodecModeType.SBC,
    ],
    streamingCodecSetting: true,

    vpSetting: () => true,

    keyAssignPattern: true,
    keyAssignImages: [['keyassign_LUN1_A'], ['keyassign_LUN1_B']],
    noRebootForKeyAssign: true,

    reboot: false,

    quickGuideVersion: 'V1',

    fwUpdate: true,
    minFwUpdatableVersion: 0x0902,
    fwUpdateAppCode: 'nkp-lun1_lr_twsplus',
    fwUpdateSameFileLch: true,
    fwUpdateSlaveProcedure: 'manual',
    needStopMusicOnUpdate: true,
    rwcpMaxLength: 50,
    updateMode: false,
  },
};

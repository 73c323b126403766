/*
 * Describes the NKP-DAR1 as one constant record; nearly all of it is literal data, and the single
 * platform condition, fwUpdate, is worked out once when the module loads: false on iOS, true
 * elsewhere.
 */
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { CodecModeType } from '../SoundTypes';
import { NO_OWN_SCREENS } from './shared';

export const DAR1_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_DAR1,
  modelName: 'NKP-DAR1',
  protocolType: ProtocolType.GAIA_V2,

  isTw: true,

  lowBatteryVoltage: 3500,

  invisibleInAppReview: true,

  supportColorOptions: true,
  numOfColorOptions: 2,

  ownScreens: NO_OWN_SCREENS,

  supportFeatures: {
    secondaryState: true,
    deviceNameSetting: () => true,

    codecSetting: () => true,
    // Returns a new array on each call, so a caller may sort or trim its result without changing
    // what the next caller gets.
    codecTypes: () => [
      CodecModeType.AUTO,
      CodecModeType.APTX,
      CodecModeType.AAC,
      CodecModeType.SBC,
    ],
    streamingCodecSetting: true,

    vpSetting: () => true,

    keyAssignPattern: true,
    keyAssignImages: [['keyassign_DAR1_A'], ['keyassign_DAR1_B']],

    reboot: false,

    quickGuideVersion: 'V1',

    fwUpdate: !isIOS,
    minFwUpdatableVersion: 0x1001,
    fwUpdateSameFileLch: false,
    fwUpdateSlaveProcedure: 'manual',
    fwUpdateSleepOnCancel: 5000,
    fwUpdateMaxTimeIos: '90',
    updateMode: false,
  },
};

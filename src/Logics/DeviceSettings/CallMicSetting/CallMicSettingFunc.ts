import { operations } from '../../../Transports/CommandTransport';
import { asNumber, deviceSetting } from '../deviceSetting';
import { CallMicSettingState } from './CallMicSettingState';
import { CallMicSettingUtils } from './CallMicSettingUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: CallMicSetting',
  cell: CallMicSettingState,
  isSupport: CallMicSettingUtils.supportsFeature,
  read: operations.getCallPreset,
  write: operations.setCallPreset,
  ...asNumber,
  describe: String,
});

export const CallMicSettingFunc = { init, query, mutate, getRefCallMicSetting: getRef };

import { asNumber, deviceSetting } from '../deviceSetting';
import { CallMicSettingState } from './CallMicSettingState';
import { CallMicSettingUtils } from './CallMicSettingUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: CallMicSetting',
  cell: CallMicSettingState,
  isSupport: CallMicSettingUtils.supportsFeature,
  read: 'getCallPreset',
  write: 'setCallPreset',
  ...asNumber,
  describe: String,
});

export const CallMicSettingFunc = { init, query, mutate, getRefCallMicSetting: getRef };

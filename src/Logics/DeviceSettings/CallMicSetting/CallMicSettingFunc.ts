import { getDefaultStore } from 'jotai';
import type { CallMicSetting } from '../../../Models/DeviceSettingTypes';
import { logDebug } from '../../../Utils/log';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { CallMicSettingState } from './CallMicSettingState';
import { CallMicSettingUtils } from './CallMicSettingUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(CallMicSettingState);
  logDebug('init: CallMicSetting');
}

const query = () =>
  readSetting('getCallPreset', CallMicSettingUtils.supportsFeature, (setting) => {
    setAsTold(CallMicSettingState, setting);
    return `getCallPreset: ${setting}`;
  });

const mutate = (setting: CallMicSetting) =>
  changeSetting('setCallPreset', CallMicSettingUtils.supportsFeature, [setting], {
    set: () => tentatively(CallMicSettingState, setting),
    reread: query,
    line: `setCallPreset: ${setting}`,
  });

export const CallMicSettingFunc = {
  init,
  query,
  mutate,
  getRefCallMicSetting: () => store.get(CallMicSettingState),
};

import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { AutoPowerOffOnDisconnectState } from './AutoPowerOffOnDisconnectState';
import { AutoPowerOffOnDisconnectUtils } from './AutoPowerOffOnDisconnectUtils';

const store = getDefaultStore();
const { isSupport } = AutoPowerOffOnDisconnectUtils;

function init(): void {
  resetCell(AutoPowerOffOnDisconnectState);
  logDebug('init: AutoPowerOffOnDisconnectState');
}

const query = () =>
  readSetting('getAutoPowerOffTimer', isSupport, (state) => {
    setAsTold(AutoPowerOffOnDisconnectState, state !== 0);
    return `getAutoPowerOffTimer: isOn=${state !== 0}`;
  });

const mutate = (isOn: boolean) =>
  changeSetting('setAutoPowerOffTimer', isSupport, [Number(isOn)], {
    set: () => tentatively(AutoPowerOffOnDisconnectState, isOn),
    reread: query,
    line: `setAutoPowerOffTimer: isOn=${isOn}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setAutoPowerOff, isOn),
  });

export const AutoPowerOffOnDisconnectFunc = {
  init,
  query,
  mutate,
  getRefAutoPowerOffOnDisconnect: () => store.get(AutoPowerOffOnDisconnectState),
};

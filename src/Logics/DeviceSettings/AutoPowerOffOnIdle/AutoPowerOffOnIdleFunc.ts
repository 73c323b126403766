import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { AutoPowerOffOnIdleState } from './AutoPowerOffOnIdleState';
import { AutoPowerOffOnIdleUtils } from './AutoPowerOffOnIdleUtils';

const store = getDefaultStore();
const { isSupport } = AutoPowerOffOnIdleUtils;

function init(): void {
  resetCell(AutoPowerOffOnIdleState);
  logDebug('init: AutoPowerOffOnIdle');
}

const query = () =>
  readSetting('getAutoPowerOffOnIdle', isSupport, ([enabled, timeoutMin]) => {
    setAsTold(AutoPowerOffOnIdleState, { isEnabled: enabled !== 0, timeoutMin });
    return `getAutoPowerOffOnIdle: isEnabled=${enabled !== 0} timeoutMin=${timeoutMin}`;
  });

/** Switch and time travel together: pass the present value of the one that stays. */
const mutate = (isEnabled: boolean, timeoutMin: number) =>
  changeSetting('setAutoPowerOffOnIdle', isSupport, [Number(isEnabled), timeoutMin], {
    set: () => tentatively(AutoPowerOffOnIdleState, { isEnabled, timeoutMin }),
    reread: query,
    line: `setAutoPowerOffOnIdle: isEnabled=${isEnabled} timeoutMin=${timeoutMin}`,
    report: () =>
      setAnalyticsLogEvent(analyticsEventType.setAutoPowerOffOnIdle, {
        isEnabled,
        timeout: timeoutMin,
      }),
  });

export const AutoPowerOffOnIdleFunc = {
  init,
  query,
  mutate,
  getRefAutoPowerOffOnIdle: () => store.get(AutoPowerOffOnIdleState),
};

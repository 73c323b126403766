import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { deviceSetting } from '../deviceSetting';
import { AutoPowerOffOnIdleState } from './AutoPowerOffOnIdleState';
import { AutoPowerOffOnIdleUtils } from './AutoPowerOffOnIdleUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: AutoPowerOffOnIdle',
  cell: AutoPowerOffOnIdleState,
  isSupport: AutoPowerOffOnIdleUtils.isSupport,
  read: operations.getAutoPowerOffOnIdle,
  write: operations.setAutoPowerOffOnIdle,
  fromDevice: ([enabled, timeoutMin]) => ({ isEnabled: enabled !== 0, timeoutMin }),
  toDevice: ({ isEnabled, timeoutMin = 0 }) => [Number(isEnabled), timeoutMin],
  describe: ({ isEnabled, timeoutMin }) => `isEnabled=${isEnabled} timeoutMin=${timeoutMin}`,
  report: ({ isEnabled, timeoutMin: timeout = 0 }) =>
    setAnalyticsLogEvent('setAutoPowerOffOnIdle', { isEnabled, timeout }),
});

export const AutoPowerOffOnIdleFunc = {
  init,
  query,
  /** Switch and time travel together: pass the present value of the one that stays. */
  mutate: (isEnabled: boolean, timeoutMin: number) => mutate({ isEnabled, timeoutMin }),
  getRefAutoPowerOffOnIdle: getRef,
};

import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asSwitch, deviceSetting } from '../deviceSetting';
import { AutoPowerOffOnDisconnectState } from './AutoPowerOffOnDisconnectState';
import { AutoPowerOffOnDisconnectUtils } from './AutoPowerOffOnDisconnectUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: AutoPowerOffOnDisconnectState',
  cell: AutoPowerOffOnDisconnectState,
  isSupport: AutoPowerOffOnDisconnectUtils.isSupport,
  read: operations.getAutoPowerOffTimer,
  write: operations.setAutoPowerOffTimer,
  ...asSwitch,
  describe: (isOn) => `isOn=${isOn}`,
  report: (isOn) => setAnalyticsLogEvent('setAutoPowerOff', isOn),
});

export const AutoPowerOffOnDisconnectFunc = {
  init,
  query,
  mutate,
  getRefAutoPowerOffOnDisconnect: getRef,
};

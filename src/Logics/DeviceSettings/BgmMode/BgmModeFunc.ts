import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asSwitch, deviceSetting } from '../deviceSetting';
import { BgmModeState } from './BgmModeState';
import { BgmModeUtils } from './BgmModeUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: BgmMode',
  cell: BgmModeState,
  isSupport: BgmModeUtils.isSupport,
  read: operations.getBgmMode,
  write: operations.setBgmMode,
  ...asSwitch,
  describe: (isOn) => `isOn=${isOn}`,
  report: (isOn) => setAnalyticsLogEvent('setBgmMode', isOn),
});

export const BgmModeFunc = { init, query, mutate, getRefBgmMode: getRef };

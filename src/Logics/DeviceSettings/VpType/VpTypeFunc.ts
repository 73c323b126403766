import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asNumber, deviceSetting } from '../deviceSetting';
import { VpTypeState } from './VpTypeState';
import { VpTypeUtils } from './VpTypeUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: VpTypeState',
  cell: VpTypeState,
  isSupport: VpTypeUtils.isSupport,
  read: operations.getVpType,
  write: operations.setVpType,
  ...asNumber,
  describe: (type) => `vpType=${type}`,
  report: (type) => setAnalyticsLogEvent('setGuideSound', type),
});

export const VpTypeFunc = { init, query, mutate, getRefVpType: getRef };

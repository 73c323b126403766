import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asNumber, deviceSetting } from '../deviceSetting';
import { MultiTouchIntervalState } from './MultiTouchIntervalState';
import { MultiTouchIntervalUtils } from './MultiTouchIntervalUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: MultiTouchIntervalState',
  cell: MultiTouchIntervalState,
  isSupport: MultiTouchIntervalUtils.isSupport,
  read: operations.getMultiTouchInterval,
  write: operations.setMultiTouchInterval,
  ...asNumber,
  describe: String,
  report: (intervalMs) => setAnalyticsLogEvent('setMultiTouchInterval', intervalMs),
});

export const MultiTouchIntervalFunc = { init, query, mutate, getRefMultiTouchInterval: getRef };

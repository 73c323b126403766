import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asNumber, deviceSetting } from '../deviceSetting';
import { BudsAttachSettingState } from './BudsAttachSettingState';
import { BudsAttachSettingUtils } from './BudsAttachSettingUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: BudsAttachSettingState',
  cell: BudsAttachSettingState,
  isSupport: BudsAttachSettingUtils.isSupport,
  read: operations.getBudsAttachSetting,
  write: operations.setBudsAttachSetting,
  ...asNumber,
  describe: String,
  report: (action) => setAnalyticsLogEvent('setClipLatch', action),
  service: ServiceType.BudsAttach,
});

export const BudsAttachSettingFunc = { init, query, mutate, getRefBudsAttachSetting: getRef };

import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { BudsInfoUtils } from '../../DeviceUtils/BudsInfoUtils';
import { asSwitch, deviceSetting } from '../deviceSetting';
import { supportingDevice } from '../settingAccess';
import { CallNoiseCancellingState } from './CallNoiseCancellingState';
import { CallNoiseCancellingUtils } from './CallNoiseCancellingUtils';

const { isSupport } = CallNoiseCancellingUtils;

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: CallNoiseCancellingState',
  cell: CallNoiseCancellingState,
  isSupport,
  read: operations.getCallNoiseCancelling,
  write: operations.setCallNoiseCancelling,
  ...asSwitch,
  describe: (isOn) => `isOn=${isOn}`,
  report: (isOn) => setAnalyticsLogEvent('setCallNoiseCancelling', isOn),
});

/** A change that is not even sent leaves the busy flag alone. */
async function mutateBusily(isOn: boolean): Promise<void> {
  const device = supportingDevice(operations.setCallNoiseCancelling, isSupport);
  if (!device) return;
  BudsInfoUtils.throwNoSecondaryErrorIfNeed(device, ServiceType.CallNoiseCancelling);
  await DeviceLoadingFunc.during(() => mutate(isOn));
}

export const CallNoiseCancellingFunc = {
  init,
  query,
  mutate: mutateBusily,
  getRefCallNoiseCancelling: getRef,
};

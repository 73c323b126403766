import { getDefaultStore } from 'jotai';
import { ServiceType } from '../../../Models/ServiceType';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { BudsInfoUtils } from '../../DeviceUtils/BudsInfoUtils';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting, supportingDevice } from '../settingAccess';
import { CallNoiseCancellingState } from './CallNoiseCancellingState';
import { CallNoiseCancellingUtils } from './CallNoiseCancellingUtils';

const store = getDefaultStore();
const { isSupport } = CallNoiseCancellingUtils;

function init(): void {
  resetCell(CallNoiseCancellingState);
  logDebug('init: CallNoiseCancellingState');
}

const query = () =>
  readSetting('getCallNoiseCancelling', isSupport, (state) => {
    setAsTold(CallNoiseCancellingState, state !== 0);
    return `getCallNoiseCancelling: isOn=${state !== 0}`;
  });

/** A change that is not even sent leaves the busy flag alone. */
async function mutate(isOn: boolean): Promise<void> {
  const device = supportingDevice('setCallNoiseCancelling', isSupport);
  if (!device) return;
  BudsInfoUtils.throwNoSecondaryErrorIfNeed(device, ServiceType.CallNoiseCancelling);
  await DeviceLoadingFunc.during(() =>
    changeSetting('setCallNoiseCancelling', isSupport, [Number(isOn)], {
      set: () => tentatively(CallNoiseCancellingState, isOn),
      reread: query,
      line: `setCallNoiseCancelling: isOn=${isOn}`,
      report: () => setAnalyticsLogEvent(analyticsEventType.setCallNoiseCancelling, isOn),
    }),
  );
}

export const CallNoiseCancellingFunc = {
  init,
  query,
  mutate,
  getRefCallNoiseCancelling: () => store.get(CallNoiseCancellingState),
};

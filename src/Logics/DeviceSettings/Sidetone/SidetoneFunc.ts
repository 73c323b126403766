import { getDefaultStore } from 'jotai';
import { phone } from '../../../Native/phone';
import { operations } from '../../../Transports/CommandTransport';
import { logDebug, logDebugError } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { isHeld } from '../../ConnectedDevice/ConnectedDevice';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { resetCell, setAsTold } from '../deviceCells';
import { followSlowDevice, readSetting, supportingDevice } from '../settingAccess';
import { SidetoneState } from './SidetoneState';
import { SidetoneUtils } from './SidetoneUtils';

const store = getDefaultStore();

/** A device that answers sooner spares the user the overlay. */
const BUSY_AFTER_MS = 500;

function init(): void {
  resetCell(SidetoneState);
  logDebug('init: SidetoneState');
}

const query = () =>
  readSetting(operations.getSidetoneSetting, SidetoneUtils.isSupport, ([state, gain]) => {
    setAsTold(SidetoneState, { state, gain });
    return `getSidetoneSetting: state=${state},gain=${gain}`;
  });

/** The cell changes only when the device has accepted. */
async function mutate(state: number, gain: number): Promise<void> {
  const device = supportingDevice(operations.setSidetoneSetting, SidetoneUtils.isSupport);
  if (!device) return;
  const { timers } = phone();
  const timer = timers.setTimeout(() => DeviceLoadingFunc.setIsLoading(true), BUSY_AFTER_MS);
  try {
    await device.transport.setSidetoneSetting?.(state, gain);
    if (isHeld(device)) setAsTold(SidetoneState, { state, gain });
  } catch (error) {
    logDebugError(error);
    const look = query();
    void followSlowDevice(device, query, look);
    await Promise.allSettled([look]);
    throw error;
  } finally {
    timers.clearTimeout(timer);
    DeviceLoadingFunc.setIsLoading(false);
  }
  setAnalyticsLogEvent(analyticsEventType.setSidetone, { state, gain });
  logDebug(`setSidetoneSetting: state=${state},gain=${gain}`);
}

export const SidetoneFunc = {
  init,
  query,
  mutate,
  getRefSidetoneState: () => store.get(SidetoneState).state,
  getRefSidetoneGain: () => store.get(SidetoneState).gain,
};

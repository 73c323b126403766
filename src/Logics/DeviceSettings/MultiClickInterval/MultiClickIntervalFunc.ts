import { NotImplementedError } from '../../../Models/errors';
import { operations } from '../../../Transports/CommandTransport';
import { logDebugError } from '../../../Utils/log';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { asNumber, deviceSetting } from '../deviceSetting';
import { MultiClickIntervalState } from './MultiClickIntervalState';
import { MultiClickIntervalUtils } from './MultiClickIntervalUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: MultiClickIntervalState',
  cell: MultiClickIntervalState,
  isSupport: MultiClickIntervalUtils.isSupport,
  read: operations.getMultiClickInterval,
  write: operations.setMultiClickInterval,
  ...asNumber,
  describe: String,
  report: (intervalMs) => setAnalyticsLogEvent('setMultiClickInterval', intervalMs),
});

/** A protocol that cannot write it counts as a device that refuses. */
function readAnewIfMissing(error: unknown): never {
  if (error instanceof NotImplementedError) {
    logDebugError(error);
    query().catch(logDebugError);
  }
  throw error;
}

export const MultiClickIntervalFunc = {
  init,
  query,
  mutate: (intervalMs: number) =>
    DeviceLoadingFunc.during(() => mutate(intervalMs).catch(readAnewIfMissing)),
  getRefMultiClickInterval: getRef,
};

import type { HeadlessTask } from '../../Native/facilities/AppLifecycle';
import { logDebug, logDebugError } from '../../Utils/log';
import { BackgroundConnectionFuncAndroid } from './BackgroundConnectionFuncAndroid';

/** Completes at once: what keeps the process alive from here on is the foreground service. */
export const ConnectionHeadlessTask: HeadlessTask = async (data) => {
  logDebug('!!!!!!!! ConnectionHeadlessTask Start !!!!!!', data);
  const address = data?.bdAddress ?? '';
  BackgroundConnectionFuncAndroid.executeBackgroundConnectionTask(address).catch(logDebugError);
};

import { operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { showLoading } from '../../Alerts/Alerts';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { ConnectionManagerFunc } from '../../ConnectionManager/ConnectionManagerFunc';
import { supportingDevice } from '../settingAccess';

const DISCONNECTION_MS = 10000;
/** Longer than the connection takes to look whether the device is still there. */
const SETTLE_MS = 2000;

const anyModel = () => true;

/** Sends the device into pairing mode, in which it drops its link. */
async function disconnectDevice(): Promise<void> {
  const device = supportingDevice(operations.enterBluetoothPairingMode, anyModel);
  if (!device) return;
  setAnalyticsLogEvent(analyticsEventType.disconnect);
  await device.transport.enterBluetoothPairingMode?.();
}

/** A device that starts anew need not answer, so a failed command goes no further. */
async function rebootDevice(): Promise<void> {
  await supportingDevice(operations.deviceReset, anyModel)
    ?.transport.deviceReset?.()
    .catch(logDebugError);
}

async function rebootAndWaitDisconnection(showsLoading = true): Promise<void> {
  await rebootDevice();
  ConnectionManagerFunc.pause();
  if (showsLoading) showLoading(true);
  try {
    await ConnectionManagerFunc.waitForDisconnection(DISCONNECTION_MS);
  } finally {
    ConnectionManagerFunc.resume();
    await sleep_promise(SETTLE_MS);
    if (showsLoading) showLoading(false);
  }
}

async function factoryResetDevice(): Promise<void> {
  const device = supportingDevice(operations.factoryReset, anyModel);
  if (!device) return;
  logDebug('start factoryReset');
  await device.transport.factoryReset?.();
}

/** Callers ask `SystemControlUtils` first whether the model allows it. */
export const SystemControlFunc = {
  disconnectDevice,
  rebootDevice,
  rebootAndWaitDisconnection,
  factoryResetDevice,
};

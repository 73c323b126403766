import { sleep_promise } from '../../Utils/BackgroundTimer';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionManager/ConnectionStatus/ConnectionStatusState';
import { isSupport } from './BackgroundConnectionUtils';
import { ConnectionNotification } from './ConnectionNotification';

/** A failure that ends sooner, such as with the device's audio link, is not worth a notice. */
const LASTS_MS = 1000;

/** Tells of a failed connection that nobody sees on a screen. */
export async function notifyConnectionFailure(): Promise<void> {
  await sleep_promise(LASTS_MS);
  if (ConnectionStatusFunc.getRefStatus() !== ConnectionStatus.CONNECTION_FAILURE) return;
  const model = ConnectionManagerFunc.getConnectionErrorInfo()?.targetDevice.modelInfo;
  if (model && isSupport(model)) {
    await ConnectionNotification.notifyConnectionFailure(model.modelName);
  }
}

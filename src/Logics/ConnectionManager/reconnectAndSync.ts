import { sleep_promise } from '../../Utils/BackgroundTimer';
import { getConnectedDevice, isHeld } from '../ConnectedDevice/ConnectedDevice';
import type { ReconnectOptions } from './ConnectionManagerFunc';
import { ConnectionStatusFunc } from './ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';
import { loseDevice } from './commonHooks';
import { syncDeviceSettings } from './SettingsSync/syncDeviceSettings';
import { connectWithRetry, disconnect, isConnected } from './transportConnection';

const PAUSE_AFTER_DISCONNECT_MS = 3000;
const PAIRING_MS = 15000;

/** Connects the held device anew, such as after its restart, and reads its settings again. */
export async function reconnectAndSync({
  connectTimeout,
  skipSync,
  noNeedIfConnected,
}: ReconnectOptions = {}): Promise<void> {
  const device = getConnectedDevice();
  if (!device) throw new Error('reconnect: connected device is null');
  // The pause for this work is over, and the link that is held now is being set up by the manager.
  if (ConnectionStatusFunc.getRefStatus() === ConnectionStatus.SYNCHRONIZING) {
    throw new Error('reconnect: a synchronisation is under way');
  }
  if (await isConnected(device)) {
    if (noNeedIfConnected) return;
    disconnect(device);
    await sleep_promise(PAUSE_AFTER_DISCONNECT_MS);
  }
  try {
    // Once it was given up, the device belongs to the next detection, whose link this would cut.
    await connectWithRetry(device, { windowMs: connectTimeout, keepTrying: () => isHeld(device) });
    if (!skipSync) await syncDeviceSettings(PAIRING_MS);
  } catch (error) {
    // The pause for this work has ended before it: nobody else would notice that the link is dead.
    const isShown = ConnectionStatusFunc.getRefStatus() === ConnectionStatus.SYNCHRONIZED;
    if (isShown && isHeld(device)) await loseDevice(device);
    throw error;
  }
}

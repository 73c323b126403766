import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { BootMode } from '../../Models/UpdateTypes';
import { logDebugError } from '../../Utils/log';

/** Asks again without an answer, since a device that has just restarted may miss the first question. */
export async function getBootMode({ transport }: NkDevice): Promise<number> {
  const ask = () => transport.getBootMode?.().catch(logDebugError);
  return (await ask()) ?? (await ask()) ?? BootMode.UNSPECIFIED;
}

/** The device restarts for it. A failure shows at the next read. */
export async function setBootMode(device: NkDevice, mode: BootMode): Promise<void> {
  // All GAIA v2 devices share one link: after this one has gone, the command would reach the next.
  if (!device.modelInfo.supportFeatures.updateMode || !isHeld(device)) return;
  await device.transport.setBootMode?.(mode).catch(logDebugError);
}

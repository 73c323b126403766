import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Models/NkDevice';
import { BootMode } from '../../Models/UpdateTypes';
import { logDebugError } from '../../Utils/log';

export const getBootMode = async ({ transport }: NkDevice): Promise<number> =>
  (await transport.getBootMode?.().catch(logDebugError)) ?? BootMode.UNSPECIFIED;

/** The device restarts for it. A failure shows at the next read. */
export async function setBootMode(device: NkDevice, mode: BootMode): Promise<void> {
  // All GAIA v2 devices share one link: after this one has gone, the command would reach the next.
  if (!device.modelInfo.supportFeatures.updateMode || !isHeld(device)) return;
  await device.transport.setBootMode?.(mode).catch(logDebugError);
}

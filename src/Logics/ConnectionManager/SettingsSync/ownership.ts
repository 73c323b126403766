/** Whether the device that answers is this phone's and this app's to use. */
import { ConnectionLimitError } from '../../../Models/errors';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug } from '../../../Utils/log';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { MultipointFunc } from '../../DeviceSettings/Multipoint/MultipointFunc';

/** The device counts this app too. One that does not tell the number counts as taken. */
export function rejectOtherApps(connections: number | undefined): void {
  logDebug(`app connections = ${connections}`);
  if (connections === 1) return;
  throw new ConnectionLimitError('Other app is already connected to the target product');
}

export async function rejectSecondAppIfNeed({ modelInfo, transport }: NkDevice): Promise<void> {
  if (modelInfo.rejectSecondaApp) rejectOtherApps(await transport.getNumberOfAppConnections?.());
}

/** A device that changes its codec, as for low latency, drops the audio link and forms it anew. */
const LINK_MAY_RETURN_MS = 3000;

async function returnsOwnLink(): Promise<boolean> {
  await sleep_promise(LINK_MAY_RETURN_MS);
  await MultipointFunc.queryPairedDeviceList();
  await MultipointFunc.queryAppBdAddress();
  return MultipointFunc.isBrEdrConnected();
}

/** A step that fails when the sources just read do not list this phone's audio link. */
export const requireOwnLink =
  (Failure: new (message: string) => Error) => async (): Promise<void> => {
    if ((await MultipointFunc.isBrEdrConnected()) || (await returnsOwnLink())) return;
    throw new Failure('syncData BR/EDR is not connected');
  };

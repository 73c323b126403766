import { deviceCell } from '../deviceCells';
import type { MultipointDevice } from '../Multipoint/MultipointDevice';

/** The sources that are bonded over LE Audio, in the device's order. */
export const LeaBondedDeviceListState = deviceCell<readonly MultipointDevice[]>([]);

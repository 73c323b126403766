import { deviceCell } from '../deviceCells';
import type { MultipointDevice } from './MultipointDevice';

/** The sources on classic Bluetooth, in the device's order. */
export const PairedDeviceListState = deviceCell<readonly MultipointDevice[]>([]);

export const MultipointIsEnabledState = deviceCell(false);

/** This phone's address as the device knows it; empty until it was found among the connected sources. */
export const AppBdAddressState = deviceCell('');

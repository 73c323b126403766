import { atom } from 'jotai';
import type { MultipointDevice } from './MultipointDevice';

/** The sources on classic Bluetooth, in the device's order. */
export const PairedDeviceListState = atom<readonly MultipointDevice[]>([]);

export const MultipointIsEnabledState = atom(false);

/** This phone's address as the device knows it; empty until it was found among the connected sources. */
export const AppBdAddressState = atom('');

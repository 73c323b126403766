import { atom, getDefaultStore } from 'jotai';
import type { NkDevice } from '../ConnectedDevice/NkDevice';

/** iOS: found devices that the user picks from. Android always knows which one it is. */
export const DiscoveredNkDeviceState = atom<NkDevice[]>([]);

const store = getDefaultStore();

export const DiscoveredNkDeviceFunc = {
  getRef: (): NkDevice[] => store.get(DiscoveredNkDeviceState),
  set: (devices: NkDevice[]): void => store.set(DiscoveredNkDeviceState, devices),
};

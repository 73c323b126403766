import { atom } from 'jotai';
import type { NkDevice } from '../../Models/NkDevice';

/** iOS: found devices that the user picks from. Android always knows which one it is. */
export const DiscoveredNkDeviceState = atom<NkDevice[]>([]);

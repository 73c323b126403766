import { useAtomValue } from 'jotai';
import { DiscoveredNkDeviceState } from '../../Logics/ConnectionManager/DiscoveredNkDeviceState';

/** iOS: the devices nearby among which the user picks. */
export const useDiscoveredNkDevice = () => useAtomValue(DiscoveredNkDeviceState);

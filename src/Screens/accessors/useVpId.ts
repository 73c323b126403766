import { useAtomValue } from 'jotai';
import { VpIdState } from '../../Logics/DeviceSettings/VpId/VpIdState';

export const useVpId = () => useAtomValue(VpIdState);

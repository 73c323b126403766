import { useAtomValue } from 'jotai';
import { SidetoneState } from '../../Logics/DeviceSettings/Sidetone/SidetoneState';

export const useSidetone = () => useAtomValue(SidetoneState);

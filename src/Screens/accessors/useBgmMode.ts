import { useAtomValue } from 'jotai';
import { BgmModeState } from '../../Logics/DeviceSettings/BgmMode/BgmModeState';

export const useBgmMode = () => useAtomValue(BgmModeState);

import { useAtomValue } from 'jotai';
import { MultiClickIntervalState } from '../../Logics/DeviceSettings/MultiClickInterval/MultiClickIntervalState';

export const useMultiClickInterval = () => useAtomValue(MultiClickIntervalState);

import { useAtomValue } from 'jotai';
import {
  MisplaceAlertOptionsState,
  MisplaceAlertState,
} from '../../Logics/MisplaceAlert/MisplaceAlertState';

export const useMisplaceAlertState = () => useAtomValue(MisplaceAlertState);
export const useMisplaceAlertOptions = () => useAtomValue(MisplaceAlertOptionsState);

import { useAtomValue } from 'jotai';
import {
  CancelableNcPersonalizedState,
  DidNcPersonalizedState,
} from '../../Logics/DeviceSettings/NcPersonalize/NcPersonalizeState';

export const useDidNcPersonalized = () => useAtomValue(DidNcPersonalizedState);
export const useCancelableNcPersonalized = () => useAtomValue(CancelableNcPersonalizedState);

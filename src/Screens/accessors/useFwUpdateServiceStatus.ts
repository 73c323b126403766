import { useAtomValue } from 'jotai';
import { FwUpdateServiceStatusState } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';

export const useFwUpdateServiceStatus = () => useAtomValue(FwUpdateServiceStatusState);

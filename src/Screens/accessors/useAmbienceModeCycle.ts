import { useAtomValue } from 'jotai';
import { AmbienceModeCycleState } from '../../Logics/DeviceSettings/AmbienceModeCycle/AmbienceModeCycleState';

export const useAmbienceModeCycle = () => useAtomValue(AmbienceModeCycleState);

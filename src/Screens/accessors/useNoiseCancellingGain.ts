import { useAtomValue } from 'jotai';
import { NoiseCancellingGainState } from '../../Logics/DeviceSettings/NoiseCancellingGain/NoiseCancellingGainState';

export const useNoiseCancellingGain = () => useAtomValue(NoiseCancellingGainState);

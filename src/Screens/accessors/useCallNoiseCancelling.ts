import { useAtomValue } from 'jotai';
import { CallNoiseCancellingState } from '../../Logics/DeviceSettings/CallNoiseCancelling/CallNoiseCancellingState';

export const useCallNoiseCancelling = () => useAtomValue(CallNoiseCancellingState);

import { useAtomValue } from 'jotai';
import { CallState } from '../../Logics/DeviceSettings/CallState/CallState';

export const useCallState = () => useAtomValue(CallState);

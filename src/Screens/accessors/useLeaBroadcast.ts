import { useAtomValue } from 'jotai';
import { LeaBroadcastState } from '../../Logics/DeviceSettings/LeAudioBroadcast/LeAudioBroadcastState';

export const useLeaBroadcastState = () => useAtomValue(LeaBroadcastState);

import { useAtomValue } from 'jotai';
import { LeaModeState } from '../../Logics/DeviceSettings/LeAudio/LeAudioState';

export const useLeaMode = () => useAtomValue(LeaModeState);

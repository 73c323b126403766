import { useAtomValue } from 'jotai';
import { CodecModeState } from '../../Logics/DeviceSettings/CodecMode/CodecModeState';

export const useCodecMode = () => useAtomValue(CodecModeState);

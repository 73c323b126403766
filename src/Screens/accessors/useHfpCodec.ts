import { useAtomValue } from 'jotai';
import { HfpCodecState } from '../../Logics/DeviceSettings/HfpCodec/HfpCodecState';

export const useHfpCodec = () => useAtomValue(HfpCodecState);

import { useAtomValue } from 'jotai';
import { StreamingCodecState } from '../../Logics/DeviceSettings/StreamingCodec/StreamingCodecState';

export const useStreamingCodec = (): number => useAtomValue(StreamingCodecState);

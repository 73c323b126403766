import { atom } from 'jotai';
import { StreamingCodecType } from '../../../Models/DeviceSettingTypes';

/** The codec that the music arrives in at this moment. */
export const StreamingCodecState = atom<number>(StreamingCodecType.None);

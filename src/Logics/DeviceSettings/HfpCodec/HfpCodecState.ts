import { atom } from 'jotai';
import { HfpCodec } from '../../../Models/DeviceSettingTypes';

/** The codec of the call link; read only while a call is shown. */
export const HfpCodecState = atom<number>(HfpCodec.NONE);

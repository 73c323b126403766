import { HfpCodec } from '../../../Models/DeviceSettingTypes';
import { deviceCell } from '../deviceCells';

/** The codec of the call link; read only while a call is shown. */
export const HfpCodecState = deviceCell<number>(HfpCodec.NONE);

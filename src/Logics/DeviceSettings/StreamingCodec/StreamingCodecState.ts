import { StreamingCodecType } from '../../../Models/DeviceSettingTypes';
import { deviceCell } from '../deviceCells';

/** The codec that the music arrives in at this moment. */
export const StreamingCodecState = deviceCell<number>(StreamingCodecType.None);

import { CodecModeType } from '../../../Models/SoundTypes';
import { deviceCell } from '../deviceCells';

export const CodecModeState = deviceCell<number>(CodecModeType.AUTO);

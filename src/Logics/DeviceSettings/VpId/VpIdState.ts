import { deviceCell } from '../deviceCells';

/** The voice prompts on the device: four hexadecimal digits, empty until read. */
export const VpIdState = deviceCell('');

import { deviceCell } from '../deviceCells';

/** The sensitivity counts from 1; 0 until read. */
export const TouchSensitivityState = deviceCell({ isEnabled: false, sensitivity: 0 });

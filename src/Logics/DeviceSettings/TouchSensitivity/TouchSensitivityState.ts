import { atom } from 'jotai';

/** The sensitivity counts from 1; 0 until read. */
export const TouchSensitivityState = atom({ isEnabled: false, sensitivity: 0 });

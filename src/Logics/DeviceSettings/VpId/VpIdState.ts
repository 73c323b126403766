import { atom } from 'jotai';

/** The voice prompts on the device: four hexadecimal digits, empty until read. */
export const VpIdState = atom('');

import { atom } from 'jotai';

/** Without what devices put in front of it. */
export const DeviceNameState = atom('');

import { atom } from 'jotai';

/** A device setting is being applied: the focused screen shows the loading overlay. */
export const DeviceLoadingState = atom(false);

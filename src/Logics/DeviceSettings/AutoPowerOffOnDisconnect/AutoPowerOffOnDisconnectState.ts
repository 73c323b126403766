import { atom } from 'jotai';

/** The device powers off by itself once it has lost its source. */
export const AutoPowerOffOnDisconnectState = atom(false);

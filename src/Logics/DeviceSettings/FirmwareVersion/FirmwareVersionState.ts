import { atom } from 'jotai';

/** 16-bit numbers; 0 until they have been read. */
export const FirmwareVersionState = atom({ primaryVersion: 0, secondaryVersion: 0 });

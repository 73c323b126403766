import { atom } from 'jotai';

/** The low byte is the language; the high byte is 1 when all notifications are spoken. */
export const VpLanguageState = atom(0);

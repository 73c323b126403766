import { atom } from 'jotai';

export const MultipointIsEnabledState = atom(false);

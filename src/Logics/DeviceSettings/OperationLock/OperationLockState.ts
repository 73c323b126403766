import { atom } from 'jotai';

export const OperationLockState = atom(false);

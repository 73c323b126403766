import { atom } from 'jotai';

/** The device holds a personalization. */
export const DidNcPersonalizedState = atom(false);
/** The running personalization has come so far that it may be cancelled. */
export const CancelableNcPersonalizedState = atom(false);

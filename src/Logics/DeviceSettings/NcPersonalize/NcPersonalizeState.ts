import { atom } from 'jotai';
import { deviceCell } from '../deviceCells';

/** The device holds a personalization. */
export const DidNcPersonalizedState = deviceCell(false);
/** The running personalization has come so far that it may be cancelled. */
export const CancelableNcPersonalizedState = atom(false);

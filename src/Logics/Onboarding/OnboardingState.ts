import { atom } from 'jotai';

/** Names of the onboarding items whose setting the user has still to make. */
export const ShouldSetListState = atom<readonly string[]>([]);

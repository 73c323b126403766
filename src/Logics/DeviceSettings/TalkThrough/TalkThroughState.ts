import { atom } from 'jotai';

export const TalkThroughIsOnState = atom(false);
export const TalkThroughStreamingLevelState = atom(0);
export const TalkThroughEqIndexState = atom(0);

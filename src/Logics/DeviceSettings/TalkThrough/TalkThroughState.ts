import { atom } from 'jotai';

export const TalkThroughIsOnState = atom(false);
/** The music meanwhile: muted 0, low 1, medium 2. */
export const TalkThroughStreamingLevelState = atom(0);
/** Natural 1, strong 2; 0 until read. */
export const TalkThroughEqIndexState = atom(0);

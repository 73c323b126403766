import { atom } from 'jotai';

/** The device suppresses noise on its call microphone. */
export const CallNoiseCancellingState = atom(false);

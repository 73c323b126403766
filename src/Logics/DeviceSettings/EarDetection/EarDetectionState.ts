import { atom } from 'jotai';

export const EarDetectionModeState = atom(false);
/** The music pauses and resumes with wearing. */
export const EarDetectionAutoPlayPauseState = atom(false);
/** The device powers off when it is not worn. */
export const EarDetectionPowerOffState = atom(false);

// No model offers these yet: they keep their first values.
export const EarDetectionStatusState = atom({ left: false, right: false });
export const EarDetectionSensitivityState = atom(0);
export const EarDetectionOperationLockState = atom(false);
export const EarDetectionHsMuteState = atom(false);

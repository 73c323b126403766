import { atom } from 'jotai';

export const EarDetectionModeState = atom(false);
/** The music pauses and resumes with wearing. */
export const EarDetectionAutoPlayPauseState = atom(false);
/** The device powers off when it is not worn. */
export const EarDetectionPowerOffState = atom(false);

/** @kept No model offers it yet. */
export const EarDetectionStatusState = atom({ left: false, right: false });
/** @kept No model offers it yet. */
export const EarDetectionSensitivityState = atom(0);
/** @kept No model offers it yet. */
export const EarDetectionOperationLockState = atom(false);
/** @kept No model offers it yet. */
export const EarDetectionHsMuteState = atom(false);

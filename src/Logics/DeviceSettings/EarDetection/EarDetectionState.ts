import { deviceCell } from '../deviceCells';

export const EarDetectionModeState = deviceCell(false);
/** The music pauses and resumes with wearing. */
export const EarDetectionAutoPlayPauseState = deviceCell(false);
/** The device powers off when it is not worn. */
export const EarDetectionPowerOffState = deviceCell(false);

/** @kept No model offers it yet. */
export const EarDetectionStatusState = deviceCell({ left: false, right: false });
/** @kept No model offers it yet. */
export const EarDetectionSensitivityState = deviceCell(0);
/** @kept No model offers it yet. */
export const EarDetectionOperationLockState = deviceCell(false);
/** @kept No model offers it yet. */
export const EarDetectionHsMuteState = deviceCell(false);

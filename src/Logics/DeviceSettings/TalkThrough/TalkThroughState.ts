import { deviceCell } from '../deviceCells';

export const TalkThroughIsOnState = deviceCell(false);
/** The music meanwhile: muted 0, low 1, medium 2. */
export const TalkThroughStreamingLevelState = deviceCell(0);
/** Natural 1, strong 2; 0 until read. */
export const TalkThroughEqIndexState = deviceCell(0);

import { deviceCell } from '../deviceCells';

/** The device suppresses noise on its call microphone. */
export const CallNoiseCancellingState = deviceCell(false);

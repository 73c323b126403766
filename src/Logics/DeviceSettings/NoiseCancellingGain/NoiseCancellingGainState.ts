import { deviceCell } from '../deviceCells';

export const NoiseCancellingGainState = deviceCell({ rchGain: 0, lchGain: 0 });

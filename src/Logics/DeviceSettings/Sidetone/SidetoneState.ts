import { deviceCell } from '../deviceCells';

export const SidetoneState = deviceCell({ state: 0, gain: 0 });

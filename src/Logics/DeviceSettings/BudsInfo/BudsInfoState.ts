import { deviceCell } from '../deviceCells';

export const BudsInfoState = deviceCell<{ primaryBud: 'L' | 'R'; isSecondaryConnected: boolean }>({
  primaryBud: 'R',
  isSecondaryConnected: false,
});

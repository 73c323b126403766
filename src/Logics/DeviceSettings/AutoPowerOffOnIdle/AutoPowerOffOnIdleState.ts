import { deviceCell } from '../deviceCells';

/** Minutes; some devices tell no time. */
export const AutoPowerOffOnIdleState = deviceCell<{ isEnabled: boolean; timeoutMin?: number }>({
  isEnabled: false,
  timeoutMin: 0,
});

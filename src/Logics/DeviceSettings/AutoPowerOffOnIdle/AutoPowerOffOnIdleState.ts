import { atom } from 'jotai';

/** Minutes; some devices tell no time. */
export const AutoPowerOffOnIdleState = atom<{ isEnabled: boolean; timeoutMin?: number }>({
  isEnabled: false,
  timeoutMin: 0,
});

import { getDefaultStore } from 'jotai';
import { DeviceLoadingState } from './DeviceLoadingState';

const store = getDefaultStore();

/** The flag does not count: of two operations that overlap, the first to finish clears it for both. */
export const DeviceLoadingFunc = {
  getIsLoading: () => store.get(DeviceLoadingState),
  setIsLoading: (isLoading: boolean) => store.set(DeviceLoadingState, isLoading),

  /** Holds the flag until the work has ended, whichever way. */
  async during(work: () => Promise<void>): Promise<void> {
    store.set(DeviceLoadingState, true);
    try {
      await work();
    } finally {
      store.set(DeviceLoadingState, false);
    }
  },
};

import { getDefaultStore } from 'jotai';
import { DeviceLoadingState } from './DeviceLoadingState';

const store = getDefaultStore();

/** The flag does not count: of two operations that overlap, the first to finish clears it for both. */
export const DeviceLoadingFunc = {
  getIsLoading: () => store.get(DeviceLoadingState),
  setIsLoading: (isLoading: boolean) => store.set(DeviceLoadingState, isLoading),
};

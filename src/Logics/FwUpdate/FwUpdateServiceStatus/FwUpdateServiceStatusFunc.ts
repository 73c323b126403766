import { getDefaultStore } from 'jotai';
import { FwUpdateServiceStatus, FwUpdateServiceStatusState } from './FwUpdateServiceStatusState';

const store = getDefaultStore();

const set = (status: FwUpdateServiceStatus) => store.set(FwUpdateServiceStatusState, status);

export const FwUpdateServiceStatusFunc = {
  init: () => set(FwUpdateServiceStatus.IDLE),
  getRef: () => store.get(FwUpdateServiceStatusState),
  set,
  /** Returns the function that ends the subscription. */
  setOnStatusChanged: (callback: () => void) => store.sub(FwUpdateServiceStatusState, callback),
};

import { getDefaultStore } from 'jotai';
import { logDebug } from '../../Utils/log';
import { type AppStatus, AppStatusState } from './AppStatusState';

const store = getDefaultStore();

const getRefStatus = () => store.get(AppStatusState);

const setStatus = (status: AppStatus) => store.set(AppStatusState, status);

/** Returns the function that ends the subscription. */
const setOnAppStatusChanged = (callback: (status: AppStatus) => void) =>
  store.sub(AppStatusState, () => callback(getRefStatus()));

setOnAppStatusChanged((status) => logDebug(`onAppStatusChanged: ${status}`));

export const AppStatusFunc = { getRefStatus, setStatus, setOnAppStatusChanged };

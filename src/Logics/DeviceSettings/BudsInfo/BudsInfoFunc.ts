import { getDefaultStore } from 'jotai';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { resetCell, setAsTold } from '../deviceCells';
import { BudsInfoState } from './BudsInfoState';
import { onHandOver, onSecondaryConnected, onSecondaryGone } from './budsChanges';
import { queryPrimaryBud, querySecondaryState } from './budsQueries';

const store = getDefaultStore();

const getRefIsSecondaryConnected = () => store.get(BudsInfoState).isSecondaryConnected;

function onSecondaryStateChanged(state: number): void {
  const isSecondaryConnected = state !== 0;
  if (!getConnectedDevice()?.modelInfo.isTw) return;
  if (!setAsTold(BudsInfoState, (buds) => ({ ...buds, isSecondaryConnected }))) return;
  logDebug(`onSecondaryStateChanged: ${state}`);
  if (isSecondaryConnected) onSecondaryConnected().catch(logDebugError);
  else onSecondaryGone();
}

function init(): void {
  const device = getConnectedDevice();
  if (!device) return;
  const { primaryChannelAdv: primaryBud = 'R', transport } = device;
  resetCell(BudsInfoState, { primaryBud, isSecondaryConnected: false });
  transport.setOnSecondaryStateChanged?.(onSecondaryStateChanged);
  transport.setOnHandOver?.(onHandOver);
  logDebug('init: BudsInfo');
}

export const BudsInfoFunc = {
  init,
  queryPrimaryBud,
  querySecondaryState,
  getRefPrimaryBud: () => store.get(BudsInfoState).primaryBud,
  getRefIsSecondaryConnected,
  /** Returns the function that ends the subscription. */
  setOnBudsInfoChanged: (listener: () => void) => store.sub(BudsInfoState, () => listener()),
};

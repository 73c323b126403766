import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { readSetting, updateCell } from '../settingAccess';
import { BudsInfoState } from './BudsInfoState';

const store = getDefaultStore();

const getRefIsSecondaryConnected = () => store.get(BudsInfoState).isSecondaryConnected;

function onSecondaryStateChanged(state: number): void {
  const isSecondaryConnected = state !== 0;
  if (!getConnectedDevice()?.modelInfo.isTw) return;
  if (isSecondaryConnected === getRefIsSecondaryConnected()) return;
  updateCell(BudsInfoState, { isSecondaryConnected });
  logDebug(`onSecondaryStateChanged: ${state}`);
}

function init(): void {
  const device = getConnectedDevice();
  if (!device) return;
  const { primaryChannelAdv: primaryBud = 'R', transport } = device;
  store.set(BudsInfoState, { primaryBud, isSecondaryConnected: false });
  transport.setOnSecondaryStateChanged?.(onSecondaryStateChanged);
  logDebug('init: BudsInfo');
}

const queryPrimaryBud = () =>
  readSetting(
    'getLrInfo',
    ({ modelInfo }) => modelInfo.isTw && !!modelInfo.twMirroring,
    (side) => {
      updateCell(BudsInfoState, { primaryBud: side ? 'L' : 'R' });
      return `getPrimaryBud: ${side}`;
    },
  );

async function querySecondaryState(): Promise<void> {
  if (getConnectedDevice()?.modelInfo.isTw === false) {
    // Never refused a setting that needs both buds.
    store.set(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
    return;
  }
  await readSetting(
    'getSecondaryState',
    offers((features) => features.secondaryState),
    (state) => {
      updateCell(BudsInfoState, { isSecondaryConnected: state !== 0 });
      return `getSecondaryState: ${state}`;
    },
  );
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

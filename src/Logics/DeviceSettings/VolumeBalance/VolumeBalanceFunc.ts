import { getDefaultStore } from 'jotai';
import { ServiceType } from '../../../Models/ServiceType';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { pacedWrites } from '../pacedWrites';
import { changeSetting, readSetting } from '../settingAccess';
import { VolumeBalanceState } from './VolumeBalanceState';
import { VolumeBalanceUtils } from './VolumeBalanceUtils';

const store = getDefaultStore();

const LIMIT = 100;
const USUAL_PAUSE_MS = 100;

const query = () =>
  readSetting('getVolumeBalance', VolumeBalanceUtils.isSupport, (balance) => {
    setAsTold(VolumeBalanceState, balance);
    return `getVolumeBalance: volumebalance=${balance}`;
  });

const writes = pacedWrites<number>({
  name: 'setVolumeBalance',
  pauseMs: () =>
    getConnectedDevice()?.modelInfo.supportFeatures.volumeBalanceBlockTime ?? USUAL_PAUSE_MS,
  goesOnAfterFailure: true,
  show: (balance) => tentatively(VolumeBalanceState, balance),
  write: (balance) =>
    changeSetting('setVolumeBalance', VolumeBalanceUtils.isSupport, [balance], {
      set: () => tentatively(VolumeBalanceState, balance),
      reread: query,
      line: `setVolumeBalance: volumebalance=${balance}`,
      service: ServiceType.VolumeBalance,
    }),
});

function init(): void {
  resetCell(VolumeBalanceState);
  writes.reset();
  logDebug('init: VolumeBalanceState');
}

async function mutate(balance: number): Promise<void> {
  if (!VolumeBalanceUtils.isSupport(getConnectedDevice())) return;
  await writes.request(Math.max(-LIMIT, Math.min(LIMIT, balance)));
}

export const VolumeBalanceFunc = {
  init,
  query,
  mutate,
  getRefVolumeBalance: () => store.get(VolumeBalanceState),
};

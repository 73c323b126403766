import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { tentatively } from '../deviceCells';
import { asNumber, deviceSetting } from '../deviceSetting';
import { pacedWrites } from '../pacedWrites';
import { VolumeBalanceState } from './VolumeBalanceState';
import { VolumeBalanceUtils } from './VolumeBalanceUtils';

const LIMIT = 100;
const USUAL_PAUSE_MS = 100;

const setting = deviceSetting({
  ...asNumber,
  initLine: 'init: VolumeBalanceState',
  cell: VolumeBalanceState,
  isSupport: VolumeBalanceUtils.isSupport,
  read: operations.getVolumeBalance,
  write: operations.setVolumeBalance,
  describe: (balance) => `volumebalance=${balance}`,
  service: ServiceType.VolumeBalance,
});

const writes = pacedWrites<number>({
  name: 'setVolumeBalance',
  pauseMs: () =>
    getConnectedDevice()?.modelInfo.supportFeatures.volumeBalanceBlockTime ?? USUAL_PAUSE_MS,
  goesOnAfterFailure: true,
  show: (balance) => tentatively(VolumeBalanceState, balance),
  write: setting.mutate,
});

function init(): void {
  setting.init();
  writes.reset();
}

async function mutate(balance: number): Promise<void> {
  if (!VolumeBalanceUtils.isSupport(getConnectedDevice())) return;
  await writes.request(Math.max(-LIMIT, Math.min(LIMIT, balance)));
}

export const VolumeBalanceFunc = {
  init,
  query: setting.query,
  mutate,
  getRefVolumeBalance: setting.getRef,
};

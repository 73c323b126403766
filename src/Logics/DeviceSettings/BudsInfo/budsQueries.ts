import { getDefaultStore } from 'jotai';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { readSetting, updateCell } from '../settingAccess';
import { BudsInfoState } from './BudsInfoState';

export const queryPrimaryBud = () =>
  readSetting(
    'getLrInfo',
    ({ modelInfo }) => modelInfo.isTw && !!modelInfo.twMirroring,
    (side) => {
      updateCell(BudsInfoState, { primaryBud: side ? 'L' : 'R' });
      return `getPrimaryBud: ${side}`;
    },
  );

export async function querySecondaryState(): Promise<void> {
  if (getConnectedDevice()?.modelInfo.isTw === false) {
    // Never refused a setting that needs both buds.
    getDefaultStore().set(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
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

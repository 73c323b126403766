import { operations } from '../../../Transports/CommandTransport';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { BudsInfoState } from './BudsInfoState';

export const queryPrimaryBud = () =>
  readSetting(
    operations.getLrInfo,
    ({ modelInfo }) => modelInfo.isTw && !!modelInfo.twMirroring,
    (side) => {
      const primaryBud = side ? ('L' as const) : ('R' as const);
      setAsTold(BudsInfoState, (buds) => ({ ...buds, primaryBud }));
      return `getPrimaryBud: ${side}`;
    },
  );

export async function querySecondaryState(): Promise<void> {
  if (getConnectedDevice()?.modelInfo.isTw === false) {
    // Never refused a setting that needs both buds.
    setAsTold(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
    return;
  }
  await readSetting(
    operations.getSecondaryState,
    offers((features) => features.secondaryState),
    (state) => {
      setAsTold(BudsInfoState, (buds) => ({ ...buds, isSecondaryConnected: state !== 0 }));
      return `getSecondaryState: ${state}`;
    },
  );
}

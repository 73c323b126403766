import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { int2Hex } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { BudsInfoState } from '../BudsInfo/BudsInfoState';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { FirmwareVersionState } from './FirmwareVersionState';

const store = getDefaultStore();

const getRefPrimary = () => store.get(FirmwareVersionState).primaryVersion;
const getRefSecondary = () => store.get(FirmwareVersionState).secondaryVersion;
const versionOf = (side: 'L' | 'R') =>
  store.get(BudsInfoState).primaryBud === side ? getRefPrimary() : getRefSecondary();

function init(): void {
  resetCell(FirmwareVersionState);
  logDebug('init: FirmwareVersion');
}

/** Every model has a version, and many capabilities hang on it. */
const queryPrimary = (timeoutMs?: number) =>
  readSetting(
    operations.getApplicationVersion,
    () => true,
    (primaryVersion) => {
      setAsTold(FirmwareVersionState, (versions) => ({ ...versions, primaryVersion }));
      return `getPrimaryFwVersion: ${int2Hex(primaryVersion, false)}`;
    },
    timeoutMs,
  );

async function querySecondary(): Promise<void> {
  const model = getConnectedDevice()?.modelInfo;
  if (!model?.isTw || !model.supportFeatures.getSlaveVersion) return;
  if (!store.get(BudsInfoState).isSecondaryConnected) return;
  if (model.twMirroring) {
    setAsTold(FirmwareVersionState, ({ primaryVersion }) => ({
      primaryVersion,
      secondaryVersion: primaryVersion,
    }));
    return;
  }
  await readSetting(
    operations.getSecondaryFirmwareVersion,
    () => true,
    (secondaryVersion) => {
      setAsTold(FirmwareVersionState, (versions) => ({ ...versions, secondaryVersion }));
      return `getSecondaryFwVersion: ${int2Hex(secondaryVersion, false)}`;
    },
  );
}

export const FirmwareVersionFunc = {
  init,
  queryPrimary,
  querySecondary,
  getRefPrimary,
  getRefSecondary,
  getRefRch: () => versionOf('R'),
  getRefLch: () => versionOf('L'),
};

import { EQ_ORIGINAL_BANK_PARAM } from '../../../Models/Equalizer';
import { NotImplementedError } from '../../../Models/errors';
import { operations } from '../../../Transports/CommandTransport';
import { deepCopy, int2Hex } from '../../../Utils/Converters';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { EqAppParameterIdState, EqCurrentBankState, EqIsEnabledState } from './EqState';
import { EqUtils, isEqV1 } from './EqUtils';
import { defaultName, getRefCurrentBank, storeNickname, storeParams } from './eqCells';

/** A series of commands ends with its own device: the next one has other banks. */
export const isSame = (device: NkDevice) => (connected: NkDevice | null) =>
  connected?.transport === device.transport;

export const queryIsEnabled = (device: NkDevice) =>
  readSetting(operations.getEqState, isSame(device), (state) => {
    setAsTold(EqIsEnabledState, state !== 0);
    return `getEqState: ${state !== 0}`;
  });

export const queryBank = (device: NkDevice) =>
  readSetting(operations.getEqBank, isSame(device), (bank) => {
    setAsTold(EqCurrentBankState, bank);
    return `getEqBank: ${bank}`;
  });

export async function queryParams(device: NkDevice, bank = getRefCurrentBank()): Promise<void> {
  if (!device.transport.getEqParams) throw new NotImplementedError('getEqParams');
  if (EqUtils.supportsOnlyPresetEq(device)) {
    storeParams(bank, deepCopy(EQ_ORIGINAL_BANK_PARAM));
    return;
  }
  await readSetting(
    operations.getEqParams,
    isSame(device),
    (reply) => {
      storeParams(bank, reply.bandNum === 0 ? deepCopy(EQ_ORIGINAL_BANK_PARAM) : reply);
      return `getEqParams: bank=${bank} ${JSON.stringify(reply)}`;
    },
    bank,
  );
}

const nameOfUnnamed = (device: NkDevice, bank: number) =>
  isEqV1(device) ? (EqUtils.getEqV1BankInfo(bank)?.name ?? '') : defaultName();

export const queryNickname = (device: NkDevice, bank = getRefCurrentBank()) =>
  readSetting(
    operations.getEqNickName,
    isSame(device),
    (reply) => {
      const name = reply || nameOfUnnamed(device, bank);
      storeNickname(bank, name);
      return `getEqNickName: bank=${bank} ${name}`;
    },
    bank,
  );

export const queryAppParameterId = (device: NkDevice) =>
  readSetting(operations.getEqAppParameterId, isSame(device), (id) => {
    setAsTold(EqAppParameterIdState, id);
    return `getEqAppParameterId: ${int2Hex(id)}`;
  });

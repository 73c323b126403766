import type { EqParameter } from '../../src/Models/EqParameter';
import type { BankRecord, DeviceRecord } from './DeviceRecord';

/** A bank that nobody ever wrote: no bands stand for the unaltered sound. */
const EMPTY: BankRecord = {
  name: '',
  bandNum: 0,
  gains: [],
  freq: [],
  q: [],
  globalGain: 0,
  saved: true,
};

export const bankOf = ({ eq }: DeviceRecord, bank = 0): BankRecord => eq.banks[bank] ?? EMPTY;

export function withBank({ eq }: DeviceRecord, bank: number, change: Partial<BankRecord>) {
  return { eq: { banks: { [bank]: { ...(eq.banks[bank] ?? EMPTY), ...change } } } };
}

/** New bands play at once, but are lost unless the app has them saved. */
export const withBands = (state: DeviceRecord, bank: number, bands: Partial<EqParameter>) =>
  withBank(state, bank, { ...bands, saved: false });

export const bandsOf = (state: DeviceRecord, bank: number): Required<EqParameter> => {
  const { bandNum, gains, freq, q, globalGain } = bankOf(state, bank);
  return { bandNum, gains: [...gains], freq: [...freq], q: [...q], globalGain };
};

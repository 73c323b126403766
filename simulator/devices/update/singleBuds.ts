/** Older pairs are updated bud by bud: one that is taken out of the case alone is a device of its own. */
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { modelByCode } from '../newRecord';
import type { SimulatedDevice } from '../SimulatedDevice';

export type Taken = 'L' | 'R' | 'both';

const IN_THE_CASE_MS = 400;

/** What a bud calls itself, where that is not the pair's name. */
const NAMES: Record<string, Partial<Record<Taken, (pair: string) => string>>> = {
  LUN1: { L: () => 'L_NKP-LUN1' },
  DAR1: { L: () => 'NK_Reserved' },
  QEN2: { L: (pair) => `L_${pair}`, R: (pair) => `R_${pair}` },
  DAR6: { L: (pair) => `L_${pair}`, R: (pair) => `R_${pair}` },
};

export const hasSingleBuds = ({ code }: SimulatedDevice) => code in NAMES;

function become(phone: SimulatedPhone, device: SimulatedDevice, taken: Taken): void {
  const { code, state } = device;
  const pairName = state.pairName ?? state.name;
  const name = NAMES[code]?.[taken]?.(pairName) ?? pairName;
  const primary = taken === 'L' ? 'L' : 'R';
  // Buds that swap roles share their addresses.
  const digit = primary === 'L' && !modelByCode(code).isRoleSwap ? '2' : '1';
  const address = state.address.slice(0, -1) + digit;
  // The user pairs anew what calls itself otherwise than before.
  if (address === state.address && name !== state.name) delete phone.state.pairedNames[address];
  const versions = { primary: state.firmware.secondary, secondary: state.firmware.primary };
  device.change({
    name,
    leName: name,
    pairName: taken === 'both' ? null : pairName,
    address,
    leAddress: state.leAddress.slice(0, -1) + digit,
    peripheralId: state.peripheralId.replace(/.(?=-)/, digit),
    buds: { primary, secondary: taken === 'both' },
    ...(primary !== state.buds.primary && { firmware: versions }),
  });
}

/** Puts the buds into their case and takes out one or both, which then link with the phone. */
export function takeOut(phone: SimulatedPhone, device: SimulatedDevice, taken: Taken): void {
  phone.unlink(device.code);
  phone.later(() => {
    phone.unlink(device.code);
    become(phone, device, taken);
    phone.link(device.code);
  }, IN_THE_CASE_MS);
}

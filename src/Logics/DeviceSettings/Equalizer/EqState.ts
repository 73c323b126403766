import { atom } from 'jotai';
import type { EqParameter } from '../../../Models/EqParameter';
import type { EqV2Entity } from '../../../Models/Equalizer';
import { deviceCell } from '../deviceCells';

export type ByBank<T> = Readonly<Record<number, T>>;

export const EqCurrentBankState = deviceCell(0);
export const EqParametersState = deviceCell<ByBank<EqParameter>>({});
export const EqNicknamesState = deviceCell<ByBank<string>>({});

// Second generation only

export const EqIsEnabledState = deviceCell(false);
/** The device plays flat gains, while the user's parameters stay in their cell. */
export const EqIsBypassedState = deviceCell(false);
/** Easy equalizer: the preset in the high byte, its intensity in the low one. */
export const EqAppParameterIdState = deviceCell(0);
/** The preset or library entry that the screens have selected. */
export const EqSelectedEntityState = atom<EqV2Entity | null>(null);

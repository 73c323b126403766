import { atom } from 'jotai';
import type { EqParameter } from '../../../Models/EqParameter';
import type { EqV2Entity } from '../../../Models/Equalizer';

export type ByBank<T> = Readonly<Record<number, T>>;

export const EqCurrentBankState = atom(0);
export const EqParametersState = atom<ByBank<EqParameter>>({});
export const EqNicknamesState = atom<ByBank<string>>({});

// Second generation only

export const EqIsEnabledState = atom(false);
/** The device plays flat gains, while the user's parameters stay in their cell. */
export const EqIsBypassedState = atom(false);
/** Easy equalizer: the preset in the high byte, its intensity in the low one. */
export const EqAppParameterIdState = atom(0);
/** The preset or library entry that the screens have selected. */
export const EqSelectedEntityState = atom<EqV2Entity | null>(null);

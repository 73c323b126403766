import { atom, useAtomValue } from 'jotai';
import {
  EqAppParameterIdState,
  EqCurrentBankState,
  EqIsBypassedState,
  EqIsEnabledState,
  EqNicknamesState,
  EqParametersState,
  EqSelectedEntityState,
} from '../../Logics/DeviceSettings/Equalizer/EqState';
import type { EqParameter } from '../../Models/EqParameter';
import { EQ_ORIGINAL_BANK_PARAM } from '../../Models/Equalizer';
import { GEQ_PRESET } from '../../Models/presets/Opa1Stv2';

const FLAT = GEQ_PRESET[0]?.param ?? EQ_ORIGINAL_BANK_PARAM;

export const EqCurrentParamState = atom(
  (get): EqParameter => get(EqParametersState)[get(EqCurrentBankState)] ?? FLAT,
);

export const useEqIsEnabled = () => useAtomValue(EqIsEnabledState);
export const useEqCurrentBank = () => useAtomValue(EqCurrentBankState);
export const useEqParams = () => useAtomValue(EqParametersState);
export const useEqNicknames = () => useAtomValue(EqNicknamesState);
export const useEqV2SelectedEntity = () => useAtomValue(EqSelectedEntityState);
export const useEqIsBypassed = () => useAtomValue(EqIsBypassedState);
export const useEqAppParameterId = () => useAtomValue(EqAppParameterIdState);

export const useEqCurrentParam = () => useAtomValue(EqCurrentParamState);
export const useEqCurrentNickname = (): string | undefined => useEqNicknames()[useEqCurrentBank()];

import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EqUtils } from '../../../Logics/DeviceSettings/Equalizer/EqUtils';
import type { EqV1BankInfo } from '../../../Models/Equalizer';
import { useEqCurrentBank, useEqNicknames, useEqParams } from '../../accessors/useEq';
import { gainDbToValues, twsPlusPause, usualPause } from './eqUnits';
import { useShowLoading } from './useShowLoading';

/** The choice among the banks of the first generation. Gains are slider steps. */
export function usePresetEq() {
  const bank = useEqCurrentBank();
  const params = useEqParams();
  const nicknames = useEqNicknames();
  const { needShowLoading, doFuncWithLoading } = useShowLoading(twsPlusPause, usualPause);
  const getGains = (info: { bank: number }) => gainDbToValues(params[info.bank]?.gains ?? []);
  const getCustomizeName = (info: EqV1BankInfo) => nicknames[info.bank] ?? '';

  return {
    preset: EqUtils.getEqV1BankInfo(bank),
    setPreset: (info: EqV1BankInfo) => doFuncWithLoading(() => EqFunc.mutateBank(info.bank)),
    currentGains: getGains({ bank }),
    currentFreq: params[bank]?.freq ?? null,
    getGains,
    getCustomizeName,
    nameOf: (info: EqV1BankInfo) =>
      info.type === 'Customize' ? getCustomizeName(info) : info.name,
    needShowLoading,
  };
}

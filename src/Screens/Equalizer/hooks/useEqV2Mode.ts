import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EqMode } from '../../../Models/Equalizer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { usualPause } from './eqUnits';
import { paramWriter } from './paramWriter';
import { useShowLoading } from './useShowLoading';

const storedMode = () => getDeviceAppSetting('eqV2Mode');

/** Five sliders cannot show a curve with frequencies and widths of its own. */
async function resetToOriginalIfNeed(previous: EqMode | undefined, next: EqMode): Promise<void> {
  logDebug(`resetToOriginalIfNeed: ${previous} -> ${next}`);
  if (next === EqMode.GEQ && !EqFunc.isGeqMode()) await EqFunc.resetParamsToOriginal();
}

/** Graphic or parametric, as the user has chosen for this device. */
export function useEqV2Mode() {
  const [eqMode, setEqMode] = useState(storedMode);
  const { needShowLoading, doFuncWithLoading } = useShowLoading(usualPause);
  useFocusEffect(useCallback(() => setEqMode(storedMode()), []));

  /** False when the curve has not been looked at, since another choice is still under way. */
  async function selectEqMode(mode: EqMode, reset = true): Promise<boolean> {
    saveDeviceAppSetting('eqV2Mode', mode).catch(logDebugError);
    const isDone = await doFuncWithLoading(async () => {
      await paramWriter().drop();
      // Each mode has a library of its own, and the editors of the new one would begin from this entry.
      EqFunc.updateSelectedEq(null);
      // Together with the curve, from which the editors of the new mode begin.
      setEqMode(mode);
      await (reset ? EqFunc.resetParamsToOriginal() : resetToOriginalIfNeed(eqMode, mode));
    });
    setEqMode(mode);
    return isDone;
  }

  return { eqMode, selectEqMode, needShowLoading };
}

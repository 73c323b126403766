import { atom, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { DeviceModelType } from '../../../Models/ProductIds';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { DidShowPresetInfo } from '../../../Utils/Constants';
import { logDebugError } from '../../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../../Utils/storage';
import { EqCurrentParamState } from '../../accessors/useEq';

const DELAY_MS = 500;

const IsFlatState = atom((get) => get(EqCurrentParamState).gains.every((gain) => gain === 0));

export const hasPresetIntroduction = () =>
  getConnectedDevice()?.modelType === DeviceModelType.NKP_OPA1;

const markAsShown = () => setDataWithKey('true', DidShowPresetInfo);

/** Once per phone, and not for a user who has found the equalizer without it. */
export function usePresetIntroduction() {
  const [stage, setStage] = useState<'due' | 'open' | 'closed'>('due');
  const isFlat = useAtomValue(IsFlatState);

  useEffect(() => {
    if (stage !== 'due' || !hasPresetIntroduction()) return;
    let isWanted = true;
    const showPreset = async () => {
      if ((await getDataWithKey(DidShowPresetInfo)) === 'true') return;
      if (!isFlat) return markAsShown();
      await sleep_promise(DELAY_MS);
      if (isWanted) setStage('open');
    };
    showPreset().catch(logDebugError);
    return () => {
      isWanted = false;
    };
  }, [stage, isFlat]);

  function close(): void {
    markAsShown().catch(logDebugError);
    setStage('closed');
  }

  return { isOpen: stage === 'open', close };
}

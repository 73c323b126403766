import { type Atom, atom, useAtomValue } from 'jotai';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { isSameCurve } from '../../../Logics/DeviceSettings/Equalizer/curves';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import type { EqParameter } from '../../../Models/EqParameter';
import type { EqMode, EqV2Entity } from '../../../Models/Equalizer';
import { deepCopy } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';
import {
  useEqCurrentNickname,
  useEqIsBypassed,
  useEqV2SelectedEntity,
} from '../../accessors/useEq';
import { usualPause } from './eqUnits';
import { paramWriter } from './paramWriter';
import { HISTORY_CAPACITY, useHistory } from './useHistory';
import { useShowLoading } from './useShowLoading';

const differsFrom = (baseline: EqParameter, paramState: Atom<EqParameter>) =>
  atom((get) => !isSameCurve(get(paramState), baseline));

/**
 * Every edit of the second generation: paced writes, history, bypass and library entries. A changing
 * curve does not draw the caller again: only what shows the curve follows it, by `workingParamState`.
 */
export function useEqV2Params(mode: EqMode) {
  const selected = useEqV2SelectedEntity();
  const [baseline, setBaseline] = useState(EqFunc.getRefCurrentParam);
  const writer = paramWriter();
  const { workingState } = writer;
  const needSaveToApp = useAtomValue(
    useMemo(() => differsFrom(baseline, workingState), [baseline, workingState]),
  );
  const { resetHistory, ...history } = useHistory(baseline, HISTORY_CAPACITY, isSameCurve);
  const { needShowLoading, doFuncWithLoading, doNextWithLoading } = useShowLoading(usualPause);

  const startFrom = useCallback(
    (param: EqParameter) => {
      setBaseline(param);
      resetHistory(param);
    },
    [resetHistory],
  );
  const clearHistory = useCallback(() => startFrom(EqFunc.getRefCurrentParam()), [startFrom]);

  const lastMode = useRef(mode);
  useEffect(() => {
    if (mode === lastMode.current) return;
    lastMode.current = mode;
    clearHistory();
    EqFunc.updateSelectedEq(null);
  }, [mode, clearHistory]);

  useEffect(() => {
    if (selected && selected.name !== EqFunc.getRefNickname()) {
      EqFunc.mutateNickname(selected.name).catch(logDebugError);
    }
  }, [selected]);

  // An entry that was chosen or saved on any screen is the new starting point of all of them. What differs
  // from it are unsaved edits: of an editor that a call has closed, or made before the entry was renamed.
  const selectedParam = selected?.param;
  useEffect(() => {
    if (!selectedParam) return;
    const current = EqFunc.getRefCurrentParam();
    startFrom(isSameCurve(selectedParam, current) ? current : selectedParam);
  }, [selectedParam, startFrom]);

  /** False when edits are still on their way or another operation runs. */
  const guarded = async (steps: () => Promise<void>) =>
    !writer.isRunning() && doFuncWithLoading(steps);

  /** For what takes the place of all edits, also of those on their way. */
  const inPlaceOfEdits = (steps: () => Promise<void>) => async () => {
    await writer.drop();
    await steps();
  };

  function completeChangeParam(): void {
    history.addHistory(writer.latest());
    writer.saveSoon();
  }

  async function changeAndComplete(param: EqParameter): Promise<void> {
    await writer.change(param);
    completeChangeParam();
  }

  const goTo = (entryOf: () => EqParameter | null) => () =>
    guarded(async () => {
      const entry = entryOf();
      if (!entry) return;
      await writer.change(entry);
      writer.saveSoon();
    });

  const applyEqEntity = (entity: EqV2Entity) =>
    doFuncWithLoading(
      inPlaceOfEdits(async () => {
        await writer.change(entity.param);
        await EqFunc.mutateNickname(entity.name);
        writer.saveSoon();
        await EqFunc.bypass(false);
        // A copy, so that the same entry chosen again counts as a change.
        EqFunc.updateSelectedEq(deepCopy(entity));
      }),
    );

  return {
    currentName: useEqCurrentNickname(),
    /** What editors show: ahead of the current parameters while edits wait for the device. */
    workingParamState: workingState,
    getRefWorkingParam: writer.latest,
    changeCurrentParam: writer.change,
    completeChangeParam,
    changeCurrentparamAndSave: (param: EqParameter) => guarded(() => changeAndComplete(param)),
    reset: () => doNextWithLoading(inPlaceOfEdits(() => changeAndComplete(baseline))),
    undo: goTo(history.undoData),
    redo: goTo(history.redoData),
    bypass: (on: boolean) => guarded(() => EqFunc.bypass(on)),
    clearHistory,
    isUndoable: history.isUndoable,
    isRedoable: history.isRedoable,
    isBypassed: useEqIsBypassed(),
    needSaveToApp,
    needShowLoading,
    applyEqEntity,
  };
}

export type EqV2Params = ReturnType<typeof useEqV2Params>;

import { useRef, useState } from 'react';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { pacedWrites } from '../../../Logics/DeviceSettings/pacedWrites';
import type { EqV1BankInfo } from '../../../Models/Equalizer';
import { EQ_ORIGINAL_BANK_PARAM } from '../../../Models/Equalizer';
import { isEqaualArray } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { useEqCurrentBank, useEqParams } from '../../accessors/useEq';
import { gainDbToValues, twsPlusPause, usualPause } from './eqUnits';
import { HISTORY_CAPACITY, useHistory } from './useHistory';
import { useShowLoading } from './useShowLoading';

/** Decibels for the bands that have moved, null for the others. */
type MovedBands = readonly (number | null)[];

const withMoved = (gains: readonly number[], moved: MovedBands | undefined) =>
  gains.map((gain, band) => moved?.[band] ?? gain);

const sliderWrites = () =>
  pacedWrites<MovedBands>({
    name: 'changeGain',
    write: EqFunc.changeGains,
    pauseMs: () => (twsPlusPause.condition() ? twsPlusPause : usualPause).extraLoadingTime,
  });

/** Edits the current bank of the first generation. Gains go in and out as slider steps. */
export function useCustomizeEq() {
  const params = useEqParams();
  const { gains, freq } = params[useEqCurrentBank()] ?? EQ_ORIGINAL_BANK_PARAM;
  const [name, setName] = useState(EqFunc.getRefNickname);
  const initialGains = useRef(gains).current;
  const history = useHistory(initialGains, HISTORY_CAPACITY, isEqaualArray);
  const { needShowLoading, doFuncWithLoading, doNextWithLoading } = useShowLoading(
    twsPlusPause,
    usualPause,
  );
  const [writes] = useState(sliderWrites);
  // While sliders write: what the device will hold in the end, so that no knob jumps back meanwhile.
  const [targetGains, setTargetGains] = useState<readonly number[] | null>(null);

  const latestGains = () => withMoved(EqFunc.getRefCurrentParam().gains, writes.waiting());

  async function changeGain(band: number, step: number): Promise<void> {
    logDebug(`changeGain: band=${band} value=${step}`);
    const waiting = writes.waiting();
    const written = writes.request(
      gains.map((_, index) => (index === band ? step / 2 : (waiting?.[index] ?? null))),
    );
    setTargetGains(latestGains());
    try {
      await written;
    } finally {
      if (!writes.isRunning()) setTargetGains(null);
    }
  }

  /** False when the sliders still write or another operation runs. */
  const guarded = async (operation: () => Promise<void>) =>
    !writes.isRunning() && doFuncWithLoading(operation);

  const goTo = (entryOf: () => readonly number[] | null) => () =>
    guarded(async () => {
      const entry = entryOf();
      if (entry) await EqFunc.changeGains(entry);
    });

  const selectEq = ({ bank, type }: EqV1BankInfo) =>
    guarded(async () => {
      logDebug(`selectEq: bank=${bank}`);
      if (type === 'Customize') return;
      const preset = EqFunc.getRefParams(bank) ?? EQ_ORIGINAL_BANK_PARAM;
      await EqFunc.changeParams(preset);
      history.addHistory(preset.gains);
    });

  const reset = async () =>
    !writes.isRunning() &&
    doNextWithLoading(async () => {
      logDebug('reset', initialGains);
      const { bandNum } = EqFunc.getRefCurrentParam();
      await EqFunc.changeParams({ bandNum, gains: initialGains, freq });
      history.addHistory(initialGains);
    }, true);

  /** Waits for the sliders, unlike the others: the tap that ends the editing must count. */
  const saveToDevice = () =>
    doFuncWithLoading(async () => {
      await writes.ended();
      await EqFunc.mutateNickname(name);
      await EqFunc.saveParams();
    });

  return {
    gains: gainDbToValues(targetGains ?? gains),
    freq,
    selectEq,
    reset,
    undo: goTo(history.undoData),
    redo: goTo(history.redoData),
    isUndoable: history.isUndoable,
    isRedoable: history.isRedoable,
    changeGain,
    completeChangeGain: () => history.addHistory(latestGains()),
    name,
    setName,
    saveToDevice,
    getGains: ({ bank }: EqV1BankInfo) =>
      gainDbToValues((params[bank] ?? EQ_ORIGINAL_BANK_PARAM).gains),
    needShowLoading,
    isBlockingChangingGain: targetGains !== null,
    needSave: !isEqaualArray(targetGains ?? gains, initialGains),
  };
}

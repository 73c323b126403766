import { showErrorPopup } from '../../../../Logics/Alerts/Alerts';
import { isEqaualArray } from '../../../../Utils/Converters';
import type { EqV2Params } from '../../hooks/useEqV2Params';

/** Starts from the newest values, since a drag and a held button edit between two draws. */
export function editBand(
  params: EqV2Params,
  list: 'freq' | 'gains' | 'q',
  band: number,
  rule: (old: number) => number,
): void {
  const before = params.getRefWorkingParam()[list] ?? [];
  const after = before.map((old, index) => (index === band ? rule(old) : old));
  if (isEqaualArray(before, after)) return;
  params.changeCurrentParam({ [list]: after }).catch(() => showErrorPopup());
}

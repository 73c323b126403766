import { fullReferenceTable } from '../response/frequencyTables';
import type { Response } from '../response/response';

/** Where an axis has no change; 0 is the chart's centre and 1 its corner. */
export const UNCHANGED = 1 / 3;

/** How far out a range of frequencies reaches: by its highest boost, or its cut where that is deeper. */
export function calcBandIntensity(response: Response, from: number, to: number, scaleDb: number) {
  const gains = response.filter((_, point) => {
    const freq = fullReferenceTable[point] ?? 0;
    return freq >= from && freq <= to;
  });
  const boost = Math.max(...gains);
  const cut = Math.abs(Math.min(...gains));
  return boost < cut
    ? UNCHANGED - (UNCHANGED * cut) / scaleDb
    : UNCHANGED + ((1 - UNCHANGED) * boost) / scaleDb;
}

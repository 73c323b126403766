import {
  frequencyStepTable,
  fullReferenceTable,
  nearestIndex,
} from '../../response/frequencyTables';
import { GAIN_INTERVAL, GAIN_RANGE } from '../../response/response';
import type { PlotSize } from '../../response/useGraphSize';
import { gainAfter, MAX_GAIN } from './bandSteps';

interface BandPoint {
  freq: number;
  gain: number;
}

/** An axis on which the finger has left the graph is absent. */
export interface HandleMove {
  x?: number;
  y?: number;
  /** In `frequencyStepTable`; only when the frequency changes. */
  stepIndex?: number;
  gain?: number;
}

export const pointOf = ({ freq, gain }: BandPoint, { width, height }: PlotSize) => ({
  x: (nearestIndex(fullReferenceTable, freq) * width) / fullReferenceTable.length,
  y: height / 2 - (gain * height) / GAIN_RANGE,
});

/** Begins a drag; the function that it gives turns the way of the finger into the band's values. */
export function handleDrag(start: BandPoint, plot: PlotSize) {
  const origin = pointOf(start, plot);
  const reference = nearestIndex(fullReferenceTable, start.freq);
  let stepIndex = frequencyStepTable.indexOf(start.freq);

  function sideways(dx: number): HandleMove {
    const index = reference + Math.round((dx * fullReferenceTable.length) / plot.width);
    const freq = fullReferenceTable[index];
    if (freq === undefined || index === 0) return {};
    const x = origin.x + dx;
    // Only past a neighbouring step, so that a finger that trembles on a border writes nothing.
    const below = frequencyStepTable[stepIndex - 1] ?? freq;
    const above = frequencyStepTable[stepIndex + 1] ?? freq;
    if (freq >= below && freq <= above) return { x };
    stepIndex = nearestIndex(frequencyStepTable, freq);
    return { x, stepIndex };
  }

  function upAndDown(dy: number): HandleMove {
    const gain = gainAfter(
      start.gain,
      Math.round((-dy * GAIN_RANGE) / GAIN_INTERVAL / plot.height),
    );
    return Math.abs(gain) > MAX_GAIN ? {} : { y: origin.y + dy, gain };
  }

  return (dx: number, dy: number): HandleMove => ({ ...sideways(dx), ...upAndDown(dy) });
}

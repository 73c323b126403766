import { range } from '../../../../Utils/Converters';
import { LAST_ARC } from './ringRule';

/** The arcs to flash: faintly those of the levels that a fast finger skipped, fully the new one. */
export function ripplesOfMove(from: number, to: number, maxLevel: number) {
  const distance = Math.max(1, Math.abs(to - from));
  return range(distance).map((passed) => {
    const level = to - Math.sign(to - from) * (distance - 1 - passed);
    return { index: Math.round((level * LAST_ARC) / maxLevel), intensity: level === to ? 1 : 0.5 };
  });
}

import { range } from '../Utils/Converters';
import { builtInTexts } from './builtInTexts';

/** The labels under a slider with `count` steps. Only up to three steps have room for a middle one. */
export function createLowToHigh(count: number): string[] {
  const { Low, Medium, High } = builtInTexts;
  return range(count).map((index) => {
    const step = index + 1;
    if (step === 1) return Low;
    if (count <= 3 && step === (count + 1) / 2) return Medium;
    return step === count ? High : '';
  });
}

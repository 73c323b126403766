import { Easing } from 'react-native';
import { range } from '../../../../Utils/Converters';
import { LAST_ARC } from './ringRule';
import { arcAt, rippleSteps } from './rippleRule';

const RINGS = range(LAST_ARC + 1).map((index) => arcAt(index).ring);

interface Ripple {
  ring: (typeof RINGS)[number];
  start: number;
  from: number;
  steps: ReturnType<typeof rippleSteps>;
}

const ease = Easing.inOut(Easing.ease);

/** Nothing once the ripple is over. */
function opacityOf({ start, from, steps }: Ripple, now: number): number | undefined {
  let elapsed = Math.max(0, now - start);
  let before = from;
  for (const { toValue, duration } of steps) {
    if (elapsed < duration) return before + (toValue - before) * ease(elapsed / duration);
    elapsed -= duration;
    before = toValue;
  }
  return undefined;
}

/** Keeps track of the ripples where no animation driver does. */
export function fadingArcs() {
  const running = new Map<number, Ripple>();
  return {
    /** An arc that still shows goes on from the opacity that it has. */
    launch(index: number, intensity: number | undefined, now: number): void {
      const ring = RINGS[index];
      if (!ring) return;
      const earlier = running.get(index);
      const from = (earlier && opacityOf(earlier, now)) ?? 0;
      running.set(index, { ring, start: now, from, steps: rippleSteps(intensity) });
    },
    /** The arcs that show at this time. */
    at(now: number) {
      const showing = [];
      for (const [index, ripple] of running) {
        const opacity = opacityOf(ripple, now);
        if (opacity === undefined) running.delete(index);
        else showing.push({ ring: ripple.ring, opacity });
      }
      return showing;
    },
  };
}

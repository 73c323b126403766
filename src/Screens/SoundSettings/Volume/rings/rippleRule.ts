/** How the arcs look that flash as the level passes them. */
import type { Ref } from 'react';
import { LAST_ARC, ringAt } from './ringRule';

const OVERALL_TRANSPARENCY = 0.42;
export const RIPPLE_STROKE_WIDTH = 0.45;
/** This part of a circle's width stays invisible on either side. */
export const RIPPLE_X_RATE = 0.3;
const rippleAnimateParams = {
  toValues: [1, 0.6, 0.4, 0.2, 0],
  durations: [200, 80, 220, 100, 100],
};

/** Each arc fades out towards its ends. */
export const STOPS = [
  { offset: 0, opacity: 0 },
  { offset: 0.2, opacity: 1 },
  { offset: 0.8, opacity: 1 },
  { offset: 1, opacity: 0 },
];

/** The opacities that a ripple runs through. Only the first hangs on the intensity. */
export const rippleSteps = (intensity?: number) =>
  rippleAnimateParams.toValues.map((part, step) => ({
    toValue: (step === 0 ? intensity || 1 : part) * OVERALL_TRANSPARENCY,
    duration: rippleAnimateParams.durations[step] ?? 0,
  }));

/** An arc's ring, and the box round what shows of it. */
export function arcAt(index: number) {
  const ring = ringAt(index / LAST_ARC);
  const { cx, cy, r } = ring;
  const reach = r * (1 - 2 * RIPPLE_X_RATE);
  const height = r - Math.sqrt(r ** 2 - reach ** 2) + 2;
  return { ring, left: cx - reach, top: cy - r - 1, width: 2 * reach, height };
}

export interface Ripples {
  /** An index that no arc has starts nothing. */
  rippleAnimation(index: number, intensity?: number): void;
}

export interface RipplesProps {
  ref: Ref<Ripples>;
  sliderLength: number;
}

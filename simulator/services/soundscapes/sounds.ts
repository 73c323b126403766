/**
 * Ambient sounds, computed. All is laid on a ring: what runs over the end goes on at the beginning, so
 * that a loop has no seam.
 */
import { seededRandom } from '../../random';
import { SAMPLE_RATE } from './wav';

const TURN = 2 * Math.PI;
/** Slow changes are computed once for so many samples. */
const BLOCK = 32;
const LOUDNESS = 0.14;

/** A value that changes along the loop, whose `phase` runs from 0 to 1. */
type Curve = (phase: number) => number;

/** From `low` to `high` and back, so many times in a loop. */
const swell =
  (low: number, high: number, times: number, shift = 0): Curve =>
  (phase) =>
    low + ((high - low) * (1 - Math.cos(TURN * (phase * times + shift)))) / 2;
const steady = (value: number) => () => value;
const both = (first: Curve, second: Curve) => (phase: number) => first(phase) * second(phase);

function createRing(seconds: number, seed: number) {
  const samples = new Float32Array(Math.round(seconds * SAMPLE_RATE));
  const { length } = samples;
  const random = seededRandom(seed);
  const between = (low: number, high: number) => low + random() * (high - low);
  const add = (at: number, value: number) => {
    samples[at % length] = (samples[at % length] ?? 0) + value;
  };

  /** Noise below a frequency; with little `damping` it whistles there. */
  function noise(hertz: Curve, level: Curve, damping = 1.4): void {
    const overlap = Math.min(length, SAMPLE_RATE / 4);
    let [low, band, step, gain] = [0, 0, 0, 0];
    for (let at = 0; at < length + overlap; at += 1) {
      if (at % BLOCK === 0) {
        const fade = Math.min(1, at / overlap, (length + overlap - at) / overlap);
        step = 2 * Math.sin((Math.PI * hertz(at / length)) / SAMPLE_RATE);
        gain = level(at / length) * Math.sqrt(fade);
      }
      low += step * band;
      band += step * (random() * 2 - 1 - low - damping * band);
      add(at, low * gain);
    }
  }

  /** A sound that dies away; `glide` is its last pitch against its first. */
  function strike(phase: number, hertz: number, lasting: number, level: number, glide = 1): void {
    const start = Math.floor(phase * length);
    const count = Math.ceil(lasting * SAMPLE_RATE);
    const attack = Math.min(count / 8, 100);
    const decay = 0.001 ** (1 / count);
    let [angle, gain] = [0, level];
    for (let at = 0; at < count; at += 1) {
      angle += (TURN * hertz * (1 + ((glide - 1) * at) / count)) / SAMPLE_RATE;
      gain *= decay;
      add(start + at, Math.sin(angle) * gain * Math.min(1, at / attack));
    }
  }

  /** A held note, tuned to a whole number of waves in the loop. */
  function hold(hertz: number, level: Curve): void {
    const step = (TURN * Math.round(hertz * seconds)) / length;
    const factor = 2 * Math.cos(step);
    let [last, wave, gain] = [-Math.sin(step), 0, 0];
    for (let at = 0; at < length; at += 1) {
      if (at % BLOCK === 0) gain = level(at / length);
      add(at, wave * gain);
      const next = factor * wave - last;
      last = wave;
      wave = next;
    }
  }

  /** Calls back for random places of the loop, so many for each second. */
  function scatter(perSecond: number, place: (phase: number) => void): void {
    for (let count = 0; count < perSecond * seconds; count += 1) place(random());
  }

  return { samples, random, between, noise, strike, hold, scatter };
}

export type Recipe = (ring: ReturnType<typeof createRing>) => void;

/** Semitones from the A below middle C. */
const note = (semitones: number) => 220 * 2 ** (semitones / 12);

const chord =
  (notes: number[]): Recipe =>
  ({ hold }) =>
    notes.forEach((semitones, voice) => {
      const level = swell(0.15, 1 / (1 + voice / 3), 1 + (voice % 2), voice / notes.length);
      hold(note(semitones), level);
      hold(note(semitones) + 0.4, both(level, steady(0.35)));
    });

export const recipes = {
  rain: ({ noise, strike, scatter, between, random }) => {
    noise(steady(2400), swell(0.4, 0.5, 2));
    noise(steady(260), steady(0.9));
    scatter(70, (at) => strike(at, between(1200, 4200), 0.015, 0.5 * random() ** 3));
  },
  surf: ({ noise }) => {
    noise(swell(260, 1700, 2), swell(0.25, 1, 2, 0.06));
    noise(steady(120), swell(1, 1.6, 1));
  },
  wind: ({ noise }) => {
    noise(both(swell(260, 520, 1), swell(0.9, 1.15, 3)), swell(0.3, 0.8, 1), 0.22);
    noise(swell(140, 300, 2, 0.3), steady(1.2));
  },
  stream: ({ noise, strike, scatter, between, random }) => {
    noise(swell(900, 1200, 7), steady(0.4), 0.9);
    scatter(55, (at) => strike(at, between(380, 1500), between(0.04, 0.1), 0.3 * random(), 1.7));
  },
  fire: ({ noise, strike, scatter, between, random }) => {
    noise(steady(170), both(swell(1, 1.4, 3), swell(0.8, 1, 11)));
    noise(steady(2600), swell(0.02, 0.04, 5));
    scatter(16, (at) => strike(at, between(900, 5200), 0.006, 0.7 * random() ** 3, 0.4));
  },
  chord: chord([-7, 0, 5, 9, 12, 16]),
  chimes: ({ noise, strike, scatter, between, random }) => {
    const scale = [15, 17, 19, 22, 24, 27];
    noise(swell(180, 320, 1), steady(0.25));
    scatter(1, (at) => {
      const hertz = note(scale[Math.floor(random() * scale.length)] ?? 0);
      strike(at, hertz, 3, between(0.2, 0.5));
      strike(at, hertz * 2.76, 0.7, 0.06);
    });
  },
  drift: chord([-12, -5, 3, 10, 14]),
} satisfies Record<string, Recipe>;

/** All come out equally loud, with their peaks rounded off. */
export function compose(recipe: Recipe, seconds: number, seed: number): Float32Array {
  const ring = createRing(seconds, seed);
  recipe(ring);
  const { samples } = ring;
  let power = 0;
  for (const sample of samples) power += sample * sample;
  const gain = LOUDNESS / Math.sqrt(power / samples.length);
  return samples.map((sample) => (sample * gain) / Math.sqrt(1 + (sample * gain) ** 2));
}

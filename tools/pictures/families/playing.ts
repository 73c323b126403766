/*
 * Produces a looping GIF of a level meter for each theme: every frame is a grid of zeros and ones,
 * and the theme's ink gives the colour.
 */
import { gif } from '../gif.ts';
import { ink } from './themes.ts';

const SIZE = 72;
const FRAMES = 16;
const BAR = 8;
const GAP = 6;
/**
 * 4 + 5 * 8 + 4 * 6 = 68, which leaves 4 pixels on the right as well.
 */
const LEFT = 4;

/** Five bars of a level meter, each dancing at a pace of its own. */
function levels(frame: number): Uint8Array {
  const pixels = new Uint8Array(SIZE * SIZE);
  const time = (frame / FRAMES) * 2 * Math.PI;
  for (let bar = 0; bar < 5; bar++) {
    // The pace is 1 or 2 whole swings per loop, so the last frame runs into the first without a
    // jump.
    const beat = Math.sin(time * (1 + (bar % 2)) + bar * 1.9);
    // Between 4 and 30, so bars never vanish or leave the 72 pixels.
    const half = Math.round(17 + 12 * beat * (bar === 2 ? 1.1 : 0.85));
    const left = LEFT + bar * (BAR + GAP);
    for (let y = SIZE / 2 - half; y < SIZE / 2 + half; y++) {
      // The ends are rounded as far as whole pixels allow.
      const inset = Math.max(0, 2 - Math.min(y - (SIZE / 2 - half), SIZE / 2 + half - 1 - y));
      pixels.fill(1, y * SIZE + left + inset, y * SIZE + left + BAR - inset);
    }
  }
  return pixels;
}

/**
 * Offsets 1, 3 and 5 step over the `#` of a six-digit colour.
 */
const part = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);

const playing = (colour: string) =>
  gif(
    SIZE,
    Array.from({ length: FRAMES }, (_, frame) => levels(frame)),
    [part(colour, 1), part(colour, 3), part(colour, 5)],
    8,
  );

export const animations: Record<string, () => Buffer> = {
  soundscape_play_light: () => playing(ink.light),
  soundscape_play_dark: () => playing(ink.dark),
};

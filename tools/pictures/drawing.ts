import { GROUND } from './devices/draw.ts';
import { CANVAS } from './render/paint.ts';

export interface Drawing {
  svg: string;
  /** The size in points at which the app shows it at most; the file has three pixels per point. */
  width: number;
  height: number;
}

/** `width` and `height` are points on the screen; the content's own units are `units` wide. */
export const picture = (
  [width, height]: readonly [number, number],
  content: string,
  units = CANVAS,
): Drawing => ({
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${units} ${(units * height) / width}"><defs>${GROUND}</defs>${content}</svg>`,
});

export const square = (size: number, content: string, units?: number) =>
  picture([size, size], content, units);

import { GAIN_RANGE, type Response } from './response';

/** Hundredths of a point: longer numbers only make the path slow to write and to read. */
const short = (value: number) => Math.round(value * 100) / 100;

/**
 * The path of a response as a B-spline from its first point to its last, with 0 dB at half the height.
 * `range`: the decibels that the height spans; what lies beyond runs past the edges.
 */
export function drawCurve(response: Response, width: number, height: number, range = GAIN_RANGE) {
  const last = response.length - 1;
  const step = width / last;
  const yAt = (point: number) => height / 2 - ((response[point] ?? 0) * height) / range;
  let path = `M0 ${short(yAt(0))}`;
  for (let point = 1; point <= last; point += 1) {
    const [before, here] = [yAt(point - 1), yAt(point)];
    const knot = point === last ? here : (before + 4 * here + yAt(point + 1)) / 6;
    // The spline is smooth, so each piece's first control point mirrors the one before it.
    const control = `${short((point - 1 / 3) * step)} ${short((before + 2 * here) / 3)}`;
    path += `S${control} ${short(point * step)} ${short(knot)}`;
  }
  return path;
}

/** Takes a curve back to its start along the 0 dB line, so that the area between them can be filled. */
export const closeAtZero = (curve: string, height: number) => `${curve}V${height / 2}H0Z`;

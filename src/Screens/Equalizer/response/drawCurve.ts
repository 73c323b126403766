import { GAIN_RANGE, type Response } from './response';

/** Points by which a path may miss its curve: a fraction of a pixel on any screen. */
const TOLERANCE = 0.05;

const short = (value: number) => Math.round(value * 100) / 100;

/**
 * The path of a response as a B-spline from its first point to its last, with 0 dB at half the height.
 * `range`: the decibels that the height spans; what lies beyond runs past the edges.
 *
 * The knots lie closer together than a screen's points. Joined by as few lines as keep to them, they
 * look the same as 480 curved pieces and are much quicker to paint during a drag.
 */
export function drawCurve(response: Response, width: number, height: number, range = GAIN_RANGE) {
  const last = response.length - 1;
  const knots = response.map((gain, point) => {
    const [before, after] = [response[point - 1], response[point + 1]];
    const smoothed =
      before === undefined || after === undefined ? gain : (before + 4 * gain + after) / 6;
    return height / 2 - (smoothed * height) / range;
  });
  const yAt = (point: number) => knots[point] ?? 0;
  const corner = (point: number) => `${short((point * width) / last)} ${short(yAt(point))}`;

  let path = `M${corner(0)}`;
  let from = 0;
  // The slopes with which a line from there passes all knots since.
  let [lowest, highest] = [-Infinity, Infinity];
  for (let point = 1; point <= last; point += 1) {
    const slope = (yAt(point) - yAt(from)) / (point - from);
    if (slope < lowest || slope > highest) {
      from = point - 1;
      path += `L${corner(from)}`;
      [lowest, highest] = [-Infinity, Infinity];
    }
    const rise = yAt(point) - yAt(from);
    lowest = Math.max(lowest, (rise - TOLERANCE) / (point - from));
    highest = Math.min(highest, (rise + TOLERANCE) / (point - from));
  }
  return `${path}L${corner(last)}`;
}

/** Takes a curve back to its start along the 0 dB line, so that the area between them can be filled. */
export const closeAtZero = (curve: string, height: number) => `${curve}V${height / 2}H0Z`;

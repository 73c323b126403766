import { loft } from '../render/loft.ts';
import type { Painted } from '../render/paint.ts';
import { join, place, refinish, type Solid } from '../render/solid.ts';
import { pose, type Vec } from '../render/vector.ts';

/** A thin plate with a screen; its marks are three corners of the picture on it. */
function plateWithScreen(half: readonly [number, number], thick: number, frame: number): Solid {
  const [width, height] = half;
  const size = Math.max(width, height);
  const inner = 1 - frame / Math.min(width, height);
  const solid = loft(
    [
      { r: 0, z: -thick, finish: 'body' },
      { r: size - 6, z: -thick, round: 6, finish: 'trim' },
      { r: size, z: -thick + 6, round: 5, finish: 'trim' },
      { r: size, z: thick - 6, round: 5, finish: 'trim' },
      { r: size - 5, z: thick, round: 3, finish: 'screen' },
      { r: 0, z: thick },
    ],
    { exponent: 9, width: width / size, height: height / size, fine: 4 },
  );
  const corner = (x: number, y: number): Vec => [x * width * inner, y * height * inner, thick];
  return {
    facets: solid.facets,
    blockers: [],
    marks: { topLeft: corner(-1, 1), topRight: corner(1, 1), bottomLeft: corner(-1, -1) },
  };
}

export const phone = (): Solid => plateWithScreen([122, 248], 11, 7);

/** The keyboard and the pad below it. */
const inlay = (r: number, height: number, finish: string): Solid =>
  loft(
    [
      { r, z: 9, finish },
      { r: r - 1, z: 10.5, finish },
      { r: 0, z: 10.5 },
    ],
    { exponent: 9, height, fine: 4 },
  );

export function laptop(): Solid {
  const lid = place(plateWithScreen([330, 212], 7, 12), pose({ nod: -14 }, [0, 214, -52]));
  const deck = plateWithScreen([330, 220], 9, 12);
  const flat = { axes: pose({ nod: -90 }).axes, at: [0, 0, 168] as Vec };
  const solid = join(
    place(refinish(deck, { screen: 'satin' }), flat),
    place(place(inlay(280, 0.34, 'joint'), pose({}, [0, 58, 0])), flat),
    place(place(inlay(92, 0.62, 'trim'), pose({}, [0, -130, 0])), flat),
    lid,
  );
  return { ...solid, marks: lid.marks };
}

/** Puts flat artwork, `width` by `height`, on the screen of a drawn phone or laptop. */
export function onScreen(
  painted: Painted,
  marks: Record<string, Vec> | undefined,
  [width, height]: readonly [number, number],
  artwork: string,
): string {
  const corner = (name: string) => painted.find(marks?.[name] ?? [0, 0, 0]);
  const [[x, y], [right, rise], [left, low]] = [
    corner('topLeft'),
    corner('topRight'),
    corner('bottomLeft'),
  ];
  const matrix = [
    (right - x) / width,
    (rise - y) / width,
    (left - x) / height,
    (low - y) / height,
    x,
    y,
  ];
  return `<g transform="matrix(${matrix.join(' ')})">${artwork}</g>`;
}

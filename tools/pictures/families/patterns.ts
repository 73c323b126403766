/*
 * Draws the key assignment pictures, in which buds with lit keys stand beside columns pairing a
 * press with its effect. The operations come from the shared `patternPictures` table, looked up by
 * the same name under which the picture is exported, so both must keep the same names. Older
 * models get a tall layout with both buds above the columns, DAR6 a flat one with a single bud
 * between them.
 */
import {
  type KeyOperations,
  type Press,
  patternPictures,
} from '../../../src/Models/keyTables/patternPictures.ts';
import { keysOf } from '../../../src/Utils/keysOf.ts';
import { budShape, drawDevice, fit } from '../devices/draw.ts';
import { faces } from '../devices/earbuds.ts';
import type { ColourCode, Lit } from '../devices/palette.ts';
import { type Drawing, picture } from '../drawing.ts';
import { glyph } from '../glyphs.ts';
import { lettering } from '../lettering.ts';
import { CANVAS } from '../render/paint.ts';
import { grey, ink } from './themes.ts';

/**
 * Dots are centred on x whatever their number: two presses sit at x - 6 and x + 6, three at x -
 * 12, x and x + 12. A hold is a bar 28 wide.
 */
const sign = (press: Press, x: number, y: number, tint: string) =>
  press === 'hold'
    ? `<rect x="${x - 14}" y="${y - 4}" width="28" height="8" rx="4" fill="${tint}"/>`
    : Array.from(
        { length: press },
        (_, i) =>
          `<circle cx="${x + (i - (press - 1) / 2) * 12}" cy="${y}" r="4.2" fill="${tint}"/>`,
      ).join('');

/**
 * `x` is the middle of the column and `top` the middle of its first row, not its upper edge.
 */
const column = (operations: KeyOperations, x: number, top: number, row: number, tint: string) =>
  operations
    .map(([press, name], i) => {
      const y = top + i * row;
      return `${sign(press, x - 34, y, tint)}${glyph(name, [x + 32, y], row * 0.8, ink.light, 1.7)}`;
    })
    .join('');

const panel = (width: number, height: number) =>
  `<rect width="${width}" height="${height}" rx="14" fill="#f0f3f3"/>`;

/** The buds above, what each side's key does below. */
function large(model: string, code: ColourCode, [left, right]: readonly KeyOperations[], lit: Lit) {
  // Fitted in canvas units, while the panel is 360 wide; the `scale` around the buds below
  // converts between the two.
  const buds = fit(faces(budShape(model), lit), code, { width: CANVAS, height: CANVAS * 0.42 });
  const [width, height] = [360, 340];
  const row = 36;
  return picture(
    [width, height],
    `${panel(width, height)}<g transform="scale(${width / CANVAS})">${buds.svg}</g>
${lettering('L', [92, 166], 12, grey, 2)}${lettering('R', [268, 166], 12, grey, 2)}
<path d="M180 162v150" stroke="#d3d8d8" stroke-width="1.5"/>
${column(left ?? [], 92, 198, row, '#e0b800')}${column(right ?? [], 268, 198, row, '#e0b800')}`,
    width,
  );
}

/** Narrow and wide, for a list of several: one bud between the two columns. */
function strip(operations: readonly KeyOperations[], lit: Lit, tint: string): Drawing {
  // A missing side becomes an empty column, and its letter is still drawn.
  const [left = [], right = []] = operations;
  const [width, height] = [360, 184];
  const bud = drawDevice('NKP-DAR6', 0, 'L', lit);
  // Centres a column on y 102 however many rows it has: one row sits at 102, three start at 102 -
  // 36 = 66 and end at 138.
  const top = (count: number) => height / 2 + 10 - ((count - 1) * 36) / 2;
  return picture(
    [width, height],
    `${panel(width, height)}<g transform="translate(125 37) scale(${110 / CANVAS})">${bud.svg}</g>
${lettering('L', [66, 22], 11, grey, 2)}${lettering('R', [294, 22], 11, grey, 2)}
${column(left, 66, top(left.length), 36, tint)}${column(right, 294, top(right.length), 36, tint)}`,
    width,
  );
}

/**
 * The colour each model is shown in. The keys also form the picture names, so a model added here
 * needs its A and B entries in `patternPictures`.
 */
const older = { DAR1: 'BK', FLT3: 'BK', LUN1: 'BK', QEN2: 'BK' } as const;

export const patterns: Record<string, () => Drawing> = {
  ...Object.fromEntries(
    keysOf(older).flatMap((model) =>
      (['A', 'B'] as const).map((letter) => [
        `keyassign_${model}_${letter}`,
        () =>
          large(`NKP-${model}`, older[model], patternPictures[`keyassign_${model}_${letter}`], {
            [budShape(`NKP-${model}`).button ? 'button' : 'touch']: 'yellow',
          }),
      ]),
    ),
  ),
  ...Object.fromEntries(
    (['A', 'B', 'C'] as const).flatMap((letter) => [
      [
        `keyassign_DAR6_${letter}_touch`,
        () =>
          strip(patternPictures[`keyassign_DAR6_${letter}_touch`], { touch: 'yellow' }, '#f8d600'),
      ],
      [
        `keyassign_DAR6_${letter}_multi`,
        () =>
          strip(patternPictures[`keyassign_DAR6_${letter}_multi`], { button: 'orange' }, '#f38f1e'),
      ],
    ]),
  ),
  keyassign_DAR6_Illust: () => {
    const lit: Lit = { touch: 'yellow', button: 'orange' };
    const [width, height] = [360, 184];
    // The height follows from 184 / 360, so the buds fill the picture's own proportions. They stay
    // in canvas units, which is why no width is passed as a last argument here, unlike in the
    // panels.
    const buds = fit(faces(budShape('NKP-DAR6'), lit), 'BKG', {
      height: (CANVAS * height) / width,
      margin: 0.04,
    });
    return picture([width, height], buds.svg);
  },
};

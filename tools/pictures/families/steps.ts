import { keysOf } from '../../../src/Utils/keysOf.ts';
import { openCase } from '../devices/case.ts';
import { budShape, compose, drawDevice, firstColour } from '../devices/draw.ts';
import { bud } from '../devices/earbuds.ts';
import { pressingHand } from '../devices/hand.ts';
import type { Lit } from '../devices/palette.ts';
import { type Drawing, picture } from '../drawing.ts';
import { lettering } from '../lettering.ts';
import { place } from '../render/solid.ts';
import { pose } from '../render/vector.ts';
import { grey, orange, quiet, yellow } from './themes.ts';

export const SIZE = [300, 200] as const;

const [X, Y] = [8000, 3200];
/** A clock half run down: hold for a while. */
const hold = `<circle cx="${X}" cy="${Y}" r="1150" fill="none" stroke="${quiet.light}" stroke-width="260"/>
<path d="M${X} ${Y - 1150}a1150 1150 0 1 1-1100 1480" fill="none" stroke="${yellow}" stroke-width="260" stroke-linecap="round"/>
<path d="M${X} ${Y - 560}v560l400 260" fill="none" stroke="${grey}" stroke-width="170" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The same clock elsewhere, and smaller. */
export const holdAt = (x: number, y: number, zoom: number) =>
  `<g transform="translate(${x - X * zoom} ${y - Y * zoom}) scale(${zoom})">${hold}</g>`;

export const arrow = (path: string, head: string) =>
  `<path d="${path}" fill="none" stroke="${orange}" stroke-width="130" stroke-linecap="round"/><path d="${head}" fill="none" stroke="${orange}" stroke-width="130" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Both buds come out of the case. */
export function takeOut(model: string): Drawing {
  const shape = budShape(model);
  const code = firstColour(model);
  const base = compose([openCase(shape, [])], code, { zoom: 5.4, x: 5000, y: 4700 });
  const buds = [
    place(bud(shape, 'L'), pose({ turn: 20, nod: 8, lean: -10 })),
    place(bud(shape, 'R'), pose({ turn: -20, nod: 8, lean: 10 })),
  ].map((solid, i) =>
    compose([{ ...solid, aloft: true }], code, { zoom: 4.4, x: i === 0 ? 2050 : 7950, y: 2050 }),
  );
  return picture(
    SIZE,
    `${base.svg}${buds.map(({ svg }) => svg).join('')}${arrow('M4100 4200Q3900 2900 3330 2450', 'M3350 2950L3300 2420L3830 2440')}${arrow('M5900 4200Q6100 2900 6670 2450', 'M6650 2950L6700 2420L6170 2440')}`,
  );
}

const sideLetter = lettering('L', [620, 820], 560, grey, 2.2);
const CASE = { zoom: 5.2, x: 7400, y: 4600 };

/** How the left key is pressed in the case, and the light that answers. */
const pairing = {
  'NKP-LUN1': { press: 'three times', lamp: 'white' },
  'NKP-DAR1': { press: 'hold', lamp: 'white' },
  'NKP-QEN2': { press: 'three times', lamp: 'red' },
} as const;
type Paired = keyof typeof pairing;

export const keyOf = (model: string) => (budShape(model).button ? 'button' : 'touch');

/** Both buds go back into the case. */
export function putBack(model: string): Drawing {
  const shape = budShape(model);
  const base = compose([openCase(shape, ['L', 'R'])], firstColour(model), {
    zoom: 5.9,
    x: 5000,
    y: 4600,
  });
  return picture(
    SIZE,
    `${base.svg}${arrow('M4080 600V2650', 'M3660 2280L4080 2700L4500 2280')}${arrow('M6120 600V2750', 'M5700 2380L6120 2800L6540 2380')}`,
  );
}

/** A finger on the key of the left bud, which lies in the case. */
function press(model: Paired): Drawing {
  const way = pairing[model];
  const lit: Lit = { [keyOf(model)]: 'yellow' };
  const base = openCase(budShape(model), ['L', 'R'], { lit: { L: lit }, lamp: way.lamp });
  const hand = pressingHand(base.marks?.L ?? [0, 0, 0], { beside: 'bud', lean: -8, nod: 24 });
  const seen = compose([base, hand], 'BK', { zoom: 5.2, x: 6850, y: 4500 });
  const times = [0, 1, 2].map(
    (i) => `<circle cx="${1480 + i * 760}" cy="5150" r="250" fill="${orange}"/>`,
  );
  return picture(
    SIZE,
    seen.svg + (way.press === 'hold' ? holdAt(2300, 5150, 0.75) : times.join('')),
  );
}

/** Only the left bud leaves the case. */
function lift(model: Paired): Drawing {
  const base = compose([openCase(budShape(model), ['R'])], 'BK', CASE);
  const lifted = drawDevice(model, 'BK', 'hand');
  return picture(
    SIZE,
    `${base.svg}<g transform="translate(150 350) scale(.5)">${lifted.svg}</g>${sideLetter}${arrow('M6500 3600Q6300 2600 5350 2350', 'M5720 2030L5300 2340L5630 2740')}`,
  );
}

/** Both buds in the case, their keys held down until the light turns red. */
export function reset(model: string): Drawing {
  const lit: Lit = { [keyOf(model)]: 'yellow' };
  const shape = budShape(model);
  // Keys on the upper edge of the buds would hide behind them.
  const view = shape.button === 'top' ? { lying: 24, above: 48 } : {};
  const base = openCase(shape, ['L', 'R'], { lit: { L: lit, R: lit }, lamp: 'red', ...view });
  return picture(
    SIZE,
    compose([base], firstColour(model), { zoom: 5.9, x: 3650, y: 4100 }).svg + hold,
  );
}

/** Two keys held down together until the headphones start anew. */
function restart(): Drawing {
  const seen = drawDevice('NKP-STV1', 0, 'key', { multi: 'yellow', plusminus: 'yellow' });
  return picture(SIZE, `<g transform="translate(250 180) scale(.63)">${seen.svg}</g>${hold}`);
}

const leftBud = { '01': putBack, '02': press, '03': lift };

/** Scenes of the firmware update. */
export const steps: Record<string, () => Drawing> = {
  ...Object.fromEntries(
    keysOf(pairing).flatMap((model) =>
      Object.entries(leftBud).map(([step, draw]) => [
        `${model.slice(4).toLowerCase()}_lch_guide_${step}`,
        () => draw(model),
      ]),
    ),
  ),
  lun1_reset: () => reset('NKP-LUN1'),
  update_reboot_stv1: restart,
};

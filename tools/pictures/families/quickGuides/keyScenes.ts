/** A device with one key lit, and beside it how the key is pressed and what that does. */
import { deviceOf, drawDevice, firstColour, fit, productOf } from '../../devices/draw.ts';
import type { Side } from '../../devices/earbuds.ts';
import type { Lit } from '../../devices/palette.ts';
import { type Drawing, picture } from '../../drawing.ts';
import { type GlyphName, glyph } from '../../glyphs.ts';
import { lettering } from '../../lettering.ts';
import { place } from '../../render/solid.ts';
import { pose } from '../../render/vector.ts';
import { pen } from '../scenes.ts';
import { holdAt, keyOf, SIZE } from '../steps.ts';
import { grey, ink, orange, quiet } from '../themes.ts';

export const MIDDLE = 3333;

/** So many presses or a hold, what follows from it, and the end of the volume key that takes it. */
export type Operation = readonly [
  press: 1 | 2 | 3 | 'hold',
  effect: GlyphName,
  key?: 'plus' | 'minus',
];

/** Puts a square drawing into a scene, `zoom` times as wide as that. */
export const at = (x: number, y: number, zoom: number, svg: string) =>
  `<g transform="translate(${x - zoom * 5000} ${y - zoom * 5000}) scale(${zoom})">${svg}</g>`;

function pressSign(press: Operation[0], x: number, y: number): string {
  if (press === 'hold') return holdAt(x, y, 0.36);
  const dot = (i: number) =>
    `<circle cx="${x + (i - (press - 1) / 2) * 480}" cy="${y}" r="175" fill="${orange}"/>`;
  return Array.from({ length: press }, (_, i) => dot(i)).join('');
}

const keyCap = (key: GlyphName, x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="380" fill="#fff" stroke="${quiet.light}" stroke-width="50"/>${glyph(key, [x, y], 600, ink.light)}`;

/** The app's own icons, which have a margin round them. */
const PADDED: readonly GlyphName[] = ['call', 'speech', 'noiseCanceling', 'hearThrough'];

function legend(operations: readonly Operation[], middle: number): string {
  const rows = operations.map(([press, effect, key], i) => {
    const y = middle + (i - (operations.length - 1) / 2) * 1600;
    const sign = key ? keyCap(key, 6450, y) + pressSign(press, 7500, y) : pressSign(press, 7000, y);
    const size = PADDED.includes(effect) ? 1600 : 1050;
    return sign + glyph(effect, [key ? 8800 : 8600, y], size, ink.light, 1.3);
  });
  return rows.join('');
}

const lighting = (keys: readonly string[]): Lit =>
  Object.fromEntries(keys.map((key) => [key, 'yellow']));

/** Seen from above, with a ring round each lit key: they are small on so large a body. */
function speakerKeys(model: string, keys: readonly string[]): string {
  const solids = productOf(model, lighting(keys)).map((solid) => place(solid, pose({ nod: 26 })));
  const seen = fit(solids, firstColour(model), { margin: 0.07 });
  const rings = keys.map((key) => {
    const [x, y] = seen.find(solids[0]?.marks?.[key] ?? [0, 0, 0]);
    return `<circle cx="${x}" cy="${y}" r="470" ${pen(orange, 110)}/>`;
  });
  return seen.svg + rings.join('');
}

export type Key = 'power' | 'function' | 'volume';

/** A close look at a key of a device other than earbuds, as a square drawing. */
export function keyView(model: string, key: Key): string {
  const { form } = deviceOf(model);
  const volume = form === 'headphones' ? ['plusminus'] : ['plus', 'minus'];
  // Only speakers have a key of its own for the power.
  const single = key === 'power' && form === 'speaker' ? 'power' : 'multi';
  const keys = key === 'volume' ? volume : [single];
  return form === 'speaker'
    ? speakerKeys(model, keys)
    : drawDevice(model, 0, 'key', lighting(keys)).svg;
}

export const onKey =
  (key: Key, ...operations: Operation[]) =>
  (model: string): Drawing =>
    picture(SIZE, at(3100, MIDDLE, 0.58, keyView(model, key)) + legend(operations, MIDDLE));

function onBud(model: string, side: Side, key: string, operations: Operation[], middle: number) {
  const bud = drawDevice(model, 0, side, lighting([key])).svg;
  const letter = lettering(side, [900, 900], 620, grey, 2.2);
  return picture(SIZE, letter + at(3300, MIDDLE + 150, 0.48, bud) + legend(operations, middle));
}

export const onButton =
  (side: Side, ...operations: Operation[]) =>
  (model: string): Drawing =>
    onBud(model, side, keyOf(model), operations, MIDDLE);

/** The legend stands high, since the page lays the label of a mode below it. */
export const onSensor =
  (side: Side, ...operations: Operation[]) =>
  (model: string): Drawing =>
    onBud(model, side, 'touch', operations, 2600);

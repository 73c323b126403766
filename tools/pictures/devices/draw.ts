/*
 * Turns a model, a colour and a view into a painted SVG drawing. The view decides which solids are
 * built; then the framing step works out a zoom and an offset, and the solids are painted back to
 * front with the finishes of the colour. Products without lit keys are kept per model and shared
 * between drawings, so they must not be changed in place. Shadows point to a gradient that is
 * exported separately and has to be present in the SVG that holds the drawing.
 */
import { type Box, bounds, CANVAS, type Painted, paint } from '../render/paint.ts';
import { type Facet, join, type Solid } from '../render/solid.ts';
import { length, sub } from '../render/vector.ts';
import { openCase } from './case.ts';
import { corded } from './corded.ts';
import { type BudShape, pair, single } from './earbuds.ts';
import { heldBud, type Press, pressingHand } from './hand.ts';
import { headphoneKeys, headphones } from './headphones.ts';
import { type Device, devices } from './models.ts';
import { neckband } from './neckband.ts';
import { type ColourCode, finishes, type Lit } from './palette.ts';
import { speaker } from './speaker.ts';

/**
 * A share of CANVAS left free on each side, even when the area to fill has another size.
 */
const MARGIN = 0.12;

/**
 * A flat ellipse under the box: from left 100 to right 300 with bottom 400, its centre is 200, 398
 * and its radii are 82 and 17.
 */
const shadow = ({ left, right, bottom }: Box, strength: number) => {
  const [x, wide] = [(left + right) / 2, (right - left) / 2];
  return `<ellipse cx="${x}" cy="${bottom - wide * 0.02}" rx="${wide * 0.82}" ry="${wide * 0.17}" fill="url(#ground)" opacity="${strength}"/>`;
};

export const GROUND = `<radialGradient id="ground">${[0.5, 0.42, 0.27, 0.13, 0.045, 0.01, 0]
  .map((dark, i) => `<stop offset="${i / 6}" stop-color="#0b0d10" stop-opacity="${dark}"/>`)
  .join('')}</radialGradient>`;

/** Lets a part run out softly, such as the arm behind a hand. */
function fadeOut(svg: string, from: readonly [number, number], to: readonly [number, number]) {
  const [[x1, y1], [x2, y2]] = [from, to];
  // The id comes from the starting point, so that fades starting at different points in one
  // drawing get their own gradient and mask.
  const name = `fade${x1}_${y1}`;
  return `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
<mask id="m${name}" maskUnits="userSpaceOnUse" x="-${CANVAS}" y="-${CANVAS}" width="${3 * CANVAS}" height="${3 * CANVAS}"><rect x="-${CANVAS}" y="-${CANVAS}" width="${3 * CANVAS}" height="${3 * CANVAS}" fill="url(#${name})"/></mask>
<g mask="url(#m${name})">${svg}</g>`;
}

interface Frame {
  zoom: number;
  x: number;
  y: number;
}

/** Draws things one after the other, so that the first stands at the back. */
export function compose(things: readonly Solid[], code: ColourCode, frame: Frame): Painted {
  // Every thing is painted with the blockers of all of them, so that one can shade another, such
  // as a hand the device it touches.
  const blockers = things.flatMap((thing) => thing.blockers);
  const painted = things.map((thing) => {
    const { svg, box, find } = paint({ ...thing, blockers }, finishes(code), frame);
    // The ends of a fade are points of the solid; `find` turns them into places in the picture,
    // where the mask is drawn.
    const { fade } = thing;
    return { svg: fade ? fadeOut(svg, find(fade[0]), find(fade[1])) : svg, box, find };
  });
  // All things share one frame, so the first `find` serves for all. The empty painting only
  // supplies one when there are no things.
  const [{ find } = paint({ facets: [], blockers: [] }, {}, frame)] = painted;
  const edge = (pick: (box: Box) => number, most: (...values: number[]) => number) =>
    most(...painted.map(({ box }) => pick(box)));
  // Each shadow comes right before its own thing, and so falls over the things behind it. Things
  // marked aloft get none.
  return {
    svg: painted
      .map(({ svg, box }, i) => (things[i]?.aloft ? svg : shadow(box, 0.8) + svg))
      .join(''),
    box: {
      left: edge(({ left }) => left, Math.min),
      top: edge(({ top }) => top, Math.min),
      right: edge(({ right }) => right, Math.max),
      bottom: edge(({ bottom }) => bottom, Math.max),
    },
    find,
  };
}

/** Fills an area of the drawing but for a margin. */
export function fit(
  things: readonly Solid[],
  code: ColourCode,
  { width = CANVAS, height = CANVAS, margin = MARGIN } = {},
): Painted {
  const { left, right, top, bottom } = bounds(join(...things));
  // The tighter direction decides. If CANVAS were 1000, the default margin would leave 760 each
  // way, and a thing 400 wide and 500 high would get the smaller of 1.9 and 1.52.
  const zoom = Math.min(
    (width - 2 * margin * CANVAS) / (right - left),
    (height - 2 * margin * CANVAS) / (bottom - top),
  );
  return compose(things, code, {
    zoom,
    x: width / 2 - ((left + right) / 2) * zoom,
    y: height / 2 - ((top + bottom) / 2) * zoom,
  });
}

/** Enlarges the part that carries the keys; what lies farther off fades away. */
function closeUp(thing: Solid, code: ColourCode): Painted {
  const { focus, rim } = thing.marks ?? {};
  if (!focus || !rim) throw new Error('Nothing to look at closely');
  const reach = length(sub(rim, focus));
  // Only the first corner of a facet is measured, and a facet without corners counts as near. The
  // extra tenth keeps facets that straddle the edge of the view: with a reach of 150, those up to
  // 165 away.
  const near = ({ corners: [corner = focus] }: Facet) => length(sub(corner, focus)) < reach * 1.1;
  const half = CANVAS / 2;
  const zoom = half / reach;
  // Painting nothing at this zoom without an offset tells where the focus would land; the frame
  // below shifts that place to the middle.
  const [x, y] = paint({ facets: [], blockers: [] }, {}, { zoom, x: 0, y: 0 }).find(focus);
  const part = { ...thing, facets: thing.facets.filter(near), aloft: true };
  const painted = compose([part], code, { zoom, x: half - x, y: half - y });
  // The lens is clear up to 0.8 of its radius and then fades out. Only the SVG is replaced; `box`
  // and `find` stay those of the unmasked painting.
  return {
    ...painted,
    svg: `<radialGradient id="near"><stop offset=".8" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
<mask id="lens"><circle cx="${half}" cy="${half}" r="${half}" fill="url(#near)"/></mask>
<g mask="url(#lens)">${painted.svg}</g>`,
  };
}

/**
 * Without a default case, strict type checks reject a new form of device until it is handled here.
 */
function product(device: Device, lit: Lit): Solid[] {
  switch (device.form) {
    case 'earbuds':
      return pair(device.shape, lit);
    case 'headphones':
      return [headphones(device.shape, lit)];
    case 'neckband':
      return [neckband(device.shape, lit)];
    case 'corded':
      return [corded(device.shape, lit)];
    case 'speaker':
      return [speaker(device.shape, lit)];
  }
}

function keys(device: Device, lit: Lit, code: ColourCode): Painted {
  // The left cup is built alone here, so it can be fitted whole instead of being cut out of the
  // full headphones.
  if (device.form === 'headphones') {
    return fit([{ ...headphoneKeys(device.shape, lit), aloft: true }], code, { margin: 0.06 });
  }
  if (device.form === 'neckband') {
    return closeUp(neckband(device.shape, lit, false), code);
  }
  if (device.form === 'corded') return closeUp(corded(device.shape, lit), code);
  throw new Error('Only headphones, neckbands and cords have keys on a rim or a module');
}

/** Models in several colours are built once and only painted anew. */
const built = new Map<string, Solid[]>();

export function deviceOf(model: string): Device {
  const device = devices[model];
  if (!device) throw new Error(`No drawing for the model ${model}`);
  return device;
}

export const firstColour = (model: string): ColourCode => deviceOf(model).colours[0] ?? 'BK';

export function productOf(model: string, lit: Lit = {}): Solid[] {
  // The store is keyed by model alone, so a product with lit keys must bypass it, or its
  // highlights would turn up in later plain drawings.
  if (Object.keys(lit).length > 0) return product(deviceOf(model), lit);
  const known = built.get(model) ?? product(deviceOf(model), lit);
  built.set(model, known);
  return known;
}

export function budShape(model: string): BudShape {
  const device = deviceOf(model);
  if (device.form !== 'earbuds') throw new Error(`${model} has no separate buds`);
  return device.shape;
}

/** Where a hand comes from, so that it covers little of what it presses on. */
const pressing: Record<Exclude<Device['form'], 'earbuds'>, Press> = {
  headphones: { from: 'right', lean: -50, nod: 10 },
  neckband: { lean: 40, turn: 40 },
  corded: { lean: 40, turn: 40 },
  speaker: { lean: -40, nod: 20 },
};

function inHand(model: string, lit: Lit): Solid[] {
  const device = deviceOf(model);
  if (device.form === 'earbuds') return [heldBud(device.shape, lit)];
  const things = productOf(model, lit);
  // The first lit key is the one pressed: with `minus` lit the finger goes there, and with nothing
  // lit it goes to `multi`.
  const key = Object.keys(lit)[0] ?? 'multi';
  const at = things.find(({ marks }) => marks?.[key])?.marks?.[key];
  if (!at) throw new Error(`${model} has no key called ${key}`);
  // The hand comes last so that it is painted in front of the device.
  return [...things, pressingHand(at, pressing[device.form])];
}

/**
 * - product: as on a shop's page
 * - L, R: one earbud large, its keys in view
 * - case: both earbuds in the open charging case
 * - hand: one earbud between two fingers, or a finger on the key of a larger device
 * - key: a close look at the keys, on devices that have them on a rim or a module
 */
type View = 'product' | 'L' | 'R' | 'case' | 'hand' | 'key';

export function drawDevice(
  model: string,
  colour: number | ColourCode,
  view: View = 'product',
  lit: Lit = {},
): Painted {
  // A number picks from the model's own colours, and one past the end is refused below. A code is
  // taken as given, without a look at whether the model comes in it.
  const code = typeof colour === 'string' ? colour : deviceOf(model).colours[colour];
  if (!code) throw new Error(`${model} has no colour ${colour}`);
  switch (view) {
    case 'product':
      return fit(productOf(model, lit), code);
    case 'case':
      return fit([openCase(budShape(model), ['L', 'R'])], code);
    case 'hand':
      return fit(inHand(model, lit), code, { margin: 0.06 });
    case 'key':
      return keys(deviceOf(model), lit, code);
    // Only L and R are left here, which is why `view` can be passed on as the side of the bud.
    default:
      return fit([{ ...single(budShape(model), view, lit), aloft: true }], code, { margin: 0.06 });
  }
}

/** A device on its cable, on the head and in the ear. */
import { openCase } from '../../devices/case.ts';
import { budShape, compose, deviceOf, firstColour, fit, productOf } from '../../devices/draw.ts';
import { bud } from '../../devices/earbuds.ts';
import { ear, head, wornBud } from '../../devices/person.ts';
import { type Drawing, picture } from '../../drawing.ts';
import { glyph } from '../../glyphs.ts';
import { lettering } from '../../lettering.ts';
import { enlarge, join, place } from '../../render/solid.ts';
import { pose } from '../../render/vector.ts';
import { pen } from '../scenes.ts';
import { arrow, SIZE } from '../steps.ts';
import { grey, ink, orange, quiet } from '../themes.ts';
import { MIDDLE } from './keyScenes.ts';

const CABLE = '#8d9499';

/**
 * The plug ends at x 2660, a little beyond the cable's start at 2600, so it hides the cable's end
 * when painted after it.
 */
const powerSource = `<path d="M950 4750H600M950 5250H600" ${pen(CABLE, 110)}/>
<rect x="900" y="4400" width="1300" height="1200" rx="220" fill="#fff" stroke="${quiet.light}" stroke-width="50"/>
<rect x="2200" y="4820" width="460" height="360" rx="80" fill="${CABLE}"/>${glyph('bolt', [1550, 5000], 760, orange)}`;

/**
 * The filling covers 900 of the 1700 units of width, so the battery reads as partly charged.
 */
const chargingBattery = `<rect x="900" y="1500" width="1700" height="920" rx="190" ${pen(ink.light, 90)}/><path d="M2780 1820v280" ${pen(ink.light, 120)}/>
<rect x="1060" y="1660" width="900" height="600" rx="80" fill="${orange}"/>`;

/** Where the cable goes behind each kind of device, in parts of its width and height. */
const sockets = {
  headphones: [0.2, 0.86],
  corded: [0.16, 0.64],
  speaker: [0.2, 0.62],
  earbuds: [0.2, 0.72],
  neckband: [0.2, 0.8],
} as const;

export function charge(model: string): Drawing {
  const { form } = deviceOf(model);
  // Earbuds are charged in their case, so the open case with both buds takes the place of the
  // product itself.
  const things = form === 'earbuds' ? [openCase(budShape(model), ['L', 'R'])] : productOf(model);
  const { svg, box } = fit(things, firstColour(model), {
    width: 6400,
    height: 2 * MIDDLE,
    margin: 0.07,
  });
  const [across, down] = sockets[form];
  const left = 3500;
  // The box is measured before the drawing is moved, so x needs `left` added while y does not. For
  // headphones with a box from 500 to 5500, x is 3500 + 500 + 5000 * 0.2 = 5000.
  const [x, y] = [
    left + box.left + (box.right - box.left) * across,
    box.top + (box.bottom - box.top) * down,
  ];
  // Each control point shares the height of its end, so the cable leaves the plug and reaches the
  // device level. It is painted first, and the device covers its far end.
  const cable = `<path d="M2600 5000C3700 5000 ${x - 2000} ${y} ${x} ${y}" ${pen(CABLE, 130)}/>`;
  return picture(
    SIZE,
    `${cable}${powerSource}${chargingBattery}<g transform="translate(${left})">${svg}</g>`,
  );
}

export function wearHeadphones(model: string): Drawing {
  // Out of the pose of a shop's page: the keys, which lie at the back, then look at the viewer.
  const upright = productOf(model).map((solid) =>
    place(place(solid, pose({ nod: -8 })), pose({ turn: -38 })),
  );
  // The head is brought to the headphones' size and position before the two are joined; from then
  // on they turn as one and cannot drift apart.
  const wearer = place(enlarge(head(), 1.8), pose({ turn: 180 }, [0, 90, -10]));
  const whole = place(join(wearer, ...upright), pose({ turn: 158, nod: -3 }));
  const { svg } = fit([{ ...whole, aloft: true }], firstColour(model), {
    height: 2 * MIDDLE,
    margin: 0.02,
  });
  // An arrow with a head at both ends, for sliding up and down; one stands on each side of the
  // head.
  const slide = (x: number) =>
    arrow(`M${x} 1200V2800`, `M${x - 300} 1480l300-300 300 300M${x - 300} 2520l300 300 300-300`);
  // R stands on the left, as the wearer's right side does when seen from the front.
  const letters =
    lettering('R', [2400, 3700], 560, grey, 2.2) + lettering('L', [7600, 3700], 560, grey, 2.2);
  return picture(SIZE, svg + slide(2400) + slide(7600) + letters);
}

/**
 * Only x is free. `takeOff` puts the ear at 7300 and the bud at 2300, leaving room for its arrow
 * from 6500 to 3800.
 */
const leftEar = (x: number) =>
  compose([{ ...ear(), aloft: true }], 'BK', { zoom: 17, x, y: 3300 }).svg;

const leftBud = (model: string, x: number, y: number) =>
  compose(
    [{ ...place(bud(budShape(model), 'L'), pose({ turn: 8, nod: 4 })), aloft: true }],
    firstColour(model),
    { zoom: 6, x, y },
  ).svg;

/**
 * The curved arrow has a head at both ends and bulges to the right of the ear, which shows turning
 * the bud either way.
 */
export const wearBuds = (model: string): Drawing =>
  picture(
    SIZE,
    compose([{ ...wornBud(budShape(model)), aloft: true }], firstColour(model), {
      zoom: 6,
      x: 4700,
      y: 3300,
    }).svg +
      lettering('L', [1900, 1100], 620, grey, 2.2) +
      arrow(
        'M7100 2100Q8200 3500 7100 4900',
        'M7130 2640L7080 2080L7640 2150M7130 4360L7080 4920L7640 4850',
      ),
  );

/** The bud leaves the ear, and the music rests. */
export const takeOff = (model: string): Drawing =>
  picture(
    SIZE,
    leftEar(7300) +
      leftBud(model, 2300, 4100) +
      arrow('M6500 3750Q5200 4400 3800 4200', 'M4230 3900L3770 4200L4150 4600') +
      glyph('pause', [2300, 1500], 1300, ink.light),
  );

/** A device with the phone that it is paired with or set from. */
import { onScreen, phone } from '../../devices/companions.ts';
import { compose, drawDevice } from '../../devices/draw.ts';
import { type Drawing, picture } from '../../drawing.ts';
import { type GlyphName, glyph } from '../../glyphs.ts';
import { lettering } from '../../lettering.ts';
import { place } from '../../render/solid.ts';
import { pose } from '../../render/vector.ts';
import { blue, rune } from '../bluetooth.ts';
import { pen, screen, screenLight } from '../scenes.ts';
import { holdAt, SIZE } from '../steps.ts';
import { grey, ink, yellow } from '../themes.ts';
import { at, keyView, MIDDLE } from './keyScenes.ts';

const WHITE = '#fff';

/** The artwork is 100 by 205. */
function phoneShowing(artwork: string, y: number, zoom: number): string {
  const held = { ...place(phone(), pose({ turn: -14, nod: 3 })), aloft: true };
  const seen = compose([held], 'SV', { zoom, x: 7900, y });
  return screenLight + seen.svg + onScreen(seen, held.marks, [100, 205], screen(100, 205, artwork));
}

const link = (y: number) =>
  `<path d="M5500 ${y}H6400" ${pen(grey, 110, 'stroke-dasharray="1 280"')}/>`;

const product = (model: string) => at(2900, MIDDLE, 0.62, drawDevice(model, 0).svg);

const deviceList = `<circle cx="50" cy="58" r="24" fill="${blue}"/>${rune(50, 58, 32, WHITE)}
<rect x="10" y="104" width="80" height="24" rx="7" fill="${WHITE}"/><path d="M19 116h36" ${pen(ink.light, 5)}/><path d="M68 116l5 5 9-10" ${pen(blue, 3.6)}/>
<path d="M19 146h46M19 168h34" ${pen(WHITE, 5, 'opacity=".35"')}/>`;

const pairing = link(MIDDLE);

export const pairBuds = (model: string): Drawing =>
  picture(SIZE, product(model) + pairing + phoneShowing(deviceList, MIDDLE, 10.5));

export const pairByKey = (model: string): Drawing =>
  picture(
    SIZE,
    at(2800, 3000, 0.5, keyView(model, 'power')) +
      holdAt(5200, 5350, 0.5) +
      pairing +
      phoneShowing(deviceList, MIDDLE, 10.5),
  );

export const inApp =
  (artwork: string) =>
  (model: string): Drawing =>
    picture(SIZE, product(model) + link(MIDDLE) + phoneShowing(artwork, MIDDLE, 10.5));

/** Leaves the lower right corner to the labels of the modes. */
export const aboveLabels =
  (artwork: string) =>
  (model: string): Drawing =>
    picture(SIZE, product(model) + link(2250) + phoneShowing(artwork, 2250, 8.2));

/** The page shows it as a low strip, so its few things are large. */
export function presets(model: string): Drawing {
  const names: GlyphName[] = ['airplane', 'onTheGo', 'officeStudy'];
  const signs = names.map((name, i) => glyph(name, [4300 + i * 2200, 1400], 1600, ink.light, 1.2));
  return picture([300, 84], at(1500, 1400, 0.34, drawDevice(model, 0).svg) + signs.join(''));
}

// What the app shows, reduced to signs

const choice = (name: GlyphName, y: number, isChosen: boolean) =>
  `<circle cx="50" cy="${y}" r="26" fill="${isChosen ? yellow : WHITE}" opacity="${isChosen ? 1 : 0.16}"/>${glyph(name, [50, y], 46, isChosen ? ink.light : WHITE, 1.5)}`;

const slider = (path: string, x: number, y: number) =>
  `<path d="${path}" ${pen(WHITE, 3, 'opacity=".5"')}/><circle cx="${x}" cy="${y}" r="6.5" fill="${yellow}"/>`;

export const artwork = {
  modes:
    choice('noiseCanceling', 42, true) +
    choice('hearThrough', 103, false) +
    choice('ambienceOff', 164, false),
  level: choice('hearThrough', 76, true) + slider('M16 142h68', 62, 142),
  bands: [84, 104, 126, 108, 78]
    .map((y, i) => slider(`M${18 + i * 16} 56v96`, 18 + i * 16, y))
    .join(''),
  swap: `${lettering('L', [24, 102], 26, WHITE, 2.2)}${lettering('R', [77, 102], 26, WHITE, 2.2)}
<path d="M24 76Q50 46 76 76M77 63v14H63M76 129Q50 159 24 129M23 142v-14h14" ${pen(yellow, 4.5)}/>`,
  battery: `<rect x="16" y="85" width="62" height="34" rx="7" ${pen(WHITE, 3.5)}/><path d="M85 97v10" ${pen(WHITE, 4)}/><rect x="22" y="91" width="38" height="22" rx="3" fill="${yellow}"/>`,
};

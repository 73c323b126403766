/*
 * Draws three kinds of background: scenes showing a pair of buds, a repeating honeycomb and an
 * empty stage. A scene takes its colours from one table entry, and its SVG text is put together in
 * painting order: backdrop, faint glyph, buds, haze. That order matters, since later elements
 * cover earlier ones, and the haze rectangle at the end relies on a gradient defined in the
 * backdrop. The exported table holds functions, so nothing is drawn until a picture is asked for.
 */
import { compose, productOf } from '../devices/draw.ts';
import { type Drawing, picture } from '../drawing.ts';
import { glyph } from '../glyphs.ts';
import { CANVAS } from '../render/paint.ts';

/** The information block of the device home, which these pictures fill. */
const BLOCK = [390, 280] as const;
/**
 * Height in canvas units that keeps the block's shape: 280 / 390, or about 0.718 of CANVAS.
 */
const HEIGHT = (CANVAS * BLOCK[1]) / BLOCK[0];

interface Scene {
  /**
   * Gradient stops from the glow's middle through halfway to the rim.
   */
  sky: readonly [string, string, string];
  light: string;
  /** The picture's lower part carries the texts: dark ones on Q2, white ones elsewhere. */
  haze: string;
}

/**
 * Checked with `satisfies` rather than annotated, so the keys stay literal and `edition` accepts
 * only these names.
 */
const scenes = {
  Q1: { sky: ['#5d3f8f', '#2b1a4d', '#120a24'], light: '#b48cf2', haze: '#120a24' },
  Q2: { sky: ['#fff6c9', '#f6d873', '#f0c14b'], light: '#ffffff', haze: '#fdf3cc' },
  Q3: { sky: ['#4d7a52', '#1f3d2a', '#0c1a12'], light: '#e0b23f', haze: '#0c1a12' },
  Q4: { sky: ['#2f5480', '#152742', '#0a1322'], light: '#ff7a3d', haze: '#0a1322' },
} satisfies Record<string, Scene>;

/** Scattered, but at every run in the same places. */
const scatter = (count: number, seed: number) =>
  Array.from({ length: count }, (_, i) => {
    // The fraction of a much enlarged sine looks random yet depends only on i, n and seed.
    // `Math.abs` keeps it within 0 and 1, 1 excluded. Counting from i + 1 matters: with a factor
    // of 0, all three parts of the first dot would be equal.
    const part = (n: number) => Math.abs(Math.sin((i + 1) * n + seed) * 43758.5453) % 1;
    return [part(12.9898), part(78.233), part(37.719)] as const;
  });

/**
 * Dots get a radius from 10 to 36 and an opacity from 0.25 to 0.75, both from the same number, so
 * larger ones are also stronger. The ellipses fade outwards: the first has stroke 34 and opacity
 * 0.5, the fourth 13 and 0.17.
 */
const backdrop = ({ sky, light, haze }: Scene, seed: number) => `<defs>
<radialGradient id="sky" cx=".5" cy=".34" r=".8"><stop stop-color="${sky[0]}"/><stop offset=".5" stop-color="${sky[1]}"/><stop offset="1" stop-color="${sky[2]}"/></radialGradient>
<linearGradient id="haze" x1="0" y1="0" x2="0" y2="1"><stop offset=".6" stop-color="${haze}" stop-opacity="0"/><stop offset="1" stop-color="${haze}" stop-opacity=".85"/></linearGradient></defs>
<rect width="${CANVAS}" height="${HEIGHT}" fill="url(#sky)"/>
${scatter(46, seed)
  .map(
    ([x, y, size]) =>
      `<circle cx="${x * CANVAS}" cy="${y * HEIGHT}" r="${10 + size * 26}" fill="${light}" opacity="${0.25 + size * 0.5}"/>`,
  )
  .join('')}
<g fill="none" stroke="${light}">${[2300, 2900, 3700, 4800]
  .map(
    (r, i) =>
      `<ellipse cx="${CANVAS / 2}" cy="${HEIGHT * 0.42}" rx="${r}" ry="${r * 0.42}" transform="rotate(-16 ${CANVAS / 2} ${HEIGHT * 0.42})" stroke-width="${34 - i * 7}" opacity="${0.5 - i * 0.11}"/>`,
  )
  .join('')}</g>`;

/**
 * The name's digit seeds the scatter: Q1 gives character code 49, Q4 gives 52, so each edition has
 * its own dots.
 */
function edition(name: keyof typeof scenes): Drawing {
  const scene = scenes[name];
  const buds = compose(productOf('NKP-LUN7'), name, { zoom: 7, x: 5000, y: HEIGHT * 0.39 });
  return picture(
    BLOCK,
    `${backdrop(scene, name.charCodeAt(1))}<g opacity=".16">${glyph(name, [CANVAS * 0.83, HEIGHT * 0.32], 2700, scene.light)}</g>${buds.svg}<rect width="${CANVAS}" height="${HEIGHT}" fill="url(#haze)"/>`,
  );
}

/** A honeycomb whose left edge meets its right one, and its top its bottom. */
function tile(): Drawing {
  const [width, height] = [96, 166];
  // A hexagon standing on its point, with x and y as its middle: 96 wide and about 110.67 high.
  const cell = (x: number, y: number) =>
    `M${x} ${y - 55.333}l48 27.667v55.333l-48 27.667-48-27.667v-55.333z`;
  // Rows lie 83 apart (27.667 + 55.333), so two rows make the height of 166. The corner cells are
  // cut by the edges and completed by the neighbouring tiles; the dots at x 0 and 96 are halves
  // that join in the same way.
  const cells = [
    [0, 0],
    [96, 0],
    [48, 83],
    [0, 166],
    [96, 166],
  ];
  return picture(
    [width, height],
    `<rect width="${width}" height="${height}" fill="#101216"/><path d="${cells.map(([x = 0, y = 0]) => cell(x, y)).join('')}" fill="none" stroke="#2a2f38" stroke-width="1.2"/>
<g fill="#59626f"><circle cx="48" cy="27.667" r="1.7"/><circle cx="0" cy="110.667" r="1.7"/><circle cx="96" cy="110.667" r="1.7"/></g>`,
    width,
  );
}

/** A stage for the limited edition of LUN1; its picture is shown on top. */
const tavelo = (): Drawing =>
  picture(
    BLOCK,
    `<defs><radialGradient id="spot" cx=".5" cy=".42" r=".62"><stop stop-color="#584284"/><stop offset=".55" stop-color="#261a40"/><stop offset="1" stop-color="#0e0a18"/></radialGradient>
<linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#d7bcff" stop-opacity=".5"/><stop offset="1" stop-color="#d7bcff" stop-opacity="0"/></linearGradient></defs>
<rect width="${CANVAS}" height="${HEIGHT}" fill="url(#spot)"/>
${[-2300, -900, 900, 2300]
  .map(
    (lean) =>
      `<path d="M${5000 + lean * 1.5} 0h260L${5000 - lean * 0.25 + 900} ${HEIGHT}h-1800z" fill="url(#beam)" opacity=".22"/>`,
  )
  .join('')}
<ellipse cx="5000" cy="${HEIGHT * 0.68}" rx="3400" ry="560" fill="#b48cf2" opacity=".13"/><ellipse cx="5000" cy="${HEIGHT * 0.68}" rx="2300" ry="350" fill="#b48cf2" opacity=".18"/>`,
  );

export const editions: Record<string, () => Drawing> = {
  lun7_gx_background: tile,
  lun7_gx_modelImage_q1: () => edition('Q1'),
  lun7_gx_modelImage_q2: () => edition('Q2'),
  lun7_gx_modelImage_q3: () => edition('Q3'),
  lun7_gx_modelImage_q4: () => edition('Q4'),
  tavelo_background: tavelo,
};

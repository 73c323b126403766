import { laptop, onScreen, phone } from '../devices/companions.ts';
import { compose, drawDevice, fit } from '../devices/draw.ts';
import { pair, plainBud, single } from '../devices/earbuds.ts';
import { ear, head, wornBud } from '../devices/person.ts';
import { type Drawing, picture, square } from '../drawing.ts';
import { glyph } from '../glyphs.ts';
import { lettering } from '../lettering.ts';
import { CANVAS } from '../render/paint.ts';
import { place } from '../render/solid.ts';
import { pose } from '../render/vector.ts';
import { grey, ink, orange, red, type Theme, themes, yellow } from './themes.ts';

/** The scenes' own units: ten to a point. */
export const pen = (colour: string, width: number, more = '') =>
  `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}`;

export const screenLight = `<defs><linearGradient id="screen" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#5d6b78"/><stop offset="1" stop-color="#262d35"/></linearGradient></defs>`;
export const screen = (width: number, height: number, content = '') =>
  `<rect width="${width}" height="${height}" rx="${width * 0.09}" fill="url(#screen)"/><path d="M0 0h${width * 0.7}L0 ${height * 0.6}z" fill="#fff" opacity=".05"/>${content}`;

/** Sound that travels: arcs about a point, towards an angle. */
const waves = ([x, y]: readonly [number, number], angle: number, colour: string, radii: number[]) =>
  radii
    .map((r, i) => {
      const [a, b] = [angle - 32, angle + 32].map((degrees) => (degrees * Math.PI) / 180) as [
        number,
        number,
      ];
      const at = (turn: number) => `${x + Math.cos(turn) * r} ${y + Math.sin(turn) * r}`;
      return `<path d="M${at(a)}A${r} ${r} 0 0 1 ${at(b)}" ${pen(colour, 42, `opacity="${1 - i * 0.24}"`)}/>`;
    })
    .join('');

function multipoint(theme: Theme): Drawing {
  const left = place(phone(), pose({ turn: 22, nod: 4 }));
  const right = place(laptop(), pose({ turn: -20, nod: 8 }));
  const shell = theme === 'dark' ? 'SV' : 'GY';
  const hand = compose([left], shell, { zoom: 6, x: 1500, y: 2450 });
  const desk = compose([right], shell, { zoom: 5.6, x: 7650, y: 3250 });
  const buds = compose(pair(plainBud), theme === 'dark' ? 'GY' : 'BK', {
    zoom: 3.9,
    x: 4650,
    y: 5550,
  });
  const link = pen(ink[theme], 64, 'stroke-dasharray="1 150"');
  return picture(
    [300, 220],
    `${screenLight}${hand.svg}${onScreen(hand, left.marks, [100, 205], screen(100, 205, glyph('call', [50, 100], 50, '#fff', 1.5)))}
${desk.svg}${onScreen(desk, right.marks, [300, 190], screen(300, 190, glyph('play', [150, 95], 60, '#fff')))}
<path d="M1600 4250C1650 5450 2250 5950 3100 5950" ${link}/><path d="M7500 4350C7450 5500 6900 6050 6100 6050" ${link}/>
${buds.svg}`,
  );
}

function misplaced(): Drawing {
  const held = place(phone(), pose({ turn: 18, nod: 4, lean: -6 }));
  const lost = single(plainBud, 'R');
  const hand = compose([held], 'SV', { zoom: 9.5, x: 2350, y: 3300 });
  const bud = compose([lost], 'GY', { zoom: 4.8, x: 7900, y: 4900 });
  const alert = `<circle cx="50" cy="86" r="24" fill="${red}"/>${lettering('!', [50, 86], 24, '#fff', 3.2)}
<rect x="20" y="126" width="60" height="7" rx="3.5" fill="#fff" opacity=".75"/><rect x="30" y="141" width="40" height="7" rx="3.5" fill="#fff" opacity=".4"/>`;
  return picture(
    [300, 220],
    `${screenLight}<ellipse cx="7900" cy="5750" rx="1750" ry="620" fill="${yellow}" opacity=".16"/><ellipse cx="7900" cy="5750" rx="1150" ry="400" fill="${yellow}" opacity=".28"/>
${hand.svg}${onScreen(hand, held.marks, [100, 205], screen(100, 205, alert))}
<path d="M4200 4700Q5300 5600 6100 5600" ${pen(grey, 50, 'stroke-dasharray="1 150"')}/>${waves([3750, 1250], -30, red, [420, 700])}${bud.svg}`,
  );
}

function camera(theme: Theme): Drawing {
  const face = head();
  const turns = [40, 0, -40];
  const people = turns.map((turn, i) =>
    compose([place(face, pose({ turn, nod: 3 }))], 'BK', {
      zoom: 4.7,
      x: 1900 + i * 3100,
      y: 1680,
    }),
  );
  const held = place(phone(), pose({ turn: 180, nod: -10 }));
  const seen = compose([held], 'SV', { zoom: 3, x: 5000, y: 3700 });
  const [x, y] = seen.find(held.marks?.topRight ?? [0, 0, 0]);
  const lenses = [150, 370].map(
    (down) =>
      `<circle cx="${x + 150}" cy="${y + down}" r="85" fill="#34393f" stroke="#6f767d" stroke-width="22"/>`,
  );
  const arrow = pen(ink[theme], 55);
  return picture(
    [230, 105],
    `${people.map(({ svg }) => svg).join('')}${seen.svg}${lenses.join('')}
<path d="M3850 500Q3300 260 2850 480M3010 250L2800 500L3120 590" ${arrow}/><path d="M6150 500Q6700 260 7150 480M6990 250L7200 500L6880 590" ${arrow}/>`,
  );
}

const sphere = (size: number, tints: readonly [string, string], line: string) => `
<radialGradient id="ball" cx=".35" cy=".3" r=".8"><stop stop-color="${tints[0]}"/><stop offset="1" stop-color="${tints[1]}"/></radialGradient>
<g transform="scale(${size / 100})"><g ${pen(line, 1.5)}><path d="M12 62A42 15 -18 0 1 88 38" opacity=".55"/><path d="M30 12A42 15 62 0 1 70 88" opacity=".55"/></g>
<circle cx="50" cy="50" r="21" fill="url(#ball)"/>
<g ${pen(line, 1.9)}><path d="M88 38A42 15 -18 0 1 12 62"/><path d="M70 88A42 15 62 0 1 30 12"/></g>
<circle cx="81" cy="48.5" r="4" fill="${yellow}"/><circle cx="24.5" cy="28" r="3" fill="${orange}"/><circle cx="57" cy="79" r="3.4" fill="#4aa3d8"/></g>`;

const immersive = (theme: Theme): Drawing =>
  square(
    200,
    `<g transform="translate(30 2)">${sphere(140, theme === 'dark' ? ['#ffffff', '#8d9499'] : ['#767d84', '#16181b'], ink[theme])}</g>
${lettering('360', [100, 156], 19, ink[theme], 2.1)}${lettering('REALITY AUDIO', [100, 182], 11, ink[theme], 1.7)}`,
    200,
  );

/** Corners of a measuring frame. */
const frame = (x: number, y: number, size: number, leg: number) => {
  const [r, b] = [x + size, y + size];
  return `M${x} ${y + leg}V${y}H${x + leg}M${r - leg} ${y}H${r}V${y + leg}M${r} ${b - leg}V${b}H${r - leg}M${x + leg} ${b}H${x}V${b - leg}`;
};

function measured(): Drawing {
  const height = (CANVAS * 230) / 340;
  const pictured = fit([{ ...wornBud(plainBud), aloft: true }], 'BK', { height, margin: 0.1 });
  const noise = [0, 1, 2, 3, 4, 5, 6].map((i) => {
    const tall = [300, 700, 1200, 800, 1350, 600, 300][i] ?? 0;
    return `M${900 + i * 260} ${height / 2 - tall / 2}v${tall}`;
  });
  const calm = [0, 1, 2, 3, 4, 5, 6].map((i) => {
    const tall = [160, 300, 420, 300, 460, 260, 140][i] ?? 0;
    return `M${7540 + i * 260} ${height / 2 - tall / 2}v${tall}`;
  });
  return picture(
    [340, 230],
    `<path d="${noise.join('')}" ${pen(grey, 100)}/>${pictured.svg}<path d="${calm.join('')}" ${pen(orange, 100)}/>
<circle cx="5000" cy="${height / 2}" r="3050" ${pen(grey, 26, 'stroke-dasharray="10 150" opacity=".8"')}/>`,
  );
}

const small = (things: Parameters<typeof fit>[0], more = ''): Drawing =>
  square(44, fit(things, 'SV', { margin: 0.13 }).svg + more);

function handset(): Drawing {
  const held = place(phone(), pose({ turn: 24, nod: 6, lean: -8 }));
  const seen = fit([held], 'SV', { margin: 0.04 });
  return square(
    44,
    `${screenLight}${seen.svg}${onScreen(seen, held.marks, [100, 205], screen(100, 205, glyph('play', [52, 102], 52, yellow)))}`,
  );
}

/** The outline of a solid as a line on a camera picture: light, with a dark rim. */
const outlined = (
  svg: string,
  colour: string,
  thick: number,
) => `<filter id="line" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">
<feColorMatrix in="SourceAlpha" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 9 -4.5" result="shape"/>
<feMorphology in="shape" operator="dilate" radius="${thick}" result="wide"/><feComposite in="wide" in2="shape" operator="out" result="edge"/>
<feFlood flood-color="${colour}"/><feComposite in2="edge" operator="in" result="bright"/>
<feMorphology in="edge" operator="dilate" radius="${thick * 0.35}" result="rim"/><feColorMatrix in="rim" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 .5 0" result="soft"/><feMerge><feMergeNode in="soft"/><feMergeNode in="bright"/></feMerge></filter>
<g filter="url(#line)">${svg.replace(/<ellipse[^>]*>/g, '')}</g>`;

const face = (turn: number): Drawing => {
  const [width, height] = [260, 340];
  const person = fit([place(head(), pose({ turn }))], 'BK', {
    height: (CANVAS * height) / width,
    margin: 0.05,
  });
  return picture([width, height], outlined(person.svg, '#ffffff', 70));
};

function cropGuide(): Drawing {
  const shape = fit([ear()], 'BK', { margin: 0.16 });
  return square(
    150,
    `${outlined(shape.svg, yellow, 90)}<path d="${frame(300, 300, 9400, 1500)}" ${pen('#fff', 170)}/>`,
  );
}

export const sample = (): Drawing =>
  square(
    120,
    `<defs><linearGradient id="cheek" x1="0" y1="0" x2="1" y2=".5"><stop stop-color="#dcc8ba"/><stop offset="1" stop-color="#b9a292"/></linearGradient></defs>
<rect width="${CANVAS}" height="${CANVAS}" fill="url(#cheek)"/><path d="M5200 0H10000V10000H8600C9300 6800 9000 3400 5200 0z" fill="#5c4a40"/><path d="M5200 0H10000V2200C8800 800 7300 100 5200 0z" fill="#4d3d35"/>
${fit([ear()], 'BK', { margin: 0.13 }).svg}`,
  );

/** What fingers do on a photo; white, for the dark layer that lies over it. */
const gesture = (paths: string, dots: readonly (readonly [number, number])[]) =>
  square(
    100,
    `<rect x="14" y="14" width="72" height="72" rx="8" ${pen('#fff', 2, 'stroke-dasharray="5 6" opacity=".55"')}/>${dots
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="9" fill="#fff" opacity=".3"/><circle cx="${x}" cy="${y}" r="5.5" fill="#fff"/>`,
      )
      .join('')}<path d="${paths}" ${pen('#fff', 3.4)}/>`,
    100,
  );

function unlock(): Drawing {
  return picture(
    [130, 80],
    `<circle cx="34" cy="42" r="21" fill="${yellow}" opacity=".28"/><circle cx="34" cy="42" r="13" fill="${yellow}"/>
<path d="M34 40.5v16M34 40.5a3.6 3.6 0 0 1 7.2 0v11l8.8 2.3a5 5 0 0 1 3.7 5.5l-1.5 8.2a5 5 0 0 1-5 4.2H38.5a6 6 0 0 1-4.7-2.3l-7-8.9a3.6 3.6 0 0 1 5.3-4.9L34 57" fill="#fff" stroke="#4a4d4d" stroke-width="2.4" stroke-linejoin="round" stroke-linecap="round"/>
<path d="M64 42h13M72 36.5l6 5.5-6 5.5" ${pen(grey, 2.8)}/>
<path d="M95 40v-8a8.5 8.5 0 0 1 16.5-3" ${pen('#8d9499', 4.4)}/><rect x="89" y="39" width="29" height="24" rx="5.5" fill="#8d9499"/><circle cx="103.5" cy="49" r="3" fill="#303333"/><path d="M103.5 50v5" stroke="#303333" stroke-width="2.6" stroke-linecap="round"/>`,
    130,
  );
}

const perTheme = (name: string, draw: (theme: Theme) => Drawing) =>
  Object.fromEntries(themes.map((theme) => [`${name}_${theme}`, () => draw(theme)]));

export const scenes: Record<string, () => Drawing> = {
  ...perTheme('multipoint_description', multipoint),
  ...perTheme('camera_description', camera),
  ...perTheme('rudi_360ra_logo', immersive),
  misplace_alert_catch: misplaced,
  rudi360ra_logo: () => square(40, sphere(100, ['#c9ced2', '#5d646a'], grey), 100),
  nc_personalize_symbol: measured,
  ear_calibration: () =>
    small([ear()], `<path d="${frame(500, 500, 9000, 2200)}" ${pen(grey, 420)}/>`),
  smartphone: handset,
  face_outline_front: () => face(0),
  face_outline_side: () => face(-78),
  ear_crop_guide: cropGuide,
  ear_sample: sample,
  direction_guide: () =>
    square(120, `<path d="M104 60H24M50 30L20 60l30 30" ${pen('#fff', 11)}/>`, 120),
  frame_move: () =>
    gesture(
      'M50 36V22M44 27l6-6 6 6M50 64v14M44 73l6 6 6-6M36 50H22M27 44l-6 6 6 6M64 50h14M73 44l6 6-6 6',
      [[50, 50]],
    ),
  frame_zoomin: () =>
    gesture('M36 64L23 77M23 67v10h10M64 36L77 23M67 23h10v10', [
      [42, 58],
      [58, 42],
    ]),
  frame_zoomout: () =>
    gesture('M33 67L44 56M44 66V56H34M67 33L56 44M66 44H56V34', [
      [26, 74],
      [74, 26],
    ]),
  operation_lock: unlock,
  stv2_va_button: () => square(220, drawDevice('NKP-STV2', 0, 'key', { multi: 'yellow' }).svg),
};

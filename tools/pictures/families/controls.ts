/*
 * Makes the small signs of the controls as SVG: media buttons, equalizer sketches, loops of key
 * modes, pins and badges. Helpers return a fragment, a finished drawing or, in the case of `sign`,
 * a function that draws; `controls` holds functions alone, so a picture is made when it is asked
 * for. Entries that follow the theme go through `inThemes`, which makes one for each theme. The
 * last argument of `square` and `picture` sets the units of the view, in which the coordinates of
 * the fragments count.
 */
import { circle } from '../../../src/Icons/shapes.ts';
import { type Drawing, picture, square } from '../drawing.ts';
import { type GlyphName, glyph } from '../glyphs.ts';
import { lettering } from '../lettering.ts';
import { grey, ink, quiet, red, type Theme, themes, yellow } from './themes.ts';

type Drawings = Record<string, () => Drawing>;

const media: Record<string, GlyphName> = {
  play: 'play',
  pause: 'pause',
  backward: 'previous',
  forward: 'next',
};

const suffix = { light: '', dark: '_d' } as const;

const inThemes = (key: (theme: Theme) => string, draw: (theme: Theme) => Drawing): Drawings =>
  Object.fromEntries(themes.map((theme) => [key(theme), () => draw(theme)]));

/**
 * The skip signs get a wider picture, 30 by 24, and a glyph centre at 15 to match. `backward`
 * becomes `backward_enabled` in the light theme and `backward_enabled_d` in the dark one.
 */
const mediaButtons = Object.entries(media).map(([name, shape]) =>
  inThemes(
    (theme) => `${name}_enabled${suffix[theme]}`,
    (theme) =>
      shape === 'play' || shape === 'pause'
        ? square(24, glyph(shape, [12, 12], 23, ink[theme]), 24)
        : picture([30, 24], glyph(shape, [15, 12], 23, ink[theme]), 30),
  ),
);

/** Faders at the heights of a smile curve. */
const graphic = (theme: Theme) => {
  // y grows downwards, so 30 is the highest fader and 60 the lowest.
  const heights = [34, 44, 56, 60, 52, 40, 30];
  return heights
    .map((y, i) => {
      // Seven faders 18 apart run from 21 to 129 and so stand centred in the width of 150.
      const x = 21 + i * 18;
      return `<path d="M${x} 16v58" stroke="${quiet[theme]}" stroke-width="3"/><path d="M${x} ${y}V74" stroke="${ink[theme]}" stroke-width="3"/><rect x="${x - 6}" y="${y - 4.5}" width="12" height="9" rx="3" fill="${ink[theme]}"/>`;
    })
    .join('');
};

const parametric = (theme: Theme) => {
  const grid =
    [22, 45, 68].map((y) => `M10 ${y}H140`).join('') +
    [42, 75, 108].map((x) => `M${x} 12V78`).join('');
  // The same three points are written into both curve paths below, as the ends of their segments;
  // move one and the paths have to follow, or the dot leaves the line.
  const points = [
    [34, 30],
    [68, 58],
    [112, 27],
  ];
  return `<path d="${grid}" stroke="${quiet[theme]}" stroke-width="1"/>
<path d="M10 45C22 45 24 30 34 30S52 58 68 58 94 27 112 27 128 45 140 45V78H10z" fill="${ink[theme]}" opacity=".1"/>
<path d="M10 45C22 45 24 30 34 30S52 58 68 58 94 27 112 27 128 45 140 45" fill="none" stroke="${ink[theme]}" stroke-width="2.6"/>
${points.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="5" fill="${yellow}" stroke="${ink[theme]}" stroke-width="2.2"/>`).join('')}`;
};

/**
 * The names become part of the keys, as in `eq_type_geq_dark`; here the theme is spelt out instead
 * of going through `suffix`.
 */
const equalizerTypes = { geq: graphic, peq: parametric };

/** White signs on dark plates read in both themes. */
const PLATE = '#3f444a';

/**
 * The glyph gets 1.72 times the radius, so its size stays within the plate's diameter: 44.7 of 52
 * at radius 26.
 */
const disc = (name: GlyphName, [x, y]: readonly [number, number], radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${PLATE}"/>${glyph(name, [x, y], radius * 1.72, '#fff', 1.7)}`;

/** The modes that a key goes through, in a loop. */
const cycle = (...modes: GlyphName[]): Drawing => {
  const gap = 92;
  // Centres the row on 150: three modes stand at 58, 150 and 242, two at 104 and 196.
  const left = 150 - ((modes.length - 1) * gap) / 2;
  const last = left + (modes.length - 1) * gap;
  // One arrow for each gap, set at its middle. Between discs at 58 and 150 it runs from 93 to 114,
  // clear of their edges at 84 and 124.
  const steps = modes.slice(1).map((_, i) => {
    const x = left + gap * (i + 0.5);
    return `M${x - 11} 34h20M${x + 3} 28l7 6-7 6`;
  });
  const pen = `fill="none" stroke="${grey}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"`;
  return picture(
    [300, 84],
    `${modes.map((mode, i) => disc(mode, [left + i * gap, 34], 26)).join('')}
<path d="${steps.join('')}M${last} 64v2a8 8 0 0 1-8 8H${left + 8}a8 8 0 0 1-8-8v-3M${left - 5} 68l5-6 5 6" ${pen}/>`,
    300,
  );
};

/**
 * `content` is laid over the pin last and counts in its units: the round head has its centre at
 * 22, 20.5.
 */
const pin = (content: string): Drawing =>
  picture(
    [44, 52],
    `<defs><linearGradient id="pin" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="#4b4f54"/><stop offset="1" stop-color="#191a1a"/></linearGradient></defs>
<ellipse cx="22" cy="49" rx="7" ry="2" opacity=".28"/>
<path d="M22 49.5C13.5 40.5 4 32.5 4 20.5a18 18 0 0 1 36 0c0 12-9.5 20-18 29z" fill="url(#pin)" stroke="#fff" stroke-width="2"/>${content}`,
    44,
  );

const headphonesGlyph = `<path d="M13.5 24v-3.5a8.5 8.5 0 0 1 17 0V24" fill="none" stroke="#fff" stroke-width="2.2"/>
<rect x="11.5" y="21" width="5.6" height="9" rx="2.4" fill="#fff"/><rect x="26.9" y="21" width="5.6" height="9" rx="2.4" fill="#fff"/>`;

/** A dial of the key patterns: its letter on a dark plate. */
const pattern = (letter: string) =>
  square(
    40,
    `<rect x="2" y="2" width="36" height="36" rx="11" fill="${PLATE}"/><rect x="2" y="2" width="36" height="18" rx="11" fill="#fff" opacity=".06"/>${lettering(letter, [20, 20], 14, '#fff', 2.2)}`,
    40,
  );

/**
 * Gives back a function, so its result stands in `controls` without an arrow; the disc touches all
 * four sides of its square.
 */
const sign = (name: GlyphName) => () => square(30, disc(name, [15, 15], 15), 30);

const service = (content: string) => square(44, content, 44);

export const controls: Drawings = {
  ...Object.assign({}, ...mediaButtons),
  ...inThemes(
    (theme) => `volume_icon${suffix[theme]}`,
    (theme) => square(24, glyph('volume', [12, 12], 24, ink[theme]), 24),
  ),
  ...Object.assign(
    {},
    ...Object.entries(equalizerTypes).map(([name, draw]) =>
      inThemes(
        (theme) => `eq_type_${name}_${theme}`,
        (theme) => picture([150, 90], draw(theme), 150),
      ),
    ),
  ),
  cycle_nc_off_ht: () => cycle('noiseCanceling', 'ambienceOff', 'hearThrough'),
  cycle_off_ht: () => cycle('ambienceOff', 'hearThrough'),
  cycle_nc_off: () => cycle('noiseCanceling', 'ambienceOff'),
  cycle_nc_ht: () => cycle('noiseCanceling', 'hearThrough'),
  FindYourNK_marker_TWS_L: () => pin(lettering('L', [22, 21], 14, '#fff', 2.4)),
  FindYourNK_marker_TWS_R: () => pin(lettering('R', [22, 21], 14, '#fff', 2.4)),
  FindYourNK_marker_HP: () => pin(headphonesGlyph),
  keyassign_A: () => pattern('A'),
  keyassign_B: () => pattern('B'),
  keyassign_C: () => pattern('C'),
  keyAssignIconNoiseCanceling: sign('noiseCanceling'),
  keyAssignIconHearThrough: sign('hearThrough'),
  keyAssignIconQuickHT: sign('quickHearThrough'),
  keyAssignIconEarDetection: sign('earDetection'),
  keyAssignIconVoiceDetection: sign('speech'),
  QG_noise_cancel: sign('noiseCanceling'),
  QG_hear_through: sign('hearThrough'),
  QG_off: sign('ambienceOff'),
  help: () => square(44, glyph('question', [22, 22], 44, grey), 44),
  black_border_circle_24: () =>
    square(
      24,
      `<circle cx="12" cy="12" r="10" fill="#fff" stroke="#191a1a" stroke-width="2.4"/>`,
      24,
    ),
  firmware_available: () =>
    square(
      44,
      `<path d="M19.4 7.2a3 3 0 0 1 5.2 0l14.6 25.3a3 3 0 0 1-2.6 4.5H7.4a3 3 0 0 1-2.6-4.5z" fill="${red}"/>
<path d="M22 16v10" stroke="#fff" stroke-width="3.4" stroke-linecap="round"/><circle cx="22" cy="31.3" r="2" fill="#fff"/>`,
      44,
    ),
  // The stroke of 0.1 under the exclamation bar shows as a dot, because round caps are drawn at
  // both its ends.
  shutter_sound_alert: () =>
    square(
      36,
      `${glyph('volume', [19, 18], 30, red)}<circle cx="29" cy="28" r="6.5" fill="${red}" stroke="#fff" stroke-width="1.5"/><path d="M29 24.8v3.4M29 30.9v.1" stroke="#fff" stroke-width="1.8" stroke-linecap="round"/>`,
      36,
    ),
  alexa: () =>
    service(
      `<path d="M22 5a17 17 0 1 0 17 17A17 17 0 0 0 22 5z" fill="#14b8e0"/><path d="M12.5 20v4M17.2 16.5v11M22 13v18M26.8 16.5v11M31.5 20v4" stroke="#fff" stroke-width="2.4" stroke-linecap="round"/>`,
    ),
  // Each bar is given by its colour, its x and half its height. The round caps add 1.8 at both
  // ends, so the path is 3.6 shorter than the bar: a half of 11 is drawn from 12.8 over 18.4 and
  // covers 11 to 33.
  googleAssistant: () =>
    service(
      `<circle cx="22" cy="22" r="16.2" fill="#fff" stroke="#dadce0" stroke-width="1.4"/>${[
        ['#4285f4', 13, 6],
        ['#ea4335', 19, 11],
        ['#fbbc05', 25, 8],
        ['#34a853', 31, 4.5],
      ]
        .map(
          ([tint, x, half]) =>
            `<path d="M${x} ${22 - Number(half) + 1.8}v${2 * Number(half) - 3.6}" stroke="${tint}" stroke-width="3.6" stroke-linecap="round"/>`,
        )
        .join('')}`,
    ),
  device_list_mark: () =>
    picture(
      [20, 40],
      `<path d="M2 0h16v37.5a1 1 0 0 1-1.6.8L10 33.5l-6.4 4.8A1 1 0 0 1 2 37.5z" fill="${yellow}"/><path d="M6 14.5l3 3 5.5-6" fill="none" stroke="#1a1a1a" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
      20,
    ),
  // The `t` commands mirror each wave into the next, and four of 11 fill the 44. Where the two
  // white layers overlap they add up to an opacity of about 0.45.
  sound_scape_default: () =>
    square(
      44,
      `<rect width="44" height="44" rx="8" fill="#8d9499"/><path d="${circle(31, 13, 4)}" fill="#fff" opacity=".5"/>
<path d="M0 27q5.5-6 11 0t11 0 11 0 11 0V36a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8z" fill="#fff" opacity=".22"/><path d="M0 33q5.5-6 11 0t11 0 11 0 11 0V36a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8z" fill="#fff" opacity=".3"/>`,
      44,
    ),
};

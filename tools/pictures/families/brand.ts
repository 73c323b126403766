/*
 * Draws the maker's mark on a field of 100 units and sets it on tiles, plain grounds and layers
 * for icons. The fragments are built once on loading and shared as strings; the entries wrap them
 * at different sizes, and the 100 units stretch to the size given.
 */
import { type Drawing, square } from '../drawing.ts';
import { lettering } from '../lettering.ts';

/**
 * `ink` colours the N alone; the dot and the arc stay yellow.
 */
const mark = (ink: string) => `
<path d="M33 69V33.5L67 66.5V31" fill="none" stroke="${ink}" stroke-width="8.5" stroke-linecap="round" stroke-linejoin="round"/>
<circle cx="67" cy="31" r="7" fill="#f8ea21"/>
<path d="M77.5 22.5a13.5 13.5 0 0 1 0 17" fill="none" stroke="#f8ea21" stroke-width="3.4" stroke-linecap="round"/>`;

const gradient = (name: string, from: string, to: string) =>
  `<linearGradient id="${name}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const night = gradient('night', '#3a3f45', '#101114');
const day = gradient('day', '#ffffff', '#dfe4e6');

/**
 * `fill` has to be the id of the gradient in `defs`, or the tile loses its ground.
 */
const tile = (defs: string, fill: string, ink: string, edge: string) =>
  `${defs}<rect x=".5" y=".5" width="99" height="99" rx="22.5" fill="url(#${fill})" stroke="${edge}"/>${mark(ink)}`;
const darkTile = tile(night, 'night', '#fff', '#0c0d0f');
const lightTile = tile(day, 'day', '#1a1a1a', '#fff');

export const brand: Record<string, () => Drawing> = {
  home_icon: () => square(100, darkTile, 100),
  // The dark variant takes the light tile, as the dark splash does.
  home_icon_dark: () => square(100, lightTile, 100),
  company_logo: () =>
    square(
      100,
      `<rect width="100" height="100" rx="20" fill="#fff"/>${lettering('NORVEK', [50, 50], 13, '#191a1a', 2.3)}`,
      100,
    ),
};

const ground = `${night}<rect width="100" height="100" fill="url(#night)"/><path d="M0 0h100L0 74z" fill="#fff" opacity=".045"/>`;

/** Android moves and crops its layers, so the mark keeps to the middle two thirds. */
const layer = (content: string) => `<g transform="translate(17 17) scale(.66)">${content}</g>`;

/**
 * Works by replacing the exact yellow written in `mark`, so that colour must keep the same
 * spelling in both places.
 */
const whiteMark = mark('#fff').replaceAll('#f8ea21', '#fff');

/** What the phone shows outside the app. The systems cut the corners themselves. */
export const appIcons: Record<string, () => Drawing> = {
  icon: () => square(1024, ground + mark('#fff'), 100),
  'icon-foreground': () => square(512, layer(mark('#fff')), 100),
  'icon-background': () => square(512, ground, 100),
  'icon-monochrome': () => square(512, layer(whiteMark), 100),
  // Android paints its shape in one colour.
  'notification-icon': () =>
    square(96, `<g transform="translate(-35.5 -21) scale(1.5)">${whiteMark}</g>`, 100),
  splash: () => square(300, darkTile, 100),
  'splash-dark': () => square(300, lightTile, 100),
  favicon: () => square(48, darkTile, 100),
};

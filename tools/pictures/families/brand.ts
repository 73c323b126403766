import { type Drawing, square } from '../drawing.ts';
import { lettering } from '../lettering.ts';

const mark = (ink: string) => `
<path d="M33 69V33.500L67 66.500V31" fill="none" stroke="${ink}" stroke-width="8.500" stroke-linecap="round" stroke-linejoin="round"/>
<circle cx="67" cy="31" r="7" fill="#f8ea21"/>
<path d="M77.500 22.500a13.500 13.500 0 0 1 0 17" fill="none" stroke="#f8ea21" stroke-width="3.400" stroke-linecap="round"/>`;

const gradient = (name: string, from: string, to: string) =>
  `<linearGradient id="${name}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const night = gradient('night', '#3a3f45', '#101114');
const day = gradient('day', '#ffffff', '#dfe4e6');

/** The icon's ground without its corners: the systems cut their own. */
export const iconGround = `${night}<rect width="100" height="100" fill="url(#night)"/>
<path d="M0 0h100L0 74z" fill="#fff" opacity=".045"/>`;
export const iconMark = mark('#fff');

const tile = (defs: string, fill: string, ink: string, edge: string) =>
  square(
    100,
    `${defs}<rect x=".5" y=".5" width="99" height="99" rx="22.500" fill="url(#${fill})" stroke="${edge}"/>${mark(ink)}`,
    100,
  );

export const brand: Record<string, () => Drawing> = {
  home_icon: () => tile(night, 'night', '#fff', '#0c0d0f'),
  home_icon_dark: () => tile(day, 'day', '#1a1a1a', '#fff'),
  company_logo: () =>
    square(
      100,
      `<rect width="100" height="100" rx="20" fill="#fff"/>${lettering('NORVEK', [50, 50], 13, '#191a1a', 2.3)}`,
      100,
    ),
};

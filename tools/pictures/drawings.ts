import type { Drawing } from './drawing.ts';
import { drawnKeys } from './keys.ts';

const first = (key: string): Drawing => {
  const hue = [...key].reduce((sum, c) => (sum * 31 + c.charCodeAt(0)) % 360, 7);
  const bud = (x: number, turn: number) => `<g transform="translate(${x} 54) rotate(${turn})">
    <ellipse cx="0" cy="-21" rx="8" ry="9" fill="hsl(${hue} 12% 62%)"/>
    <rect x="-17" y="-18" width="34" height="40" rx="17" fill="url(#body)"/>
    <circle cy="1" r="10" fill="none" stroke="hsl(${hue} 50% 70%)" stroke-width="1.4"/></g>`;
  return {
    width: 100,
    height: 100,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs>
    <linearGradient id="body" x1="0" y1="0" x2="1" y2="1">
    <stop stop-color="hsl(${hue} 22% 58%)"/><stop offset="1" stop-color="hsl(${hue} 22% 26%)"/>
    </linearGradient></defs>${bud(32, 14)}${bud(68, -14)}</svg>`,
  };
};

export const drawings: Record<string, Drawing> = Object.fromEntries(
  drawnKeys.map((key) => [key, first(key)]),
);
const thumb = drawings.black_border_circle_24;
if (thumb) thumb.format = 'png';

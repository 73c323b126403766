/*
 * Draws three schematic phone screens as SVG text: a settings row, a panel of quick tiles and a
 * list of devices. They are put together from small helpers that return fragments, in a view 230
 * units wide for 230 points, so one unit is one point. Later fragments cover earlier ones, so the
 * order within a template is the order of the layers.
 */
import { fit } from '../devices/draw.ts';
import { pair, plainBud } from '../devices/earbuds.ts';
import { type Drawing, picture } from '../drawing.ts';
import { CANVAS } from '../render/paint.ts';

/**
 * `x` and `y` are the centre. The path is drawn on a grid of 24, and the stroke scales with it: at
 * size 18 the factor is 0.75 and the stroke of 2.2 comes out 1.65 wide.
 */
export const rune = (x: number, y: number, size: number, colour: string) =>
  `<path transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})" d="M6.5 7.5l11 9-5.5 4.5V3l5.5 4.5-11 9" fill="none" stroke="${colour}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * A bar in place of text, with `x` at its left end and `y` at its middle.
 */
const word = (x: number, y: number, width: number, colour = '#c9cdd1') =>
  `<rect x="${x}" y="${y - 3.5}" width="${width}" height="7" rx="3.5" fill="${colour}"/>`;
export const blue = '#2f7bf0';
const green = '#34c45a';

/**
 * Set in by half a unit because a stroke straddles its edge; at a width of 230 the outline then
 * reaches from 0 to 230 and is not cropped.
 */
const sheet = (width: number, height: number, fill = '#f1f4f4') =>
  `<rect x=".5" y=".5" width="${width - 1}" height="${height - 1}" rx="14" fill="${fill}" stroke="#d3d8d8"/>`;
/**
 * `x` is the left edge, `y` the middle. The knob sits 11 from the right end, where the rounded cap
 * has its centre, which reads as on.
 */
const toggle = (x: number, y: number) =>
  `<rect x="${x}" y="${y - 11}" width="38" height="22" rx="11" fill="${green}"/><circle cx="${x + 27}" cy="${y}" r="9" fill="#fff"/>`;

/** A row of the settings with the switch turned on. */
const settings = (): Drawing =>
  picture(
    [230, 110],
    `${sheet(230, 110)}<rect x="14" y="14" width="202" height="40" rx="10" fill="#fff"/><rect x="24" y="22" width="24" height="24" rx="6" fill="${blue}"/>${rune(36, 34, 18, '#fff')}${word(58, 34, 64, '#4a4d4d')}${toggle(168, 34)}
<rect x="14" y="62" width="202" height="34" rx="10" fill="#fff"/><rect x="24" y="67" width="24" height="24" rx="6" fill="#adb3b3"/>${word(58, 79, 88)}<path d="M198 74l5 5-5 5" fill="none" stroke="#adb3b3" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
    230,
  );

/** The quick controls with the tile turned on. */
const tiles = (): Drawing =>
  picture(
    [230, 110],
    `${sheet(230, 110, '#59616b')}${[0, 1, 2, 3]
      .map((i) => {
        const [x, on] = [35 + i * 53.3, i === 1];
        return `<circle cx="${x}" cy="46" r="${on ? 23 : 19}" fill="${on ? blue : '#fff'}" fill-opacity="${on ? 1 : 0.24}"/>${on ? rune(x, 46, 28, '#fff') : `<circle cx="${x}" cy="46" r="6" fill="#fff" opacity=".55"/>`}${word(x - 15, 86, 30, on ? '#fff' : '#a3aab2')}`;
      })
      .join('')}`,
    230,
  );

/** The phone's list of devices, the product tapped and linked. */
const list = (): Drawing =>
  picture(
    [230, 140],
    `${sheet(230, 140)}${[0, 1, 2]
      .map((i) => {
        const y = 12 + i * 40;
        return `<rect x="14" y="${y}" width="202" height="36" rx="10" fill="#fff"/>${i === 1 ? '' : `${word(30, y + 18, 74)}${word(176, y + 18, 26, '#e3e6e8')}`}`;
      })
      .join('')}
<rect x="14" y="52" width="202" height="36" rx="10" fill="${blue}" fill-opacity=".12" stroke="${blue}" stroke-width="1.6"/><g transform="translate(20 53) scale(${34 / CANVAS})">${fit(pair(plainBud), 'BK').svg}</g>${word(62, 70, 70, '#4a4d4d')}
<path d="M184 70l6 6 11-12" fill="none" stroke="${blue}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
    230,
  );

export const bluetooth: Record<string, () => Drawing> = {
  bluetooth_setting1: settings,
  bluetooth_setting2: tiles,
  bluetooth_device_list: list,
};

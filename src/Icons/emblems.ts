import { icon } from './icon';
import { circle, rectangle } from './shapes';

/** The horned helmet of colour variant Q1. */
export const MorgrimIconSvg = icon({
  canvas: 16,
  solid:
    'M8 3.4c1.2 0 2.3.3 3.2.9C12.9 4 14 2.9 14.4 1c1 2.6.4 5-1.5 6 .1.4.1.8.1 1.2v4.2l-2.2 2.4-1-2.2H6.2l-1 2.2L3 12.4V8.2c0-.4 0-.8.1-1.2C1.2 6 .6 3.6 1.6 1 2 2.9 3.1 4 4.8 4.3c.9-.6 2-.9 3.2-.9z' +
    'M4.6 8l2.6 1.3v1.2H5.6zM11.4 8L8.8 9.3v1.2h1.6z',
});

/** The one-eyed hatchling of colour variant Q2. */
export const PikkoIconSvg = icon({
  canvas: 16,
  solid:
    'M7.4 3.7C7.2 2.6 6.6 1.9 5.6 1.5a.7.7 0 0 1 .5-1.3C7.4.7 8.2 1.5 8.6 2.7 9.2 2 10 1.6 11 1.5a.7.7 0 0 1 .2 1.4c-.9.1-1.6.5-2 1.1 3 .6 5 3.1 5 6.4v3.7c0 1-1.2 1.5-1.9.8l-.9-.9-1.3 1.1c-.4.3-.9.3-1.2 0L8 14.2l-1 .9c-.3.3-.8.3-1.2 0L4.5 14l-.9.9c-.7.7-1.9.2-1.9-.8v-3.7c0-3.6 2.4-6.3 5.7-6.7z' +
    circle(8, 8.7, 2.6) +
    circle(8.6, 8.4, 1.2),
});

/** The visored helmet of colour variant Q3. */
export const RangerIconSvg = icon({
  canvas: 16,
  solid:
    'M8 .8l1.1 1.7c3 .5 4.9 2.8 4.9 5.9v2.9l-3.1 3.7H5.1L2 11.3V8.4c0-3.1 1.9-5.4 4.9-5.9z' +
    'M3.6 7.3L8 8.8l4.4-1.5v2.3L8 11.3 3.6 9.6zM6.5 12.7h3v.9h-3z',
});

/** The lightning robot of colour variant Q4. */
export const BoltIconSvg = icon({
  canvas: 16,
  solid:
    rectangle(2.4, 2, 11.2, 12, 3) +
    rectangle(0.4, 6, 1.2, 4, 0.5) +
    rectangle(14.4, 6, 1.2, 4, 0.5) +
    'M9.2 3.8L5 8.8h2.5L6.7 12.4 11 7.3H8.5z',
});

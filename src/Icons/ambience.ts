import { icon } from './icon';
import { arc, circle, dots } from './shapes';

export const AirplaneSvg = icon({
  canvas: 44,
  line:
    'M36.6 7.4C37.7 8.5 36.6 10.8 34.9 12.5L31.1 16.3 33.5 30.3 31.2 32.6 25.4 22 21.2 26.2 21.8 30.7 20.1 32.4 17 27 11.6 23.9 13.3 22.2 17.8 22.8 22 18.6 11.4 12.8 13.7 10.5 27.7 12.9 31.5 9.1C33.2 7.4 35.5 6.3 36.6 7.4z' +
    'M12.5 31.5L6 38M8 27.5L5.7 29.8M16.5 36L14.2 38.3',
});

export const OnTheGoSvg = icon({
  canvas: 44,
  line:
    circle(29.5, 13, 4) +
    'M29.5 5.7v.1M29.5 20.2v.1M22.2 13h.1M36.7 13h.1M24.3 7.8l.1.1M34.6 18.1l.1.1M24.3 18.2l.1-.1M34.6 7.9l.1-.1' +
    'M5.7 37.5h32.6M8.5 37.5V14.5h9v23M17.5 27h9v10.5M26.5 37.5V24.5h9v13M12 19.5h2M12 24.5h2M12 29.5h2M30 29.5h2',
});

export const OfficeStudySvg = icon({
  canvas: 44,
  line:
    'M5.7 33h32.6M8.5 33v5.3M35.5 33v5.3' +
    'M21 28.5v-8a1.5 1.5 0 0 1 1.5-1.5h11a1.5 1.5 0 0 1 1.5 1.5v8M18.5 33l2.5-4.5h14l2.5 4.5' +
    'M8.5 33a3.5 3 0 0 1 7 0M12 30L8.5 19.5L14.5 12M11.5 9.5a5.2 5.2 0 0 1 8 6.6z',
});

export const HomeSvg = icon({
  canvas: 44,
  line: 'M5.7 37h32.6M6.5 21.5L22 7.5L37.5 21.5M10.5 18v19M33.5 18v19M18 37V26.5h8V37',
});

export const TrainSvg = icon({
  canvas: 44,
  line:
    'M17 5.7h10a6 6 0 0 1 6 6V26a4 4 0 0 1-4 4H15a4 4 0 0 1-4-4V11.7a6 6 0 0 1 6-6z' +
    'M11 20h22M15.5 11.5h13M16 30L9.5 38.3M28 30L34.5 38.3M13 34.3h18',
  solid: dots(1.4, [16, 25], [28, 25]),
});

export const OptimizedSvg = icon({
  canvas: 44,
  line: circle(22, 22, 16) + circle(22, 22, 10) + circle(22, 22, 4),
  solid: dots(2, [33.3, 10.7], [6, 22], [22, 32], [29.1, 14.9]),
});

export const AmbienceOffSvg = icon({
  canvas: 44,
  line: `${circle(22, 21, 11.5)}M19.4 18.4l5.2 5.2M24.6 18.4l-5.2 5.2`,
});

export const HearThroughSvg = icon({
  canvas: 44,
  line: `${arc(19, 22, 11, 115, 425)}M5.7 22H33M33 18.3v7.4L38.3 22z`,
});

/** Noise that grows quiet inside a ring. */
export const NoiseCancelingSvg = icon({
  canvas: 44,
  line: 'M5.7 25L7.2 19.5L9 28L10.8 16.5L12.7 25L14.3 22H18',
  solid: dots(0.9, [21, 22], [23.8, 22], [26.6, 22], [29.4, 22]),
  more: [{ line: arc(24, 22, 11, -54, 234), pen: 2.6 }],
});

export const QuickHearThroughSvg = icon({
  canvas: 44,
  line:
    arc(22.5, 22, 10, -58, 58) +
    arc(22.5, 22, 10, 122, 238) +
    'M14 22h24M34.3 18.2L38.3 22l-4 3.8M5.7 20v4M9.8 17.5v9',
});

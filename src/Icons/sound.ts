import { icon } from './icon';
import { arc, circle, dots, rectangle } from './shapes';

export const BalanceSvg = icon({
  canvas: 44,
  line: 'M22 6v32',
  solid: dots(1.7, [15.5, 22], [28.5, 22]) + dots(3, [8.5, 22], [35.5, 22]),
});

export const CallSvg = icon({
  canvas: 44,
  line: 'M24.75 28.85a1.5 1.5 0 0 0 1.82-.45l.53-.7A3 3 0 0 1 29.5 26.5H34a3 3 0 0 1 3 3V34a3 3 0 0 1-3 3A27 27 0 0 1 7 10a3 3 0 0 1 3-3h4.5a3 3 0 0 1 3 3v4.5a3 3 0 0 1-1.2 2.4l-.7.53a1.5 1.5 0 0 0-.44 1.85 21 21 0 0 0 9.59 9.57z',
});

export const EqualizerSvg = icon({
  canvas: 44,
  line:
    circle(10.5, 27, 3.2) +
    circle(22, 16, 3.2) +
    circle(33.5, 27, 3.2) +
    'M10.5 6.5v17.3M10.5 30.2v7.3M22 6.5v6.3M22 19.2v18.3M33.5 6.5v17.3M33.5 30.2v7.3',
});

export const LowLatencySvg = icon({
  canvas: 44,
  line:
    `${arc(22, 24, 16.3, -125, 125)}M23.8 22.2L30.5 15.5` +
    'M22 12v2M10.5 24h2M31.5 24h2M13.9 15.9l1.4 1.4',
  solid: circle(22, 24, 2.4),
});

export const PrivateTimerSvg = icon({
  canvas: 44,
  line: `${circle(22, 22, 16)}M22 10v4M22 22l6.5 4.5`,
});

export const SoundscapeSvg = icon({
  canvas: 44,
  line:
    circle(22, 22, 16) +
    'M7.2 16q3.7-4 7.4 0t7.4 0 7.4 0 7.4 0M6 22q4-4 8 0t8 0 8 0 8 0M7.2 28q3.7-4 7.4 0t7.4 0 7.4 0 7.4 0',
});

export const VolumeStepSvg = icon({
  canvas: 44,
  line: 'M5.7 17.5h5L19 10v24l-8.3-7.5h-5z',
  solid: [11.5, 18.5, 25.5, 32.5].map((y) => dots(1.3, [25, y], [31, y], [37, y])).join(''),
});

/** Quarter rings in the corners of a square, half rings on its sides. */
const bgmArcs = [3.4, 6.8].map((radius) =>
  [
    arc(7, 7, radius, 90, 180),
    arc(37, 7, radius, 180, 270),
    arc(37, 37, radius, 270, 360),
    arc(7, 37, radius, 0, 90),
    arc(22, 7, radius, 90, 270),
    arc(37, 22, radius, 180, 360),
    arc(22, 37, radius, 270, 450),
    arc(7, 22, radius, 0, 180),
  ].join(''),
);

export const BgmModeSvg = icon({ canvas: 44, line: bgmArcs.join('') });

export const CodecSvg = icon({
  canvas: 44,
  solid:
    dots(1.2, [8, 13], [8, 22], [8, 31]) +
    dots(1.9, [15.5, 13], [15.5, 22], [15.5, 31]) +
    dots(2.7, [24.5, 13], [24.5, 22], [24.5, 31]) +
    circle(35, 22, 3.6),
});

export const SpeechRecognitionSvg = icon({
  canvas: 44,
  pen: 1.2,
  line: 'M7 20.5v3M12 17v10M17 12.5v19M22 7v30M27 12.5v19M32 17v10M37 20.5v3',
});

export const BuiltInMusicPlayerSvg = icon(
  {
    canvas: 44,
    line: `${circle(11, 32, 4.5)}${circle(31, 28, 4.5)}M15.5 32V11.5l20-4V28M15.5 17.5l20-4`,
  },
  { size: 16 },
);

export const VolumeUpSvg = icon(
  {
    canvas: [14, 11],
    pen: 0.9,
    line: 'M8.3 4.2a2 2 0 0 1 0 2.6M10.1 2.7a4.4 4.4 0 0 1 0 5.6M11.9 1.2a6.8 6.8 0 0 1 0 8.6',
    solid:
      'M.7 3.7h1.9L5.7 1a.4.4 0 0 1 .7.3v8.4a.4.4 0 0 1-.7.3L2.6 7.3H.7a.4.4 0 0 1-.4-.4V4.1a.4.4 0 0 1 .4-.4z',
  },
  { size: 20 },
);

export const ChargingCaseSvg = icon({
  canvas: 16,
  line: `${rectangle(1.2, 2.8, 13.6, 10.4, 4)}M1.2 6.6h13.6`,
  solid: circle(8, 9.4, 0.75),
});

/** Two notes: music in a list of sources or of sounds. */
export const A2dpIconSvg = icon({
  canvas: 16,
  line: `${circle(3.8, 11.8, 1.9)}${circle(11.4, 10.6, 1.9)}M5.7 11.8V4.3l7.6-1.5v7.8M5.7 6.7l7.6-1.5`,
});

export const HfpIconSvg = icon({
  canvas: 16,
  line:
    'M7.7 11.1a.6.6 0 0 0 .7-.2l.2-.3a1.2 1.2 0 0 1 1-.5h1.7a1.2 1.2 0 0 1 1.2 1.2v1.7a1.2 1.2 0 0 1-1.2 1.2A10.4 10.4 0 0 1 1.2 4.1a1.2 1.2 0 0 1 1.2-1.2h1.7a1.2 1.2 0 0 1 1.2 1.2v1.7a1.2 1.2 0 0 1-.5 1l-.3.2a.6.6 0 0 0-.2.7 8.2 8.2 0 0 0 3.6 3.4z' +
    'M8.8 4.4a3.6 3.6 0 0 1 2.6 2.6M9.2 1.6a6.4 6.4 0 0 1 5 5',
});

const playTriangle =
  'M7 5.3v13.4a.8.8 0 0 0 1.2.7l10.8-6.7a.8.8 0 0 0 0-1.4L8.2 4.6a.8.8 0 0 0-1.2.7z';

export const PlayingSvg = icon({ canvas: 24, solid: playTriangle });

export const PauseSvg = icon({
  canvas: 24,
  solid: rectangle(6.5, 4.5, 3.6, 15, 1) + rectangle(13.9, 4.5, 3.6, 15, 1),
});

/** A level meter at rest. */
export const PauseIconSvg = icon({
  canvas: 24,
  solid: [4, 7.5, 11, 14.5, 18].map((x) => rectangle(x, 11, 2, 2, 0.6)).join(''),
});

export const DownloadSvg = icon({
  canvas: 24,
  line: 'M12 4.5v10.5M7.5 10.7L12 15.2l4.5-4.5M5.5 19.3h13',
});

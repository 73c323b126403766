import { registerHooks } from 'node:module';
import { arc, circle, rectangle } from '../../src/Icons/shapes.ts';

/** A line drawing on its own square canvas, in one colour. */
interface Glyph {
  canvas: number | [number, number];
  line?: string;
  pen?: number;
  solid?: string;
  color?: string;
  more?: Omit<Glyph, 'canvas' | 'more'>[];
}

// The app's icons are components made from drawings. Here only the drawings are wanted, so their
// maker is replaced by one that hands back what it was given.
const plain = `data:text/javascript,${encodeURIComponent('export const icon = (drawing) => drawing;')}`;
registerHooks({
  resolve(name, context, next) {
    if (!context.parentURL?.includes('/src/Icons/')) return next(name, context);
    return name === './icon' ? { url: plain, shortCircuit: true } : next(`${name}.ts`, context);
  },
});
const [ambience, emblems, sound] = await Promise.all([
  import('../../src/Icons/ambience.ts'),
  import('../../src/Icons/emblems.ts'),
  import('../../src/Icons/sound.ts'),
]);
const fromApp = (icon: unknown) => icon as Glyph;

const triangle = (x: number, width: number, half = 7) => {
  const round = 1.2 * Math.sign(width);
  return `M${x} ${12 - half + 1}v${2 * half - 2}a1 1 0 0 0 ${round * 1.3} .8l${width - round * 1.6} ${-half + 1.2}a1 1 0 0 0 0-1.6l${-(width - round * 1.6)} ${-half + 1.2}a1 1 0 0 0 ${-round * 1.3} .8z`;
};
const speaker =
  'M3 9.2h3.4L11 5.3a.7.7 0 0 1 1.1.6v12.2a.7.7 0 0 1-1.1.6l-4.6-3.9H3a.8.8 0 0 1-.8-.8V10a.8.8 0 0 1 .8-.8z';

export const glyphs = {
  play: {
    canvas: 24,
    solid: 'M7.5 4.9v14.2a1 1 0 0 0 1.5.85l11.6-7.1a1 1 0 0 0 0-1.7L9 4.05a1 1 0 0 0-1.5.85z',
  },
  pause: { canvas: 24, solid: rectangle(6, 4, 4, 16, 1.2) + rectangle(14, 4, 4, 16, 1.2) },
  next: {
    canvas: [30, 24],
    solid: `M3 5.6v12.8a.9.9 0 0 0 1.45.7l8.6-6.4a.9.9 0 0 0 0-1.4l-8.6-6.4A.9.9 0 0 0 3 5.6zM13.4 5.6v12.8a.9.9 0 0 0 1.45.7l8.6-6.4a.9.9 0 0 0 0-1.4l-8.6-6.4a.9.9 0 0 0-1.45.7z${rectangle(24.6, 4.6, 2.6, 14.8, 0.9)}`,
  },
  previous: {
    canvas: [30, 24],
    solid: `M27 5.6v12.8a.9.9 0 0 1-1.45.7l-8.6-6.4a.9.9 0 0 1 0-1.4l8.6-6.4a.9.9 0 0 1 1.45.7zM16.6 5.6v12.8a.9.9 0 0 1-1.45.7l-8.6-6.4a.9.9 0 0 1 0-1.4l8.6-6.4a.9.9 0 0 1 1.45.7z${rectangle(2.8, 4.6, 2.6, 14.8, 0.9)}`,
  },
  playPause: {
    canvas: 24,
    solid: triangle(2.6, 11) + rectangle(15, 5, 2.3, 14, 0.8) + rectangle(19.3, 5, 2.3, 14, 0.8),
  },
  volume: {
    canvas: 24,
    pen: 1.7,
    solid: speaker,
    line: arc(11, 12, 5.2, 48, 132) + arc(11, 12, 9, 48, 132),
  },
  volumeUp: { canvas: 24, pen: 1.8, solid: speaker, line: 'M15.4 12h6.4M18.6 8.8v6.4' },
  volumeDown: { canvas: 24, pen: 1.8, solid: speaker, line: 'M15.4 12h6.4' },
  plus: { canvas: 24, pen: 2.4, line: 'M5.5 12h13M12 5.5v13' },
  minus: { canvas: 24, pen: 2.4, line: 'M5.5 12h13' },
  power: { canvas: 24, pen: 2, line: 'M12 3v8.5M7.2 6.4a8 8 0 1 0 9.6 0' },
  bolt: { canvas: 24, solid: 'M13.6 2.5L5.5 13.4h5.3l-.9 8.1 8.6-11.3h-5.6z' },
  asleep: { canvas: 24, solid: 'M10 3.2a9 9 0 1 0 10.8 10.8A7.6 7.6 0 0 1 10 3.2z' },
  airplane: fromApp(ambience.AirplaneSvg),
  onTheGo: fromApp(ambience.OnTheGoSvg),
  officeStudy: fromApp(ambience.OfficeStudySvg),
  call: fromApp(sound.CallSvg),
  speech: fromApp(sound.SpeechRecognitionSvg),
  noiseCanceling: fromApp(ambience.NoiseCancelingSvg),
  hearThrough: fromApp(ambience.HearThroughSvg),
  quickHearThrough: fromApp(ambience.QuickHearThroughSvg),
  ambienceOff: fromApp(ambience.AmbienceOffSvg),
  earDetection: {
    canvas: 44,
    line: `M15 30.5c-3.4-2.8-5.4-7.3-5.4-12a12.4 12.4 0 0 1 24.8 0c0 6.4-4.7 8-6.2 12.2-1.3 3.7-3.2 7.3-7.2 7.3-3 0-5-1.8-5.7-4.2M16 19a6 6 0 0 1 12 0c0 3.4-3.6 4-3.6 7.2M37.5 8.5l2 2M40 16h1.5`,
    solid: circle(21.8, 20, 2.2),
  },
  question: {
    canvas: 44,
    pen: 2,
    line: `${circle(22, 22, 14)}M17.6 18.6a4.5 4.5 0 1 1 6.7 3.9c-1.5.85-2.3 1.7-2.3 3.3`,
    solid: circle(22, 29.6, 1.4),
  },
  phone: { canvas: 44, pen: 2, line: `${rectangle(13, 5, 18, 34, 3.6)}M19.5 8.7h5` },
  lock: {
    canvas: 24,
    pen: 1.8,
    solid: rectangle(5, 10.5, 14, 9.5, 2.2),
    line: 'M8 10.5V8a4 4 0 0 1 8 0v2.5',
  },
  Q1: fromApp(emblems.MorgrimIconSvg),
  Q2: fromApp(emblems.PikkoIconSvg),
  Q3: fromApp(emblems.RangerIconSvg),
  Q4: fromApp(emblems.BoltIconSvg),
} satisfies Record<string, Glyph>;

export type GlyphName = keyof typeof glyphs;

const layer = ({ line, solid, pen = 1.4 }: Omit<Glyph, 'canvas'>, colour: string) =>
  (solid ? `<path d="${solid}" fill="${colour}" fill-rule="evenodd"/>` : '') +
  (line
    ? `<path d="${line}" fill="none" stroke="${colour}" stroke-width="${pen}" stroke-linecap="round" stroke-linejoin="round"/>`
    : '');

/** A glyph with its middle at a point, `size` high. `bold` thickens its pen for small sizes. */
export function glyph(
  name: GlyphName,
  [x, y]: readonly [number, number],
  size: number,
  colour: string,
  bold = 1,
): string {
  const drawing: Glyph = glyphs[name];
  const { canvas, more = [] } = drawing;
  const [width, height] = typeof canvas === 'number' ? [canvas, canvas] : canvas;
  const zoom = size / height;
  const parts = [drawing, ...more].map(({ pen = 1.4, ...rest }) =>
    layer({ ...rest, pen: pen * bold }, colour),
  );
  return `<g transform="translate(${x - (width / 2) * zoom} ${y - size / 2}) scale(${zoom})">${parts.join('')}</g>`;
}

import { getColor } from '../Logics/Theme/getColor';
import { type Drawing, IconDrawing } from './icon';
import { circle, rectangle } from './shapes';

const handset =
  'M11.47 13.65a.8.8 0 0 0 .97-.24l.28-.37A1.6 1.6 0 0 1 14 12.4h2.4a1.6 1.6 0 0 1 1.6 1.6v2.4a1.6 1.6 0 0 1-1.6 1.6A14.4 14.4 0 0 1 2 3.6a1.6 1.6 0 0 1 1.6-1.6H6a1.6 1.6 0 0 1 1.6 1.6V6a1.6 1.6 0 0 1-.64 1.28l-.37.28a.8.8 0 0 0-.24.99 11.2 11.2 0 0 0 5.12 5.1z';
const handsetLaidDown =
  'M6.83 11.25a.7 .7 0 0 0-.45 .75l.06 .4A1.4 1.4 0 0 1 6.04 13.59l-1.48 1.48a1.4 1.4 0 0 1-1.98 0l-1.49-1.48a1.4 1.4 0 0 1 0-1.98A12.6 12.6 0 0 1 18.91 11.61a1.4 1.4 0 0 1 0 1.98l-1.49 1.48a1.4 1.4 0 0 1-1.98 0l-1.48-1.48a1.4 1.4 0 0 1-.4-1.19l.06-.4a.7 .7 0 0 0-.46-.76 9.8 9.8 0 0 0-6.33 .01z';
const smallHandset =
  'M10.84 12.1a.46.46 0 0 0 .56-.14l.16-.21a.92.92 0 0 1 .74-.37h1.38a.92.92 0 0 1 .92.92v1.38a.92.92 0 0 1-.92.92A8.28 8.28 0 0 1 5.4 6.32a.92.92 0 0 1 .92-.92H7.7a.92.92 0 0 1 .92.92V7.7a.92.92 0 0 1-.37.74l-.21.16a.46.46 0 0 0-.14.56 6.44 6.44 0 0 0 2.94 2.94z';

const speaker =
  'M1.8 7.2h2.6l4-3.4a.5.5 0 0 1 .8.4v11.6a.5.5 0 0 1-.8.4l-4-3.4H1.8a.6.6 0 0 1-.6-.6V7.8a.6.6 0 0 1 .6-.6z';

/** What the functions of a key look like, and the marks of the two voice assistants. */
const guides = new Map<unknown, Drawing>(
  Object.entries({
    PlayPause: {
      canvas: 20,
      solid: `M2 4.6v10.8a.7.7 0 0 0 1.1.6l8-5.4a.7.7 0 0 0 0-1.2l-8-5.4A.7.7 0 0 0 2 4.6z${rectangle(13, 4, 1.8, 12, 0.6)}${rectangle(16.5, 4, 1.8, 12, 0.6)}`,
    },
    TrackForward: {
      canvas: 20,
      solid: `M1.8 5.3v9.4a.6.6 0 0 0 1 .5l6.2-4.7a.6.6 0 0 0 0-1l-6.2-4.7a.6.6 0 0 0-1 .5zM9.6 5.3v9.4a.6.6 0 0 0 1 .5l5.6-4.7a.6.6 0 0 0 0-1l-5.6-4.7a.6.6 0 0 0-1 .5z${rectangle(17, 4.5, 1.6, 11, 0.6)}`,
    },
    TrackBack: {
      canvas: 20,
      solid: `M18.2 5.3v9.4a.6.6 0 0 1-1 .5L11 10.5a.6.6 0 0 1 0-1l6.2-4.7a.6.6 0 0 1 1 .5zM10.4 5.3v9.4a.6.6 0 0 1-1 .5l-5.6-4.7a.6.6 0 0 1 0-1l5.6-4.7a.6.6 0 0 1 1 .5z${rectangle(1.4, 4.5, 1.6, 11, 0.6)}`,
    },
    VolumeUp: {
      canvas: 20,
      pen: 1.2,
      solid: speaker,
      line: 'M11.6 7.9a3.2 3.2 0 0 1 0 4.2M14 5.9a6.3 6.3 0 0 1 0 8.2M16.4 3.9a9.5 9.5 0 0 1 0 12.2',
    },
    VolumeDown: {
      canvas: 20,
      pen: 1.2,
      solid: speaker,
      line: 'M11.6 7.9a3.2 3.2 0 0 1 0 4.2',
    },
    Mute: {
      canvas: 20,
      pen: 1.2,
      solid: 'M7.4 5V4.3a2.6 2.6 0 0 1 5.2 0v5.9zM7.4 8v1.8a2.6 2.6 0 0 0 3.7 2.3z',
      line: 'M3.2 3.2l13.6 13.6M4.8 9.8a5.2 5.2 0 0 0 8.3 4.1M15.2 9.8a5.2 5.2 0 0 1-.5 2.2M10 15v2.7M7.3 17.7h5.4',
    },
    ReceiveCall: { canvas: 20, pen: 0.45, solid: handset, line: handset },
    EndCall: { canvas: 20, pen: 0.45, solid: handsetLaidDown, line: handsetLaidDown },
    RejectCall: {
      canvas: 20,
      pen: 0.75,
      solid: smallHandset,
      line: `${circle(10, 10, 8.5)}M16 4L4 16`,
      more: [{ line: smallHandset, pen: 0.3375 }],
    },
    Google: {
      canvas: 20,
      solid: circle(6.9, 6.9, 5),
      color: '#4285F4',
      more: [
        { solid: circle(14.6, 10.4, 2.5), color: '#EA4335' },
        { solid: circle(17.9, 6.6, 1.2), color: '#34A853' },
        { solid: circle(14, 16.1, 2.8), color: '#FBBC05' },
      ],
    },
    Alexa: {
      canvas: 20,
      solid:
        'M10 1.5a8.5 8.5 0 0 0-1.2 16.9v-2.7c0-.4.3-.8.7-.9 3.5-1.2 6.1-3.9 6.7-6.8.3 4.5-2.7 8.7-6.9 10.45.2.05.5.05.7.05a8.5 8.5 0 0 0 0-17z',
      color: '#00CAFF',
    },
  }),
);

const nothing: Drawing = { canvas: 20 };

interface GuideIconsProps {
  /** A key of the table; anything else leaves the space empty. */
  type?: string | number;
  size: number;
}

export function GuideIconsSvg({ type, size }: GuideIconsProps) {
  return (
    <IconDrawing
      drawing={guides.get(type) ?? nothing}
      color={getColor('$textPrimary')}
      width={size}
    />
  );
}

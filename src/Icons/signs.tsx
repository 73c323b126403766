import { alert_01, white } from '../Logics/Theme/colors';
import { getColor } from '../Logics/Theme/getColor';
import { type Drawing, IconDrawing, type IconProps, icon } from './icon';
import { circle, dots, rectangle } from './shapes';

const chevron: Drawing = { canvas: 24, pen: 1.6, line: 'M6 9.5l6 6 6-6' };

interface VArrowProps {
  color?: string | null;
  size?: number | null;
  /** Degrees, clockwise: 0 points down, 90 left, 180 up, 270 right. */
  rotate: number;
}

export function VArrowSvg({ color, size, rotate }: VArrowProps) {
  return (
    <IconDrawing
      drawing={chevron}
      color={color ?? getColor('$textPrimary')}
      width={size ?? 24}
      turn={rotate}
    />
  );
}

/** The cross keeps its size; `iconSize` only sets the room around it. */
export function CloseSvg({ iconSize }: Pick<IconProps, 'iconSize'>) {
  const size = iconSize ?? 32;
  return (
    <IconDrawing
      drawing={{ canvas: size, pen: 1.4, line: 'M9.5 9.5l13 13M22.5 9.5l-13 13' }}
      color={getColor('$textTertiary')}
      width={size}
    />
  );
}

export const DotsThreeVirticalSvg = icon({
  canvas: 32,
  solid: dots(1.7, [16, 9], [16, 16], [16, 23]),
});

export const CheckCircleoSvg = icon({
  canvas: 16,
  line: `${circle(8, 8, 6.8)}M5 8.2l2.2 2.2L11.2 6`,
});

const warning: Drawing = {
  canvas: 16,
  line: 'M7.1 2.3a1 1 0 0 1 1.8 0l5.7 10a1 1 0 0 1-.9 1.5H2.3a1 1 0 0 1-.9-1.5zM8 6.2v3.2',
  solid: circle(8, 11.5, 0.75),
};

interface CautionProps {
  color?: string | null;
  size?: number | null;
}

/** Red in every theme. */
export function CautionAlertIconSvg({ color, size }: CautionProps) {
  return <IconDrawing drawing={warning} color={color ?? alert_01} width={size ?? 21} />;
}

const boxes: Record<'check-box' | 'blank', Drawing> = {
  'check-box': {
    canvas: 16,
    solid: `${rectangle(2, 2, 12, 12, 2)}M6.9 11.6L3.9 8.6l1.1-1.1 1.9 1.9 4.1-4.1 1.1 1.1z`,
  },
  blank: { canvas: 16, line: rectangle(2.55, 2.55, 10.9, 10.9, 1.5) },
};

interface CheckBoxProps extends IconProps {
  /** "check-box" is the ticked one; anything else draws the empty box. */
  type?: string;
}

export function CheckBoxSvg({ type, color, iconSize }: CheckBoxProps) {
  return (
    <IconDrawing
      drawing={type === 'check-box' ? boxes[type] : boxes.blank}
      color={color ?? getColor('$textPrimary')}
      width={iconSize ?? 24}
    />
  );
}

const plus: Drawing = { canvas: 16, pen: 1.4, line: 'M3 8h10M8 3v10' };
const minus: Drawing = { canvas: 16, pen: 1.4, line: 'M3 8h10' };

interface PlusMinusProps {
  type?: string;
  color?: string | null;
  size?: number | null;
}

export function PlusMinusSvg({ type, color, size }: PlusMinusProps) {
  return (
    <IconDrawing
      drawing={type === 'plus' ? plus : minus}
      color={color ?? getColor('$textPrimary')}
      width={size ?? 16}
    />
  );
}

const undo: Drawing = {
  canvas: [16, 7],
  pen: 1.1,
  line: 'M1.2 2.2v3.6h3.6M1.5 5.6C4.5 1.2 11 .2 14.8 5.2',
};
const redo: Drawing = {
  canvas: [16, 7],
  pen: 1.1,
  line: 'M14.8 2.2v3.6h-3.6M14.5 5.6C11.5 1.2 5 .2 1.2 5.2',
};

export function UndoRedoSvg({ type }: { type?: string }) {
  return (
    <IconDrawing
      drawing={type === 'undo' ? undo : redo}
      color={getColor('$textPrimary')}
      width={16}
      height={7}
    />
  );
}

export const OpenInNewSvg = icon({
  canvas: 24,
  line: 'M10.5 5H6.5A1.5 1.5 0 0 0 5 6.5v11A1.5 1.5 0 0 0 6.5 19h11a1.5 1.5 0 0 0 1.5-1.5v-4M14 5h5v5M19 5l-8 8',
});

export const LightBulbSvg = icon({
  canvas: 24,
  line: 'M9.3 17.3c0-2-.8-2.8-1.7-3.8A6 6 0 1 1 16.4 13.5c-.9 1-1.7 1.8-1.7 3.8zM9.8 20.3h4.4',
});

export const LocationOnSvg = icon({
  canvas: 24,
  line: `M12 21c-4.2-4.5-6.8-7.8-6.8-11.5a6.8 6.8 0 0 1 13.6 0C18.8 13.2 16.2 16.5 12 21z${circle(12, 9.5, 2.3)}`,
});

/** A padlock; its grey is the same in every theme. */
export function PrestListLockSvg() {
  return <IconDrawing drawing={padlock} color="#888c8c" width={24} />;
}

const padlock: Drawing = {
  canvas: 24,
  pen: 2,
  line: 'M8 10V7.5a4 4 0 0 1 8 0V10',
  solid:
    rectangle(5, 10, 14, 10.5, 2) +
    'M12 13a1.4 1.4 0 0 0-.7 2.6v1.7a.7.7 0 0 0 1.4 0v-1.7A1.4 1.4 0 0 0 12 13z',
};

export function ReorderHandleSvg({ iconSize }: Pick<IconProps, 'iconSize'>) {
  return (
    <IconDrawing
      drawing={{ canvas: 24, solid: [7, 12, 17].map((y) => rectangle(5, y, 14, 1, 0.5)).join('') }}
      color={getColor('$textPrimary')}
      width={iconSize ?? 24}
      style={{ opacity: 0.6 }}
    />
  );
}

/** A question mark in a ring, for a help button. */
export const IosHelpCircleSvg = icon(
  {
    canvas: 16,
    line: `${circle(8, 8, 7.5)}M6 6.4a2 2 0 1 1 3.1 1.7c-.7.5-1.1.9-1.1 1.7`,
    solid: circle(8, 11.7, 0.75),
  },
  { size: 24 },
);

export const XSvg = icon({
  canvas: 24,
  pen: 2.25,
  line: 'M5.25 5.25l13.5 13.5M18.75 5.25l-13.5 13.5',
});

const corners: Record<'left' | 'right', Drawing> = {
  left: { canvas: [11, 17], pen: 1.6, line: 'M8.8 2.2L2.5 8.5l6.3 6.3' },
  right: { canvas: [11, 17], pen: 1.6, line: 'M2.2 2.2l6.3 6.3-6.3 6.3' },
};

export function LRArrowSvg({ type }: { type: 'left' | 'right' }) {
  return (
    <IconDrawing drawing={corners[type]} color={getColor('$textPrimary')} width={11} height={17} />
  );
}

export function PulldownTriangleSvg({ style }: Pick<IconProps, 'style'>) {
  return (
    <IconDrawing
      drawing={{ canvas: [10, 5], solid: 'M0 0h10L5 5z' }}
      color={getColor('$textPrimary')}
      width={10}
      height={5}
      style={style}
    />
  );
}

export const EnvelopeSvg = icon({
  canvas: 24,
  line: `${rectangle(3.5, 5.5, 17, 13, 1.8)}M4.2 6.5L12 13l7.8-6.5`,
});

export const Search1Svg = icon({
  canvas: 24,
  pen: 1.5,
  line: `${circle(10.5, 10.5, 6.3)}M15.2 15.2l5 5`,
});

export const IosCameraSvg = icon(
  {
    canvas: [25, 24],
    solid: `M9.3 4.5h6.4a1 1 0 0 1 .8.4l1.3 1.9h3.2A2 2 0 0 1 23 8.8v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2h3.2l1.3-1.9a1 1 0 0 1 .8-.4z${circle(12.5, 13, 4.3)}${circle(12.5, 13, 2.8)}`,
  },
  { size: 24 },
);

export const TimerIconSvg = icon({
  canvas: 16,
  line: `${circle(8, 9.2, 5.6)}M8 6.4v2.8l1.8 1.2M6.3 1.2h3.4M8 1.2v2.4`,
});

export const LabelIconSvg = icon({
  canvas: 16,
  line: 'M2 3.5A1.5 1.5 0 0 1 3.5 2h4.2a1.5 1.5 0 0 1 1.1.4l4.8 4.8a1.5 1.5 0 0 1 0 2.2l-4.2 4.2a1.5 1.5 0 0 1-2.2 0L2.4 8.8A1.5 1.5 0 0 1 2 7.7z',
  solid: circle(5.1, 5.1, 0.9),
});

/** White, because it lies on the red of a delete action. */
export function DeleteIconSvg() {
  return <IconDrawing drawing={bin} color={white} width={36} />;
}

const bin: Drawing = {
  canvas: 36,
  line: 'M8.5 11h19M14.5 11V9a1.5 1.5 0 0 1 1.5-1.5h4A1.5 1.5 0 0 1 21.5 9v2M10.7 11l1 15.6a2 2 0 0 0 2 1.9h8.6a2 2 0 0 0 2-1.9l1-15.6M15.8 15.5l.3 8.5M20.2 15.5l-.3 8.5',
};

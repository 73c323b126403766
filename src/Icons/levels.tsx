import { alert_01 } from '../Logics/Theme/colors';
import { getColor } from '../Logics/Theme/getColor';
import { IconDrawing, type Layer } from './icon';
import { arc, circle, rectangle } from './shapes';

interface StackedLevelProps {
  level?: number;
  active?: boolean;
  size?: number | null;
}

/** One bar for each level, stacked from the bottom, five at most. */
export function StackedLevelSvg({ level = 0, active, size }: StackedLevelProps) {
  const bars = [38, 31, 24, 17, 10].filter((_, place) => level >= place + 1);
  return (
    <IconDrawing
      drawing={{ canvas: 48, pen: 2.4, line: bars.map((y) => `M13 ${y}h22`).join('') }}
      color={getColor(active ? '$textPrimary' : '$textSecondary')}
      width={size ?? 48}
    />
  );
}

/** Drawn at 16 points beside a name, so its lines are as strong as those of a 16 canvas. */
const playing = {
  canvas: 40,
  pen: 2.4,
  line:
    circle(20, 20, 18) +
    arc(15, 20, 6.5, 50, 130) +
    arc(15, 20, 11, 50, 130) +
    arc(15, 20, 15.5, 52, 128),
  solid: 'M8 17.2h3.2L16 13v14l-4.8-4.2H8z',
};

export function PlayingDeviceSvg({ size }: { size: number }) {
  return <IconDrawing drawing={playing} color={getColor('$textPrimary')} width={size} />;
}

interface EqPresetProps {
  /** Steps of half a decibel, -12 to 12, from the lowest band to the highest. */
  band1?: number;
  band2?: number;
  band3?: number;
  band4?: number;
  band5?: number;
}

const ZERO_LINE = 22;

/** A dot on the zero line, with a bar up or down for a boost or a cut. */
const bandBar = (x: number, steps = 0) => {
  const shown = Number.isInteger(steps) && Math.abs(steps) <= 12 ? steps : 0;
  const length = Math.round(Math.abs(shown) * 12.5) / 10;
  const top = shown > 0 ? ZERO_LINE - length : ZERO_LINE;
  return rectangle(x - 2, top - 2, 4, length + 4, 2);
};

export function EqPresetSvg({ band1, band2, band3, band4, band5 }: EqPresetProps) {
  const bars = [band1, band2, band3, band4, band5].map((steps, band) =>
    bandBar(6 + 8 * band, steps),
  );
  return (
    <IconDrawing
      drawing={{ canvas: 44, solid: bars.join('') }}
      color={getColor('$textPrimary')}
      width={44}
    />
  );
}

interface BatteryProps {
  showSlave: boolean;
  rchBatteryPercent: number;
  lchBatteryPercent: number;
}

/** A battery that fills in steps of ten; the lowest step stays visible down to 0. */
const battery = (x: number, percent: number): Layer[] => {
  const color = percent <= 10 ? alert_01 : undefined;
  const filled = Math.min(10, Math.max(1, Math.floor(percent / 10))) * 2;
  return [
    { line: `${rectangle(x - 6, 8, 12, 24, 2.5)}M${x - 2} 5.7h4`, color },
    { solid: rectangle(x - 4, 30 - filled, 8, filled, 1), color },
  ];
};

const LABELS = {
  line: 'M10.3 35.3v5h2.8M31 40.3v-5h1.5a1.3 1.3 0 0 1 0 2.7H31M32.4 38l1.4 2.3',
  pen: 1,
};

export function BatterySvg({ showSlave, rchBatteryPercent, lchBatteryPercent }: BatteryProps) {
  const more = showSlave
    ? [...battery(12, lchBatteryPercent), ...battery(32, rchBatteryPercent), LABELS]
    : battery(22, rchBatteryPercent);
  return <IconDrawing drawing={{ canvas: 44, more }} color={getColor('$textPrimary')} width={44} />;
}

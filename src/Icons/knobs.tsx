import { useId } from 'react';
import { View, type ViewStyle } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Rect, Stop } from 'react-native-svg';
import { getColor } from '../Logics/Theme/getColor';

interface KnobCircleProps {
  fillColor?: string | null;
  borderColor?: string | null;
  size?: number | null;
}

const BORDER = 0.5;

export function SliderKnobCircleSvg({ fillColor, borderColor, size }: KnobCircleProps) {
  const side = size ?? 16;
  if (side <= 0) return null;
  return (
    <Svg aria-hidden width={side} height={side} viewBox={`0 0 ${side} ${side}`}>
      <Circle
        cx={side / 2}
        cy={side / 2}
        r={side / 2 - BORDER / 2}
        fill={fillColor ?? '#ffffff'}
        stroke={borderColor ?? '#000000'}
        strokeWidth={BORDER}
      />
    </Svg>
  );
}

interface Knob {
  /** The room it takes; the body fills it but for the balance knob's last point of height. */
  width: number;
  height: number;
  bodyHeight: number;
  corner: { onLight: number; onDark: number; shadow: number };
  grip: { width: number; height: number };
}

const corner6 = { onLight: 6, onDark: 6, shadow: 6 };

const knobs = new Map<string | undefined, Knob>([
  [
    'Balance',
    { width: 48, height: 29, bodyHeight: 28, corner: corner6, grip: { width: 6, height: 26 } },
  ],
  [
    'Equalizer',
    {
      width: 14,
      height: 24,
      bodyHeight: 24,
      corner: { onLight: 3, onDark: 4, shadow: 3 },
      grip: { width: 12, height: 6 },
    },
  ],
  [
    'Volume',
    { width: 24, height: 52, bodyHeight: 52, corner: corner6, grip: { width: 22, height: 6 } },
  ],
]);

/** From the lit edge to the far one; a knob stands out against its theme. */
const finishes = {
  onLight: {
    body: '#000000',
    shade: ['#565b5b', '#1d1f1f', '#2b2e2e', '#050505'],
    grip: ['#6a7070', '#2e3131'],
    groove: '#0b0b0b',
    border: ['#9ea3a3', '#000000'],
  },
  onDark: {
    body: '#ffffff',
    shade: ['#ffffff', '#dfe2e2', '#eceeee', '#c4c9c9'],
    grip: ['#ffffff', '#d3d8d8'],
    groove: '#8d9393',
    border: ['#ffffff', '#7b7f7f'],
  },
};

interface KnobsRichProps {
  sliderType?: string;
  /** Grows the equalizer knob with the screen; the others keep their size. */
  scale?: number | null;
  hasShadow?: boolean;
}

export function SliderKnobsRichSvg({ sliderType, scale, hasShadow }: KnobsRichProps) {
  const id = useId();
  const knob = knobs.get(sliderType);
  if (!knob) return null;

  const ground = getColor('$baseTheme') === 'dark' ? 'onDark' : 'onLight';
  const finish = finishes[ground];
  const factor = sliderType === 'Equalizer' ? scale || 1 : 1;
  const { width, height, bodyHeight, grip } = knob;
  const upright = grip.height > grip.width;
  const size = { width: width * factor, height: height * factor };
  const middle = { x: width / 2, y: bodyHeight / 2 };
  const gripBox = {
    x: middle.x - grip.width / 2,
    y: middle.y - grip.height / 2,
    width: grip.width,
    height: grip.height,
    rx: 1.5,
  };
  // The light falls along the way that the knob moves.
  const gradient = (name: string, colors: string[]) => (
    <LinearGradient
      id={`${id}${name}`}
      x1="0"
      y1="0"
      x2={upright ? '1' : '0'}
      y2={upright ? '0' : '1'}
    >
      {colors.map((color, place) => (
        <Stop key={color} offset={place / (colors.length - 1)} stopColor={color} />
      ))}
    </LinearGradient>
  );
  return (
    <View style={[size, hasShadow && shadow(knob.corner.shadow * factor, finish.body)]}>
      <Svg aria-hidden width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
        <Defs>
          {gradient('body', finish.shade)}
          {gradient('grip', finish.grip)}
          {gradient('border', finish.border)}
        </Defs>
        <Rect width={width} height={bodyHeight} rx={knob.corner[ground]} fill={finish.body} />
        <Rect
          x={BORDER / 2}
          y={BORDER / 2}
          width={width - BORDER}
          height={bodyHeight - BORDER}
          rx={knob.corner[ground] - BORDER / 2}
          fill={`url(#${id}body)`}
          stroke={`url(#${id}border)`}
          strokeWidth={BORDER}
          strokeOpacity={0.5}
        />
        <Rect
          {...gripBox}
          transform={upright ? 'translate(1 0)' : 'translate(0 1)'}
          fill="#000000"
          fillOpacity={0.35}
        />
        <Rect {...gripBox} fill={`url(#${id}grip)`} />
        <Line
          x1={upright ? middle.x : gripBox.x + 1.5}
          x2={upright ? middle.x : gripBox.x + grip.width - 1.5}
          y1={upright ? gripBox.y + 1.5 : middle.y}
          y2={upright ? gripBox.y + grip.height - 1.5 : middle.y}
          stroke={finish.groove}
          strokeWidth={1}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}

/** Android draws a shadow only under a view with a ground of its own. */
const shadow = (borderRadius: number, backgroundColor: string): ViewStyle => ({
  elevation: 3,
  shadowColor: '#000000',
  shadowOffset: { width: 0.5, height: 1 },
  shadowOpacity: 0.5,
  shadowRadius: 2,
  borderRadius,
  backgroundColor,
});

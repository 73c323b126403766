import { memo, useId } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';
import { black, white } from '../../../../Logics/Theme/colors';
import { isDark, useAppTheme } from '../../../../Logics/Theme/Theme';
import { range } from '../../../../Utils/Converters';
import { atBottom, drawingSize, HEIGHT, ringAt, VIEW_BOX, WIDTH } from './ringRule';

/** A ring spans four levels; 100 steps share the drawing of 64. */
const RINGS_BY_STEPS: Readonly<Record<number, number>> = { 17: 4, 33: 8 };
const FINEST = 16;

/** Brightness of the outermost and of the innermost disc, and how each one's rim differs from it. */
const TONES = {
  light: { outer: 250, inner: 214, rim: 3 },
  dark: { outer: 30, inner: 68, rim: -2 },
};

const grey = (tone: number) =>
  `rgb(${Math.round(tone)},${Math.round(tone) + 1},${Math.round(tone) + 1})`;

interface Props {
  /** How many levels there are, silence included. */
  steps: number;
  sliderLength: number;
}

/** The fan of discs behind the volume fader. */
export const VolumeBackCirclesSvg = memo(({ steps, sliderLength }: Props) => {
  const id = useId();
  useAppTheme('VolumeBackCirclesSvg');
  const dark = isDark();
  const rings = RINGS_BY_STEPS[steps] ?? FINEST;
  const { outer, inner, rim } = dark ? TONES.dark : TONES.light;
  const discs = range(rings + 1).map((fromOutside) => ({
    name: `${id}disc${fromOutside}`,
    circle: ringAt(1 - fromOutside / rings),
    tone: outer + ((inner - outer) * fromOutside) / rings,
  }));
  const fade = dark ? black : white;

  return (
    <View style={atBottom}>
      <Svg aria-hidden {...drawingSize(sliderLength)} viewBox={VIEW_BOX}>
        <Defs>
          {discs.map(({ name, circle, tone }) => (
            <RadialGradient key={name} id={name} {...circle} gradientUnits="userSpaceOnUse">
              <Stop offset={0.8} stopColor={grey(tone + rim)} />
              <Stop offset={1} stopColor={grey(tone - rim)} />
            </RadialGradient>
          ))}
          <LinearGradient id={`${id}fade`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset={0.5} stopColor={fade} stopOpacity={0} />
            <Stop offset={1} stopColor={fade} />
          </LinearGradient>
        </Defs>
        {discs.map(({ name, circle }) => (
          <Circle key={name} {...circle} fill={`url(#${name})`} />
        ))}
        <Rect
          width={WIDTH}
          height={HEIGHT}
          fill={`url(#${id}fade)`}
          opacity={dark || rings === 8 ? 0.1 : 0.2}
        />
      </Svg>
    </View>
  );
});

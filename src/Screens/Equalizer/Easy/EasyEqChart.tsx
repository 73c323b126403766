import { useId, useMemo } from 'react';
import { View } from 'react-native';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import type { EqParameter } from '../../../Models/EqParameter';
import { Nek2EasyEqPreset } from '../../../Models/presets/Nek2';
import { type Response, responseOf } from '../response/response';
import { calcBandIntensity, UNCHANGED } from './bandIntensity';

// In parts of the chart's side.
const SIDE = 0.8;
const BASE = 0.85;
const APEX = BASE - (SIDE * Math.sqrt(3)) / 2;
const CENTRE = { x: 0.5, y: BASE - SIDE / (2 * Math.sqrt(3)) };

const AXES = [
  { from: 800, to: 6000, x: 0.5, y: APEX },
  { from: 20, to: 800, x: 0.1, y: BASE },
  { from: 6000, to: 20000, x: 0.9, y: BASE },
];

interface ChartProps {
  size: number;
  response: Response;
  /** The boost that reaches a corner. */
  scaleDb: number;
  testID?: string;
}

function TriangleChart({ size, response, scaleDb, testID }: ChartProps) {
  const id = useId();
  const [primary, secondary] = [getColor('$componentPrimary'), getColor('$componentSecondary')];
  const pointOn = ({ x, y }: typeof CENTRE, r: number) =>
    `${size * (CENTRE.x + r * (x - CENTRE.x))} ${size * (CENTRE.y + r * (y - CENTRE.y))}`;
  const triangle = (reach: (axis: (typeof AXES)[number]) => number) =>
    `M${AXES.map((axis) => pointOn(axis, reach(axis))).join('L')}Z`;
  const spokes = AXES.map((axis) => `M${pointOn(axis, 0)}L${pointOn(axis, 1)}`).join('');
  const outline = { fill: 'none', strokeWidth: 2, strokeLinejoin: 'round' } as const;

  return (
    <View testID={testID}>
      <Svg aria-hidden width={size} height={size}>
        <Defs>
          <RadialGradient
            id={id}
            gradientUnits="userSpaceOnUse"
            cx={size * CENTRE.x}
            cy={size * CENTRE.y}
            r={size / 2}
          >
            <Stop offset={0.04} stopColor={secondary} />
            <Stop offset={1} stopColor={primary} />
          </RadialGradient>
        </Defs>
        <Path
          {...outline}
          stroke={secondary}
          d={triangle(() => 2 / 3) + triangle(() => UNCHANGED)}
        />
        <Path stroke={secondary} d={spokes} />
        <Path {...outline} stroke={primary} d={triangle(() => 1)} />
        <Path
          {...outline}
          stroke={primary}
          fill={`url(#${id})`}
          fillOpacity={0.8}
          d={triangle(({ from, to }) => calcBandIntensity(response, from, to, scaleDb))}
        />
      </Svg>
      <Text style={[styles.label, styles.mid, { top: Math.max(0, size * APEX - 26) }]}>Mid</Text>
      <Text style={[styles.label, { top: size * BASE + 8, left: 0 }]}>Bass</Text>
      <Text style={[styles.label, { top: size * BASE + 8, right: 0 }]}>High</Text>
    </View>
  );
}

export interface EasyEqChartProps {
  size: number;
  eqParam: EqParameter;
}

/** How far a setting raises or lowers bass, middle and highs. */
export function EasyEqChart({ size, eqParam }: EasyEqChartProps) {
  const response = useMemo(() => responseOf(eqParam), [eqParam]);
  return <TriangleChart size={size} response={response} scaleDb={6} />;
}

/** The original sound of NEK2 is far from flat, so its chart shows the difference from that. */
export function NEK2EasyEqChart({ size, eqParam }: EasyEqChartProps) {
  const response = useMemo(() => {
    const original = responseOf(Nek2EasyEqPreset()[0]?.param ?? eqParam);
    return responseOf(eqParam).map((gain, point) => gain - (original[point] ?? 0));
  }, [eqParam]);
  return (
    <TriangleChart
      size={size}
      response={response}
      scaleDb={12}
      testID={testId.equalizerNek2PeqSvg}
    />
  );
}

const styles = EStyleSheetWrapper.create({
  label: { position: 'absolute', fontSize: 14, lineHeight: 18, color: '$componentPrimary' },
  mid: { left: 0, right: 0, textAlign: 'center' },
});

import { memo, type ReactNode, useEffect, useId, useMemo, useRef } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { alert_01, black, white } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { isDark, useAppTheme } from '../../../Logics/Theme/Theme';
import { useEqIsEnabled } from '../../accessors/useEq';
import { BANDS } from '../hooks/eqUnits';
import { closeAtZero, drawCurve } from './drawCurve';
import { ClippingAlert, XLabel, XYAxis, YLabel } from './graphParts';
import { type Band, CLIPPING_GAIN, calcBiquadFilter, type Response, sumOf } from './response';
import { ON_DIALOG_SCALE, type PlotSize, useGraphSize, Y_LABEL_WIDTH } from './useGraphSize';

interface Props {
  gain: readonly number[];
  freq: readonly number[];
  qFact: readonly number[];
  onDialog?: boolean;
  clippingGain?: number;
  /** Told when the curve begins or ceases to clip; the owner answers with `isClip`. */
  onClipped?: (isClip: boolean) => void;
  /** Shows the warning. */
  isClip?: boolean;
  bypassed?: boolean;
  /** Lie over the drawing area. */
  children?: ReactNode;
}

const INKS = {
  light: { grid: black, sum: '#3c3c3c', line: '#3e3e3e', faint: '#999999', strong: '#666666' },
  dark: { grid: white, sum: white, line: white, faint: white, strong: white },
};

/** Room for a sum that passes 6 dB, above and below the grid. */
const OVERSHOOT = 16;

/** A drag changes one band: the other four keep their response, and with it their curve. */
function useResponses(bands: readonly Band[]): Response[] {
  const known = useRef(new Map<string, Response>());
  const entries = bands.map((band) => {
    const key = JSON.stringify(band);
    return [key, known.current.get(key) ?? calcBiquadFilter(band)] as const;
  });
  known.current = new Map(entries);
  return entries.map(([, response]) => response);
}

const SingleCurve = memo(function SingleCurve(
  props: PlotSize & { response: Response; fill: string },
) {
  const { response, width, height, fill } = props;
  return <Path d={closeAtZero(drawCurve(response, width, height), height)} fill={fill} />;
});

/** A band's fill is faintest at the 0 dB line. */
const BandFills = memo(function BandFills({ id, ink }: { id: string; ink: typeof INKS.light }) {
  const gradient = (name: string, y1: number) => (
    <LinearGradient id={`${id}${name}`} x1={0} x2={0} y1={y1} y2={1 - y1}>
      <Stop offset={0} stopColor={ink.faint} stopOpacity={0.08} />
      <Stop offset={1} stopColor={ink.strong} stopOpacity={0.24} />
    </LinearGradient>
  );
  return (
    <Defs>
      {gradient('singleCurveFillUpper', 1)}
      {gradient('singleCurveFillLower', 0)}
    </Defs>
  );
});

/** The sum of five bands as a filled curve over a faint curve of each; red where it may clip. */
export function FrequencyResponseGraph({
  gain,
  freq,
  qFact,
  onDialog = false,
  clippingGain = CLIPPING_GAIN,
  onClipped,
  isClip = false,
  bypassed = false,
  children,
}: Props) {
  useAppTheme('FrequencyResponseGraph');
  const id = useId();
  const isEnabled = useEqIsEnabled();
  const { width, height } = useGraphSize(onDialog);
  const ink = isDark() ? INKS.dark : INKS.light;

  const bands = BANDS.map((band) => ({
    freq: freq[band] ?? 0,
    gain: gain[band] ?? 0,
    qFactor: qFact[band] ?? 0,
  }));
  const responses = useResponses(bands);
  // biome-ignore lint/correctness/useExhaustiveDependencies: always five, and each stays while its band does
  const { curve, peak } = useMemo(() => {
    const sum = sumOf(responses);
    return { curve: drawCurve(sum, width, height), peak: Math.max(...sum) };
  }, [...responses, width, height]);

  const clips = peak > clippingGain;
  const reported = useRef(isClip);
  useEffect(() => {
    if (clips === reported.current) return;
    reported.current = clips;
    onClipped?.(clips);
  });

  const fullHeight = height + 2 * OVERSHOOT;
  return (
    <View style={[styles.graph, (bypassed || !isEnabled) && styles.dimmed]}>
      <ClippingAlert isClip={isClip} />
      <View style={styles.row}>
        <YLabel width={Y_LABEL_WIDTH * (onDialog ? ON_DIALOG_SCALE : 1)} height={height} />
        <View>
          <View style={styles.picture}>
            <Svg
              aria-hidden
              width={width}
              height={fullHeight}
              viewBox={`0 ${-OVERSHOOT} ${width} ${fullHeight}`}
            >
              <BandFills id={id} ink={ink} />
              <XYAxis width={width} height={height} ink={ink.grid} />
              <Path
                d={closeAtZero(curve, height)}
                fill={clips ? alert_01 : ink.sum}
                fillOpacity={0.24}
              />
              <Path
                d={curve}
                fill="none"
                stroke={clips ? alert_01 : ink.line}
                strokeDasharray="2 1"
              />
              {responses.map((response, band) => (
                <SingleCurve
                  key={BANDS[band]}
                  response={response}
                  width={width}
                  height={height}
                  fill={`url(#${id}singleCurveFill${(gain[band] ?? 0) < 0 ? 'Lower' : 'Upper'})`}
                />
              ))}
            </Svg>
          </View>
          <View style={{ width, height }} />
          <XLabel width={width} />
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  graph: { alignSelf: 'center' },
  dimmed: { opacity: 0.5 },
  // The labels stand at the left only; without the margin, the last frequency would touch the edge.
  row: { flexDirection: 'row', marginRight: 12 },
  picture: { position: 'absolute', top: -OVERSHOOT, pointerEvents: 'none' },
});

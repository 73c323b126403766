/** What a ripple looks like and how it fades, wherever it is drawn. */
import { type ReactNode, type Ref, useId } from 'react';
import Svg, { Defs, LinearGradient, type PathProps, Stop } from 'react-native-svg';
import { getColor, useAppTheme } from '../../../../Logics/Theme/Theme';
import { drawingSize, VIEW_BOX } from './ringRule';

const OVERALL_TRANSPARENCY = 0.42;
const RIPPLE_STROKE_WIDTH = 0.45;
const RIPPLE_X_RATE = 0.3;
const rippleAnimateParams = {
  toValues: [1, 0.6, 0.4, 0.2, 0],
  durations: [200, 80, 220, 100, 100],
};

/** Only the first step hangs on the intensity. */
export const rippleSteps = (intensity?: number) =>
  rippleAnimateParams.toValues.map((part, step) => ({
    toValue: (step === 0 ? intensity || 1 : part) * OVERALL_TRANSPARENCY,
    duration: rippleAnimateParams.durations[step] ?? 0,
  }));

export interface Ripples {
  /** An index that no arc has starts nothing. */
  rippleAnimation(index: number, intensity?: number): void;
}

export interface RipplesProps {
  ref: Ref<Ripples>;
  sliderLength: number;
}

/** Each arc fades out towards its sides. */
const STOPS = [0, 0.2, 0.5, 0.8, 1];

interface CanvasProps {
  sliderLength: number;
  children: (pen: PathProps) => ReactNode;
}

export function RippleCanvas({ sliderLength, children }: CanvasProps) {
  useAppTheme('RippleCanvas');
  const id = useId();
  return (
    <Svg aria-hidden {...drawingSize(sliderLength)} viewBox={VIEW_BOX}>
      <Defs>
        <LinearGradient id={id} x1={RIPPLE_X_RATE} y1={0} x2={1 - RIPPLE_X_RATE} y2={0}>
          {STOPS.map((offset) => (
            <Stop
              key={offset}
              offset={offset}
              stopColor={getColor('$textPrimary')}
              stopOpacity={offset % 1 === 0 ? 0 : 1}
            />
          ))}
        </LinearGradient>
      </Defs>
      {children({ fill: 'none', stroke: `url(#${id})`, strokeWidth: RIPPLE_STROKE_WIDTH })}
    </Svg>
  );
}

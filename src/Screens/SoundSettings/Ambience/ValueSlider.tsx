import Slider from '@react-native-community/slider';
import { type Ref, useImperativeHandle, useReducer, useRef, useState } from 'react';
import { type ImageURISource, View } from 'react-native';
import { adjustable } from '../../../Components/Slider/adjustable';
import { positionText } from '../../../Components/Slider/positionText';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import { LocalImages } from '../../../Utils/LocalImages';
import { doesTouchCount } from '../../../Utils/oneTap';
import { trackMargins, trackProps } from './sliderTrack';

export interface ValueSliderHandle {
  /** Moves the thumb, unless a finger is on it. */
  setValue(position: number): void;
}

interface Props {
  ref?: Ref<ValueSliderHandle>;
  /** One for each position; at least two. */
  titles: readonly string[];
  /** Read once; move the thumb with `setValue` later. */
  defaultValue: number;
  touchable?: boolean;
  shouldDisable?: boolean;
  /** The thumb glides, and stays where it is let go. */
  stepless?: boolean;
  /** Whole positions that a drag comes to. */
  onSliderChange: (position: number) => void;
  onSlidingCompleted: (position: number) => void;
  /** What a screen reader calls it. */
  'aria-label': string;
}

const MARGIN = 40;

/** A slider over a row of labelled positions, counted from 0. */
export function ValueSlider({
  ref,
  titles,
  defaultValue,
  touchable = true,
  shouldDisable = false,
  stepless = false,
  onSliderChange,
  onSlidingCompleted,
  'aria-label': name,
}: Props) {
  const { width } = useAppSize();
  const [value, showValue] = useState(defaultValue);
  const pending = useRef(defaultValue);
  const isSliding = useRef(false);
  const [drawing, drawAnew] = useReducer((count: number) => count + 1, 0);
  const last = titles.length - 1;
  const isDisabled = !touchable || shouldDisable;

  function moveTo(position: number): void {
    pending.current = position;
    showValue(position);
  }
  useImperativeHandle(ref, () => ({
    setValue(position) {
      if (!isSliding.current) moveTo(position);
    },
  }));

  function onValueChange(position: number): void {
    if (!doesTouchCount()) return;
    pending.current = position;
    if (Number.isInteger(position)) onSliderChange(position);
  }

  function onSlidingComplete(): void {
    isSliding.current = false;
    // The thumb has moved all the same, and only a new slider takes back the value that it has.
    if (!doesTouchCount()) {
      drawAnew();
      return;
    }
    const position = Math.round(pending.current);
    moveTo(stepless ? pending.current : position);
    onSlidingCompleted(position);
  }

  /** For screen readers and keyboards, to which a gliding thumb gives no whole positions. */
  function stepBy(steps: number): void {
    if (isDisabled) return;
    const position = Math.max(0, Math.min(last, Math.round(pending.current) + steps));
    moveTo(position);
    onSlidingCompleted(position);
  }

  const trackLength = width - 2 * MARGIN;
  const pitch = trackLength / last;
  return (
    <View
      {...adjustable({
        name,
        text: positionText(titles, Math.round(value)),
        min: 0,
        max: last,
        now: Math.round(value),
        isDisabled,
        onStep: stepBy,
      })}
      style={styles.control}
    >
      <View style={[styles.labels, shouldDisable && styles.faded]}>
        {titles.map((title, position) => {
          const left = MARGIN + position * pitch - LABEL_WIDTH / 2;
          return title ? (
            <Text key={left} style={[styles.label, { left }]}>
              {title}
            </Text>
          ) : null;
        })}
      </View>
      <View aria-hidden>
        <Slider
          key={drawing}
          {...trackProps}
          style={{ width: trackLength + trackMargins(), height: 40 }}
          minimumValue={0}
          maximumValue={last}
          step={stepless ? 0 : 1}
          value={value}
          disabled={isDisabled}
          // The library takes a bundled picture, although its types know only addresses.
          thumbImage={LocalImages.black_border_circle_24 as ImageURISource}
          minimumTrackTintColor={getColor('$componentPrimary')}
          maximumTrackTintColor={getColor('$surfaceSecondary')}
          onSlidingStart={() => {
            isSliding.current = true;
          }}
          onValueChange={onValueChange}
          onSlidingComplete={onSlidingComplete}
        />
      </View>
    </View>
  );
}

const LABEL_WIDTH = 60;

const styles = EStyleSheetWrapper.create({
  control: { width: '100%', alignItems: 'center' },
  labels: { width: '100%', height: 20 },
  faded: { opacity: 0.5 },
  label: {
    position: 'absolute',
    width: LABEL_WIDTH,
    fontSize: 11,
    lineHeight: 20,
    textAlign: 'center',
    color: '$textPrimary',
  },
});

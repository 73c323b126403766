import { type Atom, atom, getDefaultStore, useAtomValue } from 'jotai';
import { Component, type ReactElement, type ReactNode } from 'react';
import {
  Animated,
  type ColorValue,
  type LayoutChangeEvent,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { black } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { onNativeDriver } from '../nativeDriver';
import { Text } from '../Text';
import { TouchArea } from '../TouchArea';
import { adjustable } from './adjustable';
import { barGeometry } from './sliderGeometry';

const THUMB = 32;
const PADDING = 6;

const touchArea = <TouchArea width={THUMB} height={THUMB} />;

export interface SliderRange {
  min: number;
  max: number;
}

interface Props extends SliderRange {
  /** Read once, as `min` and `max`; push later values with `setCurrentValue`. */
  value: number;
  /** The value moves by whole multiples of it. */
  step: number;
  /** Points along the axis. */
  length: number;
  /** The value grows upwards. */
  vertical?: boolean;
  /** Fills from the middle to the thumb. */
  fillFromCenter?: boolean;
  hiddenCenterPoint?: boolean;
  /** Only shows its value. */
  inoperable?: boolean;
  barColor?: ColorValue;
  barFillColor?: ColorValue;
  barWeight?: number;
  /** In place of the built-in thumb. */
  thumbElement?: ReactElement;
  thumbTintColor?: ColorValue;
  showCappedValue?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  /** What a screen reader calls it. */
  'aria-label'?: string;
  /** What a screen reader says of a value that the screen does not show as a bare number. */
  valueText?: (value: number) => string;
  onSlideStart?: () => void;
  onChange: (value: number) => void;
  /** The drag has ended with this value. */
  onComplete: (value: number) => void;
}

interface State {
  /** The committed value. */
  value: number;
  /** How far the drag under way has moved it. */
  deltaValue: number;
  /** A drag is under way: values from outside are ignored, or the thumb would jump under the finger. */
  valueChange: boolean;
  range: SliderRange;
  /** 0 until the track has its layout. */
  barLength: number;
}

const Follower = ({ cell, draw }: { cell: Atom<number>; draw: (value: number) => ReactNode }) =>
  draw(useAtomValue(cell));

/** A track with a thumb whose value moves in whole steps. */
export class CustomSlider extends Component<Props, State> {
  override state: State = {
    value: this.props.value,
    deltaValue: 0,
    valueChange: false,
    range: { min: this.props.min, max: this.props.max },
    barLength: 0,
  };

  /** The newest state: several moves, or a move and the release, can come before the next drawing. */
  private latest = this.state;
  /** The committed value and the drag together. */
  private readonly shownState = atom(this.props.value);
  private _currentValue = this.props.value;
  /** What was moved while several fingers lay on the screen does not count. */
  private _multiTapTempValue = 0;
  private readonly _circleExpands = new Animated.Value(12);
  private readonly _expandsRate = new Animated.Value(1);
  private readonly _shadowOpacity = new Animated.Value(0);

  private readonly gestures = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => this.onStart(),
    onMoveShouldSetPanResponderCapture: () => !this.props.inoperable,
    onPanResponderGrant: () => this._expandThumb(),
    onPanResponderMove: (_, gesture) => this.onMove(gesture),
    onPanResponderEnd: () => this._completeExpandThumb(),
    onPanResponderRelease: () => this.onEndMove(),
    // On an iPhone a scroll view asks for the gesture as soon as the finger strays from its line.
    onPanResponderTerminationRequest: () => this.latest.deltaValue === 0,
    // A scroll view around it may take the gesture. Left open, the drag would shut out the device's
    // values from then on.
    onPanResponderTerminate: () => {
      this._completeExpandThumb();
      this.onEndMove();
    },
  });

  /** Draws only what follows the value, and that only when the value has changed. */
  private move(change: Partial<State>): void {
    this.latest = { ...this.latest, ...change };
    getDefaultStore().set(this.shownState, this.latest.value + this.latest.deltaValue);
  }

  private update(change: Partial<State>, applied?: () => void): void {
    this.move(change);
    this.setState(this.latest, applied);
  }

  // For the owner, by reference

  setCurrentValue = (value?: number | ((current: number) => number)): void => {
    if (this.latest.valueChange || value === undefined || value === null) return;
    if (typeof value === 'function') {
      this.update({ value: this.capValueWithinRange(value(this.latest.value)) });
      return;
    }
    this._currentValue = value;
    this.update({ value: this.capValueWithinRange(value) }, () => {
      // The owner may have set another range meanwhile, or a newer value.
      if (this._currentValue !== value || this.latest.valueChange) return;
      this._currentValue = this.capValueWithinRange(value);
      if (this._currentValue !== this.latest.value) this.update({ value: this._currentValue });
    });
  };

  setSliderRange = (range: SliderRange): void => this.update({ range });

  getCurrentValue = (): number => this._currentValue;

  capValueWithinRange = (value: number, { min, max } = this.latest.range): number =>
    Math.max(min, Math.min(value, max));

  /** From the left end, or from the bottom. */
  getPositionFromValue = (value: number): number => {
    const { barLength, range } = this.latest;
    return (barLength * (value - range.min)) / (range.max - range.min);
  };

  // The drag

  private onStart(): boolean {
    if (this.props.inoperable) return false;
    this.props.onSlideStart?.();
    return true;
  }

  private onMove({ dx, dy, numberActiveTouches }: PanResponderGestureState): void {
    this.move({ valueChange: true });
    const { range, barLength, deltaValue, value } = this.latest;
    if (barLength === 0) return;
    const distance = this.props.vertical ? -dy : dx;
    const moved = Math.floor(((range.max - range.min) * distance) / barLength);
    if (moved % this.props.step !== 0) return;
    if (numberActiveTouches > 1) {
      this._multiTapTempValue = moved - deltaValue;
      return;
    }
    const delta = moved - this._multiTapTempValue;
    const candidate = value + delta;
    const isInside = candidate > range.min - 1 && candidate < range.max + 1;
    if (!isInside || delta === deltaValue) return;
    this._currentValue = candidate;
    this.props.onChange(candidate);
    this.move({ deltaValue: delta });
  }

  private onEndMove(): void {
    const value = this.latest.value + this.latest.deltaValue;
    this.props.onComplete(value);
    this._multiTapTempValue = 0;
    this.update({ value, deltaValue: 0, valueChange: false });
  }

  /** Without a drag, for screen readers and keyboards. */
  private stepBy(steps: number): void {
    const { value, valueChange } = this.latest;
    const next = this.capValueWithinRange(value + steps * this.props.step);
    if (this.props.inoperable || valueChange || next === value || Number.isNaN(next)) return;
    this._currentValue = next;
    this.props.onSlideStart?.();
    this.props.onChange(next);
    this.update({ value: next });
    this.props.onComplete(next);
  }

  // The thumb grows under the finger

  private animateThumb(corner: number, rate: number, ms: number, halo: number, haloMs: number) {
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, ...onNativeDriver });
    Animated.parallel([
      to(this._circleExpands, corner, ms),
      to(this._expandsRate, rate, ms),
      to(this._shadowOpacity, halo, haloMs),
    ]).start();
  }

  private _expandThumb(): void {
    this.animateThumb(18, 1.5, 100, 0.08, 200);
  }

  private _completeExpandThumb(): void {
    this.animateThumb(12, 1, 20, 0, 60);
  }

  // Drawing

  private readonly onBarLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent): void =>
    this.update({ barLength: this.props.vertical ? layout.height : layout.width });

  private following(draw: (shown: number) => ReactNode) {
    return (
      <Follower cell={this.shownState} draw={(value) => draw(this.capValueWithinRange(value))} />
    );
  }

  private createBar() {
    const { vertical = false, fillFromCenter = false, hiddenCenterPoint = false } = this.props;
    const { length, barColor, barFillColor } = this.props;
    const weight = this.props.barWeight || 1;
    const geometryAt = (position: number) =>
      barGeometry({
        vertical,
        fillFromCenter,
        length,
        barLength: this.latest.barLength,
        weight,
        position,
      });
    const { track, centre } = geometryAt(0);
    const fill = (shown: number) => (
      <View
        style={[
          styles.bar,
          geometryAt(this.getPositionFromValue(shown)).fill,
          { backgroundColor: barFillColor },
        ]}
      />
    );
    return (
      <View
        style={
          vertical ? [styles.baseUpright, { height: length }] : [styles.base, { width: length }]
        }
      >
        <View
          onLayout={this.onBarLayout}
          style={[styles.bar, track, { backgroundColor: barColor }]}
        />
        {barFillColor !== undefined && this.following(fill)}
        {fillFromCenter && !hiddenCenterPoint && (
          <View style={[styles.bar, centre, { backgroundColor: barFillColor }]} />
        )}
      </View>
    );
  }

  private createThumb(shown: number) {
    const { vertical = false, thumbElement, thumbTintColor, inoperable = false } = this.props;
    const { valueText = String } = this.props;
    const { min, max } = this.latest.range;
    const position = this.getPositionFromValue(shown);
    return (
      <View
        {...this.gestures.panHandlers}
        {...adjustable({
          name: this.props['aria-label'],
          text: valueText(shown),
          min,
          max,
          now: shown,
          isDisabled: inoperable,
          isUpright: vertical,
          onStep: (steps) => this.stepBy(steps),
          // A twentieth of a long range, as with the system's own sliders.
          stride: Math.max(1, Math.floor((max - min) / this.props.step / 20)),
        })}
        testID={this.props.testId}
        style={[
          styles.thumbArea,
          vertical ? styles.atBottom : styles.atLeft,
          // Shifted and not placed, so that a move needs no new layout.
          { transform: [vertical ? { translateY: -position } : { translateX: position }] },
        ]}
      >
        {touchArea}
        {thumbElement ?? (
          <>
            <Animated.View style={[styles.halo, { opacity: this._shadowOpacity }]} />
            <Animated.View
              style={[
                styles.dot,
                {
                  backgroundColor: thumbTintColor,
                  borderRadius: Animated.divide(this._circleExpands, 2),
                  transform: [{ scale: this._expandsRate }],
                },
              ]}
            />
          </>
        )}
      </View>
    );
  }

  override render() {
    const position = this.getPositionFromValue(this.capValueWithinRange(this.state.value));
    if (Number.isNaN(position)) return <View />;
    return (
      <View style={[styles.slider, this.props.style]}>
        {this.props.showCappedValue &&
          this.following((shown) => <Text style={styles.value}>{shown}</Text>)}
        <View style={[styles.container, this.props.vertical && styles.upright]}>
          {this.createBar()}
          {this.following((shown) => this.createThumb(shown))}
        </View>
      </View>
    );
  }
}

const styles = EStyleSheetWrapper.create({
  slider: { flex: 1, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  value: { color: black },
  container: { padding: PADDING, margin: 10, alignItems: 'center', justifyContent: 'center' },
  upright: { flexDirection: 'row' },
  base: { justifyContent: 'center' },
  baseUpright: { alignItems: 'center' },
  bar: { position: 'absolute' },
  thumbArea: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    alignItems: 'center',
    justifyContent: 'center',
  },
  atBottom: { bottom: PADDING - THUMB / 2, marginLeft: 1 },
  atLeft: { left: PADDING - THUMB / 2, marginTop: 1 },
  halo: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: 22,
    backgroundColor: '$componentPrimary',
  },
  dot: { width: 12, height: 12 },
});

import { type Atom, atom, useAtomValue } from 'jotai';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, View } from 'react-native';
import { onNativeDriver } from '../../../../Components/nativeDriver';
import { Text } from '../../../../Components/Text';
import { withValue } from '../../../../Components/withValue';
import { spoken } from '../../../../Localization/spoken';
import { alert_01, black, white } from '../../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { isDark } from '../../../../Logics/Theme/Theme';
import type { EqParameter } from '../../../../Models/EqParameter';
import { freqToStr } from '../../../../Utils/Converters';
import { isAndroid } from '../../../../Utils/Platform';
import { useGraphSize } from '../../response/useGraphSize';
import { handleDrag, pointOf } from './handleDrag';

const BOX = 60;
/** A finger that has moved less has tapped. */
const SLACK = 10;
/** From the dot's middle; a finger is less exact than the dot is small. */
const TAP_RADIUS = 14;
const BALLOON_MS = 1800;

interface Props {
  channelId: number;
  /** Each handle follows its own band alone. */
  paramState: Atom<EqParameter>;
  active: boolean;
  clip: boolean;
  disabled: boolean;
  /** Runs from 0 to 1 while the bands show their numbers. */
  balloon: Animated.Value;
  /** With an index of `frequencyStepTable`. */
  onFreqChanged: (stepIndex: number) => void;
  onGainChanged: (gain: number) => void;
  /** A finger is on the dot, which is the band that it will select. */
  onHandlePressed: (channelId: number) => void;
  /** Tapped, or a drag has begun. */
  onHandleSelected: (channelId: number) => void;
  onHandleRelease: (channelId: number) => void;
}

/** Shows the numbers of all bands for a moment. */
export function useBalloon() {
  const [balloon] = useState(() => new Animated.Value(0));
  function showBalloonText(): void {
    balloon.setValue(0);
    Animated.timing(balloon, { toValue: 1, duration: BALLOON_MS, ...onNativeDriver }).start();
  }
  return { balloon, showBalloonText };
}

const useBandValue = (paramState: Atom<EqParameter>, list: 'freq' | 'gains', band: number) =>
  useAtomValue(
    useMemo(() => atom((get) => get(paramState)[list][band] ?? 0), [paramState, list, band]),
  );

/** The point of one band on the graph: sideways its frequency, up and down its gain. */
export function PeqHandle(props: Props) {
  const { channelId, active, clip, balloon } = props;
  const plot = useGraphSize();
  const freq = useBandValue(props.paramState, 'freq', channelId);
  const gain = useBandValue(props.paramState, 'gains', channelId);
  const latest = useRef({ ...props, freq, gain, plot });
  latest.current = { ...props, freq, gain, plot };

  const { x, y } = pointOf({ freq, gain }, plot);
  const [position] = useState(() => new Animated.ValueXY({ x, y }));
  const [isDragged, setDragged] = useState(false);
  useEffect(() => {
    if (!isDragged) position.setValue({ x, y });
  }, [isDragged, position, x, y]);

  const [gestures] = useState(() => {
    let follow: ReturnType<typeof handleDrag> | undefined;
    let isOnDot = false;
    function end(): void {
      if (!follow) return;
      follow = undefined;
      setDragged(false);
      latest.current.onHandleRelease(channelId);
    }
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: () => !latest.current.disabled,
      onPanResponderGrant: ({ nativeEvent: { locationX, locationY } }) => {
        isOnDot = Math.hypot(locationX - BOX / 2, locationY - BOX / 2) <= TAP_RADIUS;
        if (isOnDot) latest.current.onHandlePressed(channelId);
      },
      onPanResponderMove: (_, { dx, dy }) => {
        const handle = latest.current;
        if (handle.disabled) return;
        if (!follow) {
          if (Math.max(Math.abs(dx), Math.abs(dy)) <= SLACK) return;
          follow = handleDrag(handle, handle.plot);
          setDragged(true);
          handle.onHandleSelected(channelId);
        }
        const move = follow(dx, dy);
        if (move.x !== undefined) position.x.setValue(move.x);
        if (move.y !== undefined) position.y.setValue(move.y);
        if (move.stepIndex !== undefined) handle.onFreqChanged(move.stepIndex);
        if (move.gain !== undefined) handle.onGainChanged(move.gain);
      },
      onPanResponderRelease: () => {
        if (!follow && isOnDot) latest.current.onHandleSelected(channelId);
        end();
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: end,
    });
  });

  const [moved] = useState(() => ({ transform: position.getTranslateTransform() }));
  const [fading] = useState(() => ({
    opacity: balloon.interpolate({
      inputRange: [0, 20, 1600, BALLOON_MS].map((ms) => ms / BALLOON_MS),
      outputRange: [0, 1, 0.6, 0],
    }),
  }));
  const select = () => !props.disabled && props.onHandleSelected(channelId);
  const activeFill = clip ? alert_01 : isDark() ? '#CECECE' : black;

  return (
    <Animated.View
      {...gestures.panHandlers}
      accessible
      role="radio"
      {...withValue(
        `${spoken('band')} ${channelId + 1}`,
        `${freqToStr(freq)}, ${gain.toFixed(1)}dB`,
      )}
      aria-checked={active}
      aria-disabled={props.disabled}
      // Android's reader needs the action. An iPhone's has a tap, and would touch the dot that lies on top.
      accessibilityActions={isAndroid() ? [{ name: 'activate' }] : undefined}
      onAccessibilityAction={select}
      onAccessibilityTap={select}
      style={[styles.box, active && styles.onTop, moved]}
    >
      <Animated.View style={[styles.balloon, fading]}>
        <Text style={active ? styles.activeNumber : styles.number}>{channelId + 1}</Text>
      </Animated.View>
      <View style={[styles.dot, active && [styles.activeDot, { backgroundColor: activeFill }]]} />
    </Animated.View>
  );
}

const styles = EStyleSheetWrapper.create({
  box: {
    position: 'absolute',
    left: -BOX / 2,
    top: -BOX / 2,
    width: BOX,
    height: BOX,
    alignItems: 'center',
    justifyContent: 'center',
    // The place of a touch then counts from the box, not from the dot or the number.
    pointerEvents: 'box-only',
  },
  onTop: { zIndex: 1 },
  dot: {
    width: 12,
    height: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: white,
    backgroundColor: '#8a8a8a',
  },
  activeDot: { width: 16, height: 16 },
  balloon: { position: 'absolute', bottom: BOX / 2 + 10 },
  number: { fontSize: 13, color: '$textSecondary' },
  activeNumber: { fontSize: 18, color: '$textPrimary' },
});

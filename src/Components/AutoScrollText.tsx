import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { onNativeDriver } from './nativeDriver';
import { Text } from './Text';
import { useIsInFront } from './useIsInFront';
import { useLessMotion } from './useLessMotion';

const GAP = 80;
const DELAY_MS = 1000;
/** Wider than any line: a text in a narrower parent would be cut or wrapped. */
const TRACK = 10000;

interface Props {
  text: string;
  textStyle: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  center?: boolean;
  testId?: string;
}

/** One line of text. Longer than its place, it runs through it, or ends early for people who avoid motion. */
export function AutoScrollText({ text, ...props }: Props) {
  const shown = text.replace('\n', '');
  return useLessMotion() ? (
    <Resting {...props} text={shown} />
  ) : (
    <Running {...props} text={shown} />
  );
}

const Resting = ({ text, textStyle, style, center = false, testId }: Props) => (
  <View style={[styles.place, style]} testID={testId}>
    <Text numberOfLines={1} style={[textStyle, { textAlign: center ? 'center' : 'left' }]}>
      {text}
    </Text>
  </View>
);

function Running({ text: shown, textStyle, style, center = false, testId }: Props) {
  const duration = shown.length * (StyleSheet.flatten(textStyle)?.fontSize ?? 14) * 30;
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  const [shift] = useState(() => new Animated.Value(0));
  const isLong = room > 0 && width > room + 1;
  const isRunning = useIsInFront() && isLong;

  useEffect(() => {
    if (!isRunning) return;
    const pass = { toValue: -(width + GAP), duration, easing: Easing.linear, isInteraction: false };
    const run = Animated.sequence([
      Animated.delay(DELAY_MS),
      Animated.loop(Animated.timing(shift, { ...pass, ...onNativeDriver })),
    ]);
    run.start();
    return () => {
      run.stop();
      shift.setValue(0);
    };
  }, [isRunning, width, duration, shift]);

  const left = center && !isLong ? Math.max(0, (room - width) / 2) : 0;
  const isPlaced = !center || (room > 0 && width > 0);
  return (
    <View style={[styles.place, style]} testID={testId}>
      <View style={styles.window} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
        <Animated.View
          style={[
            styles.track,
            { left, transform: [{ translateX: shift }] },
            !isPlaced && styles.unplaced,
          ]}
        >
          <Text
            style={[styles.text, textStyle]}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          >
            {shown}
          </Text>
          {isLong && (
            <Text aria-hidden style={[styles.text, textStyle, styles.repetition]}>
              {shown}
            </Text>
          )}
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center' },
  window: { overflow: 'hidden' },
  // The margin takes its width back, so that the track widens nothing around it.
  track: { flexDirection: 'row', width: TRACK, marginRight: -TRACK },
  unplaced: { opacity: 0 },
  text: { textAlign: 'center' },
  repetition: { marginLeft: GAP },
});

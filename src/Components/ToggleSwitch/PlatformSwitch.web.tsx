import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type SwitchProps } from 'react-native';
import { Pressable } from '../pressables';
import { pressBySpace } from '../spaceKey';
import { TouchArea } from '../TouchArea';

const WIDTH = 50;
const HEIGHT = 30;
const KNOB = 26;

/** A browser has no switch of its own. */
export function PlatformSwitch({
  value = false,
  onValueChange,
  disabled,
  trackColor,
  thumbColor,
  testID,
  'aria-label': name,
}: SwitchProps) {
  const [place] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    Animated.timing(place, {
      toValue: value ? 1 : 0,
      duration: 150,
      useNativeDriver: false,
    }).start();
  }, [place, value]);

  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH - HEIGHT] });
  const toggle = () => onValueChange?.(!value);
  const track = value ? trackColor?.true : trackColor?.false;
  return (
    <Pressable
      {...(!disabled && pressBySpace(toggle))}
      role="switch"
      aria-checked={value}
      aria-disabled={disabled ?? false}
      aria-label={name}
      disabled={disabled}
      onPress={toggle}
      testID={testID}
      style={[
        styles.track,
        !value && styles.off,
        { backgroundColor: track ?? undefined },
        disabled && styles.disabled,
      ]}
    >
      <TouchArea height={HEIGHT} />
      <Animated.View
        style={[styles.knob, { backgroundColor: thumbColor, transform: [{ translateX }] }]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: WIDTH, height: HEIGHT, padding: 2, borderRadius: HEIGHT / 2 },
  // Its track is nearly as light as the page.
  off: { boxShadow: 'inset 0 0 0 1px #7f7f7f' },
  disabled: { opacity: 0.5 },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.35)',
  },
});

import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { TouchArea } from '../../../Components/TouchArea';
import { useAppSize } from '../../../Components/useAppSize';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { logDebug } from '../../../Utils/log';

const HEIGHT = 200;
const HIGHLIGHT = 40;
const GAP = 10;
const STEP = HIGHLIGHT + 2 * GAP;
/** On a narrow phone the picture gives way, so that no word is broken. */
const LONGEST_WORD = 140;

export interface KeySelectSliderProps {
  options: readonly string[];
  index: number;
  onPress: (index: number) => void;
}

/** Labels one above the other, with an outline that slides to the chosen one. */
export function KeySelectSlider({ options, index, onPress }: KeySelectSliderProps) {
  const { width } = useAppSize();
  const [top] = useState(() => new Animated.Value(0));
  const count = options.length;

  useEffect(() => {
    if (index < 0 || index >= count) return;
    logDebug(`OptionSlider: _jumpToIndex ${index} true`);
    const toValue = (HEIGHT - count * STEP) / 2 + GAP + index * STEP;
    Animated.timing(top, { toValue, duration: 200, useNativeDriver: false }).start();
  }, [top, index, count]);

  return (
    <View role="radiogroup" style={styles.column}>
      <Animated.View style={[styles.outline, { top }]} />
      {options.map((option, place) => (
        <PressableOpacity
          key={option}
          role="radio"
          aria-checked={place === index}
          onPress={() => onPress(place)}
          style={styles.option}
        >
          <TouchArea height={HIGHLIGHT} />
          <Text
            numberOfLines={2}
            style={[styles.label, { maxWidth: Math.max(width / 2 - 50, LONGEST_WORD) }]}
          >
            {option}
          </Text>
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  column: { height: HEIGHT, justifyContent: 'center', pointerEvents: 'box-none' },
  outline: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HIGHLIGHT,
    borderWidth: 1,
    borderRadius: HIGHLIGHT / 2,
    borderColor: '$componentPrimary',
  },
  option: {
    height: HIGHLIGHT,
    marginVertical: GAP,
    paddingHorizontal: 15,
    justifyContent: 'center',
  },
  label: { fontSize: 14, textAlign: 'center', color: '$textPrimary' },
});

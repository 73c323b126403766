import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { useAppSize } from './useAppSize';

interface Props {
  optionsLength: number;
  /** Index of the marked option; below 0 for none. */
  optionValue: number;
  highlightWidth: number;
  /** After none was marked, the line comes in from the right. */
  canMoveFromRight?: boolean;
}

const MARGIN = 20;

/** The line under a row of equal options that slides to the chosen one. */
export function BottomLineOptionSlider({
  optionsLength,
  optionValue,
  highlightWidth,
  canMoveFromRight = false,
}: Props) {
  const { width } = useAppSize();
  const [left] = useState(() => new Animated.Value(0));
  const slot = (width - 2 * MARGIN) / optionsLength;
  const centred = optionValue * slot + slot / 2 - highlightWidth / 2;
  const target = canMoveFromRight && optionValue < 0 ? width : centred;

  useEffect(() => {
    if (!Number.isFinite(target)) return;
    Animated.timing(left, { toValue: target, duration: 200, useNativeDriver: false }).start();
  }, [left, target]);

  return (
    <View style={[styles.row, { width: width - 2 * MARGIN }]}>
      {optionValue >= 0 && <Animated.View style={[styles.line, { width: highlightWidth, left }]} />}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { height: 2, alignSelf: 'center' },
  line: {
    position: 'absolute',
    height: 2,
    borderRadius: 1,
    backgroundColor: '$componentPrimary',
  },
});

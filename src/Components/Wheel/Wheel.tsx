import WheelPicker from '@quidone/react-native-wheel-picker';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { adjustable } from '../Slider/adjustable';
import { Text } from '../Text';
import { renderWheelList } from './wheelList';

const ITEM_HEIGHT = 36;

interface Props {
  min: number;
  max: number;
  value: number;
  /** When it has come to rest. It turns back unless `value` follows. */
  onChange: (value: number) => void;
  /** From the touch until it has come to rest, and `onChange` has told the value. */
  onTurning?: (isTurning: boolean) => void;
  /** Stands beside it, and is its name. */
  unit: string;
  disabled?: boolean;
}

const renderItem = ({ item }: { item: { value: number } }) => (
  <Text style={styles.item}>{item.value}</Text>
);

/** Picks a whole number. */
export function Wheel({ value, onChange, onTurning, unit, ...range }: Props) {
  const [isTurning, setTurning] = useState(false);
  // One that turns keeps its items: the other wheel may come to rest first, and change them.
  const shown = useRef(range);
  if (!isTurning) shown.current = range;
  const { min, max, disabled = false } = shown.current;
  const tell = useEffectEvent((isTurningNow: boolean) => onTurning?.(isTurningNow));
  useEffect(() => {
    if (!isTurning) return;
    tell(true);
    return () => tell(false);
  }, [isTurning]);

  const data = useMemo(
    () => Array.from({ length: max - min + 1 }, (_, index) => ({ value: min + index })),
    [min, max],
  );
  const turn = adjustable({
    name: unit,
    text: String(value),
    min,
    max,
    now: value,
    isDisabled: disabled,
    onStep(steps) {
      const next = Math.max(min, Math.min(max, value + steps));
      if (!disabled && next !== value) onChange(next);
    },
  });

  return (
    <View {...turn} style={[styles.row, disabled && styles.disabled]}>
      {/* Android's reader would stop at each number of the list. */}
      <View aria-hidden>
        <WheelPicker
          // It reads its place once, and keeps its items as they were drawn.
          key={`${min} ${disabled} ${styles.item.color}`}
          data={data}
          value={value}
          onValueChanged={({ item }) => onChange(item.value)}
          _onScrollStart={() => setTurning(true)}
          _onScrollEnd={() => setTurning(false)}
          readOnly={disabled}
          width={64}
          itemHeight={ITEM_HEIGHT}
          renderItem={renderItem}
          renderList={renderWheelList}
          overlayItemStyle={styles.selection}
        />
      </View>
      <Text style={styles.unit}>{unit}</Text>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disabled: { opacity: 0.5, pointerEvents: 'none' },
  item: {
    height: ITEM_HEIGHT,
    lineHeight: ITEM_HEIGHT,
    fontSize: 22,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: '$componentPrimary',
  },
  selection: { opacity: 0.08, backgroundColor: '$componentPrimary' },
  unit: { minWidth: 30, fontSize: 15, color: '$textPrimary' },
});

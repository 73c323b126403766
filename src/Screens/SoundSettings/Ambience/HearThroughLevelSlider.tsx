import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { BottomLineOptionSlider } from '../../../Components/BottomLineOptionSlider';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { StackedLevelSvg } from '../../../Icons';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { range } from '../../../Utils/Converters';

interface Props {
  /** How many levels there are. */
  step: number;
  /** Counts from 1. */
  hearThroughLevel: number;
  /** The column, counted from 0. */
  onPress: (index: number) => void;
  isBlocking: boolean;
}

function labelOf(index: number, last: number): string {
  const labels = [index === 0 && 'Low', index === last / 2 && 'Mid', index === last && 'High'];
  return labels.filter(Boolean).join(' ');
}

/** A column for each of up to five levels. */
export function HearThroughLevelSlider({ step, hearThroughLevel, onPress, isBlocking }: Props) {
  // Its own, since a tapped level may have to wait for the device.
  const [selected, setSelected] = useState(hearThroughLevel - 1);
  useEffect(() => setSelected(hearThroughLevel - 1), [hearThroughLevel]);
  if (step === 0) return null;

  return (
    <View>
      <View role="radiogroup" style={styles.columns}>
        {range(step).map((index) => (
          <PressableOpacity
            key={index}
            role="radio"
            aria-label={`${index + 1}/${step}`}
            aria-checked={index === selected}
            disabled={isBlocking}
            onPress={() => {
              setSelected(index);
              onPress(index);
            }}
            style={styles.column}
          >
            <StackedLevelSvg level={index + 1} active={index === selected} />
            <Text style={styles.label}>{labelOf(index, step - 1)}</Text>
          </PressableOpacity>
        ))}
      </View>
      <BottomLineOptionSlider optionsLength={step} optionValue={selected} highlightWidth={60} />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  columns: { flexDirection: 'row', marginHorizontal: 20 },
  column: { flex: 1, height: 68, alignItems: 'center' },
  label: { fontSize: 10, textAlign: 'center', color: '$textPrimary' },
});

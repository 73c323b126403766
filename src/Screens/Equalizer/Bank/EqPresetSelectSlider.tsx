import { StyleSheet, View } from 'react-native';
import { BottomLineOptionSlider } from '../../../Components/BottomLineOptionSlider';
import { useAppSize } from '../../../Components/useAppSize';
import type { EqV1BankInfo } from '../../../Models/Equalizer';
import { EqPresetSvgTextColumn } from '../parts/EqPresetSvgTextColumn';

interface Props {
  presets: readonly { info: EqV1BankInfo; name: string; gains: readonly number[] }[];
  /** -1 for none. */
  index: number;
  /** Not called for the bank that is marked. */
  valueChanged: (info: EqV1BankInfo) => void;
  canMoveFromRight?: boolean;
}

/** A strip of banks, with a line that slides under the current one. */
export function EqPresetSelectSlider({ presets, index, valueChanged, canMoveFromRight }: Props) {
  const { width } = useAppSize();
  return (
    <View style={styles.strip}>
      <View role="radiogroup" style={styles.row}>
        {presets.map(({ info, name, gains }, place) => (
          <EqPresetSvgTextColumn
            key={info.bank}
            buttonText={name}
            itemWidth={(width - 40) / presets.length}
            gains={gains}
            isSelected={place === index}
            onPressContents={() => place !== index && valueChanged(info)}
          />
        ))}
      </View>
      <BottomLineOptionSlider
        optionsLength={presets.length}
        optionValue={index}
        highlightWidth={56}
        canMoveFromRight={canMoveFromRight}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 94, justifyContent: 'center' },
  row: { flexDirection: 'row', alignSelf: 'center' },
});

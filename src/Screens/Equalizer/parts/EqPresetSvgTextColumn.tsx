import { View } from 'react-native';
import { Pressable } from '../../../Components/pressables';
import { Text } from '../../../Components/Text';
import { setPresetTestId } from '../../../Components/testId';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { GainBars } from './EqThumbnail';

interface Props {
  buttonText: string;
  itemWidth: number;
  /** Slider steps. */
  gains: readonly number[];
  onPressContents: () => void;
  /** A ground shows under the finger. */
  onPressFeedback?: boolean;
  /** For a tile that is one of several choices. */
  isSelected?: boolean;
}

/** A preset's five bars over its name. */
export function EqPresetSvgTextColumn(props: Props) {
  const { buttonText, itemWidth, gains, onPressContents, onPressFeedback, isSelected } = props;
  return (
    <Pressable
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      onPress={onPressContents}
      testID={setPresetTestId(buttonText)}
      style={({ pressed }) => [
        styles.tile,
        { width: itemWidth },
        pressed && (onPressFeedback ? styles.backed : styles.dimmed),
      ]}
    >
      <GainBars gains={gains} />
      <Text numberOfLines={2} style={styles.name}>
        {buttonText}
      </Text>
    </Pressable>
  );
}

interface RowProps {
  caption: string;
  presets: readonly { name: string; gains: readonly number[]; onPress: () => void }[];
}

/** The presets that an editor offers as a starting point. */
export const PresetRow = ({ caption, presets }: RowProps) => (
  <View>
    <Text role="heading" style={styles.caption}>
      {caption}
    </Text>
    <View style={styles.row}>
      {presets.map(({ name, gains, onPress }) => (
        <EqPresetSvgTextColumn
          key={name}
          buttonText={name}
          itemWidth={56}
          gains={gains}
          onPressContents={onPress}
          onPressFeedback
        />
      ))}
    </View>
  </View>
);

export const PRESET_ROW_HEIGHT = 92;

const styles = EStyleSheetWrapper.create({
  tile: { height: 70, alignItems: 'center', borderRadius: 4 },
  backed: { backgroundColor: '$surfaceSecondary' },
  dimmed: { opacity: 0.4 },
  name: { fontSize: 10, lineHeight: 12, textAlign: 'center', color: '$textPrimary' },
  caption: { marginHorizontal: 16, fontSize: 16, lineHeight: 22, color: '$textPrimary' },
  row: { flexDirection: 'row', justifyContent: 'space-around', marginHorizontal: 12 },
});

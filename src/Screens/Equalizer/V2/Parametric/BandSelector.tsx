import { View } from 'react-native';
import { ImageButton } from '../../../../Components/Buttons/ImageButton';
import { PressableOpacity } from '../../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../../Components/Text';
import { TouchArea } from '../../../../Components/TouchArea';
import { VArrowSvg } from '../../../../Icons';
import { messages } from '../../../../Localization/messages';
import { spoken } from '../../../../Localization/spoken';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { BANDS } from '../../hooks/eqUnits';

export const BAND_SELECTOR_HEIGHT = 32;

/** The number of the selected band, between arrows that go round the five. */
export function BandSelector({
  band,
  onSelect,
}: {
  band: number;
  onSelect: (band: number) => void;
}) {
  const arrow = (step: number, rotate: number, name: string) => (
    <ImageButton
      aria-label={`${spoken('band')}: ${name}`}
      imageSource={<VArrowSvg rotate={rotate} />}
      width={24}
      height={24}
      onPress={() => onSelect((band + step + BANDS.length) % BANDS.length)}
    />
  );
  return (
    <View style={styles.row}>
      {arrow(-1, 90, spoken('previous'))}
      <PressableOpacity
        aria-label={`${spoken('band')} ${band + 1}`}
        onPress={() => onSelect(band)}
        style={styles.badge}
      >
        <TouchArea width={26} height={26} />
        <Text style={styles.number}>{band + 1}</Text>
      </PressableOpacity>
      {arrow(1, 270, messages.BU_22)}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  row: {
    // Over the captions below, into which its buttons' touch areas reach.
    zIndex: 1,
    height: BAND_SELECTOR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
  },
  badge: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: '$componentPrimary',
  },
  number: { fontSize: 15, fontWeight: 'bold', color: '$backgroundPrimary' },
});

import { FittingText } from '../../../Components/FittingText';
import { OptionSlider } from '../../../Components/OptionSlider';
import { useAppSize } from '../../../Components/useAppSize';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  options: readonly { name: string; id: number }[];
  currentOption: number;
  onChangeIndex: (id: number) => void;
  fontSize: number;
  /** The chosen option is a filled pill on a bar, not an outlined one. */
  isFilled?: boolean;
  /** A line runs round the bar. */
  isEnabledBorder?: boolean;
}

/** Named options side by side, with a pill that slides to the chosen one. */
export function TextOptionSlider(props: Props) {
  const { options, currentOption, fontSize, isFilled = false } = props;
  const { width } = useAppSize();
  const optionItems = options.map(({ id, name }) => ({
    id,
    item: (
      <FittingText
        style={[styles.name, { fontSize }, isFilled && id === currentOption && styles.onPill]}
      >
        {name}
      </FittingText>
    ),
  }));
  return (
    <OptionSlider
      optionItems={optionItems}
      currentOptionId={currentOption}
      onChangeOptionId={props.onChangeIndex}
      highlightWidth={(width - 40) / options.length}
      highlightStyle={isFilled ? styles.filledPill : styles.outlinedPill}
      baseStyle={[styles.bar, isFilled && styles.ground, props.isEnabledBorder && styles.outlined]}
      enableSelectedBorder
    />
  );
}

const styles = EStyleSheetWrapper.create({
  // Over what follows it, which would take the touches along its lower edge.
  bar: { zIndex: 1, alignSelf: 'center' },
  ground: { backgroundColor: 'rgba(127,127,127,0.16)' },
  outlined: { outlineWidth: 1, outlineStyle: 'solid', outlineColor: '$componentSecondary' },
  name: { paddingHorizontal: 6, textAlign: 'center', color: '$textPrimary' },
  onPill: { fontWeight: 'bold', color: '$backgroundPrimary' },
  filledPill: { backgroundColor: '$componentPrimary' },
  outlinedPill: { borderWidth: 1, borderColor: '$componentPrimary' },
});

import { transparent } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { TextButton, type TextButtonProps } from './TextButton';

interface Props extends TextButtonProps {
  /** 'positive' is the filled one. */
  type?: string;
  /** Leaves room for the next one below. */
  multipleButtonMargin?: boolean;
}

/** The button of themed dialogs. */
export function SelectTextButton({
  type,
  multipleButtonMargin = false,
  bodyStyle,
  titleStyle,
  ...props
}: Props) {
  const isFilled = type === 'positive';
  return (
    <TextButton
      {...props}
      bodyStyle={[
        isFilled ? styles.filled : styles.outlined,
        multipleButtonMargin && styles.gap,
        bodyStyle,
      ]}
      titleStyle={[isFilled ? styles.filledTitle : styles.outlinedTitle, titleStyle]}
    />
  );
}

const styles = EStyleSheetWrapper.create({
  filled: { backgroundColor: '$componentPrimary', borderWidth: 0 },
  filledTitle: { color: '$backgroundPrimary' },
  outlined: { backgroundColor: transparent, borderColor: '$textPrimary' },
  outlinedTitle: { color: '$textPrimary' },
  gap: { marginBottom: 10 },
});

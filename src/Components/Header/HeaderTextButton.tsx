import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../Logics/Theme/Theme';
import { PressableOpacity } from '../Buttons/PressableOpacity';
import { FittingText } from '../FittingText';
import { useHeaderPress } from './useHeaderPress';

/** The most that it takes of its header. */
export const HEADER_TEXT_WIDTH = 84;

interface Props {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  testId?: string;
}

/** A word at the right of a header, such as "Edit" or "Done". */
export function HeaderTextButton({ title, onPress, disabled, testId }: Props) {
  useAppTheme('HeaderTextButton');
  return (
    <PressableOpacity
      onPress={useHeaderPress(onPress)}
      disabled={disabled}
      testID={testId}
      style={[styles.button, disabled && styles.disabled]}
    >
      <FittingText style={styles.title}>{title}</FittingText>
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  button: {
    minWidth: 48,
    maxWidth: HEADER_TEXT_WIDTH,
    minHeight: 48,
    paddingRight: 12,
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
  title: { fontSize: 15, textAlign: 'right', color: '$textPrimary' },
});

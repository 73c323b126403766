import { VArrowSvg } from '../../Icons';
import { messages, useLanguage } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor, useAppTheme } from '../../Logics/Theme/Theme';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import { Pressable } from '../pressables';
import { testId } from '../testId';

interface Props {
  onPress: () => void;
  size?: number;
  /** Stays the same in every theme. */
  iconColor?: string;
  /** Stands in the corner of a screen without a header. */
  notInNavigationBar?: boolean;
}

export function BackButton({ onPress, size = 30, iconColor, notInNavigationBar = false }: Props) {
  useAppTheme('BackButton');
  useLanguage();
  return (
    <Pressable
      role="button"
      aria-label={messages.BU_08}
      onPress={onPress}
      testID={testId.back}
      style={({ pressed }) => [
        styles.area,
        notInNavigationBar && styles.corner,
        pressed && styles.pressed,
      ]}
    >
      <VArrowSvg rotate={90} size={size} color={iconColor ?? getColor('$textTertiary')} />
    </Pressable>
  );
}

/** Left in the header of every screen. */
export function HeaderBackButton({ notInNavigationBar = false }: { notInNavigationBar?: boolean }) {
  const navigation = useNavigation();
  return (
    <BackButton onPress={() => goBackSafe(navigation)} notInNavigationBar={notInNavigationBar} />
  );
}

const styles = EStyleSheetWrapper.create({
  area: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', left: 0, top: 0, zIndex: 1 },
  pressed: { opacity: 0.4 },
});

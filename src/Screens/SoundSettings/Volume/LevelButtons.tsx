import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SpringButton } from '../../../Components/Buttons/SpringButton';
import { PlusMinusSvg } from '../../../Icons';
import { useLanguage } from '../../../Localization/messages';
import { spoken } from '../../../Localization/spoken';
import { getColor, useAppTheme } from '../../../Logics/Theme/Theme';
import { isIOS } from '../../../Utils/Platform';

interface Props {
  /** How much larger than on a small phone. */
  growth: number;
  /** At the touch, and again and again while held. */
  onStep: (change: number, isHeld: boolean) => void;
  onRelease: () => void;
}

const BUTTONS = [
  { type: 'plus', name: 'louder', change: 1 },
  { type: 'minus', name: 'quieter', change: -1 },
] as const;

/** Plus over minus, in a lower corner. */
export const LevelButtons = memo(({ growth, onStep, onRelease }: Props) => {
  useAppTheme('LevelButtons');
  useLanguage();
  const size = 48 * growth;
  return (
    <View style={[styles.column, isIOS() ? styles.right : styles.left, { gap: 18 * growth }]}>
      {BUTTONS.map(({ type, name, change }) => (
        <SpringButton
          key={type}
          aria-label={spoken(name)}
          width={size}
          height={size}
          backgroundColor={getColor('$componentPrimary')}
          borderColor={getColor('$componentPrimary')}
          dropShadow
          innerItem={
            <PlusMinusSvg type={type} size={size / 3} color={getColor('$backgroundPrimary')} />
          }
          onPress={() => onStep(change, false)}
          onLongPress={() => onStep(change, true)}
          onPressOut={onRelease}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { position: 'absolute', bottom: 20 },
  left: { left: 16 },
  right: { right: 16 },
});

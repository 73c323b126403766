import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IosHelpCircleSvg } from '../../Icons';
import { messages, useLanguage } from '../../Localization/messages';
import { getColor, useAppTheme } from '../../Logics/Theme/Theme';
import { PressableOpacity } from '../Buttons/PressableOpacity';
import { useHeaderPress } from './useHeaderPress';

interface Props {
  /** What a screen reader says. */
  name: string;
  onPress: () => void;
  disabled?: boolean;
  testId?: string;
  children: ReactNode;
}

export const HeaderIconButton = ({ name, onPress, disabled, testId, children }: Props) => (
  <PressableOpacity
    aria-label={name}
    onPress={useHeaderPress(onPress)}
    disabled={disabled}
    testID={testId}
    style={[styles.button, disabled && styles.disabled]}
  >
    {children}
  </PressableOpacity>
);

/** Opens what explains the screen. */
export function HeaderHelpButton({
  name,
  ...button
}: Pick<Props, 'onPress' | 'testId'> & { name?: string }) {
  useAppTheme('HeaderHelpButton');
  useLanguage();
  return (
    <HeaderIconButton {...button} name={name ?? messages.BU_05}>
      <IosHelpCircleSvg iconSize={24} color={getColor('$textPrimary')} />
    </HeaderIconButton>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, marginRight: 4, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.2 },
});

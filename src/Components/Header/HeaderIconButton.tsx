import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '../Buttons/PressableOpacity';

interface Props {
  /** What a screen reader says. */
  name: string;
  onPress: () => void;
  disabled?: boolean;
  children: ReactNode;
}

export const HeaderIconButton = ({ name, onPress, disabled, children }: Props) => (
  <PressableOpacity
    aria-label={name}
    onPress={onPress}
    disabled={disabled}
    style={[styles.button, disabled && styles.disabled]}
  >
    {children}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.2 },
});

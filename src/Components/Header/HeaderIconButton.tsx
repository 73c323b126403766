import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '../Buttons/PressableOpacity';

interface Props {
  /** What a screen reader says. */
  name: string;
  onPress: () => void;
  children: ReactNode;
}

export const HeaderIconButton = ({ name, onPress, children }: Props) => (
  <PressableOpacity aria-label={name} onPress={onPress} style={styles.button}>
    {children}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

/** Under a dialog, neither screen readers nor a keyboard reach the screens. */
export function Coverable({ isCovered, children }: Props) {
  // Browsers keep the keyboard out by "inert", a word that the types of the kit leave out.
  const keyboard = { inert: isCovered };
  return (
    <View {...keyboard} aria-hidden={isCovered} style={styles.screens}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from './outOfReach';

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

/** Under a dialog, neither screen readers nor a keyboard reach the screens. */
export const Coverable = ({ isCovered, children }: Props) => (
  <View {...outOfReach(isCovered)} style={styles.screens}>
    {children}
  </View>
);

const styles = StyleSheet.create({ screens: { flex: 1 } });

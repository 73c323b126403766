import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WIDEST_APP } from '../Utils/Platform';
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

const styles = StyleSheet.create({
  // In the middle of a wide window, which a dialog dims as a whole.
  screens: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST_APP,
    // They come in from the side.
    overflow: 'hidden',
  },
});

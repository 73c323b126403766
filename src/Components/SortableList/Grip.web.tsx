import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { liftAtOnce } from './haste';

/** A pointer is on a row's sign before it presses. */
export const Grip = (props: ComponentProps<typeof View>) => (
  <View
    {...props}
    onPointerEnter={() => liftAtOnce(true)}
    onPointerLeave={() => liftAtOnce(false)}
    style={styles.grip}
  />
);

// A word of browsers: a touch that begins here does not scroll the page.
const styles = EStyleSheetWrapper.create({ grip: { touchAction: 'none' } as ViewStyle });

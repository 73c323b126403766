import { type ComponentRef, forwardRef } from 'react';
import { InnerScreen, type ScreenProps } from 'react-native-screens';
import { barLetters, useAppTheme } from '../Logics/Theme/Theme';

/** An iPhone asks the screen in front how to draw clock and battery, and never the kit's `StatusBar`. */
export const BarScreen = forwardRef<ComponentRef<typeof InnerScreen>, ScreenProps>((props, ref) => {
  useAppTheme('BarScreen');
  return <InnerScreen {...props} ref={ref} statusBarStyle={barLetters()} />;
});

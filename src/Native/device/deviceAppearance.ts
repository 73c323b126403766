import { Appearance as Kit, Platform } from 'react-native';
import type { Appearance } from '../facilities/AppLifecycle';

const toScheme = (scheme: unknown) => (scheme === 'dark' ? 'dark' : 'light');

export const deviceAppearance: Appearance = {
  get colorScheme() {
    // The kit keeps its last answer until Android tells a screen of a change, and the app may have run
    // without any when the phone turned dark. This has the kit ask again.
    if (Platform.OS === 'android') Kit.setColorScheme('auto');
    return toScheme(Kit.getColorScheme());
  },
  addListener: (listener) =>
    Kit.addChangeListener(({ colorScheme }) => listener(toScheme(colorScheme))),
};

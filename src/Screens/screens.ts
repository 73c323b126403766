import type { Screens } from '../Navigation/MainNavigation';
import { SplashScreen } from './Start/SplashScreen';

/**
 * The screen of each route; a screen joins the app with its line here. One that few users open, or that
 * brings a large library, comes on first use: `lazy(() => import('./…'))`.
 */
export const screens: Screens = {
  Splash: SplashScreen,
};

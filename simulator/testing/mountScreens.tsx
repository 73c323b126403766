import { render } from '@testing-library/react-native';
import { AppDialogs } from '../../src/Components/Dialog/AppDialogs';
import { HeaderBackButton } from '../../src/Components/Header/BackButton';
import { TapGuard } from '../../src/Components/taps/TapGuard';
import { AppNavigationContainer } from '../../src/Navigation/AppNavigationContainer';
import { TimerRingingDialog } from '../../src/Screens/BudsTimer/TimerRingingDialog';
import { screens } from '../../src/Screens/screens';
import { navigate } from '../../src/Utils/navigation';
import type { PlainRoute } from '../../src/Utils/RouteName';
import { after } from './after';

// The splash would begin the set-up. Taken over unread, since reading a screen loads it.
const withoutSplash = Object.defineProperties({} as typeof screens, {
  ...Object.getOwnPropertyDescriptors(screens),
  Splash: { value: () => null, enumerable: true },
});

/** The app's screens over an empty first one, with or without a device. */
export async function mountScreens(opened?: PlainRoute) {
  const app = await render(
    <TapGuard>
      <AppNavigationContainer screens={withoutSplash} headerLeft={() => <HeaderBackButton />}>
        <AppDialogs />
        <TimerRingingDialog />
      </AppNavigationContainer>
    </TapGuard>,
  );
  if (opened) await after(() => navigate(opened));
  return app;
}

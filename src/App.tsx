import './startUp';
import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AppDialogs } from './Components/Dialog/AppDialogs';
import { HeaderBackButton } from './Components/Header/BackButton';
import { TapGuard } from './Components/taps/TapGuard';
import { useLanguage } from './Localization/messages';
import { phone } from './Native/phone';
import { AppNavigationContainer } from './Navigation/AppNavigationContainer';
import { TimerRingingDialog } from './Screens/BudsTimer/TimerRingingDialog';
import { screens } from './Screens/screens';

/**
 * Screens answer the back key themselves. This handler lies under theirs and over the one of the
 * navigation kit, which would pop any screen; each mount needs it anew, since the kit's is new too.
 */
function useLastBackHandler(): void {
  useEffect(() => {
    const subscription = phone().backKey.addHandler(() => true);
    return () => subscription.remove();
  }, []);
}

export function App() {
  useLanguage();
  useLastBackHandler();
  const { Overlay } = phone();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <TapGuard>
        <AppNavigationContainer screens={screens} headerLeft={() => <HeaderBackButton />}>
          <AppDialogs />
          <TimerRingingDialog />
        </AppNavigationContainer>
      </TapGuard>
      {Overlay && <Overlay />}
    </SafeAreaProvider>
  );
}

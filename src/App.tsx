import './startUp';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AppDialogs } from './Components/Dialog/AppDialogs';
import { HeaderBackButton } from './Components/Header/BackButton';
import { TapGuard } from './Components/taps/TapGuard';
import { useLanguage } from './Localization/messages';
import { EStyleSheetWrapper } from './Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from './Logics/Theme/Theme';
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

/** It shows beside the screens of tablets and unfolded phones. */
function Ground({ children }: { children: ReactNode }) {
  useAppTheme('Ground');
  return <View style={styles.ground}>{children}</View>;
}

export function App() {
  useLanguage();
  useLastBackHandler();
  const { Overlay } = phone();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Ground>
        <TapGuard>
          <AppNavigationContainer screens={screens} headerLeft={() => <HeaderBackButton />}>
            <AppDialogs />
            <TimerRingingDialog />
          </AppNavigationContainer>
        </TapGuard>
      </Ground>
      {Overlay && <Overlay />}
    </SafeAreaProvider>
  );
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
});

import {
  CommonActions,
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { LogBox } from 'react-native';
import { AppManagerFunc } from '../Logics/AppManager/AppManagerFunc';
import {
  getCurrentBaseTheme,
  initTheme,
  setOnThemeChanged,
  useAppTheme,
} from '../Logics/Theme/Theme';
import { darkTheme, lightTheme } from '../Logics/Theme/themes';
import { logDebug, logDebugYellowBox } from '../Utils/log';
import { getCurrentScreenName, navigationRef } from '../Utils/navigation';
import { useHasBackLock } from './backLock';
import { Coverable } from './Coverable';
import { MainNavigation, type MainNavigationProps } from './MainNavigation';
import { countForReview } from './reviewCounter';

// Some routes take a device or a callback. That would only hinder storing the stack or linking
// into it, and the app does neither.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/** The name of the focused screen, down through the stacks inside screens. */
function getActiveRouteName(state: NavigationState | PartialState<NavigationState>): string {
  const route = state.routes[state.index ?? state.routes.length - 1];
  if (!route) return '';
  return route.state ? getActiveRouteName(route.state) : route.name;
}

/**
 * Changed parameters make the screen in front draw again. They go to its own key, because a page inside
 * a wizard has a name that the one stack does not know.
 */
function redrawScreenInFront(): void {
  logDebug(`useAppTheme: ${getCurrentScreenName()}`);
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route) return;
  navigationRef.dispatch({
    ...CommonActions.setParams({ modeChanged: true }),
    source: route.key,
  });
}

/** Behind the cards, where one that is pushed aside leaves a gap. */
const withGround = (theme: typeof DefaultTheme, background: string) => ({
  ...theme,
  colors: { ...theme.colors, background },
});
const themes = {
  light: withGround(DefaultTheme, lightTheme.$backgroundPrimary),
  dark: withGround(DarkTheme, darkTheme.$backgroundPrimary),
};

function useThemeChanges(): void {
  useEffect(() => {
    // In this order: the choice at the start can be a change already.
    const stop = setOnThemeChanged(redrawScreenInFront);
    initTheme();
    return stop;
  }, []);
}

interface Props extends MainNavigationProps {
  /** What lies over every screen, such as the dialog host. */
  children?: ReactNode;
}

export function AppNavigationContainer({ children, ...navigation }: Props) {
  useAppTheme('AppNavigationContainer');
  useThemeChanges();
  // Without a place of their own over the screens, dialogs stand among them.
  const isCovered = useHasBackLock() && children !== undefined;
  useEffect(() => () => AppManagerFunc.notifyAppUnmounted(), []);

  const activeRoute = useRef('');
  const onStateChange = (state: NavigationState | undefined) => {
    const next = state ? getActiveRouteName(state) : '';
    if (next === activeRoute.current) return;
    countForReview(activeRoute.current, next);
    activeRoute.current = next;
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={themes[getCurrentBaseTheme()]}
      documentTitle={{ enabled: false }}
      onReady={() => {
        activeRoute.current = getCurrentScreenName();
        AppManagerFunc.notifyAppMounted();
      }}
      onStateChange={onStateChange}
      onUnhandledAction={(action) => logDebugYellowBox('NAVIGATION: leads nowhere', action)}
    >
      <Coverable isCovered={isCovered}>
        <MainNavigation {...navigation} />
      </Coverable>
      {children}
    </NavigationContainer>
  );
}

import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentType, Suspense } from 'react';
import { InnerScreen, ScreenContext } from 'react-native-screens';
import { useAppTheme } from '../Logics/Theme/Theme';
import { keysOf } from '../Utils/keysOf';
import { isIOS } from '../Utils/Platform';
import type { RouteName } from '../Utils/RouteName';
import { BarScreen } from './BarScreen';
import { cardMovements } from './cardMovement';
import { optionsOf } from './routeOptions';

/** The screen of each route: a route without one does not compile. */
export type Screens = Record<RouteName, ComponentType>;

export interface MainNavigationProps {
  screens: Screens;
  headerLeft?: StackNavigationOptions['headerLeft'];
}

const Stack = createStackNavigator();

const movements = cardMovements(optionsOf);

/** The one stack. It begins with the splash each time it is mounted. */
export function MainNavigation({ screens, headerLeft }: MainNavigationProps) {
  // Headers take their colours while the stack draws.
  useAppTheme('MainNavigation');
  return (
    <ScreenContext value={isIOS() ? BarScreen : InnerScreen}>
      <Stack.Navigator
        initialRouteName="Splash"
        screenOptions={{ headerLeft }}
        screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
        screenListeners={({ route }) => ({
          focus: () => movements.setInFront(route.name),
          state: ({ data }) => movements.keepOnly(data.state.routes),
        })}
      >
        {keysOf(screens).map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={() => screens[name]}
            options={({ route }) => ({
              ...optionsOf(name),
              cardStyleInterpolator: movements.of(route),
            })}
          />
        ))}
      </Stack.Navigator>
    </ScreenContext>
  );
}

import { CommonActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { transitionOptionfromRight } from '../../Navigation/transitions';
import { keysOf } from '../../Utils/keysOf';
import type { ScreenNavigation } from '../../Utils/navigation';
import { useScreenBase } from '../Base/useScreenBase';

/**
 * Shows another page: a new one, or one that was left open below. It does nothing unless the asking page
 * is the one shown, since a press and the return of the app can both ask for the same step.
 */
export type GoTo<Step extends string> = (target: Step) => void;

export type Pages<Step extends string> = Readonly<
  Record<Step, (goTo: GoTo<Step>, testParam?: string) => ReactNode>
>;

interface Props<Step extends string> {
  pages: Pages<Step>;
  firstPage: Step;
  /** What a test run wants to see of the pages. */
  testParam?: string | undefined;
  onMove?: (from: Step, to: Step) => void;
  onShown?: (step: Step) => void;
  foot: ReactNode;
}

const Stack = createStackNavigator();

/** A series of pages inside one screen of the app. Only the pages' own buttons lead through it. */
export function WizardNavigator<Step extends string>({
  pages,
  firstPage,
  testParam,
  onMove,
  onShown,
  foot,
}: Props<Step>) {
  useScreenBase({ backButtonOption: { action: 'EXIT_APP' } });
  const { bottom } = useSafeAreaInsets();

  const goTo =
    (from: Step, navigation: ScreenNavigation): GoTo<Step> =>
    (target) => {
      if (!navigation.isFocused()) return;
      onMove?.(from, target);
      navigation.dispatch(CommonActions.navigate(target, undefined, { pop: true }));
    };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Stack.Navigator
        initialRouteName={firstPage}
        screenOptions={{
          // Named, since the kit switches transitions off in browsers otherwise.
          animation: 'default',
          headerShown: false,
          gestureEnabled: false,
          ...transitionOptionfromRight,
        }}
        screenListeners={({ route }) => ({ focus: () => onShown?.(route.name as Step) })}
      >
        {keysOf(pages).map((step) => (
          <Stack.Screen key={step} name={step}>
            {({ navigation }) => pages[step](goTo(step, navigation as ScreenNavigation), testParam)}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
      {foot}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundPrimary' },
});

/** Moves the one stack of screens. Imports no screen, so that logic may use it too. */
import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationProp,
  StackActions,
  useNavigation as useKitNavigation,
} from '@react-navigation/native';
import { logDebug } from './log';
import type { Destination, PlainRoute, RouteName, RouteParams } from './RouteName';

/** Empty until the screens are there, and again after they have gone. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export type ScreenNavigation = NavigationProp<RouteParams>;

/** The calling screen's navigation object. */
export const useNavigation = () => useKitNavigation<ScreenNavigation>();

const stack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Addressed to the one stack: a set-up wizard in front has a stack of its own, which would take it. */
function move(action: NavigationAction): void {
  const target = stack()?.key;
  if (target) navigationRef.dispatch({ ...action, target });
}

/** Back to the screen if it is in the stack, with these parameters in place of its old ones. */
export function navigate(...[name, params]: Destination): void {
  logDebug(`NAVIGATION: navigate: ${name}`);
  move(CommonActions.navigate(name, params, { pop: true }));
}

export function push(...[name, params]: Destination): void {
  logDebug(`NAVIGATION: push: ${name}`);
  move(StackActions.push(name, params));
}

/** The screen in front stays and takes the parameters when it has that name already. */
export function replace(...destination: Destination): void {
  const [name, params] = destination;
  logDebug(`NAVIGATION: replace: ${name}`);
  if (getCurrentScreenName() === name) navigate(...destination);
  else move(StackActions.replace(name, params));
}

export function pop(count = 1): void {
  logDebug(`NAVIGATION: pop: ${count}`);
  if (stack()?.index) move(StackActions.pop(count));
}

/** Back to the screen, whose parameters are cleared; on top of the others when it isn't there. */
export function popTo(name: PlainRoute): void {
  logDebug(`NAVIGATION: popTo: ${name}`);
  move(CommonActions.navigate(name, undefined, { pop: true }));
}

export function popToTop(): void {
  logDebug('NAVIGATION: popToTop:');
  if (stack()?.index) move(StackActions.popToTop());
}

export function goBack(): void {
  logDebug('NAVIGATION: goBack:');
  if (stack()?.index) move(StackActions.pop());
}

// For presses that may come twice or too late: they count only while their screen is in front

export function pushSafe(navigation: ScreenNavigation, ...[name, params]: Destination): void {
  logDebug(`NAVIGATION: pushSafe: ${name}`);
  if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
}

export function popSafe(navigation: ScreenNavigation, count = 1): void {
  logDebug(`NAVIGATION: popSafe: ${count}`);
  if (navigation.isFocused() && navigation.canGoBack())
    navigation.dispatch(StackActions.pop(count));
}

export function goBackSafe(navigation: ScreenNavigation): void {
  logDebug('NAVIGATION: goBackSafe:');
  if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
}

/** Of the innermost screen, such as a wizard's page. */
export const getCurrentScreenName = (): string =>
  (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '';

export const includesStack = (name: RouteName): boolean =>
  stack()?.routes.some((route) => route.name === name) ?? false;

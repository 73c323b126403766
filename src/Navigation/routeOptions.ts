import type { StackNavigationOptions } from '@react-navigation/stack';
import { isIOS } from '../Utils/Platform';
import type { RouteName } from '../Utils/RouteName';
import { defaultHeaderStyle, deviceHomeHeaderStyle } from './headerStyles';
import {
  transitionOptionFadeIn,
  transitionOptionFromBottom,
  transitionOptionfromLeft,
  transitionOptionfromRight,
} from './transitions';

const commonOptions = (): StackNavigationOptions => ({
  // Named, since the kit switches transitions off in browsers otherwise.
  animation: 'default',
  headerMode: 'screen',
  // Until a screen has arrived with its own, the kit would show the name of the route.
  title: '',
  gestureEnabled: false,
  headerStyle: defaultHeaderStyle(),
  headerTitleAlign: 'center',
  headerRight: () => null,
  cardStyle: { backgroundColor: 'transparent' },
  cardOverlayEnabled: true,
  ...transitionOptionfromRight,
});

/** Said here and not by the screens themselves: the header would be drawn, and taken away at once. */
const noHeader = (): StackNavigationOptions => ({ headerShown: false });
const fadesIn = () => ({ ...transitionOptionFadeIn, ...noHeader() });

const homeHeader = (): StackNavigationOptions => ({ headerStyle: deviceHomeHeaderStyle() });

/** Where a route differs from the common options. */
const ownOptions: Partial<Record<string, () => StackNavigationOptions>> = {
  Splash: noHeader,
  BluetoothPermissionAlert: noHeader,
  BluetoothOffAlert: noHeader,
  GpsOffAlert: noHeader,
  NoA2dpConnection: fadesIn,
  DeviceDetection: fadesIn,
  DetectionFailure: noHeader,
  DeviceConnection: fadesIn,
  ConnectionFailure: noHeader,
  AppSetup: fadesIn,
  AppSetupUpdated: fadesIn,
  Onboarding: fadesIn,
  OnboardingDeviceColor: noHeader,
  OnboardingVoiceAssistant: noHeader,
  OnboardingNcPersonalize: noHeader,
  OnboardingRudi360ra: noHeader,
  OnboardingMultipoint: noHeader,
  OnboardingMisplaceAlert: noHeader,
  ForceFwUpdate: fadesIn,
  CallingHome: () => transitionOptionFadeIn,
  // A dialog over the screen that opened it.
  EqualizerModeSelect: () => ({
    ...fadesIn(),
    detachPreviousScreen: false,
  }),
  DeviceHome: () => ({
    ...homeHeader(),
    ...transitionOptionFadeIn,
    animation: isIOS() ? 'default' : 'none',
  }),
  HomeEdit: () => ({ ...homeHeader(), ...transitionOptionFromBottom }),
  NoiseCancellingSetting: () => transitionOptionFromBottom,
  EqualizerLibrary: () => transitionOptionFromBottom,
  EqualizerCustomize: () => ({ animation: 'none' }),
  ChangeDeviceName: homeHeader,
  ColorSelect: homeHeader,
  Menu: () => ({ ...transitionOptionfromLeft, ...noHeader() }),
} satisfies Partial<Record<RouteName, () => StackNavigationOptions>>;

/** Header and transition of a route, in the colours of the moment. */
export const optionsOf = (routeName: string): StackNavigationOptions => ({
  ...commonOptions(),
  ...ownOptions[routeName]?.(),
});

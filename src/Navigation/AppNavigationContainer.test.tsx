import '../../simulator/testing/withoutServices';
import { useRoute } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { phone, wait } from '../../simulator/testing/phone';
import { Text } from '../Components/Text';
import * as review from '../Logics/AppReview/AppReview';
import { getColor, setCurrentTheme } from '../Logics/Theme/Theme';
import { type ScreenBaseOptions, useScreenBase } from '../Screens/Base/useScreenBase';
import {
  getCurrentScreenName,
  goBack,
  goBackSafe,
  includesStack,
  navigate,
  navigationRef,
  pop,
  popTo,
  popToTop,
  push,
  pushSafe,
  replace,
  type ScreenNavigation,
  useNavigation,
} from '../Utils/navigation';
import { AppNavigationContainer } from './AppNavigationContainer';
import { forceDisableBackButton } from './backLock';
import type { Screens } from './MainNavigation';

const navigations = new Map<string, ScreenNavigation>();
const log: string[] = [];

const events: ScreenBaseOptions = {
  backButtonOption: { action: 'CUSTOM', customActionFunc: () => log.push('custom') },
  navigationEvents: {
    viewWillFocus: () => log.push('focus'),
    viewWillBlur: () => log.push('blur'),
  },
  appStateEvents: {
    onAppForeground: () => log.push('foreground'),
    onAppBackground: () => log.push('background'),
  },
};

const options: Record<string, ScreenBaseOptions> = {
  Splash: { backButtonOption: { action: 'NONE' } },
  DeviceHome: { backButtonOption: { action: 'EXIT_APP' } },
  VpType: events,
};

function TestScreen() {
  const { name, params } = useRoute();
  useScreenBase(options[name]);
  navigations.set(name, useNavigation());
  return <Text>{`${name} ${JSON.stringify(params)} ${getColor('$textPrimary')}`}</Text>;
}

const names = [
  'Splash',
  'AppSetup',
  'DeviceHome',
  'Customize',
  'VpType',
  'EqualizerCustomize',
  'Help',
];
const screens = Object.fromEntries(names.map((name) => [name, TestScreen])) as unknown as Screens;

const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const move = (action: () => void) =>
  act(async () => {
    action();
    await wait(1000);
  });

beforeEach(async () => {
  await render(
    <AppNavigationContainer screens={screens}>
      <Text>Over the screens</Text>
    </AppNavigationContainer>,
  );
  log.length = 0;
});

test('navigate goes back to a screen that exists and replaces its parameters', async () => {
  await move(() => navigate('AppSetup', { testParam: 'a' }));
  await move(() => navigate('Customize'));
  await move(() => push('VpType'));
  await move(() => push('VpType'));
  expect(stack()).toEqual(['Splash', 'AppSetup', 'Customize', 'VpType', 'VpType']);

  await move(() => navigate('AppSetup', { testParam: 'b' }));
  expect(stack()).toEqual(['Splash', 'AppSetup']);
  screen.getByText(/^AppSetup {"testParam":"b"}/);
  await move(() => popTo('AppSetup'));
  screen.getByText(/^AppSetup undefined/);
  await move(() => popTo('Customize'));
  expect(stack()).toEqual(['Splash', 'AppSetup', 'Customize']);
  expect([includesStack('AppSetup'), includesStack('VpType')]).toEqual([true, false]);
});

test('replace keeps the screen of the same name; pop stops at the first screen', async () => {
  await move(() => navigate('AppSetup'));
  const key = () => navigationRef.getRootState()?.routes.at(-1)?.key;
  const before = key();
  await move(() => replace('AppSetup', { testParam: 'c' }));
  expect(key()).toBe(before);
  screen.getByText(/^AppSetup {"testParam":"c"}/);
  await move(() => replace('Customize'));
  expect(stack()).toEqual(['Splash', 'Customize']);
  await move(() => push('VpType'));
  await move(() => pop(9));
  expect(stack()).toEqual(['Splash']);
  await move(goBack);
  await move(popToTop);
  await move(() => navigate('Menu'));
  expect(getCurrentScreenName()).toBe('Splash');
});

test('a wrong name or parameter does not compile, and leads nowhere new', async () => {
  // @ts-expect-error: no such route
  await move(() => navigate('Nowhere'));
  // @ts-expect-error: this route needs its device
  await move(() => navigate('DeviceConnection'));
  // @ts-expect-error: the parameter of another route
  await move(() => navigate('DetectionFailure', { testParam: 'a' }));
  expect(stack()).toEqual(['Splash']);
});

test('a press on a screen that another one covers does nothing', async () => {
  await move(() => navigate('Customize'));
  await move(() => navigate('VpType'));
  const covered = navigations.get('Customize') as ScreenNavigation;
  await move(() => goBackSafe(covered));
  await move(() => pushSafe(covered, 'Help'));
  expect(stack()).toEqual(['Splash', 'Customize', 'VpType']);
  await move(() => goBackSafe(navigations.get('VpType') as ScreenNavigation));
  expect(stack()).toEqual(['Splash', 'Customize']);
});

test('back key', async () => {
  const back = () => move(() => phone.back());
  await move(() => navigate('DeviceHome'));
  await move(() => navigate('Customize'));
  await move(() => navigate('VpType'));
  await back();
  expect([log.at(-1), getCurrentScreenName()]).toEqual(['custom', 'VpType']);
  await move(goBack);

  // Two dialogs are open, and one of them closes.
  await move(() => forceDisableBackButton(true, 'first'));
  await move(() => forceDisableBackButton(true, 'second'));
  await move(() => forceDisableBackButton(false, 'second'));
  await back();
  expect(getCurrentScreenName()).toBe('Customize');
  // Screen readers stay in the dialog.
  expect(screen.queryByText(/^Customize undefined/)).toBeNull();
  screen.getByText('Over the screens');
  await move(() => forceDisableBackButton(false, 'first'));
  screen.getByText(/^Customize undefined/);
  await back();
  expect(getCurrentScreenName()).toBe('DeviceHome');
  await back();
  expect(phone.facilities.shown.appOpen).toBe(false);
  await move(() => phone.foreground());
});

test('a screen hears of focus and app state while it is in front', async () => {
  await move(() => navigate('VpType'));
  await move(() => phone.background());
  await move(() => phone.foreground());
  await move(() => navigate('Help'));
  await move(() => phone.background());
  await move(() => phone.foreground());
  await move(goBack);
  expect(log).toEqual(['focus', 'background', 'foreground', 'blur', 'focus']);
});

test('a new theme draws the screen in front again and leaves the stack alone', async () => {
  await move(() => navigate('AppSetup', { testParam: 'a' }));
  await move(() => setCurrentTheme('galaxionQ2'));
  screen.getByText('AppSetup {"testParam":"a","modeChanged":true} #f2f2f2');
  expect(stack()).toEqual(['Splash', 'AppSetup']);
  await move(() => setCurrentTheme('light'));
});

test('ways through the settings count for the review prompt', async () => {
  const count = jest.spyOn(review, 'incrementAppReviewCounter');
  await move(() => navigate('DeviceHome'));
  await move(() => navigate('Customize'));
  expect(count).toHaveBeenCalledTimes(0);
  await move(() => navigate('EqualizerCustomize'));
  await move(goBack);
  expect(count).toHaveBeenCalledTimes(2);
});

import '../../simulator/testing/iosPhone';
import '../../simulator/testing/withoutServices';
import { act, render, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { setCurrentTheme } from '../Logics/Theme/Theme';
import { push } from '../Utils/navigation';
import { AppNavigationContainer } from './AppNavigationContainer';
import type { Screens } from './MainNavigation';

const letters = () =>
  screen.container
    .queryAll(({ type }: TestInstance) => type === 'RNSScreen')
    .map(({ props }) => props.statusBarStyle);

test('clock and battery can be read on an edition, and as before once it has gone', async () => {
  const screens = { Splash: () => null, Help: () => null } as unknown as Screens;
  await render(<AppNavigationContainer screens={screens} />);
  await act(async () => push('Help'));
  expect(letters()).toEqual(['dark', 'dark']);
  await act(async () => setCurrentTheme('galaxionQ4'));
  expect(letters()).toEqual(['light', 'light']);
  await act(async () => setCurrentTheme('light'));
  expect(letters()).toEqual(['dark', 'dark']);
});

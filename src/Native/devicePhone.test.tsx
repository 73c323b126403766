/** The app on the phone's own port, with stand-ins for what only a phone can do. */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppRegistry, AppState, type AppStateStatus, Platform } from 'react-native';
import { wait } from '../../simulator/testing/phone';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-notifications', () => {
  const allowed = async () => ({ granted: true });
  const done = async () => null;
  return {
    AndroidImportance: {},
    AndroidNotificationVisibility: {},
    IosAuthorizationStatus: {},
    getPermissionsAsync: allowed,
    requestPermissionsAsync: allowed,
    setNotificationChannelAsync: done,
    getNotificationChannelAsync: done,
    dismissNotificationAsync: done,
  };
});
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions: () => {},
  hideAsync: async () => {},
}));

const mockAppStates = new Set<(state: AppStateStatus) => void>();
const mockGranted = new Set<string>();
jest.mock('react-native-permissions', () => ({
  check: async (permission: string) => (mockGranted.has(permission) ? 'granted' : 'denied'),
  request: async (permission: string) => {
    mockGranted.add(permission);
    // The system's question lies over the app.
    for (const state of ['background', 'active'] as const) {
      for (const listener of mockAppStates) listener(state);
    }
    return 'granted';
  },
}));

beforeAll(() => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  Object.assign(AppState, { currentState: 'active' });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    mockAppStates.add(listener);
    return { remove: () => void mockAppStates.delete(listener) } as never;
  });
});

const pass = (ms: number) => act(() => wait(ms));

async function press(title: string) {
  // Earlier pages stay open below.
  const button = screen.getAllByText(title).at(-1);
  if (!button) throw new Error(`No button "${title}"`);
  await fireEvent.press(button);
  await pass(1000);
}

test('a phone without the maker’s modules leads to simulated earbuds', async () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('../../index');
  const Root = register.mock.calls.find(([name]) => name === 'Norvek')?.[1]();
  if (!Root) throw new Error('The native shell finds no "Norvek"');
  await render(<Root />);
  await pass(2000);
  for (const title of ['Agree', 'Next', 'Agree', 'Next', 'Later']) await press(title);
  await pass(15_000);
  expect(screen.getByText('NKP-ORB6')).toBeTruthy();
  expect(mockGranted).toEqual(new Set(['android.permission.BLUETOOTH_CONNECT']));
});

/** The app on the phone's own port, with stand-ins for what only a phone can do. */
import type { AppStateStatus } from 'react-native';
import { clock, wait } from '../../../simulator/testing/phone';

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
    setNotificationHandler: () => {},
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
  requestMultiple: async (permissions: string[]) => {
    for (const permission of permissions) mockGranted.add(permission);
    // The system's question lies over the app.
    for (const state of ['background', 'active'] as const) {
      for (const listener of mockAppStates) listener(state);
    }
    return Object.fromEntries(permissions.map((permission) => [permission, 'granted']));
  },
}));
jest.mock('react-native-volume-manager', () => ({
  addVolumeListener: () => ({ remove() {} }),
  setActive: async () => {},
  getVolume: async () => ({ volume: 0.5 }),
}));
jest.mock('expo-location/next', () => ({}));
jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {} }));
jest.mock('./fetchWhole', () => ({ fetchWhole: () => Promise.reject(new Error('No network')) }));
jest.mock('expo-device', () => ({ modelId: null, hasPlatformFeatureAsync: async () => true }));

const BLUETOOTH = [
  'BluetoothManagerModule',
  'NkDeviceLeScanner',
  'GaiaV2Module',
  'GaiaV3Module',
  'RtkModule',
  'RtkEqModule',
  'AirohaModule',
  'AirohaEqModule',
  'GattOverEdrModule',
  'BackgroundBleConnection',
] as const;

type Os = 'android' | 'ios';

/** As the maker would deliver them: in the native project, with simulated earbuds behind them. */
function deliverBluetoothModules(os: Os): void {
  const {
    DeviceEventEmitter,
    NativeModules,
  }: typeof import('react-native') = require('react-native');
  const {
    startPhone,
  }: typeof import('../../../simulator/testing/phone') = require('../../../simulator/testing/phone');
  const world = startPhone({
    state: { os, permissions: { 'ios.permission.BLUETOOTH': 'granted' } },
  });
  world.emit = (_module, event, payload, afterMs) =>
    world.later(() => DeviceEventEmitter.emit(event, payload), afterMs);
  for (const name of BLUETOOTH) {
    const module = world.module(name);
    if (module) NativeModules[name] = { ...module, addListener() {}, removeListeners() {} };
  }
  world.later(() => world.link('LUN7'), 3000);
}

/** Starts the real entry in a process of its own. */
async function launch(os: Os, build: 'development' | 'release', hasBluetooth = false) {
  jest.resetModules();
  // Or the new store would warn of the former one.
  Reflect.deleteProperty(globalThis, '__JOTAI_DEFAULT_STORE__');
  mockGranted.clear();
  mockAppStates.clear();
  jest.doMock('../../../simulator/clock', () => ({ manualClock: () => clock }));
  const {
    act,
    fireEvent,
    render,
  }: typeof import('@testing-library/react-native') = require('@testing-library/react-native/pure');
  const {
    Alert,
    AppRegistry,
    AppState,
    NativeModules,
    Platform,
  }: typeof import('react-native') = require('react-native');
  Object.assign(Platform, { OS: os });
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(os === 'ios' ? '17.4' : 34);
  Object.assign(AppState, { currentState: 'active' });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((event, listener) => {
    if (event === 'change') mockAppStates.add(listener);
    return { remove: () => void mockAppStates.delete(listener) } as never;
  });
  for (const name of BLUETOOTH) delete NativeModules[name];
  if (hasBluetooth) deliverBluetoothModules(os);
  const alert = jest.spyOn(Alert, 'alert');
  const register = jest.spyOn(AppRegistry, 'registerComponent');

  Object.assign(globalThis, { __DEV__: build === 'development' });
  const registerTask = jest.spyOn(AppRegistry, 'registerHeadlessTask');
  require('../../../index');
  const tasks = registerTask.mock.calls.map(([name]) => name);
  expect(tasks).toEqual(Platform.OS === 'android' ? ['ConnectionHeadlessTask'] : []);
  const Root = register.mock.calls.find(([name]) => name === 'Norvek')?.[1]();
  if (!Root) throw new Error('The native shell finds no "Norvek"');
  const app = await render(<Root />);
  const pass = (ms: number) => act(() => wait(ms));
  await pass(2000);

  async function walkSetUp() {
    for (const title of ['Agree', 'Next', 'Agree', 'Next', 'Later']) {
      // Earlier pages stay open below.
      const button = app.getAllByText(title).at(-1);
      if (button) await fireEvent.press(button);
      await pass(1000);
    }
    await pass(15_000);
    // The settings that a new device recommends.
    await fireEvent.press(app.getByText('Later'));
    await pass(1000);
    app.getByText('Ambience Control');
  }
  return { app, alert, walkSetUp, act };
}

afterEach(() => {
  Object.assign(globalThis, { __DEV__: true });
});

test('a development build without the maker’s modules leads to simulated earbuds', async () => {
  const { app, alert, walkSetUp } = await launch('android', 'development');
  await walkSetUp();
  app.getByText('NKP-ORB6');
  expect([...mockGranted]).toEqual([
    'android.permission.BLUETOOTH_CONNECT',
    'android.permission.BLUETOOTH_SCAN',
  ]);
  expect(alert).not.toHaveBeenCalled();
  await app.unmount();
});

describe.each(['android', 'ios'] as const)('a release build on %s', (os) => {
  test('reaches the home with the Bluetooth modules alone', async () => {
    const { app, alert, walkSetUp, act } = await launch(os, 'release', true);
    await walkSetUp();
    app.getByText('NKP-LUN7');
    expect(alert).not.toHaveBeenCalled();

    const {
      showLoading,
    }: typeof import('../../Logics/Alerts/Alerts') = require('../../Logics/Alerts/Alerts');
    const overlays = () => app.queryAllByRole('progressbar').length;
    const before = overlays();
    await act(async () => showLoading(true));
    expect(overlays()).toBeGreaterThan(0);
    await act(async () => showLoading(false));
    expect(overlays()).toBe(before);
    await app.unmount();
  });

  test('names the Bluetooth modules that it lacks', async () => {
    const { app, alert } = await launch(os, 'release');
    expect(alert.mock.calls.map(([, message]) => message)).toEqual([
      expect.stringContaining('BluetoothManagerModule, NkDeviceLeScanner, GaiaV2Module'),
    ]);
    app.getByText('Software EULA');
    await app.unmount();
  });
});

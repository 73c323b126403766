/** The app on the phone's own port, with stand-ins for what only a phone can do. */
import type { AppStateStatus } from 'react-native';
import type { SimulatedPhone } from '../../../simulator/phone/SimulatedPhone';
import { clock, wait } from '../../../simulator/testing/phone';
import type { HttpRequest } from '../facilities/Network';
import type { NativeModules as Modules } from '../modules';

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
const mockUser = { refuses: false };
const mockRights = (): Record<string, 'granted'> =>
  Object.fromEntries(
    ['ios.permission.BLUETOOTH', ...mockGranted].map((permission) => [permission, 'granted']),
  );
jest.mock('react-native-permissions', () => ({
  check: async (permission: string) => (mockGranted.has(permission) ? 'granted' : 'denied'),
  requestMultiple: async (permissions: string[]) => {
    if (!mockUser.refuses) for (const permission of permissions) mockGranted.add(permission);
    mockWorld?.set({ permissions: mockRights() });
    // The system's question lies over the app.
    for (const state of ['background', 'active'] as const) {
      for (const listener of mockAppStates) listener(state);
    }
    const answer = mockUser.refuses ? 'denied' : 'granted';
    return Object.fromEntries(permissions.map((permission) => [permission, answer]));
  },
}));
jest.mock('react-native-volume-manager', () => ({
  addVolumeListener: () => ({ remove() {} }),
  setActive: async () => {},
  getVolume: async () => ({ volume: 0.5 }),
}));
jest.mock('expo-location/next', () => ({}));
jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {} }));
jest.mock('expo-device', () => ({ modelId: null, hasPlatformFeatureAsync: async () => true }));

/** Stands in for the earbuds, the maker's services and the disk. */
let mockWorld: SimulatedPhone | undefined;
jest.mock('./fetchWhole', () => ({
  fetchWhole: async (url: string, request?: HttpRequest) => {
    if (!mockWorld) throw new TypeError('Network request failed');
    return mockWorld.port.network.fetch(url, request);
  },
}));
jest.mock('./deviceFiles', () => ({
  get deviceFiles() {
    return mockWorld?.port.files ?? jest.requireActual('./deviceFiles').deviceFiles;
  },
}));

type Os = 'android' | 'ios';

/** The system passes a call on only with exactly the arguments that the native method declares. */
function withFixedArguments(name: string, module: object): object {
  const counts = new Map<string, number>();
  return Object.fromEntries(
    Object.entries(module).map(([method, call]) => [
      method,
      (...args: unknown[]) => {
        const expected = counts.get(method) ?? args.length;
        counts.set(method, expected);
        if (args.length !== expected || args.includes(undefined)) {
          throw new Error(`${name}.${method} takes ${expected} arguments, not ${args.length}`);
        }
        return call(...args);
      },
    ]),
  );
}

/** As the maker would deliver them: in the native project, with simulated earbuds behind them. */
function deliverModules(os: Os, model: string | undefined): void {
  const {
    DeviceEventEmitter,
    NativeModules,
  }: typeof import('react-native') = require('react-native');
  const {
    startPhone,
  }: typeof import('../../../simulator/testing/phone') = require('../../../simulator/testing/phone');
  const {
    makersModules,
  }: typeof import('./modules/makersModules') = require('./modules/makersModules');
  const names = Object.keys(makersModules) as (keyof Modules)[];
  for (const name of names) delete NativeModules[name];
  mockWorld = undefined;
  if (!model) return;
  const world = startPhone({ state: { os, permissions: mockRights() } });
  mockWorld = world;
  world.emit = (_module, event, payload, afterMs) =>
    world.later(() => DeviceEventEmitter.emit(event, payload), afterMs);
  for (const name of names) {
    const isMeant = (makersModules[name]?.os ?? os) === os;
    const module = isMeant && world.module(name);
    if (!module) continue;
    const native = withFixedArguments(name, module);
    NativeModules[name] = { ...native, addListener() {}, removeListeners() {} };
  }
  const { primary } = world.device(model).state.firmware;
  world.set({ latestFirmware: { [model]: primary + 1 } });
  world.later(() => world.link(model), 3000);
}

const WAYS_ON = ['Download', 'Update', 'Yes', 'Start', 'Next'];

/** Starts the real entry in a process of its own. */
async function launch(os: Os, build: 'development' | 'release', model?: string) {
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
    Platform,
  }: typeof import('react-native') = require('react-native');
  Object.assign(Platform, { OS: os });
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(os === 'ios' ? '17.4' : 34);
  Object.assign(AppState, { currentState: 'active' });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((event, listener) => {
    if (event === 'change') mockAppStates.add(listener);
    return { remove: () => void mockAppStates.delete(listener) } as never;
  });
  deliverModules(os, model);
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

  /** The last of several: earlier pages stay open below. */
  const find = (title: string) => app.queryAllByText(title).at(-1);
  const press = async (title: string) => {
    const button = find(title);
    if (button) await fireEvent.press(button);
    await pass(1000);
    return button !== undefined;
  };

  const isAtHome = () => find('Equalizer') !== undefined;
  async function reachHome() {
    for (let second = 0; second < 40 && !isAtHome(); second += 1) {
      // An iPhone cannot always tell which product it is, and a new one recommends settings.
      if (find('Select a product to connect to.')) await press(`NKP-${model}`);
      else await press('Later');
    }
    expect(isAtHome()).toBe(true);
  }

  async function walkSetUp() {
    for (const title of ['Agree', 'Next', 'Agree', 'Next', 'Later']) await press(title);
  }

  /** Answers yes to whatever the app and the system ask, until the device gets its firmware. */
  async function update() {
    const started = () =>
      mockWorld?.calls.find(({ method }) => /^start(Upgrad|Ota)/.test(method))?.module;
    for (let second = 0; second < 60 && !started(); second += 1) {
      const [, , buttons = []] = alert.mock.lastCall ?? [];
      alert.mockClear();
      const yes = buttons.find(({ text }) => WAYS_ON.includes(text ?? ''));
      if (yes) await act(async () => yes.onPress?.());
      else for (const title of WAYS_ON) if (await press(title)) break;
      await pass(1000);
    }
    return started();
  }
  return { app, alert, press, isAtHome, reachHome, walkSetUp, update, pass, act };
}

afterEach(() => {
  Object.assign(globalThis, { __DEV__: true });
});

test('a development build without the maker’s modules leads to simulated earbuds', async () => {
  const { app, alert, walkSetUp, reachHome } = await launch('android', 'development');
  await walkSetUp();
  await reachHome();
  app.getByText('NKP-ORB6');
  expect([...mockGranted]).toEqual([
    'android.permission.BLUETOOTH_CONNECT',
    'android.permission.BLUETOOTH_SCAN',
  ]);
  expect(alert).not.toHaveBeenCalled();
  await app.unmount();
  // As the first one it also waits until the whole app is compiled.
}, 180_000);

test('whoever refuses Bluetooth is asked again, and then connects', async () => {
  mockUser.refuses = true;
  const { app, walkSetUp, press, isAtHome, reachHome } = await launch('android', 'release', 'LUN6');
  await walkSetUp();
  expect(isAtHome()).toBe(false);
  mockUser.refuses = false;
  await press('Next');
  await reachHome();
  await app.unmount();
});

describe.each(['android', 'ios'] as const)('a release build on %s', (os) => {
  test.each([
    ['NEK1', 'GaiaV2Module'],
    ['LUN6', 'GaiaV3DfuModule'],
    ['ORB6', 'RtkDfuModule'],
    // It tells its version through the update's module.
    ['OPA1', 'RtkDfuModule'],
    ['LUN7', 'AirohaDfuModule'],
  ])('connects to %s again and again with the modules of the README', async (model, updater) => {
    const { app, alert, isAtHome, reachHome, walkSetUp, update, pass } = await launch(
      os,
      'release',
      model,
    );
    await walkSetUp();
    await reachHome();
    for (let loss = 0; loss < 2; loss += 1) {
      mockWorld?.unlink(model);
      await pass(5000);
      expect(isAtHome()).toBe(false);
      mockWorld?.link(model);
      await reachHome();
    }
    expect(alert).not.toHaveBeenCalled();
    expect(await update()).toBe(updater);
    await app.unmount();
  });

  test('shows the loading overlay', async () => {
    const { app, act } = await launch(os, 'release');
    const {
      showLoading,
    }: typeof import('../../Logics/Alerts/Alerts') = require('../../Logics/Alerts/Alerts');
    const overlays = () => app.queryAllByRole('progressbar').length;
    const before = overlays();
    await act(async () => showLoading(true));
    expect(overlays()).toBeGreaterThan(0);
    await act(async () => showLoading(false));
    expect(overlays()).toBe(before);

    // It darkens only for a longer wait, and stays dark through a short gap.
    const spinners = () => app.queryAllByTestId('loading', { includeHiddenElements: true }).length;
    const seen: number[] = [];
    for (const [isShown, ms] of [
      [true, 250],
      [false, 100],
      [true, 350],
      [false, 100],
      [true, 100],
      [false, 250],
    ] as const) {
      await act(async () => showLoading(isShown));
      await act(() => wait(ms));
      seen.push(spinners());
    }
    expect(seen).toEqual([0, 0, 1, 1, 1, 0]);
    await app.unmount();
  });

  test('names the modules that it lacks', async () => {
    const { app, alert } = await launch(os, 'release');
    expect(alert.mock.calls.map(([, message]) => message)).toEqual([
      expect.stringMatching(/GaiaV2Module.*RtkDfuModule.*BluetoothManagerModule/),
    ]);
    app.getByText('Software EULA');
    await app.unmount();
  });
});

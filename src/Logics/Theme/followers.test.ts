import { phone, wait } from '../../../simulator/testing/phone';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { setConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import type { ConnectionManagerContext } from '../ConnectionManager/ConnectionManagerContext';
import {
  type ConnectionManager,
  ConnectionManagerFunc,
} from '../ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { DeviceColor } from '../DeviceSettings/DeviceColor/DeviceColor';
import { followAppearance, followDevice } from './followers';
import { getCurrentTheme, initTheme } from './Theme';

const transport = { setModelType: () => {} };
const device = (theme?: Record<number, string>) =>
  ({
    deviceId: 'A',
    modelInfo: { colorIdDeps: theme && { theme } },
    transport,
  }) as unknown as NkDevice;
const edition = device({ 5: 'galaxionQ3' });

const saveColor = async (deviceId: string, colorId: number) => {
  const saved = DeviceColor.save({ deviceId, colorId, isFirstSetting: false });
  await wait(10);
  await saved;
};

let connection: ConnectionManagerContext;
ConnectionManagerFunc.provide({
  start: async (context: ConnectionManagerContext) => {
    connection = context;
  },
  navigate: () => {},
} as unknown as ConnectionManager);

followAppearance();
followDevice();

beforeAll(ConnectionManagerFunc.start);
beforeEach(() => {
  phone.setDark(false);
  setConnectedDevice(null);
  AppStatusFunc.setStatus('ACTIVE');
  initTheme();
});

const go = (...statuses: Array<Parameters<typeof ConnectionStatusFunc.setStatus>[0]>) =>
  statuses.forEach(ConnectionStatusFunc.setStatus);

test('the app follows the appearance of the phone, in the background once it returns', () => {
  phone.setDark(true);
  expect(getCurrentTheme()).toBe('dark');
  phone.background();
  phone.setDark(false);
  expect(getCurrentTheme()).toBe('dark');
  phone.foreground();
  expect(getCurrentTheme()).toBe('light');
});

test('the theme of an edition device holds until 100 ms after it left', async () => {
  await saveColor('A', 5);
  connection.connectingDevice = edition;
  go('CONNECTING');
  expect(getCurrentTheme()).toBe('galaxionQ3');
  setConnectedDevice(edition);
  go('SYNCHRONIZING', 'SYNCHRONIZED');
  phone.setDark(true);
  phone.background();
  phone.foreground();
  initTheme();
  expect(getCurrentTheme()).toBe('galaxionQ3');
  go('DISCONNECTED');
  await wait(99);
  expect(getCurrentTheme()).toBe('galaxionQ3');
  await wait(1);
  expect(getCurrentTheme()).toBe('dark');
});

test('a connection that fails gives the theme back at once', async () => {
  await saveColor('A', 5);
  connection.connectingDevice = edition;
  go('CONNECTING', 'CONNECTION_FAILURE');
  expect(getCurrentTheme()).toBe('light');
});

test('a saved colour counts for the connected device of an active app', async () => {
  setConnectedDevice(edition);
  await saveColor('B', 5);
  await saveColor('A', 1);
  expect(getCurrentTheme()).toBe('light');

  AppStatusFunc.setStatus('SETUP');
  await saveColor('A', 5);
  expect(getCurrentTheme()).toBe('light');
  AppStatusFunc.setStatus('ACTIVE');
  expect(getCurrentTheme()).toBe('galaxionQ3');

  setConnectedDevice(device());
  await saveColor('A', 5);
  expect(getCurrentTheme()).toBe('galaxionQ3');
});

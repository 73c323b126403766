import { phone, wait } from '../../../simulator/testing/phone';
import type { NkDevice } from '../../Models/NkDevice';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { setConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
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

let colorId = 0;
let saveColor: (saved: { deviceId: string; colorId: number }) => void;
let connecting: NkDevice | null = null;

/** The connection facade, reduced to its rules for changes of the one status. */
const on =
  (test: (now: string, before: string) => boolean) =>
  (callback: () => void): unknown =>
    ConnectionStatusFunc.setOnStatusChanged((now, before) => test(now, before) && callback());

followAppearance();
followDevice(
  {
    setOnConnecting: (callback) => on((now) => now === 'CONNECTING')(() => callback(connecting)),
    setOnCancelledConnection: on(
      (now, before) => before === 'CONNECTING' && now !== 'SYNCHRONIZING',
    ),
    setOnDisconnected: on((now, before) => before === 'SYNCHRONIZED' && now !== 'PAUSED'),
  },
  {
    getColorId: () => colorId,
    subscribe: (listener) => {
      saveColor = listener;
    },
  },
);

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
  colorId = 5;
  connecting = edition;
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

test('a connection that fails gives the theme back at once', () => {
  colorId = 5;
  connecting = edition;
  go('CONNECTING', 'CONNECTION_FAILURE');
  expect(getCurrentTheme()).toBe('light');
});

test('a saved colour counts for the connected device of an active app', () => {
  colorId = 0;
  setConnectedDevice(edition);
  saveColor({ deviceId: 'B', colorId: 5 });
  saveColor({ deviceId: 'A', colorId: 1 });
  expect(getCurrentTheme()).toBe('light');

  AppStatusFunc.setStatus('SETUP');
  colorId = 5;
  saveColor({ deviceId: 'A', colorId: 5 });
  expect(getCurrentTheme()).toBe('light');
  AppStatusFunc.setStatus('ACTIVE');
  expect(getCurrentTheme()).toBe('galaxionQ3');

  setConnectedDevice(device());
  saveColor({ deviceId: 'A', colorId: 5 });
  expect(getCurrentTheme()).toBe('galaxionQ3');
});

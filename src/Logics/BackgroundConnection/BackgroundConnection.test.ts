import {
  allowLocator,
  connect,
  goTo,
  isConnected,
  notices,
  placesOf,
  startAfresh,
} from '../../../simulator/testing/areas/locator';
import { settleIn } from '../../../simulator/testing/connection';
import { callsOf, eventsNamed } from '../../../simulator/testing/observed';
import { done } from '../../../simulator/testing/operations';
import { passSetUp } from '../../../simulator/testing/passSetUp';
import { phone, wait } from '../../../simulator/testing/phone';
import { AppManagerFunc } from '../AppManager/AppManagerFunc';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { BackgroundConnectionFuncAndroid } from './BackgroundConnectionFuncAndroid';

const { shown, faults, headlessTasks } = phone.facilities;
const CONNECTED = 'Connected to NKP-LUN6.';

const serviceTexts = () => callsOf('start', 'MainForegroundService').map(([text]) => text);

// First, while nothing has started the app.
test('a process without screens starts for a known device only, and only once', async () => {
  const known = ['LUN6', 'DAR6'].map((code) => {
    const { address, productId } = phone.device(code).state;
    return { deviceId: address, connectionId: address, a2dpId: address, moodelType: productId };
  });
  phone.storage.set('KnownDevices', JSON.stringify(known));
  phone.storage.set('ProductLocatorSettings', '{"isEnabled":true}');
  passSetUp();
  allowLocator();
  goTo(1);
  phone.facilities.showKilled([]);

  for (const data of [
    undefined,
    { bdAddress: '00:00:00:00:00:00' },
    { bdAddress: known[1]?.a2dpId },
  ]) {
    await headlessTasks.get('ConnectionHeadlessTask')?.(data);
    await wait(1000);
  }
  expect(callsOf('stop', 'MainForegroundService')).toHaveLength(3);
  expect(callsOf('isOn', 'BluetoothManagerModule')).toEqual([]);

  // Its sound goes to another phone.
  await headlessTasks.get('ConnectionHeadlessTask')?.({ bdAddress: known[0]?.a2dpId });
  await wait(1000);
  expect(shown.foregroundService).toMatch(/^Connecting to NKP-LUN6/);
  await wait(30_000);
  expect(shown.foregroundService).toBeUndefined();

  phone.calls.length = 0;
  phone.set({ companions: { [phone.device('LUN6').state.address]: true } });
  const buds = await connect('LUN6');
  expect(serviceTexts()).toEqual([expect.stringMatching(/^Connecting to NKP-LUN6/), CONNECTED]);
  expect([shown.foregroundService, placesOf(buds)]).toEqual([CONNECTED, [1, 1]]);

  const listeners = phone.listenerCount();
  phone.foreground();
  AppManagerFunc.notifyAppMounted();
  await wait(5000);
  expect(AppStatusFunc.getRefStatus()).toBe('ACTIVE');
  expect([phone.listenerCount(), shown.foregroundService]).toEqual([listeners, CONNECTED]);
  expect(callsOf('connect', 'GaiaV3Module')).toHaveLength(1);
});

describe('with screens', () => {
  beforeEach(startAfresh);

  test('the locator’s own service, for an older model, also stays until the place is saved', async () => {
    const buds = await connect('DAR6');
    phone.background();
    goTo(2);
    phone.set({ fixMs: 10_000 });
    phone.unlink('DAR6');
    await wait(9000);
    expect(shown.foregroundService).toContain('Product Locator');
    await wait(3000);
    expect([placesOf(buds), shown.foregroundService]).toEqual([[2, 2], undefined]);
  });

  test('a loss in the background is told, and the service stays until the place is saved', async () => {
    const buds = await connect('LUN6');
    phone.background();
    goTo(2);
    phone.set({ fixMs: 10_000 });
    const show = jest.spyOn(phone.port.notifications, 'show');
    phone.unlink('LUN6');
    await wait(5000);
    // Seen again, though without its audio link.
    await headlessTasks.get('ConnectionHeadlessTask')?.({ bdAddress: buds.state.address });
    await wait(4000);
    expect(show.mock.calls).toMatchObject([
      [{ body: 'The connection with NKP-LUN6 was disconnected.' }],
    ]);
    expect(shown.foregroundService).toBe('');
    await wait(2000);
    expect([shown.foregroundService, placesOf(buds)]).toEqual([undefined, [2, 2]]);
    phone.foreground();
    await wait(100);
    expect(notices()).toEqual([]);
  });

  test.each([
    { fixMs: 300, isAway: false },
    { fixMs: 300, isAway: true },
    { fixMs: 10_000, isAway: false },
    { fixMs: 10_000, isAway: true },
  ])(
    'a newer model’s service ends when an older one follows, and not before its place is saved: %j',
    async ({ fixMs, isAway }) => {
      const buds = await connect('LUN6');
      if (isAway) phone.background();
      goTo(2);
      phone.set({ fixMs });
      phone.unlink('LUN6');
      await wait(100);
      phone.link('DAR6');
      while (callsOf('stop', 'MainForegroundService').length === 0 && !placesOf(buds)?.includes(2))
        await wait(100);
      expect(placesOf(buds)).toEqual([2, 2]);
      await wait(60_000);
      phone.foreground();
      await wait(3000);
      expect(shown.foregroundService).toBeUndefined();
    },
  );

  test('service and observation follow the setting and a firmware update', async () => {
    const { address } = (await connect('LUN6')).state;
    const running = () => [shown.foregroundService, phone.state.companions];
    expect(running()).toEqual([CONNECTED, { [address]: true }]);
    await done(ProductLocatorFunc.disable());
    BackgroundConnectionFuncAndroid.resume();
    expect(running()).toEqual([undefined, { [address]: false }]);
    await done(ProductLocatorFunc.enable());
    expect(running()).toEqual([CONNECTED, { [address]: true }]);

    phone.background();
    phone.set({ permissions: { 'android.permission.BLUETOOTH_CONNECT': 'granted' } });
    phone.foreground();
    await wait(1000);
    expect(running()).toEqual([undefined, { [address]: true }]);
    phone.background();
    allowLocator();
    phone.foreground();
    await wait(1000);
    expect(running()).toEqual([CONNECTED, { [address]: true }]);

    BackgroundConnectionFuncAndroid.pause();
    expect(shown.foregroundService).toBeUndefined();
    BackgroundConnectionFuncAndroid.resume();
    expect(shown.foregroundService).toBe(CONNECTED);
  });

  test('both buds on LE Audio are associated, once the app is in front', async () => {
    phone.device('LUN7').change({ leAudio: { on: true, linked: true } });
    phone.background();
    await connect('LUN7');
    expect(phone.state.companions).toEqual({});
    phone.foreground();
    await wait(1000);
    expect(Object.values(phone.state.companions)).toEqual([true, true]);
  });

  test('refusals of the phone leave the connection alone', async () => {
    Object.assign(faults, { association: true, foregroundService: true });
    await connect('LUN6');
    await wait(5000);
    expect(callsOf('associate', 'CompanionDeviceManagerModule')).toHaveLength(3);
    expect(eventsNamed('ErrorAndroidService')).toMatchObject([{ device: 'NKP-LUN6' }]);
    expect(isConnected()).toBe(true);
  });

  test('the service shows its notice once notices are allowed', async () => {
    phone.facilities.decide('notifications', 'blocked');
    await connect('LUN6');
    for (const status of ['blocked', 'granted', 'granted'] as const) {
      phone.background();
      phone.facilities.decide('notifications', status);
      phone.foreground();
      await wait(100);
    }
    expect(serviceTexts()).toEqual([CONNECTED, CONNECTED]);
  });

  async function failInBackground() {
    const buds = await connect('LUN6');
    phone.unlink('LUN6');
    await wait(5000);
    phone.background();
    buds.fault({ refuseConnect: true });
    phone.link('LUN6');
    await settleIn('CONNECTION_FAILURE');
    return buds;
  }

  test('a failure that lasts is told', async () => {
    await failInBackground();
    await wait(1200);
    expect([...shown.notifications.keys()]).toEqual(['jp.co.norvek.quellin:connection_failure']);
  });

  test('a failure that a new connection follows stops no service', async () => {
    (await failInBackground()).fault({ refuseConnect: false });
    const pace = { ...phone.pace };
    Object.assign(phone.pace, { connectMs: 10, replyMs: 2 });
    ConnectionManagerFunc.retryToConnect();
    await wait(900);
    Object.assign(phone.pace, pace);
    expect(isConnected()).toBe(true);
    await wait(2000);
    expect([shown.foregroundService, notices()]).toEqual([CONNECTED, []]);
  });
});

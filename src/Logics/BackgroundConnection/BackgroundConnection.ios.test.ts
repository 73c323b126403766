import '../../../simulator/testing/iosPhone';
import {
  connect,
  isConnected,
  notices,
  startAfresh,
} from '../../../simulator/testing/areas/locator';
import { callsOf } from '../../../simulator/testing/observed';
import { done } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { KnownDevices } from '../ConnectionManager/KnownDevices';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';

const { radio } = phone.facilities;
const WINDOW_MS = 600_000;

/** The app knows the device, and waits in the background without it. */
async function waitFor(code: string) {
  const device = await connect(code);
  phone.unlink(code);
  await wait(5000);
  phone.background();
  return device;
}

/** The device comes near, and plays to another phone. */
async function wake(uuid: string) {
  phone.emit('BackgroundBleConnection', 'BackgroundBleConnectionEvent', {
    isConnected: true,
    uuid,
  });
  await wait(100);
}

beforeEach(startAfresh);

test.each(['ORB6', 'LUN7'])('%s wakes the app, is connected and announced', async (code) => {
  await waitFor(code);
  phone.link(code);
  await wait(500);
  expect(radio.isScanning).toBe(true);
  await wait(10_000);
  expect([isConnected(), radio.isScanning, radio.pending.size]).toEqual([true, false, 0]);
  expect(notices()).toEqual([`Connected to NKP-${code}.`]);

  phone.unlink(code);
  await wait(5000);
  expect(notices()).toEqual([`The connection with NKP-${code} was disconnected.`]);
  expect([...radio.pending]).toContain(phone.device('ORB6').state.peripheralId);
  phone.foreground();
  await wait(100);
  expect([notices(), radio.pending.size]).toEqual([[], 0]);
});

test('the newest window ends the scan, and the app waits again', async () => {
  const { peripheralId } = (await waitFor('ORB6')).state;
  await wake(peripheralId);
  await wait(WINDOW_MS / 2);
  await wake(peripheralId);
  await wait(WINDOW_MS - 1000);
  expect([radio.isScanning, radio.pending.size]).toEqual([true, 0]);
  await wait(20_000);
  expect([radio.isScanning, [...radio.pending]]).toEqual([false, [peripheralId]]);
});

test.each(['connection', 'foreground'])('with the setting off, the %s ends a scan', async (end) => {
  await done(ProductLocatorFunc.disable());
  await wake((await waitFor('LUN7')).state.peripheralId);
  expect(radio.isScanning).toBe(true);
  if (end === 'connection') await connect('LUN7');
  else phone.foreground();
  await wait(20_000);
  expect([radio.isScanning, notices()]).toEqual([false, []]);
});

test('a connection that fails in the background is told', async () => {
  (await waitFor('ORB6')).fault({ refuseConnect: true });
  phone.link('ORB6');
  await wait(30_000);
  expect([...phone.facilities.shown.notifications.keys()]).toEqual([
    'jp.co.norvek.quellin:connection_failure',
  ]);
});

test('the app waits for the ten devices that it saw last, of the models that can wake it', async () => {
  const records = Array.from({ length: 13 }, (_, at) => ({
    deviceId: `${at}`,
    connectionId: `${at}`,
    a2dpId: '',
    moodelType: phone.device(at === 12 ? 'LUN6' : 'CUB2').state.productId,
    lastConnectedTimeMsec: at,
  }));
  phone.storage.set('KnownDevices', JSON.stringify(records));
  await done(KnownDevices.load());
  phone.background();
  expect(callsOf('startConnection', 'BackgroundBleConnection')).toEqual([
    [['11', '10', '9', '8', '7', '6', '5', '4', '3', '2']],
  ]);
});

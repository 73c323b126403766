import {
  connect,
  connectWithAlert,
  goTo,
  notices,
  placesOf,
  startAfresh,
} from '../../../simulator/testing/areas/locator';
import { settleIn } from '../../../simulator/testing/connection';
import { callsOf, eventsNamed } from '../../../simulator/testing/observed';
import { done } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { FwUpdateServiceStatusFunc } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { MisplaceAlertFunc } from './MisplaceAlertFunc';
import { RssiMonitorFunc } from './RssiMonitorFunc';

const FAR = 'NKP-LUN7 is far away. Please check.';
const APART = 'The right and left earphones of NKP-LUN7 are far apart.';

const isScanning = () => phone.facilities.radio.signalScan !== undefined;

async function signalFor(seconds: number, signal: { primary?: number; secondary?: number }) {
  phone.device('LUN7').change({ signal });
  await wait(seconds * 1000);
}

async function readingsInTenSeconds() {
  phone.calls.length = 0;
  await wait(10_020);
  return callsOf('getRssi', 'BleRssi').length;
}

beforeEach(startAfresh);

test('in the background, buds left behind are told of and keep their place', async () => {
  const buds = await connectWithAlert('LUN7');
  phone.background();
  await wait(25_000);
  goTo(2);
  await signalFor(18, { primary: -90 });
  expect(notices()).toEqual([]);
  await wait(3000);
  expect([...phone.facilities.shown.notifications.values()]).toEqual([
    {
      id: 'jp.co.norvek.quellin:misplace.primary',
      body: FAR,
      channelId: 'norvek-misplace',
      group: 'misplace.primary',
    },
  ]);
  expect(eventsNamed('NotifyMisplacePrimary')).toEqual([
    { device: 'NKP-LUN7', isNotificationArrowed: 'true', misplaceAlertOption: '0' },
  ]);

  goTo(3);
  phone.unlink('LUN7');
  await wait(5000);
  expect([placesOf(buds), isScanning()]).toEqual([[2, 2], false]);
});

test('coming back takes the notice away and saves the place', async () => {
  const buds = await connectWithAlert('LUN7');
  await signalFor(25, { primary: -90 });
  goTo(2);
  await signalFor(7, { primary: -50 });
  expect([notices(), placesOf(buds)]).toEqual([[], [2, 2]]);
});

test('with the alert off, buds that it had reported get their place at the end of the link again', async () => {
  const buds = await connectWithAlert('LUN7');
  await signalFor(25, { primary: -90 });
  expect(notices()).toEqual([FAR]);
  await done(MisplaceAlertFunc.setIsEnabled(false));
  goTo(2);
  phone.unlink('LUN7');
  await wait(2000);
  expect(placesOf(buds)).toEqual([2, 2]);
});

test('a bud far from the other one keeps its own place, and its name is taken as it is', async () => {
  phone.device('LUN7').change({ name: 'Mine $& $1' });
  const buds = await connectWithAlert('LUN7');
  await signalFor(25, { secondary: -90 });
  expect(notices()).toEqual([APART.replace('NKP-LUN7', () => 'Mine $& $1')]);
  goTo(2);
  phone.unlink('LUN7');
  await wait(2000);
  expect(placesOf(buds)).toEqual([1, 2]);
  buds.change({ name: 'NKP-LUN7' });
});

test('put away and taken out again, that bud has the place of the other one', async () => {
  const buds = await connectWithAlert('LUN7');
  await signalFor(25, { secondary: -90 });
  buds.change({ buds: { secondary: false } });
  await wait(5000);
  buds.change({ buds: { secondary: true } });
  // Between the two limits, where the monitor comes to no verdict.
  await signalFor(60, { secondary: -70 });
  goTo(2);
  phone.unlink('LUN7');
  await wait(2000);
  expect(placesOf(buds)).toEqual([2, 2]);
});

// The model's lower limit is -74.
test.each([
  { rssi: -77, correction: 0, screenOn: true, shown: [FAR] },
  { rssi: -77, correction: 0, screenOn: false, shown: [] },
  { rssi: -77, correction: -5, screenOn: true, shown: [] },
  { rssi: -66, correction: 10, screenOn: true, shown: [FAR] },
])('$rssi dBm, slider $correction, screen $screenOn', async (row) => {
  await connectWithAlert('LUN7');
  await done(MisplaceAlertFunc.setOptions({ primaryRssiCorrectionValue: row.correction }));
  phone.set({ screenOn: row.screenOn });
  await signalFor(30, { primary: row.rssi });
  expect(notices()).toEqual(row.shown);
});

test('the scan changes its kind when the screen stays off, and back', async () => {
  await connectWithAlert('LUN7');
  for (const [screenOn, seconds] of [
    [false, 5],
    [true, 2],
    [false, 20],
    [true, 2],
  ] as const) {
    phone.set({ screenOn });
    await wait(seconds * 1000);
  }
  expect(callsOf('startScan', 'BleRssi').map((args) => args[2])).toEqual([true, false, true]);
});

test.each([
  [12, [FAR]],
  [5, []],
])('a link that drops after %i weak seconds', async (seconds, shown) => {
  await connectWithAlert('LUN7');
  await wait(25_000);
  await signalFor(seconds, { primary: -72 });
  phone.unlink('LUN7');
  await wait(2000);
  expect(notices()).toEqual(shown);
});

test('failing readings end no loop', async () => {
  const buds = await connectWithAlert('LUN7');
  buds.fault({ refuse: ['getRssi', '112/55'] });
  await signalFor(30, { primary: -90 });
  expect(notices()).toEqual([]);
  buds.fault({ refuse: undefined });
  await wait(22_000);
  expect(notices()).toEqual([FAR]);
});

test('quick switching leaves one loop, and a stop leaves no scan', async () => {
  await connectWithAlert('LUN7');
  for (const on of [false, true, false, true]) await done(MisplaceAlertFunc.setIsEnabled(on), 20);
  expect(await readingsInTenSeconds()).toBe(10);

  for (const on of [false, true, false]) await done(MisplaceAlertFunc.setIsEnabled(on), 20);
  expect([await readingsInTenSeconds(), isScanning()]).toEqual([0, false]);
});

test('the wish outlasts the locator and the connection', async () => {
  await connectWithAlert('LUN7');
  await done(ProductLocatorFunc.disable());
  expect([MisplaceAlertFunc.isEnabled(), isScanning()]).toEqual([false, false]);
  await done(ProductLocatorFunc.enable(), 500);
  expect([MisplaceAlertFunc.isEnabled(), isScanning()]).toEqual([true, true]);

  phone.unlink('LUN7');
  await wait(2000);
  await connect('ORB6');
  expect([MisplaceAlertFunc.isEnabled(), isScanning()]).toEqual([false, false]);
  phone.unlink('ORB6');
  await wait(2000);
  await connect('LUN7');
  expect([MisplaceAlertFunc.isEnabled(), isScanning()]).toEqual([true, true]);
});

test('the monitor rests during a firmware update', async () => {
  await connectWithAlert('LUN7');
  FwUpdateServiceStatusFunc.set(FwUpdateServiceStatus.UPDATING);
  expect(await readingsInTenSeconds()).toBe(0);
  FwUpdateServiceStatusFunc.set(FwUpdateServiceStatus.IDLE);
  expect(await readingsInTenSeconds()).toBe(9);
});

test.each([true, false])('a device read anew (paused: %s) is watched on', async (isPaused) => {
  await connectWithAlert('LUN7');
  if (isPaused) ConnectionManagerFunc.pause();
  await done(ConnectionManagerFunc.reconnect(), 10_000);
  ConnectionManagerFunc.resume();
  await settleIn('SYNCHRONIZED');
  await signalFor(22, { primary: -90 });
  expect(notices()).toEqual([FAR]);
});

test('a recording is saved as a file', async () => {
  await connectWithAlert('LUN7');
  RssiMonitorFunc.startLogging();
  await wait(3500);
  expect(await RssiMonitorFunc.saveLog()).toBeNull();
  RssiMonitorFunc.stopLogging();
  await wait(3000);
  const uri = (await done(RssiMonitorFunc.saveLog())) ?? '';
  expect(uri).toMatch(/\/files\/rssi_monitor_values_nkp-lun7_\d{14}\.csv$/);
  expect(await done(phone.port.files.read(uri))).toMatch(
    /^Primary Data\n(\d+:\d+:\d+,-52\n){3}\nSecondary Data\n\d+:\d+:\d+,-60\n\n$/,
  );
});

import '../../../simulator/testing/iosPhone';
import {
  connect,
  connectWithAlert,
  goTo,
  notices,
  placesOf,
  startAfresh,
} from '../../../simulator/testing/areas/locator';
import { done, failureOf } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { getDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import { DeviceLoadingFunc } from '../DeivceLoading/DeviceLoadingFunc';
import { MisplaceAlertFunc } from './MisplaceAlertFunc';

const { radio } = phone.facilities;
const links = () => [...radio.signalLinks];

beforeEach(startAfresh);

test.each(['ORB6', 'LUN7'])('%s left behind is told of', async (code) => {
  const buds = await connectWithAlert(code);
  phone.background();
  buds.change({ signal: { primary: -95 } });
  await wait(25_000);
  expect([...phone.facilities.shown.notifications.values()]).toMatchObject([
    { body: `NKP-${code} is far away. Please check.`, sound: true },
  ]);
});

test('the ids of both buds are learnt, and the link follows the primary one', async () => {
  const buds = await connectWithAlert('LUN7');
  const [right, left, ...more] = getDeviceAppSetting('iOsBleDeviceUuidCaches') ?? [];
  await wait(1000);
  expect([buds.state.buds.primary, links(), more]).toEqual(['L', [left], []]);

  buds.change({ buds: { primary: 'R' } });
  await wait(1000);
  expect(links()).toEqual([]);
  await wait(3000);
  expect([links(), radio.isScanning]).toEqual([[right], false]);
});

test('a lost link does not come back after the alert was switched off', async () => {
  const buds = await connectWithAlert('LUN7');
  await wait(1000);
  buds.change({ buds: { primary: 'R' } });
  await wait(1000);
  await done(MisplaceAlertFunc.setIsEnabled(false), 10_000);
  expect([links(), radio.isScanning]).toEqual([[], false]);
});

test('a link lost after a weak signal counts as leaving', async () => {
  const buds = await connectWithAlert('LUN7');
  await wait(25_000);
  buds.change({ signal: { primary: -75 } });
  await wait(12_000);
  goTo(2);
  buds.change({ buds: { primary: 'R' } });
  await wait(1000);
  expect([notices(), placesOf(buds)]).toEqual([['NKP-LUN7 is far away. Please check.'], [2, 2]]);
});

test.each([
  ['Failed to role switch', () => phone.device('LUN7').fault({ ignoreRoleSwitch: true })],
  ['Failed to scanForCacheDeviceUuids', () => phone.background()],
])('the preparation ends in "%s"', async (message, makeTrouble) => {
  await connect('LUN7');
  makeTrouble();
  expect(await failureOf(MisplaceAlertFunc.setIsEnabled(true))).toMatchObject({ message });
  expect(getDeviceAppSetting('misplaceAlert')).toBeUndefined();
  expect([MisplaceAlertFunc.isEnabled(), DeviceLoadingFunc.getIsLoading()]).toEqual([false, false]);
});

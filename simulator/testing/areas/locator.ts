/** The app's services without screens, for tests of the locator, the alert and the background. */
import '../../../src/startUp';
import { AppManagerFunc } from '../../../src/Logics/AppManager/AppManagerFunc';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { MisplaceAlertFunc } from '../../../src/Logics/MisplaceAlert/MisplaceAlertFunc';
import { ProductLocatorData } from '../../../src/Logics/ProductLocator/ProductLocatorData';
import { ProductLocatorFunc } from '../../../src/Logics/ProductLocator/ProductLocatorFunc';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import { countAnew, HEALTHY, settleIn } from '../connection';
import { done } from '../operations';
import { phone, wait } from '../phone';

const PERMISSIONS = [
  'android.permission.BLUETOOTH_CONNECT',
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.ACCESS_BACKGROUND_LOCATION',
  'ios.permission.BLUETOOTH',
  'ios.permission.LOCATION_WHEN_IN_USE',
  'notifications',
];

export const allowLocator = () =>
  phone.set({ permissions: Object.fromEntries(PERMISSIONS.map((name) => [name, 'granted'])) });

/** Places are told apart by their latitude. */
export const goTo = (latitude: number) =>
  phone.set({ position: { latitude, longitude: 13, accuracy: 10 } });

/** Of the left and the right side; 0 for one that was never fixed. */
export function placesOf({ state }: SimulatedDevice): [number, number] | undefined {
  const record = ProductLocatorData.get(state.address);
  return record ? [record.leftPosition.latitude, record.rightPosition.latitude] : undefined;
}

export const notices = () =>
  [...phone.facilities.shown.notifications.values()].map(({ body }) => body);

/** The app runs in front with the locator on, without a device and without a saved place. */
export async function startAfresh(): Promise<void> {
  const { faults, shown } = phone.facilities;
  Object.assign(faults, {
    storage: false,
    notifications: false,
    association: false,
    foregroundService: false,
  });
  allowLocator();
  goTo(1);
  phone.set({ fixMs: 300, screenOn: true, companions: {} });
  phone.setBluetooth(true);
  phone.foreground();
  for (const code of phone.state.links) phone.unlink(code);
  await done(AppManagerFunc.start(), 40_000);
  for (const key of phone.storage.keys()) phone.storage.remove(key);
  await done(Promise.all([ProductLocatorData.load(), ProductLocatorFunc.enable()]));
  for (const device of phone.devicesNear()) {
    device.fault(HEALTHY);
    device.change({ signal: { primary: -52, secondary: -60 }, buds: { primary: 'R' } });
  }
  shown.notifications.clear();
  countAnew();
}

/** Links a device, and waits until the fix that follows its connection has had its time. */
export async function connect(code: string): Promise<SimulatedDevice> {
  phone.link(code);
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  await wait(1000);
  return phone.device(code);
}

/** The monitor has begun less than a second ago. */
export async function connectWithAlert(code: string): Promise<SimulatedDevice> {
  const device = await connect(code);
  await done(MisplaceAlertFunc.setIsEnabled(true));
  return device;
}

export const isConnected = () => ConnectionStatusFunc.getRefStatus() === 'SYNCHRONIZED';

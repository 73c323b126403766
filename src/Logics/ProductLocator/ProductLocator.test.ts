import {
  connect,
  goTo,
  notices,
  placesOf,
  startAfresh,
} from '../../../simulator/testing/areas/locator';
import { settleIn } from '../../../simulator/testing/connection';
import { done } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { DeviceModelType } from '../../Models/ProductIds';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { coordinatesInLink, isEqualLocation } from './LocatorPosition';
import { ProductLocatorData, type ProductLocatorRecord } from './ProductLocatorData';
import { ProductLocatorFunc } from './ProductLocatorFunc';

const service = () => phone.facilities.shown.foregroundService;
const LOCATOR_RUNS = 'The “Product Locator” feature runs in the background.';

async function loseAt(latitude: number, code: string, ms = 2000) {
  goTo(latitude);
  phone.unlink(code);
  await wait(ms);
}

beforeEach(startAfresh);

test('each bud keeps the place where it was last with the phone', async () => {
  const buds = await connect('LUN6');
  expect(placesOf(buds)).toEqual([1, 1]);

  goTo(2);
  buds.change({ buds: { secondary: false } });
  await wait(1000);
  expect(placesOf(buds)).toEqual([2, 2]);

  await loseAt(3, 'LUN6');
  expect(placesOf(buds)).toEqual([2, 3]);

  goTo(4);
  buds.change({ buds: { primary: 'L' } });
  await connect('LUN6');
  expect(placesOf(buds)).toEqual([4, 3]);
  buds.change({ buds: { secondary: true } });
  await wait(1000);
  expect(placesOf(buds)).toEqual([4, 4]);
});

test('a device in one piece has only its right side, and the newest device stands first', async () => {
  await connect('LUN6');
  await loseAt(2, 'LUN6');
  const neckband = await connect('NEK2');
  await loseAt(3, 'NEK2');
  expect(placesOf(neckband)).toEqual([0, 3]);

  await connect('LUN6');
  await done(ProductLocatorData.load());
  const names = ProductLocatorFunc.getSavedLocations().map(({ name }) => name);
  expect(names).toEqual(['NKP-LUN6', neckband.state.name]);
});

test('nothing is saved while the locator is off; switching it on saves at once', async () => {
  await done(ProductLocatorFunc.disable());
  const buds = await connect('LUN6');
  expect(placesOf(buds)).toBeUndefined();
  await done(ProductLocatorFunc.enable(), 1000);
  expect(placesOf(buds)).toEqual([1, 1]);
});

test('a slow fix stays with the device that went, also when the next one has come', async () => {
  const first = await connect('DAR6');
  phone.background();
  phone.set({ fixMs: 25_000 });
  await loseAt(2, 'DAR6', 1000);
  const second = await connect('LUN6');
  await wait(25_000);
  expect([placesOf(first), placesOf(second)]).toEqual([[2, 2], undefined]);
  expect(service()).toBe('Connected to NKP-LUN6.');

  phone.set({ fixMs: 300 });
  await loseAt(3, 'LUN6');
  expect([placesOf(first), placesOf(second)]).toEqual([
    [2, 2],
    [3, 3],
  ]);
});

test('a fix is saved for the sides that it was asked for', async () => {
  phone.set({ fixMs: 5000 });
  phone.device('LUN7').change({ buds: { secondary: false } });
  const buds = await connect('LUN7');
  buds.change({ buds: { primary: 'L' } });
  await wait(5000);
  expect(placesOf(buds)).toEqual([0, 1]);
  buds.change({ buds: { secondary: true } });
});

test('a device that went while the locator was off gets no place of the next one', async () => {
  const first = await connect('LUN6');
  await done(ProductLocatorFunc.disable());
  await loseAt(2, 'LUN6');
  const second = await connect('ORB6');
  ConnectionManagerFunc.pause();
  await done(ProductLocatorFunc.enable());
  ConnectionManagerFunc.resume();
  await settleIn('SYNCHRONIZED');
  await loseAt(3, 'ORB6');
  expect([placesOf(first), placesOf(second)]).toEqual([
    [1, 1],
    [3, 3],
  ]);
});

test('in the background a fix that never comes ends after 30 seconds, and the service with it', async () => {
  const buds = await connect('LUN6');
  phone.background();
  phone.set({ position: null });
  phone.unlink('LUN6');
  await wait(29_000);
  expect(service()).toBe('');
  await wait(1200);
  expect([service(), placesOf(buds)]).toEqual([undefined, [1, 1]]);
});

test('for a device without background connection the locator runs the service and tells of the loss', async () => {
  await connect('DAR6');
  phone.background();
  expect(service()).toBe(LOCATOR_RUNS);
  phone.foreground();
  expect(service()).toBeUndefined();
  phone.background();
  await loseAt(2, 'DAR6');
  expect([service(), notices()]).toEqual([
    undefined,
    [expect.stringMatching(/DAR6 was disconnected/)],
  ]);
});

test.each(['DAR6', 'LUN6'])('%s: a notice that fails costs no place', async (code) => {
  const buds = await connect(code);
  phone.background();
  const { notifications } = phone.port;
  const cancel = jest.spyOn(notifications, 'cancel').mockRejectedValue(new Error('No notices'));
  await loseAt(2, code);
  cancel.mockRestore();
  expect([service(), placesOf(buds), notices()]).toEqual([undefined, [2, 2], []]);
});

test.each(['{"half', '{}', '[null, 3, {"deviceId": "A"}]'])('stored %s is empty', async (text) => {
  phone.storage.set('ProductLocatorData', text);
  await done(ProductLocatorData.load());
  expect(ProductLocatorFunc.getSavedLocations()).toEqual([]);
});

test('a storage that fails at the start costs no place', async () => {
  const place = (latitude: number) => ({ latitude, longitude: 13, accuracy: 10 });
  const times = { rightTimestamp: 5, leftTimestamp: 5 };
  const [A, B] = ['A', 'B'].map((deviceId) => ({
    ...{ deviceId, modelType: DeviceModelType.NKP_LUN6, name: deviceId },
    ...{ rightPosition: place(1), leftPosition: place(1), ...times },
  }));
  phone.storage.set('ProductLocatorData', JSON.stringify([A, B]));
  jest.spyOn(phone.port.storage, 'getItem').mockRejectedValueOnce(new Error('disk I/O error'));
  await done(ProductLocatorData.load());
  const { deviceId, modelType, name } = B as ProductLocatorRecord;
  await done(ProductLocatorData.save({ deviceId, modelType, name, leftPosition: place(2) }));
  const stored = JSON.parse(phone.storage.get('ProductLocatorData') ?? '');
  expect(stored).toEqual([A, { ...B, leftPosition: place(2) }]);
  expect(ProductLocatorFunc.getSavedLocations()).toEqual(stored);
});

test.each([
  [0, true],
  [4.9, true],
  [5.1, false],
])('places %f m apart are the same: %s', (metres, isEqual) => {
  const here = { latitude: 35.681236, longitude: 139.767125 };
  const there = { ...here, latitude: here.latitude + metres / 111_319.5 };
  expect(isEqualLocation(here, there)).toBe(isEqual);
});

test('a link names a place without an exponent', () => {
  expect(coordinatesInLink({ latitude: 51.4778125, longitude: -1.25e-7 })).toBe(
    '51.4778125,-0.000000125',
  );
});

import { wait } from '../../../simulator/testing/phone';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { NoSecondaryBudError } from '../../Models/errors';
import { defaultHomeFunctionList } from '../../Models/HomeFunctions';
import { DeviceModelType } from '../../Models/ProductIds';
import { ServiceType } from '../../Models/ServiceType';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { KnownDevices } from '../ConnectionManager/KnownDevices';
import { debugFlagTitles, setDebugSettingBoolean } from '../DeveloperSettings/DebugFlags';
import { BudsInfoState } from '../DeviceSettings/BudsInfo/BudsInfoState';
import { resetCell } from '../DeviceSettings/deviceCells';
import { FirmwareVersionState } from '../DeviceSettings/FirmwareVersion/FirmwareVersionState';
import { BudsInfoUtils } from './BudsInfoUtils';
import {
  canFwUpdate,
  getModelNameForAPI,
  salesRegionByTimezone,
  toShortenedDeviceName,
} from './DeviceUtils';
import { getEosDateInfo, saveDialogCheckValue } from './EndOfSupport';
import { filterFunctionList } from './HomeFunctionSupport';
import { imageSource } from './imageSource';

const setFirmware = (primaryVersion: number) =>
  resetCell(FirmwareVersionState, { primaryVersion, secondaryVersion: 0 });

const model = (productId: number) => {
  const found = DEVICE_MODEL_INFO_LIST.get(productId);
  if (!found) throw new Error(`No model ${productId}`);
  return found;
};
const device = (productId: number) =>
  ({ modelType: productId, modelInfo: model(productId) }) as NkDevice;

/** The phone's storage answers later, and only while simulated time passes. */
const stored = async <T>(operation: Promise<T>): Promise<T> => {
  await wait(100);
  return operation;
};

afterEach(() => {
  setFirmware(0);
  jest.restoreAllMocks();
});

test('pictures are found by model and colour', () => {
  expect(getModelNameForAPI('NKP-A-B')).toBe('NKP_A-B');
  expect(imageSource(model(9), -1)).toBeDefined();
  expect(imageSource(model(9), -1)).not.toBe(imageSource(model(9)));
  expect(imageSource(model(23), 9)).toBe(imageSource(model(23), 0));
  expect(imageSource(model(10), 7)).toBeUndefined();
});

// A new model needs a drawing too: an entry in tools/pictures/devices/models.ts.
test('every model has a picture in each of its colours', () => {
  const missing = DEVICE_MODEL_INFO_LIST.getProductIdList()
    .map(model)
    .flatMap((info) =>
      (info.colorIds ?? [0])
        .filter((color) => !imageSource(info, color))
        .map((color) => `${info.modelName}, colour ${color}`),
    );
  expect(missing).toEqual([]);
});

// DAR9 has the usual lengths (name 26, advertised 19), ORB6 is cut at 18 and allows 16.
test.each([
  [10, 'NKP-DAR9 of my aunt', false, 'NKP-DAR9 of my aun…'],
  [10, 'NKP-DAR9 of my ant', false, 'NKP-DAR9 of my ant'],
  [22, 'A name of 18 signs', false, 'A name of 18 signs'],
  [22, 'BLE_A name of 18 s', false, 'A name of 18 …'],
  [22, 'LE_R_Buds', false, 'Buds'],
  [22, 'LE_R_Buds', true, 'R_Buds'],
])('model %d: "%s", side kept: %s, shows as "%s"', (productId, name, keepLr, shown) => {
  expect(toShortenedDeviceName(name, model(productId), keepLr)).toBe(shown);
});

test('an update is offered from the lowest updatable version on, or to developers always', async () => {
  setFirmware(0x0fff);
  expect(await stored(canFwUpdate(device(10)))).toBe(false);
  setFirmware(0x1000);
  expect(await stored(canFwUpdate(device(10)))).toBe(true);
  expect(await stored(canFwUpdate(device(2)))).toBe(false);
  expect(await stored(canFwUpdate(null))).toBe(false);
  await stored(setDebugSettingBoolean(debugFlagTitles.enableUpdateForAllModel, true));
  expect(await stored(canFwUpdate(device(2)))).toBe(true);
});

test('a setting that needs both buds is refused while one is away', () => {
  const guard = (productId: number, service: ServiceType) => () =>
    BudsInfoUtils.throwNoSecondaryErrorIfNeed(device(productId), service);

  expect(guard(17, ServiceType.Equalizer)).toThrow(NoSecondaryBudError);
  expect(guard(17, ServiceType.KeyAssign)).not.toThrow();
  expect(guard(26, ServiceType.Equalizer)).not.toThrow();
  resetCell(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
  expect(guard(17, ServiceType.Equalizer)).not.toThrow();
});

test('the home shows only cards that the device supports', () => {
  expect(filterFunctionList(device(3), defaultHomeFunctionList)).toEqual(['MediaInfo']);
  const lun3 = () => filterFunctionList(device(19), defaultHomeFunctionList);
  expect(lun3()).not.toContain('Equalizer');
  setFirmware(0x1009);
  expect(lun3()).toContain('Equalizer');
  expect(filterFunctionList(null, defaultHomeFunctionList)).toEqual([]);
});

test('a model sold in one region shows elsewhere once it is known', async () => {
  expect(salesRegionByTimezone(model(15), 'Asia/Tokyo')).toBe(true);
  expect(salesRegionByTimezone(model(15), 'Europe/Berlin')).toBe(false);
  const mine = { deviceId: 'A', connectionId: 'A', a2dpId: 'A', lastConnectedTimeMsec: 0 };
  await stored(KnownDevices.add({ ...mine, moodelType: DeviceModelType.NKP_OPA1 }));
  expect(salesRegionByTimezone(model(15), 'Europe/Berlin')).toBe(true);
});

test('the end of support is announced once before and once after it', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2025, 2, 1));
  const info = () => getEosDateInfo('NKP-MEL2');
  expect(info()).toEqual({
    endOfSupportDate: '2025-03-31',
    isExceeded: false,
    needAnnounce: true,
  });
  await stored(saveDialogCheckValue(false));
  expect(info()?.needAnnounce).toBe(false);

  now.mockReturnValue(Date.UTC(2025, 3, 1));
  expect(info()).toMatchObject({ isExceeded: true, needAnnounce: true });
  await stored(saveDialogCheckValue(true));
  expect(info()?.needAnnounce).toBe(false);
  expect([getEosDateInfo('NKP-LUN6'), getEosDateInfo(''), getEosDateInfo(undefined)]).toEqual([
    null,
    null,
    null,
  ]);
});

import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { BudId, KeyTypeId, TriggerType } from '../../../src/Models/KeyTypes';
import * as orb6 from '../../../src/Models/keyTables/assignable/Orb6';
import { Orb8FunctionKeyOperations } from '../../../src/Models/keyTables/Orb8';
import { screens } from '../../../src/Screens/screens';
import { navigate, popTo } from '../../../src/Utils/navigation';
import type { Destination, PlainRoute, RouteName, RouteParams } from '../../../src/Utils/RouteName';
import { after } from '../../testing/after';
import { pickLinkedDevice } from '../../testing/connection';
import { readerFaults } from '../../testing/reader';
import { openScreen } from '../../testing/screen';

// The kit's mocks show what the app writes; the real ones turn it into what phones get.
jest.mock('react-native/Libraries/Text/Text', () =>
  jest.requireActual('react-native/Libraries/Text/Text'),
);
jest.mock('react-native/Libraries/Components/View/View', () => {
  const path = 'react-native/Libraries/Components/View/View';
  const { default: methods } = jest.requireActual(
    '@react-native/jest-preset/jest/MockNativeMethods',
  );
  Object.assign(jest.requireMock(`${path}NativeComponent`).default.prototype, methods);
  return jest.requireActual(path);
});

function paramsOfRoutes(): { [Name in Exclude<RouteName, PlainRoute>]: RouteParams[Name] } {
  const device = getConnectedDevice();
  if (!device) throw new Error('No device is connected');
  const { modelInfo } = device;
  const key = { channel: BudId.L, keyId: KeyTypeId.Touch, isCallingOption: false };
  const selection = {
    ...key,
    operation: { operationId: orb6.OperationId.SINGLE_CLICK, functionIds: [] },
  };
  const trigger = { type: TriggerType.long, times: 2 };
  const place = { latitude: 52.5, longitude: 13.4 };
  const seen = {
    deviceId: device.deviceId,
    modelType: device.modelType,
    name: modelInfo.modelName,
    rightPosition: place,
    rightTimestamp: 1,
    leftPosition: place,
    leftTimestamp: 1,
  };
  const question = { id: 1, question: 'A question', answer: 'An answer', modelInfo };
  const guide = { isDeviceGuide: false };
  return {
    DeviceConnection: { connectingDevice: device },
    HomeEdit: { reload() {} },
    VpUpdate: { vpList: [] },
    SelectKeyFunction: { functionKeys: Orb8FunctionKeyOperations },
    SelectKeyFunctionV4: {
      functionList: [],
      keys: orb6.keys,
      functionDetails: orb6.functionDetail,
      selectedFunctions: [],
      trigger,
    },
    Lun3plusSelectFunction: selection,
    Lun6SelectFunction: selection,
    Lun7SelectFunction: selection,
    Orb6SelectFunction: selection,
    Orb8SelectFunction: selection,
    AmbienceCycleSetting: { trigger, keyName: '' },
    LocatorMap: { isAppleMap: false, data: seen },
    Rudi360raIndex: guide,
    Rudi360raHrtf: guide,
    Rudi360raServiceList: guide,
    Rudi360raCertifiedAndroid: guide,
    Rudi360raCamera: { side: 0, setEar() {}, needToShowGuidePopup: false },
    FAQStep2: { title: modelInfo.modelName, modelInfo, popNum: 1 },
    FAQStep3: { question, popNum: 1, isDetect: false },
    FAQSearchResult: { query: 'a' },
    FAQSearchResultDetail: { title: modelInfo.modelName, query: 'a', modelInfo, popNum: 1 },
  };
}

/** Every screen of the app, as the phone gets it. */
export function testReaders(...models: string[]): void {
  beforeAll(() => void pickLinkedDevice());
  // The navigator's, of parameters that are functions.
  beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

  test.each(models)(
    'a screen reader can work every screen of %s',
    async (code) => {
      const { app } = await openScreen('DeviceHome', code);
      const params: Partial<RouteParams> = paramsOfRoutes();
      const faults = { DeviceHome: readerFaults(app.container) };
      for (const name of Object.keys(screens) as RouteName[]) {
        await after(() => {
          popTo('DeviceHome');
          navigate(...([name, params[name]] as Destination));
        }, 500);
        Object.assign(faults, { [name]: readerFaults(app.container) });
      }
      expect(Object.entries(faults).filter(([, found]) => found.length > 0)).toEqual([]);
    },
    180_000,
  );
}

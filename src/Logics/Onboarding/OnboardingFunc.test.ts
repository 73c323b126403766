import { holdDevice } from '../../../simulator/testing/heldDevice';
import { phone, wait } from '../../../simulator/testing/phone';
import { ORB6_MODEL_INFO } from '../../Models/records/ORB6';
import { ORB8_MODEL_INFO } from '../../Models/records/ORB8';
import { checkCameraFeature } from '../../Utils/Platform';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { loadDeviceAppSettings } from '../ConnectedDevice/DeviceAppSettings';
import { readRecord } from './completionRecord';
import { OnboardingFunc } from './OnboardingFunc';

async function listOfOrb8(meanwhile = () => {}) {
  holdDevice(ORB8_MODEL_INFO);
  const device = getConnectedDevice();
  const list = device && OnboardingFunc.initOnboardingList(device);
  meanwhile();
  await wait(100);
  return list;
}

beforeEach(async () => {
  for (const key of phone.storage.keys()) phone.storage.remove(key);
  await Promise.all([checkCameraFeature(), loadDeviceAppSettings('ORB8'), wait(100)]);
});

test('a question that the phone fails costs only its own step', async () => {
  const all = await listOfOrb8();
  expect(all).toContain('OnboardingRudi360ra');

  jest.spyOn(phone.port.network, 'isConnected').mockRejectedValueOnce(new Error('No answer'));
  expect(await listOfOrb8()).toEqual(all?.filter((step) => step !== 'OnboardingRudi360ra'));
});

test('a device that came while the phone was asked gets no record of the one before', async () => {
  expect(await listOfOrb8(() => holdDevice(ORB6_MODEL_INFO))).toEqual([]);
  expect(readRecord()).toBeUndefined();
});

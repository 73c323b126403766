import { DEVICE_MODEL_INFO_LIST } from '../../src/Models/DeviceModelInfoList';
import { SimulatedPhone } from '../phone/SimulatedPhone';
import { clock, wait } from '../testing/phone';
import { makeDevice, protocolModules } from '.';
import { modelCodes, newRecord } from './newRecord';

function newPhone(state = {}) {
  const phone = new SimulatedPhone({ clock, state });
  phone.provideDevices(makeDevice);
  phone.provide(protocolModules);
  return phone;
}

const CODES = modelCodes();
const MODULES = ['GaiaV2Module', 'GaiaV3Module', 'RtkModule', 'AirohaModule'] as const;

test.each(CODES)('%s answers to the module of its protocol alone', async (code) => {
  const phone = newPhone();
  phone.link(code);
  const { address } = phone.device(code).bluetoothInfo();
  const connected: string[] = [];
  for (const name of MODULES) {
    phone.module(name)?.connect(address, (isConnected) => isConnected && connected.push(name));
  }
  await wait(1000);
  const model = DEVICE_MODEL_INFO_LIST.get(phone.device(code).state.productId);
  expect(connected).toEqual([model && MODULES[model.protocolType]]);
});

test.each(DEVICE_MODEL_INFO_LIST.getAll())(
  'a new $modelName has a firmware with all of its features',
  (model) => {
    const { primary } = newRecord(model).firmware;
    const offeredBy = (firmware: number) =>
      Object.entries(model.supportFeatures)
        .filter(([, feature]) => typeof feature === 'function' && feature(firmware) === true)
        .map(([name]) => name);
    expect(offeredBy(primary)).toEqual(offeredBy(0xffff));
  },
);

test('a device keeps its settings while the app starts anew', () => {
  const before = newPhone();
  before.device('ORB8').change({ volume: { level: 3 }, name: 'Mine' });
  const after = newPhone(JSON.parse(JSON.stringify(before.state)));
  expect(after.device('ORB8').state).toEqual(before.device('ORB8').state);
});

test.each([
  ['a reboot', 39, true],
  ['pairing mode', 28, false],
])('after %s the phone is linked again: %s', async (_, command, isLinkedAgain) => {
  const phone = newPhone();
  phone.link('LUN6');
  phone.module('GaiaV3Module')?.connect(phone.device('LUN6').bluetoothInfo().address, () => {});
  await wait(1000);
  phone.module('GaiaV3Module')?.sendCommand(112, command, []);
  await wait(1000);
  expect(phone.isLinked('LUN6')).toBe(false);
  await wait(10_000);
  expect(phone.isLinked('LUN6')).toBe(isLinkedAgain);
});

test('a factory reset forgets settings and pairings, but no firmware and no identity', async () => {
  const phone = newPhone();
  phone.link('ORB6');
  const device = phone.device('ORB6');
  device.change({ name: 'Mine', firmware: { primary: 0x0600 }, fastPair: { modelId: 'FFFFFF' } });
  phone.module('RtkModule')?.connect(device.bluetoothInfo().address, () => {});
  await wait(1000);
  phone.module('RtkModule')?.factoryReset();
  await wait(1000);
  expect(phone.isLinked('ORB6')).toBe(false);
  expect(device.state).toMatchObject({
    name: 'NKP-ORB6',
    firmware: { primary: 0x0600 },
    fastPair: { modelId: 'FFFFFF' },
    sources: [],
  });
});

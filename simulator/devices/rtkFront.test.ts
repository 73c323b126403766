import type { RtkModule } from '../../src/Native/modules/RtkModule';
import { nativeEvents, nativeModule } from '../../src/Native/phone';
import { phone, wait } from '../testing/phone';

const rtk = nativeModule('RtkModule');
const eq = nativeModule('RtkEqModule');
const device = phone.device('ORB6');

/** What the promise came to within a second, or "silent". */
async function outcome<T>(promise: Promise<T>) {
  let result: unknown = 'silent';
  promise.then(
    (value) => {
      result = value;
    },
    (error: Error) => {
      result = error.message;
    },
  );
  await wait(1000);
  return result;
}

beforeAll(async () => {
  phone.link('ORB6');
  const results: boolean[] = [];
  rtk.connect(device.bluetoothInfo().address, (connected) => results.push(connected));
  await wait(1000);
  expect(results).toEqual([true]);
});

test.each<[string, (module: RtkModule) => Promise<unknown>, unknown]>([
  ['product id', (m) => m.getProductId(), 22],
  ['version', (m) => m.getFwVersionV1(), [0, 5, 1, 4]],
  ['battery', (m) => m.getBudBatteryInfo(), { primaryBattery: 80, secondaryBattery: 75 }],
  ['ambience', (m) => m.getListeningMode(), { listeningMode: 0, scenarioIndex: 0 }],
  ['phone', (m) => m.getAppBdAddress(), 'A4:5E:60:12:34:56'],
  [
    'settings record',
    (m) => m.getProductSettings(),
    [
      [1, 0, 80, 75, 1, 2, 0, 0x00, 0x12, 0, 8, 0, 0, 0x4e, 0x16, 0x00],
      [0, 0, 1, 0, 1, 2, 0, 0, 0, 4, 0, 0, 1, 30],
    ].flat(),
  ],
])('tells its %s', async (_, ask, answer) => {
  expect(await outcome(ask(rtk))).toEqual(answer);
});

test('keeps plain widths, which its equalizer module scales by the gain', async () => {
  const bands = { bandNum: 1, gains: [6], freq: [80], q: [1.4 * 10 ** (6 / 40)], globalGain: 0 };
  await outcome(eq.setEqParams(5, bands));
  expect(device.state.eq.banks[5]?.q[0]).toBeCloseTo(1.4);
  expect(await outcome(eq.getEqParams(5))).toEqual(bands);
});

test('refuses and stays silent on request', async () => {
  device.fault({ refuse: ['setVolumeStep'], silent: ['getVolumeStep'] });
  expect(await outcome(rtk.setVolumeStep(2))).toBe('setVolumeStep: refused');
  expect(await outcome(rtk.getVolumeStep())).toBe('silent');
  device.fault({ refuse: undefined, silent: undefined });
  expect(await outcome(rtk.getVolumeStep())).toBe(0);
});

test('tells what happens to its sources', async () => {
  const told: unknown[] = [];
  const events = nativeEvents('RtkModule');
  events.addListener('rtkDidChangeStateOfConnection', (event) => told.push(event));
  events.addListener('rtkDidRemovePairedDevice', (event) => told.push(event));
  const address = '3C:22:FB:7A:01:9C';
  const bytes = [0x3c, 0x22, 0xfb, 0x7a, 0x01, 0x9c];

  await outcome(rtk.connectToPairedDevice(bytes));
  await outcome(rtk.changeProfileOfConnectedDevice(bytes, 1, 0));
  await outcome(rtk.removePairedDevice(bytes));
  expect(told).toEqual([
    { address, state: 1, profile: 3 },
    { address, state: 1, profile: 2 },
    { address },
  ]);
});

test('a result never overtakes what the device has told before it', async () => {
  const heard: string[] = [];
  device.change({ volume: { steps: 1, level: 8 } });
  await wait(1000);
  const subscription = nativeEvents('RtkModule').addListener('rtkDidChangeVolumeLevel', () =>
    heard.push('level in the new scale'),
  );
  const written = Promise.all([rtk.setVolumeStep(0), rtk.setVolumeLevel(3)]);
  await outcome(written.then(() => heard.push('level written')));
  subscription.remove();
  expect(heard).toEqual(['level in the new scale', 'level written']);
});

import { nativeEvents, nativeModule } from '../../src/Native/phone';
import { phone, wait } from '../testing/phone';

const gaia = nativeModule('GaiaV2Module');
const device = phone.device('DAR6');

let received: unknown[][] = [];
nativeEvents('GaiaV2Module').addListener('receiveCommand', ({ commandId, payload }) => {
  received.push([commandId, payload]);
});

async function after(act: () => void) {
  received = [];
  act();
  await wait(20);
  return received;
}

beforeAll(async () => {
  phone.link('DAR6');
  const results: boolean[] = [];
  const { address } = device.bluetoothInfo();
  nativeModule('GaiaV3Module').connect(address, (connected) => results.push(connected));
  gaia.connect(address, (connected) => results.push(connected));
  await wait(1000);
  expect(results).toEqual([false, true]);
});

const VENDOR = 0x0800;
const name = [...Buffer.from('NKP-DAR6')];

test.each([
  ['version', 0x0304, [], [0, 0, 0, 0, 0, 0, 0, 0x10, 0x06]],
  ['bank', 0x0294, [], [0, 3]],
  ['number of bands', 0x029a, [5, 0x00], [0, 5, 0x00, 0, 5]],
  [
    'gains of two bands',
    0x029b,
    [0, 2, 5, 0x12, 0, 0, 5, 0x22, 0, 0],
    [0, 0, 2, 5, 0x12, 0x01, 0x0e, 5, 0x22, 0xff, 0x4c],
  ],
  ['ambience', VENDOR, [0, 28], [0, 28, 0, 0, 0, 3, 1]],
  ['name', VENDOR, [0, 39], [0, 39, 0, ...name, ...Array(22).fill(0)]],
  ['battery', VENDOR, [0, 40], [0, 40, 0, 80, 0, 75, 0]],
])('tells its %s', async (_, commandId, payload, reply) => {
  expect(await after(() => gaia.sendCommand(commandId, payload))).toEqual([[commandId, reply]]);
});

test('takes a new name in three parts', async () => {
  const parts = [[...Buffer.from('Morning Ru')], [...Buffer.from('n Buds'), 0, 0, 0, 0]];
  await after(() => gaia.sendCommand(VENDOR, [0, 25, ...(parts[0] ?? [])]));
  await after(() => gaia.sendCommand(VENDOR, [0, 26, ...(parts[1] ?? [])]));
  await after(() => gaia.sendCommand(VENDOR, [0, 27, ...Array(10).fill(0)]));
  expect(device.state.name).toBe('Morning Run Buds');
});

test('writes one gain of a bank', async () => {
  expect(await after(() => gaia.sendCommand(0x021a, [1, 0x22, 0xff, 0x2e, 0]))).toEqual([
    [0x021a, [0]],
  ]);
  expect(device.state.eq.banks[1]?.gains).toEqual([0, -3.5, 0, 0, 0]);
});

test('refuses with a status, and tells changes in frames of its own', async () => {
  device.fault({ refuse: ['v53', '0x0214'] });
  expect(await after(() => gaia.sendCommand(VENDOR, [0, 53, 3]))).toEqual([[VENDOR, [1, 53]]]);
  expect(await after(() => gaia.sendCommand(0x0214, [1]))).toEqual([[0x0214, [1]]]);

  const change = () => device.change({ buds: { secondary: false }, ambience: { mode: 2 } });
  expect(await after(change)).toEqual([
    [VENDOR, [0, 30, 0, 2]],
    [VENDOR, [0, 34, 0]],
  ]);
});

test.each([
  ['FLT3', [0x0f, 0x35]],
  ['SPK6', [0x04, 0x24]],
])('%s tells its 80 percent as the voltage of its cell', async (code, voltage) => {
  phone.link(code);
  gaia.connect(phone.device(code).bluetoothInfo().address, () => {});
  await wait(1000);
  expect(await after(() => gaia.sendCommand(0x0302, []))).toEqual([[0x0302, [0, ...voltage]]]);
});

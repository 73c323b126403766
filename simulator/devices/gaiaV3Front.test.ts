import { nativeEvents, nativeModule } from '../../src/Native/phone';
import { phone, throwCallError, wait } from '../testing/phone';

const gaia = nativeModule('GaiaV3Module');
const events = nativeEvents('GaiaV3Module');

let received: unknown[][] = [];
let drops = 0;
events.addListener('onReceivedGaiaV3Command', ({ featureId, commandId, type, payload }) => {
  received.push([featureId, commandId, type, payload]);
});
events.addListener('onGaiaV3DeviceDisconnected', () => {
  drops += 1;
});

const device = phone.device('LUN6');

async function connect(id = device.bluetoothInfo().address) {
  const results: boolean[] = [];
  gaia.connect(id, (connected) => results.push(connected));
  expect(results).toEqual([]);
  await wait(1000);
  return results;
}

async function ask(featureId: number, commandId: number, payload: number[] = []) {
  received = [];
  gaia.sendCommand(featureId, commandId, payload);
  expect(received).toEqual([]);
  await wait(20);
  return received;
}

beforeEach(async () => {
  phone.link('LUN6');
  expect(await connect()).toEqual([true]);
  received = [];
  drops = 0;
});

test.each([
  [112, 0, [], [0x31, 0x30, 0x31, 0x31]],
  [112, 3, [], [...Buffer.from('NKP-LUN6'), 0, 0, 0, 0, 0, 0, 0, 0]],
  [112, 5, [], [80, 0, 75, 0]],
  [112, 38, [], [0]],
  [112, 43, [], [0]],
  [112, 47, [], [1, 1, 0]],
  [112, 49, [], [32]],
  [113, 1, [], [0, 3, 1]],
  [114, 3, [], [63]],
  [114, 8, [63], []],
  [115, 13, [], [1]],
])('answers %i/%i %j as a LUN6 does', async (featureId, commandId, payload, reply) => {
  expect(await ask(featureId, commandId, payload)).toEqual([[featureId, commandId, 2, reply]]);
});

test('keeps what the app writes, without telling it back', async () => {
  expect(await ask(112, 16, [0xfb])).toEqual([[112, 16, 2, []]]);
  expect(device.state.volume.balance).toBe(-5);

  const bands = [0xfe, 0x98, 1, 0, 0x5a, 0x0b, 0xb8, 0x0d, 0x47, 255];
  await ask(114, 6, [63, ...bands]);
  expect(device.state.eq.banks[63]).toMatchObject({
    globalGain: -6,
    gains: [1.5],
    freq: [1000],
    q: [0.83],
    saved: false,
  });
  expect(await ask(114, 5, [63])).toEqual([[114, 5, 2, bands]]);
});

test('a written key keeps the entries that the write does not name', async () => {
  await ask(112, 46, [1, 0, 1, 3, 0, 9]);
  const [[, , , keys]] = (await ask(112, 45, [0, 1])) as [[number, number, number, number[]]];
  expect(keys.slice(0, 3)).toEqual([12, 0, 1]);
  expect(keys.slice(3, 6)).toEqual([0, 0, 4]);
  expect(keys.slice(-3)).toEqual([3, 0, 9]);
});

test('tells what is changed at the device', async () => {
  device.change({
    battery: { primary: 9 },
    volume: { level: 3 },
    ambience: { mode: 2 },
    call: { active: true },
  });
  expect(received).toEqual([]);
  await wait(20);
  expect(received).toEqual([
    [112, 5, 1, [9, 1, 75, 0]],
    [112, 13, 1, [3]],
    [113, 1, 1, [2]],
    [116, 1, 1, [1]],
  ]);
});

test('a reply never overtakes what the device tells by itself', async () => {
  device.change({ volume: { level: 8 } });
  await wait(20);
  received = [];
  gaia.sendCommand(112, 13, []);
  await wait(10);
  device.change({ volume: { level: 5 } });
  await wait(20);
  expect(received).toEqual([
    [112, 13, 2, [8]],
    [112, 13, 1, [5]],
  ]);
});

test('refuses, stays silent and answers late on request', async () => {
  device.fault({ refuse: ['112/21'], silent: ['112/20'] });
  expect(await ask(112, 21, [1])).toEqual([[112, 21, 3, [1]]]);
  expect(await ask(112, 20)).toEqual([]);
  expect(device.state.voice.promptType).toBe(0);

  device.fault({ refuse: undefined, silent: undefined, delayMs: 6000 });
  expect(await ask(112, 20)).toEqual([]);
  await wait(6000);
  expect(received).toEqual([[112, 20, 2, [0]]]);
  device.fault({ delayMs: undefined });
});

test('connects only to a linked device of its protocol', async () => {
  phone.link('ORB6');
  expect(await connect(phone.device('ORB6').bluetoothInfo().address)).toEqual([false]);
  device.fault({ refuseConnect: true });
  expect(await connect()).toEqual([false]);
  device.fault({ refuseConnect: undefined });
  phone.unlink('LUN6');
  expect(await connect()).toEqual([false]);
});

test.each([
  ['the audio link goes', () => phone.unlink('LUN6')],
  ['Bluetooth goes off', () => phone.setBluetooth(false)],
  ['it is asked for', () => device.fault({ dropLink: 0 })],
])('drops its link once when %s', async (_, lose) => {
  lose();
  await wait(2000);
  expect(drops).toBe(1);
  expect(await ask(112, 0)).toEqual([]);
  phone.setBluetooth(true);
  await wait(1000);
});

test('an unknown request is an error of the simulation', () => {
  const gap = 'no answer to 112/99 [7]';
  expect(() => gaia.sendCommand(112, 99, [7])).toThrow(gap);
  // The app catches it, so a test is told once more.
  expect(throwCallError).toThrow(gap);
});

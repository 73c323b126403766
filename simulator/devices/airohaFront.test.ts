import { nativeEvents, nativeModule } from '../../src/Native/phone';
import { phone, wait } from '../testing/phone';

const airoha = nativeModule('AirohaModule');
const eq = nativeModule('AirohaEqModule');
const device = phone.device('LUN7');

let received: unknown[][] = [];
nativeEvents('AirohaModule').addListener('onReceivedAirohaNkCommand', (reply) => {
  received.push([reply.featureId, reply.commandId, reply.type, reply.payload]);
});
nativeEvents('AirohaModule').addListener('onReceivedAirohaCommand', (reply) => {
  received.push([reply.raceId, reply.type, reply.payload]);
});

async function after(act: () => void) {
  received = [];
  act();
  await wait(20);
  return received;
}

beforeAll(async () => {
  phone.link('LUN7');
  const results: boolean[] = [];
  airoha.connect(device.bluetoothInfo().address, (connected) => results.push(connected));
  await wait(1000);
  expect(results).toEqual([true]);
});

test.each([
  [112, 0, [], [0x10, 0x04]],
  [112, 2, [], [10, 4]],
  [112, 5, [], [80, 0, 75, 0]],
  [112, 38, [], [40]],
  [112, 40, [], [1, 0]],
  [112, 44, [], [0x00, 0x17]],
  [112, 48, [], [1, 30]],
  [112, 50, [1], [1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]],
  [113, 17, [], [0]],
  [114, 0, [101], [101]],
  [115, 12, [], [1]],
  [115, 14, [], [0]],
])('answers %i/%i %j as a LUN7 does', async (featureId, commandId, payload, reply) => {
  expect(await after(() => airoha.sendCommand(featureId, commandId, payload))).toEqual([
    [featureId, commandId, 91, reply],
  ]);
});

test('a timer counts down and rings', async () => {
  const id = [1, 2, 3, 4, 5, 6];
  const label = [0, 0x41, 0, 0x42];
  await after(() => airoha.sendCommand(112, 51, [1, ...id, 2, 0, 0, 90, 4, ...label]));
  await after(() => airoha.sendCommand(112, 53, [1, 1]));
  await wait(30_000);
  expect(await after(() => airoha.sendCommand(112, 50, [1]))).toEqual([
    [112, 50, 91, [1, ...id, 2, 0, 0, 90, 1, 0, 0, 60, 4, ...label]],
  ]);
  await wait(60_000);
  expect(received.at(-1)).toEqual([112, 52, 93, [1, 2]]);
});

test('answers the commands of its chip, and tells when the buds have swapped roles', async () => {
  const address = [0x5c, 0x4e, 0x56, 0x00, 0x17, 0x01];
  expect(await after(() => airoha.sendAirohaCommand(3285, [0]))).toEqual([
    [3285, 91, address.reverse()],
  ]);
  expect(await after(() => airoha.sendAirohaCommand(3287, []))).toEqual([[3287, 91, []]]);
  await wait(1000);
  expect(received).toContainEqual([115, 13, 93, [1]]);
  expect(received).toContainEqual([112, 5, 93, [75, 0, 80, 0]]);
});

test('the equalizer module works on the same device', async () => {
  const bands = { bandNum: 1, gains: [3], freq: [80], q: [0.7], globalGain: -3 };
  const results = [eq.initialize(), eq.setEqParam(101, bands, false), eq.getEqParams(101)];
  await wait(20);
  expect(await Promise.all(results)).toEqual([true, undefined, bands]);
  expect(device.state.eq.banks[101]?.saved).toBe(false);
});

test('over LE Audio alone it is reached by BLE, not by the serial port', async () => {
  device.change({ leAudio: { linked: true } });
  const results: boolean[] = [];
  for (const mode of [1, 2]) {
    await after(() => airoha.setConnectionMode(mode));
    airoha.connect(device.bluetoothInfo().address, (connected) => results.push(connected));
    await wait(1000);
  }
  expect(results).toEqual([false, true]);
});

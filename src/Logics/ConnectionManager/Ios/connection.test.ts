/** The road from an audio route to a synchronised device on an iPhone, and back to it after every loss. */
import '../../../../simulator/testing/iosPhone';
import {
  losses,
  pickLinkedDevice,
  putDevicesAway,
  settleIn,
  startConnection,
} from '../../../../simulator/testing/connection';
import { phone, wait } from '../../../../simulator/testing/phone';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { FirmwareVersionFunc } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { ConnectionManagerFunc } from '../ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../ConnectionStatus/ConnectionStatusFunc';
import type { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { DiscoveredNkDeviceFunc } from '../DiscoveredNkDeviceState';
import { KnownDevices } from '../KnownDevices';
import { isDetectingByBleScan } from './detectionByBleScan';

const seen: ConnectionStatus[] = [];
const status = () => ConnectionStatusFunc.getRefStatus();
const offered = () => DiscoveredNkDeviceFunc.getRef().map(({ modelInfo }) => modelInfo.modelName);

beforeAll(async () => {
  ConnectionStatusFunc.setOnStatusChanged((current) => seen.push(current));
  await startConnection();
  expect(status()).toBe('NOT_PERMITTED');
  phone.background();
  phone.foreground();
  await wait(1000);
  expect(status()).toBe('NOT_PERMITTED');
  phone.background();
  phone.set({ permissions: { 'ios.permission.BLUETOOTH': 'granted' } });
  phone.foreground();
  expect(await settleIn('NO_A2DP_CONNECTION')).toBe('NO_A2DP_CONNECTION');
});

beforeEach(() => {
  seen.length = 0;
});

afterEach(async () => {
  phone.foreground();
  await putDevicesAway();
});

/** What a user does with a device that does not tell whether it plays the phone's sound. */
async function pick(code: string): Promise<void> {
  for (let ms = 0; ms < 10_000 && offered().length === 0; ms += 100) await wait(100);
  expect(offered()).toEqual([phone.device(code).state.model]);
  const [device] = DiscoveredNkDeviceFunc.getRef();
  ConnectionManagerFunc.selectConnectingDevice(device?.deviceId ?? '');
  expect(offered()).toEqual([]);
}

const PROBED = ['DETECTING_MODEL_TYPE', 'SYNCHRONIZING', 'SYNCHRONIZED'];
const CONNECTED = ['DETECTING_MODEL_TYPE', 'CONNECTING', 'SYNCHRONIZING', 'SYNCHRONIZED'];

test.each([
  { code: 'LUN6', road: CONNECTED, version: 0x1011 },
  { code: 'ORB6', road: CONNECTED, version: 0x0514 },
  { code: 'LUN7', road: PROBED, version: 0x1004 },
  { code: 'DAR6', road: CONNECTED, version: 0x1006 },
])('finds and follows $code', async ({ code, road, version }) => {
  const pickIfAsked = async () => (code === 'DAR6' ? pick(code) : undefined);
  const device = phone.device(code);
  phone.link(code);
  await pickIfAsked();
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  expect(seen).toEqual(road);
  const { address, peripheralId } = device.state;
  expect(getConnectedDevice()).toMatchObject({ deviceId: address, connectionId: peripheralId });
  expect(FirmwareVersionFunc.getRefPrimary()).toBe(version);
  expect(BatteryInfoFunc.getRefBatteryInfo()).toMatchObject({ primaryLevel: 80 });
  await wait(100);
  expect(KnownDevices.getAll()).toMatchObject([{ a2dpId: device.audioRoute().uid }]);

  for (const loseForAMoment of losses(device)) {
    seen.length = 0;
    await loseForAMoment();
    await pickIfAsked();
    expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
    expect(seen.slice(-4)).toEqual(CONNECTED);
  }
});

test('a known device is found again under the id that the phone has for it now', async () => {
  const device = phone.device('LUN6');
  phone.link('LUN6');
  await settleIn('SYNCHRONIZED');
  phone.unlink('LUN6');
  await settleIn('NO_A2DP_CONNECTION');
  device.change({ peripheralId: 'another id' });
  // Which the user cannot have refused to pair.
  device.fault({ dropsConnect: true });
  phone.link('LUN6');
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  expect(getConnectedDevice()?.connectionId).toBe('another id');
});

test.each(['WDN1', 'QEN4'])('%s is found under whatever name it has been given', async (code) => {
  for (const name of ['Kitchen', 'Studio', 'Gym']) {
    phone.device(code).change({ name, leName: name });
    phone.link(code);
    expect(phone.device(code).audioRoute().name).toBe('Kitchen');
    await pick(code);
    expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
    phone.unlink(code);
    await settleIn('NO_A2DP_CONNECTION');
  }
});

test.each(['LUN6', 'ORB8'])(
  '%s is asked to pair again only when the user wants it',
  async (code) => {
    const device = phone.device(code);
    const connects = () => phone.calls.filter(({ method }) => method === 'connect').length;
    device.fault({ refuseConnect: true });
    phone.link(code);
    await settleIn('CONNECTING');
    phone.calls.length = 0;
    // One of them meets the connect, the others the pause after it.
    for (let ms = 0; ms < 700; ms += 50) {
      phone.emit('GaiaV3Module', 'onGaiaV3DeviceDisconnected', undefined, ms);
    }
    expect(await settleIn('CONNECTION_FAILURE')).toBe('CONNECTION_FAILURE');
    expect(connects()).toBeLessThan(2);
    device.fault({ refuseConnect: undefined });
    ConnectionManagerFunc.retryToConnect();
    expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  },
);

test('a list to pick from waits for the user, and gives up only when it is empty', async () => {
  const device = phone.device('DAR6');
  phone.link('DAR6');
  await wait(60_000);
  expect([status(), offered()]).toEqual(['DETECTING_MODEL_TYPE', ['NKP-DAR6']]);
  device.change({ signal: { primary: -76 } });
  await wait(9000);
  expect([status(), offered()]).toEqual(['DETECTING_MODEL_TYPE', []]);
  await wait(3000);
  expect(status()).toBe('DETECTION_FAILURE');

  device.change({ signal: { primary: -75 } });
  ConnectionManagerFunc.retryToDetect();
  await wait(3000);
  ConnectionManagerFunc.rescanDevices();
  expect(offered()).toEqual([]);
  await wait(3000);
  expect([status(), offered()]).toEqual(['DETECTING_MODEL_TYPE', ['NKP-DAR6']]);
  ConnectionManagerFunc.suspendDetection();
  await wait(30_000);
  expect([status(), offered()]).toEqual(['DETECTION_SUSPENDED', []]);
});

test('a link over classic GATT that comes late begins the search anew', async () => {
  phone.background();
  phone.foreground();
  await wait(300);
  phone.link('LUN7');
  await wait(300);
  expect([status(), isDetectingByBleScan()]).toEqual(['DETECTING_MODEL_TYPE', true]);
  // Long before the scan would have ended.
  expect(await settleIn('SYNCHRONIZED', 3000)).toBe('SYNCHRONIZED');
  expect(seen).toEqual(PROBED);
});

test('in the background the search rests until the user comes back', async () => {
  phone.background();
  phone.link('LUN6');
  await wait(30_000);
  expect(status()).toBe('NO_A2DP_CONNECTION');
  phone.foreground();
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
});

test('STV1 gets its time when it is new, and after a failure again', async () => {
  const device = phone.device('STV1');
  const timeToRead = async () => {
    phone.link('STV1');
    await pick('STV1');
    const start = phone.clock.now();
    await settleIn('SYNCHRONIZED', 40_000);
    const ms = phone.clock.now() - start;
    phone.unlink('STV1');
    await settleIn('NO_A2DP_CONNECTION');
    return ms;
  };
  expect(await timeToRead()).toBeGreaterThan(9000);
  expect(await timeToRead()).toBeLessThan(9000);
  device.fault({ silent: true });
  await timeToRead();
  expect(KnownDevices.exists()).toBe(false);
  device.fault({ silent: undefined });
  expect(await timeToRead()).toBeGreaterThan(9000);
});

test('a known STV1 whose synchronisation fails gets that time before the second try', async () => {
  const device = phone.device('STV1');
  phone.link('STV1');
  await pick('STV1');
  await settleIn('SYNCHRONIZED', 40_000);
  phone.unlink('STV1');
  await settleIn('NO_A2DP_CONNECTION');

  device.fault({ delayMs: 300 });
  phone.link('STV1');
  await pick('STV1');
  expect(await settleIn('SYNCHRONIZING')).toBe('SYNCHRONIZING');
  device.fault({ silent: true });
  expect(await settleIn('CONNECTING')).toBe('CONNECTING');
  device.fault({ silent: undefined, delayMs: undefined });
  expect(KnownDevices.exists()).toBe(false);
  const start = phone.clock.now();
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  expect(phone.clock.now() - start).toBeGreaterThan(10_000);
});

describe('the audio link that the device tells of', () => {
  const errorType = () => ConnectionManagerFunc.getConnectionErrorInfo()?.errorType;

  test('may be away for a moment, while the device changes its codec', async () => {
    const device = phone.device('WDN1');
    const stopPicking = pickLinkedDevice();
    device.fault({ delayMs: 150 });
    for (const readFor of [600, 1200, 1800, 2400]) {
      device.change({ codec: { mode: 0 }, lowLatency: false });
      phone.link('WDN1');
      await settleIn('SYNCHRONIZING');
      await wait(readFor);
      seen.length = 0;
      device.change({ lowLatency: true });
      await wait(5000);
      expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
      expect(seen).not.toContain('CONNECTION_FAILURE');
      phone.unlink('WDN1');
      await settleIn('NO_A2DP_CONNECTION');
    }
    device.fault({ delayMs: undefined });
    stopPicking();
  });

  test('is that of another phone when ours does not come back', async () => {
    const device = phone.device('WDN1');
    phone.link('WDN1');
    device.change({ sources: device.state.sources.map((source) => ({ ...source, connected: 0 })) });
    await pick('WDN1');
    expect(await settleIn('CONNECTION_FAILURE')).toBe('CONNECTION_FAILURE');
    expect(errorType()).toBe('EdrBleNotMatchedError');
  });
});

test('FLT3, switched off after its last answer, does not go on as connected', async () => {
  const link = async () => {
    phone.link('FLT3');
    await pick('FLT3');
  };
  await link();
  await settleIn('SYNCHRONIZED');
  phone.unlink('FLT3');
  await settleIn('NO_A2DP_CONNECTION');
  // The phone tells the name of a known one, after all that the device is asked.
  phone.pace.answerMs = () => 100;
  await link();
  await settleIn('SYNCHRONIZING');
  phone.calls.length = 0;
  const isNameAsked = () => phone.calls.some(({ method }) => method.endsWith('PeripheralNameById'));
  for (let ms = 0; ms < 5000 && !isNameAsked(); ms += 10) await wait(10);
  phone.unlink('FLT3');
  await wait(15_000);
  phone.pace.answerMs = () => 1;
  expect(status()).toBe('NO_A2DP_CONNECTION');
});

test.each([8, 20])(
  'a device that does not answer is left for another one after %i s',
  async (seconds) => {
    phone.device('LUN6').fault({ silent: true });
    phone.link('LUN6');
    await settleIn('SYNCHRONIZING');
    await wait(seconds * 1000);
    phone.unlink('LUN6');
    phone.link('ORB6');
    expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
    expect(getConnectedDevice()?.modelInfo.modelName).toBe('NKP-ORB6');
    phone.device('LUN6').fault({ silent: undefined });
  },
);

test('a speaker nearby needs no audio link of its own', async () => {
  phone.device('SPK4');
  phone.link('DAR6');
  await settleIn('DETECTING_MODEL_TYPE');
  await wait(3000);
  expect(offered().toSorted()).toEqual(['NK-SPK4', 'NKP-DAR6']);
  const speaker = phone.device('SPK4').state.address;
  ConnectionManagerFunc.selectConnectingDevice(speaker);
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  expect(getConnectedDevice()?.deviceId).toBe(speaker);
  // Its link does not end with that of the earbuds.
  phone.unlink('DAR6');
  await wait(10_000);
  expect(status()).toBe('SYNCHRONIZED');
  phone.setBluetooth(false);
  await wait(1000);
});

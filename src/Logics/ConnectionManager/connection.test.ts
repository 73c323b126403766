/** The road from an audio link to a synchronised device, and back to it after every loss. */
import * as jotai from 'jotai';
import {
  allowBluetooth,
  HEALTHY,
  losses,
  putDevicesAway,
  settleIn,
  startConnection,
  synchronise,
} from '../../../simulator/testing/connection';
import { phone, wait } from '../../../simulator/testing/phone';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { BatteryInfoFunc } from '../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsInfoFunc } from '../DeviceSettings/BudsInfo/BudsInfoFunc';
import { FirmwareVersionFunc } from '../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { ConnectionManagerFunc } from './ConnectionManagerFunc';
import { ConnectionStatusFunc } from './ConnectionStatus/ConnectionStatusFunc';
import type { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';
import { KnownDevices } from './KnownDevices';

const seen: ConnectionStatus[] = [];
const status = () => ConnectionStatusFunc.getRefStatus();

beforeAll(async () => {
  ConnectionStatusFunc.setOnStatusChanged((current) => seen.push(current));
  await startConnection();
  expect(status()).toBe('NOT_PERMITTED');
  allowBluetooth();
  phone.background();
  phone.foreground();
  expect(await settleIn('NO_A2DP_CONNECTION')).toBe('NO_A2DP_CONNECTION');
});

beforeEach(() => {
  seen.length = 0;
});

afterEach(async () => {
  for (const code of ['LUN6', 'ORB6', 'LUN7', 'DAR6']) phone.device(code).fault(HEALTHY);
  await putDevicesAway();
});

const PROBED = ['DETECTING_MODEL_TYPE', 'SYNCHRONIZING', 'SYNCHRONIZED'];
const CONNECTED_ANEW = ['DETECTING_MODEL_TYPE', 'CONNECTING', 'SYNCHRONIZING', 'SYNCHRONIZED'];

test.each([
  { code: 'LUN6', road: PROBED, version: 0x1011 },
  { code: 'ORB6', road: PROBED, version: 0x0514 },
  { code: 'LUN7', road: PROBED, version: 0x1004 },
  // Refuses the probe and is found by the scan.
  { code: 'DAR6', road: CONNECTED_ANEW, version: 0x1006 },
])('finds and follows $code', async ({ code, road, version }) => {
  const device = await synchronise(code);
  expect(seen).toEqual(road);
  expect(getConnectedDevice()?.modelInfo.modelName).toBe(device.state.model);
  expect(FirmwareVersionFunc.getRefPrimary()).toBe(version);
  expect(BatteryInfoFunc.getRefBatteryInfo()).toMatchObject({
    primaryLevel: 80,
    secondaryLevel: 75,
  });

  device.change({ buds: { secondary: false } });
  await wait(100);
  expect(BudsInfoFunc.getRefIsSecondaryConnected()).toBe(false);
  device.change({ buds: { secondary: true } });

  // A known device is connected without asking who it is.
  for (const loseForAMoment of losses(device)) {
    seen.length = 0;
    await loseForAMoment();
    expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
    expect(seen.slice(-4)).toEqual(CONNECTED_ANEW);
  }
});

test('a new start of the app finds the device by what it has stored', async () => {
  await synchronise('LUN7');
  jest.doMock('jotai', () => jotai);
  await jest.isolateModulesAsync(async () => {
    const testing: typeof import('../../../simulator/testing/phone') = require('../../../simulator/testing/phone');
    const { state, storage } = phone;
    const restarted = testing.startPhone({ state, storage });
    const app: typeof import('../../../simulator/testing/connection') = require('../../../simulator/testing/connection');
    const known: typeof import('./KnownDevices') = require('./KnownDevices');
    const loaded = known.KnownDevices.load();
    await testing.wait(1);
    await loaded;
    await app.startConnection();
    expect(await app.settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
    const asked = restarted.calls.map(({ args }) => `${args[0]}/${args[1]}`);
    expect(asked).toContain('112/0');
    expect(asked).not.toContain('112/44');
  });
});

test('earbuds on LE Audio are known by either bud', async () => {
  phone.device('LUN7').change({ leAudio: { on: true, linked: true } });
  const { state } = await synchronise('LUN7');
  expect(seen).toEqual(PROBED);
  expect(getConnectedDevice()).toMatchObject({
    deviceId: state.address,
    connectionId: state.leAddress,
    connectionType: 'LEAudioLeONly',
  });
  await wait(100);
  const known = KnownDevices.getByDeviceId(state.address);
  expect(known.map(({ connectionId }) => connectionId)).toContain(state.leAddress);
  expect(known).toHaveLength(2);

  phone.unlink('LUN7');
  await settleIn('NO_A2DP_CONNECTION');
  seen.length = 0;
  await synchronise('LUN7');
  expect(seen).toEqual(PROBED);
  phone.unlink('LUN7');
  await wait(1000);
  phone.device('LUN7').change({ leAudio: { on: false, linked: false } });
});

test('Bluetooth that is off for a moment leaves no phone without its device', async () => {
  await synchronise('LUN7');
  phone.setBluetooth(false);
  await wait(140);
  phone.setBluetooth(true);
  await wait(10_000);
  expect(status()).toBe('SYNCHRONIZED');
});

test('a link that comes up together with Bluetooth is not passed over', async () => {
  phone.setBluetooth(false);
  await settleIn('BT_OFF');
  phone.setBluetooth(true);
  phone.link('LUN7');
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
});

test('a link that returns while the phone is asked for its links is there', async () => {
  await synchronise('ORB6');
  const { answerMs } = phone.pace;
  phone.pace.answerMs = () => 250;
  phone.unlink('ORB6');
  // The app asks 300 ms after the loss.
  await wait(320);
  phone.link('ORB6');
  await wait(10_000);
  expect(status()).toBe('SYNCHRONIZED');
  phone.pace.answerMs = answerMs;
});

test.each(['ORB6', 'CUB2', 'LUN3', 'WDN1'])(
  'a renamed %s that does not tell its product id is no STV2',
  async (code) => {
    const device = phone.device(code);
    device.change({ name: 'Mine' });
    device.fault({ silent: ['getProductId'] });
    await synchronise(code);
    expect(getConnectedDevice()?.modelInfo.modelName).toBe(device.state.model);
  },
);

test('the other device is looked for when one goes while it is being connected', async () => {
  await synchronise('LUN6');
  phone.setBluetooth(false);
  phone.link('DAR6');
  await wait(1000);
  phone.setBluetooth(true);
  await settleIn('CONNECTING');
  phone.unlink('LUN6');
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  expect(getConnectedDevice()?.modelInfo.modelName).toBe('NKP-DAR6');
});

test('a synchronisation that was cut off does not disturb the next one', async () => {
  const device = await synchronise('ORB6');
  phone.unlink('ORB6');
  await settleIn('NO_A2DP_CONNECTION');
  device.fault({ silent: ['getProductSettings'] });
  phone.link('ORB6');
  await settleIn('SYNCHRONIZING');
  await wait(500);
  phone.unlink('ORB6');
  device.fault(HEALTHY);
  await wait(500);
  phone.link('ORB6');
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  // The old run's read times out meanwhile.
  await wait(20_000);
  expect(status()).toBe('SYNCHRONIZED');
  expect(getConnectedDevice()).not.toBeNull();
});

describe('failures', () => {
  const errorOf = () => {
    const info = ConnectionManagerFunc.getConnectionErrorInfo();
    return info && [info.errorType, info.targetDevice.modelInfo.modelName];
  };

  test('a failing query ends the synchronisation, which is tried once more', async () => {
    const device = await synchronise('LUN6');
    phone.unlink('LUN6');
    await settleIn('NO_A2DP_CONNECTION');
    device.fault({ refuse: ['112/0'] });
    seen.length = 0;
    phone.calls.length = 0;
    phone.link('LUN6');
    expect(await settleIn('CONNECTION_FAILURE')).toBe('CONNECTION_FAILURE');
    expect(seen.filter((entry) => entry === 'SYNCHRONIZING')).toHaveLength(2);
    expect(errorOf()).toEqual(['SynchronizationError', 'NKP-LUN6']);
    const sent = phone.calls
      .filter(({ method }) => method === 'sendCommand')
      .map(({ args }) => `${args[0]}/${args[1]}`);
    const untilVersion = ['115/13', '112/38', '115/1', '112/0'];
    expect(sent).toEqual([...untilVersion, ...untilVersion]);

    device.fault(HEALTHY);
    ConnectionManagerFunc.retryToConnect();
    expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  });

  test('a device that another app holds is not tried again', async () => {
    const device = phone.device('LUN7');
    device.fault({ appConnections: 2 });
    phone.link('LUN7');
    expect(await settleIn('CONNECTION_FAILURE')).toBe('CONNECTION_FAILURE');
    expect(seen.filter((entry) => entry === 'SYNCHRONIZING')).toHaveLength(1);
    expect(errorOf()).toEqual(['ConnectionCountError', 'NKP-LUN7']);
  });

  test('a refusing device is named, and connected when it comes back', async () => {
    const device = await synchronise('ORB6');
    phone.unlink('ORB6');
    await settleIn('NO_A2DP_CONNECTION');
    device.fault({ refuseConnect: true });
    phone.link('ORB6');
    expect(await settleIn('CONNECTION_FAILURE')).toBe('CONNECTION_FAILURE');
    expect(errorOf()).toEqual(['ConnectionError', 'NKP-ORB6']);
    device.fault(HEALTHY);
    phone.unlink('ORB6');
    await wait(1000);
    phone.link('ORB6');
    expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  });
});

describe('long work on the device', () => {
  test('a paused connection outlives the loss of its links', async () => {
    await synchronise('LUN6');
    const heard: string[] = [];
    const subscriptions = [
      ConnectionManagerFunc.setOnConnected(() => heard.push('connected')),
      ConnectionManagerFunc.setOnDisconnected(() => heard.push('disconnected')),
    ];
    ConnectionManagerFunc.pause();
    const gone = ConnectionManagerFunc.waitForDisconnection(10_000);
    phone.unlink('LUN6');
    await wait(1000);
    await gone;
    const back = ConnectionManagerFunc.waitForA2dpConnection(10_000);
    phone.link('LUN6');
    await wait(1000);
    await back;
    const reconnected = ConnectionManagerFunc.reconnect();
    await wait(5000);
    await reconnected;
    ConnectionManagerFunc.resume();
    await wait(1100);
    expect([status(), heard]).toEqual(['SYNCHRONIZED', []]);

    ConnectionManagerFunc.pause();
    phone.unlink('LUN6');
    await wait(1000);
    ConnectionManagerFunc.resume();
    await settleIn('NO_A2DP_CONNECTION');
    expect(heard).toEqual(['disconnected']);
    for (const unsubscribe of subscriptions) unsubscribe();
  });
});

test('a link that comes up together with Bluetooth is known after a pause', async () => {
  await synchronise('LUN7');
  ConnectionManagerFunc.pause();
  phone.setBluetooth(false);
  phone.unlink('LUN7');
  await wait(1000);
  phone.setBluetooth(true);
  phone.link('LUN7');
  await wait(1000);
  ConnectionManagerFunc.resume();
  await wait(1100);
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
});

test('a reconnection that fails half-way leaves no settings unread', async () => {
  const device = await synchronise('LUN6');
  device.change({ buds: { secondary: false } });
  ConnectionManagerFunc.pause();
  phone.facilities.faults.storage = true;
  const reconnected = ConnectionManagerFunc.reconnect().catch(({ message }: Error) => message);
  device.change({ buds: { secondary: true } });
  await wait(10_000);
  expect(await reconnected).toBe('Storage failed');
  phone.facilities.faults.storage = false;
  ConnectionManagerFunc.resume();
  await settleIn('DETECTING_MODEL_TYPE');
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  expect(BudsInfoFunc.getRefIsSecondaryConnected()).toBe(true);
});

test('a reconnection that nobody waits for any more does not cut the next link', async () => {
  const device = await synchronise('LUN7');
  device.fault({ delayMs: 300 });
  ConnectionManagerFunc.pause();
  ConnectionManagerFunc.reconnect().catch(() => {});
  await wait(2900);
  ConnectionManagerFunc.resume();
  seen.length = 0;
  await wait(60_000);
  expect(seen.filter((entry) => entry === 'CONNECTION_FAILURE')).toEqual([]);
  expect(status()).toBe('SYNCHRONIZED');
});

test('a device that cannot even be asked leaves nobody paused', async () => {
  await synchronise('LUN6');
  ConnectionManagerFunc.pause();
  const transport = getConnectedDevice()?.transport;
  Object.assign(transport ?? {}, { isConnected: () => Promise.reject(new Error('no answer')) });
  await ConnectionManagerFunc.waitForDisconnection(10_000);
  ConnectionManagerFunc.resume();
  await settleIn('DETECTING_MODEL_TYPE');
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
});

test('a device that drops whoever asks it is not asked for ever', async () => {
  const device = phone.device('LUN6');
  const unsubscribe = ConnectionStatusFunc.setOnStatusChanged(() => device.fault({ dropLink: 1 }));
  phone.link('LUN6');
  expect(await settleIn('CONNECTION_FAILURE')).toBe('CONNECTION_FAILURE');
  expect(seen.filter((entry) => entry === 'DISCONNECTED')).toHaveLength(1);
  unsubscribe();
});

test('below Android 12, the scan waits for the location', async () => {
  const { osVersion } = phone.port;
  Object.assign(phone.port, { osVersion: 30 });
  phone.setLocation(false);
  phone.link('DAR6');
  expect(await settleIn('GPS_OFF')).toBe('GPS_OFF');
  phone.setLocation(true);
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
  Object.assign(phone.port, { osVersion });
});

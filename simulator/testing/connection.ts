/** The app's connection to a device, for tests of what builds on it. */
import { getDefaultStore } from 'jotai';
import { ConnectionManagerFunc } from '../../src/Logics/ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusState';
import {
  DiscoveredNkDeviceFunc,
  DiscoveredNkDeviceState,
} from '../../src/Logics/ConnectionManager/DiscoveredNkDeviceState';
import { KnownDevices } from '../../src/Logics/ConnectionManager/KnownDevices';
import { provideConnectionManager } from '../../src/Logics/ConnectionManager/provideConnectionManager';
import type { DeviceRecord, Patch } from '../devices/DeviceRecord';
import { modelCode } from '../devices/newRecord';
import type { DeviceFaults, SimulatedDevice } from '../devices/SimulatedDevice';
import { done } from './operations';
import { phone, throwCallError, wait } from './phone';

export const allowBluetooth = () =>
  phone.set({
    permissions: {
      'android.permission.BLUETOOTH_CONNECT': 'granted',
      'android.permission.ACCESS_COARSE_LOCATION': 'granted',
      'ios.permission.BLUETOOTH': 'granted',
    },
  });

let started: Promise<void> | undefined;

/** Once per test file, as once per run of the app. */
export async function startConnection(): Promise<void> {
  if (!started) {
    provideConnectionManager();
    started = ConnectionManagerFunc.start();
  }
  await done(started);
}

/** Waits until the app rests in a status, at most so long; gives the status that it is in then. */
export async function settleIn(
  wanted: ConnectionStatus,
  limitMs = 60_000,
): Promise<ConnectionStatus> {
  for (let ms = 0; ms < limitMs && ConnectionStatusFunc.getRefStatus() !== wanted; ms += 100) {
    await wait(100);
    throwCallError();
  }
  return ConnectionStatusFunc.getRefStatus();
}

/** Ends all trouble that was asked for. */
export const HEALTHY: DeviceFaults = {
  silent: undefined,
  refuse: undefined,
  refuseConnect: undefined,
  dropsConnect: undefined,
  appConnections: undefined,
  delayMs: undefined,
  lateResultsMs: undefined,
  dropLink: undefined,
  update: undefined,
  updateAt: undefined,
  abortFails: undefined,
  wakesSlowly: undefined,
  missOnce: undefined,
  ignoreRoleSwitch: undefined,
};

/** Links the phone with a device and lets the app read all its settings. */
export async function synchronise(code: string): Promise<SimulatedDevice> {
  allowBluetooth();
  await startConnection();
  phone.link(code);
  expect(await settleIn(ConnectionStatus.SYNCHRONIZED)).toBe(ConnectionStatus.SYNCHRONIZED);
  return phone.device(code);
}

/**
 * Connects a healthy device in place of the present one. What `patch` leaves out of its record stays as
 * earlier tests of the file left it.
 */
export async function replaceDevice(
  code: string,
  patch: Patch<DeviceRecord>,
): Promise<SimulatedDevice> {
  if (phone.state.links.length > 0) {
    for (const linked of phone.state.links) phone.unlink(linked);
    await settleIn(ConnectionStatus.NO_A2DP_CONNECTION);
  }
  phone.device(code).fault(HEALTHY);
  phone.device(code).change(patch);
  return synchronise(code);
}

/** Calls, alerts and analytics events count from here on. */
export function countAnew(): void {
  const { shown } = phone.facilities;
  phone.calls.length = 0;
  shown.alerts = [];
  Object.assign(shown.analytics, { enabled: true, events: [] });
}

/** Both of these, with time between them for what the synchronisation does not wait for. */
export async function connectAnew(
  code: string,
  patch: Patch<DeviceRecord> = {},
): Promise<SimulatedDevice> {
  const device = await replaceDevice(code, patch);
  await wait(500);
  countAnew();
  return device;
}

/** On an iPhone the user tells which device plays, when that is not clear, after looking for a moment. */
export function pickLinkedDevice(lookMs = () => 0): () => void {
  const linked = () =>
    DiscoveredNkDeviceFunc.getRef().find(({ modelInfo }) =>
      phone.isLinked(modelCode(modelInfo.modelName)),
    );
  return getDefaultStore().sub(DiscoveredNkDeviceState, () => {
    if (!linked()) return;
    phone.later(() => {
      const device = linked();
      if (device) ConnectionManagerFunc.selectConnectingDevice(device.deviceId);
    }, lookMs());
  });
}

/** Each way to lose a device, and everything back as it was three seconds later. */
export const losses = (device: SimulatedDevice): (() => Promise<void>)[] =>
  [
    () => phone.setBluetooth(false),
    () => phone.unlink(device.code),
    () => device.fault({ dropLink: 0 }),
  ].map((lose) => async () => {
    lose();
    await wait(3000);
    phone.setBluetooth(true);
    phone.link(device.code);
  });

/** Leaves the phone without devices, and the app without memory of any. */
export async function putDevicesAway(): Promise<void> {
  phone.setBluetooth(true);
  for (const code of phone.state.links) phone.unlink(code);
  await wait(30_000);
  expect(ConnectionStatusFunc.getRefStatus()).toBe(ConnectionStatus.NO_A2DP_CONNECTION);
  for (const { deviceId } of KnownDevices.getAll()) {
    await done(KnownDevices.remove(deviceId), 1);
  }
}

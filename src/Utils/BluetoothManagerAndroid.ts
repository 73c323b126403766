import type {
  BluetoothDeviceInfo,
  BluetoothManagerModule,
  BluetoothManagerModuleEvents,
} from '../Native/modules/BluetoothManagerModule';
import { nativeEvents, nativeModule } from '../Native/phone';
import type { Subscription } from '../Native/Subscription';
import { askFollowed } from './askFollowed';

export type { BluetoothDeviceInfo };

export enum DeviceType {
  UNKNOWN = 0,
  CLASSIC = 1,
  LE = 2,
  DUAL = 3,
}

/** Android has every operation, and tells devices where iOS tells audio routes. */
type AndroidModule = Required<Omit<BluetoothManagerModule, 'getA2dpConnectedDevices'>> & {
  getA2dpConnectedDevices(): Promise<BluetoothDeviceInfo[]>;
};

const manager = () => nativeModule('BluetoothManagerModule') as AndroidModule;

const listenerSetter =
  <E extends keyof BluetoothManagerModuleEvents>(event: E) =>
  (listener: (payload: BluetoothManagerModuleEvents[E]) => void): Subscription =>
    nativeEvents('BluetoothManagerModule').addListener(event, listener);

const onStatusChange = listenerSetter('BluetoothManagerStatusChanged');
const onA2dpConnected = listenerSetter('BluetoothManagerA2dpConnected');
const onA2dpDisconnected = listenerSetter('BluetoothManagerA2dpDisconnected');
const onLeaConnected = listenerSetter('BluetoothManagerLeaConnected');
const onLeaDisconnected = listenerSetter('BluetoothManagerLeaDisconnected');

/** Bluetooth of an Android phone: its adapter, its audio links and its LE Audio links. */
export const BluetoothManagerAndroid = {
  isOn: () => askFollowed(() => manager().isOn(), onStatusChange),
  /** Asks the system, which may ask the user. */
  turnOn: () => manager().turnOn(),
  openBluetoothSettings: () => manager().openBluetoothSettings(),

  getA2dpConnectedDevices: () =>
    askFollowed(() => manager().getA2dpConnectedDevices(), onA2dpConnected, onA2dpDisconnected),
  getLeaConnectedDevices: () =>
    askFollowed(() => manager().getLeaConnectedDevices(), onLeaConnected, onLeaDisconnected),
  /** The other earbud of the same LE Audio group; fails when there is none. */
  getLeaSameCigAddress: async (address: string) => manager().getLeaSameCigAddress(address),
  /** May never call back: guard it with a time-out. */
  getCompleteNameFromGatt: (address: string, done: (name: string | null) => void) =>
    manager().getCompleteNameFromGatt(address, done),

  /** The payload says nothing reliable: ask `isOn` again. */
  setOnStatusChange: onStatusChange,
  setOnA2dpConnected: onA2dpConnected,
  setOnA2dpDisconnected: onA2dpDisconnected,
  setOnLeaConnected: onLeaConnected,
  setOnLeaDisconnected: onLeaDisconnected,
};

import { NativeModules, Platform } from 'react-native';
import type { NativeModules as Modules } from '../../modules';

interface Delivery {
  /** Without it, on both systems. */
  os?: 'android' | 'ios';
  /** Without it some product cannot be connected or updated. */
  isNeeded?: true;
}

const isNeeded = true;

/**
 * What no library does: the maker delivers it for the native projects, and the README says what the app
 * lacks without it.
 */
export const makersModules: { [N in keyof Modules]?: Delivery } = {
  GaiaV2Module: { isNeeded },
  GaiaV3Module: { isNeeded },
  RtkModule: { isNeeded },
  RtkEqModule: { isNeeded },
  AirohaModule: { isNeeded },
  AirohaEqModule: { isNeeded },
  GaiaV3DfuModule: { isNeeded },
  // It also tells the firmware version of some models, and is let go at each end of a connection.
  RtkDfuModule: { isNeeded },
  AirohaDfuModule: { isNeeded },
  BluetoothManagerModule: { isNeeded },
  NkDeviceLeScanner: { isNeeded },
  GattOverEdrModule: { isNeeded, os: 'ios' },
  BackgroundBleConnection: { isNeeded, os: 'ios' },
  BleRssi: { os: 'android' },
  BleConnectionManagerModule: { os: 'ios' },
  MainForegroundService: { os: 'android' },
  CompanionDeviceManagerModule: { os: 'android' },
  WillTerminateNotificationModule: { os: 'ios' },
  RecordingModule: { os: 'android' },
  Rudi360raModule: { os: 'android' },
  BackgroundTimerModule: { os: 'android' },
};

/** A development build without them takes simulated devices. */
export const hasMakersModules = (): boolean => !!NativeModules.GaiaV3Module;

export const missingModules = (): string[] =>
  Object.entries(makersModules)
    .filter(([name, { isNeeded, os = Platform.OS }]) => {
      return isNeeded && os === Platform.OS && !NativeModules[name];
    })
    .map(([name]) => name);

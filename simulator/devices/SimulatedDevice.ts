import type {
  AudioRoute,
  BluetoothDeviceInfo,
} from '../../src/Native/modules/BluetoothManagerModule';
import type { FoundDevice } from '../../src/Native/modules/NkDeviceLeScanner';
import type { DeviceRecord, Patch } from './DeviceRecord';

/**
 * 'refuses' and 'silent' meet the start of a transfer; 'stalls', 'fails' and, once, 'losesLink' its
 * middle; a device that 'hangs' never restarts, and one that 'keepsOld' comes back as it was.
 */
export type UpdateTrouble =
  'refuses' | 'silent' | 'stalls' | 'fails' | 'losesLink' | 'hangs' | 'keepsOld';

/** Trouble on request; a key that is left out stays as it is, undefined clears it. */
export interface DeviceFaults {
  /**
   * true: answers nothing. Or only to the named requests: '112/21' (feature and command), 'v29' and
   * '0x0304' (GAIA v2, vendor and standard), 'race/3285' or a method such as 'getVolumeStep'. An
   * unanswered request changes nothing either.
   */
  silent?: boolean | string[];
  /** All requests, or the named ones, get the protocol's error reply. */
  refuse?: boolean | string[];
  /** `connect` answers false. */
  refuseConnect?: boolean;
  /** Drops the next command link before it is open, as after a restart. */
  dropsConnect?: boolean;
  /** Answers later than usual by this time. */
  delayMs?: number;
  /** The result of a native method reaches the app up to this much later than an event of that moment. */
  lateResultsMs?: number;
  /** At the edge of its range: for so long from now nothing gets through, and then all of it. */
  stallsMs?: number;
  /** Drops the command link when this many further requests have come; the last stays unanswered. */
  dropLink?: number;
  /** How many apps are connected to the device. */
  appConnections?: number;
  update?: UpdateTrouble;
  /** Where the middle of a transfer is: 1, 99 or a multiple of 5; 50 without it. */
  updateAt?: number;
  /** Update modules report an abort that the app asked for as an error. */
  abortFails?: boolean;
  /** Once it has restarted after an update, it drops the first link and misses the first question. */
  wakesSlowly?: boolean;
  /** Each of the named requests goes unanswered once. */
  missOnce?: string[];
  /** Accepts the request to swap the buds' roles, and leaves them as they are. */
  ignoreRoleSwitch?: boolean;
}

/** Whether `silent` or `refuse` holds for the request of this name. */
export const meets = (fault: DeviceFaults['silent' | 'refuse'], name: string): boolean =>
  Array.isArray(fault) ? fault.includes(name) : (fault ?? false);

/** What the simulated phone knows of a device near it; the fronts of the protocols know the rest. */
export interface SimulatedDevice {
  /** Model code, such as "LUN6". */
  readonly code: string;
  /** The device record: plain data, readable at any time. */
  readonly state: DeviceRecord;
  /** As if done at the device itself: the protocol's notifications follow. */
  change(patch: Patch<DeviceRecord>): void;
  readonly faults: DeviceFaults;
  fault(faults: DeviceFaults): void;
  /** Until then nothing gets through, in either direction. */
  readonly stalledUntil: number;
  hasConnectionId(id: string): boolean;
  /** As the phone's Bluetooth lists it on Android, and as an audio route on iOS. */
  bluetoothInfo(): BluetoothDeviceInfo;
  audioRoute(): AudioRoute;
  /** What it advertises over BLE; null while it advertises nothing. */
  advertisement(): FoundDevice | null;
  /** iOS: the id of its link by GATT over classic Bluetooth; null for devices without one. */
  gattOverEdrId(): string | null;
  /** The phone's audio link came up or went away; without it the command link drops too. */
  onAudioLink(linked: boolean): void;
}

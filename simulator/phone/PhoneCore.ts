import type { NativeEventsOf } from '../../src/Native/modules';
import type { Phone } from '../../src/Native/phone';
import type { Subscription } from '../../src/Native/Subscription';
import type { Clock } from '../clock';
import type { SimulatedDevice } from '../devices/SimulatedDevice';
import type { FacilityFaults } from './faults';
import type { PhoneState } from './PhoneState';
import type { TextStore } from './storage';

export interface NativeCall {
  module: string;
  method: string;
  args: unknown[];
}

/** For the hand that holds the phone, and for other simulated parts: at once, and without rules. */
export interface StoredFiles {
  has(uri: string): boolean;
  /** A file of an earlier run is there once the app has used the file system. */
  get(uri: string): Uint8Array | undefined;
  add(uri: string, content?: string | Uint8Array): void;
  delete(uri: string): void;
  /** Without the folders. */
  uris(): string[];
}

/** What the parts that make up the simulated phone may ask of it. */
export interface PhoneCore {
  readonly os: PhoneState['os'];
  readonly state: PhoneState;
  readonly clock: Clock;
  readonly storage: TextStore;
  readonly calls: NativeCall[];
  /** These two are there once all parts are made: no part uses them while it is being made. */
  readonly port: Phone;
  readonly facilities: { readonly faults: FacilityFaults; readonly files: StoredFiles };
  later(action: () => void, ms?: number): void;
  answer<T>(value: () => T): Promise<T>;
  work<T>(end: () => T | Promise<T>, ms: number): Promise<T>;
  emit<N extends keyof NativeEventsOf, E extends keyof NativeEventsOf[N] & string>(
    module: N,
    event: E,
    payload: NativeEventsOf[N][E],
  ): void;
  linkedDevices(): SimulatedDevice[];
  isLinked(code: string): boolean;
  foreground(): void;
  set(patch: Partial<PhoneState>): void;
  changed(): void;
  onChange(listener: () => void): Subscription;
}

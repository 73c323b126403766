import type { LocalNotification } from '../../src/Native/facilities/Notifications';
import type { NativeEventsOf, NativeModules } from '../../src/Native/modules';
import type { Phone } from '../../src/Native/phone';
import type { Subscription } from '../../src/Native/Subscription';
import type { Clock } from '../clock';
import type { SimulatedDevice } from '../devices/SimulatedDevice';
import { seededRandom } from '../random';
import { mayUseBluetooth } from './bluetoothRight';
import { createFacilities, type Facilities } from './facilities';
import type { Disk } from './fileSystem';
import { listeners } from './listeners';
import type { NativeCall, PhoneCore } from './PhoneCore';
import {
  ANDROID_TOP_VOLUME,
  initialPhoneState,
  type PermissionAnswer,
  type PhoneState,
} from './PhoneState';
import { memoryStorage, type TextStore } from './storage';

/** How fast phone and devices are, and how devices report, as long as nobody asks for trouble. */
export interface Pace {
  /** Until the command link is open. */
  connectMs: number;
  /** From a request to its reply. */
  replyMs: number;
  /** From the app's own disconnect to the event that reports it. */
  disconnectMs: number;
  /** How late the next native answer is; never 0. */
  answerMs(): number;
  /** Devices also report what the app itself has changed: ahead of the reply, or after it. */
  echoes?: 'before' | 'after' | undefined;
  /** Reports come so much later than replies, and all in a row. */
  reportMs?: number;
  /** Those of one event come in any order, and each of them twice. */
  babbles?: boolean;
  /** Each kind of request takes up to so much time of its own, and holds no other kind up. */
  unevenMs?: number;
}

const USUAL_PACE: Pace = { connectMs: 100, replyMs: 15, disconnectMs: 50, answerMs: () => 1 };

export interface PhoneOptions {
  clock: Clock;
  seed?: number;
  state?: Partial<PhoneState>;
  /** The app's key-value storage; it outlives a restart. */
  storage?: TextStore;
  /** Where the app's files lie; without it they stay in memory. */
  disk?: Disk;
  /** Starts the app's process anew; storage and phone state stay. */
  onRestart?: () => void;
  /** Ends the app's process; the phone that follows gets these notices as `killed`. */
  onKill?: (notices: LocalNotification[]) => void;
  /** The app does not run, and has left these notices. */
  killed?: LocalNotification[];
  pace?: Partial<Pace>;
}

/** The type of a device that the phone reaches over LE Audio alone. */
const LE_ONLY = 2;

/** An address of the web turns the sign in "LUN3+" into a blank: that device is "LUN3plus", too. */
const codeOf = (name: string) => name.replace('plus', '+');

/** Makes one native module of this phone; the same object serves for the whole process. */
export type ModuleFactory = (phone: SimulatedPhone) => object | undefined;

/**
 * The simulated phone. `port` is what the app gets to see; everything else is for the hand that holds
 * the phone: a test, the control panel, or somebody at the browser's console.
 */
export class SimulatedPhone implements PhoneCore {
  readonly state: PhoneState;
  readonly clock: Clock;
  random: () => number;
  readonly storage: TextStore;
  readonly pace: Pace;
  /** Every native call so far. */
  readonly calls: NativeCall[] = [];
  /** What native calls threw, which a phone's never do: a request that the simulation cannot answer. */
  readonly callErrors: unknown[] = [];
  readonly facilities: Facilities;
  readonly port: Phone;

  private readonly modules = new Map<string, object>();
  private readonly factories = new Map<string, ModuleFactory>();
  private lazyFactories: () => Record<string, ModuleFactory> = () => ({});
  private readonly eventListeners = new Map<string, Set<(payload: never) => void>>();
  private readonly devices = new Map<string, SimulatedDevice>();
  private readonly changes = listeners();
  /** When the last native answer arrives. */
  private answeredAt = 0;
  private makeDevice: ((phone: SimulatedPhone, code: string) => SimulatedDevice) | undefined;

  constructor(private readonly options: PhoneOptions) {
    this.state = { ...initialPhoneState(options.state?.os), ...options.state };
    this.clock = options.clock;
    this.random = seededRandom(options.seed ?? 1);
    this.storage = options.storage ?? memoryStorage();
    this.pace = { ...USUAL_PACE, ...options.pace };
    this.facilities = createFacilities(this, options.disk);
    if (options.killed) this.facilities.showKilled(options.killed);
    const { os, osVersion } = this.state;
    this.port = {
      os,
      osVersion,
      ...this.facilities.port,
      module: (name) => this.module(name),
      addListener: (module, event, listener) => this.listen(`${module}.${event}`, listener),
    };
  }

  get os() {
    return this.state.os;
  }

  // Native modules and events

  provide(factories: Partial<Record<keyof NativeModules, ModuleFactory>>): void {
    for (const [name, factory] of Object.entries(factories)) this.factories.set(name, factory);
  }

  /** For modules whose code may only load once this phone is installed. */
  provideLazily(factories: () => Record<string, ModuleFactory>): void {
    this.lazyFactories = factories;
  }

  module<N extends keyof NativeModules>(name: N): NativeModules[N] | undefined {
    if (!this.modules.has(name)) {
      const module = (this.factories.get(name) ?? this.lazyFactories()[name])?.(this);
      // Not kept as absent: the app may ask while it loads, before the devices are there.
      if (module) this.modules.set(name, this.recorded(name, module));
    }
    return this.modules.get(name) as NativeModules[N] | undefined;
  }

  /** Sends a native event, never inside the call that causes it. */
  emit<N extends keyof NativeEventsOf, E extends keyof NativeEventsOf[N] & string>(
    module: N,
    event: E,
    payload: NativeEventsOf[N][E],
    afterMs = 0,
  ): void {
    this.later(() => {
      this.facilities.wake();
      for (const listener of [...(this.eventListeners.get(`${module}.${event}`) ?? [])]) {
        listener(payload as never);
      }
    }, afterMs);
  }

  later(action: () => void, ms = 0): void {
    this.clock.setTimeout(action, ms);
  }

  /**
   * A native answer. It holds what was true at the call, and whatever it does is done by then; it
   * arrives later, and never before the answer to an earlier call.
   */
  answer<T>(value: () => T): Promise<T> {
    const now = this.clock.now();
    this.answeredAt = Math.max(this.answeredAt, now + this.pace.answerMs());
    const outcome = new Promise<T>((resolve) => resolve(value()));
    // A failure waits for its time too, and nobody can have caught it before.
    outcome.catch(() => {});
    return this.work(() => outcome, this.answeredAt - now);
  }

  /** Work that keeps the phone busy for a while. How it ends depends on how things are by then. */
  work<T>(end: () => T | Promise<T>, ms: number): Promise<T> {
    return new Promise((resolve, reject) => {
      this.later(() => {
        try {
          resolve(end());
        } catch (error) {
          reject(error);
        }
      }, ms);
    });
  }

  private listen(key: string, listener: (payload: never) => void): Subscription {
    const set = this.eventListeners.get(key) ?? new Set();
    this.eventListeners.set(key, set);
    set.add(listener);
    return { remove: () => void set.delete(listener) };
  }

  /** How many listeners the app holds, for leak checks. */
  listenerCount(): number {
    return [...this.eventListeners.values()].reduce(
      (sum, set) => sum + set.size,
      this.facilities.listenerCount(),
    );
  }

  private recorded(name: string, module: object): object {
    return new Proxy(module, {
      get: (target, method) => {
        const member: unknown = Reflect.get(target, method);
        if (typeof member !== 'function' || typeof method !== 'string') return member;
        return (...args: unknown[]) => {
          this.calls.push({ module: name, method, args });
          try {
            const result: unknown = member.apply(target, args);
            if (result instanceof Promise) result.then(this.facilities.wake, () => {});
            return result;
          } catch (error) {
            this.callErrors.push(error);
            throw error;
          }
        };
      },
    });
  }

  // Devices

  /** Installed after the app's own modules can load, since devices read the model catalogue. */
  provideDevices(make: (phone: SimulatedPhone, code: string) => SimulatedDevice): void {
    this.makeDevice = make;
  }

  /** A simulated device by model code; made on first use. */
  device(name: string): SimulatedDevice {
    const code = codeOf(name);
    const known = this.devices.get(code);
    if (known) return known;
    if (!this.makeDevice) throw new Error('No simulated devices installed');
    const device = this.makeDevice(this, code);
    this.devices.set(code, device);
    return device;
  }

  /** Devices near the phone, whether linked or not. */
  devicesNear(): SimulatedDevice[] {
    for (const code of this.state.links) this.device(code);
    return [...this.devices.values()];
  }

  linkedDevices(): SimulatedDevice[] {
    return this.state.bluetooth ? this.state.links.map((code) => this.device(code)) : [];
  }

  isLinked(code: string): boolean {
    return this.state.bluetooth && this.state.links.includes(code);
  }

  /** The phone's audio link to a device. */
  link(name: string): void {
    const code = codeOf(name);
    if (this.state.links.includes(code)) return;
    const device = this.device(code);
    this.set({ links: [...this.state.links, code] });
    if (this.state.bluetooth) this.announce(device, true);
  }

  unlink(name: string): void {
    const code = codeOf(name);
    if (!this.state.links.includes(code)) return;
    this.set({ links: this.state.links.filter((link) => link !== code) });
    if (this.state.bluetooth) this.announce(this.device(code), false);
  }

  /** The lists have changed already when the event arrives. */
  private announce(device: SimulatedDevice, linked: boolean): void {
    device.onAudioLink(linked);
    const info = device.bluetoothInfo();
    const link = info.type === LE_ONLY ? 'Lea' : 'A2dp';
    const event = `BluetoothManager${link}${linked ? 'Connected' : 'Disconnected'}` as const;
    if (mayUseBluetooth(this)) this.emit('BluetoothManagerModule', event, info);
    if (linked && this.state.companions[info.address]) this.startAppFor(info.address);
  }

  /** Android tells the app of a device that it observes, whether the app runs or not. */
  private startAppFor(bdAddress: string): void {
    const { headlessTasks } = this.facilities;
    this.later(() => void headlessTasks.get('ConnectionHeadlessTask')?.({ bdAddress }));
  }

  // The hand that holds the phone

  /** Switching off ends the links first; switching on brings them back a moment later. */
  setBluetooth(on: boolean): void {
    if (this.state.bluetooth === on) return;
    const linked = this.state.links.map((code) => this.device(code));
    this.set({ bluetooth: on });
    if (!on) {
      for (const device of linked) this.announce(device, false);
      for (const device of this.devicesNear())
        if (!linked.includes(device)) device.onAudioLink(false);
    }
    this.emit('BluetoothManagerModule', 'BluetoothManagerStatusChanged', undefined);
    if (!on) return;
    // The devices are there before the phone tells of them.
    for (const device of linked) device.onAudioLink(true);
    this.later(() => {
      for (const device of linked) if (this.isLinked(device.code)) this.announce(device, true);
    }, 800);
  }

  setLocation(on: boolean): void {
    this.set({ location: on });
    this.emit('CommonModule', 'locationStatusChanged', undefined);
  }

  setNetwork(on: boolean): void {
    this.set({ network: on });
    this.later(() => this.facilities.internet.changes.call(on));
  }

  /** How the system's permission dialogs are answered. 'allow' also lifts what was refused before. */
  setPermissions(answer: PermissionAnswer): void {
    const decided = Object.entries(this.state.permissions);
    this.set({
      permissionAnswer: answer,
      permissions: Object.fromEntries(
        decided.map(([name, status]) => [name, answer === 'allow' ? 'granted' : status]),
      ),
    });
  }

  setMediaVolume(volume: number): void {
    const isIOS = this.os === 'ios';
    const mediaVolume = Math.max(0, Math.min(isIOS ? 1 : ANDROID_TOP_VOLUME, volume));
    this.set({ mediaVolume });
    if (isIOS) this.emit('MusicController', 'EventVolume', undefined);
    else this.emit('MusicController', 'musicVolumeChanged', { value: mediaVolume });
  }

  /** 1 for the upper key, -1 for the lower one. */
  pressVolumeKey(direction: 1 | -1): void {
    this.setMediaVolume(this.state.mediaVolume + direction / (this.os === 'ios' ? 16 : 1));
  }

  setDark(dark: boolean): void {
    this.set({ dark });
    this.facilities.appearanceChanged();
  }

  /** Language tags such as "de-DE", most wanted first. */
  setLanguages(...languages: string[]): void {
    this.set({ languages });
  }

  background(): void {
    this.facilities.setAppState('background');
  }

  /** Opens the app, or brings it back to the front. */
  foreground(): void {
    this.facilities.shown.appOpen = true;
    this.facilities.setAppState('active');
  }

  /** Android's back key; an app that leaves it unanswered goes to the background. */
  back(): void {
    this.facilities.pressBack();
  }

  /** Ends the app's process and starts it again; storage and phone stay as they are. */
  restart(): void {
    this.options.onRestart?.();
  }

  /** Ends the app's process and opens no screen. */
  kill(): void {
    const { notifications, willTerminateMessage: body } = this.facilities.shown;
    const tells = body !== undefined && this.state.permissions.notifications === 'granted';
    this.options.onKill?.([
      ...notifications.values(),
      ...(tells ? [{ id: 'willTerminate', body }] : []),
    ]);
  }

  // Change notices, for whoever draws the phone

  set(patch: Partial<PhoneState>): void {
    Object.assign(this.state, patch);
    this.changed();
  }

  changed(): void {
    this.changes.call();
  }

  onChange(listener: () => void): Subscription {
    return this.changes.add(listener);
  }
}

import type { EqParameter } from '../../src/Models/EqParameter';

export interface KeyEntry {
  operation: number;
  state: number;
  function: number;
}

/** A phone or another player that is paired with the device. */
export interface SourceRecord {
  address: string;
  name: string;
  /** Connected profiles: A2DP 1, HFP 2, both 3. */
  connected: number;
  active: boolean;
  profiles: number;
  /** Out of the device's reach. */
  away?: boolean;
  /** How often the device has tried in vain to connect it. */
  failures?: number;
}

/** This phone, as the devices know it. */
export const PHONE: SourceRecord = {
  address: 'A4:5E:60:12:34:56',
  name: 'My Phone',
  connected: 0,
  active: false,
  profiles: 3,
};

export interface TimerRecord {
  /** Twelve decimal digits. */
  id: string;
  label: string;
  sound: number;
  seconds: number;
  state: 'off' | 'running' | 'ringing';
  /** When a running timer rings, on the phone's clock. */
  endsAt: number;
}

export interface BankRecord extends Required<EqParameter> {
  name: string;
  /** False from a change until the device is told to keep it. */
  saved: boolean;
}

/** Runs until `running` goes off; the result counts from then on. */
export interface MeasurementRecord {
  running: boolean;
  /** It was ended by the app, and tells so in place of its result. */
  cancelled?: boolean;
  /** Success 0, failed 1, cancelled 2. */
  result: number;
}

/**
 * All that one simulated device knows, in plain data. Numbers mean what the app's vocabulary says
 * (levels count from 1); each protocol's front translates them.
 */
export interface DeviceRecord {
  /** As in the catalogue, such as "NKP-LUN6". */
  model: string;
  productId: number;
  address: string;
  leAddress: string;
  /** What iOS calls the device. */
  peripheralId: string;
  name: string;
  leName: string;
  colorId: number;
  firmware: { primary: number; secondary: number; build: number[]; voicePrompts: number };
  fastPair: { modelId: string; publicKey: number[]; privateKey: number[] };
  bootMode: number;
  /** Update files that it was offered and that were not whole, or meant for another device. */
  foreignFiles: string[];
  /** The name of the pair, while one bud is linked under a name of its own. */
  pairName: string | null;

  /** Single-bodied devices have no secondary bud. */
  buds: { primary: 'L' | 'R'; secondary: boolean };
  /** Percent. */
  battery: { primary: number; secondary: number; case: number };
  /** dBm. */
  signal: { primary: number; secondary: number };

  volume: { steps: number; level: number; balance: number };
  /** `isNew`: the mode was changed since the audio link was formed. */
  codec: { mode: number; isNew: boolean; streaming: number; twsPlus: boolean };
  lowLatency: boolean;
  ambience: {
    /** Off 0, hear-through 1, noise cancelling 2. */
    mode: number;
    preset: number;
    level: number;
    cycle: number;
    personalized: boolean;
    personalization: MeasurementRecord & { leaks: number[] };
    optimization: MeasurementRecord;
  };
  talkThrough: { on: boolean; streamingLevel: number; type: number };
  quickHearThrough: { on: boolean; mode: number; muted: boolean };
  eq: {
    on: boolean;
    bank: number;
    banks: Record<string, BankRecord>;
    parameterId: number;
    backgroundMusic: boolean;
  };
  voice: {
    /** Tones only 0, with spoken guidance 1. */
    promptType: number;
    language: number;
    assistant: number;
  };
  call: {
    active: boolean;
    codec: number;
    microphone: number;
    noiseCancelling: boolean;
    sidetone: { state: number; gain: number };
  };

  keys: {
    pattern: number;
    /** By "bud/key type". */
    assigned: Record<string, KeyEntry[]>;
    /** By "key/operation". */
    functionKeys: Record<string, number>;
    /** Bud, key type and assistant. */
    assistant: number[];
    multiClickMs: number;
    /** In units of 100 ms. */
    multiTouchInterval: number;
    locked: boolean;
    touch: { on: boolean; sensitivity: number };
    touchTest: boolean;
    touchMeasurement: boolean;
    touchRegisters: Record<string, number>;
  };
  wearing: { detection: boolean; playPause: boolean; powerOff: boolean; attach: number };
  power: { offWhenIdle: boolean; idleMinutes: number; offOnDisconnect: boolean };

  multipoint: boolean;
  sources: SourceRecord[];
  pairing: boolean;
  /** Pairs a few seconds after the device began to accept new sources; null: nobody does. */
  visitor: { address: string; name: string } | null;
  /** `linked`: the phone plays over LE Audio instead of A2DP. */
  leAudio: { on: boolean; linked: boolean; broadcast: boolean; sources: SourceRecord[] };

  timers: TimerRecord[];
  timerPreview: number | null;
  media: { playing: boolean; title: string; album: string; artist: string };
}

export type Patch<T> = T extends unknown[]
  ? T
  : T extends object
    ? { [K in keyof T]?: Patch<T[K]> }
    : T;

const isPlain = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Changes `target` in place, so that who holds the record sees the change. Lists are replaced whole. */
export function merge<T extends object>(target: T, patch: Patch<T>): T {
  const fields = target as Record<string, unknown>;
  for (const [key, value] of Object.entries(patch)) {
    const present = fields[key];
    if (isPlain(value) && isPlain(present)) merge(present, value);
    else if (value !== undefined) fields[key] = copy(value);
  }
  return target;
}

export const copy = <T>(value: T): T =>
  value === undefined ? value : (JSON.parse(JSON.stringify(value)) as T);

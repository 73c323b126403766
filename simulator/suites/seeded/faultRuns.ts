/**
 * Lets the app live through trouble: a seed draws what happens to phone and devices, and when. The app's
 * logic and the devices are the real ones of every test, on the clock that is moved by hand.
 */
import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../../src/Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../../src/Logics/ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusState';
import { DiscoveredNkDeviceFunc } from '../../../src/Logics/ConnectionManager/DiscoveredNkDeviceState';
import { KnownDevices } from '../../../src/Logics/ConnectionManager/KnownDevices';
import { DeviceLoadingFunc } from '../../../src/Logics/DeivceLoading/DeviceLoadingFunc';
import { BatteryInfoFunc } from '../../../src/Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { DeviceDisconnectedEvent } from '../../../src/Utils/Constants';
import { eventBus } from '../../../src/Utils/events';
import { copy, type DeviceRecord } from '../../devices/DeviceRecord';
import type { DeviceFaults, SimulatedDevice } from '../../devices/SimulatedDevice';
import { pick, seededRandom } from '../../random';
import {
  allowBluetooth,
  HEALTHY,
  pickLinkedDevice,
  settleIn,
  startConnection,
} from '../../testing/connection';
import { done, soon } from '../../testing/operations';
import { clock, phone, wait } from '../../testing/phone';
import { SettingsHand } from '../../testing/settings/SettingsHand';
import { wrongCells } from '../../testing/settings/wrongCells';
import { drawConditions } from '../conditions';

const CODES = ['LUN6', 'ORB6', 'LUN7', 'DAR6'];
const PHONE_WITH_LOCATION_RULE = 30;
const USUAL_PHONE = 34;

/** Of a device that is slow, but works. */
const SLOWEST_REPLY_MS = 1500;

/** A device that takes three seconds for each reply needs minutes for all its settings. */
const SETTLED_AFTER_MS = 240_000;
/** All that was begun has ended by then, native timers that cannot be cancelled included. */
const QUIET_AFTER_MS = 40_000;

const {
  BT_OFF,
  CONNECTING,
  CONNECTION_FAILURE,
  DETECTING_MODEL_TYPE,
  DETECTION_FAILURE,
  DISCONNECTED,
  GPS_OFF,
  NO_A2DP_CONNECTION,
  SYNCHRONIZED,
  SYNCHRONIZING,
} = ConnectionStatus;

export interface FaultRun {
  seed: number;
  /** What happened, with the milliseconds since the start: for whoever repeats the run. */
  story: string[];
  problems: string[];
}

const status = () => ConnectionStatusFunc.getRefStatus();

// The hand that makes the trouble

type Random = () => number;

interface World {
  random: Random;
  devices: SimulatedDevice[];
  hand: SettingsHand;
  /** A device that refused or did not answer may leave a failure that the user has to confirm. */
  blamesDevice: boolean;
}

/** More often a blink than a while: what comes back before the app has noticed is the hardest. */
const moment = (random: Random, mostMs: number): number => Math.floor(random() ** 3 * mostMs);

const toggleLink = (code: string) =>
  phone.state.links.includes(code) ? phone.unlink(code) : phone.link(code);

const troubles: readonly (() => DeviceFaults)[] = [
  () => ({ silent: true }),
  () => ({ refuseConnect: true }),
  () => ({ appConnections: 2 }),
  () => ({ delayMs: 3000 }),
  () => ({ stallsMs: 20_000 }),
  () => ({ dropLink: 3 }),
  () => ({ dropLink: 0 }),
];

const cuts: Record<string, (code: string, ms: number) => void> = {
  'Bluetooth goes off': (_code, ms) => {
    phone.setBluetooth(false);
    phone.later(() => phone.setBluetooth(true), ms);
  },
  'link drops': (code, ms) => {
    phone.unlink(code);
    phone.later(() => phone.link(code), ms);
  },
  'command link drops': (code) => phone.device(code).fault({ dropLink: 0 }),
  'app goes away': () => phone.background(),
};

const isBehind = (record: NkDevice | null) => (device: SimulatedDevice) => {
  const { address } = device.bluetoothInfo();
  const id = phone.os === 'ios' ? device.state.peripheralId : address;
  return id === record?.connectionId;
};
const isConnected = (device: SimulatedDevice) => isBehind(getConnectedDevice())(device);

async function restartDevice(code: string, ms: number): Promise<void> {
  ConnectionManagerFunc.pause();
  phone.unlink(code);
  phone.later(() => phone.link(code), ms);
  try {
    await ConnectionManagerFunc.waitForDisconnection(5000);
    await ConnectionManagerFunc.waitForA2dpConnection(10_000);
    await ConnectionManagerFunc.reconnect({ connectTimeout: 10_000 });
  } finally {
    ConnectionManagerFunc.resume();
  }
}

/** What a device or the storage may be blamed for. */
const AT_FAULT = ['device', 'device recovers', 'storage'];

const events: Record<string, (world: World) => string | undefined> = {
  link: ({ random, devices }) => {
    const { code } = pick(random, devices);
    toggleLink(code);
    return code;
  },
  'link again': ({ random, devices }) => {
    const { code } = pick(random, devices);
    toggleLink(code);
    const ms = moment(random, 3000);
    phone.later(() => toggleLink(code), ms);
    return `${code} for ${ms} ms`;
  },
  bluetooth: () => {
    phone.setBluetooth(!phone.state.bluetooth);
    return `${phone.state.bluetooth}`;
  },
  'bluetooth again': ({ random }) => {
    phone.setBluetooth(!phone.state.bluetooth);
    const ms = moment(random, 5000);
    phone.later(() => phone.setBluetooth(!phone.state.bluetooth), ms);
    return `for ${ms} ms`;
  },
  location: () => {
    phone.setLocation(!phone.state.location);
    return `${phone.state.location}`;
  },
  device: (world) => {
    const device = pick(world.random, world.devices);
    const fault = pick(world.random, troubles)();
    world.blamesDevice = true;
    device.fault(fault);
    return `${device.code} ${JSON.stringify(fault)}`;
  },
  'device recovers': ({ random, devices }) => {
    const device = pick(random, devices);
    device.fault(HEALTHY);
    return device.code;
  },
  storage: (world) => {
    const { faults } = phone.facilities;
    const fault = pick(world.random, ['storage', 'fullStorage'] as const);
    faults[fault] = !faults[fault];
    world.blamesDevice = true;
    return `${fault} ${faults[fault]}`;
  },
  app: () => {
    if (phone.port.app.state === 'active') phone.background();
    else phone.foreground();
    return phone.port.app.state;
  },
  battery: ({ random, devices }) => {
    const device = pick(random, devices);
    const [primary, secondary] = [1 + Math.floor(random() * 99), 1 + Math.floor(random() * 99)];
    device.change({ battery: { primary, secondary } });
    return `${device.code} ${primary}/${secondary}`;
  },
  'other bud': ({ random, devices }) => {
    const device = pick(random, devices);
    device.change({ buds: { secondary: !device.state.buds.secondary } });
    return `${device.code} ${device.state.buds.secondary}`;
  },
  'change at the app': ({ hand }) => hand.changeAtApp(),
  'change at the device': ({ random, devices, hand }) => {
    const device = pick(random, devices);
    return `${device.code} ${hand.changeAtDevice(device, isConnected(device))}`;
  },
  'other source': ({ random, devices, hand }) => hand.toggleSource(pick(random, devices)),
  'change is cut off': ({ random, devices, hand }) => {
    const cut = pick(random, Object.keys(cuts));
    const { code } = pick(random, devices);
    const change = hand.changeAtApp();
    const ms = moment(random, 5000);
    phone.later(() => cuts[cut]?.(code, ms), Math.floor(random() * SLOWEST_REPLY_MS));
    return `${change}; ${code}, ${cut} for ${ms} ms`;
  },
  pause: ({ random }) => {
    const ms = Math.floor(random() * 8000);
    ConnectionManagerFunc.pause();
    phone.later(() => ConnectionManagerFunc.resume(), ms);
    return `for ${ms} ms`;
  },
  // As a firmware update and some settings do.
  'device restarts': ({ random }) => {
    const code = phone.linkedDevices().find(isConnected)?.code;
    if (!code || status() !== SYNCHRONIZED) return 'not now';
    restartDevice(code, Math.floor(random() * 6000)).catch(() => {});
    return code;
  },
  'tap on retry': () => {
    if (status() === CONNECTION_FAILURE) ConnectionManagerFunc.retryToConnect();
    else ConnectionManagerFunc.retryToDetect();
    return undefined;
  },
};

/** Mostly in quick succession, so that things overlap; now and then all comes to rest first. */
function pause(random: Random): number {
  const kind = random();
  if (kind < 0.5) return Math.floor(random() * 400);
  if (kind < 0.9) return Math.floor(random() * 4000);
  return Math.floor(random() * 30_000);
}

/**
 * The app does not see an audio link that was gone for a moment, an iPhone for up to three seconds. What
 * it meets then can only look like the device's fault: a command link that drops twice in one search, or
 * refused connections.
 */
function noteUnseenLosses(world: World): () => void {
  let losses = 0;
  const onLoss = () => {
    if (status() === SYNCHRONIZING || status() === DETECTING_MODEL_TYPE) losses += 1;
    if (losses > 1) world.blamesDevice = true;
  };
  let connecting: NkDevice | null = null;
  const onChange = () => {
    const isAway = phone.os === 'ios' && !phone.linkedDevices().some(isBehind(connecting));
    if (isAway && status() === CONNECTING) world.blamesDevice = true;
  };
  eventBus.on(DeviceDisconnectedEvent, onLoss);
  const unsubscribe = ConnectionStatusFunc.setOnStatusChanged((current, previous) => {
    // The first loss may have come just before the status shows it.
    const isCutOff =
      (previous === SYNCHRONIZING && current === CONNECTING) ||
      (previous === DETECTING_MODEL_TYPE && current === DISCONNECTED);
    if (isCutOff) losses = Math.max(losses, 1);
  });
  const stopFollowing = ConnectionManagerFunc.setOnConnecting((device) => {
    connecting = device;
    onChange();
  });
  const subscription = phone.onChange(onChange);
  return () => {
    eventBus.off(DeviceDisconnectedEvent, onLoss);
    unsubscribe();
    stopFollowing();
    subscription.remove();
  };
}

// What must hold

const scansNeedLocation = () => phone.port.osVersion === PHONE_WITH_LOCATION_RULE;

/** A speaker nearby keeps the list of found devices open, although it is not the one that plays. */
const isListOpen = () => DiscoveredNkDeviceFunc.getRef().length > 0;

/** The statuses in which the app may rest, as phone and devices are now. */
function fitting({ blamesDevice }: World): ConnectionStatus[] {
  if (!phone.state.bluetooth) return [BT_OFF];
  const mayAsk = isListOpen() ? [DETECTING_MODEL_TYPE] : [];
  if (phone.state.links.length === 0) return [NO_A2DP_CONNECTION, ...mayAsk];
  const mayFail: ConnectionStatus[] = blamesDevice ? [CONNECTION_FAILURE, DETECTION_FAILURE] : [];
  const mayWait = scansNeedLocation() && !phone.state.location ? [GPS_OFF] : [];
  return [SYNCHRONIZED, ...mayAsk, ...mayFail, ...mayWait];
}

/**
 * What the app shows against what the connected device holds. One that was silent for minutes is asked for
 * its track again only when the next song begins, and for its codec with the next change.
 */
function wrongValues({ blamesDevice }: World): string[] {
  const device = phone.linkedDevices().find(isConnected);
  if (!device) return [`connected to ${getConnectedDevice()?.connectionId}, which is not linked`];
  return Object.entries(wrongCells(device.state))
    .filter(([name]) => !(blamesDevice && ['track', 'codec'].includes(name)))
    .map(([name, shown]) => `${device.code} shows ${name} ${shown}`);
}

/** What a connection must give back when it ends. */
const held = () => ({
  listeners:
    phone.listenerCount() + [...eventBus.all.values()].reduce((sum, { length }) => sum + length, 0),
  timers: clock.pending(),
});

// The run

const fresh = new Map<string, DeviceRecord>();

export function newDevice(code: string): SimulatedDevice {
  const device = phone.device(code);
  const record = fresh.get(code) ?? copy(device.state);
  fresh.set(code, record);
  phone.state.devices[code] = copy(record);
  device.fault(HEALTHY);
  return device;
}

/** So that a seed tells the same story whatever ran before it. */
async function forget(): Promise<void> {
  for (const key of phone.storage.keys()) phone.storage.remove(key);
  await done(KnownDevices.load(), 10);
  phone.calls.length = 0;
}

function heal(devices: readonly SimulatedDevice[]): void {
  Object.assign(phone.facilities.faults, { storage: false, fullStorage: false });
  for (const device of devices) device.fault(HEALTHY);
  phone.foreground();
  phone.setLocation(true);
  phone.setBluetooth(true);
}

/** Everything that happens until the hand comes to rest. */
async function makeTrouble(world: World, tell: (text: string) => void): Promise<void> {
  const { random, devices } = world;
  const devicesBehave = random() < 0.5;
  const names = Object.keys(events).filter((name) => !devicesBehave || !AT_FAULT.includes(name));
  const count = 2 + Math.floor(random() * 10);
  phone.link(devices[0]?.code ?? '');
  // From then on the device is known and connected at once; otherwise trouble meets the search for it.
  if (random() < 0.5) await settleIn(SYNCHRONIZED);
  for (let i = 0; i < count; i += 1) {
    await wait(pause(random));
    const name = pick(random, names);
    tell(`${name}: ${events[name]?.(world) ?? ''}`);
  }
}

async function findsItsWayBack(world: World, tell: (text: string) => void): Promise<boolean> {
  tell('all is well again');
  heal(world.devices);
  await wait(2000);
  if (phone.state.links.length === 0) phone.link(world.devices[0]?.code ?? '');
  const isThere = () => status() === SYNCHRONIZED;
  await settleIn(SYNCHRONIZED, SETTLED_AFTER_MS);
  if (!isThere() && isListOpen()) {
    tell('the user searches again');
    ConnectionManagerFunc.rescanDevices();
    await settleIn(SYNCHRONIZED, SETTLED_AFTER_MS);
  }
  if (!isThere() && world.blamesDevice) {
    tell('the user takes the devices out of reach and back');
    const links = [...phone.state.links];
    for (const code of links) phone.unlink(code);
    // An iPhone looks for its audio routes every three seconds.
    await wait(4000);
    for (const code of links) phone.link(code);
    await settleIn(SYNCHRONIZED, SETTLED_AFTER_MS);
  }
  await wait(2000);
  return isThere();
}

export async function faultRun(seed: number): Promise<FaultRun> {
  allowBluetooth();
  await startConnection();
  const story: string[] = [];
  const problems: string[] = [];
  const start = clock.now();
  const tell = (text: string) => void story.push(`${clock.now() - start} ${text} [${status()}]`);
  const unsubscribe = ConnectionStatusFunc.setOnStatusChanged((now) => tell(`-> ${now}`));
  const before = held();

  const random = seededRandom(seed);
  const osVersion = random() < 0.25 ? PHONE_WITH_LOCATION_RULE : USUAL_PHONE;
  if (phone.os === 'android') Object.assign(phone.port, { osVersion });
  const look = seededRandom(seed);
  const stopPicking = pickLinkedDevice(() => Math.floor(look() * 2000));
  const codes = random() < 0.3 ? [pick(random, CODES), pick(random, CODES)] : [pick(random, CODES)];
  const { devices, told } = drawConditions(phone, seededRandom(~seed), codes, newDevice);
  tell(told);
  const world = { random, devices, hand: new SettingsHand(random), blamesDevice: false };
  const stopNoting = noteUnseenLosses(world);
  const overLeAudio = random() < 0.3 && phone.os === 'android';
  for (const device of world.devices) {
    if (device.code === 'LUN7')
      device.change({ leAudio: { on: overLeAudio, linked: overLeAudio } });
  }
  // A slow device stretches detection and synchronisation, so that more happens in the middle of them.
  const delayMs = random() < 0.7 ? Math.floor(random() * SLOWEST_REPLY_MS) : 0;
  for (const device of world.devices) device.fault({ delayMs });

  await makeTrouble(world, tell);
  await wait(SETTLED_AFTER_MS);
  const allowed = fitting(world);
  // An iPhone's app falls asleep in the middle of things; what counts then is how it comes back.
  const mayRestAnywhere = phone.os === 'ios' && phone.port.app.state === 'background';
  if (!mayRestAnywhere && !allowed.includes(status()))
    problems.push(`rests in ${status()}, not in ${allowed}`);

  if (await findsItsWayBack(world, tell)) {
    // As the home screen does when it comes to the front: not every device reports each level.
    BatteryInfoFunc.query().catch(() => {});
    await wait(5000);
    problems.push(...wrongValues(world));
  } else problems.push(`does not find its way back, but rests in ${status()}`);

  if (DeviceLoadingFunc.getIsLoading()) problems.push('is still busy with a change');

  tell('the devices go');
  for (const code of phone.state.links) phone.unlink(code);
  await wait(QUIET_AFTER_MS);
  if (status() !== NO_A2DP_CONNECTION) problems.push(`without a device in ${status()}`);
  if (getConnectedDevice()) problems.push('holds a device that has gone');
  stopNoting();
  const isAllGivenBack = () => {
    const { listeners, timers } = held();
    return listeners <= before.listeners && timers <= before.timers;
  };
  if (!(await soon(isAllGivenBack))) {
    problems.push(`left over: ${JSON.stringify(held())} after ${JSON.stringify(before)}`);
  }

  stopPicking();
  unsubscribe();
  await forget();
  return { seed, story, problems };
}

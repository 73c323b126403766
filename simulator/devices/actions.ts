/** What a device does by itself when it is told to: each takes its time, and notifications follow. */

import type { Device } from './Device';
import { PHONE, type SourceRecord } from './DeviceRecord';
import { RefusedRequest } from './RefusedRequest';

const SONGS = [
  { title: 'Harbour Lights', album: 'Slow Tide', artist: 'Ines Halloway' },
  { title: 'Papierflieger', album: 'Über den Dächern', artist: 'Trio Lindenhof' },
  {
    title: 'Concerto for Two Bicycles and a Very Patient Audience, Second Movement',
    album: 'Live at the Velodrome',
    artist: 'Aldbury Chamber Players',
  },
  { title: 'Night Bus North', album: 'Last Stop Diner', artist: 'The Copper Wires' },
];

const PLAY = 0x44;
const STOP = 0x45;
const PAUSE = 0x46;
const FORWARD = 0x4b;
const BACKWARD = 0x4c;

export function remoteControl(device: Device, operation: number): void {
  const change = {
    [PLAY]: () => ({ playing: true }),
    [STOP]: () => ({ playing: false }),
    [PAUSE]: () => ({ playing: false }),
    [FORWARD]: () => song(device, 1),
    [BACKWARD]: () => song(device, -1),
  }[operation];
  if (!change) throw new RefusedRequest(`No media key ${operation}`);
  device.phone.later(() => device.change({ media: change() }), 120);
}

function song(device: Device, step: number) {
  const now = SONGS.findIndex(({ title }) => title === device.state.media.title);
  return { ...SONGS[(now + step + SONGS.length) % SONGS.length], playing: true };
}

type Sources = 'sources' | 'leAudio';

const listOf = (device: Device, kind: Sources) =>
  kind === 'sources' ? device.state.sources : device.state.leAudio.sources;

/** The list in which this phone's link stands. */
const ownList = ({ state }: Device): Sources => (state.leAudio.linked ? 'leAudio' : 'sources');

const A2DP = 1;

const changeSources = (device: Device, kind: Sources, sources: SourceRecord[]) =>
  device.change(kind === 'sources' ? { sources } : { leAudio: { sources } });

/** Connects or disconnects profiles of a paired source (A2DP 1, HFP 2, both 3). */
export function setProfiles(
  device: Device,
  address: string,
  profiles: number,
  connect: boolean,
  kind: Sources = 'sources',
): void {
  device.phone.later(() => {
    const source = listOf(device, kind).find((candidate) => candidate.address === address);
    if (!source) return;
    const change = (patch: Partial<SourceRecord>) =>
      changeSources(
        device,
        kind,
        listOf(device, kind).map((other) => (other === source ? { ...source, ...patch } : other)),
      );
    if (connect && source.away) return change({ failures: (source.failures ?? 0) + 1 });
    const connected = connect
      ? source.connected | (profiles & source.profiles)
      : source.connected & ~profiles;
    const isOwnLink = address === PHONE.address && kind === ownList(device);
    if (isOwnLink && source.connected === 0) return device.phone.link(device.code);
    change({ connected, active: source.active && connected > 0 });
    if (isOwnLink && !(connected & A2DP)) device.phone.unlink(device.code);
  }, 700);
}

export function removeSource(device: Device, address: string, kind: Sources = 'sources'): void {
  device.phone.later(() => {
    const rest = listOf(device, kind).filter((source) => source.address !== address);
    changeSources(device, kind, rest);
    if (address === PHONE.address && kind === ownList(device)) device.phone.unlink(device.code);
  }, 200);
}

/** Without multipoint, only this phone stays. */
export function setMultipoint(device: Device, multipoint: boolean): void {
  device.write({ multipoint });
  if (multipoint) return;
  for (const { address, connected } of device.state.sources) {
    if (connected && address !== PHONE.address) setProfiles(device, address, connected, false);
  }
}

/** Whoever is near and looks for the device pairs with it after a few seconds. */
export function acceptSource(device: Device): void {
  device.write({ pairing: true });
  device.phone.later(() => {
    const { pairing, visitor, sources } = device.state;
    if (!pairing || !visitor) return;
    const others = sources.filter(({ address }) => address !== visitor.address);
    // A full list loses its oldest source that is not connected, and the device says nothing of it.
    const isFull = others.length >= device.mostSources;
    const dropped = isFull ? others.find(({ connected }) => connected === 0) : undefined;
    device.write({ sources: sources.filter((source) => source !== dropped) });
    const paired = { ...visitor, connected: 3, active: false, profiles: 3 };
    device.change({
      pairing: false,
      sources: [...others.filter((source) => source !== dropped), paired],
    });
  }, 8000);
}

/** Puts the device into ordinary pairing mode, which ends its link to this phone. */
export function awaitPhone(device: Device): void {
  device.write({ pairing: true });
  device.phone.later(() => device.phone.unlink(device.code), 300);
}

export function swapRoles(device: Device): void {
  if (device.faults.ignoreRoleSwitch) return;
  device.phone.later(() => {
    const { primary, secondary } = device.state.buds;
    if (secondary) device.change({ buds: { primary: primary === 'L' ? 'R' : 'L' } });
  }, 800);
}

export function reboot(device: Device): void {
  const { phone, code } = device;
  phone.later(() => {
    if (!phone.state.links.includes(code)) return;
    phone.unlink(code);
    device.restarted();
    // An iPhone knows no LE Audio.
    device.write({ leAudio: { linked: device.state.leAudio.on && phone.os === 'android' } });
    phone.later(() => phone.link(code), 4000);
  }, 300);
}

export function factoryReset(device: Device): void {
  device.phone.later(() => {
    device.phone.unlink(device.code);
    device.reset();
  }, 300);
}

/** The personalization lasts longer than the app's wait before it offers to cancel. */
const MEASUREMENT_MS = { optimization: 5000, personalization: 10_000 };

const latestMeasurement = new WeakMap<Device, object>();

/** Measures for a while; the result is that of the record, so that a failure can be asked for. */
export function measure(device: Device, what: keyof typeof MEASUREMENT_MS): void {
  const { call, buds } = device.state;
  if (call.active || !buds.secondary) throw new RefusedRequest('Cannot measure now');
  const run = {};
  latestMeasurement.set(device, run);
  device.write({ ambience: { [what]: { running: true, cancelled: false } } });
  device.phone.later(() => {
    const { running, result } = device.state.ambience[what];
    if (!running || latestMeasurement.get(device) !== run) return;
    const succeeded = result === 0;
    device.change({
      ambience: {
        [what]: { running: false },
        ...(what === 'personalization' && { personalized: succeeded }),
        ...(what === 'optimization' && succeeded && { preset: 129 }),
      },
    });
  }, MEASUREMENT_MS[what]);
}

export function cancelPersonalization(device: Device): void {
  if (!device.state.ambience.personalization.running) return;
  device.change({
    ambience: { personalized: false, personalization: { running: false, cancelled: true } },
  });
}

/** The phones and players that a device is paired with, as three of the chip families tell of them. */
import { acceptSource, removeSource, setProfiles } from './actions';
import { addressBytes, addressText, utf8 } from './bytes';
import type { DeviceRecord, SourceRecord } from './DeviceRecord';
import { act, type Notice, read, write } from './payloads';
import { RefusedRequest } from './RefusedRequest';

export const sourceList = (sources: SourceRecord[]) => [
  sources.length,
  ...sources.flatMap(({ address }) => addressBytes(address)),
];

export function sourceOf(sources: SourceRecord[], address: string): SourceRecord {
  const source = sources.find((candidate) => candidate.address === address);
  if (!source) throw new RefusedRequest(`${address} is not paired`);
  return source;
}

export function sourceInfo({ address, name, connected, active }: SourceRecord) {
  const nameBytes = utf8(name);
  return [...addressBytes(address), nameBytes.length, ...nameBytes, connected, Number(active)];
}

// Commands, the same for each chip family but for their numbers

export const listSources = read(({ sources }) => sourceList(sources));

export const describeSource = read(({ sources }, payload) => {
  const source = sourceOf(sources, addressText(payload));
  return [...sourceInfo(source), source.profiles];
});

export const connectSource = act((device, address) =>
  setProfiles(device, addressText(address), 3, true),
);

export const disconnectSource = act((device, address) =>
  setProfiles(device, addressText(address), 3, false),
);

export const changeProfile = act((device, payload) =>
  setProfiles(device, addressText(payload), payload[6] ?? 0, payload[7] !== 0),
);

export const forgetSource = act((device, address) => removeSource(device, addressText(address)));

export const beginPairing = act(acceptSource);
export const endPairing = write(() => ({ pairing: false }));

// Notifications

type SourcesOf = (state: DeviceRecord) => SourceRecord[];
const bySources: SourcesOf = ({ sources }) => sources;

/** The paired sources whose connection is no longer what it was, or has just failed. */
export function reconnectedSources(before: SourceRecord[], after: SourceRecord[]) {
  return after.filter(({ address, connected, failures }) => {
    const old = before.find((source) => source.address === address);
    return connected !== (old?.connected ?? 0) || failures !== old?.failures;
  });
}

/** Address, whether it is connected, and by which profiles. */
export const reconnectedNotice: Notice = (before, after) =>
  reconnectedSources(before.sources, after.sources).map(({ address, connected }) => [
    ...addressBytes(address),
    Number(connected > 0),
    connected,
  ]);

export function removedSources(before: SourceRecord[], after: SourceRecord[]) {
  return before.filter(({ address }) => !after.some((source) => source.address === address));
}

export const removedNotice =
  (of = bySources): Notice =>
  (before, after) =>
    removedSources(of(before), of(after)).map(({ address }) => addressBytes(address));

export const activeAddress = ({ sources, leAudio }: DeviceRecord) =>
  [...sources, ...leAudio.sources].find(({ active }) => active)?.address;

export const activeNotice: Notice = (before, after) => {
  const address = activeAddress(after);
  return address && address !== activeAddress(before) ? [addressBytes(address)] : [];
};

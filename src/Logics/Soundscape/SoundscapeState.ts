import { atom } from 'jotai';
import type { FwDownloadInfo } from '../AppService/ServerIfController';

export interface SoundTrack {
  /** Four characters, with which the names of its files begin. */
  id: string;
  name: string;
  description: string;
  /** Keys of its groups. */
  group: string[];
  /** Empty for a track of every model. */
  model: string[];
  /** Addresses; empty for a kind that the package lacks. */
  icon: { light: string; dark: string };
  soundDownloadInfo: FwDownloadInfo;
}

/** One tab of the list. */
export interface SoundGroup {
  key: string;
  groupName: string;
  ids: string[];
}

export const SoundTrackListState = atom<readonly SoundTrack[]>([]);
export const SoundGroupListState = atom<readonly SoundGroup[]>([]);
/** The queue; its head is being fetched. */
export const DownloadingIdsState = atom<readonly string[]>([]);
export const DownloadedIdsState = atom<readonly string[]>([]);
/** Empty for none. */
export const SelectedIdState = atom('');
export const IsPlayingSoundscapeState = atom(false);

export const SelectedTrackState = atom((get) =>
  get(SoundTrackListState).find(({ id }) => id === get(SelectedIdState)),
);

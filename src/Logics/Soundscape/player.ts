/** The phone plays the selected track itself; to the device it is music like any other. */
import { getDefaultStore } from 'jotai';
import { nativeEvents, nativeModule, phone } from '../../Native/phone';
import { logDebugError, logDebugYellowBox } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { firebasePlayEvent, firebaseStopEvent } from '../Analytics/SoundscapeEvents';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import {
  IsPlayingSoundscapeState,
  SelectedIdState,
  type SoundTrack,
  SoundTrackListState,
} from './SoundscapeState';
import { soundFilePath } from './soundFiles';

const store = getDefaultStore();
const player = () => nativeModule('AudioPlayerModule');

export const getRefIsPlaying = () => store.get(IsPlayingSoundscapeState);

function markStopped(): void {
  store.set(IsPlayingSoundscapeState, false);
  firebaseStopEvent();
}

function onPlayerChange(isPlaying: boolean): void {
  logDebugYellowBox(`AudioPlayerChangeEvent: isPlaying - ${isPlaying}`);
  if (isPlaying) store.set(IsPlayingSoundscapeState, true);
  else markStopped();
}

let isSubscribed = false;

export async function playerInitialize(): Promise<void> {
  if (isAndroid()) await player().initialize();
  if (isSubscribed) return;
  isSubscribed = true;
  nativeEvents('AudioPlayerModule').addListener('AudioPlayerChangeEvent', onPlayerChange);
}

async function select(id: string): Promise<void> {
  if (id === store.get(SelectedIdState)) return;
  store.set(SelectedIdState, id);
  await saveDeviceAppSetting('recentSelectSoundTrackId', id);
}

const isStored = (track: SoundTrack) =>
  phone().files.exists(soundFilePath(track.soundDownloadInfo));

/** Loads the track; it does not play yet. */
export async function changeSelectedTrack(track: SoundTrack): Promise<void> {
  markStopped();
  if (!(await isStored(track))) throw new Error('changeTrack target is not found');
  await player().prepare(soundFilePath(track.soundDownloadInfo));
  await select(track.id);
}

export async function clearSelection(): Promise<void> {
  if (player().isPlaying) await player().stop();
  await select('');
}

/** Each device has its own. A track that is not listed any more stays stored until the next choice. */
export async function restoreSelection(): Promise<void> {
  const id = getDeviceAppSetting('recentSelectSoundTrackId');
  const track = store.get(SoundTrackListState).find((listed) => listed.id === id);
  const canLoad = track !== undefined && (await isStored(track));
  // The user was quicker.
  if (getRefIsPlaying() || id !== getDeviceAppSetting('recentSelectSoundTrackId')) return;
  if (canLoad) await changeSelectedTrack(track);
  else store.set(SelectedIdState, track?.id ?? '');
}

export async function play(): Promise<void> {
  try {
    await player().play();
  } catch (error) {
    logDebugError(error);
    throw new Error("Can't paly soundscape.");
  }
  store.set(IsPlayingSoundscapeState, true);
  firebasePlayEvent();
}

export async function pause(): Promise<void> {
  player().pause();
  markStopped();
}

export const togglePlayAndPause = () => (getRefIsPlaying() ? pause() : play());

export const release = async (): Promise<void> => player().releasePlayer();

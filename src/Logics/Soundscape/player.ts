/** The phone plays the selected track itself; to the device it is music like any other. */
import { getDefaultStore } from 'jotai';
import { nativeEvents, nativeModule, phone } from '../../Native/phone';
import { latestRun } from '../../Utils/latestRun';
import { logDebug, logDebugError, logDebugYellowBox } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { firebasePlayEvent, firebaseStopEvent } from '../Analytics/SoundscapeEvents';
import { nativePath } from '../AppService/fileUtils';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import {
  IsPlayingSoundscapeState,
  SelectedIdState,
  SelectedTrackState,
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

/** Where the player has the track that it holds. */
let loadedPath: string | undefined;

/** What the player is told to load, by the user or when a selection is restored. */
const loads = latestRun();

const choices = latestRun();
/** The last choice, while it is under way; never fails. */
let chosen: Promise<unknown> | undefined;

/** For what takes time before it chooses a track: a later choice of the user's must stay. */
export const watchChoice = choices.watch;

export async function playerInitialize(): Promise<void> {
  if (isAndroid()) {
    // A player that is made ready anew need not hold what was only paused.
    if (!getRefIsPlaying()) loadedPath = undefined;
    await player().initialize();
  }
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

const isLoaded = (track: SoundTrack) =>
  loadedPath === nativePath(soundFilePath(track.soundDownloadInfo));

/** False when another one was loaded meanwhile; how this one ended is then of no interest. */
async function load(track: SoundTrack): Promise<boolean> {
  const isLast = loads.begin();
  const path = nativePath(soundFilePath(track.soundDownloadInfo));
  const steps = async () => {
    const canLoad = await isStored(track);
    if (!isLast()) return;
    if (!canLoad) {
      // Otherwise the former track would be heard on, which counts as stopped.
      player().pause();
      throw new Error('changeTrack target is not found');
    }
    loadedPath = undefined;
    await player().prepare(path);
    if (isLast()) loadedPath = path;
  };
  await steps().catch((error) => {
    if (isLast()) throw error;
    logDebug(`changeTrack: ${track.id} was overtaken`, error);
  });
  return isLast();
}

/** Loads the track; it does not play yet. False when the user has chosen another one meanwhile. */
export function changeSelectedTrack(track: SoundTrack): Promise<boolean> {
  const isLast = choices.begin();
  markStopped();
  const choose = async () => {
    if (await load(track)) await select(track.id);
    return isLast();
  };
  const choice = choose();
  const ended = choice
    .catch(() => {})
    .then(() => {
      if (chosen === ended) chosen = undefined;
    });
  chosen = ended;
  return choice;
}

async function unload(): Promise<void> {
  loadedPath = undefined;
  await player().stop();
}

export async function clearSelection(): Promise<void> {
  if (player().isPlaying) await unload();
  await select('');
}

/**
 * Each device has its own. A track that is not listed any more stays stored until the next choice, and one
 * that cannot be loaded stays selected, so that it can be deleted.
 */
export async function restoreSelection(): Promise<void> {
  await chosen;
  const isUntouched = loads.watch();
  const id = getDeviceAppSetting('recentSelectSoundTrackId');
  const track = store.get(SoundTrackListState).find((listed) => listed.id === id);
  const canLoad = track !== undefined && (await isStored(track));
  // The user was quicker.
  if (getRefIsPlaying() || !isUntouched()) return;
  store.set(SelectedIdState, track?.id ?? '');
  if (!canLoad && loadedPath) await unload();
  if (canLoad && !isLoaded(track)) await load(track).catch(logDebugError);
}

/** Does nothing more when the user taps "play" again, or another track, before the sound has begun. */
export async function play(): Promise<void> {
  const isLast = choices.begin();
  await chosen;
  if (!isLast()) return;
  const track = store.get(SelectedTrackState);
  // Android's player is released with its device, and the set-up that fills it again waits for the service.
  const ready = track && !isLoaded(track) ? load(track) : Promise.resolve(true);
  const isSameLoad = loads.watch();
  const begin = async () => {
    if (await ready) await player().play();
  };
  const hasBegun = await begin().then(() => true, logDebugError);
  if (!isLast()) return;
  // The selected track was loaded anew under the user's tap.
  if (!isSameLoad()) return play();
  if (!hasBegun) throw new Error("Can't paly soundscape.");
  store.set(IsPlayingSoundscapeState, true);
  firebasePlayEvent();
}

export async function pause(): Promise<void> {
  player().pause();
  markStopped();
}

export const togglePlayAndPause = () => (getRefIsPlaying() ? pause() : play());

/** For a tap on a track of the list. The selected one is no longer it while another is being chosen. */
export async function playOrPause(track: SoundTrack): Promise<void> {
  if (!chosen && track.id === store.get(SelectedIdState)) return togglePlayAndPause();
  if (await changeSelectedTrack(track)) await play();
}

export async function release(): Promise<void> {
  // What is still being loaded has nobody left to play to.
  choices.begin();
  loads.begin();
  loadedPath = undefined;
  player().releasePlayer();
}

import { getDefaultStore } from 'jotai';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid, isIOS } from '../../Utils/Platform';
import { firebaseStopEvent, soundscapeWhenTimerEnd } from '../Analytics/SoundscapeEvents';
import {
  MainForegroundServiceAndroid,
  MainForegroundServiceAndroidUtils,
} from '../BackgroundConnection/MainForegroundServiceAndroid';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import {
  BudsTimerFunc,
  type BudsTimerStateChange,
} from '../DeviceSettings/BudsTimer/BudsTimerFunc';
import { deleteData, startDownload } from './downloads';
import {
  changeSelectedTrack,
  getRefIsPlaying,
  pause,
  play,
  playerInitialize,
  playOrPause,
  release,
  restoreSelection,
  togglePlayAndPause,
  watchChoice,
} from './player';
import { IsPlayingSoundscapeState, SelectedIdState, SoundTrackListState } from './SoundscapeState';
import { SoundscapeUtils } from './SoundscapeUtils';
import { getSoundscapeData, getStoredSoundscapeData, type SoundscapeData } from './soundscapeData';
import { createSoundTrackList } from './soundTrackList';

const store = getDefaultStore();

/** Lists and selection are never rebuilt under a track that plays. */
async function show(data: SoundscapeData): Promise<void> {
  if (getRefIsPlaying()) return;
  await createSoundTrackList(data);
  await restoreSelection();
}

async function setupSoundscape(): Promise<void> {
  if (getRefIsPlaying()) return;
  await show(await getSoundscapeData());
}

/** The service may take a minute, and what lies on the phone can be played without it. */
async function showStoredData(): Promise<void> {
  const copy = getStoredSoundscapeData();
  if (copy) await show(copy);
}

/** Never fails. */
async function initAndSetupPlayer(): Promise<void> {
  if (!SoundscapeUtils.isSupport(getConnectedDevice())) return;
  await playerInitialize()
    .then(() => showStoredData().catch(logDebugError))
    .then(setupSoundscape)
    .catch(logDebugError);
}

// Android's service, which keeps the app alive while it plays in the background

function startService(): void {
  if (!getRefIsPlaying() || MainForegroundServiceAndroid.isNeeded()) return;
  MainForegroundServiceAndroidUtils.startForSoundscape();
}

function endService(): void {
  if (!isAndroid()) return;
  logDebug('Soundscape: stop foreground service');
  MainForegroundServiceAndroid.takeBack('soundscape');
}

/** An iPhone plays on, and pauses by itself when the device's audio link is lost. */
function onDisconnected(): void {
  firebaseStopEvent();
  if (isIOS() || !SoundscapeUtils.isSupport(getConnectedDevice())) return;
  if (getRefIsPlaying()) pause().catch(logDebugError);
  release().catch(logDebugError);
}

/** The alarm is to be heard, also while the app has no screen to tell of it. */
function onTimerState({ state }: BudsTimerStateChange): void {
  if (state !== BudsTimerStateType.Ringing) return;
  soundscapeWhenTimerEnd();
  if (getRefIsPlaying()) pause().catch(logDebugError);
}

let isInitialized = false;

function init(): void {
  if (isInitialized) return;
  isInitialized = true;
  logDebug('Soundscape: init');
  ConnectionManagerFunc.setOnConnected(() => void initAndSetupPlayer());
  ConnectionManagerFunc.setOnDisconnected(onDisconnected);
  BudsTimerFunc.setOnBudsTimerState(onTimerState);
  phone().app.addListener((state) => (state === 'active' ? endService() : startService()));
  store.sub(IsPlayingSoundscapeState, () => getRefIsPlaying() || endService());
}

export const SoundscapeFunc = {
  init,
  initAndSetupPlayer,
  playerInitialize,
  setupSoundscape,
  startDownload,
  deleteData,
  changeSelectedTrack,
  play,
  pause,
  togglePlayAndPause,
  playOrPause,
  release,
  getRefIsPlaying,
  watchChoice,
  getRefSelectedId: () => store.get(SelectedIdState),
  getSoundList: () => store.get(SoundTrackListState),
};

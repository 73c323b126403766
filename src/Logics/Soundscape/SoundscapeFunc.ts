import { getDefaultStore } from 'jotai';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid, isIOS } from '../../Utils/Platform';
import { firebaseStopEvent, soundscapeWhenTimerEnd } from '../Analytics/SoundscapeEvents';
import { BackgroundConnectionUtils } from '../BackgroundConnection/BackgroundConnectionUtils';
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
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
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

function stopForegroundServiceIfNeed(): void {
  if (!isAndroid() || BackgroundConnectionUtils.isActive(getConnectedDevice())) return;
  logDebug('Soundscape: stop foreground service');
  MainForegroundServiceAndroid.stop();
}

async function onBackground(): Promise<void> {
  // The locator starts the service itself.
  const needsService = () =>
    getRefIsPlaying() && !ProductLocatorFunc.isEnabled() && phone().app.state !== 'active';
  if (!isAndroid() || !needsService() || (await MainForegroundServiceAndroid.isRunning())) return;
  if (needsService()) MainForegroundServiceAndroidUtils.startForSoundscape();
}

function onForeground(): void {
  if (getRefIsPlaying()) stopForegroundServiceIfNeed();
}

/** An iPhone plays on. */
function onDisconnected(): void {
  firebaseStopEvent();
  if (isIOS() || !SoundscapeUtils.isSupport(getConnectedDevice())) return;
  if (getRefIsPlaying()) pause().catch(logDebugError);
  release().catch(logDebugError);
  stopForegroundServiceIfNeed();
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
  phone().app.addListener((state) =>
    state === 'active' ? onForeground() : onBackground().catch(logDebugError),
  );
  store.sub(IsPlayingSoundscapeState, () => getRefIsPlaying() || stopForegroundServiceIfNeed());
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

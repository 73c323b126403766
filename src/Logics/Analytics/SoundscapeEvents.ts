/** How long soundscapes play, and how they are used together with a timer. */
import { getDefaultStore } from 'jotai';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import { phone } from '../../Native/phone';
import { BudsTimerFunc } from '../DeviceSettings/BudsTimer/BudsTimerFunc';
import { IsPlayingSoundscapeState, SelectedTrackState } from '../Soundscape/SoundscapeState';
import { connectedModelName, logAnalyticsEvent } from './logAnalyticsEvent';

const store = getDefaultStore();
const now = () => phone().timers.now();
const secondsSince = (time: number) => Math.round((now() - time) / 1000);

/** 0 while no play is open. */
let startTime = 0;
/** The track that played when a timer was set. */
const pairing = { soundId: '', timerId: '', time: 0 };

const playing = () => ({
  device: connectedModelName() ?? '',
  selectedSoundName: store.get(SelectedTrackState)?.name ?? 'Null',
});

function removeSoundTrack(): void {
  pairing.soundId = '';
}

export function firebasePlayEvent(): void {
  startTime = now();
  logAnalyticsEvent('SoundscapePlay', { ...playing(), startTime });
}

/** Once for each play, however many tell of its end. */
export function firebaseStopEvent(): void {
  if (startTime === 0) return;
  logAnalyticsEvent('SoundscapeStop', { ...playing(), totalPlayingTime: secondsSince(startTime) });
  startTime = 0;
  removeSoundTrack();
}

/** After either was started on the home: tells when both run now. */
export function timerWithSoundscape(): void {
  const track = store.get(SelectedTrackState);
  const timer = BudsTimerFunc.getRefRemainingTimes().find(
    ({ param }) => param.timerId === BudsTimerFunc.getRefRecentTimerId(),
  )?.param;
  if (!connectedModelName() || !store.get(IsPlayingSoundscapeState) || !track || !timer) return;
  Object.assign(pairing, { soundId: track.id, timerId: timer.timerId, time: now() });
  logAnalyticsEvent('SetTimerWithSoundscapeOnHome', { ...playing(), settingTime: timer.time });
}

/** A timer rings, and the soundscape is not paused yet. */
export function soundscapeWhenTimerEnd(): void {
  const device = connectedModelName();
  const track = store.get(SelectedTrackState);
  const active = BudsTimerFunc.getRefRemainingTimes();
  const ringing = active.find(({ state }) => state.state === BudsTimerStateType.Ringing)?.param;
  if (!device || !track || !ringing) return;
  const other = active.find(({ param }) => param.timerId !== ringing.timerId);
  const remaining = {
    remainTimerSettingTime: other?.param.time ?? 0,
    remainTimerRemainingTime: other?.state.remainingTime ?? 0,
  };
  logAnalyticsEvent('EndTimer', { device, ...remaining });

  const isPaired = ringing.timerId === pairing.timerId || active.length > 1;
  if (!isPaired || pairing.soundId !== track.id) return;
  logAnalyticsEvent('EndTimerWithSound', {
    ...playing(),
    settingTime: ringing.time,
    soundPlayedTime: secondsSince(pairing.time),
    ...remaining,
  });
  // It falls silent now, so the next timer ends none.
  removeSoundTrack();
}

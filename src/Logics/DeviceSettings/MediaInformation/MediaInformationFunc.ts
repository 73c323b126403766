import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { latestRun } from '../../../Utils/latestRun';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { isFwUpdateCaptureMode } from '../../DeveloperSettings/DebugFlags';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting, readTogether } from '../settingAccess';
import { askOn, untilAnswered } from '../untilAnswered';
import { VolumeLevelFunc } from '../VolumeLevel/VolumeLevelFunc';
import { IsPlayingMediaState, PlayingMediaInformationState } from './MediaInformationState';
import { MediaInformationUtils } from './MediaInformationUtils';

const store = getDefaultStore();
const { canGetMediaInformation } = MediaInformationUtils;

/** Until the player has told the device of a new track. */
const NEW_TRACK_MS = 1500;
const REST_MS = 1000;

/** The running query. A new connection disowns it. */
let reading: object | undefined;

/** How many changes are too new to be read. */
let unread = 0;
/** Of the tracks that wait for the running query only the last is read: the user has skipped the others. */
const turns = latestRun();

const queryIsPlaying = () =>
  readSetting(operations.getPlayingMediaState, canGetMediaInformation, (state) => {
    setAsTold(IsPlayingMediaState, state !== 0);
    return `getPlayingMediaState: state=${state !== 0}`;
  });

const queryTrack = () =>
  readTogether(
    operations.getPlayingMediaTitle,
    canGetMediaInformation,
    async (command) => ({
      title: await command(operations.getPlayingMediaTitle),
      album: await command(operations.getPlayingMediaAlbum),
      artist: await command(operations.getPlayingMediaArtist),
    }),
    (track) => {
      setAsTold(PlayingMediaInformationState, track);
      const { title, album, artist } = track;
      return `getPlayingMediaInfo title=${title}, album=${album}, artist=${artist}`;
    },
  );

/** One at a time, and a rest after each: calls that come meanwhile are dropped. */
async function queryInformation(): Promise<void> {
  if (!canGetMediaInformation(getConnectedDevice()) || isFwUpdateCaptureMode()) return;
  if (reading) return logDebug('getPlayingMediaInfor is blocking');
  const run = {};
  reading = run;
  try {
    await queryIsPlaying();
    await queryTrack();
    await sleep_promise(REST_MS);
  } finally {
    if (reading === run) reading = undefined;
  }
}

async function onPlayingMediaChanged(trackChange = 0, playStatus = 0): Promise<void> {
  logDebug(`_onPlayingMediaChanged: trackChange=${trackChange}, playStatus=${playStatus}`);
  setAsTold(IsPlayingMediaState, playStatus !== 0);
  // Each source has a volume of its own, and the device does not tell when another one takes over.
  const isSkipping = trackChange !== 0 && unread > 0;
  if (!isSkipping) await askOn(VolumeLevelFunc.query);
  if (trackChange === 0 && playStatus === 0) return;
  unread += 1;
  await sleep_promise(NEW_TRACK_MS);
  unread -= 1;
  const isLast = trackChange === 0 ? turns.watch() : turns.begin();
  // A slow device is still asked about the track before, and the call would be dropped.
  while (trackChange !== 0 && reading && isLast()) await sleep_promise(REST_MS);
  if (!isLast()) return;
  if (isSkipping) await askOn(VolumeLevelFunc.query);
  await untilAnswered(queryInformation);
}

function init(): void {
  resetCell(IsPlayingMediaState);
  resetCell(PlayingMediaInformationState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnPlayingMediaChanged?.((trackChange, playStatus) => {
    onPlayingMediaChanged(trackChange, playStatus).catch(logDebugError);
  });
  reading = undefined;
  logDebug('init: MediaInformationState');
}

export const MediaInformationFunc = {
  init,
  queryIsPlaying,
  queryInformation,
  getRefIsPlaying: () => store.get(IsPlayingMediaState),
  getRefInformation: () => store.get(PlayingMediaInformationState),
};

/** Brings sound files to the phone, one at a time, and takes them away. */
import { getDefaultStore } from 'jotai';
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { documentPath, mkdir, removeFileIfExist } from '../AppService/fileUtils';
import { ServerIfController } from '../AppService/ServerIfController';
import { clearSelection, restoreSelection } from './player';
import {
  DownloadedIdsState,
  DownloadingIdsState,
  SelectedIdState,
  type SoundTrack,
  SoundTrackListState,
} from './SoundscapeState';
import { SOUND_FOLDER, soundFilePath, TEMP_FOLDER } from './soundFiles';

const store = getDefaultStore();

const without = (ids: readonly string[], id: string) => ids.filter((other) => other !== id);

async function downloadFromServer({ id, soundDownloadInfo: info }: SoundTrack): Promise<void> {
  const { files } = phone();
  const temporary = soundFilePath(info, TEMP_FOLDER);
  const { success } = await ServerIfController.downloadFile(info, temporary);
  if (!success) throw new Error('Download Failed');
  await files.move(temporary, soundFilePath(info));
  logDebug(`tempFile deleted: ${!(await files.exists(temporary))}`);
  logDebug(`download File exists: ${await files.exists(soundFilePath(info))}`);
  // The new version of the selected track: the player holds the old one, or nothing.
  if (id === store.get(SelectedIdState)) await restoreSelection().catch(logDebugError);
  store.set(DownloadingIdsState, (ids) => without(ids, id));
  store.set(DownloadedIdsState, (ids) => [...without(ids, id), id]);
}

/** Nothing also when the head of the queue is no longer listed. */
function nextTrack(): SoundTrack | undefined {
  const queue = store.get(DownloadingIdsState);
  logDebug(`least queDownload: ${queue.length}`);
  return store.get(SoundTrackListState).find(({ id }) => id === queue[0]);
}

let isRunning = false;

/** The call that starts a run waits for the whole queue and gets its failure; others return at once. */
export async function startDownload({ id }: SoundTrack): Promise<void> {
  if (store.get(DownloadingIdsState).includes(id)) return;
  store.set(DownloadingIdsState, (ids) => [...ids, id]);
  if (isRunning) return;
  isRunning = true;
  try {
    await mkdir(documentPath(SOUND_FOLDER));
    await mkdir(documentPath(TEMP_FOLDER));
    for (let track = nextTrack(); track; track = nextTrack()) await downloadFromServer(track);
  } finally {
    isRunning = false;
    store.set(DownloadingIdsState, []);
  }
}

async function deleteTrack({ id, soundDownloadInfo }: SoundTrack): Promise<void> {
  // A selection that cannot be stored is no reason to keep the file.
  if (id === store.get(SelectedIdState)) await clearSelection().catch(logDebugError);
  const path = soundFilePath(soundDownloadInfo);
  await removeFileIfExist(path);
  logDebug(`delete check: ${(await phone().files.exists(path)) ? 'NG' : 'OK'}`);
  store.set(DownloadedIdsState, (ids) => without(ids, id));
}

export function deleteData(tracks: readonly SoundTrack[]): void {
  for (const track of tracks) deleteTrack(track).catch(logDebugError);
}

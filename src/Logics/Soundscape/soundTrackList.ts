/** From the package to the tracks and tabs of the connected device, in the app's language. */
import { getDefaultStore } from 'jotai';
import { language, messages } from '../../Localization/messages';
import { phone } from '../../Native/phone';
import { logDebug } from '../../Utils/log';
import { documentPath, removeFileIfExist } from '../AppService/fileUtils';
import type { FwDownloadInfo } from '../AppService/ServerIfController';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { isEnabledAllSoundscape } from '../DeveloperSettings/DebugFlags';
import { DeviceColor } from '../DeviceSettings/DeviceColor/DeviceColor';
import {
  DownloadedIdsState,
  type SoundGroup,
  SoundGroupListState,
  type SoundTrack,
  SoundTrackListState,
} from './SoundscapeState';
import { SOUND_FOLDER } from './soundFiles';
import type { SoundscapeData, TrackInfo } from './soundscapeData';

const store = getDefaultStore();

const idOf = ({ name }: { name: string }) => name.slice(0, 4);
const isCollab = (key: string) => key.includes('collab');

const collabFirst = <T>(list: T[], belongs: (entry: T) => boolean): T[] => [
  ...list.filter(belongs),
  ...list.filter((entry) => !belongs(entry)),
];

/** Each colour of an edition has tracks of its own. */
function getSoundscapeModelName(): string {
  const device = getConnectedDevice();
  if (!device) return '';
  const { colorIdDeps, modelName } = device.modelInfo;
  return colorIdDeps?.soundscapeModelName[DeviceColor.getColorId(device.deviceId)] ?? modelName;
}

const isOffered = ({ model }: TrackInfo) =>
  model.length === 0 || model.includes(getSoundscapeModelName()) || isEnabledAllSoundscape();

/** Nothing for a track without a sound file. */
function trackOf(info: TrackInfo, files: FwDownloadInfo[]): SoundTrack | undefined {
  const own = (kind: string) =>
    files.filter((file) => idOf(file) === info.id && file.name.includes(kind, 1));
  const iconUrl = (mark: string) => own('png').find(({ name }) => name[4] === mark)?.url ?? '';
  const [soundDownloadInfo] = own('wav');
  return (
    soundDownloadInfo && {
      ...info,
      name: info.name[language] || info.name.en,
      description: info.description[language] || '',
      icon: { light: iconUrl('_'), dark: iconUrl('D') },
      soundDownloadInfo,
    }
  );
}

function tabsOf({ groupData }: SoundscapeData['jsonInfo'], tracks: SoundTrack[]): SoundGroup[] {
  const all = { key: 'all', groupName: messages.SOUND_TAB_ALL, ids: tracks.map(({ id }) => id) };
  const tabs = groupData.map(({ key, groupName }) => ({
    key,
    groupName: isCollab(key) ? messages.SS_01_05 : (groupName[language] ?? groupName.en),
    ids: tracks.filter(({ group }) => group.includes(key)).map(({ id }) => id),
  }));
  return [all, ...collabFirst(tabs, ({ key }) => isCollab(key))].filter(({ ids }) => ids.length);
}

/** By id, for each track that had a file: true for the current one, false for an outdated one, now gone. */
async function checkStoredFiles(
  tracks: SoundTrack[],
  isCopy = false,
): Promise<Map<string, boolean>> {
  const { files } = phone();
  const folder = documentPath(SOUND_FOLDER);
  const stored = (await files.exists(folder)) ? await files.list(folder) : [];
  const found = new Map<string, boolean>();
  for (const { id, soundDownloadInfo } of tracks) {
    const file = stored.find((entry) => idOf(entry) === id);
    if (!file) continue;
    logDebug(`id${id} is already exists in dir`);
    const isNamed = stored.some(({ name }) => name === soundDownloadInfo.name);
    // Only the service knows what is outdated.
    if (isCopy && !isNamed) soundDownloadInfo.name = file.name;
    const isCurrent = isCopy || isNamed;
    found.set(id, isCurrent);
    if (isCurrent) continue;
    await removeFileIfExist(file.uri);
    logDebug(`duplicatedId : ${file.name} Deleted`);
  }
  return found;
}

export async function createSoundTrackList({ dlInfoList, jsonInfo, isCopy }: SoundscapeData) {
  const tracks = jsonInfo.trackData
    .filter(isOffered)
    .flatMap((info) => trackOf(info, dlInfoList) ?? []);
  const before = store.get(DownloadedIdsState);
  const found = await checkStoredFiles(tracks, isCopy);

  const downloaded = new Set(store.get(DownloadedIdsState));
  for (const [id, isCurrent] of found) {
    // A download or deletion that ended meanwhile knows better.
    if (downloaded.has(id) !== before.includes(id)) continue;
    if (isCurrent) downloaded.add(id);
    else downloaded.delete(id);
  }
  const texts = tracks.map(({ id, name, description }) => ({
    id,
    name,
    localizedName: name,
    description,
  }));
  logDebug(`soundTrackInfos: ${JSON.stringify(texts)}`);

  store.set(
    SoundTrackListState,
    collabFirst(tracks, ({ group }) => group.some(isCollab)),
  );
  store.set(SoundGroupListState, tabsOf(jsonInfo, tracks));
  store.set(DownloadedIdsState, [...downloaded]);
}

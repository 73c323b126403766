/** The package of soundscapes as the app service describes it, and its copy for when that is away. */
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { requireHttps } from '../AppService/http';
import { type FwDownloadInfo, ServerIfController } from '../AppService/ServerIfController';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import { isPlainFileName } from './soundFiles';

const APP_CODE = 'quellin-soundscape-v0002';
const TRACK_INFO = 'soundTrackInfo.json';

/** By language code. */
type Texts = { en: string } & Partial<Record<string, string>>;

interface GroupInfo {
  key: string;
  groupName: Texts;
}

export interface TrackInfo {
  id: string;
  name: Texts;
  description: Texts;
  group: string[];
  model: string[];
}

export interface SoundscapeData {
  dlInfoList: FwDownloadInfo[];
  jsonInfo: { groupData: GroupInfo[]; trackData: TrackInfo[] };
  /** What this device had last, which may be older than the files that another one has brought. */
  isCopy?: true;
}

const member = (value: unknown, key: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, key) : undefined;
const isText = (value: unknown) => typeof value === 'string';
const hasEnglish = (texts: unknown) => isText(member(texts, 'en'));
const isListOf = (list: unknown, passes: (entry: unknown) => boolean) =>
  Array.isArray(list) && list.every(passes);

const isGroupInfo = (group: unknown) =>
  isText(member(group, 'key')) && hasEnglish(member(group, 'groupName'));

const isTrackInfo = (track: unknown) =>
  isText(member(track, 'id')) &&
  hasEnglish(member(track, 'name')) &&
  hasEnglish(member(track, 'description')) &&
  isListOf(member(track, 'group'), isText) &&
  isText(member(member(track, 'group'), '0')) &&
  isListOf(member(track, 'model'), isText);

/** One bad record spoils the whole file. */
const isCorrectJsonData = (body: unknown): body is SoundscapeData['jsonInfo'] =>
  isListOf(member(body, 'groupData'), isGroupInfo) &&
  isListOf(member(body, 'trackData'), isTrackInfo);

function checkedTrackInfo(body: unknown): SoundscapeData['jsonInfo'] {
  if (!isCorrectJsonData(body)) throw new Error('INVALID jsonFile format');
  return body;
}

function checkedFiles(files: FwDownloadInfo[] | undefined): FwDownloadInfo[] {
  if (!Array.isArray(files)) throw new Error(' INVALID downloadInfoList');
  return files.filter((file) => {
    const name = member(file, 'name');
    if (!isPlainFileName(name)) logDebugError(`Soundscape: left out ${JSON.stringify(name)}`);
    return isPlainFileName(name);
  });
}

async function fetchData(): Promise<SoundscapeData> {
  const { success, data } = await ServerIfController.getLatestVersionInfo(APP_CODE);
  if (success !== true) throw new Error('FAILED get latest version data');
  if (!data) throw new Error('INVALID latestServerInfo');
  const dlInfoList = checkedFiles(data.files);
  logDebug('Soundscape : complete get latest version');

  const url = dlInfoList.find(({ name }) => name === TRACK_INFO)?.url;
  if (!url) throw new Error(`NOTFOUND ${TRACK_INFO} info`);
  const response = await phone().network.fetch(requireHttps(url), { method: 'GET' });
  const jsonInfo = checkedTrackInfo(await response.json());
  logDebug('Soundscape : complete get json file');

  // Both are in force at once, so that the copies always belong together.
  await Promise.all([
    saveDeviceAppSetting('soundscapeDownloadInfo', JSON.stringify(dlInfoList)),
    saveDeviceAppSetting('soundscapeJsonInfo', JSON.stringify(jsonInfo)),
  ]);
  return { dlInfoList, jsonInfo };
}

/** Nothing when this device has never seen the list. */
export function getStoredSoundscapeData(): SoundscapeData | undefined {
  const files = getDeviceAppSetting('soundscapeDownloadInfo');
  const tracks = getDeviceAppSetting('soundscapeJsonInfo');
  if (!files || !tracks) return undefined;
  return {
    dlInfoList: checkedFiles(JSON.parse(files)),
    jsonInfo: checkedTrackInfo(JSON.parse(tracks)),
    isCopy: true,
  };
}

/** Fails only when the service does and there is no copy. */
export async function getSoundscapeData(): Promise<SoundscapeData> {
  try {
    return await fetchData();
  } catch (error) {
    logDebug(`Soundscape: message: ${error instanceof Error ? error.message : error}`);
    const copy = getStoredSoundscapeData();
    if (!copy) throw error;
    return copy;
  }
}

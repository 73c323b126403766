/** A list of temporary pictures, such as photos of the user's ears, that the next start deletes. */
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';
import { takingTurns } from '../../Utils/takingTurns';

const KEY = 'imageCacheKey';

/** Two changes at once would each read the same list, and one path would be lost with its file kept. */
const inTurn = takingTurns();

/** A damaged list counts as empty: otherwise no photo would ever be listed again. */
function parse(text: string): string[] {
  try {
    const list: unknown = JSON.parse(text);
    if (Array.isArray(list)) return list.filter((path) => typeof path === 'string');
  } catch (error) {
    logDebugError(error);
  }
  return [];
}

export const addImageCachePath = (path?: string): Promise<void> =>
  inTurn(async () => {
    if (!path) return;
    const text = JSON.stringify([...parse((await getDataWithKey(KEY)) ?? '[]'), path]);
    await setDataWithKey(text, KEY);
    logDebug(`ImageCache addImageCachePath:${text}`);
  });

/** An update of the app moves all its files on an iPhone to a folder with another id. */
const CONTAINER = /\/Containers\/Data\/Application\/[^/]+\//;

function toUri(path: string): string {
  const uri = path.startsWith('file://') ? path : `file://${path}`;
  const [container = ''] = CONTAINER.exec(phone().files.cache) ?? [];
  return container ? uri.replace(CONTAINER, container) : uri;
}

/** The list lies in a storage that others can write to, and must not reach a file of the user's. */
const isOwnFile = (uri: string) =>
  [phone().files.cache, phone().files.documents].some((folder) => uri.startsWith(toUri(folder))) &&
  !decodeURIComponent(uri).split(/[/\\]/).includes('..');

/** True when nothing is left to delete. */
async function removeFile(path: string): Promise<boolean> {
  try {
    const uri = toUri(path);
    if (!isOwnFile(uri)) throw new Error(`ImageCache: not a file of the app: ${path}`);
    if (!(await phone().files.exists(uri))) throw new Error(`ImageCache: no such file: ${path}`);
  } catch (error) {
    logDebugError(error);
    return true;
  }
  try {
    await phone().files.remove(toUri(path));
    logDebug(`ImageCache unlink cache: uri= ${path}`);
    return true;
  } catch (error) {
    logDebugError(error);
    return false;
  }
}

/** A file that could not be deleted stays listed for the next start. */
export const removeListedImageCache = (): Promise<void> =>
  inTurn(async () => {
    const text = await getDataWithKey(KEY);
    if (text === null) return;
    const paths = parse(text);
    logDebug('imageCachePathList:', paths);
    const removed = await Promise.all(paths.map(removeFile));
    const left = paths.filter((_, index) => !removed[index]);
    await setDataWithKey(JSON.stringify(left), KEY).catch(logDebugError);
  });

import { phone } from '../../Native/phone';
import { logDebug, logError } from '../../Utils/log';

/** A place in the app's documents folder. Each name stays one step, whatever signs it holds. */
export const documentPath = (...names: string[]): string =>
  phone().files.documents + names.map(encodeURIComponent).join('/');

/** A file's URI as native modules take it: without the scheme, and with its signs as they are on the disk. */
export const nativePath = (uri: string): string =>
  decodeURIComponent(uri.replace(/^file:\/\//, ''));

export const getMd5 = (path: string): Promise<string> => phone().files.md5(path);

export const mkdir = (path: string): Promise<void> => phone().files.makeFolder(path);

export async function removeFileIfExist(path: string): Promise<void> {
  if (!(await phone().files.exists(path))) return;
  logDebug(`remove ${path}`);
  await phone().files.remove(path);
}

/** Never fails: a file that cannot be deleted does not keep the others. */
export async function removeFilesByPrefix(folder: string, prefix: string): Promise<void> {
  const { files } = phone();
  const entries = await files.list(folder).catch(logError);
  if (!entries) return;
  logDebug(`removeFilesByPrefix: ${prefix}`);
  for (const { name, uri, isFile } of entries) {
    if (!isFile || !name.startsWith(prefix)) continue;
    logDebug(`remove: ${name}`);
    await files.remove(uri).catch(logError);
  }
}

import type { Files } from '../../src/Native/facilities/Files';
import type { PhoneCore, StoredFiles } from './PhoneCore';

export const DOCUMENTS = 'file:///data/norvek/files/';
export const CACHE = 'file:///data/norvek/cache/';

/** Where files outlive the app's process. A folder is an empty entry whose URI ends in "/". */
export interface Disk {
  load(): Promise<Array<[uri: string, bytes: Uint8Array]>>;
  /** Without bytes the entry goes. */
  save(uri: string, bytes?: Uint8Array): void;
}

export const toBytes = (content: string | Uint8Array): Uint8Array =>
  typeof content === 'string' ? new TextEncoder().encode(content) : content;
export const toText = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);

export const fromBase64 = (text: string): Uint8Array =>
  Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));
export const toBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

const asFolder = (uri: string) => (uri.endsWith('/') ? uri : `${uri}/`);
const folderOf = (uri: string) => uri.replace(/[^/]+\/?$/, '');

export function createFileSystem(phone: PhoneCore, isBroken: () => boolean, disk?: Disk) {
  const entries = new Map<string, Uint8Array>();
  let loading: Promise<void> | undefined;

  const files: StoredFiles = {
    has: (uri) => entries.has(uri),
    get: (uri) => entries.get(uri),
    add(uri, content = '') {
      entries.set(uri, toBytes(content));
      disk?.save(uri, entries.get(uri));
    },
    delete(uri) {
      entries.delete(uri);
      disk?.save(uri);
    },
    uris: () => [...entries.keys()].filter((uri) => !uri.endsWith('/')),
  };

  const load = async () => {
    for (const [uri, bytes] of (await disk?.load()) ?? []) {
      if (!entries.has(uri)) entries.set(uri, bytes);
    }
  };
  const answer = async <T>(operation: () => T): Promise<T> => {
    loading ??= load();
    await loading;
    return phone.answer(operation);
  };
  const change = (operation: () => void) =>
    answer(() => {
      if (isBroken()) throw new Error('The file system failed');
      operation();
    });

  const inside = (folder: string) =>
    [...entries.keys()].filter((uri) => uri.startsWith(asFolder(folder)));
  const isFolder = (uri: string) =>
    [DOCUMENTS, CACHE].includes(asFolder(uri)) || inside(uri).length > 0;
  const bytesOf = (uri: string) => {
    const bytes = entries.get(uri);
    if (!bytes) throw new Error(`No such file: ${uri}`);
    return bytes;
  };
  const put = (uri: string, content: string | Uint8Array) => {
    if (!isFolder(folderOf(uri))) throw new Error(`No folder for ${uri}`);
    files.add(uri, content);
  };

  const port: Omit<Files, 'download' | 'upload'> = {
    documents: DOCUMENTS,
    cache: CACHE,
    exists: (uri) => answer(() => entries.has(uri) || isFolder(uri)),
    remove: (uri) =>
      change(() => {
        const gone = entries.has(uri) ? [uri, ...inside(uri)] : inside(uri);
        if (gone.length === 0) throw new Error(`Cannot delete ${uri}`);
        for (const each of gone) files.delete(each);
      }),
    makeFolder: (uri) =>
      change(() => {
        for (let at = asFolder(uri); !isFolder(at) || at === asFolder(uri); at = folderOf(at)) {
          files.add(at);
        }
      }),
    list: (folder) =>
      answer(() => {
        if (!isFolder(folder)) throw new Error(`No such folder: ${folder}`);
        const start = asFolder(folder);
        const steps = inside(folder).flatMap(
          (uri) => /^[^/]+\/?/.exec(uri.slice(start.length)) ?? [],
        );
        return [...new Set(steps)].map((step) => ({
          name: decodeURIComponent(step.replace('/', '')),
          uri: start + step,
          isFile: !step.endsWith('/'),
        }));
      }),
    move: (from, to) =>
      change(() => {
        put(to, bytesOf(from));
        if (from !== to) files.delete(from);
      }),
    read: (uri, encoding) => answer(() => (encoding ? toBase64 : toText)(bytesOf(uri))),
    write: (uri, content, encoding) =>
      change(() => put(uri, encoding ? fromBase64(content) : content)),
    md5: async (uri) => {
      const { md5Of } = await import('./md5Of');
      return answer(() => md5Of(bytesOf(uri)));
    },
  };

  return { files, port, store: (uri: string, bytes: Uint8Array) => change(() => put(uri, bytes)) };
}

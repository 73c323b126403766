import type { Disk } from '../phone/fileSystem';

const STORE = 'files';

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Keeps the app's files in the browser's database. Where there is none, they last until the restart. */
export function browserDisk(isFresh: boolean): Disk {
  let opening: Promise<IDBDatabase> | undefined;
  const openStore = async () => {
    if (!opening) {
      const request = indexedDB.open('norvek-phone');
      request.onupgradeneeded = () => request.result.createObjectStore(STORE);
      opening = done(request).then((database) => {
        if (isFresh) database.transaction(STORE, 'readwrite').objectStore(STORE).clear();
        return database;
      });
    }
    return (await opening).transaction(STORE, 'readwrite').objectStore(STORE);
  };
  const change = (operation: (store: IDBObjectStore) => void) =>
    void openStore().then(operation).catch(console.warn);
  const readAll = async () => done((await openStore()).getAll());

  // By then the app is up. Left to the first use, old files would come back after a restart.
  if (isFresh) setTimeout(() => change(() => {}), 300);
  return {
    load: () => readAll().catch(() => []),
    save: (uri, bytes) =>
      change((store) => (bytes ? store.put([uri, bytes], uri) : store.delete(uri))),
  };
}

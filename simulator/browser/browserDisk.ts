import type { Disk } from '../phone/fileSystem';

const STORE = 'files';

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

interface BrowserDisk extends Disk {
  /** When all that was saved so far is in the database. A page that ends sooner loses it. */
  written(): Promise<unknown>;
}

const ended = ({ transaction }: IDBObjectStore) =>
  new Promise((resolve, reject) => {
    transaction.oncomplete = resolve;
    transaction.onabort = () => reject(transaction.error);
  });

/** Keeps the app's files in the browser's database. Where there is none, they last until the restart. */
export function browserDisk(isFresh: boolean): BrowserDisk {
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
  // Transactions end in the order of their beginning.
  let lastChange: Promise<unknown> = Promise.resolve();
  const change = (operation: (store: IDBObjectStore) => void) => {
    lastChange = openStore()
      .then((store) => {
        operation(store);
        return ended(store);
      })
      .catch(console.warn);
  };
  const readAll = async () => done((await openStore()).getAll());

  // By then the app is up. Left to the first use, old files would come back after a restart.
  if (isFresh) setTimeout(() => change(() => {}), 300);
  return {
    load: () => readAll().catch(() => []),
    save: (uri, bytes) =>
      change((store) => (bytes ? store.put([uri, bytes], uri) : store.delete(uri))),
    written: () => lastChange,
  };
}

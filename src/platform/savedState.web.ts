import type { SavedState } from './contracts';

const ENTRIES = 'entries';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

function open() {
  const request = indexedDB.open('velmora', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(ENTRIES);
  database = settled(request);
  // The next try may find the storage open again.
  database.catch(() => {
    database = undefined;
  });
  return database;
}

async function change(step: (entries: IDBObjectStore) => void) {
  const transaction = (await (database ?? open())).transaction(ENTRIES, 'readwrite');
  await new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
    step(transaction.objectStore(ENTRIES));
  });
}

export const savedState: SavedState = {
  async getItem(key) {
    const entries = (await (database ?? open())).transaction(ENTRIES).objectStore(ENTRIES);
    return (await settled<string | undefined>(entries.get(key))) ?? null;
  },
  setItem: (key, value) => change(entries => entries.put(value, key)),
  removeItem: key => change(entries => entries.delete(key)),
};

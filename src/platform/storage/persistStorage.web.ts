import type { PersistStorage } from '../contracts';

const ENTRIES = 'entries';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

async function open() {
  const request = indexedDB.open('velmora', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(ENTRIES);
  return settled(request);
}

/** Browsers close the storage at times, above all in the background: after a failure it is opened anew. */
async function begin(mode: IDBTransactionMode) {
  try {
    database ??= open();
    return (await database).transaction(ENTRIES, mode);
  } catch (error) {
    database = undefined;
    throw error;
  }
}

/** Gives whether the entry that was there could be given up. */
async function change(
  key: string,
  step: (entries: IDBObjectStore) => void,
  mayReplace: (stored: string | null) => boolean = () => true,
) {
  const transaction = await begin('readwrite');
  return new Promise<boolean>((resolve, reject) => {
    let isChanged = false;
    transaction.oncomplete = () => resolve(isChanged);
    transaction.onabort = () => reject(transaction.error);
    const entries = transaction.objectStore(ENTRIES);
    const stored: IDBRequest<string | undefined> = entries.get(key);
    stored.onsuccess = () => {
      isChanged = mayReplace(stored.result ?? null);
      if (isChanged) step(entries);
    };
  });
}

/** A browser that allows the page no storage holds nothing of it, however often it is asked. */
const isForbidden = (error: unknown) =>
  /^(Security|Reference)Error$/.test((error as Error | null)?.name ?? '');

export const persistStorage: PersistStorage = {
  async getItem(key) {
    try {
      const entries = (await begin('readonly')).objectStore(ENTRIES);
      return (await settled<string | undefined>(entries.get(key))) ?? null;
    } catch (error) {
      if (isForbidden(error)) return null;
      throw error;
    }
  },
  setItem: (key, value, mayReplace) => change(key, entries => entries.put(value, key), mayReplace),
  async removeItem(key, mayReplace) {
    await change(key, entries => entries.delete(key), mayReplace);
  },
};

import type { DownloadProgress } from '@/platform/contracts';
import { documentFiles } from '@/platform/storage/documentFiles';
import { decodeAddress } from '@/utils/addressEncoding';

/** The folder of the documents that the player has downloaded; `list` gives their addresses in it. */
export const PATH = `${documentFiles.documents}/velmora-documents`;

const UNITS = ['B', 'KB', 'MB', 'GB', 'TB'];

const toHex = (character: string) => character.charCodeAt(0).toString(16).toUpperCase();

/** iPhones part letters from their accents: such a name would come back as another one. */
const escapeAccent = (letter: string) =>
  letter === letter.normalize('NFD') ? letter : `%u${toHex(letter).padStart(4, '0')}`;

/**
 * On the disk a name is a single part of a path, whatever the server called the document. Android's viewer would take
 * what is before a colon for the kind of an address.
 */
const toDiskName = (name: string) =>
  name.replace(/[/\\%:]|^\.(?=\.?$)/g, character => `%${toHex(character)}`).replace(/[^ -~]/g, escapeAccent);
const fromDiskName = (name: string) =>
  decodeAddress(
    name.replace(/%u([\dA-F]{4})/g, (_, letter) => String.fromCharCode(Number.parseInt(letter, 16))),
  );
const addressOf = (diskName: string) => `${PATH}/${encodeURIComponent(diskName)}`;

const checkDirectoryPath = () => documentFiles.isFolder(PATH);

/** The addresses of the downloaded files by their names: of all, or of the one that is named. */
async function list(name?: string): Promise<Record<string, string>> {
  if (!(await checkDirectoryPath())) return {};
  const files = (await documentFiles.list(PATH)).map(file => [fromDiskName(file), addressOf(file)] as const);
  return Object.fromEntries(files.filter(([file]) => name === undefined || file === name));
}

/**
 * The sign-in page of a public Wi-Fi answers in place of a document, as if all were well. Viewers find the mark of a PDF
 * anywhere in the first kilobyte.
 */
const isDocument = async (file: string) => (await documentFiles.readStart(file)).includes('%PDF');

let removals = 0;

/** Gives the address of the downloaded file. */
async function download(name: string, address: string, onPercent?: (percent: number) => void) {
  if (Object.keys(await list(name)).length) throw new Error(`The file ${name} already exists.`);
  const onProgress: DownloadProgress = (received, total) => {
    if (total > 0) onPercent?.(Math.round((received / total) * 100));
  };
  // Only a whole file comes into the folder: all that lies there counts as a document.
  const part = `${documentFiles.temporary}/${Math.random().toString(36).slice(2)}.part`;
  const file = addressOf(toDiskName(name));
  const removalsBefore = removals;
  try {
    const isReceived = (await documentFiles.download(address, part, onProgress)) && (await isDocument(part));
    // A player who has left meanwhile must not leave a document to the next one.
    if (!isReceived || removals !== removalsBefore) throw new Error('Unable to download the document.');
    await documentFiles.move(part, file);
    return file;
  } catch (error) {
    await documentFiles.remove(part).catch(() => {});
    throw error;
  }
}

async function removeAll() {
  removals += 1;
  await documentFiles.remove(PATH);
  return true;
}

/** "5 MB", in the largest unit that fits; nothing for an unknown size. */
function getSizeFromBytes(size: number | null): string {
  if (size === null) return '';
  const power = Math.max(
    0,
    UNITS.findLastIndex((_, index) => size >= 1024 ** index),
  );
  return `${Math.round(size / 1024 ** power)} ${UNITS[power]}`;
}

export const documentStorage = { checkDirectoryPath, list, download, removeAll, getSizeFromBytes };

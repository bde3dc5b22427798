import type { DocumentFields } from '@/store/records/library';
import { decodeAddress } from '@/utils/addressEncoding';

const FOLDER = 'documents/';

/**
 * The name under which a document is stored: that of its address, or else its id. Encoded, a name of thirty Russian or
 * Chinese letters would be too long for a phone's disk.
 */
export function getFileName({ id, path, type }: Pick<DocumentFields, 'id' | 'path' | 'type'>): string {
  const folder = path.indexOf(FOLDER);
  const start = folder + FOLDER.length;
  const end = path.lastIndexOf(`.${type}`);
  return `${folder >= 0 && end > start ? decodeAddress(path.slice(start, end)) : id}.${type}`;
}

import type { DocumentFields } from '@/store/records/library';

const FOLDER = 'documents/';

/** The name under which a document is stored: that of its address, or else its id. */
export function getFileName({ id, path, type }: Pick<DocumentFields, 'id' | 'path' | 'type'>): string {
  const folder = path.indexOf(FOLDER);
  const start = folder + FOLDER.length;
  const end = path.lastIndexOf(`.${type}`);
  return `${folder >= 0 && end > start ? path.slice(start, end) : id}.${type}`;
}

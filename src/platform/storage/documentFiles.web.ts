import type { DocumentFiles } from '../contracts';

/** A browser opens documents in a tab of their own. */
export const documentFiles: DocumentFiles = {
  documents: '',
  temporary: '',
  isFolder: async () => false,
  list: async () => [],
  download: async () => false,
  readStart: async () => '',
  move: async () => {},
  remove: async () => {},
};

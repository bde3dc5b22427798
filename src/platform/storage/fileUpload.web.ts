import type { FileUpload } from '../contracts';

export const fileUpload: FileUpload = {
  send: () => Promise.reject(new Error('The browser sends no files.')),
};

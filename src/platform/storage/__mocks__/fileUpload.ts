import type { FileUpload } from '../../contracts';

/** Every file is accepted at once. */
export const fileUpload: FileUpload = { send: async () => 200 };

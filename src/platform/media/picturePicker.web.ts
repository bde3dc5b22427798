import type { PicturePicker } from '../contracts';

export const picturePicker: PicturePicker = { pick: async () => undefined };

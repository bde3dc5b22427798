import type { PicturePicker } from '../../contracts';

export const picturePicker: PicturePicker = {
  pick: async source => ({ address: `file:///cache/${source}.jpg`, type: 'image/jpeg' }),
};

import type { ImageCache } from '../../contracts';

export const imageCache: ImageCache = { preload: async () => {} };

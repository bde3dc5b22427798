import { preloadWith } from './preloading';

export const imageCache = preloadWith(
  address =>
    new Promise(resolve => {
      const picture = new Image();
      picture.onload = resolve;
      picture.onerror = resolve;
      picture.src = address;
    }),
);

import { Image } from 'expo-image';
import { preloadWith } from './preloading';

export const imageCache = preloadWith(address => Image.prefetch(address, 'memory-disk'));

import { Image } from 'expo-image';
import { encodeAddress } from '@/utils/addressEncoding';
import { preloadWith } from './preloading';

/** Screens draw from the disk: in the memory, the pictures of a whole campaign would only take up room. */
export const imageCache = preloadWith(address => Image.prefetch(encodeAddress(address), 'disk'));

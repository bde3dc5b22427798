import { Image } from 'expo-image';
import type { PictureProps } from './contracts';

/** Draws what `imageCache` has fetched. */
export const Picture = ({ address, fit = 'cover', style }: PictureProps) => (
  <Image source={address} contentFit={fit} style={style} />
);

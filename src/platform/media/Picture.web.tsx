import { Image } from 'react-native';
import type { PictureProps } from '../contracts';

export const Picture = ({ address, fit = 'cover', isGrey = false, style }: PictureProps) => (
  <Image source={{ uri: address }} resizeMode={fit} style={[style, isGrey && { filter: 'grayscale(1)' }]} />
);

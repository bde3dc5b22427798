import { Image } from 'react-native';
import type { PictureProps } from './contracts';

export const Picture = ({ address, fit = 'cover', style }: PictureProps) => (
  <Image source={{ uri: address }} resizeMode={fit} style={style} />
);

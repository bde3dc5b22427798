import { Image } from 'react-native';
import type { PictureProps } from '../contracts';

export const Picture = ({ address, fit = 'cover', isGrey = false, onLoad, onError, style }: PictureProps) => (
  <Image
    source={{ uri: address }}
    resizeMode={fit}
    onLoad={onLoad}
    onError={onError}
    style={[style, isGrey && { filter: 'grayscale(1)' }]}
  />
);

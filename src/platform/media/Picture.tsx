import { Image } from 'expo-image';
import type { ComponentProps } from 'react';
import { FilterImage, type Filters } from 'react-native-svg/filter-image';
import type { PictureProps } from '../contracts';

const GREYSCALE: Filters = [{ name: 'feColorMatrix', type: 'saturate', values: 0 }];

type GreyStyle = ComponentProps<typeof FilterImage>['style'];

/** Draws what `imageCache` has fetched. */
export const Picture = ({ address, fit = 'cover', isGrey = false, style }: PictureProps) =>
  isGrey ? (
    <FilterImage source={{ uri: address }} resizeMode={fit} filters={GREYSCALE} style={style as GreyStyle} />
  ) : (
    <Image source={address} contentFit={fit} style={style} />
  );

import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '../contracts';
import { retryPicture } from './retryPicture';

/** The toolkit's own picture is three components, which are all rendered again when it begins and ends to load. */
export const Picture = ({ address, fit = 'cover', isGrey = false, onLoad, onError, style }: PictureProps) => (
  <View style={[styles.frame, style]}>
    <img
      key={address}
      src={address}
      alt=""
      draggable={false}
      onLoad={({ currentTarget }) => {
        currentTarget.hidden = false;
        onLoad?.();
      }}
      onError={({ currentTarget: image }) => {
        // Some browsers draw a question mark in its place.
        image.hidden = true;
        retryPicture(image, () => {
          if (image.isConnected) image.src = address;
        });
        onError?.();
      }}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: fit,
        filter: isGrey ? 'grayscale(1)' : undefined,
      }}
    />
  </View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });

import { Pressable } from 'react-native';
import type { YouTubePlayerProps } from '../../contracts';

/** Says "playing" each time it is pressed. */
export const YouTubePlayer = ({ videoId, onReady, onStateChange }: YouTubePlayerProps) => (
  <Pressable testID={`video-${videoId}`} onLayout={onReady} onPress={() => onStateChange?.('playing')} />
);

import { useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewInstance,
} from 'react-native';
import { useStore } from 'react-redux';
import { useKeptRef } from '@/navigation/useKept';
import { getNumStarsToAnimate } from '@/store/selectors/stars';
import type { RootState } from '@/store/state';

/**
 * Properties for the feed's scroll view, which a browser unmounts for every other page: the player comes back to
 * where they were, or to the top when the counter there has new stars to show.
 */
export function useKeptScroll() {
  const store = useStore<RootState>();
  const ref = useRef<ScrollViewInstance>(null);
  const offset = useKeptRef('home feed offset', 0);

  const [start] = useState(() => (getNumStarsToAnimate(store.getState()) <= 0 ? offset.current : 0));
  useLayoutEffect(() => {
    offset.current = start;
    if (start > 0) ref.current?.scrollTo({ y: start, animated: false });
  }, [start, offset]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser reports once more when the scrolling is over, also from a page that has gone.
    if (ref.current) offset.current = nativeEvent.contentOffset.y;
  };
  const scrollProps = Platform.OS === 'web' ? { ref, onScroll, scrollEventThrottle: 1 } : {};
  return { scrollProps, startsAtTop: start <= 0 };
}

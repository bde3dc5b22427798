import { type RefObject, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStableCallback } from '@/hooks/useStableCallback';
import { type LibraryMemory, useLibraryMemory } from './memory';

/** No campaign's or knowledge's card is lower. */
const MIN_CARD_HEIGHT = 190;
const CARDS_PER_SCREEN = 6;

/** Brings a list of cards that a browser has mounted anew back to where the player left it. */
export function useKeptOffset<Row>(
  list: keyof LibraryMemory['offsets'],
  ref: RefObject<FlatList<Row> | null>,
) {
  const { offsets } = useLibraryMemory();
  const [start] = useState(offsets[list]);
  const isRestored = useRef(start === 0);

  const noteOffset = useStableCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser reports once more when the scrolling is over, and with 0 from a page that has gone.
    if (ref.current) offsets[list] = nativeEvent.contentOffset.y;
  });

  const onContentSizeChange = () => {
    if (!isRestored.current) ref.current?.scrollToOffset({ offset: start, animated: false });
    isRestored.current = true;
  };

  const initialNumToRender = Math.ceil(start / MIN_CARD_HEIGHT) + CARDS_PER_SCREEN;
  return { noteOffset, listProps: { ref, onContentSizeChange, initialNumToRender } };
}

import { type RefObject, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStableCallback } from '@/hooks/useStableCallback';
import { type CardList, useOffset } from './kept';

/** No campaign's or knowledge's card is lower. */
const MIN_CARD_HEIGHT = 190;
const CARDS_PER_SCREEN = 6;

/** Brings a list of cards that a browser has mounted anew back to where the player left it. */
export function useKeptOffset<Row>(list: CardList, ref: RefObject<FlatList<Row> | null>) {
  const offset = useOffset(list);
  const [start] = useState(offset.current);
  const isRestored = useRef(start === 0);

  const noteOffset = useStableCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser reports once more when the scrolling is over, and with 0 from a page that has gone.
    if (ref.current) offset.current = nativeEvent.contentOffset.y;
  });

  const onContentSizeChange = () => {
    if (!isRestored.current) ref.current?.scrollToOffset({ offset: start, animated: false });
    isRestored.current = true;
  };

  const initialNumToRender = Math.ceil(start / MIN_CARD_HEIGHT) + CARDS_PER_SCREEN;
  return { noteOffset, listProps: { ref, onContentSizeChange, initialNumToRender } };
}

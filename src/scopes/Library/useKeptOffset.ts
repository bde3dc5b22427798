import { useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useLibraryMemory } from './memory';

/** A closed knowledge card is no lower. */
const MIN_CARD_HEIGHT = 190;
const CARDS_PER_SCREEN = 6;

/** Brings a list of knowledge cards that a browser has mounted anew back to where the player left it. */
export function useKeptOffset<Row>(list: 'campaign' | 'search') {
  const { offsets } = useLibraryMemory();
  const ref = useRef<FlatList<Row>>(null);
  const [start] = useState(offsets[list]);
  const isRestored = useRef(start === 0);

  const noteOffset = useStableCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offsets[list] = nativeEvent.contentOffset.y;
  });

  const onContentSizeChange = () => {
    if (!isRestored.current) ref.current?.scrollToOffset({ offset: start, animated: false });
    isRestored.current = true;
  };

  const initialNumToRender = Math.ceil(start / MIN_CARD_HEIGHT) + CARDS_PER_SCREEN;
  return { noteOffset, listProps: { ref, onContentSizeChange, initialNumToRender } };
}

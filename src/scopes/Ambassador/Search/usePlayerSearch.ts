import { useState } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useTypedDispatch, useTypedSelector } from '@/hooks';
import { actions } from '@/store/actions/ambassador';
import { getSearchCount, getSearchItems, getSearchLoading } from '@/store/selectors/ambassador';
import { useTeamPaging } from '../useTeamPaging';
import { useWillFocus } from '../useWillFocus';

const SEARCH_DELAY = 1500;
const MIN_SEARCH_LENGTH = 3;

/** Searches a while after the last key. One or two characters leave the results as they are; none empties them. */
export function usePlayerSearch() {
  const dispatch = useTypedDispatch();
  const { requireOnline } = useInfo();
  /** Null while nothing was typed since the field was cleared. */
  const [typed, setTyped] = useState<string | null>(null);
  /** Each edit is a search of its own, so that a text whose search has failed can be typed again. */
  const [edits, setEdits] = useState(0);
  const searchContent = typed ?? '';
  const isSearchable = searchContent.length >= MIN_SEARCH_LENGTH;
  const key = isSearchable || typed === '' ? String(edits) : null;

  function onChangeText(text: string) {
    setTyped(text);
    setEdits(count => count + 1);
  }

  function clear() {
    setTyped(null);
    dispatch(actions.cleanSearch());
  }
  useWillFocus(() => dispatch(actions.cleanSearch()));

  const { status, settledKey, listProps } = useTeamPaging({
    pageSize: 20,
    key,
    debounce: key === null ? 0 : SEARCH_DELAY,
    getItems: getSearchItems,
    getCount: getSearchCount,
    request(from, to) {
      if (searchContent) return requireOnline() && actions.searchPlayers(searchContent, from, to);
      clear();
      return false;
    },
  });

  const isWaiting = isSearchable && key !== settledKey;
  const isFetching = useTypedSelector(getSearchLoading);
  const hasRows = useTypedSelector(state => getSearchItems(state).length > 0);
  return {
    searchContent,
    onChangeText,
    clear,
    isLoading: isWaiting || isFetching,
    showsLoader: isWaiting || (isFetching && !hasRows),
    /** An empty list means that nobody matches, and not that the search has failed or was never sent. */
    isAnswered: isSearchable && status !== 'failed',
    listProps,
  };
}

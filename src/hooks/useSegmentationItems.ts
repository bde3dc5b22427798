import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { requireOnline } from '@/components/requireOnline';
import { showFailure } from '@/components/showFailure';
import type { SetInfo } from '@/components/withInfo';
import { signupFetchSegmentationItems } from '@/store/actions/signup';
import type { SegmentationChoice } from '@/store/records/signup';
import { matchesLabel } from '@/store/selectors/signup';
import { useTypedDispatch } from '.';
import { useIsConnected } from './useIsConnected';

/**
 * What a player can choose on a dimension, under the item chosen one dimension up. The screen keeps the items that
 * it has asked for, so that it never shows those of another question. They are loaded anew at each return to it.
 */
export function useSegmentationItems(dimensionId: number, parentId: number | null, setInfo: SetInfo) {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const [items, setItems] = useState<readonly SegmentationChoice[] | null>(null);
  const [query, setQuery] = useState('');

  useEffect(() => {
    if (!isFocused) return;
    setItems(null);
    setQuery('');
  }, [isFocused]);

  const load = useEffectEvent(() => dispatch(signupFetchSegmentationItems('', dimensionId, parentId)));
  const isWanted = isFocused && items === null;
  // A connection that comes back lets it go on.
  // biome-ignore lint/correctness/useExhaustiveDependencies: isConnected is a reason to look again
  useEffect(() => {
    if (!isWanted || !requireOnline(setInfo)) return;
    let isCurrent = true;
    load().then(({ error, payload }) => {
      if (!isCurrent) return;
      if (error) showFailure(setInfo, payload);
      setItems(!error && Array.isArray(payload) ? payload : []);
    });
    return () => {
      isCurrent = false;
    };
  }, [isWanted, isConnected, setInfo]);

  return {
    items: items?.filter(matchesLabel(query)) ?? [],
    isLoading: items === null,
    query,
    onSearch: setQuery,
  };
}

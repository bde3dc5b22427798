import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useTypedDispatch } from '@/hooks';
import { isOnline } from '@/hooks/useIsConnected';
import type { ApiResult } from '@/store/actions/apiAction';
import { signupFetchSegmentationItems } from '@/store/actions/signup';
import { NETWORK_FAILURE } from '@/store/errors';
import type { SegmentationChoice } from '@/store/records/signup';
import { matchesLabel } from '@/store/selectors/signup';
import { wait } from '@/utils/wait';
import { useInfo } from '../banner/useInfo';

const OFFLINE: ApiResult = { error: true, payload: new Error(NETWORK_FAILURE) };
const PAUSE = 1_000;

/**
 * What a player can choose on a dimension, under the item chosen one dimension up. The screen keeps the items that
 * it has asked for, so that it never shows those of another question. They are loaded anew at each return to it.
 */
export function useSegmentationItems(dimensionId: number, parentId: number | null) {
  const { showFailure } = useInfo();
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const [items, setItems] = useState<readonly SegmentationChoice[] | null>(null);
  const [query, setQuery] = useState('');

  const ask = useEffectEvent(async () =>
    isOnline() ? dispatch(signupFetchSegmentationItems('', dimensionId, parentId)) : OFFLINE,
  );

  useEffect(() => {
    if (!isFocused) return;
    let hasLeft = false;
    /** A lost connection is told once; then it goes on as soon as there is one. */
    const load = async (isAgain = false): Promise<void> => {
      const { error, payload } = await ask();
      if (hasLeft) return;
      const isLost = error && payload.message === NETWORK_FAILURE;
      if (error && !(isLost && isAgain)) showFailure(payload);
      if (!isLost) return setItems(!error && Array.isArray(payload) ? payload : []);
      await wait(PAUSE);
      if (!hasLeft) await load(true);
    };
    setItems(null);
    setQuery('');
    load();
    return () => {
      hasLeft = true;
    };
  }, [isFocused, showFailure]);

  const found = useMemo(() => items?.filter(matchesLabel(query)) ?? [], [items, query]);
  return { items: found, isLoading: items === null, query, onSearch: setQuery };
}

import { useLayoutEffect, useMemo, useState } from 'react';
import { useTypedDispatch, useTypedSelector } from '@/hooks';
import { actions } from '@/store/actions/ambassador';
import { createPlayer } from '@/store/records/ambassadorRows';
import {
  getLoadedPlayerById,
  getPlayerActivitiesErrorMessage,
  getPlayerStatsErrorMessage,
} from '@/store/selectors/ambassador';
import { useErrorBanner } from '../useErrorBanner';

/** Loads a player's rates and gives their name and picture, which stay when the lists lose the player. */
export function usePlayer(playerId: number) {
  const dispatch = useTypedDispatch();
  // Before the paint: the slice still holds the rates of the player who was open last.
  useLayoutEffect(() => {
    dispatch(actions.getPlayerStats(playerId));
  }, [dispatch, playerId]);
  useErrorBanner(state => getPlayerStatsErrorMessage(state) || getPlayerActivitiesErrorMessage(state));

  const loaded = useTypedSelector(state => getLoadedPlayerById(state, playerId));
  const [known, setKnown] = useState(loaded);
  if (loaded && loaded !== known) setKnown(loaded);
  return useMemo(() => createPlayer({ ...known, id: playerId }), [known, playerId]);
}

import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { useTypedDispatch, useTypedSelector } from '@/hooks';
import { returnTo } from '@/navigation/navigateTo';
import type { RouteParams } from '@/navigation/routeParams';
import type { RouteName } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import { fetchAvailableChallenges } from '@/store/actions/battle';
import type { Challenge } from '@/store/records/battle';
import { Content } from '@/store/records/content';
import { type Plain, toPlain } from '@/store/records/toPlain';
import { getChallengeById, type Sides, sidesOf } from '@/store/selectors/battle';
import { getPlayerId } from '@/store/selectors/player';

export interface Battle extends Sides {
  challenge: Challenge;
  contents: Plain<Content>[];
  /** What each screen of the flow hands on to the next. */
  params: RouteParams['BattlePlay'];
  /** Replaces the flow's copy of the challenge. */
  keep: (challenge: Challenge) => void;
}

const KeptContext = createContext<[Challenge | undefined, Battle['keep']]>([undefined, () => {}]);

/** The flow plays on a copy of its own: a refresh can take the challenge, or scores still queued, out of the store. */
export const KeepChallenge = ({ children }: { children: ReactNode }) => (
  <KeptContext value={useState<Challenge>()}>{children}</KeptContext>
);

export const leaveBattle = (previousScreen: RouteName | undefined) =>
  returnTo(previousScreen ?? 'BattleDashboard');

/** Gives nothing while a challenge that the store lacks is fetched, and leaves the flow when that doesn't bring it. */
export function useBattle(): Battle | undefined {
  const dispatch = useTypedDispatch();
  const { challengeId = 0, previousScreen } = useParams('BattlePlay');
  const playerId = useTypedSelector(getPlayerId);
  const [kept, keep] = useContext(KeptContext);
  const challenge = useTypedSelector(state =>
    kept?.id === challengeId ? kept : getChallengeById(challengeId)(state),
  );

  useEffect(() => {
    if (challenge) return keep(challenge);
    let isMissing = true;
    dispatch(fetchAvailableChallenges()).then(() =>
      dispatch((_, getState) => {
        if (isMissing && !getChallengeById(challengeId)(getState())) leaveBattle(previousScreen);
      }),
    );
    return () => {
      isMissing = false;
    };
  }, [challenge, challengeId, previousScreen, keep, dispatch]);

  return useMemo(
    () =>
      challenge && {
        ...sidesOf(challenge, playerId),
        challenge,
        contents: challenge.challengeContents.toArray().map(({ content }) => toPlain(content ?? Content())),
        params: { challengeId, previousScreen },
        keep,
      },
    [challenge, playerId, challengeId, previousScreen, keep],
  );
}

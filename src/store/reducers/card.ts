import { List } from 'immutable';
import { ACTIVITY_TYPE_CARD, CARD_TYPE, CHALLENGE_STATUS } from '@/utils/constants';
import type { Action } from '../actions/apiAction';
import {
  ACCEPT_CHALLENGE_LOCALLY,
  type acceptChallengeLocally,
  DECLINE_CHALLENGE_FROM_STATE,
  type declineChallengeFromState,
  FINISH_CHALLENGE_LOCALLY,
  type finishChallengeLocally,
} from '../actions/battle';
import {
  FETCH_CARDS,
  FETCH_ONGOING_ACTIVITY_REPORT_CARDS,
  READ_ACTIVITY_LOCAL,
  type readActivityLocal,
} from '../actions/cards';
import { Card, Cards } from '../records/activity';
import { createReducer, onList, onSuccess } from './createReducer';
import { changeFirst, withoutFirst } from './lists';
import { toCard } from './toCard';

/** The server lists a challenge as waiting until it has heard of the answer given on this device. */
const markAnswered = (answeredIds: List<number>) => (card: Card) =>
  card.typeId === CARD_TYPE.CHALLENGE && card.challenge?.id && answeredIds.includes(card.challenge.id)
    ? card.set('challenge', card.challenge.set('answered', true))
    : card;

/** The live reports share one card at the end of the feed; an empty reply removes it. */
function replaceLiveReports(state: Cards, { payload }: Action): Cards {
  if (payload && !Array.isArray(payload)) return state;
  const reports = Card({ typeId: CARD_TYPE.ONGOING_ACTIVITY_REPORT, ongoingActivityReport: payload });
  const others = state.cards.filter(card => card.ongoingActivityReport.isEmpty());
  return state.set('cards', reports.ongoingActivityReport.isEmpty() ? others : others.push(reports));
}

const isOfChallenge = (challengeId: number | null) => (card: Card) =>
  card.typeId === CARD_TYPE.CHALLENGE && card.challenge?.id === challengeId;

const markAsRead = (state: Cards, { payload: activityId }: ReturnType<typeof readActivityLocal>) =>
  state.update('cards', cards =>
    changeFirst(
      cards,
      ({ typeId, activity }) => typeId === CARD_TYPE.ACTIVITY && activity?.id === activityId,
      card => {
        const part = ['activity', ACTIVITY_TYPE_CARD[card.activity?.typeId ?? 0] ?? ''];
        return card.getIn(part) ? card.setIn([...part, 'alreadyPlayed'], true) : card;
      },
    ),
  );

function finishChallenge(
  state: Cards,
  { challengeId, challengeStatus }: ReturnType<typeof finishChallengeLocally>,
): Cards {
  const setStatus = (card: Card) =>
    card.update('challenge', challenge => challenge && challenge.set('statusId', challengeStatus));
  return state
    .update('answeredChallengesIds', ids => withoutFirst(ids, id => id === challengeId))
    .update('cards', cards =>
      challengeStatus === CHALLENGE_STATUS.PLAYED
        ? withoutFirst(cards, isOfChallenge(challengeId))
        : changeFirst(cards, isOfChallenge(challengeId), setStatus),
    );
}

export const cardReducer = createReducer(Cards(), {
  [FETCH_CARDS]: onList((state, items) =>
    state.set('cards', List(items.map(item => toCard(item))).map(markAnswered(state.answeredChallengesIds))),
  ),
  [FETCH_ONGOING_ACTIVITY_REPORT_CARDS]: onSuccess(replaceLiveReports),
  [READ_ACTIVITY_LOCAL]: markAsRead,
  [ACCEPT_CHALLENGE_LOCALLY]: (state, { payload }: ReturnType<typeof acceptChallengeLocally>) =>
    state.update('answeredChallengesIds', ids => ids.push(payload)),
  [FINISH_CHALLENGE_LOCALLY]: finishChallenge,
  [DECLINE_CHALLENGE_FROM_STATE]: (state, { challengeId }: ReturnType<typeof declineChallengeFromState>) =>
    state.update('cards', cards => withoutFirst(cards, isOfChallenge(challengeId))),
});

import { List } from 'immutable';
import { addStars, type Stars } from '@/utils/stars';
import {
  FETCH_RUNNING_PLAYER_SCORES_AND_COMPLETION,
  type ScoreAndCompletionUpdate,
  UPDATE_LOCAL_SCORE_AND_COMPLETION,
} from '../actions/campaign';
import { ContentCompletion, PlayerScoreAndCompletion, Score } from '../records/score';
import { createReducer, onObject } from './createReducer';

const withStars = (completion: ContentCompletion, stars: Stars) =>
  completion
    .set('questionStar', completion.questionStar || stars.questionStar)
    .set('chronoStar', completion.chronoStar || stars.chronoStar)
    .set('bonusStar', completion.bonusStar || stars.bonusStar);

const withGain = (campaign: PlayerScoreAndCompletion, gain: Stars) =>
  campaign
    .set('nbQuestionStar', campaign.nbQuestionStar + Number(gain.questionStar))
    .set('nbChronoStar', campaign.nbChronoStar + Number(gain.chronoStar))
    .set('nbBonusStar', campaign.nbBonusStar + Number(gain.bonusStar));

/** The points count in the campaign that was played, the stars in each running one that holds the content. */
function addScore(state: Score, { payload }: ScoreAndCompletionUpdate): Score {
  const details = payload.scoreAndCompletionDetails;
  const { activityId, multilingualId, questionPoints, chronoPoints, bonusPoints } = details;
  const completions = state.runningContentsCompletions;
  const ofContent = [...completions.toKeyedSeq().filter(held => held.multilingualId === multilingualId)];
  const [, held] = ofContent.find(([, completion]) => completion.activityId === activityId) ?? [];
  const { stars, gain } = addStars(held ?? {}, details);
  const campaigns = new Set(ofContent.map(([, completion]) => completion.activityId));

  return state
    .set(
      'runningContentsCompletions',
      ofContent.reduce(
        (list, [index, completion]) => list.set(index, withStars(completion, stars)),
        completions,
      ),
    )
    .set(
      'runningPlayerScoresAndCompletions',
      state.runningPlayerScoresAndCompletions.map(campaign => {
        const starred = campaigns.has(campaign.activityId) ? withGain(campaign, gain) : campaign;
        return campaign.activityId === activityId
          ? starred.set('score', campaign.score + questionPoints + chronoPoints + bonusPoints)
          : starred;
      }),
    );
}

export const scoreReducer = createReducer<Score>(Score(), {
  [FETCH_RUNNING_PLAYER_SCORES_AND_COMPLETION]: onObject((state, reply) => {
    const { activitiesRunningScoreAndCompletions: scores, contentsRunningCompletions: completions } = reply;
    if (!Array.isArray(scores) || !Array.isArray(completions)) return state;
    return state
      .set('runningPlayerScoresAndCompletions', List(scores.map(item => PlayerScoreAndCompletion(item))))
      .set('runningContentsCompletions', List(completions.map(item => ContentCompletion(item))));
  }),
  [UPDATE_LOCAL_SCORE_AND_COMPLETION]: addScore,
});

import { List } from 'immutable';
import { localToday, parseUtc } from '@/utils/days';
import { addStars, countStars, type HeldStars, type Points } from '@/utils/stars';
import {
  type ContentCompletionUpdate,
  FETCH_AVAILABLE_ACTIVITIES,
  FETCH_CATEGORIES,
  FETCH_DOCUMENTS,
  FETCH_FILTERED_KNOWLEDGES,
  FETCH_KNOWLEDGES_FOR_ACTIVITY_ID,
  FETCH_SEARCHED_DOCUMENTS,
  INCREMENT_REPLAY,
  INITIALIZE_REPLAY,
  RESET_ALL_KNOWLEDGES,
  RESET_KNOWLEDGES_FILTERED,
  RESET_SEARCHED_DOCUMENTS,
  SET_DAILYSERIE_QUESTION_PLAYED,
  UPDATE_LOCAL_CONTENT_COMPLETION,
} from '../actions/library';
import {
  Category,
  Document,
  Library,
  LibraryActivity,
  LibraryKnowledge,
  Replay,
  ScoreCompletion,
} from '../records/library';
import { withoutGaps } from '../records/record';
import { createReducer, onList, onObject } from './createReducer';
import { changeFirst, withPage } from './lists';

const toKnowledges = (items: unknown[]) => items.map(item => LibraryKnowledge(item));

/** The end as the server sent it: our records only know its day. */
function sentEnd(item: unknown): number {
  const { activity } = (item ?? {}) as { activity?: { endDate?: unknown } | null };
  return Number(parseUtc(activity?.endDate)) || 0;
}

/** The reply tells nothing about the contents of a campaign: those that were loaded earlier stay. */
function withActivities(state: Library, items: unknown[]): Library {
  const loaded = new Map(state.availableActivities.map(entry => [entry.activity?.id, entry.knowledges]));
  const latestFirst = List(items).sortBy(item => -sentEnd(item));
  return state.set(
    'availableActivities',
    latestFirst.map(item => {
      const entry = LibraryActivity({ ...(item as object), knowledges: null });
      return entry.set('knowledges', loaded.get(entry.activity?.id) ?? List());
    }),
  );
}

/** Adds the stars that a content has gained to those of its campaign. */
export function getUpdatedActivityWithCompletion(
  entry: LibraryActivity,
  oldStars: HeldStars,
  newStars: HeldStars,
): LibraryActivity {
  const totalNbStars = entry.totalNbStars + countStars(newStars) - countStars(oldStars);
  const completion = Math.min(100, Math.ceil((totalNbStars * 100) / entry.maxStars));
  return entry.set('totalNbStars', totalNbStars).set('completion', completion);
}

const NO_POINTS: Points = { questionPoints: 0, chronoPoints: 0, bonusPoints: 0 };

function completeContent(state: Library, { payload }: ContentCompletionUpdate): Library {
  const { contentId, mock } = payload;
  const [questionPoints, chronoPoints, bonusPoints] = payload.replayScore;
  const points = mock ? NO_POINTS : { questionPoints, chronoPoints, bonusPoints };

  const isPlayed = ({ content }: LibraryKnowledge) => content?.id === contentId;
  const play = (knowledge: LibraryKnowledge) =>
    isPlayed(knowledge)
      ? knowledge.update('scoreCompletion', held => ScoreCompletion(addStars(held, points).stars))
      : knowledge;

  return state
    .update('knowledgesFiltered', knowledges => knowledges.map(play))
    .update('availableActivities', activities =>
      activities.map(entry => {
        const played = entry.knowledges.findLast(isPlayed);
        if (!played) return entry;
        return getUpdatedActivityWithCompletion(
          entry.update('knowledges', knowledges => knowledges.map(play)),
          played.scoreCompletion,
          play(played).scoreCompletion,
        );
      }),
    );
}

const onDocuments = (list: 'documents' | 'searchedDocuments') =>
  onObject<Library>((state, { documents, count }, { meta }) => {
    if (!Array.isArray(documents)) return state;
    const page = withoutGaps(documents).map(item => Document(item));
    const filled = state.update(list, held => withPage(held, page, !meta?.overwrite));
    const isCounted = list === 'documents' && meta?.overwrite && typeof count === 'number';
    return isCounted ? filled.set('documentsCount', count) : filled;
  });

export const libraryReducer = createReducer<Library>(Library(), {
  [FETCH_AVAILABLE_ACTIVITIES]: onList(withActivities),
  [FETCH_KNOWLEDGES_FOR_ACTIVITY_ID]: onList((state, items, { meta }) =>
    state.update('availableActivities', activities =>
      changeFirst(
        activities,
        ({ activity }) => activity?.id === meta?.activityId,
        entry => entry.set('knowledges', List(toKnowledges(items))),
      ),
    ),
  ),
  [FETCH_FILTERED_KNOWLEDGES]: onList((state, items, { meta }) =>
    state.update('knowledgesFiltered', held => withPage(held, toKnowledges(items), Boolean(meta?.wantMore))),
  ),
  [RESET_KNOWLEDGES_FILTERED]: state => state.set('knowledgesFiltered', List()),
  [RESET_ALL_KNOWLEDGES]: state => state.set('availableActivities', List()).set('knowledgesFiltered', List()),
  [UPDATE_LOCAL_CONTENT_COMPLETION]: completeContent,

  [INITIALIZE_REPLAY]: state =>
    state.replay.currentDate === localToday()
      ? state
      : state.set('replay', Replay({ currentDate: localToday() })),
  [INCREMENT_REPLAY]: state =>
    state.update('replay', replay =>
      replay.currentDate === localToday()
        ? replay.update('nbContentsPlayedToday', count => count + 1)
        : replay.set('currentDate', localToday()).set('nbContentsPlayedToday', 1),
    ),
  [SET_DAILYSERIE_QUESTION_PLAYED]: state =>
    state.update('replay', replay => replay.set('dailySerieQuestionPlayed', true)),

  [FETCH_DOCUMENTS]: onDocuments('documents'),
  [FETCH_SEARCHED_DOCUMENTS]: onDocuments('searchedDocuments'),
  [RESET_SEARCHED_DOCUMENTS]: state => state.set('searchedDocuments', List()),
  [FETCH_CATEGORIES]: onList((state, items) =>
    state.set('categories', List(items.map(item => Category(item)))),
  ),
});

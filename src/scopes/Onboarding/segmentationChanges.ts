import type { ApiAction, ApiResult } from '@/store/actions/apiAction';
import { clearPlayerSegmentation } from '@/store/actions/player';
import { getPlayerSegmentationOnDimension, isPlayerActive } from '@/store/selectors/player';
import type { Thunk } from '@/store/state';

/** Settles when all changes that were begun have ended. */
let earlierChanges: Promise<unknown> = Promise.resolve();

/** Runs a change of the player's segmentation after all earlier ones: each reply replaces the whole of it. */
export const inTurn =
  <R>(change: Thunk<Promise<R>>): Thunk<Promise<R>> =>
  dispatch => {
    const result = earlierChanges.then(() => dispatch(change));
    earlierChanges = result.catch(() => {});
    return result;
  };

export const changeSegmentation = (action: ApiAction): Thunk<Promise<ApiResult>> =>
  inTurn(dispatch => dispatch(action));

/** Takes an answer back. Whoever plays already has all answers that are needed, and keeps them. */
const clearAnswer =
  (dimensionId: number): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isHeld = getPlayerSegmentationOnDimension(dimensionId)(getState()) !== undefined;
    if (isHeld && !isPlayerActive(getState())) await dispatch(clearPlayerSegmentation({ dimensionId }));
  };

export const clearAnswers =
  (dimensionIds: readonly number[]): Thunk<Promise<unknown>> =>
  dispatch =>
    Promise.all(dimensionIds.map(dimensionId => dispatch(inTurn(clearAnswer(dimensionId)))));

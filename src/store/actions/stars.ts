import { apiAction } from './apiAction';

export const STAR_GET_CONTENT_STARS = 'STAR_GET_CONTENT_STARS';
const getContentStars = () =>
  apiAction({ type: STAR_GET_CONTENT_STARS, expects: 'object', route: '/api/Players/contentsWithStars' });

export const STAR_RESET_NUM_STARS_TO_ANIMATE = 'STAR_RESET_NUM_STARS_TO_ANIMATE';
const resetNumStarsToAnimate = () => ({ type: STAR_RESET_NUM_STARS_TO_ANIMATE });

export const actions = { getContentStars, resetNumStarsToAnimate };

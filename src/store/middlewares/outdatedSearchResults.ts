import type { Middleware } from 'redux';
import type { Action } from '../actions/apiAction';

/**
 * Keeps results from the reducers when their list has been asked for something else, or was emptied, since then:
 * they would stand under a text or a filter that did not find them.
 */
export const outdatedSearchResultsMiddleware: Middleware = () => {
  const lastSearches = new Map<string, string | undefined>();

  return next => value => {
    const { phase, search } = (value as Action).meta ?? {};
    if (!search) return next(value);
    const isAnswer = phase === 'success' || phase === 'failure';
    if (!isAnswer) lastSearches.set(search.list, search.text);
    return lastSearches.get(search.list) === search.text ? next(value) : value;
  };
};

import { getLanguage } from '@/i18n';
import { storageOrigin } from '@/platform/config/settings';
import { getInstanceId } from '../selectors/app';
import type { Thunk } from '../state';
import { type Action, apiAction } from './apiAction';
import { clientToSUrl, velmoraToSUrl } from './app';

export const CHECK_TOS_EXIST = 'CHECK_TOS_EXIST';

/** The terms in the player's language, or else in the one that serves for all others; empty where there are none. */
const findTerms =
  (kind: 'velmora' | 'client', instanceId: string): Thunk<Promise<string>> =>
  async dispatch => {
    const baseUrl = storageOrigin(instanceId);
    for (const language of [getLanguage(), 'default']) {
      const route = `/tos/${kind}/${language}.pdf`;
      const url = baseUrl + route;
      const result = await dispatch(
        apiAction({ type: CHECK_TOS_EXIST, expects: 'anything', baseUrl, route, meta: { url } }),
      );
      if (!result.error) return url;
    }
    return '';
  };

/** The terms of a company that has been left meanwhile count no more. */
const setTerms =
  (kind: 'velmora' | 'client', toAction: (url: string) => Action) =>
  (instanceId: string): Thunk =>
  async (dispatch, getState) => {
    const url = await dispatch(findTerms(kind, instanceId));
    if (instanceId === getInstanceId(getState())) await dispatch(toAction(url));
  };

export const setVelmoraToSUrl = setTerms('velmora', velmoraToSUrl);
export const setClientToSUrl = setTerms('client', clientToSUrl);

import { getLanguage } from '@/i18n';
import { storageOrigin } from '@/platform/settings';
import type { Thunk } from '../state';
import { apiAction } from './apiAction';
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
      const result = await dispatch(apiAction({ type: CHECK_TOS_EXIST, baseUrl, route, meta: { url } }));
      if (!result.error) return url;
    }
    return '';
  };

export const setVelmoraToSUrl =
  (instanceId: string): Thunk =>
  async dispatch =>
    dispatch(velmoraToSUrl(await dispatch(findTerms('velmora', instanceId))));

export const setClientToSUrl =
  (instanceId: string): Thunk =>
  async dispatch =>
    dispatch(clientToSUrl(await dispatch(findTerms('client', instanceId))));

import { applyMiddleware, createStore, type StoreEnhancer } from 'redux';
import { thunk } from 'redux-thunk';
import { apiMiddleware } from '@/store/middlewares/api';
import { lateProfileMiddleware } from '@/store/middlewares/lateProfile';
import { lifecycleMiddleware } from '@/store/middlewares/lifecycle';
import { offlineHandlerMiddleware } from '@/store/middlewares/offlineHandler';
import { rootReducer } from '@/store/rootReducer';
import type { Dispatch, RootState } from '@/store/state';

/** The app's store without anything saved. */
export function makeStore() {
  const chain = applyMiddleware(
    offlineHandlerMiddleware,
    apiMiddleware,
    lifecycleMiddleware,
    thunk,
    lateProfileMiddleware,
  ) as StoreEnhancer<{ dispatch: Dispatch }>;
  return createStore<RootState, never, { dispatch: Dispatch }, never>(rootReducer as never, chain);
}

import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useInfo } from '@/components/banner/useInfo';
import { useTypedDispatch, useTypedSelector } from '@/hooks';
import { isOnline } from '@/hooks/useIsConnected';
import { usePaging } from '@/hooks/usePaging';
import type { Navigation } from '@/navigation/goBack';
import type { CategoryChoice } from '@/navigation/routeParams';
import { useKeptRef } from '@/navigation/useKept';
import { useParams } from '@/navigation/useParams';
import { fetchDocuments } from '@/store/actions/library';
import { getDocuments } from '@/store/selectors/library';
import type { RootState } from '@/store/state';
import { wait } from '@/utils/wait';
import { countDocuments, PAGE_SIZE } from '../pages';
import { VisitContext } from './useVisit';

/** Placeholders that stay less long would only flicker. */
const MIN_LOADING_TIME = 300;

const ALL_DOCUMENTS: CategoryChoice = { categoryId: undefined, categoryLabel: '', categoryFilter: {} };

/** The choice of the category picker stays in force until it makes another. */
function useCategory() {
  const kept = useKeptRef('library category', ALL_DOCUMENTS);
  const category = { ...kept.current, ...useParams('LibraryDashboard/Documents') };
  useEffect(() => {
    kept.current = category;
  });
  return category;
}

/** The documents of the chosen category: a first page at each visit, then page by page. */
export function useDocuments() {
  const dispatch = useTypedDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation<Navigation>();
  const { showFailure } = useInfo();
  const visit = useContext(VisitContext);
  const { shouldRefresh } = useParams('LibraryDashboard/Documents');
  const { categoryFilter, categoryLabel } = useCategory();
  const { documents, documentsCount } = useTypedSelector(getDocuments);
  const [areRestored] = useState(documents.length > 0);

  const key = JSON.stringify(categoryFilter);
  const paging = usePaging({
    key,
    keptAs: 'documents',
    pageSize: PAGE_SIZE,
    async load({ start }) {
      if (!isOnline()) return undefined;
      const page = dispatch(fetchDocuments(categoryFilter, start, start + PAGE_SIZE, start === 0));
      const [result] = await Promise.all([page, wait(MIN_LOADING_TIME)]);
      return result;
    },
    hasMore(reply) {
      const held = getDocuments(store.getState());
      return countDocuments(reply) > 0 && held.documents.length < held.documentsCount;
    },
    // An empty list says it in place of its rows, and a further page below them.
    onError: (error, { start }) => start === 0 && rows.length > 0 && showFailure(error),
  });
  /** Those of another category are not shown under this one. */
  const { loadedKey } = paging;
  const rows = loadedKey === key || (loadedKey === undefined && areRestored) ? documents : [];

  const arrive = useEffectEvent(() => {
    // The way back from the viewer spares the list once.
    if (shouldRefresh === false) navigation.setParams({ shouldRefresh: undefined });
    else if (paging.status !== 'loading') paging.refresh();
  });
  useEffect(() => {
    if (visit) arrive();
  }, [visit]);

  const isCounted = paging.status === 'loaded' || rows.length > 0;
  return { rows, count: isCounted ? documentsCount : null, categoryLabel, paging };
}

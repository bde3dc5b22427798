import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { useTypedDispatch } from '@/hooks';
import { usePaging } from '@/hooks/usePaging';
import type { ApiAction, ApiResult } from '@/store/actions/apiAction';
import type { RootState } from '@/store/state';

interface TeamPagingOptions extends Pick<Parameters<typeof usePaging>[0], 'pageSize' | 'key' | 'debounce'> {
  getItems: (state: RootState) => readonly unknown[];
  getCount: (state: RootState) => number;
  /** The request for the rows from `from` up to, but without, `to`; false when none is to be sent. */
  request: (from: number, to: number) => ApiAction | false;
  /** When the first page is not sent, as when offline, the saved rows stand for it and can be gone on from. */
  keepsSavedRows?: boolean;
}

const SAVED_ROWS: ApiResult = { payload: {} };

/** A server whose total is too high would be asked for its next page without end. */
const isEmptyPage = (reply: unknown) =>
  reply !== SAVED_ROWS.payload && !(reply as { results?: unknown[] } | undefined)?.results?.length;

/** Pages a list of the team manager's slice: from the rows that are held, up to the server's total. */
export function useTeamPaging({ getItems, getCount, request, keepsSavedRows, ...paging }: TeamPagingOptions) {
  const dispatch = useTypedDispatch();
  const store = useStore<RootState>();
  const countRows = () => getItems(store.getState()).length;

  const { status, settledKey, refresh, more, onScroll } = usePaging({
    ...paging,
    async load({ start }) {
      const from = start === 0 ? 0 : countRows();
      const action = request(from, from + paging.pageSize);
      if (action) return dispatch(action);
      return keepsSavedRows && start === 0 ? SAVED_ROWS : undefined;
    },
    hasMore: reply => !isEmptyPage(reply) && countRows() < getCount(store.getState()),
  });

  const listProps = useMemo(
    () =>
      ({
        onEndReached: more,
        onEndReachedThreshold: 0.1,
        onScroll,
        showsVerticalScrollIndicator: false,
        overScrollMode: 'never',
      }) as const,
    [more, onScroll],
  );
  return { status, settledKey, refresh, listProps };
}

/** What ties a list to its paging. */
export type PagedListProps = ReturnType<typeof useTeamPaging>['listProps'];

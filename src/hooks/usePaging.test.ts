import { act, renderHook } from '@testing-library/react-native';
import type { ApiResult } from '@/store/actions/apiAction';
import { pass } from '../../tests/time';
import { type PageRequest, usePaging } from './usePaging';

const rows = (length: number): ApiResult => ({ payload: Array.from({ length }) });
const REFUSED: ApiResult = { error: true, payload: new Error('Refused') };
const AT_END = {
  nativeEvent: {
    contentOffset: { y: 900 },
    contentSize: { height: 1500 },
    layoutMeasurement: { height: 600 },
  },
} as Parameters<ReturnType<typeof usePaging>['retryOnScroll']>[0];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function openList(firstKey?: string | null) {
  const asked: (PageRequest & { answer(result: ApiResult): void })[] = [];
  const onError = jest.fn();
  const load = (page: PageRequest) => new Promise<ApiResult>(answer => asked.push({ ...page, answer }));
  const { result, rerender } = await renderHook(
    ({ key }: { key?: string | null }) => usePaging({ pageSize: 20, load, onError, key, debounce: 500 }),
    { initialProps: { key: firstKey } },
  );
  return {
    paging: result,
    onError,
    type: (key: string | null) => rerender({ key }),
    pages: () => asked.map(({ key, start }) => `${key}${start}`),
    answer: (reply: ApiResult, index = -1) => act(async () => asked.at(index)?.answer(reply)),
    reachEnd: () => act(async () => result.current.more()),
  };
}

test('45 rows take three requests, one at a time', async () => {
  const { paging, pages, answer, reachEnd } = await openList();
  await reachEnd();
  await act(async () => void paging.current.refresh());
  for (const length of [20, 20, 5]) {
    await reachEnd();
    await answer(rows(length));
    await reachEnd();
  }
  expect(pages()).toEqual(['0', '20', '40']);
  expect(paging.current.status).toBe('ended');
});

test('a failed page is asked for again once for each new scrolling, and not when the end is reported', async () => {
  const { paging, pages, answer, reachEnd, onError } = await openList('a');
  await answer(rows(20));
  await reachEnd();
  await answer(REFUSED);
  await reachEnd();
  for (let event = 0; event < 3; event++) {
    await act(async () => paging.current.retryOnScroll(AT_END));
    await answer(REFUSED);
  }
  expect(pages()).toEqual(['a0', 'a20', 'a20']);
  expect(onError).toHaveBeenCalledTimes(2);
});

test('only the last text is searched, from its start, and the outcome of an earlier one changes nothing', async () => {
  const { paging, pages, answer, reachEnd, type, onError } = await openList('a');
  await answer(rows(20));
  await reachEnd();
  await type('ab');
  await pass(400);
  await type('abc');
  await pass(500);
  await answer(REFUSED, 1);
  expect(paging.current.status).toBe('loading');
  await answer(rows(20));
  await type(null);
  await reachEnd();
  await pass(500);
  expect(pages()).toEqual(['a0', 'a20', 'abc0']);
  expect(onError).not.toHaveBeenCalled();
  expect(paging.current.status).toBe('idle');
});

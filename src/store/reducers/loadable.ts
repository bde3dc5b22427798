import type { Action } from '../actions/apiAction';
import { toCount, withoutGaps } from '../records/record';
import { type Handler, onObject, typedHandle } from './createReducer';
import { withPage } from './lists';

/** A part of a slice that one request fills. */
export interface Loadable {
  loading: boolean;
  errorMessage: string;
  /** The request that was sent last. */
  transaction?: string;
}
export const LOADABLE: Loadable = { loading: false, errorMessage: '' };

export interface PagedList<Row> extends Loadable {
  items: readonly Row[];
  /** How many the server has. */
  count: number;
}
export const newList = <Row>(): PagedList<Row> => ({ ...LOADABLE, items: [], count: 0 });

const withStatus = <Part extends Loadable>(part: Part, status: Partial<Loadable>): Part => ({
  ...part,
  ...status,
});

export const messageOf = ({ payload }: Action) => (payload as Error).message;

/** The outcome of an earlier request may be about another campaign, player or search. */
const isOutdated = (part: Loadable, { meta }: Action) =>
  meta?.phase !== 'start' && meta?.transaction !== part.transaction;

interface Steps<Part> {
  /** What the part gives up when its request starts. */
  start?: Handler<Part>;
  success: (part: Part, reply: Readonly<Record<string, unknown>>, action: Action) => Part;
}

/** A part is loading until its newest request is answered, and keeps the message of a failure for its screen. */
export function loadedPart<Part extends Loadable>({ start, success }: Steps<Part>): Handler<Part> {
  const handle = typedHandle<Part>({
    start: (part, action) =>
      withStatus(start?.(part, action) ?? part, {
        loading: true,
        errorMessage: '',
        transaction: action.meta?.transaction,
      }),
    success: onObject(success),
    failure: (part, action) => withStatus(part, { errorMessage: messageOf(action) }),
    finish: part => withStatus(part, { loading: false }),
  });
  return (part, action) => (isOutdated(part, action) ? part : handle(part, action));
}

const isFurtherPage = ({ meta }: Action) => Boolean(meta?.from);

/** A first page takes the place of the rows, of which `emptied` goes when it is asked for; further ones follow. */
export const loadedList = <Row>(createRow: (row: object) => Row, emptied: Partial<PagedList<NoInfer<Row>>>) =>
  loadedPart<PagedList<Row>>({
    start: (list, action) => (isFurtherPage(action) ? list : { ...list, ...emptied }),
    success(list, { results, count }, action): PagedList<Row> {
      if (!Array.isArray(results)) return list;
      const rows = withoutGaps(results).map(row => createRow(row));
      return { ...list, items: withPage(list.items, rows, isFurtherPage(action)), count: toCount(count) };
    },
  });

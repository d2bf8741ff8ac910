import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import type { RequestError } from '@/services/request-error';
import { type Ending, ListFooter } from './list-footer';
import { cacheResponse, getCachedResponse } from './response-cache';
import { type RefetchOptions, reuseUnchanged, useRefetch } from './use-refetch';
import { useRequestEffect } from './use-request-effect';

type Fields = Record<string, unknown>;

/** Type of the value at a dotted path of a record: `ValueAt<ReverseOrderPage, 'reverseTradeOrderPaging.data'>`. */
type ValueAt<Value, Path extends string> = Path extends `${infer Name}.${infer Rest}`
  ? ValueAt<Field<Value, Name>, Rest>
  : Field<Value, Path>;
type Field<Value, Name> = Name extends keyof NonNullable<Value> ? NonNullable<Value>[Name] : unknown;
type Row<Answer, Path extends string> =
  NonNullable<ValueAt<Answer, Path>> extends readonly (infer Element)[] ? Element : unknown;

const getAt = (record: unknown, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as Fields | undefined)?.[name], record);

function setAt(record: unknown, path: string, value: unknown): Fields {
  const [name = '', ...rest] = path.split('.');
  const fields = record as Fields | undefined;
  return { ...fields, [name]: rest.length ? setAt(fields?.[name], rest.join('.'), value) : value };
}

interface Page {
  /** Starts at 1. */
  pageNo: number;
  pageSize: number;
}

interface Options<Args, Answer, DataPath extends string> extends RefetchOptions {
  getData: (args: Args) => Promise<Answer>;
  /** Initial filters. Can also set the page size, 10 by default. */
  initArgs?: NoInfer<Partial<NonNullable<Args> & Page>>;
  /** Path of the rows in a response, "data" by default. May be dotted. */
  dataPath?: DataPath;
  totalPath?: string;
}

/**
 * Loads a paginated list, and refetches it when it may have changed.
 *
 *     const orders = usePagination({
 *       getData: getApiDistributeOrderPage,
 *       initArgs: { settleStatus: 'SETTLE' },
 *     });
 *
 *     <Tabs page={STATES.indexOf(orders.args.settleStatus)} onChange={index => orders.setArgs(…)} />
 *     <PagedList pages={orders} renderItem={({ item }) => <OrderCard order={item} />} />
 *
 * The list always contains the first pages for the filters in `args`. Responses for other filters are ignored.
 */
export function usePagination<Args, Answer, const DataPath extends string = 'data'>({
  getData,
  initArgs,
  dataPath = 'data' as DataPath,
  totalPath = 'total',
  isOnShow,
  showsCached = false,
}: Options<Args, Answer, DataPath>) {
  type PagedArgs = NonNullable<Args> & Page;
  type Filters = Partial<PagedArgs>;
  type Rows = Row<Answer, DataPath>[];
  /** Loads the pages from `from` to `args.pageNo` and keeps the ones before. */
  interface Request {
    args: PagedArgs;
    from: number;
    reason: 'newFilters' | 'nextPage' | 'refresh' | 'background';
  }
  interface State {
    pages: Rows[];
    answer?: Answer;
    completed?: Request;
    error?: RequestError;
  }

  const { locale } = useIntl();
  const [initial] = useState(() => ({ pageNo: 1, pageSize: 10, ...initArgs }) as PagedArgs);
  const cacheKey = (args: PagedArgs) =>
    showsCached ? locale + JSON.stringify({ ...args, pageNo: 1 }) : undefined;
  /** A response that is a plain array contains all rows. */
  const rowsOf = (answer?: Answer) =>
    (Array.isArray(answer) ? answer : (getAt(answer, dataPath) ?? [])) as Rows;
  const totalOf = (answer?: Answer) => Number(getAt(answer, totalPath) ?? 0);
  const [state, setState] = useState<State>(() => {
    const answer = getCachedResponse(getData, cacheKey(initial));
    return { answer, pages: answer ? [rowsOf(answer)] : [] };
  });
  const [request, setRequest] = useState<Request>({ args: initial, from: 1, reason: 'background' });

  const isFetching = state.completed !== request;
  const isRefetch = state.answer !== undefined && ['refresh', 'background'].includes(request.reason);
  const refetching = isFetching && isRefetch;
  const loading = isFetching && !refetching;
  const error = isFetching ? undefined : state.error;
  const rows = state.pages.flat() as Rows;
  const reportedTotal = totalOf(state.answer);
  // Some back ends report a total that is too high. Then the last page is empty.
  const isAtEnd =
    state.pages.at(-1)?.length === 0 && state.pages.length * request.args.pageSize >= reportedTotal;
  const total = isAtEnd ? rows.length : reportedTotal;
  const hasMore = total > rows.length;

  /** Whether the visible rows belong to the filters before this request. */
  const hasOldRows = (latest: Request) => latest.reason === 'newFilters' && latest !== state.completed;
  const reload = (reason: 'refresh' | 'background') =>
    setRequest(latest => ({
      args: latest.args,
      from: 1,
      reason: hasOldRows(latest) ? 'newFilters' : reason,
    }));

  const { onRequest, onFailure } = useRefetch({
    refetch: () => reload('background'),
    clear: () => setState({ pages: [] }),
    isOnShow,
  });

  useRequestEffect(
    [request],
    async isLatest => {
      const { args, from, reason } = request;
      if (from === 1) onRequest();
      const pages = state.pages.slice(0, from - 1);
      let answer: Answer;
      // One page at a time, so that refetching a long list doesn't send forty requests at once.
      do {
        const page = { ...args, pageNo: pages.length + 1 };
        // Without a toast: the list shows the error itself, and a background refetch fails silently.
        answer = await (reason === 'refresh' && isRefetch ? getData(page) : quietly(() => getData(page)));
        if (!isLatest()) return;
        pages.push(rowsOf(answer));
        if (page.pageNo === 1) cacheResponse(getData, cacheKey(args), answer);
      } while (pages.length < args.pageNo && pages.flat().length < totalOf(answer));
      setState(old => ({
        answer,
        completed: request,
        // Replaces all pages at once. Otherwise a row that moves to another page would appear twice.
        pages: pages.map((page, place) => reuseUnchanged(old.pages[place], page)),
      }));
    },
    error => {
      onFailure();
      // After a change of filters the old rows are wrong.
      setState(old => ({
        ...(request.reason === 'newFilters' ? { pages: [] } : old),
        completed: request,
        error,
      }));
    },
  );

  /** Loads the first page for other filters. */
  const restart = (change: (args: PagedArgs) => Filters) =>
    setRequest(({ args }) => ({
      args: { pageSize: initial.pageSize, ...change(args), pageNo: 1 } as PagedArgs,
      from: 1,
      reason: 'newFilters',
    }));

  return {
    /** Rows of all loaded pages. They remain during a refetch. */
    rows,
    /** Number of rows on the back end for these filters. */
    total,
    /** The latest response, with the rows of all pages. For its other fields. */
    result: setAt(setAt(state.answer, totalPath, total), dataPath, rows) as Partial<Answer>,
    /** New rows are loading. */
    loading,
    /** The visible rows are being refetched. */
    refetching,
    /** The visible rows belong to the previous filters. */
    outdated: hasOldRows(request),
    /** Error of the latest request. `loadMore` and `refresh` retry it. */
    error,
    args: request.args,

    /** Loads the next page, or retries a failed one. Does nothing while loading and at the end of the list. */
    loadMore: usePersistFn(() => {
      if (loading) return;
      if (error) setRequest({ ...request });
      else if (hasMore) {
        const pageNo = state.pages.length + 1;
        // During a refetch, loads the refetched pages and the next one together.
        setRequest({ args: { ...request.args, pageNo }, from: refetching ? 1 : pageNo, reason: 'nextPage' });
      }
    }),
    /** Replaces the filters and loads the first page. The old rows remain visible until then. */
    setArgs: usePersistFn((next: Filters | ((args: PagedArgs) => Filters)) =>
      restart(typeof next === 'function' ? next : () => next),
    ),
    /** Reloads all loaded pages. "init" clears the list and starts again with the initial filters. */
    refresh: usePersistFn((mode?: 'init') => {
      if (mode !== 'init') return reload('refresh');
      setState({ pages: [] });
      restart(() => initial);
    }),
    /** Footer for rows outside a `PagedList`, which has its own. */
    renderFooter: (ending?: Ending) => (
      <ListFooter loading={loading} hasMore={!!error || hasMore} ending={ending} />
    ),
  };
}

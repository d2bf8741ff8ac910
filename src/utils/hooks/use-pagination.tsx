import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import type { RequestError } from '@/services/request-error';
import { type Ending, ListFooter } from './list-footer';
import { cacheResponse, getCachedResponse } from './response-cache';
import { type RenewalOptions, reuseUnchanged, useRenewal } from './use-renewal';
import { useRequestEffect } from './use-request-effect';

type Fields = Record<string, unknown>;

/** Type of the value at a dotted path of a record: `At<ReverseOrderPage, 'reverseTradeOrderPaging.data'>`. */
type At<Value, Path extends string> = Path extends `${infer Name}.${infer Rest}`
  ? At<Field<Value, Name>, Rest>
  : Field<Value, Path>;
type Field<Value, Name> = Name extends keyof NonNullable<Value> ? NonNullable<Value>[Name] : unknown;
type Row<Answer, Path extends string> =
  NonNullable<At<Answer, Path>> extends readonly (infer Element)[] ? Element : unknown;

const read = (record: unknown, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as Fields | undefined)?.[name], record);

function put(record: unknown, path: string, value: unknown): Fields {
  const [name = '', ...rest] = path.split('.');
  const fields = record as Fields | undefined;
  return { ...fields, [name]: rest.length ? put(fields?.[name], rest.join('.'), value) : value };
}

interface Page {
  /** Starts at 1. */
  pageNo: number;
  pageSize: number;
}

interface Options<Args, Answer, DataPath extends string> extends RenewalOptions {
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
    /**
     * Why the pages are loaded: `others` for new filters, `more` for the next page, `refreshed` by the user, `renewed`
     * in the background.
     */
    wants: 'others' | 'more' | 'refreshed' | 'renewed';
  }
  interface Held {
    pages: Rows[];
    answer?: Answer;
    ended?: Request;
    error?: RequestError;
  }

  const { locale } = useIntl();
  const [first] = useState(() => ({ pageNo: 1, pageSize: 10, ...initArgs }) as PagedArgs);
  const lastKey = (args: PagedArgs) =>
    showsCached ? locale + JSON.stringify({ ...args, pageNo: 1 }) : undefined;
  /** A response that is a plain array contains all rows. */
  const rowsOf = (answer?: Answer) =>
    (Array.isArray(answer) ? answer : (read(answer, dataPath) ?? [])) as Rows;
  const totalOf = (answer?: Answer) => Number(read(answer, totalPath) ?? 0);
  const [held, setHeld] = useState<Held>(() => {
    const answer = getCachedResponse(getData, lastKey(first));
    return { answer, pages: answer ? [rowsOf(answer)] : [] };
  });
  const [request, setRequest] = useState<Request>({ args: first, from: 1, wants: 'renewed' });

  const isAsking = held.ended !== request;
  const isShown = held.answer !== undefined && ['refreshed', 'renewed'].includes(request.wants);
  const refetching = isAsking && isShown;
  const loading = isAsking && !refetching;
  const error = isAsking ? undefined : held.error;
  const rows = held.pages.flat() as Rows;
  const count = totalOf(held.answer);
  // Some back ends report a total that is too high. Then the last page is empty.
  const isOver = held.pages.at(-1)?.length === 0 && held.pages.length * request.args.pageSize >= count;
  const total = isOver ? rows.length : count;
  const hasMore = total > rows.length;

  const { asked, failed } = useRenewal({
    renew: () => setRequest(({ args }) => ({ args, from: 1, wants: 'renewed' })),
    forget: () => setHeld({ pages: [] }),
    isOnShow,
  });

  useRequestEffect(
    [request],
    async isWanted => {
      const { args, from, wants } = request;
      if (from === 1) asked();
      const pages = held.pages.slice(0, from - 1);
      let answer: Answer;
      // One page at a time, so that refetching a long list doesn't send forty requests at once.
      do {
        const page = { ...args, pageNo: pages.length + 1 };
        // Without a toast: the list shows the error itself, and a background refetch fails silently.
        answer = await (wants === 'refreshed' && isShown ? getData(page) : quietly(() => getData(page)));
        if (!isWanted()) return;
        pages.push(rowsOf(answer));
        if (page.pageNo === 1) cacheResponse(getData, lastKey(args), answer);
      } while (pages.length < args.pageNo && pages.flat().length < totalOf(answer));
      setHeld(old => ({
        answer,
        ended: request,
        // Replaces all pages at once. Otherwise a row that moves to another page would appear twice.
        pages: pages.map((page, place) => reuseUnchanged(old.pages[place], page)),
      }));
    },
    error => {
      failed();
      // After a change of filters the old rows are wrong.
      setHeld(old => ({ ...(request.wants === 'others' ? { pages: [] } : old), ended: request, error }));
    },
  );

  /** Loads the first page for other filters. */
  const restart = (change: (args: PagedArgs) => Filters) =>
    setRequest(({ args }) => ({
      args: { pageSize: first.pageSize, ...change(args), pageNo: 1 } as PagedArgs,
      from: 1,
      wants: 'others',
    }));

  return {
    /** Rows of all loaded pages. They remain during a refetch. */
    rows,
    /** Number of rows on the back end for these filters. */
    total,
    /** The latest response, with the rows of all pages. For its other fields. */
    result: put(put(held.answer, totalPath, total), dataPath, rows) as Partial<Answer>,
    /** New rows are loading. */
    loading,
    /** The visible rows are being refetched. */
    refetching,
    /** The visible rows belong to the previous filters. */
    outdated: isAsking && request.wants === 'others',
    /** Error of the latest request. `loadMore` and `refresh` retry it. */
    error,
    args: request.args,

    /** Loads the next page, or retries a failed one. Does nothing while loading and at the end of the list. */
    loadMore: usePersistFn(() => {
      if (loading) return;
      if (error) setRequest({ ...request });
      else if (hasMore) {
        const pageNo = held.pages.length + 1;
        // During a refetch, loads the refetched pages and the next one together.
        setRequest({ args: { ...request.args, pageNo }, from: refetching ? 1 : pageNo, wants: 'more' });
      }
    }),
    /** Replaces the filters and loads the first page. The old rows remain visible until then. */
    setArgs: usePersistFn((next: Filters | ((args: PagedArgs) => Filters)) =>
      restart(typeof next === 'function' ? next : () => next),
    ),
    /** Reloads all loaded pages. "init" clears the list and starts again with the initial filters. */
    refresh: usePersistFn((mode?: 'init') => {
      if (mode !== 'init') return setRequest(({ args }) => ({ args, from: 1, wants: 'refreshed' }));
      setHeld({ pages: [] });
      restart(() => first);
    }),
    /** Footer for rows outside a `PagedList`, which has its own. */
    renderFooter: (ending?: Ending) => (
      <ListFooter loading={loading} hasMore={!!error || hasMore} ending={ending} />
    ),
  };
}

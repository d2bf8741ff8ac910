import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import type { RequestError } from '@/services/request-error';
import { getLastAnswer, keepLastAnswer } from './last-answers';
import { type Ending, ListFooter } from './list-footer';
import { useQuestion } from './use-question';
import { keepSame, type RenewalOptions, useRenewal } from './use-renewal';

type Fields = Record<string, unknown>;

/** What stands at a dotted path of a record: `At<ReverseOrderPage, 'reverseTradeOrderPaging.data'>`. */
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
  /** From 1. */
  pageNo: number;
  pageSize: number;
}

interface Options<Args, Answer, DataPath extends string> extends RenewalOptions {
  getData: (args: Args) => Promise<Answer>;
  /** The first filters, and another page size than 10. */
  initArgs?: NoInfer<Partial<NonNullable<Args> & Page>>;
  /** Where an answer holds the rows and their number, "data" and "total" when absent. May be dotted. */
  dataPath?: DataPath;
  totalPath?: string;
}

/**
 * A list that the back end hands out page by page, which is asked for again when it may have changed.
 *
 *     const orders = usePagination({
 *       getData: getApiDistributeOrderPage,
 *       initArgs: { settleStatus: 'SETTLE' },
 *     });
 *
 *     <Tabs page={STATES.indexOf(orders.args.settleStatus)} onChange={index => orders.setArgs(…)} />
 *     <PagedList pages={orders} renderItem={({ item }) => <OrderCard order={item} />} />
 *
 * The list always holds the first pages for the filters in `args`. An answer that comes after those have changed
 * is dropped.
 */
export function usePagination<Args, Answer, const DataPath extends string = 'data'>({
  getData,
  initArgs,
  dataPath = 'data' as DataPath,
  totalPath = 'total',
  isOnShow,
  showsLast = false,
}: Options<Args, Answer, DataPath>) {
  type PagedArgs = NonNullable<Args> & Page;
  type Filters = Partial<PagedArgs>;
  type Rows = Row<Answer, DataPath>[];
  /** Asks for the pages from `from` to `args.pageNo`. Those before it are kept. */
  interface Request {
    args: PagedArgs;
    from: number;
    /**
     * Rows for other filters, the next page, or the rows on show once more: because people asked for them, or in the
     * background.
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
    showsLast ? locale + JSON.stringify({ ...args, pageNo: 1 }) : undefined;
  /** A list without a number is all that there is. */
  const rowsOf = (answer?: Answer) =>
    (Array.isArray(answer) ? answer : (read(answer, dataPath) ?? [])) as Rows;
  const totalOf = (answer?: Answer) => Number(read(answer, totalPath) ?? 0);
  const [held, setHeld] = useState<Held>(() => {
    const answer = getLastAnswer(getData, lastKey(first));
    return { answer, pages: answer ? [rowsOf(answer)] : [] };
  });
  const [request, setRequest] = useState<Request>({ args: first, from: 1, wants: 'renewed' });

  const isAsking = held.ended !== request;
  const isShown = held.answer !== undefined && ['refreshed', 'renewed'].includes(request.wants);
  const renewing = isAsking && isShown;
  const loading = isAsking && !renewing;
  const error = isAsking ? undefined : held.error;
  const rows = held.pages.flat() as Rows;
  const count = totalOf(held.answer);
  // Some back ends count rows that they never give: then the last page is empty.
  const isOver = held.pages.at(-1)?.length === 0 && held.pages.length * request.args.pageSize >= count;
  const total = isOver ? rows.length : count;
  const hasMore = total > rows.length;

  const { asked, failed } = useRenewal({
    renew: () => setRequest(({ args }) => ({ args, from: 1, wants: 'renewed' })),
    forget: () => setHeld({ pages: [] }),
    isOnShow,
  });

  useQuestion(
    [request],
    async isWanted => {
      const { args, from, wants } = request;
      if (from === 1) asked();
      const pages = held.pages.slice(0, from - 1);
      let answer: Answer;
      // One after the other, so that the return to a long list doesn't send forty requests at once.
      do {
        const page = { ...args, pageNo: pages.length + 1 };
        // Without a toast: the list shows in its place what failed, and a renewal in the background fails unseen.
        answer = await (wants === 'refreshed' && isShown ? getData(page) : quietly(() => getData(page)));
        if (!isWanted()) return;
        pages.push(rowsOf(answer));
        if (page.pageNo === 1) keepLastAnswer(getData, lastKey(args), answer);
      } while (pages.length < args.pageNo && pages.flat().length < totalOf(answer));
      setHeld(old => ({
        answer,
        ended: request,
        // All pages change at once, or a row would stand there twice while they move.
        pages: pages.map((page, place) => keepSame(old.pages[place], page)),
      }));
    },
    error => {
      failed();
      // The rows on show don't fit filters that have changed.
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
    /** Of all pages that have been loaded. They stay while they are renewed. */
    rows,
    /** The rows that the back end has for these filters. */
    total,
    /** The whole latest answer, for what it says beside `total` and the rows. It holds the rows of all pages. */
    result: put(put(held.answer, totalPath, total), dataPath, rows) as Partial<Answer>,
    /** Rows that aren't there yet are on their way. */
    loading,
    /** The rows that show are asked for again. */
    renewing,
    /** The rows that show are those for the filters before. */
    outdated: isAsking && request.wants === 'others',
    /** Why the last request brought no rows. `loadMore` and `refresh` try again. */
    error,
    args: request.args,

    /** Loads the next page, or again what failed. Does nothing while a page is loading or when none is left. */
    loadMore: usePersistFn(() => {
      if (loading) return;
      if (error) setRequest({ ...request });
      else if (hasMore) {
        const pageNo = held.pages.length + 1;
        // A renewal goes on with the next page at its end.
        setRequest({ args: { ...request.args, pageNo }, from: renewing ? 1 : pageNo, wants: 'more' });
      }
    }),
    /** Replaces the filters and starts over at the first page. The old rows show until it has come. */
    setArgs: usePersistFn((next: Filters | ((args: PagedArgs) => Filters)) =>
      restart(typeof next === 'function' ? next : () => next),
    ),
    /** Loads all rows anew, page after page. "init" empties the list first and starts over with the first filters. */
    refresh: usePersistFn((mode?: 'init') => {
      if (mode !== 'init') return setRequest(({ args }) => ({ args, from: 1, wants: 'refreshed' }));
      setHeld({ pages: [] });
      restart(() => first);
    }),
    /** The line below rows that lie in no `PagedList`, which has its own. */
    renderFooter: (ending?: Ending) => (
      <ListFooter loading={loading} hasMore={!!error || hasMore} ending={ending} />
    ),
  };
}

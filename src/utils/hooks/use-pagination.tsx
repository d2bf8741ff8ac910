import { useEffect, useEffectEvent, useState } from 'react';
import { useFocus } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import { ListFooter } from './list-footer';
import { usePersistFn } from './use-persist-fn';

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

interface Options<Args, Answer, DataPath extends string> {
  getData: (args: Args) => Promise<Answer>;
  /** The first filters, and another page size than 10. */
  initArgs?: NoInfer<Partial<NonNullable<Args> & Page>>;
  /** Where an answer holds the rows and their number, "data" and "total" when absent. May be dotted. */
  dataPath?: DataPath;
  totalPath?: string;
  /** Loads the first page each time the screen gains focus. */
  isOnShow?: boolean;
}

/**
 * A list that the back end hands out page by page.
 *
 *     const orders = usePagination({
 *       getData: getApiDistributeOrderPage,
 *       initArgs: { settleStatus: 'SETTLE' },
 *     });
 *
 *     <Tabs onChange={settleStatus => orders.setArgs({ settleStatus })} />
 *     <PagedList pages={orders} renderItem={({ item }) => <OrderCard order={item} />} />
 *
 * The list always holds the first `args.pageNo` pages for the filters in `args`. An answer that comes after
 * those have changed is dropped.
 */
export function usePagination<Args, Answer, const DataPath extends string = 'data'>({
  getData,
  initArgs,
  dataPath = 'data' as DataPath,
  totalPath = 'total',
  isOnShow = false,
}: Options<Args, Answer, DataPath>) {
  type PagedArgs = NonNullable<Args> & Page;
  type Filters = Partial<PagedArgs>;
  type Rows = Row<Answer, DataPath>[];
  /** Asks for the pages from `from` to `args.pageNo`. Those before it are kept. */
  interface Request {
    args: PagedArgs;
    from: number;
  }

  const [first] = useState(() => ({ pageNo: 1, pageSize: 10, ...initArgs }) as PagedArgs);
  const [request, setRequest] = useState<Request | undefined>(
    isOnShow ? undefined : { args: first, from: 1 },
  );
  const [held, setHeld] = useState<{ pages: Rows[]; answer?: Answer; ended?: Request; failedPage?: number }>({
    pages: [],
  });

  const loading = !request || held.ended !== request;
  const failed = !loading && !!held.failedPage;
  const rows = held.pages.flat() as Rows;
  const total = Number(read(held.answer, totalPath) ?? 0);
  const hasMore = total > rows.length;

  const getPage = useEffectEvent((args: PagedArgs) => {
    // What is missing says so in its place in the list. Rows that couldn't be renewed need the toast.
    const isMissing = args.pageNo > held.pages.length;
    return isMissing ? quietly(() => getData(args)) : getData(args);
  });
  useEffect(() => {
    if (!request) return;
    let overtaken = false;
    const { args } = request;
    let pageNo = request.from;
    async function load() {
      // One after the other: who comes back to a long list doesn't ask for forty pages at once.
      for (; pageNo <= args.pageNo && !overtaken; pageNo++) {
        const answer = await getPage({ ...args, pageNo });
        if (overtaken) return;
        const rows = (read(answer, dataPath) ?? []) as Rows;
        const place = pageNo - 1;
        setHeld(({ pages, ended }) => ({
          pages: [...pages.slice(0, place), rows, ...pages.slice(place + 1, args.pageNo)],
          answer,
          ended: place + 1 === args.pageNo ? request : ended,
        }));
      }
    }
    load().catch(error => {
      if (!overtaken) setHeld(old => ({ ...old, ended: request, failedPage: pageNo }));
      ignoreRequestError(error);
    });
    return () => {
      overtaken = true;
    };
  }, [request, dataPath]);

  /** Loads the first page for other filters. */
  const restart = (change: (args: PagedArgs) => Filters) =>
    setRequest(old => ({
      args: { pageSize: first.pageSize, ...change(old?.args ?? first), pageNo: 1 } as PagedArgs,
      from: 1,
    }));

  useFocus(() => {
    if (isOnShow) restart(args => args);
  });

  return {
    /** Of all pages that have been loaded. */
    rows,
    /** The rows that the back end has for these filters. */
    total,
    /** The latest answer whole, for what it says beside `total` and the rows, which are all in it. */
    result: put(put(held.answer, totalPath, total), dataPath, rows) as Partial<Answer>,
    loading,
    /** The last request failed. The rows are those from before it; `loadMore` and `refresh` try again. */
    failed,
    args: request?.args ?? first,

    /** Loads the next page, or the one that failed. Does nothing while a page is loading or when none is left. */
    loadMore: usePersistFn(() => {
      if (loading) return;
      if (held.failedPage) setRequest({ ...request, from: held.failedPage });
      else if (hasMore) {
        const pageNo = request.args.pageNo + 1;
        setRequest({ args: { ...request.args, pageNo }, from: pageNo });
      }
    }),
    /** Replaces the filters and starts over at the first page. The old rows show until it has come. */
    setArgs: usePersistFn((next: Filters | ((args: PagedArgs) => Filters)) =>
      restart(typeof next === 'function' ? next : () => next),
    ),
    /** Loads all rows anew, page after page. "init" empties the list first and starts over with these filters, or the first ones. */
    refresh: usePersistFn((mode?: 'init', filters: Filters = first) => {
      if (mode !== 'init') return setRequest(old => ({ args: old?.args ?? first, from: 1 }));
      setHeld({ pages: [] });
      restart(() => filters);
    }),
    /** The line below rows that lie in no `PagedList`, which has its own. */
    renderFooter: () => <ListFooter loading={loading} hasMore={failed || hasMore} />,
  };
}

/*
 * Drives the paginated list against a back end whose responses wait until the test delivers or
 * fails them, so states in the middle of a request can be checked. The hook runs inside a real
 * navigation stack, because leaving and returning to its screen can trigger a refetch. `requests`
 * holds what is pending: `deliver` and `fail` empty it before they answer, so an empty array
 * afterwards means that nothing new was sent. A refresh of several pages needs one `deliver` per
 * page, since the next page is requested after the previous one has arrived.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { markOutdated } from '@/services/changes';
import { requestFailure } from '@/services/request-error';
import { usePagination } from './use-pagination';

const unanswered = requestFailure('网络连接失败');

interface Query {
  pageNo?: number;
  pageSize?: number;
  status?: string;
}
const navigation = createNavigationContainerRef<{ List: undefined; Detail: undefined }>();
const { Navigator, Screen } = createNativeStackNavigator();

function Screens({ children }: { children: ReactNode }) {
  return (
    <NavigationContainer ref={navigation}>
      <Navigator>
        <Screen name="List">{() => children}</Screen>
        <Screen name="Detail">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>
  );
}

/** Returns 25 orders per status, "paid 1" to "paid 25". Each response waits until the test delivers it. */
function startBackend() {
  const requests: (Query & { deliver(): void; fail(): void })[] = [];
  // Tests change these to alter the back end's data. They are read when a request is sent, not
  // when it is delivered, so a change doesn't affect pending requests.
  const orders = { suffix: '', hidden: 0 };
  const getData = ({ pageNo = 1, pageSize = 10, status = 'paid' }: Query) =>
    new Promise<{ orders?: { data: string[]; total: number } }>((resolve, reject) => {
      const all = Array.from(
        { length: 25 - orders.hidden },
        (_, index) => `${status} ${index + 1}${orders.suffix}`,
      );
      const data = all.slice((pageNo - 1) * pageSize, pageNo * pageSize);
      requests.push({
        pageNo,
        status,
        // The total stays 25 even if rows are hidden, which imitates a back end that reports too
        // many.
        deliver: () => resolve({ orders: { data, total: 25 } }),
        fail: () => reject(unanswered),
      });
    });
  return { orders, getData, requests };
}

function renderList(options: { initArgs?: Query } = {}) {
  const backend = startBackend();
  const { result } = renderHook(
    () =>
      usePagination({
        getData: backend.getData,
        dataPath: 'orders.data',
        totalPath: 'orders.total',
        ...options,
      }),
    { wrapper: Screens },
  );
  // Reads `result.current` at the time of the tap, so that the action sees the state of the latest
  // render, as a button on the screen would.
  const tap = (action: (list: typeof result.current) => void) => act(async () => action(result.current));
  // `splice(0)` takes out the pending requests first. Requests sent in reaction to these responses
  // stay in the array for the next call.
  const deliver = () => act(async () => backend.requests.splice(0).forEach(({ deliver }) => void deliver()));
  const fail = () => act(async () => backend.requests.splice(0).forEach(({ fail }) => void fail()));
  return { ...backend, tap, deliver, fail, list: () => result.current };
}

/**
 * Reads the props of the footer element without rendering it. `toEqual` ignores its undefined
 * `ending`.
 */
const footer = ({ renderFooter }: ReturnType<ReturnType<typeof renderList>['list']>) => renderFooter().props;

test('loads page after page until the end', async () => {
  const { list, tap, requests, deliver } = renderList();
  expect(footer(list())).toEqual({ loading: true, hasMore: false });
  await deliver();
  expect(footer(list())).toEqual({ loading: false, hasMore: true });

  await tap(({ loadMore }) => loadMore());
  // The second call comes while page 2 is loading and must not send another request.
  await tap(({ loadMore }) => loadMore());
  expect(requests).toHaveLength(1);
  await deliver();
  await tap(({ loadMore }) => loadMore());
  await deliver();
  expect(list().rows).toHaveLength(25);
  expect(list().result.orders).toEqual({ data: list().rows, total: 25 });
  expect(footer(list())).toEqual({ loading: false, hasMore: false });
  await tap(({ loadMore }) => loadMore());
  expect(requests).toEqual([]);
});

test('ends at an empty page, even if the total is higher', async () => {
  const { list, tap, orders, requests, deliver } = renderList();
  // The first request was sent before this and still brings 10 rows. Of the 12 rows that are left,
  // page 2 brings 2 and page 3 none. The empty third page proves the end, because 3 pages of 10
  // would cover the reported 25.
  orders.hidden = 13;
  await deliver();
  for (const rows of [12, 12]) {
    await tap(({ loadMore }) => loadMore());
    await deliver();
    expect(list().rows).toHaveLength(rows);
  }
  expect(footer(list())).toEqual({ loading: false, hasMore: false });
  await tap(({ loadMore }) => loadMore());
  expect(requests).toEqual([]);
});

test('retries a failed page', async () => {
  const { list, tap, requests, deliver, fail } = renderList();
  await fail();
  expect(list()).toMatchObject({ error: unanswered, loading: false, rows: [] });
  await tap(({ loadMore }) => loadMore());
  await deliver();

  await tap(({ loadMore }) => loadMore());
  await fail();
  expect(list()).toMatchObject({ error: unanswered, rows: { length: 10 } });
  await tap(({ loadMore }) => loadMore());
  // The failed request had already raised `pageNo` to 2. The retry repeats it as it is, so no page
  // is skipped.
  expect(requests).toMatchObject([{ pageNo: 2 }]);
  await deliver();
  expect(list()).toMatchObject({ error: undefined, rows: { length: 20 } });
});

test('ignores a response for outdated filters', async () => {
  const { list, tap, requests, deliver } = renderList({ initArgs: { status: 'paid', pageSize: 5 } });
  await deliver();
  await tap(({ loadMore }) => loadMore());
  await tap(({ setArgs }) => setArgs({ status: 'cancelled' }));
  // Neither request has been answered: first page 2 of the old filter, then page 1 of the new one.
  // They are delivered in reverse order, and the late one must not add paid orders to the
  // cancelled ones.
  const [late, wanted] = requests;
  expect(wanted).toMatchObject({ pageNo: 1, status: 'cancelled' });
  await act(async () => wanted?.deliver());
  await act(async () => late?.deliver());
  expect(list().rows).toEqual([1, 2, 3, 4, 5].map(number => `cancelled ${number}`));
  expect(list().loading).toBe(false);

  // These two were delivered directly and are still in the array, so it has to be emptied by hand.
  requests.length = 0;
  await tap(({ refresh }) => refresh('init'));
  expect(list().rows).toEqual([]);
  expect(requests).toMatchObject([{ pageNo: 1, status: 'paid' }]);
});

test('a refresh loads page after page and shows them all at once', async () => {
  const { list, tap, requests, deliver, fail, orders } = renderList();
  await deliver();
  await tap(({ loadMore }) => loadMore());
  await deliver();
  orders.suffix = ' (new)';
  await tap(({ refresh }) => refresh());
  expect(requests).toMatchObject([{ pageNo: 1 }]);
  await deliver();
  // Page 1 has arrived with new rows, but page 2 fails. The list must keep the 20 old rows, not a
  // mix of both.
  await fail();
  expect(list()).toMatchObject({ error: unanswered, rows: { length: 20, 0: 'paid 1', 19: 'paid 20' } });
  // Retries the whole refresh from page 1, so it takes two deliveries. After the first one the old
  // rows are still visible.
  await tap(({ loadMore }) => loadMore());
  await deliver();
  expect(list()).toMatchObject({ refetching: true, loading: false, rows: { length: 20, 0: 'paid 1' } });
  await deliver();
  expect(list()).toMatchObject({
    refetching: false,
    rows: { length: 20, 0: 'paid 1 (new)', 19: 'paid 20 (new)' },
  });
});

test('removes the rows of the old filters when the request for the new ones fails', async () => {
  const { list, tap, deliver, fail } = renderList();
  await deliver();
  await tap(({ setArgs }) => setArgs({ status: 'cancelled' }));
  await fail();
  expect(list()).toMatchObject({ error: unanswered, rows: [] });
});

test('rows of the old filters stay outdated when a refresh replaces the request for the new ones', async () => {
  const { list, tap, deliver, fail } = renderList();
  await deliver();
  await tap(({ setArgs }) => setArgs({ status: 'cancelled' }));
  // The refresh replaces a request for new filters that hasn't completed, and must take over its
  // reason. As a plain refresh, its failure would leave paid orders under the filter for cancelled
  // ones.
  await tap(({ refresh }) => refresh());
  expect(list()).toMatchObject({ outdated: true, rows: { 0: 'paid 1' } });
  await fail();
  expect(list().rows).toEqual([]);
});

test('keeps the rows when the user returns, and refetches them in the background after a change', async () => {
  const { list, tap, requests, deliver, fail, orders } = renderList();
  const leave = () => act(async () => navigation.navigate('Detail'));
  const comeBack = () => act(async () => navigation.goBack());
  await deliver();
  await tap(({ loadMore }) => loadMore());
  await deliver();
  await leave();
  // Nothing was marked as outdated, so returning sends no request.
  await comeBack();
  expect(requests).toEqual([]);

  await leave();
  markOutdated();
  orders.suffix = ' (new)';
  await comeBack();
  expect(list()).toMatchObject({ loading: false, refetching: true, rows: { length: 20, 19: 'paid 20' } });
  // The user reaches the end of the list during the refetch.
  await tap(({ loadMore }) => loadMore());
  // Fails both pending requests for page 1: the background refetch and the one that replaced it
  // when the user reached the end.
  await fail();
  expect(list()).toMatchObject({ error: unanswered, rows: { length: 20 } });
  // Repeats the combined request, which loads pages 1 to 3. It needs three deliveries, and the 20
  // old rows become 25 new ones in one step.
  await tap(({ loadMore }) => loadMore());
  await deliver();
  await deliver();
  await deliver();
  expect(list()).toMatchObject({ loading: false, rows: { length: 25, 0: 'paid 1 (new)' } });
  // The successful reload has settled the change, so another return sends nothing.
  await leave();
  await comeBack();
  expect(requests).toEqual([]);
});

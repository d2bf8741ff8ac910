/*
 * Checks what `useRecord` shows while requests are open, answered, failed or overtaken. Most tests
 * go through `renderOrder`, which leaves each request pending until the test settles it by its id,
 * and compare the visible state after each step. The memo and cache tests use request functions
 * that answer by themselves.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { Text } from 'react-native';
import { RequestError, requestFailure } from '@/services/request-error';
import { announceLogout } from '../logout';
import { useRecord } from './use-record';

// The hook runs without a navigator: the screen is always in front, and no return triggers a
// refetch.
jest.mock('@/platform/navigation', () => ({ useReturn: () => {}, useFrontCheck: () => () => true }));

const busy = requestFailure('网络连接失败');

/** Renders an order whose responses the test controls. */
function renderOrder(first?: number) {
  const respond: Record<number, (answer?: unknown) => Promise<void>> = {};
  const getOrder = (id: number) =>
    new Promise<unknown>((resolve, reject) => {
      // A new request for the same id replaces this entry, so after `refresh` it settles the
      // newest one. Nothing or a `RequestError` rejects, while `null` resolves, which lets a test
      // send an empty response.
      respond[id] = answer =>
        act(async () =>
          answer === undefined || answer instanceof RequestError ? reject(answer ?? busy) : resolve(answer),
        );
    });
  const { result, rerender } = renderHook((id?: number) => useRecord(getOrder, id), { initialProps: first });
  const state = () => {
    const { answer, loading, refetching, error } = result.current;
    return { answer, loading, refetching, error };
  };
  return { respond, open: rerender, refresh: () => act(() => result.current.refresh()), state };
}

const nothing = { answer: undefined, loading: false, refetching: false, error: undefined };

test('shows only the response to the current request', async () => {
  const { respond, open, state } = renderOrder(7);
  await respond[7]?.('order 7');
  expect(state()).toEqual({ ...nothing, answer: 'order 7' });

  open(8);
  expect(state()).toEqual({ ...nothing, loading: true });
  open(9);
  // The responses arrive in reverse order. Opening 9 has marked the request for 8 as outdated, so
  // its late response must not replace order 9.
  await respond[9]?.('order 9');
  await respond[8]?.('order 8');
  expect(state()).toEqual({ ...nothing, answer: 'order 9' });

  // The state still holds order 9, but its `args` no longer match, so nothing of it may show.
  open(undefined);
  expect(state()).toEqual(nothing);
});

test('sends the current request in a memoized component', async () => {
  const getOrder = jest.fn(async (id: number) => `order ${id}`);
  const Order = memo(function Order({ id }: { id: number }) {
    const { answer, loading } = useRecord(getOrder, id);
    return <Text>{loading ? '…' : answer}</Text>;
  });
  render(<Order id={7} />);
  await screen.findByText('order 7');
  // The effect has to call the function of the latest render. With that of the first one it would
  // request order 7 again, and `order 8` would never appear.
  screen.rerender(<Order id={8} />);
  await screen.findByText('order 8');
});

test.each([
  ['an empty payload', { success: true, code: 0, data: null }],
  ['null', null],
])('treats %s as an empty response', async (_, answer) => {
  const { respond, state } = renderOrder(7);
  // An empty response leaves no answer, but still counts as one: `loading` must end without an
  // error.
  await respond[7]?.(answer);
  expect(state()).toEqual(nothing);
});

test('keeps the record when a refetch fails', async () => {
  const { respond, refresh, state } = renderOrder(7);
  await respond[7]?.();
  expect(state()).toEqual({ ...nothing, error: busy });
  // There is no record to keep on screen yet, so this counts as loading and not as refetching. The
  // old error is hidden meanwhile.
  refresh();
  expect(state()).toEqual({ ...nothing, loading: true });
  await respond[7]?.('order 7');
  refresh();
  expect(state()).toEqual({ ...nothing, answer: 'order 7', refetching: true });
  // Only a final refusal removes a record, even after a `refresh` by the user.
  await respond[7]?.();
  expect(state()).toEqual({ ...nothing, answer: 'order 7', error: busy });
});

test('removes the record when the back end refuses it', async () => {
  const { respond, refresh, state } = renderOrder(7);
  await respond[7]?.('order 7');
  refresh();
  // Two things together remove the record: the refusal is `final`, and the user asked through
  // `refresh`. After a background refetch the same refusal would keep the answer.
  const refusal = new RequestError('', '', '订单已删除', 'final');
  await respond[7]?.(refusal);
  expect(state()).toEqual({ ...nothing, error: refusal });
});

test('clears the record at a logout and ignores a late response', async () => {
  const { respond, refresh, state } = renderOrder(7);
  await respond[7]?.('order 7');
  // Leaves a request open across the logout, so that its response arrives for a user who is gone.
  refresh();
  act(announceLogout);
  expect(state().answer).toBeUndefined();
  await respond[7]?.('order 7');
  expect(state().answer).toBeUndefined();
});

test('a new screen can show the cached response until the user logs out', async () => {
  let number = 0;
  // The counter tells the cached response from a new one. Both screens must share this function,
  // because responses are cached by request function as well as by arguments.
  const getArticle = async (id: number) => `article ${id}, version ${++number}`;
  const openArticle = () => renderHook(() => useRecord(getArticle, 7, { showsCached: true })).result;
  const first = openArticle();
  expect(first.current).toMatchObject({ answer: undefined, loading: true });
  await act(async () => {});

  const second = openArticle();
  expect(second.current).toMatchObject({ answer: 'article 7, version 1', loading: false, refetching: true });
  await act(async () => {});
  expect(second.current.answer).toBe('article 7, version 2');

  act(announceLogout);
  // Read before the new request is answered, so an answer here could only come from the cache.
  expect(openArticle().current.answer).toBeUndefined();
});

import { act, renderHook } from '@testing-library/react-native';
import { RequestError } from '@/services/request-error';
import { useRecord } from './use-record';

jest.mock('@/platform/navigation', () => ({ useReturn: () => {} }));

/** Orders whose answers come when the test says so. */
function renderOrder(first?: number) {
  const asked: Record<number, (answer?: unknown) => Promise<void>> = {};
  const getOrder = (id: number) =>
    new Promise<unknown>((resolve, reject) => {
      asked[id] = answer =>
        act(async () =>
          answer === undefined ? reject(new RequestError('', '', '系统繁忙')) : resolve(answer),
        );
    });
  const { result, rerender } = renderHook((id?: number) => useRecord(getOrder, id), { initialProps: first });
  const state = () => {
    const { answer, loading, failed } = result.current;
    return { answer, loading, failed };
  };
  return { asked, open: rerender, refresh: () => act(() => result.current.refresh()), state };
}

const nothing = { answer: undefined, loading: false, failed: false };

test('shows the answer to the question of the moment only', async () => {
  const { asked, open, state } = renderOrder(7);
  await asked[7]?.('order 7');
  expect(state()).toEqual({ ...nothing, answer: 'order 7' });

  open(8);
  expect(state()).toEqual({ ...nothing, loading: true });
  open(9);
  await asked[9]?.('order 9');
  await asked[8]?.('order 8');
  expect(state()).toEqual({ ...nothing, answer: 'order 9' });

  open(undefined);
  expect(state()).toEqual(nothing);
});

test.each([
  ['an empty payload', { success: true, code: 0, data: null }],
  ['null', null],
])('knows %s as nothing', async (_, answer) => {
  const { asked, state } = renderOrder(7);
  await asked[7]?.(answer);
  expect(state()).toEqual(nothing);
});

test('keeps what shows when it could not be renewed', async () => {
  const { asked, refresh, state } = renderOrder(7);
  await asked[7]?.();
  expect(state()).toEqual({ ...nothing, failed: true });
  refresh();
  expect(state()).toEqual({ ...nothing, loading: true });
  await asked[7]?.('order 7');
  refresh();
  await asked[7]?.();
  expect(state()).toEqual({ answer: 'order 7', loading: false, failed: true });
});

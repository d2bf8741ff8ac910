/*
 * Plays taps at fixed times on a fake clock and expects the action to run for the first and the
 * last of them only.
 */
import { renderHook } from '@testing-library/react-native';
import { RequestError } from '@/services/request-error';
import { useOneTap } from './use-one-tap';

beforeEach(() => jest.useFakeTimers());

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

test.each([
  ['opens a screen', () => {}, [0, 900, 1300]],
  ['runs a request during repeated taps', () => wait(5000), [0, 1100, 4900, 5100, 5350, 5600, 6300]],
  [
    'runs a request that fails',
    async () => {
      await wait(2000);
      throw new RequestError('', '', '系统繁忙');
    },
    [0, 2100, 2700],
  ],
])('runs the action once when it %s, and again later', async (_, act, taps) => {
  const acted: number[] = [];
  const start = Date.now();
  const { result, rerender } = renderHook(() =>
    useOneTap(() => {
      acted.push(Date.now() - start);
      return act();
    }),
  );
  for (const tap of taps) {
    await jest.advanceTimersByTimeAsync(start + tap - Date.now());
    result.current();
    // The block must survive a render between two taps.
    rerender({});
  }
  expect(acted).toEqual([0, taps.at(-1)]);
});

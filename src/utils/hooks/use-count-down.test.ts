/*
 * Runs the countdown hook on a fake clock, so minutes pass at once and the clock can jump apart
 * from the timers. A test renders the hook, moves time inside `act` and reads the last rendered
 * text. The clock starts 250 ms after a full second, so these targets end between two ticks.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCountDown } from './use-count-down';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T08:00:00.250') }));

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

function start(...[target, options]: Parameters<typeof useCountDown>) {
  const { result, ...rest } = renderHook((given: typeof target) => useCountDown(given, options), {
    initialProps: target,
  });
  return { ...rest, shown: () => Object.values(result.current.leftTimeFormat).join(':') };
}

test('counts down and calls onEnd once', () => {
  const onEnd = jest.fn();
  const { shown } = start(90, { unit: 's', onEnd });
  expect(shown()).toBe('00:01:30');
  pass(1000);
  expect(shown()).toBe('00:01:29');
  pass(88_000);
  expect([shown(), onEnd.mock.calls.length]).toEqual(['00:00:01', 0]);
  // The target ends at 90.25 s. The tick for second 90 already shows 00:00:00, but `onEnd` waits
  // for the tick for second 91, and later ticks don't repeat it.
  pass(60_000);
  expect([shown(), onEnd.mock.calls.length]).toEqual(['00:00:00', 1]);
});

test('is correct after the app was suspended', () => {
  const { shown } = start({ until: Date.now() + 26 * 3_600_000 });
  expect(shown()).toBe('26:00:00');
  // Moves the clock without firing timers, as a suspended app would see it. The next tick finds 1
  // h and 1 s gone.
  jest.setSystemTime(Date.now() + 3_600_000);
  pass(1000);
  expect(shown()).toBe('24:59:59');
});

test('continues after the clock was corrected', () => {
  const { shown } = start({ until: Date.now() + 600_000 });
  jest.setSystemTime(Date.now() + 3_600_000);
  pass(1000);
  expect(shown()).toBe('00:00:00');
  jest.setSystemTime(Date.now() - 3_600_000);
  // The timer still ticks at zero, so it sees the corrected clock: 600.25 s minus 2 s is 00:09:58.
  pass(1000);
  expect(shown()).toBe('00:09:58');
});

test('with onlyEnd it renders only when the time is up', () => {
  const render = jest.fn(() => useCountDown(90_000, { onlyEnd: true }).leftTime);
  const { result } = renderHook(render);
  pass(80_000);
  expect([result.current, render.mock.calls.length]).toEqual([90_000, 1]);
  pass(20_000);
  expect([result.current, render.mock.calls.length]).toEqual([0, 2]);
});

test('restarts with a new target, even long after the end', () => {
  const onEnd = jest.fn();
  const { shown, rerender } = start(undefined, { onEnd });
  pass(300_000);
  expect([shown(), onEnd.mock.calls.length]).toEqual(['00:00:00', 0]);
  rerender(5000);
  expect(shown()).toBe('00:00:05');
  pass(60_000);
  // The hook's state still holds the end of the previous countdown, 55 s ago. Counting from there
  // would show 00:01:02.
  rerender(7000);
  expect(shown()).toBe('00:00:07');
  pass(60_000);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('all countdowns share one timer, which stops after the last one', () => {
  const rows = [5000, 60_000, 90_000].map(target => start(target));
  expect(jest.getTimerCount()).toBe(1);
  // The 5 s row is over now but keeps its subscription until it unmounts.
  pass(10_000);
  expect(jest.getTimerCount()).toBe(1);
  for (const { unmount } of rows) unmount();
  expect(jest.getTimerCount()).toBe(0);
});

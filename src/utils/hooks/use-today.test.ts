import { act, renderHook } from '@testing-library/react-native';
import { useToday } from './use-today';

test('updates at midnight', () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T23:59:59+08:00') });
  const { result } = renderHook(useToday);
  expect(result.current).toBe('2026-03-01');
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current).toBe('2026-03-02');
});

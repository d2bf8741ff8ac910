/*
 * Runs a countdown of more than a day past its end with fake timers.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Countdown } from './countdown';

test('shows days and hours separately, and calls onEnd once', () => {
  jest.useFakeTimers();
  const now = Date.now();
  const onEnd = jest.fn();
  // 86,400,000 + 3,600,000 + 60,000 + 1,000 milliseconds: one day, hour, minute and second.
  render(<Countdown until={now + 90_061_000} onEnd={onEnd} boxColor="#0F2063" />);
  expect(screen.getByRole('timer', { name: '1天 01:01:01' })).toBeTruthy();
  // Jumps to one second before the end, then runs four more, so that a repeated call would be
  // noticed.
  act(() => {
    jest.setSystemTime(now + 90_060_000);
    jest.advanceTimersByTime(4000);
  });
  expect(screen.getByRole('timer', { name: '00:00:00' })).toBeTruthy();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

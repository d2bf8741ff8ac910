import { formatVideoTime } from './format-video-time';

test.each([
  [0.6, '--:--'],
  [5, '00:05'],
  [59.9, '00:59'],
  [3599, '59:59'],
  [3661, '01:01:01'],
  [360000, '100:00:00'],
])('%d seconds are %s', (seconds, text) => {
  expect(formatVideoTime(seconds)).toBe(text);
});

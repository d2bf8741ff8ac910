import { getStartEndDate } from './periods';

test.each([
  ['YESTERDAY', '2026-03-01', '2026-02-28', '2026-02-28'],
  // On a Monday, and on the last day of a week.
  ['LAST_WEEK', '2026-12-21', '2026-12-14', '2026-12-20'],
  ['LAST_WEEK', '2026-12-20', '2026-12-07', '2026-12-13'],
  ['LAST_MONTH', '2027-01-31', '2026-12-01', '2026-12-31'],
  ['LAST_MONTH', '2028-03-31', '2028-02-01', '2028-02-29'],
] as const)('%s on %s', (period, today, first, last) => {
  expect(getStartEndDate(period, new Date(`${today}T12:00`))).toBe(`${first} 00:00~${last} 23:59`);
});

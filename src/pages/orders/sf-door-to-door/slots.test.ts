/*
 * Checks slotsFor at fixed times through the number of days, the first label and the number of
 * slots on the first day.
 */
import { slotsFor } from './slots';

const HOURS = { startTm: '08:00', endTm: '18:00' };

test.each<[what: string, hour: number, days: number, first: string, count: number]>([
  ['before the courier begins', 6, 3, '08:00-09:00', 11],
  ['while the courier works', 14, 3, '一小时之内', 5],
  ['in the last hour', 17, 3, '一小时之内', 2],
  ['once the courier has gone home', 18, 2, '08:00-09:00', 11],
])('offers the remaining hours %s', (_, hour, days, first, count) => {
  // Month 11 is December. The half hour shows that an hour already begun is still offered.
  const slots = slotsFor(HOURS, new Date(2026, 11, 24, hour, 30));
  const today = slots.filter(({ day }) => day === slots[0]?.day);
  expect([new Set(slots.map(({ day }) => day)).size, today[0]?.text, today.length]).toEqual([
    days,
    first,
    count,
  ]);
});

// Covers missing hours and an end before the start.
test.each([{}, { startTm: '18:00', endTm: '08:00' }])('offers nothing for %j', hours => {
  expect(slotsFor(hours, new Date(2026, 11, 24, 7))).toEqual([]);
});

import { DAY, HOUR } from './constants/durations';
import { calculateTimeDiff, convertMinutesToDHM, formatDate, getTimeInfo, getTimestamp } from './dates';

const MOMENT = new Date(2026, 9, 21, 7, 5, 9).getTime();

it.each([
  [[MOMENT], '2026-10-21 07:05:09'],
  [[String(MOMENT), 'time', 'yyyy'], '2026-10-21 07:05:09'],
  [[MOMENT, 'day', 'yyyy'], '2026-10-21'],
  [[MOMENT, null, 'MM-dd HH:mm'], '10-21 07:05'],
  [[MOMENT, 'custom', 'yyyy年MM月dd日'], '2026年10月21日'],
  [[MOMENT, 'custom', ''], '2026-10-21 07:05:09'],
  [[undefined], ''],
  [[''], ''],
  [['2026-10-21'], ''],
] as [Parameters<typeof formatDate>, string][])('formats %j as %p', (args, text) => {
  expect(formatDate(...args)).toBe(text);
});

it('formats the timestamp 0', () => {
  expect(formatDate(0, 'custom', 'yyyy')).toMatch(/^19(69|70)$/);
});

describe('relative to now', () => {
  beforeEach(() => jest.useFakeTimers({ now: MOMENT }));
  afterEach(() => jest.useRealTimers());

  it.each([
    [-DAY, '刚刚'],
    [HOUR - 1, '刚刚'],
    [HOUR + 60_000, '1小时前'],
    [DAY, '1天前'],
    [7 * DAY, '1周前'],
    [29 * DAY, '4周前'],
    [30 * DAY, '1月前'],
    [90 * DAY, formatDate(MOMENT - 90 * DAY)],
  ])('formats an age of %d ms as %p', (age, text) => {
    expect(getTimeInfo(MOMENT - age)).toBe(text);
  });

  it('counts down to zero', () => {
    const left = 2 * DAY + 3 * HOUR + 4 * 60_000 + 5_999;
    expect(calculateTimeDiff(MOMENT + left)).toEqual({ days: 2, hours: 3, minutes: 4, seconds: 5 });
    expect(calculateTimeDiff('2026-10-21T07:05:08')).toEqual({ days: 0, hours: 0, minutes: 0, seconds: 0 });
  });
});

it('formats durations without their empty parts', () => {
  expect([135, 1500, 1440, 60, 59, 0].map(convertMinutesToDHM)).toEqual([
    '2h15m',
    '1d1h',
    '1d',
    '1h',
    '59m',
    '',
  ]);
});

it('parses the back end’s 14 digits as China time', () => {
  expect(getTimestamp('20261021070509')).toBe(MOMENT);
  expect(getTimestamp(MOMENT)).toBe(MOMENT);
});

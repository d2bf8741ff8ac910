import { runInThisContext } from 'node:vm';
import { chinaDay, correctClock, midnightOf, momentOf, now, storedDay, writtenMoment } from './china-time';

/** Sets the real `process.env`: Jest's copy doesn't change the time zone. */
const travelTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);
afterAll(() => travelTo('Asia/Shanghai'));

const MOMENT = Date.parse('2026-12-23T20:30:00Z');

describe.each(['Asia/Shanghai', 'America/New_York', 'Pacific/Auckland'])('on a phone in %s', zone => {
  beforeAll(() => travelTo(zone));

  test.each([
    '2026-12-24 04:30:00',
    '2026-12-24T04:30',
    '2026-12-23T20:30:00.000Z',
    '2026-12-24T05:30:00+0900',
    String(MOMENT),
    MOMENT,
  ])('%j is the same moment', time => expect(momentOf(time)).toBe(MOMENT));

  test('a timestamp is formatted in China’s time', () => {
    expect([new Date(MOMENT).getDate(), chinaDay(MOMENT), writtenMoment(MOMENT)]).toEqual([
      zone === 'America/New_York' ? 23 : 24,
      '2026-12-24',
      '2026-12-24 04:30:00',
    ]);
  });

  test('a time of China that the phone’s own clock skips', () => {
    expect(writtenMoment(momentOf('2027-03-14 02:30:00'))).toBe('2027-03-14 02:30:00');
  });

  test.each(['1955-08-01', '1988-07-01', '1992-05-18', '2026-12-24'])('%s survives a round trip', day => {
    const [year = 0, month = 0, date] = day.split('-').map(Number);
    expect(storedDay(midnightOf(new Date(year, month - 1, date)))).toBe(day);
    expect(storedDay(day)).toBe(day);
    expect(writtenMoment(midnightOf(new Date(year, month - 1, date)))).toBe(day);
  });
});

test('a day stays the same up to its last second', () => {
  expect(storedDay('2030-06-30 23:59:59')).toBe('2030-06-30');
});

test('a birthday in a summer when China’s clocks were ahead', () => {
  expect(storedDay(Date.parse('1988-07-01T00:00+09:00'))).toBe('1988-07-01');
  expect(writtenMoment(Date.parse('1988-07-01T00:00+09:00'))).toBe('1988-07-01');
});

test('corrects a wrong clock with the back end’s time', () => {
  const answerAt = (seconds: number) => new Date(Date.now() + seconds * 1000).toUTCString();
  const slow = () => Math.round((now() - Date.now()) / 10_000) * 10;
  // A response that is up to a minute old doesn't change the clock.
  const seen = [0, -40, 600, 590, -700, 0].map(seconds => {
    correctClock(answerAt(seconds));
    return slow();
  });
  expect(seen).toEqual([0, 0, 600, 600, -700, 0]);
  correctClock(null);
  expect(slow()).toBe(0);
});

/*
 * Tests which passengers may change their day together, how late a flight may land before the next
 * one, and which days an order allows. The passengers are small fixtures with the fields that the
 * rules read, shared by the tables of cases. An expected reason is a pattern for the message, and
 * undefined means that the change is possible.
 */
import type { FlightOrder, OrderPassenger } from '@/services/types/flight/orders';
import { getAllowedDays, whyNotLand, whyNotMove } from './reschedule-days';

/**
 * Passengers who stay are measured by their age on BOOKED, those who move by their age on LATER.
 */
const BOOKED = '2026-06-20';
const LATER = '2026-07-20';

/**
 * The name doubles as the id. An infant is tied to its adult by adtName, which must equal the
 * adult's fullname.
 */
function person(
  fullname: string,
  birthDate: string,
  adtName?: string,
  status: 'TICKETED' | 'REFUND' = 'TICKETED',
) {
  const passengerInfo = { passengerId: fullname, fullname, birthDate, adtName };
  return { passengerInfo, tickets: [{ status }] } as OrderPassenger;
}
const mother = person('林晓航', '1992-05-18');
const father = person('周屿', '1990-11-02');
const infant = person('周亦宁', '2025-11-23', '林晓航');
/**
 * Is 10 days old on LATER, below the 14 days that the message names.
 */
const newborn = person('周小满', '2026-07-10', '林晓航');
const child = person('周一航', '2018-01-01');
const gone = person('王芳', '1990-01-01', undefined, 'REFUND');
/**
 * Shares the mother's birth date, so the age rules see an adult and the refusal has to come from
 * the CBBG type.
 */
const cello = person('占座行李', '1992-05-18');
cello.passengerInfo.type = 'CBBG';

// In the case of the mother without her infant, the father stays behind so that the age check of
// the rest passes. Without him that check would answer first, and the rule on pairs would not be
// reached.
test.each<[string, moving: OrderPassenger[], all: OrderPassenger[], reason: RegExp | undefined]>([
  ['the father, but not the mother with her infant', [father], [mother, father, infant], undefined],
  ['a mother with her infant', [mother, infant], [mother, father, infant], undefined],
  ['an infant alone', [infant], [mother, father, infant], /改期乘机人中成人.*不能小于1/],
  ['everybody but the infant', [mother, child], [mother, child, infant], /剩余乘机人中成人.*不能小于1/],
  // A refunded passenger can't accompany anybody.
  ['the last adult beside a child', [mother], [mother, child, gone], /剩余乘机人中成人.*不能小于1/],
  ['a mother without her infant', [mother], [mother, father, infant], /婴儿一起改期/],
  ['an infant without its mother', [father, infant], [mother, father, infant], /成人一起改期/],
  ['a newborn', [mother, newborn], [mother, father, newborn], /新生婴儿/],
  ['only the seat for baggage', [cello], [mother, cello], /整单改期/],
  ['only the owner of the baggage', [mother], [mother, father, cello], /整单改期/],
  ['everybody, with the seat for baggage', [mother, cello], [mother, cello], undefined],
])('changes the day of %s, or says why not', (_, moving, passengers, reason) => {
  const order = { passengers, goJourneys: [{ departTime: `${BOOKED}T09:20:00` }] } as FlightOrder;
  const answer = whyNotMove(moving, order, LATER);
  // The patterns tell the two groups apart: 改期乘机人 are those who move, 剩余乘机人 those who stay.
  if (reason) expect(answer).toMatch(reason);
  else expect(answer).toBeUndefined();
});

// Covers both forms of landing. A bare day passes on the day of the return flight itself, while
// with a time 18:30 still passes and 18:35 doesn't.
test.each([
  ['OPEN FOR USE', LATER, undefined],
  ['OPEN FOR USE', '2026-07-21', /QZ5742，2026-07-20 18:30起飞/],
  ['OPEN FOR USE', `${LATER}T18:30`, undefined],
  ['OPEN FOR USE', `${LATER}T18:35`, /QZ5742/],
  // After a refund of the return flight, the passenger may land later.
  ['REFUNDED', '2026-07-21', undefined],
])('with a return that is %s a flight may land on %s or not', (ticketStatus, landing, reason) => {
  const traveller = { ...mother, tickets: [{ flightNo: 'QZ5742', ticketStatus }] } as OrderPassenger;
  // The empty outbound leg takes the place of the flight being changed, which whyNotLand skips, so
  // the return counts as the next flight.
  const journeys = {
    goJourneys: [{}],
    backJourneys: [{ flightNo: 'QZ5742', departTime: `${LATER}T18:30:00` }],
  };
  const answer = whyNotLand([traveller], journeys as FlightOrder, landing);
  if (reason) expect(answer).toMatch(reason);
  else expect(answer).toBeUndefined();
});

test('overlapping periods allow each of their days once, including the first and the last', () => {
  // The first two periods share 2026-06-01 and stand out of order, and one writes its times with a
  // space. The third has no end and adds no days.
  const changeTimeInfos = [
    { startTime: '2026-06-01T08:00:00', endTime: '2026-06-02T23:59:59' },
    { startTime: '2026-05-30 10:00:00', endTime: '2026-06-01 08:00:00' },
    { startTime: '2026-07-01T00:00:00' },
  ];
  expect(getAllowedDays({ changeOrderTicketTime: { changeTimeInfos } })).toEqual([
    '2026-05-30',
    '2026-05-31',
    '2026-06-01',
    '2026-06-02',
  ]);
  expect(getAllowedDays({})).toEqual([]);
});

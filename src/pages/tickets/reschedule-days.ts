/*
 * Works out which days an order can move to and why a group of passengers can't move. The main
 * check goes through its rules in a fixed order and returns the first reason as translated text:
 * the next flight, a seat for baggage, the ages of those who move and of those who stay, and last
 * the pairs of adult and infant. The landing check also works alone, once the arrival time of a
 * flight is known. Dates are compared as text, which relies on their year-first form.
 */
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { isUsable, ticketFor } from '@/components/ticket-order/order-trip';
import { translate } from '@/i18n/intl';
import type { FlightOrder, OrderPassenger } from '@/services/types/flight/orders';
import { FORMAT } from '@/utils/constants/formats';
import { minuteText } from '@/utils/date-texts';
import { AGE_FAULT, type AgeFault, ageCheck } from '@/utils/passenger-ages';
import { journeysOf } from './journeys';

/** Returns the days to which an order may be changed, "yyyy-MM-dd". If empty, every day is allowed. */
export function getAllowedDays({ changeOrderTicketTime }: FlightOrder): string[] {
  const days = (changeOrderTicketTime?.changeTimeInfos ?? []).flatMap(({ startTime, endTime }) => {
    // Skips a period with a missing or reversed end. Just the days are compared, so a period
    // within a single day still counts.
    if (!startTime || !endTime || startTime.slice(0, 10) > endTime.slice(0, 10)) return [];
    // Dropping the time makes the last day count in full: 2026-05-30 10:00 to 2026-06-01 08:00
    // gives three days. A bare date is parsed as local midnight and formatted in local time, so
    // the day doesn't shift.
    const [start, end] = [parseISO(startTime.slice(0, 10)), parseISO(endTime.slice(0, 10))];
    return eachDayOfInterval({ start, end }).map(day => format(day, FORMAT.dDate));
  });
  // Overlapping periods repeat days, which the Set removes. Sorting as text gives the order of
  // time for this format.
  return [...new Set(days)].sort();
}

/** Returns the passengers who can change: those with issued tickets. */
export const getTicketed = ({ passengers = [] }: FlightOrder) =>
  passengers.filter(({ tickets: [ticket] = [] }) => ticket?.status === 'TICKETED');

/**
 * Fault 0 means that nothing is wrong and has no text; leaving out another fault is a type error.
 * The texts are functions so that they are translated when shown, not when the module loads.
 */
type Texts = Record<Exclude<AgeFault, 0>, () => string>;
const newborn = () => translate('tickets.party.newborn', '抱歉，不支持携带新生婴儿（出生小于14天）');
const MOVING: Texts = {
  [AGE_FAULT.newborn]: newborn,
  [AGE_FAULT.unaccompanied]: () =>
    translate('tickets.change.moving.unaccompanied', '抱歉，改期乘机人中成人旅客数量不能小于1'),
  [AGE_FAULT.infants]: () =>
    translate('tickets.change.moving.infants', '抱歉，改期乘机人中每个婴儿须有年满18岁的成人携带'),
  [AGE_FAULT.children]: () =>
    translate(
      'tickets.change.moving.children',
      '抱歉，改期乘机人一个成人携带的婴儿和儿童(2岁到12岁)总数不能超过2个',
    ),
};
/**
 * Has the same faults as MOVING, but words them for the passengers who would be left behind.
 */
const STAYING: Texts = {
  [AGE_FAULT.newborn]: newborn,
  [AGE_FAULT.unaccompanied]: () =>
    translate('tickets.change.staying.unaccompanied', '抱歉，改期后剩余乘机人中成人旅客数量不能小于1'),
  [AGE_FAULT.infants]: () =>
    translate('tickets.change.staying.infants', '抱歉，改期后剩余乘机人中每个婴儿须有年满18岁的成人携带'),
  [AGE_FAULT.children]: () =>
    translate(
      'tickets.change.staying.children',
      '抱歉，改期后剩余乘机人一个成人携带的婴儿和儿童(2岁到12岁)总数不能超过2个',
    ),
};

const checkAges = (day: string, people: OrderPassenger[]) =>
  ageCheck(
    day,
    people.map(({ passengerInfo }) => passengerInfo.birthDate ?? ''),
  );

/** Whether one of the adults accompanies an infant among the others. */
const accompaniesInfantOf = (adults: OrderPassenger[], others: OrderPassenger[]) => {
  // Collects the names of the adults that the infants are booked with. The match is by full name,
  // not by id.
  const holders = others.flatMap(({ passengerInfo }) => passengerInfo.adtName || []);
  return adults.some(({ passengerInfo }) => holders.includes(passengerInfo.fullname ?? ''));
};

/**
 * Returns why these passengers can't land that late, or undefined if they can. Their next flight must leave
 * after the landing, which is a date with or without a time.
 */
export function whyNotLand(moving: OrderPassenger[], order: FlightOrder, landing: string) {
  // The first leg is the one being changed, so the search starts at the second. Legs for which
  // none of the moving passengers has a usable ticket are passed over.
  const [, ...later] = journeysOf(order);
  const next = later.find(leg =>
    moving.some(passenger => {
      const ticket = ticketFor(passenger, leg);
      return ticket && isUsable(ticket);
    }),
  );
  // Cuts the departure to the length of the landing, so both have the same precision. Landing
  // "2026-07-20" meets "2026-07-20" and passes; "2026-07-20T18:35" is later than
  // "2026-07-20T18:30" and doesn't. The space is replaced because it sorts before "T".
  if (!next?.departTime || landing <= next.departTime.replace(' ', 'T').slice(0, landing.length)) return;
  return translate(
    'tickets.change.tooLate',
    '抱歉，改期后的航班须早于您的下一航班（{flightNo}，{time}起飞）',
    {
      flightNo: next.flightNo,
      time: minuteText(next.departTime),
    },
  );
}

/** Returns why these passengers can't change to another day without the others, or undefined if they can. */
export function whyNotMove(moving: OrderPassenger[], order: FlightOrder, day: string): string | undefined {
  const tooLate = whyNotLand(moving, order, day);
  if (tooLate) return tooLate;
  const ticketed = getTicketed(order);
  // Compares objects, so moving must hold passengers of this same order. Copies would be counted
  // as staying as well.
  const staying = ticketed.filter(passenger => !moving.includes(passenger));
  if (staying.length && ticketed.some(({ passengerInfo }) => passengerInfo.type === 'CBBG')) {
    return translate('tickets.change.cabinBaggage', '抱歉，存在占座行李的订单必须整单改期');
  }
  // Those who move are measured on the new day, since a child's age may fall under another rule by
  // then.
  const fault = checkAges(day, moving);
  if (fault) return MOVING[fault]();
  if (!staying.length) return;
  // Those who stay still fly on the booked day, so their ages are taken from the departure of the
  // first leg.
  const remaining = checkAges(order.goJourneys?.[0]?.departTime?.slice(0, 10) ?? '', staying);
  if (remaining) return STAYING[remaining]();
  // Enough adults in number doesn't settle who holds the infant: a father may move with an infant
  // that is booked with the mother who stays.
  if (accompaniesInfantOf(staying, moving)) {
    return translate('tickets.change.withAdult', '抱歉，请将同程的成人一起改期，或者联系客服办理');
  }
  if (accompaniesInfantOf(moving, staying)) {
    return translate('tickets.change.withInfant', '抱歉，请将同程的婴儿一起改期，或者联系客服办理');
  }
}

/*
 * Runs the two checks of the order form through tables of cases. Passengers are built from an age
 * and a fixed flight date, so the results don't depend on the day of the run. The booking cases
 * look for a fragment of the error text, and the seat cases compare the kind of fault.
 */
import { subYears } from 'date-fns/subYears';
import type { ChosenPassenger, FillinOrder } from '@/components/flight/booking-records';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import { findBookingFault, findSeatFault } from './check-booking';
import { getFareFlags } from './fare-flags';

const FLIGHT = '2027-03-07';
/**
 * The id defaults to the age, which lets the seat cases name passengers as 34 and 6. People of the
 * same age need ids of their own, as the seven passengers aged 30 do.
 */
const person = (age: number, id = age): ChosenPassenger => ({
  id,
  age,
  birthday: subYears(new Date(FLIGHT), age).toISOString().slice(0, 10),
  passengerType: age < 2 ? 'INF' : age < 12 ? 'CHD' : 'ADT',
});
const contact = { contactName: '林晓航', contactMobile: '13900001001' };
const delivery = (mobile?: string): Partial<FillinOrder> => ({
  anclProducts: [{ productType: 'XLJS', contact: { mobile } }],
});

const flagsOf = (promoCode?: string, ticketType?: 'POLICE') =>
  getFareFlags({}, { goBrand: [{ promoCode }], backBrand: [] } as never, ticketType);

test.each<[string, ChosenPassenger[], Partial<FillinOrder>, ReturnType<typeof flagsOf>, string]>([
  ['a family', [person(34), person(6), person(1)], {}, flagsOf(), 'nothing'],
  ['seven people', Array.from({ length: 7 }, (_, index) => person(30, index)), {}, flagsOf(), '最多6人'],
  ['children alone', [person(6)], {}, flagsOf(), '不支持儿童单独订票'],
  ['children alone, with a hotel', [person(6), person(8)], {}, flagsOf('uht'), '至少包含1成人'],
  ['an adult without a contact', [person(34)], { contact: undefined }, flagsOf(), '请选择联系人'],
  ['a police officer without a certificate', [person(34)], {}, flagsOf('', 'POLICE'), '军/警残证件号'],
  [
    'an adult, with a delivery to an invalid number',
    [person(34)],
    delivery('1381234'),
    flagsOf(),
    '请填写正确的',
  ],
  ['an adult, with a delivery', [person(34)], delivery('13812345678'), flagsOf(), 'nothing'],
  [
    'an adult, with a delivery and a posted itinerary without an address',
    [person(34)],
    { anclProducts: [...(delivery('13812345678').anclProducts ?? []), { productType: 'XCDJS' }] },
    flagsOf(),
    '请填写行程单寄送地址',
  ],
])('checks a booking for %s', (_, passengers, others, flags, fault) => {
  // `others` comes last so that a case can override the defaults: `contact: undefined` takes the
  // contact away.
  const order = { passengers, contact, ...others };
  // 'nothing' replaces a missing fault, because `toContain` needs a string to search.
  expect(findBookingFault({ order, flags, departDate: FLIGHT, rules: {} })?.text ?? 'nothing').toContain(
    fault,
  );
});

test.each([
  ['all have a seat except the infant', [34, 6], [34, 6], undefined],
  ['a passenger has no seat', [34, undefined], [], 'unseated'],
  ['a passenger has no seat on the return flight', [34, 6], [34, undefined], 'unseated'],
  ['a seat is left over', [34, 6, undefined], [], 'free'],
])('%s', (_, onTheWayOut, onTheWayBack, kind) => {
  // An undefined id is a chosen seat that nobody has taken. For the three passengers below, two
  // need a seat, so [34, undefined] is one short, while [34, 6, undefined] leaves one over.
  const [goSeatList = [], backSeatList = []] = [onTheWayOut, onTheWayBack].map(taken =>
    taken.map(passengerId => ({ seatNo: '31A', passengerId }) as SeatMapSeat),
  );
  const passengers = [person(34), person(6), person(1)];
  const order = { passengers, onePriceSeatInfo: { goSeatList, backSeatList } };
  expect(findSeatFault(order)?.kind).toBe(kind);
});

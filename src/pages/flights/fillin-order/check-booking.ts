/*
 * Decides whether a filled-in order can go on to booking. `findBookingFault` tests the rules one
 * after the other, passengers first, then contact, certificate and deliveries, and stops at the
 * first broken one, so the order of the tests decides which message the user sees. `findSeatFault`
 * is a separate check that compares the chosen seats with the passengers. The message tables below
 * turn the faults found by the age and sale rule helpers into text.
 */
import type { FillinOrder } from '@/components/flight/booking-records';
import { translate } from '@/i18n/intl';
import type { SaleRule } from '@/services/types/flight/search';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import { AGE_FAULT, ageCheck } from '@/utils/passenger-ages';
import type { FareFlags } from './fare-flags';
import type { Place } from './missing';
import { findSaleFault, type SaleFault } from './sale-rules';

const MAX_PASSENGERS = 6;
const MAX_WITH_HOTEL = 2;

interface Booking {
  order: FillinOrder;
  flags: FareFlags;
  /** Of the first flight. */
  departDate?: string;
  rules: SaleRule;
}

interface BookingFault {
  text: string;
  place: Place;
}
const faultAt = (place: Place, text: string): BookingFault => ({ place, text });

/** Returns the first error that prevents the booking, and where in the form to fix it. */
export function findBookingFault({
  order,
  flags,
  departDate = '',
  rules,
}: Booking): BookingFault | undefined {
  const { passengers = [], contact, anclProducts = [], jjcInfo } = order;
  // Has to come first: `every` is true for an empty list, so the hotel test below would otherwise
  // report an empty order as children only.
  if (!passengers.length) return faultAt('people', translate('flights.book.noPassenger', '请添加乘机人'));
  // The general limit goes before the hotel limit. On a hotel fare, seven people get this message
  // and three people get the next one.
  if (passengers.length > MAX_PASSENGERS)
    return faultAt('people', translate('flights.book.tooMany', '乘机人最多{max}人', { max: MAX_PASSENGERS }));
  if (flags.isHotel && passengers.length > MAX_WITH_HOTEL)
    return faultAt(
      'people',
      translate('flights.book.tooManyWithHotel', '机酒优惠航班最多支持{max}人', {
        max: MAX_WITH_HOTEL,
      }),
    );
  // Stands before the age check, which also rejects children on their own but with a different
  // message. It applies only if all passengers are 'CHD', so a child with an infant passes on to
  // the age check.
  if (flags.isHotel && passengers.every(({ passengerType }) => passengerType === 'CHD'))
    return faultAt('people', translate('flights.book.onlyChildren', '至少包含1成人'));

  // A missing birthday is passed as an empty string, so the list still has one entry per
  // passenger.
  const ages = ageCheck(
    departDate,
    passengers.map(({ birthday = '' }) => birthday),
  );
  if (ages !== AGE_FAULT.none) return faultAt('people', AGE_TEXTS[ages]());
  // The kind of fault picks the message, and `values` fills the numbers into it.
  const saleFault = findSaleFault(passengers, rules);
  if (saleFault) return faultAt('people', SALE_TEXTS[saleFault.kind](saleFault.values));

  if (!contact?.contactMobile) return faultAt('people', translate('flights.book.noContact', '请选择联系人'));
  // The certificate number is required only for fares with this flag, so other orders pass without
  // `jjcInfo`.
  if (flags.isMilitaryPoliceDisabled && !jjcInfo?.idNo)
    return faultAt('certificate', translate('flights.book.noCertificate', '请填写军/警残证件号'));
  const itinerary = anclProducts.find(({ productType }) => productType === ANCL_TYPE.XCDJS);
  // The extra can be ticked while the user has no saved address, and its line then has none to
  // send to.
  if (itinerary && !itinerary.address)
    return faultAt('address', translate('flights.book.noPostalAddress', '请填写行程单寄送地址'));
  const delivery = anclProducts.find(({ productType }) => productType === ANCL_TYPE.XLJS);
  // A missing number and a malformed one get different messages: an empty field asks for a number,
  // while '1381234' falls through to the pattern test and asks for a correct one.
  if (delivery && !delivery.contact?.mobile)
    return faultAt('delivery', translate('flights.book.noDeliveryMobile', '请填写行李寄送联系人手机号'));
  if (delivery && !MOBILE_NUMBER_REG.test(delivery.contact?.mobile ?? ''))
    return faultAt(
      'delivery',
      translate('flights.book.wrongDeliveryMobile', '请填写正确的行李寄送联系人手机号'),
    );
  return undefined;
}

/**
 * The entries are functions so that a text is looked up when the fault occurs, not when the module
 * loads. A new age fault needs an entry here, or the call in `findBookingFault` has no message to
 * use.
 */
const AGE_TEXTS = {
  [AGE_FAULT.newborn]: () => translate('flights.book.newborn', '不支持携带新生婴儿（出生小于14天）'),
  [AGE_FAULT.unaccompanied]: () =>
    translate(
      'flights.book.unaccompanied',
      '不支持儿童单独订票，如需加订请您联系Korvana在线客服、拨打客服电话：400-855-0137进行咨询。',
    ),
  [AGE_FAULT.infants]: () => translate('flights.book.infants', '每个婴儿须有年满18岁的成人携带'),
  [AGE_FAULT.children]: () =>
    translate('flights.book.children', '一个成人携带的婴儿和儿童(2岁到12岁)总数不能超过2个'),
};

/**
 * The record type makes the compiler demand a message for each kind of sale fault. The values
 * replace the names in braces: for `count`, a `min` of 2 and a `max` of 4 read as "2-4".
 */
const SALE_TEXTS: Record<SaleFault['kind'], (values?: Record<string, number>) => string> = {
  exactCount: values => translate('flights.book.exactCount', '乘机人数量必须为{min}人', values),
  count: values => translate('flights.book.count', '乘机人数量必须为{min}-{max}人', values),
  self: () => translate('flights.book.self', '乘机人需包含本人'),
  exactAges: values => translate('flights.book.exactAges', '年龄{from}-{to}的乘机人必须要{min}人', values),
  ages: values => translate('flights.book.ages', '年龄{from}-{to}的乘机人必须要包含{min}-{max}人', values),
  allAges: values => translate('flights.book.allAges', '所有乘机人年龄必须为{from}-{to}', values),
  other: () => translate('flights.book.otherAges', '乘机人年龄不符合购买规则'),
};

/**
 * The second member declares `lacksOutbound` as undefined so that callers can read it without
 * testing `kind` first.
 */
export type SeatFault =
  /** A passenger has no seat in one direction. `lacksOutbound`: too few outbound seats were chosen. */
  | { kind: 'unseated'; text: string; lacksOutbound?: boolean }
  /** Some seats are unassigned. */
  | { kind: 'free'; text: string; lacksOutbound?: undefined };

/** Checks that every passenger who needs a seat has one, if the fares include seats. */
export function findSeatFault({ passengers = [], onePriceSeatInfo }: FillinOrder): SeatFault | undefined {
  const { goSeatList = [], backSeatList = [] } = onePriceSeatInfo ?? {};
  // Infants don't count, so an adult, a child and an infant need two seats.
  const seated = passengers.filter(({ passengerType }) => passengerType !== 'INF').length;
  // A direction without any chosen seats passes. Otherwise only seats with a passenger count: with
  // two people to seat, one taken and one untaken seat is still one short.
  const lacks = (seats: typeof goSeatList) =>
    seats.length > 0 && seats.filter(({ passengerId }) => passengerId).length < seated;
  if (lacks(goSeatList)) {
    const text = translate(
      'flights.book.unseatedGo',
      '去程有旅客(成人/儿童)未选座，请为旅客分配座位或删减乘机人',
    );
    // Separates too few seats from seats that merely lack a passenger. For two people, one chosen
    // seat gives true, while two chosen seats with one unassigned give false.
    return { kind: 'unseated', text, lacksOutbound: goSeatList.length < seated };
  }
  // The return direction is looked at only after the outbound one has passed, so a fault in both
  // is reported as outbound first.
  if (lacks(backSeatList)) {
    const text = translate(
      'flights.book.unseatedBack',
      '返程有旅客(成人/儿童)未选座，请为旅客分配座位或删减乘机人',
    );
    return { kind: 'unseated', text };
  }
  // At this point no direction is short of seats, so the seats listed here are surplus ones.
  const free = (seats: typeof goSeatList) =>
    seats
      .filter(({ passengerId }) => !passengerId)
      .map(({ seatNo }) => seatNo)
      .join(translate('flights.seat.separator', '、'));
  const seats = { go: free(goSeatList), back: free(backSeatList) };
  // A direction without free seats yields an empty string and is filtered out, so the message
  // names only the directions concerned.
  const parts = [
    seats.go && translate('flights.book.freeGo', '去程座位{seats}未选乘机人', { seats: seats.go }),
    seats.back && translate('flights.book.freeBack', '返程座位{seats}未选乘机人', { seats: seats.back }),
  ].filter(Boolean);
  if (!parts.length) return undefined;
  const question = translate('flights.book.goOn', '是否继续下一步？');
  // Ends in a question, because leftover seats need the user's confirmation rather than a
  // correction.
  return { kind: 'free', text: [...parts, question].join(translate('flights.comma', '，')) };
}

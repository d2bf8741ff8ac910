/*
 * Creates a set of sample flight orders with fixed numbers and with dates relative to today. The
 * orders go through the real steps: book calls createOrder, pay settles the open payments, and
 * addExtras, refund, mark or addLounge bring some of them into their final state. The sequence of
 * these calls matters, because pay settles whatever is open at that moment and sets statuses and
 * ticket numbers. No member account is passed in, so these payments don't reserve or spend coupons
 * and points. createOrders returns the result with the newest order first.
 */
import type { ChosenExtra } from '@/services/types/flight/ancillaries';
import type { BookingPassenger } from '@/services/types/flight/booking';
import type { OrderAnclProduct, TicketStatus } from '@/services/types/flight/orders';
import type { RefundRecord } from '@/services/types/flight/refunds';
import type { MemberPassenger } from '@/services/types/traveller';
import { MINUTE } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { today } from '../flights/fares';
import { findFare } from '../flights/journeys';
import { addDays, flightsBetween } from '../flights/network';
import { completePassenger, createTravellers, identityNumber } from '../flights/travellers';
import { type BookedTrip, createTrips } from '../flights/trips';
import { toCents } from '../money';
import { payWithProduct } from './exchanged';
import { addExtras } from './extras';
import { createOrder } from './orders';
import { settle } from './payments';
import { type CouponStatus, type TicketOrder, ticketsOf, updateOrderStatus } from './records';
import { bookRefund, prepareRefund } from './refunds';

const DAY = 24 * 60;

/** Order numbers of the flight products that were exchanged for tickets. */
export const PRODUCT_CODES = {
  unpaidBox: 'SC6012074140',
  box: 'SC6012074150',
  newBox: 'SC6012074160',
  luckyBag: 'SC6012074170',
  pass: 'SC6012074180',
};

/** The default fare is the cheapest one with baggage. */
type Leg = [flightNo: string, date: string, bookingClass?: string];

const inDays = (days: number) => addDays(today(), days);

/** Returns a fare of this day or, if it is sold out, of the next possible one. */
function pickFare([flightNo, date, bookingClass]: Leg): string {
  // Tries nine days in a row and, without a booking class, four classes per day before it moves
  // on, so an order's date can be later than the one in its sample.
  for (let later = 0; later < 9; later++) {
    for (const id of bookingClass ? [bookingClass] : ['M', 'Y', 'R', 'C']) {
      const pricePointUUID = `${flightNo}.${addDays(date, later)}.${id}`;
      if (findFare(pricePointUUID)) return pricePointUUID;
    }
  }
  throw new Error(`no fare for ${flightNo}`);
}

/** Returns the order number first, then ids for its parts. They are the same on every day. */
function createCounter(number: number) {
  let next = number * 1000;
  // createCounter(7001) gives 7001, then 7001001, 7001002 and so on. The ranges of two orders stay
  // apart as long as neither needs more than a thousand ids.
  return () => (next === number * 1000 ? next++ / 1000 : next++);
}

interface Sample {
  go: Leg;
  /** Connecting flight. */
  next?: Leg;
  back?: Leg;
  travellers: MemberPassenger[];
  /** Extras for the first traveller. */
  extras?: ChosenExtra[];
  minutesAgo?: number;
}

/** Books the order `KV${number}`. */
function book(number: number, { go, next, back, travellers, extras, minutesAgo = 3 * DAY }: Sample) {
  const toPriceInfo = (...legs: Leg[]) => ({
    pricePointUUIDs: legs.map(leg => ({ pricePointUUID: pickFare(leg) })),
  });
  // Picked once and shared by all travellers. Connecting flights are two fares in one goPriceInfo,
  // while a return flight has a price info of its own.
  const fares = {
    goPriceInfo: next ? toPriceInfo(go, next) : toPriceInfo(go),
    backPriceInfo: back && toPriceInfo(back),
  };
  const passengers = travellers.map(
    (passenger, index): BookingPassenger => ({
      passengerId: passenger.id,
      type: passenger.passengerType,
      surname: passenger.lastName,
      givenName: passenger.firstName,
      birthDate: passenger.birthday,
      documentInfo: { docType: passenger.hxCertificateType, docID: passenger.certificateNo },
      ...fares,
      anclProducts: index ? [] : extras,
    }),
  );
  const order = createOrder(
    { passengers, contact: { name: '林晓航', mobile: '13900001001' }, insuranceCode: 'KB1' },
    { nextId: createCounter(number), now: Date.now() - minutesAgo * MINUTE },
  );
  // Sample orders don't use up any seats.
  order.own.seats = [];
  // With no seats, isRegional is false, so sample orders don't count toward the limit in
  // checkRegion either.
  return order;
}

type Deduction = Partial<TicketOrder['orderPayInfos'][number]>;

/** Pays all open amounts. */
function pay(order: TicketOrder, deduction: Deduction = {}) {
  // Skips payments that are settled already, so a second call after addExtras pays the new extras
  // alone.
  for (const payment of order.orderPayInfos.filter(({ payStatus }) => payStatus === '0')) {
    const payOrderNo = `P${payment.anclOrderId ?? order.itemId}`;
    // The deduction must be in place before settle reads it. It is copied to each open payment, so
    // pass one only if a single payment is open.
    Object.assign(payment, deduction, { payOrderNo, initiate: 1 });
    settle(order, payment, 'alipay', order.own.bookedAt + 2 * MINUTE);
  }
  return order;
}

/** Adds a failed first payment. */
function addFailedPayment(order: TicketOrder) {
  const { payPrice = 0 } = order.orderPayInfos[0] ?? {};
  const { itemId, own } = order;
  // Stored apart from orderPayInfos, so findUnpaid doesn't offer it for payment. The shared itemId
  // lets closePayment close it together with the payment of the booked part.
  own.earlierPayments.push({ itemId, payPrice, payOrderNo: `P${itemId}F`, payStatus: '2', initiate: 1 });
}

/** Sets the status of all tickets. */
function mark(
  order: TicketOrder,
  ticketStatus: CouponStatus,
  change?: { status?: TicketStatus; seatNo?: string },
) {
  for (const ticket of ticketsOf(order)) Object.assign(ticket, { ticketStatus, ...change });
  // Derives the order's status from the tickets, so it has to come after their change.
  updateOrderStatus(order);
  return order;
}

/** Refunds the tickets of a traveller. */
function refund(order: TicketOrder, place: number, ticketStatus: TicketStatus, record: RefundRecord) {
  const tickets = order.passengers[place]?.tickets ?? [];
  bookRefund(
    order,
    prepareRefund(order, {
      orderNo: order.orderNo,
      ticketRefundInfos: tickets.map(({ ticketId }) => ({ ticketId })),
    }),
    `${record.refundId}`,
  );
  // bookRefund has set REFUNDING. This puts the sample at the wanted stage, while the ticketStatus
  // stored on the ticket stays REFUNDED.
  for (const ticket of tickets) ticket.status = ticketStatus;
  updateOrderStatus(order);
  order.own.refunds.push({ contactName: '林晓航', contactPhone: '13900001001', ...record });
  return order;
}

const lounge = (subOrderId: string, salePrice: number, verificationCode = ''): OrderAnclProduct =>
  bilingual<OrderAnclProduct>(
    {
      subOrderId,
      productCode: 'XXS01',
      productType: 'XXS',
      productName: '贵宾休息室',
      salePrice,
      count: 1,
      status: 'TICKETED',
      statusDesc: verificationCode ? '待使用' : '待生成券码',
      verificationCode,
      h5Id: 11507,
      payInfo: { cash: salePrice, point: 0, pointScale: 100 },
    },
    { productName: 'Lounge', statusDesc: verificationCode ? 'Ready to use' : 'Code follows' },
  );

/** Adds lounge access that was paid with the ticket. */
function addLounge(order: TicketOrder, salePrice: number, verificationCode?: string) {
  const [ticket] = order.passengers[0]?.tickets ?? [];
  const [payment] = order.orderPayInfos;
  if (!ticket || !payment) return order;
  const { itemId, flightNo } = ticket;
  const line = lounge(`${itemId}90`, salePrice, verificationCode);
  ticket.orderAnclProducts.push({ ...line, itemId, flightNo });
  // The price and the payment details grow by the same amount, so the order still adds up. The sum
  // is made in cents, as adding fractions of a yuan could leave rounding errors.
  payment.payPrice = (toCents(payment.payPrice) + toCents(salePrice)) / 100;
  // settle puts the cash line first, if there is one, so this is the line that has to grow. The
  // order must have been paid before.
  const [paid] = payment.payDetails ?? [];
  if (paid) paid.payPrice = (toCents(paid.payPrice) + toCents(salePrice)) / 100;
  return order;
}

const REMINDERS = [
  bilingual(
    { title: '婴儿、孕妇及特殊旅客乘机须知', url: '/service-center' },
    { title: 'Flying with infants, or while pregnant' },
  ),
  bilingual({ title: '查询航班动态', url: 'FlightStatusSearch' }, { title: 'Look up your flight’s status' }),
];

/** Creates the order of existing trips, with the same ticket numbers. */
function bookTrips(
  number: number,
  travellers: MemberPassenger[],
  trips: BookedTrip[],
  extras: ChosenExtra[] = [],
) {
  // The first trip is the way out, a second one the way back. Trips have flight numbers without
  // the QZ prefix that a Leg needs.
  const [go, back] = trips.map(({ flightNo, departDate }): Leg => [`QZ${flightNo}`, departDate]);
  if (!go) throw new Error('no trip');
  const order = pay(book(number, { go, back, travellers, extras }));
  for (const [index, ticket] of (order.passengers[0]?.tickets ?? []).entries()) {
    // Replaces the number from settle by the one of the trip, with a hyphen after the first three
    // digits, as in 638-2702801201.
    ticket.ticketNo = trips[index]?.ticketNo.replace(/^(\d{3})/, '$1-');
  }
  order.extra = { pnrNo: trips[0]?.pnrCode, ticketNo: order.passengers[0]?.tickets[0]?.ticketNo };
  order.reminder = REMINDERS;
  return order;
}

const buy = (productCode: string, flightNo: string): ChosenExtra => ({ productCode, flightNo, count: 1 });

/**
 * The month in the birth date counts from 0, so 2 is March.
 */
const FATHER = completePassenger({
  id: 52902,
  lastName: '林',
  firstName: '建国',
  certificateType: '01',
  certificateNo: identityNumber(new Date(1961, 2, 9), 31),
});

const COLLEAGUE = completePassenger({
  id: 52903,
  lastName: 'BALASUBRAMANIAN',
  firstName: 'VENKATESHWARAN',
  certificateType: '03',
  certificateNo: 'T4418207',
  birthday: '1985-07-23',
  gender: 'MALE',
});

/** Creates orders in all states and for all operations. */
export function createOrders(): TicketOrder[] {
  const saved = createTravellers().passengers;
  const [lin, family, abroad] = [saved.slice(0, 1), saved.slice(0, 3), saved.slice(4, 5)];
  const trips = createTrips('林晓航').upcoming;
  // Returns a list with one trip or none. bookTrips throws if it gets no trip at all.
  const tripOn = (number: string, status: string) =>
    trips.filter(trip => trip.flightNo === number && trip.status === status).slice(0, 1);

  // Booked 18 minutes ago with 30 minutes to pay, so 12 minutes remain when the samples are
  // created.
  const unpaid = book(7001, {
    go: ['QZ5802', inDays(9)],
    travellers: family,
    extras: [buy('CS02', 'QZ5802')],
    minutesAgo: 18,
  });

  const standby = pay(book(7002, { go: ['QZ5215', inDays(6)], travellers: lin, minutesAgo: 50 }));

  const ticketed = bookTrips(
    7003,
    lin,
    [...tripOn('6021', 'O'), ...tripOn('6022', 'O')],
    [buy('CS01', 'QZ6021'), buy('XL10', 'QZ6021'), buy('BX01', 'QZ6021'), buy('BX01', 'QZ6022')],
  );
  // Both helpers need the paid order: the lounge extends the payment, and the failed attempt
  // copies the price that includes it.
  addLounge(ticketed, 128);
  addFailedPayment(ticketed);
  const travellerId = ticketed.passengers[0]?.passengerInfo.passengerId;
  const later = (first: number, minutesAgo: number, ...extras: ChosenExtra[]) =>
    addExtras(
      ticketed,
      { passengers: [{ passengerId: travellerId, anclProducts: extras }] },
      { nextId: createCounter(first), now: Date.now() - minutesAgo * MINUTE },
    );
  // pay runs between the two purchases, so the first is settled and the second stays open, with 26
  // of 30 minutes left.
  later(7103, DAY, buy('CS03', 'QZ6022'), buy('XL5', 'QZ6022'));
  pay(ticketed);
  later(7203, 4, buy('XL10', 'QZ6022'));

  const tomorrow = addLounge(bookTrips(7004, lin, tripOn('5802', 'O')), 0, 'KVIP58020416');

  const partlyRefunded = pay(book(7005, { go: ['QZ5807', inDays(12)], travellers: saved.slice(0, 2) }));
  // The second traveller's ticket is being refunded while the first is still issued, so
  // updateOrderStatus arrives at PARTCHANGING.
  refund(
    partlyRefunded,
    1,
    'REFUNDING',
    bilingual<RefundRecord>(
      {
        refundId: '700591',
        status: 'FIRSTAUDIT',
        applyReason: '因病（或身故）退票',
        applyRemark: '医生建议两周内不要乘机，改由我一人前往。',
        refundAnnexs: [{ url: '/pictures/documents/diagnosis.svg' }],
      },
      {
        applyReason: 'Illness or death',
        applyRemark: 'The doctor advised him not to fly for two weeks, so I fly alone.',
      },
    ),
  );

  // Paid first, then failed: settle has given out ticket numbers, which the loop below removes
  // again.
  const failed = mark(
    pay(book(7006, { go: ['QZ5833', inDays(8)], travellers: lin, minutesAgo: 200 })),
    'ISSUE_FAILED',
    { status: 'ISSUE_FAILED' },
  );
  for (const ticket of ticketsOf(failed)) ticket.ticketNo = undefined;

  const luckyBag = pay(
    payWithProduct(book(7007, { go: ['QZ5695', inDays(20), 'R'], travellers: lin }), {
      code: PRODUCT_CODES.luckyBag,
      productCode: 'LUCKY_BAG',
    }),
  );
  // Booked 5 minutes ago and not passed to pay, so its time to pay is still running.
  const blindBox = payWithProduct(
    book(7008, { go: ['QZ5741', inDays(28), 'R'], travellers: lin, minutesAgo: 5 }),
    { code: PRODUCT_CODES.unpaidBox },
  );
  // The index spreads the orders out: numbers 7030 to 7032, departures in 32, 37 and 42 days,
  // bookings 21 to 23 days ago. Only the first has a way back, four days after the way out.
  const exchanged = (['box', 'newBox', 'pass'] as const).map((product, index) =>
    pay(
      payWithProduct(
        book(7030 + index, {
          go: ['QZ6021', inDays(32 + index * 5), product === 'pass' ? 'M' : 'R'],
          back: product === 'box' ? ['QZ6022', inDays(36), 'R'] : undefined,
          travellers: lin,
          minutesAgo: (21 + index) * DAY,
        }),
        {
          code: PRODUCT_CODES[product],
          ...(product === 'pass' && { productCode: 'FLY_FREELY', cabin: 'M' }),
        },
      ),
    ),
  );

  const [toBangkok] = flightsBetween('KMG', 'BKK');
  const foreign = pay(
    book(7009, {
      go: [toBangkok?.flightNo ?? '', inDays(40)],
      travellers: [...abroad, COLLEAGUE],
    }),
  );
  // Added after the first payment, with ids of its own and 12 units for the second traveller. The
  // next pay then settles just this part.
  addExtras(
    foreign,
    {
      passengers: [
        {
          passengerId: foreign.passengers[1]?.passengerInfo.passengerId,
          anclProducts: [{ ...buy('XLKG', toBangkok?.flightNo ?? ''), count: 12 }],
        },
      ],
    },
    { nextId: createCounter(7109), now: Date.now() - 2 * DAY * MINUTE },
  );
  pay(foreign);

  const discounted = book(7010, { go: ['QZ5741', inDays(25)], travellers: lin });
  const [lowered] = ticketsOf(discounted);
  // The coupon is applied before the extras exist, so it lowers the ticket alone. The second pay
  // then covers part of the extras with 5000 points, worth 50 yuan.
  pay(discounted, { couponIds: [61009], couponAmt: 80, couponFor: lowered?.ticketId });
  addExtras(
    discounted,
    {
      passengers: [{ passengerId: travellerId, anclProducts: [buy('CS04', 'QZ5741'), buy('XL5', 'QZ5741')] }],
    },
    { nextId: createCounter(7110), now: Date.now() - DAY * MINUTE },
  );
  pay(discounted, { usePointAmt: 5000, pointDiscountAmt: 50 });

  // The only ticket is refunded, so the whole order gets the status REFUND.
  const returned = refund(
    bookTrips(7011, lin, tripOn('6021', 'R')),
    0,
    'REFUND',
    bilingual<RefundRecord>(
      { refundId: '701191', status: 'REFUNDPAID', applyReason: '自愿退票' },
      { applyReason: 'Change of plans' },
    ),
  );

  const old = pay(book(7012, { go: ['QZ5918', inDays(30)], travellers: lin, minutesAgo: 60 * DAY }));
  old.own.isOldOrder = true;

  const parents = saved.slice(0, 2);
  // A flight in 11 days lies in both periods below, which run from day 8 to 12 and from day 11 to
  // 16.
  const withInfant = pay(
    book(7014, {
      go: ['QZ5807', inDays(11)],
      travellers: [...parents, ...saved.slice(3, 4)],
      extras: [buy('CS02', 'QZ5807')],
      minutesAgo: 4 * DAY,
    }),
  );
  // Two overlapping periods.
  withInfant.changeOrderTicketTime = {
    changeTimeInfos: [
      { startTime: `${inDays(8)}T10:00:00`, endTime: `${inDays(12)}T08:00:00` },
      { startTime: `${inDays(11)}T00:00:00`, endTime: `${inDays(16)}T23:59:59` },
    ],
  };

  // The same traveller appears twice: the copy, with an id of its own, is the seat for baggage.
  const withCello = pay(
    book(7015, {
      // With a stopover.
      go: ['QZ5121', inDays(16)],
      travellers: [...lin, ...lin.map(own => ({ ...own, id: 52901, passengerType: 'CBBG' as const }))],
      minutesAgo: 4 * DAY,
    }),
  );

  const halfFlown = pay(
    book(7016, {
      go: ['QZ5696', inDays(-1)],
      next: ['QZ5741', inDays(1)],
      travellers: lin,
      minutesAgo: 4 * DAY,
    }),
  );

  const flexible = pay(
    book(7017, { go: ['QZ5201', inDays(10), 'Y'], travellers: parents, minutesAgo: 4 * DAY }),
  );

  const ordinary = pay(book(7022, { go: ['QZ5201', inDays(14)], travellers: lin, minutesAgo: 4 * DAY }));

  const inFiveDays = bookTrips(7018, lin, tripOn('5801', 'O'));
  // mark sets ticketStatus and the seat here; status remains TICKETED, so the order still counts
  // as issued.
  const checkedIn = mark(bookTrips(7019, [FATHER], tripOn('5918', 'C')), 'CHECKED IN', { seatNo: '33A' });

  const roundTrip = pay(
    book(7020, {
      go: ['QZ5741', inDays(18)],
      back: ['QZ5742', inDays(22)],
      travellers: parents,
      minutesAgo: 4 * DAY,
    }),
  );

  const ofParent = flightsBetween('BJS', 'SHA').find(({ carrier }) => carrier === 'DQ');
  const byParent = pay(
    book(7021, { go: [ofParent?.flightNo ?? '', inDays(13)], travellers: lin, minutesAgo: 4 * DAY }),
  );

  // Not paid in time.
  const late = book(7013, { go: ['QZ5808', inDays(15)], travellers: lin, minutesAgo: 5 * DAY });

  // Newest first, so the order from 5 minutes ago leads, followed by those from 18 and 50 minutes
  // ago.
  return [
    unpaid,
    standby,
    ticketed,
    tomorrow,
    partlyRefunded,
    failed,
    luckyBag,
    blindBox,
    foreign,
    discounted,
    returned,
    old,
    late,
    withInfant,
    withCello,
    halfFlown,
    flexible,
    ordinary,
    inFiveDays,
    checkedIn,
    roundTrip,
    byParent,
    ...exchanged,
  ].sort((one, other) => other.own.bookedAt - one.own.bookedAt);
}

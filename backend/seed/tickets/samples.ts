import type { ChosenExtra } from '@/services/types/flight/ancillaries';
import type { BookingPassenger, OrderAnclProduct, TicketStatus } from '@/services/types/flight/orders';
import type { RefundRecord } from '@/services/types/flight/refunds';
import type { MemberPassenger } from '@/services/types/traveller';
import { bilingual } from '../flights/bilingual';
import { today } from '../flights/fares';
import { findFare } from '../flights/journeys';
import { addDays, flightsBetween } from '../flights/network';
import { createTravellers } from '../flights/travellers';
import { type BookedTrip, createTrips } from '../flights/trips';
import { addExtras, createOrder, type TicketOrder, toCents } from './orders';
import { settle } from './payments';

const MINUTE = 60_000;
const DAY = 24 * 60;

type Leg = [flightNo: string, date: string];

const inDays = (days: number) => addDays(today(), days);

/** A fare of that day, or of the next one that has any. */
function pickFare([flightNo, date]: Leg): string {
  for (let later = 0; later < 9; later++) {
    for (const id of ['M', 'Y', 'R', 'C']) {
      const pricePointUUID = `${flightNo}.${addDays(date, later)}.${id}`;
      if (findFare(pricePointUUID)) return pricePointUUID;
    }
  }
  throw new Error(`no fare for ${flightNo}`);
}

/** The order gets the short number, its parts longer ones. They stay the same, whatever day it is. */
function createCounter(number: number) {
  let next = number * 1000;
  return () => (next === number * 1000 ? next++ / 1000 : next++);
}

interface Sample {
  go: Leg;
  back?: Leg;
  travellers: MemberPassenger[];
  /** For the first traveller, on the flight that they name. */
  extras?: ChosenExtra[];
  minutesAgo?: number;
}

function book(number: number, { go, back, travellers, extras, minutesAgo = 3 * DAY }: Sample) {
  const toPriceInfo = (leg: Leg) => ({ pricePointUUIDs: [{ pricePointUUID: pickFare(leg) }] });
  const fares = { goPriceInfo: toPriceInfo(go), backPriceInfo: back && toPriceInfo(back) };
  const passengers = travellers.map(
    (passenger, index): BookingPassenger => ({
      passengerId: passenger.id,
      type: passenger.passengerType,
      surname: passenger.lastName,
      givenName: passenger.firstName,
      documentInfo: { docType: passenger.hxCertificateType, docID: passenger.certificateNo },
      ...fares,
      anclProducts: index ? [] : extras,
    }),
  );
  const order = createOrder(
    { passengers, contact: { name: '林晓航', mobile: '13900001001' }, insuranceCode: 'KB1' },
    { nextId: createCounter(number), now: Date.now() - minutesAgo * MINUTE },
  );
  // The sale begins without them.
  order.own.seats = [];
  return order;
}

type Deduction = Partial<TicketOrder['orderPayInfos'][number]>;

/** Pays everything that is open. */
function pay(order: TicketOrder, deduction: Deduction = {}) {
  for (const payment of order.orderPayInfos.filter(({ payStatus }) => payStatus === '0')) {
    const payOrderNo = `P${payment.anclOrderId ?? order.itemId}`;
    Object.assign(payment, deduction, { payOrderNo, initiate: 1 });
    settle(order, payment, 'alipay', order.own.bookedAt + 2 * MINUTE);
  }
  return order;
}

function standAt(order: TicketOrder, status: TicketStatus & TicketOrder['itemInfo']['status']) {
  order.itemInfo.status = status;
  for (const ticket of order.passengers.flatMap(({ tickets }) => tickets)) ticket.status = status;
  return order;
}

/** A product was exchanged for the flight. Only taxes are left to pay. */
function exchange(order: TicketOrder, sourceProductCode?: string) {
  const [payment] = order.orderPayInfos;
  for (const { salePrice } of order.passengers.flatMap(({ tickets }) => tickets)) {
    if (!salePrice || !payment) continue;
    payment.payPrice = (toCents(payment.payPrice) - toCents(salePrice.price)) / 100;
    salePrice.price = 0;
  }
  Object.assign(order.itemInfo, { orderType: 'BLIND_BOX', orderSourceOrderNo: `T${order.itemId}` });
  order.orderInfo.orderType = 'BLIND_BOX';
  order.own.sourceProductCode = sourceProductCode;
  return order;
}

/** Hands the tickets of a traveller back, for what the fare's rules leave. */
function refund(order: TicketOrder, place: number, ticketStatus: TicketStatus, record: RefundRecord) {
  for (const ticket of order.passengers[place]?.tickets ?? []) {
    const { cash = 0, point = 0 } = ticket.payInfo ?? {};
    const fee = ticket.refundOrChangeTicketRule?.find(({ type }) => Number(type) === 0)?.cashFee ?? 0;
    Object.assign(ticket, {
      status: ticketStatus,
      refundId: record.refundId,
      refundInfo: { cash: Math.max(0, toCents(cash) - toCents(fee)) / 100, point },
    });
    for (const extra of ticket.orderAnclProducts) {
      Object.assign(extra, { status: 'REFUND', refundId: record.refundId, refundInfo: extra.payInfo });
    }
  }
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

/** The lounge of the first flight, paid with its ticket. */
function addLounge(order: TicketOrder, salePrice: number, verificationCode?: string) {
  const [ticket] = order.passengers[0]?.tickets ?? [];
  const [payment] = order.orderPayInfos;
  if (!ticket || !payment) return order;
  const { itemId, flightNo } = ticket;
  const line = lounge(`${itemId}90`, salePrice, verificationCode);
  ticket.orderAnclProducts.push({ ...line, itemId, flightNo });
  payment.payPrice = (toCents(payment.payPrice) + toCents(salePrice)) / 100;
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

/** An order for trips that are among hers already: both name the same tickets. */
function bookTrips(
  number: number,
  travellers: MemberPassenger[],
  trips: BookedTrip[],
  extras: ChosenExtra[] = [],
) {
  const [go, back] = trips.map(({ flightNo, departDate }): Leg => [`QZ${flightNo}`, departDate]);
  if (!go) throw new Error('no trip');
  const order = pay(book(number, { go, back, travellers, extras }));
  for (const [index, ticket] of (order.passengers[0]?.tickets ?? []).entries()) {
    ticket.ticketNo = trips[index]?.ticketNo.replace(/^(\d{3})/, '$1-');
  }
  order.extra = { pnrNo: trips[0]?.pnrCode, ticketNo: order.passengers[0]?.tickets[0]?.ticketNo };
  order.reminder = REMINDERS;
  return order;
}

const buy = (productCode: string, flightNo: string): ChosenExtra => ({ productCode, flightNo, count: 1 });

/** An order in every state. */
export function createOrders(): TicketOrder[] {
  const saved = createTravellers().passengers;
  const [lin, family, abroad] = [saved.slice(0, 1), saved.slice(0, 3), saved.slice(4, 5)];
  const trips = createTrips('林晓航').upcoming;
  const tripOn = (number: string, status: string) =>
    trips.filter(trip => trip.flightNo === number && trip.status === status).slice(0, 1);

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
  addLounge(ticketed, 128);
  const travellerId = ticketed.passengers[0]?.passengerInfo.passengerId;
  const later = (first: number, minutesAgo: number, ...extras: ChosenExtra[]) =>
    addExtras(
      ticketed,
      { passengers: [{ passengerId: travellerId, anclProducts: extras }] },
      { nextId: createCounter(first), now: Date.now() - minutesAgo * MINUTE },
    );
  later(7103, DAY, buy('CS03', 'QZ6022'), buy('XL5', 'QZ6022'));
  pay(ticketed);
  later(7203, 4, buy('XL10', 'QZ6022'));

  const tomorrow = addLounge(bookTrips(7004, lin, tripOn('5802', 'O')), 0, 'KVIP58020416');

  const partlyRefunded = pay(book(7005, { go: ['QZ5807', inDays(12)], travellers: saved.slice(0, 2) }));
  partlyRefunded.itemInfo.status = 'PARTCHANGING';
  refund(
    partlyRefunded,
    1,
    'REFUNDING',
    bilingual<RefundRecord>(
      {
        refundId: '700591',
        status: 'FIRSTAUDIT',
        applyReason: '行程变更',
        applyRemark: '临时有会议，改由我一人前往。',
      },
      { applyReason: 'Change of plans', applyRemark: 'He has a meeting, so I fly alone.' },
    ),
  );

  const failed = standAt(
    pay(book(7006, { go: ['QZ5833', inDays(8)], travellers: lin, minutesAgo: 200 })),
    'ISSUE_FAILED',
  );
  for (const ticket of failed.passengers.flatMap(({ tickets }) => tickets)) ticket.ticketNo = undefined;

  const luckyBag = pay(exchange(book(7007, { go: ['QZ5695', inDays(20)], travellers: lin }), 'LUCKY_BAG'));
  const blindBox = exchange(book(7008, { go: ['QZ5741', inDays(28)], travellers: lin, minutesAgo: 5 }));

  const [toBangkok] = flightsBetween('KMG', 'BKK');
  const foreign = pay(book(7009, { go: [toBangkok?.flightNo ?? '', inDays(40)], travellers: abroad }));

  const discounted = pay(book(7010, { go: ['QZ5741', inDays(25)], travellers: lin }), {
    couponIds: [60991],
    couponAmt: 80,
  });
  addExtras(
    discounted,
    {
      passengers: [{ passengerId: travellerId, anclProducts: [buy('CS04', 'QZ5741'), buy('XL5', 'QZ5741')] }],
    },
    { nextId: createCounter(7110), now: Date.now() - DAY * MINUTE },
  );
  pay(discounted, { usePointAmt: 5000, pointDiscountAmt: 50 });

  const returned = refund(
    standAt(bookTrips(7011, lin, tripOn('6021', 'R')), 'REFUND'),
    0,
    'REFUND',
    bilingual<RefundRecord>(
      { refundId: '701191', status: 'REFUNDPAID', applyReason: '自愿退票' },
      { applyReason: 'Voluntary refund' },
    ),
  );

  const old = pay(book(7012, { go: ['QZ5918', inDays(30)], travellers: lin, minutesAgo: 60 * DAY }));
  old.own.isOldOrder = true;

  // Nobody paid for it in time.
  const late = book(7013, { go: ['QZ5808', inDays(15)], travellers: lin, minutesAgo: 5 * DAY });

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
  ].sort((one, other) => other.own.bookedAt - one.own.bookedAt);
}

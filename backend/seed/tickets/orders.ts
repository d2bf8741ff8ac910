import { format } from 'date-fns/format';
import type { AnclOffer, AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import type {
  BookingPassenger,
  FlightOrder,
  JourneyPriceInfo,
  OrderAnclProduct,
  OrderJourney,
  OrderPassenger,
  OrderTicket,
  TicketBookRequest,
  TktOrderPayInfo,
} from '@/services/types/flight/orders';
import type { RefundRecord } from '@/services/types/flight/refunds';
import type { FlightBrand, PassengerFareType } from '@/services/types/flight/search';
import { Refusal } from '../../refusal';
import { bilingual } from '../flights/bilingual';
import { isInternational } from '../flights/brands';
import { BAGGAGE, baggageOf, MEALS, ORDER_EXTRAS } from '../flights/extras';
import { FAMILIES } from '../flights/fares';
import { findFare, isOnSale, type SalesBook } from '../flights/journeys';

/** An order as the ticketing system keeps it: what the app gets to see, and what only the system knows. */
export interface TicketOrder extends FlightOrder {
  orderNo: string;
  /** Every booking has one part, and an order of extras for each later purchase. */
  itemId: string;
  orderInfo: NonNullable<FlightOrder['orderInfo']>;
  itemInfo: NonNullable<FlightOrder['itemInfo']>;
  goJourneys: OrderJourney[];
  backJourneys: OrderJourney[];
  passengers: BookedPassenger[];
  orderAnclProducts: OrderAnclProduct[];
  orderPayInfos: PaymentRecord[];
  own: {
    /** Milliseconds. */
    bookedAt: number;
    /** What it took from the sale. */
    seats: { key: string; fare: Found['fare']; count: number; seatNos: string[] }[];
    refunds: RefundRecord[];
    /** When extras were bought, by the number of their order. */
    extrasAt: Record<string, number>;
    isOldOrder?: boolean;
    sourceProductCode?: string;
  };
}

export interface BookedPassenger extends OrderPassenger {
  tickets: BookedTicket[];
}

export interface BookedTicket extends OrderTicket {
  orderAnclProducts: OrderAnclProduct[];
}

export type PaymentRecord = TktOrderPayInfo & { payStatus: string; payPrice: number };

type Found = NonNullable<ReturnType<typeof findFare>>;

/** An order that isn't paid by then is gone. */
export const TIME_TO_PAY = 30 * 60_000;

export const toCents = (yuan: number | string = 0) => Math.round(Number(yuan) * 100);
export const toDateTime = (milliseconds: number) => format(milliseconds, "yyyy-MM-dd'T'HH:mm:ss");

const soldOut = () =>
  new Refusal(
    '4101',
    '所选票价已售完，请重新查询航班',
    'This fare is sold out. Please search for flights again',
  );
export const priceChanged = () =>
  new Refusal('4102', '价格已变动，请重新确认订单', 'The price has changed. Please check your order again');

const findFares = (info: JourneyPriceInfo | null | undefined, sales: SalesBook): Found[] =>
  (info?.pricePointUUIDs ?? []).map(({ pricePointUUID }) => {
    const found = findFare(pricePointUUID, sales);
    if (!found || !isOnSale(found.departure)) throw soldOut();
    return found;
  });

function toOrderJourney({ departure, journey }: Found, flightId: string, itemId: string): OrderJourney {
  const { from, to, departDate, departTime, arrivalDate, arrivalTime } = departure;
  return {
    ...journey,
    flightId,
    itemId,
    orgAirport: { ...journey.orgAirport, airportCode: from.airportCode },
    dstAirport: { ...journey.dstAirport, airportCode: to.airportCode },
    departTime: `${departDate}T${departTime}:00`,
    arrivalTime: `${arrivalDate}T${arrivalTime}:00`,
  };
}

/** Where a fare keeps the rules of each kind of passenger. */
const RULES = {
  ADT: ['refundRuleText', 'adtRefundOrChangeTicketFeeList'],
  CHD: ['chdRefundRuleText', 'chdRefundOrChangeTicketFeeList'],
  INF: ['infRefundRuleText', 'infRefundOrChangeTicketFeeList'],
  GMJC: ['gmjcRefundRuleText', 'gmjcRefundOrChangeTicketFeeList'],
} as const;

function toTicket({ brand, fare }: Found, psgType: PassengerFareType): Omit<BookedTicket, 'flightNo'> {
  const { salePrices, refundOrChangeTicketRule: fees, price: _, ...shown } = brand;
  const price = salePrices?.find(each => each.psgType === psgType);
  if (!price) {
    throw new Refusal(
      '4103',
      '所选票价不适用于部分乘机人，请重新选择',
      'This fare isn’t sold to everybody in your party. Please choose another',
    );
  }
  const [text, list] = RULES[psgType];
  const { english } = brand as { english?: Partial<FlightBrand> };
  const { kilos } = FAMILIES[fare.bookingClass];
  return bilingual(
    {
      ...shown,
      flightId: '',
      status: 'BOOKED',
      salePrice: { ...price, promoCode: fare.promoCode },
      refundRuleText: brand[text] ?? brand.refundRuleText,
      refundOrChangeTicketRule: fees?.[list] ?? fees?.adtRefundOrChangeTicketFeeList,
      checkedBaggage: { ...brand.checkedBaggage, bagUnit: 'KG', unit: kilos },
      orderAnclProducts: [],
    },
    { refundRuleText: english?.[text] ?? english?.refundRuleText },
  );
}

const toPassengerInfo = ({ passengerId, surname = '', givenName = '', ...info }: BookingPassenger) => ({
  passengerId,
  surname,
  familyName: surname,
  givenName,
  fullname: /^[a-z/ ]+$/i.test(surname) ? `${surname}/${givenName}` : surname + givenName,
  type: info.type as PassengerFareType,
  documentInfo: { docType: info.documentInfo.docType, docId: info.documentInfo.docID },
});

const EXTRAS = [...BAGGAGE, ...MEALS, ...ORDER_EXTRAS];

/** Of baggage that is sold by weight each unit is a kilogram. */
const measure = ({ productType, productSpecification = '{}' }: AnclProduct) =>
  productType === 'XL'
    ? JSON.stringify({ luggageType: 'CHECK', totalWeight: 1, ...JSON.parse(productSpecification) })
    : undefined;

/** Extras at the price that is on sale, whatever the request says. */
function toExtras(
  chosen: ChosenExtra[] = [],
  owner: Pick<OrderAnclProduct, 'itemId' | 'anclOrderId'>,
  nextId: () => number,
): OrderAnclProduct[] {
  return chosen.map(({ productCode, count = 1, flightNo, contact, address }) => {
    const product = EXTRAS.find(each => each.productCode === productCode);
    if (!product || !Number.isInteger(count) || count < 1) throw priceChanged();
    return {
      ...product,
      ...owner,
      productSpecification: measure(product),
      count,
      flightNo,
      contact,
      address,
      subOrderId: `${nextId()}`,
      status: 'BOOKED',
    };
  });
}

const ticketCents = ({ salePrice: { price, yq, tax } = {} }: OrderTicket) =>
  toCents(price) + toCents(yq) + toCents(tax);
const extraCents = ({ salePrice, count = 1 }: OrderAnclProduct) => toCents(salePrice) * count;

/** What one payment pays for, with its price in cents. */
export function linesOf(order: TicketOrder, { itemId, anclOrderId }: TktOrderPayInfo) {
  const isOwn = (extra: OrderAnclProduct) =>
    anclOrderId ? extra.anclOrderId === anclOrderId : extra.itemId === itemId;
  const tickets = order.passengers.flatMap(passenger => passenger.tickets);
  const extras = [...tickets.flatMap(ticket => ticket.orderAnclProducts), ...order.orderAnclProducts].filter(
    isOwn,
  );
  return {
    tickets: anclOrderId ? [] : tickets,
    extras,
    priced: [
      ...(anclOrderId ? [] : tickets.map(ticket => ({ line: ticket, cents: ticketCents(ticket) }))),
      ...extras.map(extra => ({ line: extra, cents: extraCents(extra) })),
    ],
  };
}

/** Asks for the money, if the price is what the passenger was told. */
function charge(
  order: TicketOrder,
  owner: Pick<PaymentRecord, 'itemId' | 'anclOrderId'>,
  prices: number[],
  told?: number,
) {
  const cents = prices.reduce((total, price) => total + price, 0);
  if (told !== undefined && cents !== toCents(told)) throw priceChanged();
  order.orderPayInfos.push({ ...owner, payPrice: cents / 100, payStatus: cents ? '0' : '1' });
}

/** Without a price that the passenger was told, any is right. */
type Booking = Omit<TicketBookRequest, 'totalPrice'> & { totalPrice?: number };

/** Books flights. Nothing is taken from the sale yet. */
export function createOrder(
  { passengers, contact, anclProducts, totalPrice, insuranceCode }: Booking,
  { sales = {}, nextId, now = Date.now() }: { sales?: SalesBook; nextId: () => number; now?: number },
): TicketOrder {
  const [first] = passengers;
  const go = findFares(first?.goPriceInfo, sales);
  const back = findFares(first?.backPriceInfo, sales);
  const legs = [...go, ...back];
  if (!first || !go.length) throw soldOut();
  const number = nextId();
  const itemId = `${number}01`;
  const flightIds = legs.map((_, index) => `${number}${11 + index}`);
  const journeys = legs.map((leg, index) => toOrderJourney(leg, flightIds[index] ?? '', itemId));

  const booked: BookedPassenger[] = passengers.map(passenger => {
    const { type = 'ADT', goPriceInfo, backPriceInfo, passengerId } = passenger;
    const fares = [...findFares(goPriceInfo, sales), ...findFares(backPriceInfo, sales)];
    if (fares.length !== legs.length) throw soldOut();
    const extras = toExtras(passenger.anclProducts, { itemId }, nextId);
    if (extras.some(({ productType }) => productType === 'BX') && !insuranceCode) {
      throw new Refusal('4104', '请先完成投保', 'Please finish your insurance first');
    }
    const tickets = fares.map((fare, index) => {
      const { flightNo } = fare.departure;
      const ticket = toTicket(fare, type as PassengerFareType);
      return Object.assign(ticket, {
        flightNo,
        flightId: flightIds[index] ?? '',
        passengerId,
        orderNo: `KV${number}`,
        itemId,
        orderAnclProducts: extras.filter(
          extra => (extra.flightNo ?? legs[0]?.departure.flightNo) === flightNo,
        ),
      });
    });
    if (tickets.flatMap(ticket => ticket.orderAnclProducts).length !== extras.length) throw priceChanged();
    return { passengerInfo: toPassengerInfo(passenger), tickets };
  });

  const isInter = legs.some(({ departure }) => isInternational(departure));
  const orderType = legs.some(({ departure }) => departure.carrier === 'DQ')
    ? 'DQ'
    : go[0]?.departure.features.includes('waiting')
      ? 'ORDER_WAIT'
      : 'NORMAL';
  const head = { orderType, isCn: isInter ? '0' : '1', payValidityTime: toDateTime(now + TIME_TO_PAY) };
  const sitting = passengers.filter(({ type }) => type !== 'INF');
  const order: TicketOrder = {
    orderNo: `KV${number}`,
    itemId,
    orderInfo: { ...head, orderNo: `KV${number}` },
    itemInfo: { ...head, status: 'BOOKED', createTime: toDateTime(now) },
    goJourneys: journeys.slice(0, go.length),
    backJourneys: journeys.slice(go.length),
    passengers: booked,
    contact: { name: contact.name, telephone: contact.mobile },
    orderContact: { name: contact.name, telephone: contact.mobile },
    orderAnclProducts: toExtras(anclProducts, { itemId }, nextId),
    orderPayInfos: [],
    buyLuggage: orderType === 'NORMAL',
    own: {
      bookedAt: now,
      seats: legs.map(({ departure, fare }, index) => ({
        key: departure.key,
        fare,
        count: sitting.length,
        seatNos: sitting.flatMap(({ goPriceInfo, backPriceInfo }) => {
          const points = [...(goPriceInfo?.pricePointUUIDs ?? []), ...(backPriceInfo?.pricePointUUIDs ?? [])];
          return points[index]?.seatNo ?? [];
        }),
      })),
      refunds: [],
      extrasAt: {},
    },
  };
  const prices = linesOf(order, { itemId }).priced.map(({ cents }) => cents);
  charge(order, { itemId }, prices, totalPrice);
  return order;
}

/** Books extras for a ticket that is issued. */
export function addExtras(
  order: TicketOrder,
  {
    passengers = [],
    anclProducts,
    totalPrice,
  }: {
    passengers?: { passengerId?: number | string; anclProducts?: ChosenExtra[] }[];
    anclProducts?: ChosenExtra[];
    totalPrice?: number;
  },
  { nextId, now = Date.now() }: { nextId: () => number; now?: number },
) {
  const anclOrderId = `${nextId()}02`;
  const forOrder = toExtras(anclProducts, { anclOrderId }, nextId);
  const chosen = passengers.flatMap(({ passengerId, anclProducts: own }) =>
    toExtras(own, { anclOrderId }, nextId).map(extra => {
      const ticket = order.passengers
        .find(({ passengerInfo }) => String(passengerInfo.passengerId) === String(passengerId))
        ?.tickets.find(({ flightNo, status }) => flightNo === extra.flightNo && status === 'TICKETED');
      if (!ticket) {
        throw new Refusal(
          '4105',
          '该航段暂不能购买附加服务',
          'Extras can’t be bought for this flight at the moment',
        );
      }
      return { ticket, extra };
    }),
  );
  const prices = [...forOrder, ...chosen.map(({ extra }) => extra)].map(extraCents);
  charge(order, { anclOrderId }, prices, totalPrice);
  for (const { ticket, extra } of chosen) ticket.orderAnclProducts.push(extra);
  order.orderAnclProducts.push(...forOrder);
  order.own.extrasAt[anclOrderId] = now;
  const flightIds = [...new Set(chosen.map(({ ticket }) => ticket.flightId))];
  return { orderNo: order.orderNo, anclOrderId, flightIds };
}

/** What can still be bought for flights of an order. */
export function offerExtras(order: TicketOrder, flightIds: unknown[], productType?: string): AnclOffer {
  const asked = flightIds.map(String);
  const tickets = order.passengers.flatMap(passenger => passenger.tickets);
  const legs = [...order.goJourneys, ...order.backJourneys].filter(
    ({ flightId, flightNo, realAirlineCode, departTime }) =>
      asked.includes(String(flightId)) &&
      realAirlineCode === 'QZ' &&
      new Date(departTime).getTime() > Date.now() &&
      tickets.some(ticket => ticket.flightNo === flightNo && ticket.status === 'TICKETED'),
  );
  const isWanted = (product: AnclProduct) => !productType || product.productType === productType;
  const products = [...baggageOf(order.orderInfo.isCn === '0'), ...MEALS].filter(isWanted);
  return {
    flightProducts: legs.map(({ flightNo }) => ({ flightNo, anclProducts: products })),
    orderProducts: legs.length
      ? ORDER_EXTRAS.filter(product => product.productType === 'XLJS' && isWanted(product))
      : [],
  };
}

/** Takes the seats from the sale, or gives them back. */
export function moveSeats(sales: SalesBook, { own }: TicketOrder, by: 1 | -1) {
  if (by > 0) {
    for (const { key, fare, count, seatNos } of own.seats) {
      const taken = sales[key]?.seats ?? [];
      if (fare.left < count || seatNos.some(seat => taken.includes(seat))) throw soldOut();
    }
  }
  for (const { key, fare, count, seatNos } of own.seats) {
    const sold = sales[key] ?? { tickets: {}, seats: [] };
    sales[key] = sold;
    const { bookingClass } = fare;
    sold.tickets[bookingClass] = Math.max(0, (sold.tickets[bookingClass] ?? 0) + by * count);
    sold.seats = by > 0 ? [...sold.seats, ...seatNos] : sold.seats.filter(seat => !seatNos.includes(seat));
  }
}

import type { AnclBooking, AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import type { OrderAnclProduct } from '@/services/types/flight/orders';
import { Refusal } from '../../refusal';
import { BAGGAGE, baggageOf, MEALS, ORDER_EXTRAS, UPGRADES } from '../flights/extras';
import type { SalesBook } from '../flights/journeys';
import { toCents } from '../money';
import { type Buyer, hasMembersExtra, mayHaveExtras } from './fare-rights';
import {
  type BookedPassenger,
  type BookedTicket,
  charge,
  extraCents,
  hoursUntil,
  isCancelled,
  journeyOf,
  priceChanged,
  type TicketOrder,
  ticketsOf,
} from './records';
import { cabinOf, isFree, seatsFor, seatTaken, takeSeat } from './seats';

const EXTRAS = [...BAGGAGE, ...MEALS, ...ORDER_EXTRAS, ...UPGRADES];

/** Of baggage that is sold by weight each unit is a kilogram. What is on sale measures it in a JSON text. */
const measure = ({ productType, productSpecification = '{}' }: AnclProduct) =>
  productType === 'XL'
    ? { luggageType: 'CHECK', totalWeight: 1, ...JSON.parse(String(productSpecification)) }
    : undefined;

/** Extras at the price that is on sale, whatever the request says. */
export function toExtras(
  chosen: ChosenExtra[] = [],
  owner: Pick<OrderAnclProduct, 'itemId' | 'anclOrderId'>,
  nextId: () => number,
): OrderAnclProduct[] {
  return chosen.map(({ productCode, count = 1, flightNo, seatNo, contact, address }) => {
    const product = EXTRAS.find(each => each.productCode === productCode);
    if (!product || !Number.isInteger(count) || count < 1) throw priceChanged();
    return {
      ...product,
      ...owner,
      productSpecification: measure(product),
      count,
      flightNo,
      seatNo,
      contact,
      address,
      subOrderId: `${nextId()}`,
      status: 'BOOKED',
    };
  });
}

/** What is sold for a flight that is so many hours away. */
export const SOLD_WITHIN = {
  XL: [Number.POSITIVE_INFINITY, 2],
  CS: [Number.POSITIVE_INFINITY, 6],
  JHSC: [30 * 24, 4],
  DJKSC: [48, 0.75],
} satisfies Record<string, [from: number, until: number]>;

/** Upgrades call business class "J". */
export const toCabin = (cabinCode?: string): Cabin => (cabinCode === 'J' ? 'C' : 'W');
export type Cabin = 'W' | 'C';

const CABINS = ['Y', 'W', 'C'];
const isAbove = ({ cabinCode }: AnclProduct, ticket: BookedTicket) =>
  CABINS.indexOf(toCabin(cabinCode)) > CABINS.indexOf(cabinOf(ticket));

/** A ticket is upgraded once. What isn't paid yet counts until it is cancelled. */
const isRunningUpgrade = ({ productType, status }: OrderAnclProduct) =>
  UPGRADES.some(each => each.productType === productType) && (status === 'BOOKED' || status === 'TICKETED');
export const hasUpgrade = ({ orderAnclProducts }: BookedTicket) => orderAnclProducts.some(isRunningUpgrade);

/** What can be bought for a ticket now. Upgrades have screens of their own, which ask for them. */
export function offersFor(order: TicketOrder, ticket: BookedTicket, productType?: string): AnclProduct[] {
  const journey = journeyOf(order, ticket);
  const isValid = ticket.ticketStatus === 'OPEN FOR USE' || ticket.ticketStatus === 'CHECKED IN';
  if (journey?.realAirlineCode !== 'QZ' || !isValid || ticket.status !== 'TICKETED') return [];
  if (isCancelled(journey)) return [];
  const hours = hoursUntil(journey);
  return [
    ...baggageOf(order.orderInfo.isCn === '0'),
    ...MEALS,
    ...(productType && !hasUpgrade(ticket) ? UPGRADES.filter(product => isAbove(product, ticket)) : []),
  ].filter(product => {
    const [from, until] = SOLD_WITHIN[product.productType as keyof typeof SOLD_WITHIN] ?? [0, 0];
    const isHeld = !!product.userIdentities && hasMembersExtra(ticket);
    return (
      !isHeld && hours <= from && hours >= until && (!productType || product.productType === productType)
    );
  });
}

/** What can still be bought for flights of an order. */
export function offerExtras(order: TicketOrder, flightIds: unknown[], productType?: string) {
  const asked = flightIds.map(String);
  const flightProducts = [...order.goJourneys, ...order.backJourneys]
    .filter(({ flightId }) => asked.includes(String(flightId)))
    .flatMap(({ flightId, flightNo }) => {
      const tickets = ticketsOf(order).filter(ticket => ticket.flightId === flightId);
      const offers = tickets.map(ticket => offersFor(order, ticket, productType));
      const [first] = offers.filter(products => products.length);
      // Others are offered what the member has already. Nobody else may have it.
      const anclProducts = first?.filter(
        ({ userIdentities }) => !userIdentities || !tickets.some(hasMembersExtra),
      );
      return anclProducts ? { flightNo, anclProducts } : [];
    });
  const isWanted = !productType || productType === 'XLJS';
  return { flightProducts, orderProducts: isWanted ? deliveriesFor(order) : [] };
}

/** Baggage is brought home from any flight that more of it can be bought for. */
const deliveriesFor = (order: TicketOrder) =>
  ticketsOf(order).some(ticket => offersFor(order, ticket, 'XL').length)
    ? ORDER_EXTRAS.filter(({ productType }) => productType === 'XLJS')
    : [];

export const notForSale = () =>
  new Refusal('4105', '该航段暂不能购买附加服务', 'You can’t buy extras for this flight right now');

function findTicket(
  order: TicketOrder,
  { passengerInfo, tickets }: Partial<BookedPassenger>,
  { flightNo, productCode, productType, cabinCode, seatNo }: OrderAnclProduct,
  sales: SalesBook,
) {
  const ticket = tickets?.find(each => each.flightNo === flightNo);
  const isOffered =
    ticket && offersFor(order, ticket, productType).some(offer => offer.productCode === productCode);
  if (!isOffered || passengerInfo?.type === 'INF') throw notForSale();
  if (productType === 'DJKSC' && !isFree(seatsFor(sales, order, ticket, toCabin(cabinCode)), seatNo)) {
    throw seatTaken();
  }
  return ticket;
}

/** An order for what somebody else buys for a traveller. Whom the ticket's order holds beside is nobody's business. */
export function serveTraveller(order: TicketOrder, traveller: BookedPassenger, number: number): TicketOrder {
  const { documentInfo: _, ...passengerInfo } = traveller.passengerInfo;
  const orderNo = `KV${number}`;
  return {
    ...order,
    orderNo,
    itemId: `${number}01`,
    orderInfo: { ...order.orderInfo, orderNo },
    itemInfo: { ...order.itemInfo, orderNo },
    passengers: [{ ...traveller, passengerInfo }],
    contact: undefined,
    orderContact: undefined,
    orderAnclProducts: [],
    orderPayInfos: [],
    own: { bookedAt: Date.now(), seats: [], refunds: [], earlierPayments: [], extrasAt: {} },
  };
}

/** Books extras for tickets that are issued. */
export function addExtras(
  order: TicketOrder,
  { passengers = [], anclProducts, totalPrice }: Partial<AnclBooking>,
  {
    nextId,
    sales = {},
    now = Date.now(),
    buyer,
  }: { nextId: () => number; sales?: SalesBook; now?: number; buyer?: Buyer },
) {
  const anclOrderId = `${nextId()}02`;
  const forOrder = toExtras(anclProducts, { anclOrderId }, nextId);
  const chosen = passengers.flatMap(({ passengerId, anclProducts: own }) => {
    const passenger = order.passengers.find(
      ({ passengerInfo }) => String(passengerInfo.passengerId) === String(passengerId),
    );
    return toExtras(own, { anclOrderId }, nextId).map(extra => ({
      passenger,
      ticket: findTicket(order, passenger ?? {}, extra, sales),
      extra,
    }));
  });
  /** What a ticket would have then, however often its passenger is named. */
  const extrasOf = (ticket: BookedTicket) => [
    ...ticket.orderAnclProducts,
    ...chosen.filter(line => line.ticket === ticket).map(({ extra }) => extra),
  ];
  const isRight = chosen.every(({ passenger, ticket }) => {
    const extras = extrasOf(ticket);
    const isFor = !buyer || !passenger || mayHaveExtras(buyer, passenger, extras);
    return isFor && extras.filter(isRunningUpgrade).length <= 1;
  });
  if (!isRight) throw notForSale();
  const isOffered = forOrder.every(extra =>
    deliveriesFor(order).some(offer => offer.productCode === extra.productCode),
  );
  if (!isOffered || !(forOrder.length + chosen.length)) throw notForSale();
  const cents = [...forOrder, ...chosen.map(({ extra }) => extra)].reduce(
    (sum, extra) => sum + extraCents(extra),
    0,
  );
  if (totalPrice !== undefined && cents !== toCents(totalPrice)) throw priceChanged();
  for (const { ticket, extra } of chosen) {
    ticket.orderAnclProducts.push(extra);
    if (extra.seatNo) takeSeat(sales, order, ticket, extra.seatNo);
  }
  order.orderAnclProducts.push(...forOrder);
  order.own.extrasAt[anclOrderId] = now;
  charge(order, { anclOrderId });
  const flightIds = [...new Set(chosen.map(({ ticket }) => ticket.flightId))];
  return { orderNo: order.orderNo, anclOrderId, flightIds };
}

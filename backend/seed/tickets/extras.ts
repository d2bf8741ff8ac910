/*
 * Decides which extras, such as baggage, meals and upgrades, a ticket can have at this moment, and
 * books them. offersFor serves both the lists for the user and the check of a booking, so both
 * follow the same sales times. A booking turns product codes into lines at current prices, ties
 * each passenger's line to a ticket, and checks seats, rights and the total before it changes the
 * order in place. New ticket orders also convert their extras here, with toExtras.
 */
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

/** Returns the weight of baggage. It is in a JSON string, or one kilogram per unit. */
const measure = ({ productType, productSpecification = '{}' }: AnclProduct) =>
  productType === 'XL'
    ? { luggageType: 'CHECK', totalWeight: 1, ...JSON.parse(String(productSpecification)) }
    : undefined;

/** Converts the selected extras with their current prices, ignoring those in the request. */
export function toExtras(
  chosen: ChosenExtra[] = [],
  owner: Pick<OrderAnclProduct, 'itemId' | 'anclOrderId'>,
  nextId: () => number,
): OrderAnclProduct[] {
  return chosen.map(({ productCode, count = 1, flightNo, seatNo, contact, address }) => {
    const product = EXTRAS.find(each => each.productCode === productCode);
    // A count of 0 or 1.5 gets the same refusal as an unknown code, so no line with a zero or
    // broken amount reaches the totals.
    if (!product || !Number.isInteger(count) || count < 1) throw priceChanged();
    // The product is spread first, so the fields below replace its own. Each line takes one number
    // from nextId whatever its count: three units share a subOrderId.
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

/** Hours before departure at which the sale of extras starts and ends. */
export const SOLD_WITHIN = {
  XL: [Number.POSITIVE_INFINITY, 2],
  CS: [Number.POSITIVE_INFINITY, 6],
  JHSC: [30 * 24, 4],
  DJKSC: [48, 0.75],
} satisfies Record<string, [from: number, until: number]>;

/** Business class has the code "J" in upgrades. */
export const toCabin = (cabinCode?: string): Cabin => (cabinCode === 'J' ? 'C' : 'W');
export type Cabin = 'W' | 'C';

/**
 * The position is the rank, so the order matters: isAbove compares indexes. A "Y" ticket can move
 * to "W" or "C", a "W" ticket only to "C", and a "C" ticket has nothing above it.
 */
const CABINS = ['Y', 'W', 'C'];
const isAbove = ({ cabinCode }: AnclProduct, ticket: BookedTicket) =>
  CABINS.indexOf(toCabin(cabinCode)) > CABINS.indexOf(cabinOf(ticket));

/** A ticket can only have one upgrade. Unpaid ones count, too. */
const isRunningUpgrade = ({ productType, status }: OrderAnclProduct) =>
  UPGRADES.some(each => each.productType === productType) && (status === 'BOOKED' || status === 'TICKETED');
/**
 * Upgrades with a status other than booked or ticketed are ignored, so the ticket can then be
 * upgraded again.
 */
export const hasUpgrade = ({ orderAnclProducts }: BookedTicket) => orderAnclProducts.some(isRunningUpgrade);

/**
 * Returns the extras that can be bought for a ticket now. Upgrades are only included if requested, because they have
 * their own screens.
 */
export function offersFor(order: TicketOrder, ticket: BookedTicket, productType?: string): AnclProduct[] {
  const journey = journeyOf(order, ticket);
  const isValid = ticket.ticketStatus === 'OPEN FOR USE' || ticket.ticketStatus === 'CHECKED IN';
  // Four conditions must hold: a known journey, flown by "QZ", an unused ticket and a paid-for
  // status. A ticket that is still "BOOKED" gets no offers.
  if (journey?.realAirlineCode !== 'QZ' || !isValid || ticket.status !== 'TICKETED') return [];
  if (isCancelled(journey)) return [];
  const hours = hoursUntil(journey);
  return [
    ...baggageOf(order.orderInfo.isCn === '0'),
    ...MEALS,
    ...(productType && !hasUpgrade(ticket) ? UPGRADES.filter(product => isAbove(product, ticket)) : []),
  ].filter(product => {
    // Both limits are inclusive. At 5 hours before departure, "CS" is closed (5 < 6) but "JHSC" is
    // open (720 to 4). A type without an entry gets [0, 0], which fits only at exactly zero hours.
    const [from, until] = SOLD_WITHIN[product.productType as keyof typeof SOLD_WITHIN] ?? [0, 0];
    const isHeld = !!product.userIdentities && hasMembersExtra(ticket);
    return (
      !isHeld && hours <= from && hours >= until && (!productType || product.productType === productType)
    );
  });
}

/** Returns the extras that can be bought for flights of an order. */
export function offerExtras(order: TicketOrder, flightIds: unknown[], productType?: string) {
  const asked = flightIds.map(String);
  const flightProducts = [...order.goJourneys, ...order.backJourneys]
    .filter(({ flightId }) => asked.includes(String(flightId)))
    .flatMap(({ flightId, flightNo }) => {
      // Passengers on one flight can have different offers, for example if one has already
      // upgraded. The first list that isn't empty stands for the whole flight, and findTicket
      // checks each passenger again when booking.
      const tickets = ticketsOf(order).filter(ticket => ticket.flightId === flightId);
      const offers = tickets.map(ticket => offersFor(order, ticket, productType));
      const [first] = offers.filter(products => products.length);
      // Extras for members are only offered until one passenger has them.
      const anclProducts = first?.filter(
        ({ userIdentities }) => !userIdentities || !tickets.some(hasMembersExtra),
      );
      // A flight without offers disappears, because flatMap drops the empty array. If only the
      // filter above removed everything, the flight stays with an empty list.
      return anclProducts ? { flightNo, anclProducts } : [];
    });
  const isWanted = !productType || productType === 'XLJS';
  return { flightProducts, orderProducts: isWanted ? deliveriesFor(order) : [] };
}

/** Baggage delivery is available as long as baggage can be bought. */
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
  // An unknown passenger arrives here as an empty object, so no ticket is found and the booking is
  // refused below.
  const ticket = tickets?.find(each => each.flightNo === flightNo);
  // Passing the type of the extra is what brings upgrades into the offers. A ticket that already
  // has a running upgrade gets none, so a second one fails here.
  const isOffered =
    ticket && offersFor(order, ticket, productType).some(offer => offer.productCode === productCode);
  if (!isOffered || passengerInfo?.type === 'INF') throw notForSale();
  // The seat is looked up in the cabin of the upgrade, not in the ticket's present one.
  if (productType === 'DJKSC' && !isFree(seatsFor(sales, order, ticket, toCabin(cabinCode)), seatNo)) {
    throw seatTaken();
  }
  return ticket;
}

/** Creates an order for extras that another user buys for this passenger. Contains no other passengers. */
export function createGiftOrder(order: TicketOrder, traveller: BookedPassenger, number: number): TicketOrder {
  // The buyer is another user, so the traveller's identity document is left out of the copy.
  const { documentInfo: _, ...passengerInfo } = traveller.passengerInfo;
  const orderNo = `KV${number}`;
  // This copy is shallow. The passenger keeps the same ticket objects, so an extra that is added
  // through the gift order also appears on the traveller's ticket. The lists that are replaced
  // here, and `own`, belong to the new order alone.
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

/** Books extras for issued tickets. */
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
  // The ending 02 sets these numbers apart from item numbers, which end in 01.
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
  /** All extras of a ticket after this booking. */
  const extrasOf = (ticket: BookedTicket) => [
    ...ticket.orderAnclProducts,
    ...chosen.filter(line => line.ticket === ticket).map(({ extra }) => extra),
  ];
  // findTicket looks at one line at a time, so two upgrades for one ticket in the same request
  // would both pass it. Counting old and new extras together catches them. Without a buyer, member
  // rights aren't checked.
  const isPossible = chosen.every(({ passenger, ticket }) => {
    const extras = extrasOf(ticket);
    const isFor = !buyer || !passenger || mayHaveExtras(buyer, passenger, extras);
    return isFor && extras.filter(isRunningUpgrade).length <= 1;
  });
  if (!isPossible) throw notForSale();
  const isOffered = forOrder.every(extra =>
    deliveriesFor(order).some(offer => offer.productCode === extra.productCode),
  );
  // every() is true for an empty list, so a request without any extras needs its own check.
  if (!isOffered || !(forOrder.length + chosen.length)) throw notForSale();
  const cents = [...forOrder, ...chosen.map(({ extra }) => extra)].reduce(
    (sum, extra) => sum + extraCents(extra),
    0,
  );
  // The sum is compared in cents to avoid rounding errors of decimal yuan. This is the last check:
  // the order is only changed below, so a refusal leaves it as it was.
  if (totalPrice !== undefined && cents !== toCents(totalPrice)) throw priceChanged();
  for (const { ticket, extra } of chosen) {
    ticket.orderAnclProducts.push(extra);
    if (extra.seatNo) takeSeat(sales, order, ticket, extra.seatNo);
  }
  order.orderAnclProducts.push(...forOrder);
  order.own.extrasAt[anclOrderId] = now;
  charge(order, { anclOrderId });
  // Two passengers on one flight give one entry. Extras for the whole order add none.
  const flightIds = [...new Set(chosen.map(({ ticket }) => ticket.flightId))];
  return { orderNo: order.orderNo, anclOrderId, flightIds };
}

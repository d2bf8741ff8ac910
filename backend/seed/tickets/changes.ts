import type { ChangeSubmission } from '@/services/types/flight/changes';
import type { OrderJourney } from '@/services/types/flight/orders';
import type { FlightBrand, FlightJourney, PassengerFarePrice } from '@/services/types/flight/search';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { passengerPrices, toBrand, toTiers } from '../flights/brands';
import { type Fare, faresOf } from '../flights/fares';
import { findFare, isOnSale, type SalesBook, toJourney } from '../flights/journeys';
import { addDays, type Departure, departOn, flightsBetween } from '../flights/network';
import { toCents } from '../money';
import { addUp, splitFee, subtract } from '../paid-amounts';
import { type Buyer, findFareRefusal, findTooOld } from './fare-rights';
import { createOrder } from './orders';
import { toPaidAmounts, toSplit } from './payments';
import {
  type BookedPassenger,
  type BookedTicket,
  journeysOf,
  priceChanged,
  soldOut,
  type TicketOrder,
  updateOrderStatus,
} from './records';
import { feeOf, returnableOf } from './refunds';

/** A change of some passengers to another flight. */
export interface TicketChange {
  buyer: Buyer;
  order: TicketOrder;
  journey: OrderJourney;
  passengers: BookedPassenger[];
  tickets: BookedTicket[];
  /** Highest price paid per passenger type, and the change fee, in cents. */
  kinds: { psgType: PassengerFarePrice['psgType']; paid: number; fee: number }[];
}

/** `opChangeType` decides. Without it, only simple orders can be changed. */
function mayChange(order: TicketOrder) {
  const { opChangeType, orderType = '', createReason } = order.itemInfo;
  if (opChangeType) return Number(opChangeType) === 1;
  return (
    journeysOf(order).length === 1 &&
    !['BLIND_BOX', 'DQ', 'ORDER_WAIT', 'PNR_NO_ISSUE'].includes(orderType) &&
    createReason !== 'EXCHANGE'
  );
}

const sumOf = ({ price, yq, tax }: Partial<PassengerFarePrice> = {}) =>
  toCents(price) + toCents(yq) + toCents(tax);

export function prepareChange(
  buyer: Buyer,
  order: TicketOrder,
  {
    flightId,
    passengerIds,
    passive,
  }: { flightId?: number | string; passengerIds: (number | string)[]; passive?: boolean },
): TicketChange {
  if (!mayChange(order)) {
    throw new Refusal(
      '4601',
      '该订单不支持自助改期，如需变更请联系在线客服',
      'You can’t change this order here. Please contact customer service.',
    );
  }
  const journey = order.goJourneys.find(each => String(each.flightId) === String(flightId));
  const ids = passengerIds.map(String);
  const passengers = order.passengers.filter(({ passengerInfo }) =>
    ids.includes(String(passengerInfo.passengerId)),
  );
  const tickets = passengers.flatMap(passenger =>
    passenger.tickets.filter(ticket => ticket.flightId === journey?.flightId),
  );
  if (tickets.some(({ ticketStatus }) => ticketStatus === 'CHECKED IN')) {
    throw new Refusal(
      '4602',
      '已值机的客票请先取消值机，再办理改期',
      'Please cancel your check-in before you change the flight',
    );
  }
  const isOpen = tickets.every(
    ({ status, ticketStatus }) => status === 'TICKETED' && ticketStatus === 'OPEN FOR USE',
  );
  if (!journey || !tickets.length || tickets.length !== ids.length || !isOpen) {
    throw new Refusal(
      '4603',
      '所选乘机人的客票已不可改期，请刷新后重试',
      'Some of these tickets can no longer be changed. Please refresh the order.',
    );
  }
  const kinds = [...new Set(tickets.map(({ salePrice }) => salePrice?.psgType ?? 'ADT'))].map(psgType => {
    const own = tickets.filter(({ salePrice }) => salePrice?.psgType === psgType);
    return {
      psgType: psgType as PassengerFarePrice['psgType'],
      paid: Math.max(...own.map(({ salePrice }) => sumOf(salePrice as PassengerFarePrice))),
      fee: passive ? 0 : Math.max(...own.map(ticket => feeOf(order, ticket, 'change'))),
    };
  });
  return { buyer, order, journey, passengers, tickets, kinds };
}

/** Returns the price difference per passenger type, which is never negative. */
function costsOf({ kinds }: TicketChange, departure: Departure, fare: Fare): PassengerFarePrice[] {
  const prices = passengerPrices(departure, fare);
  return kinds.flatMap(({ psgType, paid, fee }) => {
    const kind = String(psgType) === 'CBBG' ? 'ADT' : psgType;
    const price = prices.find(each => each.psgType === kind);
    if (!price) return [];
    return {
      ...price,
      psgType,
      changePrice: Math.max(0, sumOf(price) - paid) / 100,
      changeFee: fee / 100,
    };
  });
}

/** Returns the costs of an adult, or of the first passenger if there is none. */
function costOfFirstAdult(costs: PassengerFarePrice[]) {
  const { changePrice, changeFee } = costs.find(({ psgType }) => psgType === 'ADT') ?? costs[0] ?? {};
  return (toCents(changePrice) + toCents(changeFee)) / 100;
}

/** Returns the fares for a change: normal fares, and PLUS fares if the passengers qualify. */
function faresFor({ buyer, passengers, tickets }: TicketChange, departure: Departure, sales: SalesBook) {
  const seats = tickets.filter(({ salePrice }) => salePrice?.psgType !== 'INF').length;
  return faresOf(departure, sales[departure.key]).filter(fare => {
    const { promoCode, certified, ticketType, left } = fare;
    const isOffered = (!promoCode || promoCode.startsWith('PL')) && !certified && !ticketType;
    return isOffered && left >= seats && !findFareRefusal(buyer, [{ key: departure.key, fare }], passengers);
  });
}

/** Whether the order can be changed to this day. Without `changeTimeInfos`, all days are allowed. */
function isAllowed({ changeOrderTicketTime }: TicketOrder, date: string) {
  const spans = changeOrderTicketTime?.changeTimeInfos ?? [];
  return (
    !spans.length ||
    spans.some(
      ({ startTime = '', endTime = '' }) => startTime.slice(0, 10) <= date && date <= endTime.slice(0, 10),
    )
  );
}

/** Returns other flights of a day on the same route that arrive before the next flight of the order. */
function departuresFor(change: TicketChange, date: string): Departure[] {
  const { order, journey } = change;
  const open = change.passengers.flatMap(({ tickets }) =>
    tickets.filter(({ status }) => status === 'TICKETED'),
  );
  const journeys = journeysOf(order);
  const next = journeys
    .slice(journeys.indexOf(journey) + 1)
    .find(({ flightId }) => open.some(ticket => ticket.flightId === flightId));
  if (!isAllowed(order, date) || findTooOld(change.passengers, date)) return [];
  return flightsBetween(journey.orgAirport.cityCode ?? '', journey.dstAirport.cityCode ?? '')
    .filter(({ carrier, features }) => carrier === 'QZ' && !features.includes('waiting'))
    .map(flight => departOn(flight, date))
    .filter(
      departure =>
        departure.key !== journey.flightInfoKey &&
        isOnSale(departure) &&
        (!next || `${departure.arrivalDate}T${departure.arrivalTime}` < next.departTime),
    );
}

const lowestCost = (change: TicketChange, departure: Departure, sales: SalesBook) =>
  Math.min(
    ...faresFor(change, departure, sales).map(fare => costOfFirstAdult(costsOf(change, departure, fare))),
  );

/** Returns the lowest costs of a change for each day with flights. */
export function changeCalendar(change: TicketChange, sales: SalesBook, startDate: string, endDate: string) {
  const days = [];
  for (let date = startDate; date <= endDate && days.length < 366; date = addDays(date, 1)) {
    const costs = departuresFor(change, date).map(departure => lowestCost(change, departure, sales));
    days.push({ depDate: date, minPrice: Math.min(...costs) });
  }
  return days.filter(({ minPrice }) => Number.isFinite(minPrice));
}

export function changeFlights(change: TicketChange, sales: SalesBook, date: string): FlightJourney[] {
  const { fullname = '' } = findTooOld(change.passengers, date)?.passengerInfo ?? {};
  if (fullname) {
    throw new Refusal(
      '4604',
      `${fullname}届时已超过所购票种的年龄，请联系客服改期`,
      `${fullname} will be too old for this fare by then. Please contact customer service.`,
    );
  }
  return departuresFor(change, date).flatMap(departure => {
    const minimaPrice = lowestCost(change, departure, sales);
    const journey = toJourney([departure], { ticketType: 'memberActive' }, sales);
    if (!journey || !Number.isFinite(minimaPrice)) return [];
    // The duration is only in `flightTime`.
    return { ...journey, minimaPrice, totalFlightTime: undefined };
  });
}

const withCosts = <Brand extends FlightBrand>(
  change: TicketChange,
  departure: Departure,
  fare: Fare,
  brand: Brand,
) => {
  const salePrices = costsOf(change, departure, fare);
  return { ...brand, salePrices, changePrice: costOfFirstAdult(salePrices) };
};

/** Adds a note that a lower new fare isn't refunded. */
export const withNotice = <Fares extends object>(fares: Fares) => ({
  ...fares,
  ...bilingual(
    { tip: '改期后票价低于原票价的，差额不退。' },
    { tip: 'If the new fare is lower, the difference isn’t refunded.' },
  ),
});

/** Returns the fares of a flight with seat prices. */
export const changeTiers = (change: TicketChange, departure: Departure, sales: SalesBook) =>
  faresFor(change, departure, sales).flatMap(fare =>
    toTiers(departure, [fare]).map(tier => withCosts(change, departure, fare, tier)),
  );

/** Returns the flight with all fares for the change. */
export function changeDetail(
  change: TicketChange,
  departure: Departure,
  sales: SalesBook,
): FlightJourney | undefined {
  const journey = toJourney([departure], { ticketType: 'memberActive' }, sales);
  const brands = faresFor(change, departure, sales).flatMap(fare =>
    fare.seatSaleRule ? [] : withCosts(change, departure, fare, toBrand(departure, fare)),
  );
  return journey && { ...journey, brands: [...brands, ...changeTiers(change, departure, sales)] };
}

/** Orders the new tickets. The old ones are replaced after the payment. */
export function bookChange(
  change: TicketChange,
  { flights: [flight], totalPrice }: ChangeSubmission,
  { sales, nextId }: { sales: SalesBook; nextId: () => number },
): TicketOrder {
  const { pricePointUUID = '' } = flight;
  const found = findFare(pricePointUUID, sales);
  const departure =
    found && departuresFor(change, found.departure.departDate).find(({ key }) => key === found.departure.key);
  if (!found || !departure || !faresFor(change, departure, sales).some(({ id }) => id === found.fare.id)) {
    throw soldOut();
  }
  const { name, telephone } = change.order.contact ?? {};
  const goPriceInfo = { pricePointUUIDs: [{ pricePointUUID }] };
  const order = createOrder(
    {
      contact: { name, mobile: telephone },
      passengers: change.passengers.map(({ passengerInfo }) => ({
        passengerId: passengerInfo.passengerId,
        type: passengerInfo.type,
        documentInfo: {},
        goPriceInfo,
      })),
    },
    { sales, nextId, costs: costsOf(change, departure, found.fare) },
  );
  if (toCents(order.orderPayInfos[0]?.payPrice) !== toCents(totalPrice)) throw priceChanged();
  for (const [place, { passengerInfo }] of change.passengers.entries()) {
    Object.assign(order.passengers[place] ?? {}, { passengerInfo });
  }
  order.itemInfo.createReason = 'EXCHANGE';
  order.own.replaces = { order: change.order, tickets: change.tickets };
  for (const ticket of change.tickets) ticket.status = 'CHANGING';
  updateOrderStatus(change.order);
  return order;
}

/** Completes a change: replaces the old tickets and transfers their payments to the new ones. */
export function completeChange({ own, passengers, itemInfo }: TicketOrder) {
  if (!own.replaces) return;
  const { order, tickets } = own.replaces;
  itemInfo.orderSourceOrderNo = order.itemInfo.orderSourceOrderNo;
  for (const old of tickets) {
    Object.assign(old, { status: 'CHANGED', ticketStatus: 'EXCHANGED' });
    const ticket = passengers
      .flatMap(each => each.tickets)
      .find(each => each.passengerId === old.passengerId);
    if (!ticket) continue;
    const { payInfo, salePrice } = ticket;
    const paid = addUp([returnableOf(old), toPaidAmounts(payInfo)]);
    const fee = toCents(salePrice?.changeFee);
    // If the old fare was higher, the difference is lost, like the fee.
    const lost = Math.max(fee, paid.cash + paid.points - sumOf(salePrice as PassengerFarePrice));
    const { cash, ...others } = subtract(paid, splitFee(paid, lost));
    ticket.payInfo = {
      ...toSplit({ ...others, cash: cash + fee }),
      couponIds: [old, ticket].flatMap(each => each.payInfo?.couponIds ?? []),
    };
  }
  updateOrderStatus(order);
}

/** Cancels an unpaid change. The old tickets stay valid. */
export function cancelChange({ own }: TicketOrder) {
  if (!own.replaces) return;
  const { order, tickets } = own.replaces;
  for (const ticket of tickets) ticket.status = 'TICKETED';
  updateOrderStatus(order);
  own.replaces = undefined;
}

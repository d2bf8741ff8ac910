/*
 * Lets a buyer turn a flight product into tickets. The lookup routes return the flights, places,
 * dates and terms to choose from, and the three create routes all end in exchange(). The product
 * comes from findFlightProduct together with the status that decides whether an exchange is
 * possible. exchange() builds a ticket order first, tests it against the product and its earlier
 * exchanges, and only then pays for it with the product and places it. Its replies tell the app to
 * retry or go back, whereas wrong passengers throw a Refusal.
 */
import type {
  ExchangeInfo,
  ExchangeTicketOrderReply,
  ExchangeTicketOrderRequest,
} from '@/services/types/exchange';
import { type Backend, pageOf } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { findProductFlights, LOTTERY_FARE } from '../../seed/flights/product-seats';
import {
  BAG_HOMES,
  bagDays,
  bagPlacesFrom,
  boxDays,
  boxTips,
  passTerms,
  paysFor,
  toListedCity,
} from '../../seed/orders/exchange-terms';
import { exchangesOf, ruleOf, toExchangeCity } from '../../seed/orders/flight-products';
import { toChoices } from '../../seed/orders/flight-views';
import { toTradeOrder } from '../../seed/orders/views';
import { payWithProduct } from '../../seed/tickets/exchanged';
import { createOrder } from '../../seed/tickets/orders';
import { type BookedTicket, ticketsOf } from '../../seed/tickets/records';
import { type Account, nextId, type World } from '../../world';
import { applyElapsedTime, placeOrder } from '../tickets/own-orders';
import { findFlightProduct } from './flight-products';

/**
 * One match is enough, so a ticket that is merely booked takes up room in the limit of a pass just
 * like an open or checked-in one.
 */
const isUnused = ({ status, ticketStatus }: BookedTicket) =>
  status === 'BOOKED' || ticketStatus === 'OPEN FOR USE' || ticketStatus === 'CHECKED IN';

type Reason = [chinese: string, english: string];

/**
 * This is returned as an ordinary reply and not thrown, because the app needs the operation to
 * know where to continue. RETRY goes with a flight that is gone, GO_BACK with a choice or product
 * that can't work.
 */
const answerWith = (operation: 'RETRY' | 'GO_BACK', [reason, english]: Reason): ExchangeTicketOrderReply => ({
  responseOperate: bilingual({ operation, reason }, { reason: english }),
});

const TAKEN: Reason = [
  '您选择的航班刚刚被抢光，请重新选择目的地',
  'Your flight has just sold out. Please choose another one.',
];
const DONE: Reason = [
  '该产品已兑换或已过兑换期，可在兑换详情中查看机票',
  'This has already been redeemed or has expired. If you have a ticket, you’ll find it in your order.',
];
const ELSEWHERE: Reason = [
  '该产品不可兑换所选航班，请重新选择',
  'This product isn’t good for that flight. Please choose another one.',
];
/** Maximum number of unused tickets of a pass, per passenger. */
const MOST_UNUSED = 2;
const HELD: Reason = [
  `同一乘机人最多保留 ${MOST_UNUSED} 张未使用的客票，请先乘机或退票`,
  `A passenger can hold ${MOST_UNUSED} unused tickets. Please use one first, or get a refund`,
];
const BOOKED: Reason = [
  '所选乘机人已兑换过该航班，请勿重复兑换',
  'Your passengers already have tickets for this flight',
];

/** Exchanges flight products (boxes, bags and passes) for tickets. */
export function exchangeRoutes({ answer, answerUser, world }: Backend) {
  // The payload may be one leg or a list of legs; wrapping and flattening it treats both alike.
  answer('POST /api/tkt/xbe/search/queryBatchCabin', ({ payload }) => ({
    shoppingKey: `PRODUCT-${nextId(world)}`,
    flightInfos: [payload].flat().flatMap(leg => findProductFlights(leg, world.sales)),
  }));

  // The bag routes send an order code, but findFlightProduct searches by id. An unknown code
  // leaves the id undefined.
  const find = (account: Account, code: string) =>
    findFlightProduct(world, account, account.mallOrders.find(order => order.code === code)?.id);
  answerUser('POST /api/lucky-bag/query-stations', ({ account, payload: { tradeOrderCode, cityCode3 } }) => {
    // The result isn't used: the call is there to reject a code that doesn't belong to a flight
    // product of this account.
    find(account, tradeOrderCode);
    return (cityCode3 ? bagPlacesFrom(cityCode3) : BAG_HOMES).map(toListedCity);
  });
  answerUser('POST /api/lucky-bag/query-available-date', ({ account, payload }) => {
    const { flight } = find(account, payload.tradeOrderCode);
    return { availableDates: bagDays(payload.depCityCode, payload.arrCityCode, flight.until, world.sales) };
  });

  answerUser('POST /api/fly-freely/exchange-info', ({ account, payload }) => {
    const { flight, variant, status } = findFlightProduct(world, account, payload.tradeOrderId);
    if (variant.item.businessType !== 'FLY_FREELY' || status !== 'TO_BE_EXCHANGED') {
      throw new Refusal('exchange.state', DONE[0], DONE[1]);
    }
    return passTerms(variant, flight);
  });
  answerUser('POST /api/fly-freely/query-order-product-rule', ({ account, payload }) =>
    ruleOf(findFlightProduct(world, account, payload.tradeOrderId).variant),
  );

  answerUser('POST /api/innovation/exchange/exchange-info', ({ account, payload }): ExchangeInfo => {
    const { order, flight, variant } = findFlightProduct(world, account, payload.tradeOrderId);
    const { draw, passengers, contact, until } = flight;
    // The selected city counts only if it was drawn. With the destinations A and B, a request for
    // C falls back to A.
    const to =
      draw?.destinations.find(city => city === payload.selectedDest?.cityCode3) ?? draw?.destinations[0];
    // Products without a draw, draws without a destination and boxes that are still closed stop
    // here, so the content of a box can't be read before it's opened.
    if (!draw || !to || !flight.openedAt) throw new Refusal('exchange.state', DONE[0], DONE[1]);
    const [home, place] = [toExchangeCity(draw.from), toExchangeCity(to)];
    const { itemBusinessSubType } = toTradeOrder(order, world);
    const { onwardReturnFlight, share, airline } = toChoices(order, variant);
    return {
      ...boxTips(),
      passengerList: passengers,
      contact,
      share,
      airline,
      onwardReturnFlight,
      itemBusinessSubType,
      onwardInfo: { departCity: home, arriveCity: place },
      returnInfo: { departCity: place, arriveCity: home },
      travelDateList: boxDays(draw, payload.selectedDate, until),
      routeType: draw.isOneWay ? 'ONE_WAY' : 'ROUND_TRIP',
      sourceOrderCode: order.code,
      articleId: 11508,
      ...(itemBusinessSubType === 'CJ' && { useFareCode: true, fareCode: LOTTERY_FARE.fareCode }),
    };
  });

  answerUser(
    [
      'POST /api/innovation/exchange/create-ticket-order',
      'POST /api/lucky-bag/create-ticket-order',
      'POST /api/fly-freely/create-ticket-order',
    ],
    ({ account, payload }) => exchange(world, account, payload),
  );

  answerUser('POST /api/innovation/wish/history', ({ account, payload }) => {
    const { flight } = findFlightProduct(world, account, payload.tradeOrderId);
    // A wish without a city stays in the history, with no destination.
    const wishes = flight.wishes.map(({ id, createdAt, city }) => ({
      id,
      createdAt,
      randomDestination: city ? toExchangeCity(city) : undefined,
    }));
    return pageOf(wishes, payload);
  });
}

function exchange(
  world: World,
  account: Account,
  { passengers, contact, totalPrice, tradeOrderId }: ExchangeTicketOrderRequest,
): ExchangeTicketOrderReply {
  // This is the function of the ticket orders, not the one with the same name in elapsed-time.ts.
  // It runs before the product is looked up so that the status below is read from the updated
  // world.
  applyElapsedTime(world);
  const { order, flight, status, variant } = findFlightProduct(world, account, tradeOrderId);
  if (status !== 'TO_BE_EXCHANGED') return answerWith('GO_BACK', DONE);
  // Only the passengers of the product can fly.
  const allowed = flight.passengers.filter(({ id, certificateNo }) =>
    passengers.some(
      ({ passengerId, documentInfo }) =>
        String(passengerId) === String(id) && documentInfo.docID === certificateNo,
    ),
  );
  // The empty list needs its own test, as 0 === 0 would pass the other one. Naming the same person
  // twice gives one allowed passenger for two requested and is refused as well.
  if (!passengers.length || allowed.length !== passengers.length) {
    throw new Refusal('exchange.people', '请选择乘机人', 'Please choose your passengers');
  }
  // Plays a flight that sells out: with retries at 2, two requests are answered with RETRY and the
  // third goes on. It follows the passenger check so that a refused request doesn't use up a
  // retry.
  if (flight.retries) {
    flight.retries--;
    return answerWith('RETRY', TAKEN);
  }
  // The checks below need the seats of the new order, so it's built before them. Each early return
  // drops it; placeOrder is reached only when all checks have passed.
  const ticket = createOrder({ passengers, contact }, { sales: world.sales, nextId: () => nextId(world) });
  if (!paysFor(variant, flight, ticket.own.seats)) return answerWith('GO_BACK', ELSEWHERE);
  const { businessType } = variant.item;
  // Returned exchanges don't count, so a flight can be chosen again after its ticket was returned.
  const earlier = exchangesOf(order.code, account.ticketOrders).filter(({ state }) => state !== 'returned');
  // Both a seat key and a passenger must match within the same earlier order. Another passenger of
  // the product can still take the same flight. Ids are compared as strings because they may
  // arrive as numbers or text.
  const isTwice = earlier.some(
    ({ order: { own, passengers: flying } }) =>
      own.seats.some(({ key }) => ticket.own.seats.some(seat => seat.key === key)) &&
      flying.some(({ passengerInfo }) =>
        passengers.some(({ passengerId }) => String(passengerId) === String(passengerInfo.passengerId)),
      ),
  );
  if (isTwice) return answerWith('GO_BACK', BOOKED);
  // The new ticket is counted too, so the limit applies to the state after the exchange. Two
  // unused tickets and a new unused one make 3, which is over 2; one and a new one make 2, which
  // is allowed.
  const unused = [ticket, ...earlier.map(each => each.order)].flatMap(ticketsOf).filter(isUnused);
  const isOver = passengers.some(
    ({ passengerId }) =>
      unused.filter(each => String(each.passengerId) === String(passengerId)).length > MOST_UNUSED,
  );
  // Only passes have this limit, though isOver is computed for each product.
  if (businessType === 'FLY_FREELY' && isOver) return answerWith('GO_BACK', HELD);
  // Only an order of the subtype CJ passes on a fare; for others it's 0. The cabin is the first
  // one of the product's rule, or undefined if there is none.
  payWithProduct(ticket, {
    code: order.code,
    productCode: businessType,
    cabin: ruleOf(variant)?.cabins?.[0],
    fare: toTradeOrder(order, world).itemBusinessSubType === 'CJ' ? LOTTERY_FARE.price : 0,
    shownTotal: totalPrice,
  });
  return placeOrder(world, account, ticket);
}

import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';
import { isInternational } from '../../seed/flights/brands';
import { baggageOf, MEALS, ORDER_EXTRAS } from '../../seed/flights/extras';
import { findDepartures } from '../../seed/flights/journeys';
import { addExtras, createGiftOrder, offerExtras, offersFor } from '../../seed/tickets/extras';
import { isUnpaid } from '../../seed/tickets/payments';
import { linesOf, ticketsOf } from '../../seed/tickets/records';
import { isReturnedAlone } from '../../seed/tickets/refunds';
import { type Account, nextId } from '../../world';
import { hasFound } from './found';
import { findTickets, type IssuedTicket } from './issued';
import { closeUnpaid, findPurchased, ordersOf, purchasesOf, refundExtra } from './own-orders';

export function extrasRoutes({ answer, answerUser, world }: Backend) {
  answer('POST /api/tkt/xbe/ancl/search', ({ payload, account }) => {
    if ('flightInfos' in payload) {
      // The parent airline sells its own extras.
      const flights = payload.flightInfos
        .flatMap(({ flightInfoKey }) => findDepartures(flightInfoKey))
        .filter(({ operator }) => operator === 'QZ');
      return {
        flightProducts: flights.map(departure => ({
          flightNo: departure.flightNo,
          anclProducts: [...baggageOf(isInternational(departure)), ...MEALS],
        })),
        orderProducts: flights.length ? ORDER_EXTRAS : [],
      };
    }
    const { productType } = payload;
    if ('orderNo' in payload) {
      const order = account && ordersOf(world, account).find(each => each.orderNo === payload.orderNo);
      return order ? offerExtras(order, payload.flightIds, productType) : {};
    }
    const { ticketNo, flights = [] } = payload.tripTicket;
    const [issued] = findTickets(world, { ticketNo });
    return {
      flightProducts: flights.flatMap(({ flightNo }) => {
        const ticket = issued?.tickets.find(each => each.flightNo === flightNo);
        const anclProducts = issued && ticket ? offersFor(issued.order, ticket, productType) : [];
        return anclProducts.length ? { flightNo, anclProducts } : [];
      }),
      orderProducts: [],
    };
  });

  /**
   * Extras are added to the ticket's order. If that belongs to someone else, the buyer gets a separate order for that
   * passenger.
   */
  function orderFor(account: Account, { order, passenger, tickets }: IssuedTicket) {
    if (ordersOf(world, account).includes(order)) return order;
    const existing = account.giftOrders.find(each => ticketsOf(each)[0] === tickets[0]);
    if (existing) return existing;
    const served = createGiftOrder(order, { ...passenger, tickets }, nextId(world));
    account.giftOrders.push(served);
    return served;
  }

  answerUser('POST /api/tkt/xbe/ancl/book', ({ account, payload, c }) => {
    const { orderNo, ticketNo, passengers } = payload;
    const found = orderNo ? [] : findTickets(world, { ticketNo });
    // The order contains the passenger's name, so the user must know it already.
    const [issued] = found.filter(ticket => hasFound(c, world, ticket));
    const order = issued ? orderFor(account, issued) : findPurchased(world, account, orderNo);
    // The request doesn't contain the passenger's id if the ticket was found by its number.
    const passengerId = issued?.passenger.passengerInfo.passengerId;
    const booking = issued
      ? { ...payload, passengers: passengers?.map(passenger => ({ ...passenger, passengerId })) }
      : payload;
    const circumstances = { sales: world.sales, nextId: () => nextId(world), buyer: account };
    return addExtras(order, booking, circumstances);
  });

  answerUser('POST /api/tkt/xbe/ancl/cancel', ({ account, payload }) => {
    for (const order of purchasesOf(world, account)) {
      const payment = order.orderPayInfos.find(
        each => each.anclOrderId && String(each.anclOrderId) === String(payload.anclOrderId),
      );
      if (!payment || !isUnpaid(payment)) continue;
      closeUnpaid(world, account, order, payment);
      return true;
    }
    throw new Refusal('4301', '订单已支付或已取消', 'This order has already been paid or cancelled');
  });

  answerUser('POST /api/tkt/xbe/ancl/refund', ({ account, payload }) => {
    const order = findPurchased(world, account, payload.orderNo);
    const extras = order.orderPayInfos.flatMap(payment => linesOf(order, payment).extras);
    const returned = payload.refundAnclProducts.map(({ subOrderId }) => {
      const extra = extras.find(each => each.subOrderId === String(subOrderId));
      if (!extra || !isReturnedAlone(order, extra))
        throw new Refusal('4302', '该服务已退订或不可退订', 'This extra can no longer be refunded');
      return extra;
    });
    for (const extra of returned) refundExtra(account, extra);
    return true;
  });
}

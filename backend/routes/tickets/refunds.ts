/*
 * Prices refunds, books them and reports their progress. The query and the submission calculate
 * the amounts in the same way, so the submission can compare its result with the total that the
 * user agreed to. `openRefund` then books the refund and releases the tickets; the money follows
 * later, when `applyElapsedTime` in own-orders moves the refund on. Orders that couldn't be issued
 * are refunded in full through the same function, while waiting-list orders are cancelled at once.
 */
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { toCents } from '../../seed/money';
import { remainderOfLine } from '../../seed/orders/cases';
import { markCoupons } from '../../seed/tickets/payments';
import {
  type AskedRefund,
  priceChanged,
  type TicketOrder,
  ticketsOf,
  updateOrderStatus,
} from '../../seed/tickets/records';
import {
  bookRefund,
  isRefundInsurance,
  prepareRefund,
  type Refund,
  returnAll,
  returnedCoupons,
  toAmounts,
} from '../../seed/tickets/refunds';
import { type Account, nextId } from '../../world';
import { findOrder, leaveWaitingList, ordersOf, refundExtra, releaseTickets, toAnswer } from './own-orders';

export function refundRoutes({ answerUser, world }: Backend) {
  /** Returns the price of the product that was exchanged for the tickets. Passes get their flight back instead. */
  function paidForProduct({ mallOrders }: Account, { itemInfo }: TicketOrder) {
    // Orders that weren't exchanged for a product have no source here and give undefined. Only the
    // first line of the source order is used.
    const source = mallOrders.find(({ code }) => code === itemInfo.orderSourceOrderNo);
    const [line] = source?.lines ?? [];
    if (!source || !line || itemInfo.sourceProductCode === 'FLY_FREELY') return undefined;
    return remainderOfLine(source, line).paid;
  }

  /** Starts a refund. */
  function openRefund(account: Account, order: TicketOrder, refund: Refund, asked: Partial<AskedRefund>) {
    const refundId = `${nextId(world)}`;
    // Frees the coupons that come back with this refund, so that they can be used again.
    markCoupons(account, { couponIds: returnedCoupons(refund) }, 'NOTUSE');
    bookRefund(order, refund, refundId);
    // Runs after `bookRefund`, because the extras of the whole order are only included once all
    // its tickets count as gone.
    releaseTickets(
      world,
      account,
      order,
      refund.tickets.map(({ line }) => line),
    );
    updateOrderStatus(order);
    // The id links this entry to the tickets and extras that `payRefund` looks up. `askedAt`
    // starts the clock: the refund becomes REFUNDING after two minutes and REFUNDPAID after four.
    order.own.refunds.push({ ...asked, refundId, status: 'REQUEST', askedAt: Date.now() });
    return refundId;
  }

  answerUser('POST /api/tkt/xbe/order/refund/query', ({ account, payload }) => {
    const order = findOrder(world, account, payload.orderNo);
    const refund = prepareRefund(order, payload, paidForProduct(account, order));
    return toAmounts(refund, account.flightCoupons);
  });

  answerUser('POST /api/tkt/xbe/order/refund/submit', ({ account, payload }) => {
    const order = findOrder(world, account, payload.orderNo);
    const refund = prepareRefund(order, payload, paidForProduct(account, order));
    const { refundMoney, refundCouponInfos = [] } = toAmounts(refund, account.flightCoupons);

    // Only the first chosen coupon counts.
    const [chosen] = payload.refundCouponInfo?.flightCouponInfos ?? [];
    const ticketId = String(payload.refundCouponInfo?.ticketId);
    // The coupon is taken from the offers just calculated for that ticket, so its value never
    // comes from the request. Ids are compared as text, since they can be numbers or strings.
    const coupon = refundCouponInfos
      .find(offer => String(offer.ticketId) === ticketId)
      ?.flightCouponInfos?.find(({ id }) => String(id) === String(chosen?.id));
    if (chosen && !coupon) {
      throw new Refusal(
        '4205',
        '优惠券不可用，请重新选择',
        'This coupon can’t be used here. Please choose another one.',
      );
    }
    // Adds in cents, because sums of decimal yuan can be slightly off: 0.1 + 0.2 isn't exactly
    // 0.3. A refund of 880.10 with a coupon of 50 has to match a requested 930.10.
    const total = toCents(refundMoney) + toCents(coupon?.couponCash);
    if (total !== toCents(payload.refundTotalMoney)) throw priceChanged();

    // All refusals in this handler come before this call, so a refused request books nothing.
    const refundId = openRefund(account, order, refund, {
      applyReason: payload.refundReason,
      refundAnnexs: payload.refundAnnexs?.map(url => ({ url })),
      applyRemark: payload.refundRemark,
      contactName: payload.contacts?.name,
      contactPhone: payload.contacts?.mobile,
      isPassive: payload.passive,
    });
    if (coupon) {
      markCoupons(account, { couponIds: [coupon.id] }, 'USE');
      // The spread keeps the coupons of earlier refunds of the same order, and also works if there
      // are none yet.
      order.own.feeCoupons = { ...order.own.feeCoupons, [coupon.id]: Date.now() };
      const ticket = ticketsOf(order).find(each => String(each.ticketId) === ticketId);
      // The ticket's `refundInfo` has to exist by now, so this can't move above `openRefund`.
      // Without it the value is written to a temporary object and lost.
      Object.assign(ticket?.refundInfo ?? {}, { refundCouponCash: coupon.couponCash });
      // The coupon pays the fee, so the refund insurance is refunded.
      for (const cover of ticket?.orderAnclProducts.filter(isRefundInsurance) ?? [])
        refundExtra(account, cover);
    }
    return { refundId };
  });

  /** Leaves the waiting list or refunds tickets that couldn't be issued. */
  answerUser('POST /api/tkt/xbe/order/invalidOrder', ({ account, payload }) => {
    const order = findOrder(world, account, payload.orderNo);
    const payment = order.orderPayInfos.find(({ itemId }) => itemId === String(payload.itemId));
    if (payment && order.itemInfo.status === 'ISSUE_FAILED') {
      const { name: contactName, telephone: contactPhone } = order.contact ?? {};
      const reason = bilingual({ applyReason: '出票失败' }, { applyReason: 'Tickets not issued' });
      // Everything under this payment is returned, so there is no selection to read and no total
      // to compare.
      openRefund(account, order, returnAll(order, payment), { ...reason, contactName, contactPhone });
      return true;
    }
    // Gives false unless the order is paid and on a waiting list. That includes a failed order
    // whose `itemId` didn't match.
    return leaveWaitingList(world, account, order);
  });

  // An unknown id gives an empty list and no refusal. `askedAt` is left out of the answer, and
  // `concat` adds the exchanged products to a new array, so the order's own extras don't change.
  answerUser('POST /api/tkt/order/flight/queryRefundInfo', ({ account, payload }) => ({
    refundInfos: ordersOf(world, account).flatMap(order =>
      order.own.refunds
        .filter(({ refundId }) => String(refundId) === String(payload.refundId))
        .map(({ askedAt: _, ...refund }) => ({
          ...refund,
          orderDetailRes: {
            ...toAnswer(order),
            orderAnclProducts: order.orderAnclProducts.concat(order.own.returnedProducts ?? []),
          },
        })),
    ),
  }));

  answerUser('POST /api/innovation/exchange/product-article', () => ({ articleId: 11508 }));
}

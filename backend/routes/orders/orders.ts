/*
 * Answers the app's requests about mall orders: lists and details, cancelling, invoices, parcels
 * and shared groups. Stored orders are turned into their public form by toTradeOrder on each
 * request, and filters and checks read the status from that result instead of a stored one.
 * Changes are made on the stored order or handed to cancelOrder and closeContract. The finders
 * take the account, so a request works on the orders, contracts and cases of its own user; the
 * group search is open to visitors.
 */
import { endOfDay } from 'date-fns/endOfDay';
import type { TradeOrder, TradeOrderQuery } from '@/services/types/trade/orders';
import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import { toGroupRecord } from '../../seed/mall/groups';
import { ordinaryCents, promotionCents } from '../../seed/mall/pricing';
import { SHOPS } from '../../seed/mall/shops';
import { describeSku, findVariant } from '../../seed/mall/variants';
import { toReturnPackages } from '../../seed/orders/case-views';
import { currentBill, openBill } from '../../seed/orders/records';
import { isRefundedWhole } from '../../seed/orders/refunds';
import { isBeforeSending, toPackages, toSnapshots, toTradeOrder } from '../../seed/orders/views';
import { findCase } from './cases';
import { cancelOrder, closeContract, findContract, findOrder, ordersOf } from './own-orders';

/** Days by which a buyer can postpone the automatic confirmation of a delivery. */
const EXTRA_DAYS_TO_CONFIRM = 3;

/** Order states of a filter. All other filters are a state themselves. */
const FILTERS: Record<string, string[] | undefined> = {
  UN_RECEIVED: [
    'UN_RECEIVED',
    'PARTIAL_DELIVERY',
    'PARTIAL_RECEIVED',
    'CARRIER_DELIVERING',
    'PENDING_SELF_DELIVER',
  ],
  CANCEL: ['CANCEL_ALL', 'GROUP_EXPIRED'],
  TO_BE_USED: ['TO_BE_USED', 'PENDING_USE'],
};

/**
 * An order must pass all five tests: state, type, start, end and search text. A missing filter
 * falls back to a value that lets orders through, so an empty query matches an order as long as it
 * has a code or a name.
 */
function matches(order: TradeOrder, query: TradeOrderQuery) {
  const word = query.fuzzyValue?.value?.trim().toLowerCase() ?? '';
  const status = query.searchStatus?.value ?? 'ALL_ORDER';
  const type = query.itemBusinessType?.value ?? 'ALL';
  // An order without a time counts as 0 and so drops out as soon as a start is given.
  const { startValue = 0, endValue } = query.orderedTime?.rangeValue ?? {};
  const at = order.timeline?.orderedTime ?? 0;
  const names = (order.tradeOrderLineList ?? []).flatMap(({ shopSku = {} }) => {
    const { skuName, english } = shopSku as { skuName?: string; english?: { skuName?: string } };
    return [skuName, english?.skuName];
  });
  // A filter that isn't in FILTERS is compared as a state. CANCEL, for example, matches CANCEL_ALL
  // and GROUP_EXPIRED, while COMPLETE matches only itself.
  return (
    (status === 'ALL_ORDER' || (FILTERS[status] ?? [status]).includes(order.displayStatus ?? '')) &&
    (type === 'ALL' || order.itemBusinessType === type) &&
    at >= startValue &&
    // Includes the whole last day.
    (!endValue || at <= endOfDay(endValue).getTime()) &&
    [order.orderCode, order.itemName, ...names].some(text => text?.toLowerCase().includes(word))
  );
}

/** Mall orders and their parcels. */
export function mallOrderRoutes({ answer, answerUser, world }: Backend) {
  answer('POST /api/trade/order/status/count', ({ account }) => {
    // Visitors have no account and get an empty list. Orders without a status are left out, as
    // flatMap drops the empty array.
    const states = account?.mallOrders.flatMap(order => toTradeOrder(order, world).displayStatus ?? []) ?? [];
    // The set gives one entry for each state that occurs. Two orders to pay and one completed give
    // quantities of 2 and 1; a state without orders is missing, not 0.
    return [...new Set(states)].map(displayOrderStatus => ({
      displayOrderStatus,
      quantity: states.filter(each => each === displayOrderStatus).length,
    }));
  });
  answerUser('POST /api/trade/order/page', ({ account, payload }) => {
    // Former orders are stored in their public form already, so they're appended as they are. They
    // appear in this list but aren't part of the counts above.
    const orders = [...account.mallOrders.map(order => toTradeOrder(order, world)), ...account.formerOrders];
    return pageOf(
      orders.filter(order => matches(order, payload)),
      payload,
    );
  });
  answerUser('POST /api/trade/order/detail', ({ account, payload }) =>
    toTradeOrder(findOrder(account, payload.tradeOrderId), world),
  );
  answerUser('POST /api/trade/order/tradeSnapshot', ({ account, payload }) =>
    toSnapshots(findOrder(account, payload.tradeOrderId), world),
  );

  answerUser('POST /api/trade/order/contract/query/for-pay', ({ account, payload }) => {
    const contract = findContract(account, payload.tradeContractId);
    // Bills are kept in cents, so 12345 is answered as 123.45. Without a current bill the amount
    // is 0.
    return {
      tradeOrderList: contract.orders.map(order => toTradeOrder(order, world)),
      needPayAmt: (currentBill(contract)?.cents ?? 0) / 100,
    };
  });
  answerUser('POST /api/trade/order/cancel', ({ account, payload }) => {
    const contract = findContract(account, payload.tradeContractId);
    // Cancelling is possible only while the first bill is the open one. Once it's paid, openBill
    // returns a later bill or nothing, and neither is the first.
    if (openBill(contract) !== contract.bills[0]) {
      throw new Refusal('order.paid', '订单已支付或已关闭', 'This order has already been paid or closed');
    }
    closeContract(world, account, contract);
    return true;
  });
  answerUser('POST /api/trade/order/reject', ({ account, payload }) => {
    const order = findOrder(account, payload.tradeOrderId);
    if (order.cancelledAt)
      throw new Refusal('order.cancelled', '订单已取消', 'This order has already been cancelled');
    // An order with a case can't be cancelled as a whole, because part of it may be refunded
    // through that case.
    if (order.cases.length) {
      throw new Refusal(
        'order.reversing',
        '订单已申请售后，无法整单取消',
        'You’ve already requested a return for part of this order, so it can’t be cancelled as a whole',
      );
    }
    // Uses the status that the buyer sees, computed now, since sending may have begun after the
    // app loaded the order.
    if (!isBeforeSending(toTradeOrder(order, world).displayStatus)) {
      throw new Refusal(
        'order.sent',
        '商家已发货，如需退货请申请售后',
        'Your order is already on its way. You can return it once it arrives.',
      );
    }
    // Cancelling offers no step to confirm a lower amount. An order that wouldn't be refunded in
    // full is therefore sent to the refund request, where the amount is shown first.
    if (!isRefundedWhole(order)) {
      throw new Refusal(
        'order.unearned',
        '取消后将扣除已享优惠，请申请售后并确认退款金额',
        'You’d no longer qualify for an offer that you’ve used. Please request a refund to see the amount.',
      );
    }
    cancelOrder(world, account, order);
    return true;
  });
  answerUser('POST /api/trade/order/supplemental-invoice', ({ account, payload }) => {
    const { tradeOrderId, ...invoice } = payload;
    // Of the invoice data only the id is used. The title itself is taken from those saved in the
    // account.
    const title = account.invoices.find(({ id }) => id === Number(invoice.id));
    findOrder(account, tradeOrderId).invoice = title;
    return true;
  });

  const packagesOf = (account: Parameters<typeof findOrder>[0], id?: number | string) =>
    toPackages(findOrder(account, id), world);
  // The presence of the key decides, not its value: with tradeOrderId the parcels of an order are
  // meant, otherwise those sent back in a case.
  answerUser('POST /api/trade/fulfillment/packages/all/search', ({ account, payload }) =>
    'tradeOrderId' in payload
      ? packagesOf(account, payload.tradeOrderId)
      : toReturnPackages(findCase(account, payload.reverseTradeOrderId), world),
  );
  answerUser('POST /api/trade/fulfillment/packages/sign/search', ({ account, payload }) =>
    packagesOf(account, payload.tradeOrderId).filter(({ packageStatus }) => packageStatus === 'DELIVERED'),
  );
  answerUser('POST /api/trade/fulfillment/packages/to-sign', ({ account, payload }) => {
    const id = Number(payload.packageId);
    // The request names only a parcel, so the order is found through it.
    const order = ordersOf(account).find(({ parcels }) => parcels.some(each => each.id === id));
    const parcel = order?.parcels.find(each => each.id === id);
    // The stored parcel isn't enough for this decision; toPackages works out the status, and only
    // DELIVERED can be confirmed.
    const isOnItsWay = toPackages(findOrder(account, order?.id), world).some(
      each => each.id === id && each.packageStatus === 'DELIVERED',
    );
    if (!parcel || !isOnItsWay) {
      throw new Refusal('package.signed', '包裹已签收或尚未发出', 'This parcel can’t be confirmed now');
    }
    parcel.signedAt = Date.now();
    return true;
  });
  answerUser('POST /api/trade/fulfillment/packages/to-postpone/order', ({ account, payload }) => {
    const order = findOrder(account, payload.orderId);
    // The number of days doubles as the mark that the order was postponed, so
    // EXTRA_DAYS_TO_CONFIRM must not be 0 or the limit of one time would be lost.
    if (order.postponed) {
      throw new Refusal(
        'order.postponed',
        '每笔订单只能延长一次',
        'You can only do this once for each order',
      );
    }
    order.postponed = EXTRA_DAYS_TO_CONFIRM;
    return order.postponed;
  });

  // Visitors can see a group through its link. The id can be of an order or of an order line.
  answer('POST /api/trade/market/group/group-order/search', ({ payload }) => {
    // A missing id becomes NaN, which equals nothing, so a search by group id alone can't hit a
    // member by accident.
    const orderId = Number(payload.orderLineId);
    const group = world.groups.find(
      ({ id, members }) =>
        id === Number(payload.groupId) ||
        members.some(member => member.orderId === orderId || member.lineId === orderId),
    );
    const variant = findVariant(world.items, group?.skuId);
    if (!group || !variant) throw new Refusal('group.missing', '该团不存在', 'We couldn’t find this group');
    // Both prices are converted from cents: salePrc is the ordinary price and groupPurchasingPrice
    // the promotional one, so the app can show them side by side.
    return {
      ...toGroupRecord(group),
      shopSkuTO: {
        ...describeSku(variant),
        shopId: SHOPS[variant.item.shop].id,
        salePrc: ordinaryCents(variant) / 100,
      },
      groupPurchasingPrice: promotionCents(variant) / 100,
    };
  });
}

/*
 * Opens flight products, answers what they contain and records wishes. The routes that act on an
 * order go through findFlightProduct, which joins the order with its variant and a status computed
 * at that moment, and they decide by this status. Opening stores only a time on the flight data;
 * the content itself is derived from the order by toChoices. The exchange routes use the same
 * lookup.
 */
import type { OpenedBox } from '@/services/types/exchange';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { ruleOf } from '../../seed/orders/flight-products';
import { toChoices, toWishItem } from '../../seed/orders/flight-views';
import { toTradeOrder } from '../../seed/orders/views';
import { type Account, nextId, type World } from '../../world';
import { variantOf } from '../mall/items';
import { findOrder } from './own-orders';

const notNow = () =>
  new Refusal('exchange.state', '当前订单状态不支持该操作', 'This isn’t possible for this order right now');

/** Returns the order of a flight product (box, bag or pass) with its status. */
export function findFlightProduct(world: World, account: Account, id?: number | string) {
  // Throws if the order has no flight data, so callers can rely on flight being set. The status is
  // the one shown to the buyer and becomes an empty string if there is none, which matches no
  // state.
  const order = findOrder(account, id);
  const { flight } = order;
  if (!flight) throw notNow();
  const { displayStatus: status = '' } = toTradeOrder(order, world);
  return { order, flight, status, variant: variantOf(world, order.lines[0]?.skuId) };
}

/** Opening flight products and making wishes. */
export function flightProductRoutes({ answer, answerUser, world }: Backend) {
  answer('POST /api/fly-freely/query-product-rule', ({ payload }) => {
    const rule = ruleOf(variantOf(world, payload.shopSkuId));
    if (!rule) throw notNow();
    return rule;
  });

  answerUser('POST /api/innovation/exchange/calculate-result-instant', ({ account, payload }): OpenedBox => {
    const { order, flight, status, variant } = findFlightProduct(world, account, payload.tradeOrderId);
    // Only a closed box gets an opening time. If it was opened before and can still be exchanged,
    // the time stays as it is; any other state is refused.
    if (status === 'TO_BE_OPENED') {
      // This returns before openedAt is set, so the box stays closed and can be tried again.
      if (flight.refusal) {
        const [reason, english] = flight.refusal;
        return { responseOperate: bilingual({ canBuy: false, reason }, { reason: english }) };
      }
      flight.openedAt = Date.now();
    } else if (!flight.openedAt || status !== 'TO_BE_EXCHANGED') throw notNow();
    // Opening a box again returns the same flights.
    return { ...toChoices(order, variant), responseOperate: { canBuy: true } };
  });

  // Stricter than findFlightProduct: the product must be ready for exchange and must have a draw,
  // which rules out products without one even if their status fits.
  const findOpened = (account: Account, id?: number | string): ReturnType<typeof findFlightProduct> => {
    const found = findFlightProduct(world, account, id);
    if (found.status !== 'TO_BE_EXCHANGED' || !found.flight.draw) throw notNow();
    return found;
  };
  answerUser('POST /api/innovation/exchange/calculate-result', ({ account, payload }) => {
    const { order, variant } = findOpened(account, payload.tradeOrderId);
    return toChoices(order, variant);
  });

  answerUser('POST /api/lucky-bag/check-before-exchange', ({ account, payload }) => {
    const { status, variant } = findFlightProduct(world, account, payload.tradeOrderId);
    if (variant.item.businessType !== 'LUCKY_BAG') throw notNow();
    if (status === 'TO_BE_EXCHANGED') return { canExchange: true, articleId: 11508 };
    // Any status other than EXPIRED gets the second message, including a bag whose ticket is still
    // waiting for payment.
    return status === 'EXPIRED'
      ? bilingual(
          { canExchange: false, msg: '该福袋已过兑换期，款项将自动原路退回' },
          { msg: 'This bag has expired. You get a full refund.' },
        )
      : bilingual(
          { canExchange: false, msg: '该福袋已兑换，可在兑换详情中查看机票' },
          { msg: 'This bag has already been redeemed. You’ll find your ticket in the order.' },
        );
  });

  answerUser('POST /api/innovation/wish/wishItem', ({ account, payload }) => {
    const { order, variant } = findOpened(account, payload.tradeOrderId);
    return toWishItem(order, variant);
  });
  answerUser('POST /api/innovation/wish/makeWish', ({ account, payload }) => {
    const { flight } = findOpened(account, payload.tradeOrderId);
    const { randomDestination, randomDate: date } = payload;
    // An empty list still makes one wish, without a city; mapping it directly would record
    // nothing.
    const cities = randomDestination.length
      ? randomDestination.map(({ cityCode3 }) => cityCode3)
      : [undefined];
    // New wishes go to the front. Choosing A and then B puts B first, followed by A and the older
    // wishes.
    for (const city of cities)
      flight.wishes.unshift({ id: nextId(world), createdAt: Date.now(), city, date });
    return true;
  });
}

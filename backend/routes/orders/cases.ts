/*
 * Takes goods and codes back from buyers and settles the result. Opening a case takes unused
 * codes, their gift cards and the wanted stock out of circulation, and notes the codes and cards
 * on the case's lines. Settling puts them back if the case has ended early, and otherwise books a
 * refund or creates a replacement. The isSettled flag makes repeated calls harmless.
 */
import { Refusal } from '../../refusal';
import { takeStock } from '../../seed/mall/stock';
import { findVariant } from '../../seed/mall/variants';
import { codeFor, endOf, inspectedAt, PACE, refundedAt } from '../../seed/orders/cases';
import type { ReverseCase } from '../../seed/orders/records';
import { bookReturn, paidFor, refundOf } from '../../seed/orders/refunds';
import { createReplacement } from '../../seed/orders/replacements';
import { type Account, nextId, type World } from '../../world';
import { moveStock, refundAmounts, returnCoupons } from './own-orders';

/** Newest first. */
export const casesOf = ({ mallOrders }: Account) =>
  mallOrders.flatMap(({ cases }) => cases).sort((one, other) => other.appliedAt - one.appliedAt);

/**
 * A missing id becomes NaN, which equals no id, so it is refused like an unknown one.
 */
export function findCase(account: Account, id?: number | string): ReverseCase {
  const found = casesOf(account).find(each => each.id === Number(id));
  if (!found) throw new Refusal('reverse.missing', '售后单不存在', 'We couldn’t find this request');
  return found;
}

type Application = Omit<ReverseCase, 'id' | 'code' | 'appliedAt' | 'pace' | 'coupons'>;

/** Opens a return case. Blocks the codes that are returned and reserves the items that are wanted in exchange. */
export function openCase(world: World, application: Application) {
  const [id, appliedAt] = [nextId(world), Date.now()];
  const opened: ReverseCase = {
    ...application,
    id,
    code: codeFor(id, appliedAt),
    appliedAt,
    pace: PACE,
    coupons: [],
  };
  for (const each of opened.lines) {
    const { line, quantity } = each;
    if (line.codes) {
      // Used codes stay with the order. With three unused codes and a quantity of 2, the first two
      // are blocked and the third remains usable.
      const codes = line.codes.filter(({ isUsed }) => !isUsed).slice(0, quantity);
      each.codes = codes;
      line.codes = line.codes.filter(code => !codes.includes(code));
      // A code can be the secret of a gift card. The card is kept on the case, because dropCase
      // must be able to put it back.
      each.cards = world.giftCards.filter(({ secret }) =>
        codes.some(({ couponCode }) => couponCode === secret),
      );
      world.giftCards = world.giftCards.filter(card => !each.cards?.includes(card));
    }
  }
  reserveWanted(world, opened, 1);
  opened.order.cases.unshift(opened);
}

/**
 * Direction 1 takes the stock and -1 releases it. Lines whose wanted variant isn't found are
 * passed over.
 */
function reserveWanted({ items, sold }: World, { lines }: ReverseCase, direction: 1 | -1) {
  for (const { wantedId, quantity } of lines) {
    const wanted = findVariant(items, wantedId);
    if (wanted) takeStock(sold, wanted, direction * quantity);
  }
}

/** Completes a case when its time has come. Can be called repeatedly. */
export function settleCase(world: World, account: Account, each: ReverseCase, now = Date.now()) {
  if (each.isSettled) return;
  // This comes before the due time is checked, so an ended case can't be refunded later.
  if (endOf(each, now)) return dropCase(world, each);
  const isExchange = each.type === 'SALE_EXCHANGE';
  if (now < (isExchange ? inspectedAt(each) : refundedAt(each))) return;
  each.isSettled = true;
  const { order, lines } = each;
  // After a refund without a return, the buyer keeps the goods.
  if (each.type !== 'SALE_REFUND' || !order.parcels.length) {
    for (const { line, quantity } of lines) moveStock(world, line, -quantity);
  }
  if (isExchange) {
    each.replacement = createReplacement(each, world.items, () => nextId(world));
    return;
  }
  each.refund = bookReturn(order.contract, paidFor(each));
  refundAmounts(world, account, order, each.refund, each.id);
  each.coupons = returnCoupons(world, account, order.contract);
}

/** Ends a case without a refund: the codes are valid again and the reserved items are released. */
function dropCase(world: World, each: ReverseCase) {
  each.refund = refundOf(each);
  each.isSettled = true;
  reserveWanted(world, each, -1);
  for (const { line, codes = [], cards = [] } of each.lines) {
    if (line.codes) line.codes = [...line.codes, ...codes];
    world.giftCards.push(...cards);
  }
}

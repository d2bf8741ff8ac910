/*
 * Builds the order that brings a buyer the replacement for an exchange. The lines of the case
 * become free wishes, which pass through the same pricing and contract steps as a normal purchase,
 * and the bills are then marked as paid.
 */
import type { MallItem } from '../mall/items';
import { findVariant } from '../mall/variants';
import { inspectedAt } from './cases';
import { createContract } from './contracts';
import { type OrderWish, pricePurchase } from './purchase';
import type { MallOrder, ReverseCase } from './records';

const FREE = { cents: 0, points: 0, isMemberPrice: false };

/** Creates the free order that delivers the replacement of an exchange. */
export function createReplacement(
  each: ReverseCase,
  items: MallItem[],
  newId: () => number,
): MallOrder | undefined {
  const { order, lines } = each;
  const wishes = lines.flatMap(({ line, wantedId, quantity }, index): OrderWish[] => {
    // Without a wanted variant, the buyer gets the same one again. Variants that no longer exist
    // are skipped.
    const variant = findVariant(items, wantedId ?? line.skuId);
    return variant ? [{ key: index + 1, variant, quantity, agreed: FREE }] : [];
  });
  const purchase = pricePurchase(
    wishes,
    { buyer: {}, points: 0, coupons: [], cards: [] },
    { isPickedUp: true },
  );
  const { buyerId, tradeType, address } = order.contract;
  const orderedAt = inspectedAt(each);
  const buying = { id: newId(), buyerId, tradeType, address, isPickedUp: false };
  const contract = createContract(purchase, buying, newId, orderedAt);
  for (const bill of contract.bills) Object.assign(bill, { paidAt: orderedAt, channel: 'NONE' });
  // The views rely on this mark to rule out returns, cancellation and reviews.
  for (const replacement of contract.orders) replacement.isReplacement = true;
  return contract.orders[0];
}

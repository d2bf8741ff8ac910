import type { RenderRequest } from '@/services/types/trade/checkout';
import { sum } from '../money';
import type { PaidAmounts } from '../paid-amounts';
import type { Purchase } from './purchase';

/** A previewed purchase. It can only be ordered at the same price and for the same time. */
export interface Preview {
  /** Id of the future contract. */
  id: number;
  request: RenderRequest;
  amounts: PaidAmounts;
  /** Delivery or pick-up times, by shop id. */
  times: Record<number, string>;
}

export const paidAmountsOf = ({ due, cards, usedPoints, pricePoints }: Purchase): PaidAmounts => ({
  cash: due,
  cards: sum(cards.map(({ cents }) => cents)),
  points: usedPoints + pricePoints,
});

/**
 * Whether money, gift cards and points are the same as in the preview. Otherwise a gift card could silently pay a
 * higher price.
 */
export function matchesPreview(shown: PaidAmounts, purchase: Purchase) {
  const { cash, cards, points } = paidAmountsOf(purchase);
  return cash === shown.cash && cards === shown.cards && points === shown.points;
}

const MAX_PREVIEWS = 20;

export const savePreview = (previews: Preview[], preview: Preview) =>
  [preview, ...previews.filter(({ id }) => id !== preview.id)].slice(0, MAX_PREVIEWS);

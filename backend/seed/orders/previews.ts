import type { RenderRequest } from '@/services/types/trade/checkout';
import type { Means } from '../means';
import { sum } from '../money';
import type { Purchase } from './purchase';

/** A previewed purchase. It can only be ordered at the same price. */
export interface Preview {
  /** Id of the future contract. */
  id: number;
  request: RenderRequest;
  means: Means;
}

export const meansFor = ({ due, cards, usedPoints, pricePoints }: Purchase): Means => ({
  cash: due,
  cards: sum(cards.map(({ cents }) => cents)),
  points: usedPoints + pricePoints,
});

/**
 * Whether money, gift cards and points are the same as in the preview. Otherwise a gift card could silently pay a
 * higher price.
 */
export function isAsShown(shown: Means, purchase: Purchase) {
  const { cash, cards, points } = meansFor(purchase);
  return cash === shown.cash && cards === shown.cards && points === shown.points;
}

const KEPT = 20;

export const keepPreview = (previews: Preview[], preview: Preview) =>
  [preview, ...previews.filter(({ id }) => id !== preview.id)].slice(0, KEPT);

import type { RenderRequest } from '@/services/types/trade/checkout';
import type { Means } from '../means';
import { sum } from '../money';
import type { Purchase } from './purchase';

/** What somebody was shown before ordering it. It is ordered at that price or not at all. */
export interface Preview {
  /** Of the contract that it becomes. */
  id: number;
  request: RenderRequest;
  means: Means;
}

export const meansFor = ({ due, cards, usedPoints, pricePoints }: Purchase): Means => ({
  cash: due,
  cards: sum(cards.map(({ cents }) => cents)),
  points: usedPoints + pricePoints,
});

/** Whether it takes the same of each kind as was shown: a gift card would pay a higher price without a word. */
export function isAsShown(shown: Means, purchase: Purchase) {
  const { cash, cards, points } = meansFor(purchase);
  return cash === shown.cash && cards === shown.cards && points === shown.points;
}

const KEPT = 20;

export const keepPreview = (previews: Preview[], preview: Preview) =>
  [preview, ...previews.filter(({ id }) => id !== preview.id)].slice(0, KEPT);

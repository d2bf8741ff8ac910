/*
 * Picks items for a recommendation list and turns them into cards. Hidden, viewed and sold-out
 * items are left out, and the rest are grouped by back category. Categories with more viewed items
 * come first, and each gives one item per round.
 */
import { cardOf } from './cards';
import type { MallItem } from './items';
import { type Sold, stockOf } from './stock';

/** Recommends items similar to the viewed ones, from alternating categories. */
export function recommendItems(
  { items, sold }: { items: MallItem[]; sold: Sold },
  lookedAt: { targetId: number }[] = [],
) {
  const seen = new Set(lookedAt.map(({ targetId }) => targetId));
  const viewedCategories = items.filter(({ id }) => seen.has(id)).map(({ backCategoryId }) => backCategoryId);
  const shelves = new Map<number, MallItem[]>();
  for (const item of items) {
    if (item.isHidden || seen.has(item.id) || !stockOf(sold, item)) continue;
    shelves.set(item.backCategoryId, [...(shelves.get(item.backCategoryId) ?? []), item]);
  }
  const countViews = (shelf: number) => viewedCategories.filter(taste => taste === shelf).length;
  const inOrder = [...shelves].sort(([a], [b]) => countViews(b) - countViews(a)).map(([, shelf]) => shelf);
  const longest = Math.max(...inOrder.map(shelf => shelf.length));
  // Shelves [a1, a2, a3] and [b1] give a1, b1, a2, a3, as a used-up shelf adds nothing. Without
  // any shelf, `longest` is -Infinity, which `Array.from` takes as length 0.
  return Array.from({ length: longest }, (_, row) => inOrder.flatMap(shelf => shelf[row] ?? []))
    .flat()
    .map(item => cardOf({ sold }, item));
}

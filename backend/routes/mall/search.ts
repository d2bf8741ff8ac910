import { type Backend, pageOf } from '../../answers';
import { isInCategory } from '../../seed/mall/categories';
import type { MallItem } from '../../seed/mall/items';
import { recommendItems } from '../../seed/mall/recommendations';

/** All words have to be there, in either language. */
function matches({ itemName, advertise, english }: MallItem, keyword: string) {
  const text = [itemName, advertise, english.itemName, english.advertise].join(' ').toLowerCase();
  return keyword
    .toLowerCase()
    .split(/\s+/)
    .every(word => text.includes(word));
}

export function searchRoutes({ answer, world }: Backend) {
  answer('POST /api/item/search/hot-word', () => ({ data: world.hotWords, total: world.hotWords.length }));

  answer('POST /api/item/search/front-item', ({ payload }) => {
    const { ids, frontCategoryId, backCategoryIds, keyword = '', inStock } = payload;
    const found = world.items.filter(
      item =>
        !item.isItemDelete &&
        (!frontCategoryId || isInCategory(item.frontCategoryId, Number(frontCategoryId))) &&
        (!backCategoryIds || backCategoryIds.map(Number).includes(item.backCategoryId)) &&
        (!inStock || !!item.inStock) &&
        matches(item, keyword),
    );
    // Who names items gets them in that order.
    const named = ids?.flatMap(id => found.find(item => item.id === Number(id)) ?? []);
    return pageOf(named ?? found, payload);
  });

  answer('POST /api/item/search/recommend-intelligent', ({ payload, account }) =>
    recommendItems(world.items, account?.operations).slice(0, payload.count ?? 12),
  );
  answer('GET /api/drovel/recommend-items', ({ payload: { recommendId, itemSize } }) => {
    const likeThese = recommendId.split(',').map(id => ({ targetId: Number(id) }));
    return recommendItems(world.items, likeThese).slice(0, Number(itemSize) || 12);
  });
}

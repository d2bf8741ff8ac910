import { type Backend, pageOf } from '../../answers';
import { cardOf } from '../../seed/mall/cards';
import { aggregate, findItems } from '../../seed/mall/facets';
import { recommendItems } from '../../seed/mall/recommendations';
import { distanceTo, SHOPS } from '../../seed/mall/shops';

export function searchRoutes({ answer, world }: Backend) {
  answer('POST /api/item/search/hot-word', () => ({ data: world.hotWords, total: world.hotWords.length }));

  answer('POST /api/item/search/front-item', ({ payload }) => {
    const found = findItems(world, payload);
    const { data, total } = pageOf(found, payload);
    return {
      data: data.map(item => cardOf(world, item)),
      total,
      ...(payload.fetchAggregation && aggregate(found)),
    };
  });
  answer('POST /api/item/search/suggest', ({ payload: { keyword, pageSize }, c }) => {
    const isChinese = /\p{Script=Han}/u.test(keyword) || !c.req.header('accept-language')?.startsWith('en');
    const names = findItems(world, { keyword }).map(({ itemName, english }) =>
      isChinese ? itemName : english.itemName,
    );
    return names.slice(0, pageSize).map(name => ({ keyword: name }));
  });

  answer('POST /api/item/search/shop', ({ payload }) => {
    const { page, name = '', shopType, lat = 25.04, lon = 102.71 } = payload;
    const shops = Object.values(SHOPS).filter(
      shop =>
        `${shop.name} ${shop.english.name}`.toLowerCase().includes(name.toLowerCase()) &&
        (!shopType || shop.shopType === shopType),
    );
    const found = shops.map(shop => {
      const { address: _, delivery: __, ...shown } = shop;
      return { ...shown, shopId: shop.id, distance: distanceTo(shop, lat, lon) };
    });
    return pageOf(
      found.sort((one, other) => one.distance - other.distance),
      { page },
    );
  });

  answer('POST /api/item/search/recommend-group', ({ payload, account }) => {
    const data = recommendItems(world, account?.operations).slice(0, payload.pageSize);
    return { data, total: data.length };
  });
  answer('POST /api/item/search/recommend-category', ({ payload }) => {
    const alike = recommendItems(world, [{ targetId: Number(payload.shopItemId) }]);
    return pageOf(alike, payload);
  });
  answer('POST /api/item/search/recommend-intelligent', ({ payload, account }) =>
    recommendItems(world, account?.operations).slice(0, payload.count ?? 12),
  );
  answer('GET /api/drovel/recommend-items', ({ payload: { recommendId, itemSize } }) => {
    const likeThese = recommendId.split(',').map(id => ({ targetId: Number(id) }));
    return recommendItems(world, likeThese).slice(0, Number(itemSize) || 12);
  });
}

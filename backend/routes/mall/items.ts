import type { RandomItem } from '@/services/types/item-detail';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { findPlace } from '../../seed/flights/airports';
import { toDynamic, toShopRecord, toStatic } from '../../seed/mall/item-page';
import { BACK_CATEGORIES, type MallItem } from '../../seed/mall/items';
import { findShop, SHOPS } from '../../seed/mall/shops';
import { findItem, findVariant, routesOf, type Variant, variantsOf } from '../../seed/mall/variants';
import { boughtOf } from '../../seed/orders/records';
import type { World } from '../../world';

export function variantOf({ items }: World, skuId?: number | string): Variant {
  const variant = findVariant(items, skuId);
  if (!variant) throw new Refusal('item.missing', '商品不存在', 'We couldn’t find this item');
  return variant;
}

const POLICIES: Record<number, [string, string]> = {
  203: [
    '食品类商品签收后 48 小时内，如有破损、变质，请拍照联系客服，我们补发或全额退款。非质量问题不支持退换。',
    'If food arrives damaged or spoiled, send us a picture within 48 hours and we’ll replace or refund it. Otherwise food can’t be returned.',
  ],
  207: [
    '跨境商品一经清关不支持无理由退货。如有质量问题，请在签收后 7 天内联系客服。',
    'Once they’ve cleared customs, goods from abroad can only be returned if something is wrong with them. Please contact us within 7 days.',
  ],
};
const POLICY = [
  '支持 7 天无理由退货，运费由买家承担；质量问题 30 天内免费换新，来回运费由我们承担。<br>退款在收到退货后 1–3 个工作日原路退回。',
  'Return it within 7 days for any reason, at your own cost. We replace faulty items for 30 days and pay for delivery.',
];

/** Data of the item page. */
export function itemRoutes({ answer, world }: Backend) {
  answer('POST /api/item/shopItem/static', ({ payload }) => {
    const item = findItem(world.items, payload.shopItemId);
    return item && toStatic(item, world.items);
  });
  answer('POST /api/item/shopItem/dynamic', ({ payload, account }) => {
    const { sold } = world;
    const { provinceId, shopSkuId } = payload;
    const buyer = { isPaid: account?.member.isPaid };
    const variant = variantOf(world, shopSkuId);
    const bought = boughtOf(account?.mallOrders ?? [], variant.item.id);
    return toDynamic(variant, { sold, buyer, provinceId, bought });
  });
  answer('POST /api/item/shopSku/query', ({ payload }) => {
    const items = new Set(payload.ids.flatMap(id => findVariant(world.items, id)?.item ?? []));
    return [...items].map(({ id, shop }) => ({ id, shopId: SHOPS[shop].id }));
  });
  answer('POST /api/random/item/detail', ({ payload }): RandomItem | undefined => {
    const item = findItem(world.items, payload.shopItemId);
    if (item?.businessType !== 'RANDOM_PRODUCT') return undefined;
    const routes = routesOf(item);
    return routes
      ? { type: 'AIR_ROUTE', itemDetailForApp: toRoutes(item) }
      : { type: 'ORIGINATING_PLACES', pushAttribute: { isWish: true } };
  });

  answer('GET /api/item/category/sale-policy/queryByCategory', ({ payload }) => {
    const categoryId = Number(payload.categoryId);
    // Flights have other rules.
    if (categoryId === BACK_CATEGORIES.at(-1)?.id) return {};
    const [chinese, english] = POLICIES[categoryId] ?? POLICY;
    return bilingual({ afterSalePolicyInfo: chinese }, { afterSalePolicyInfo: english });
  });

  answer('GET /api/item/shop/shop/query', ({ payload }) => {
    const shop = findShop(payload.id);
    if (!shop) throw new Refusal('shop.missing', '店铺不存在', 'We couldn’t find this shop');
    return toShopRecord(shop);
  });
}

/** Returns the routes of a random flight with their variants. */
const toRoutes = (item: MallItem) =>
  variantsOf(item).flatMap(({ id }, index) => {
    const route = routesOf(item)?.[index];
    const [from, to] = [findPlace(route?.from), findPlace(route?.to)];
    if (!from || !to) return [];
    return bilingual(
      {
        skuId: id,
        originatingPlaceCityDO3Code: from.cityCode,
        originatingPlace: from.cityName,
        destinationCityDO3Code: to.cityCode,
        destination: to.cityName,
      },
      { originatingPlace: from.english.cityName, destination: to.english.cityName },
    );
  });

/*
 * Turns mall items into the cards that lists show, combining the price, promotion, stock and shop
 * of each item. cardsOf leaves out hidden items and passes the others to cardOf, which doesn't
 * check isHidden itself. Prices are calculated in cents and leave as yuan.
 */
import type { Campaign, ItemSummary } from '@/services/types/item';
import { bilingual } from '../../bilingual';
import { COUPONS } from './coupons';
import type { MallItem } from './items';
import { campaignsFor, formerPriceOf, ordinaryCents, priceOf, promotionOf } from './pricing';
import { SHOPS } from './shops';
import { type Sold, stockOf } from './stock';
import { tradeOf, variantsOf } from './variants';

interface Shelves {
  items: MallItem[];
  sold: Sold;
}

/** Tags below the price. */
const tagsOf = (item: MallItem): Campaign[] => [
  ...campaignsFor(item),
  ...item.offers.flatMap(offer => {
    // The offers of an item may hold names that aren't coupons. These are skipped here.
    if (!(offer in COUPONS)) return [];
    const { name, english } = COUPONS[offer as keyof typeof COUPONS];
    return bilingual<Campaign>({ playType: 'COUPON', playTags: name }, { playTags: english });
  }),
];

/** Converts an item for lists, with its current price and stock. */
export function cardOf({ sold }: Pick<Shelves, 'sold'>, item: MallItem): ItemSummary {
  const { id, itemName, advertise, english, mainImage, pointPrc, businessType } = item;
  const shop = SHOPS[item.shop];
  const variants = variantsOf(item).filter(({ isMade }) => isMade);
  // Ranks by ordinary price, so a promotion doesn't change which variant is the default. The
  // filter above made a new array, so sorting it leaves the result of variantsOf in order. Without
  // a made variant, cheapest is undefined, and so are the prices and defaultSkuId.
  const [cheapest] = variants.sort((one, other) => ordinaryCents(one) - ordinaryCents(other));
  // The empty buyer keeps the price independent of who is looking.
  const price = cheapest && priceOf(cheapest, {}, true).cents / 100;
  const inStock = stockOf(sold, item);
  const promotion = promotionOf(item);
  const trade = tradeOf(item);
  return bilingual<ItemSummary>(
    {
      id,
      itemId: id,
      itemName,
      advertise,
      mainImage,
      salePrc: price,
      lowPrc: price,
      pointPrc,
      originalPrc: cheapest && formerPriceOf(cheapest),
      defaultSkuId: cheapest?.id,
      businessTypeDict: businessType,
      shopId: shop.id,
      shopName: shop.name,
      shopType: shop.shopType,
      // Lists and search results use different fields for it.
      commerceType: trade,
      tradeType: trade,
      inStock,
      availableQuantity: inStock,
      inventory: inStock,
      campaigns: tagsOf(item),
      playType: promotion?.playType,
      playTags: promotion?.people,
      campaignStartAt: promotion?.startAt,
      campaignEndAt: promotion?.endAt,
    },
    { itemName: english.itemName, advertise: english.advertise, shopName: shop.english.name },
  );
}

/** Converts all items that lists show. */
export const cardsOf = (shelves: Shelves) =>
  shelves.items.filter(({ isHidden }) => !isHidden).map(item => cardOf(shelves, item));

import { emptyToUndefined } from '@/services/empty-to-undefined';
import { postApiItemShopItemStatic, postApiRandomItem } from '@/services/item';
import { quietly } from '@/services/quietly';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { type ItemStaticData, toStaticData } from './item-data';

/** Loads an item. Returns undefined if it doesn't exist or can't be shown. */
export async function loadItem(ids: {
  shopItemId: string;
  shopId: string;
}): Promise<ItemStaticData | undefined> {
  const item = emptyToUndefined(await postApiItemShopItemStatic(ids));
  if (!item) return undefined;
  const { id: itemId, businessType } = item.itemRenderTO ?? {};
  const isRandom = itemId && businessType === ITEM_BUSINESS_TYPE_DICT.random;
  const random = isRandom && (await quietly(() => postApiRandomItem({ itemId, shopItemId: item.id })));
  // The page needs the shop's id, even if the response has no shop.
  const shopRenderTO = { id: Number(ids.shopId), ...item.shopRenderTO };
  return toStaticData({ ...item, shopRenderTO }, random ? emptyToUndefined(random) : undefined);
}

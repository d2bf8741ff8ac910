import type { CurrentSku, HitPromotion, StaticItem } from '@/services/types/item-detail';
import { HOUR } from '@/utils/constants/durations';
import { toDynamicData, toStaticData } from './item-data';
import { readItemLink } from './item-link';
import { findQuantityLimits, limitQuantity } from './quantity';

const shown = (now: Partial<CurrentSku>, item: Partial<StaticItem> = {}, sku = {}) => {
  const shopSkuList = [{ id: 1, skuStatusDict: 'ENABLED' as const, salePrc: 20, ...sku }];
  const staticData = toStaticData({ id: 7, shopSkuList, ...item });
  if (!staticData) throw new Error('nothing to show');
  return toDynamicData({ id: 1, ...now }, staticData, staticData.firstSku);
};

test('opens with the cheapest variant that is for sale, if any is', () => {
  const sku = (id: number, salePrc: number, skuStatusDict: 'ENABLED' | 'DISABLED' = 'ENABLED') => ({
    id,
    salePrc,
    skuStatusDict,
  });
  const shopSkuList = [sku(1, 30), sku(2, 10, 'DISABLED'), sku(3, 20), sku(4, 20)];
  expect(toStaticData({ id: 7, shopSkuList })).toMatchObject({
    firstSku: { id: 3 },
    shopSkuList: [{ id: 2 }, { id: 3 }, { id: 4 }, { id: 1 }],
  });
  expect(toStaticData({ id: 7, shopSkuList: [sku(2, 10, 'DISABLED')] })).toBeUndefined();
});

test('attributes without values can’t be chosen', () => {
  const size = { attrKey: '尺码', attributes: [{ attrKey: '尺码', attrVal: 'M' }] };
  const item: StaticItem = {
    id: 7,
    shopSkuList: [{ id: 1, skuStatusDict: 'ENABLED' }],
    itemRenderTO: { id: 3, skuAttributes: [{ attrKey: '颜色', attributes: [] }, size] },
  };
  expect(toStaticData(item)?.itemInfo.skuAttributes).toEqual([size]);
});

test('a promotion follows the back end’s clock, even if its settings are invalid', () => {
  const currentTime = Date.now() - 5 * HOUR;
  const hit: HitPromotion = { id: 1, playType: 'SECKILL', payAmount: 9, playStartTime: currentTime + HOUR };
  const { singlePromotion, multiPromotions } = shown({
    currentTime,
    hitPromotions: [
      { id: 2, playType: 'FULL_OFF', playConfig: '{"group":"SHOP"}' },
      { ...hit, playConfig: 'no JSON' },
      { id: 3, playType: 'GROUP_PURCHASING' },
    ],
  });
  expect(singlePromotion).toMatchObject({ promotionType: 'SECKILL', isStart: false, activityPrice: 9 });
  expect((singlePromotion?.startsAt ?? 0) - Date.now()).toBeCloseTo(HOUR, -3);
  expect(multiPromotions).toMatchObject([{ id: 2, group: 'SHOP' }]);
});

test.each<[string, Partial<CurrentSku>, { adjustStep?: number; businessType?: string }, object]>([
  ['whole pieces', { purchaseLimit: 7.9 }, {}, { minimum: 1, limit: 7 }],
  [
    'by weight',
    { purchaseLimit: 2.5 },
    { adjustStep: 0.5, businessType: 'WEIGH' },
    { minimum: 0.5, limit: 2.5 },
  ],
  [
    'a limit for each buyer',
    { purchaseLimit: 10, purchaseAvailabilityTO: { limitPurchaseType: 'QUANTITY', limitPurchaseValue: 2 } },
    {},
    { minimum: 1, limit: 2 },
  ],
  [
    'a minimum of three steps',
    { purchaseLimit: 9, purchaseAvailabilityTO: { initPurchaseType: 'STEP', initPurchaseValue: 3 } },
    { adjustStep: 0.5, businessType: 'WEIGH' },
    { minimum: 1.5, limit: 9 },
  ],
  [
    'less stock than the minimum',
    { purchaseLimit: 2, purchaseAvailabilityTO: { initPurchaseType: 'QUANTITY', initPurchaseValue: 3 } },
    {},
    { minimum: 2, limit: 2 },
  ],
  ['a gift card', { purchaseLimit: 50 }, { businessType: 'ELECTRONIC_GIFT_CARD' }, { minimum: 1, limit: 1 }],
  ['nothing left', { purchaseLimit: 0 }, {}, { minimum: 0, limit: 0 }],
])('quantity bounds: %s', (_, now, { businessType, ...sku }, expected) => {
  expect(findQuantityLimits(shown(now, {}, sku), businessType)).toMatchObject(expected);
});

test.each([
  ['as many as wanted', 12, 20, 6, 12],
  ['whole packs', 18, 10, 6, 6],
  ['by weight', 3, 2.6, 0.5, 2.5],
  ['less than a pack', 6, 4, 6, 4],
])('a quantity is reduced to the stock: %s', (_, wanted, limit, adjustStep, quantity) => {
  expect(limitQuantity(wanted, { minimum: Math.min(limit, adjustStep), limit }, { adjustStep })).toBe(
    quantity,
  );
});

const scene = encodeURIComponent('sId=12&iId=34&dId=56');
test.each([
  [{ scene }, { shopId: '12', shopItemId: '34', dId: '56' }],
  [
    { scene, q: 'https://m.korvana.test/items/1/2?dId=9' },
    { shopId: '1', shopItemId: '2', dId: '56' },
  ],
  [
    { scene, q: 'https://m.korvana.test/search', shopItemId: '8' },
    { shopId: '12', shopItemId: '8' },
  ],
  [
    { scene: '%E0%A4%A', custom_params: '{', shopId: '1', shopItemId: '2' },
    { shopItemId: '2', isLive: true },
  ],
])('%j is read as %j', (params, link) => {
  expect(readItemLink(params)).toMatchObject(link);
});

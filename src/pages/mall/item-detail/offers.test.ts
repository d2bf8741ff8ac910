import { SHOWCASE } from '@backend/seed/mall/showcase';
import { startBackend } from '@test/backend';
import { installRequests } from '@/app/start/request-config';
import { getSkuNow } from '@/components/skus/sku-now';
import { postApiItemShopItemStatic } from '@/services/item';
import type { ItemLink, PurchaseSource } from './item-context';
import { toDynamicData, toStaticData } from './item-data';
import { findObstacle, type Offer, offersOf, priceFor, sheetOffersOf } from './offers';
import { findQuantityLimits } from './quantity';
import { toPurchase } from './to-purchase';

beforeAll(installRequests);
beforeEach(startBackend);

const REGION = { provinceId: 530000, cityId: 530100, regionId: 530102 };

/** Loads an item with the data of its page. */
async function load(name: keyof typeof SHOWCASE, link: Partial<ItemLink> = {}) {
  const item = await postApiItemShopItemStatic({ shopItemId: SHOWCASE[name] });
  const staticData = item && toStaticData(item);
  if (!staticData) throw new Error('no such item');
  const now = await getSkuNow(staticData.firstSku.id, REGION);
  const dynamicData = toDynamicData(now, staticData, staticData.firstSku);
  const distributeConfig = { rewardMode: 'SHARE_LINK' } as const;
  return { staticData, dynamicData, distributeConfig, addressInfo: REGION, link: { isLive: false, ...link } };
}

/** Formats an offer as "¥199 开团购买", with "×" if it is disabled. */
const describeOffer = ({ label, price, disabled }: Offer) =>
  `${price === undefined ? '' : `¥${price} `}${label}${disabled ? ' ×' : ''}`;

const CART_AND_BUY = ['加入购物车', '立即购买'];

test.each<[keyof typeof SHOWCASE, string[], PurchaseSource | undefined, string[]]>([
  ['plain', CART_AND_BUY, undefined, CART_AND_BUY],
  ['plain', CART_AND_BUY, 'add-cart', ['加入购物车']],
  ['weighed', ['立即购买'], 'buy-now', ['立即购买']],
  ['points', ['立即购买'], 'buy-now', ['立即购买']],
  ['serviceForCoupons', ['立即兑换'], 'buy-now', ['立即兑换']],
  ['luckyBag', ['立即兑换'], undefined, ['立即兑换']],
  ['gift', ['当前商品为赠品，无法单独购买 ×'], undefined, []],
  ['soldOut', CART_AND_BUY, 'add-cart', ['加入购物车 ×']],

  ['priceCut', CART_AND_BUY, 'add-cart', ['加入购物车']],
  ['seckill', ['立即购买'], 'buy-now', ['立即购买']],
  ['seckillSoldOut', ['立即购买 ×'], 'buy-now', ['立即购买 ×']],
  ['seckillSoon', ['活动未开始 ×'], undefined, ['立即购买 ×']],
  ['seckillSoonOnSale', ['加入购物车', '¥39 原价购买'], 'buy-now', ['立即购买']],
  ['presaleWithDeposit', ['订金¥100.00 立即预订'], 'buy-now', ['支付订金']],
  ['presaleInFull', ['¥69.00 全款预订'], 'buy-now', ['全款预订']],
  ['groupSoon', ['加入购物车', '¥99 原价购买'], 'origin', CART_AND_BUY],
  ['group', ['¥199 原价购买', '¥169 开团购买'], 'group-purchase-buy', ['开团购买']],
  ['group', ['¥199 原价购买', '¥169 开团购买'], 'buy-now-origin', ['立即购买']],
])('%s offers %j, and in a sheet for %s %j', async (name, bar, source, sheet) => {
  const item = await load(name);
  expect(offersOf(item).map(describeOffer)).toEqual(bar);
  if (!sheet.length) return;
  expect(sheetOffersOf(item, { source, isChosen: true }).map(describeOffer)).toEqual(sheet);
  // An incomplete choice can't be bought.
  const unchosen = sheetOffersOf(item, { source, isChosen: false });
  expect(unchosen.filter(({ disabled }) => !disabled)).toEqual([]);
});

test.each([
  ['before', false],
  ['during', true],
])('%s a seckill, members who pay less buy at the regular price', async (_, isStart) => {
  const item = await load('seckillSoonOnSale');
  Object.assign(item.dynamicData, { existMemberPrice: true, memberPrice: 1 });
  Object.assign(item.dynamicData.singlePromotion ?? {}, { isStart });
  expect(offersOf(item, true).map(describeOffer)).toEqual(['加入购物车', '¥1 原价购买']);
});

test('an invited user joins the group of the link, and others can join one from the list', async () => {
  const promotionId = 700_000 + SHOWCASE.group;
  const invited = await load('group', { activityId: String(promotionId), groupId: '7' });
  expect(offersOf(invited).map(describeOffer)).toEqual(['我要参团']);
  const shared = { source: 'group-purchase-shared', isChosen: true } as const;
  expect(sheetOffersOf(invited, shared)).toMatchObject([{ label: '拼团购买', groupId: '7' }]);
  const chosen = { source: 'group-purchase-selected', isChosen: true } as const;
  const offerOf = (groupInfo: { id: number; promotionId: number }) =>
    sheetOffersOf(invited, { ...chosen, groupInfo })[0];
  expect(offerOf({ id: 8, promotionId })).toMatchObject({ source: 'group-purchase-selected', groupId: 8 });
  expect(offerOf({ id: 9, promotionId: 1 })).toMatchObject({ source: 'group-purchase-buy' });
});

test.each([
  ['that has ended', 1, '商品已过有效期，无法购买'],
  ['without an end date', undefined, undefined],
])('a service %s: %j', async (_, serviceValidityExpireAt, obstacle) => {
  const item = await load('plain');
  const range = { serviceTimeTypeDict: 'TIME_RANGE', serviceValidityExpireAt };
  Object.assign(item.staticData.itemInfo, range);
  expect(findObstacle(item)).toBe(obstacle);
});

test.each<[keyof typeof SHOWCASE, PurchaseSource, number, number]>([
  ['memberPrice', 'buy-now', 699, 659],
  ['memberBeatsPromotion', 'buy-now', 699, 679],
  ['seckill', 'buy-now', 49.9, 49.9],
  ['priceCutSoon', 'buy-now', 158, 158],
  ['presaleWithDeposit', 'buy-now', 100, 100],
  ['group', 'buy-now-origin', 199, 199],
])('%s for %s costs %d, and %d for members', async (name, source, price, forMembers) => {
  const { dynamicData } = await load(name);
  expect([false, true].map(isPaid => priceFor(dynamicData, source, isPaid))).toEqual([price, forMembers]);
});

test.each<[string, PurchaseSource, boolean]>([
  ['members who pay less anyway', 'buy-now', true],
  ['the cart', 'add-cart', false],
])('an item whose promotion is sold out is still available to %s', async (_, source, isPaid) => {
  const { dynamicData, ...item } = await load('memberBeatsPromotion');
  Object.assign(dynamicData.singlePromotion ?? {}, { activityStock: 0 });
  const [offer] = sheetOffersOf({ dynamicData, ...item }, { source, isChosen: true }, isPaid);
  expect(offer).toMatchObject({ disabled: false });
  expect(findQuantityLimits(dynamicData, 'NORMAL', source, isPaid).minimum).toBe(1);
});

const running = (name: 'seckill' | 'presaleWithDeposit' | 'group') => ({
  campaignId: 700_000 + SHOWCASE[name],
  piscesBenefitId: 800_000 + SHOWCASE[name],
});
const ordinary = { campaignId: undefined, preSellPayTypeDict: undefined, isGroupPurchasing: undefined };

test.each<[keyof typeof SHOWCASE, PurchaseSource, Partial<ItemLink>, object]>([
  [
    'plain',
    'buy-now',
    {},
    { ...ordinary, tradeType: 'bbc', orderSource: 'PRODUCT_DETAIL_PAGE', tradeQty: 2 },
  ],
  ['plain', 'buy-now', { isLive: true }, { orderSource: 'LIVE_NORMAL' }],
  ['sameDay', 'buy-now', {}, { tradeType: 'o2o' }],
  ['foreign', 'buy-now', {}, { tradeType: 'cbe' }],
  ['seckill', 'buy-now', {}, { ...running('seckill'), activityTag: 'SECKILL' }],
  ['seckillSoonOnSale', 'buy-now', {}, ordinary],
  [
    'presaleWithDeposit',
    'buy-now',
    {},
    { ...running('presaleWithDeposit'), preSellPayTypeDict: 'DEPOSIT_PAYMENT' },
  ],
  ['presaleSoon', 'buy-now', {}, ordinary],
  [
    'group',
    'group-purchase-buy',
    {},
    { ...running('group'), isGroupPurchasing: true, groupPurchasingId: null },
  ],
  ['group', 'group-purchase-shared', {}, { isGroupPurchasing: true, groupPurchasingId: 7 }],
  ['group', 'buy-now-origin', {}, { ...ordinary, isGroupPurchasing: false, activityTag: undefined }],
])('%s for %s with %j is ordered as %j', async (name, source, link, expected) => {
  const item = await load(name, link);
  const { orderLineList, ...purchase } = toPurchase(item, { quantity: 2, source, groupId: '7' });
  const said = { ...purchase, ...orderLineList[0] };
  expect(said).toEqual({ ...said, ...expected });
});

test.each([
  ['SHARE_LINK', '7', { distributeRewardMode: 'SHARE_LINK', distributorId: '7' }],
  ['SHARE_LINK', undefined, {}],
  ['CUSTOMER_BIND', '7', { distributeRewardMode: 'CUSTOMER_BIND' }],
] as const)(
  'with the reward mode %s and the distributor %s, the order says %j',
  async (rewardMode, dId, reward) => {
    const item = await load('plain', { dId });
    Object.assign(item.staticData, { isDistributionItem: true });
    const { orderLineList } = toPurchase({ ...item, distributeConfig: { rewardMode } }, { quantity: 1 });
    expect(orderLineList).toEqual([
      { shopSkuId: 3_010_801, tradeQty: 1, orderedQty: 1, businessType: 'NORMAL', ...reward },
    ]);
  },
);

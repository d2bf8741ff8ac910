/*
 * Checks through the HTTP API that the example items in `SHOWCASE` still show the state they are
 * named after. `open` loads the static page, picks a variant, loads its current price and stock,
 * and merges everything into one flat object. The table then compares only the fields that matter
 * for each case. A change to the seed data that removes a state, such as a sold-out flash sale,
 * fails the row of that name.
 */
import { HOST, startBackend } from '@test/backend';
import type { CurrentSku, StaticItem } from '@/services/types/item-detail';
import { SHOWCASE } from './showcase';

beforeEach(startBackend);

/**
 * Asks in English, which the check for Chinese characters in `open` relies on, and unwraps `data`
 * from the answer.
 */
async function ask(path: string, body: object) {
  const answer = await fetch(`${HOST}/api/item/shopItem${path}`, {
    method: 'POST',
    headers: { 'accept-language': 'en' },
    body: JSON.stringify(body),
  });
  return (await answer.json()).data;
}

/** Opens an item page with its default variant. */
async function open(name: keyof typeof SHOWCASE, place = {}) {
  const page: StaticItem = await ask('/static', { shopItemId: SHOWCASE[name] });
  // The default is the cheapest enabled variant. Prices go through `Number` so that they sort by
  // value: as text, '100' would come before '65'. `filter` makes a new array, so sorting leaves
  // the page as it was.
  const sku = page.shopSkuList
    ?.filter(({ skuStatusDict }) => skuStatusDict === 'ENABLED')
    .sort((one, other) => Number(one.salePrc) - Number(other.salePrc))[0];
  const now: CurrentSku = await ask('/dynamic', { shopSkuId: sku?.id, ...place });
  // Any Chinese character left in either answer means that a translation is missing, so every
  // opened item is checked for this too.
  expect(JSON.stringify([page, now])).not.toMatch(/\p{Script=Han}/u);
  const [promotion] = now.hitPromotions ?? [];
  // The settings arrive as JSON text inside the JSON answer. Items without a promotion get an
  // empty object.
  const settings = JSON.parse(promotion?.playConfig ?? '{}');
  // Without a promotion the start is NaN, and comparing with NaN gives false. The same holds for
  // `isOver` on items that don't expire.
  const isSoon = Number(promotion?.playStartTime) > Number(now.currentTime);
  const isOver = Number(page.itemRenderTO?.serviceValidityExpireAt) < Date.now();
  // Fields of `itemRenderTO` are lifted to the top level and win over page fields of the same
  // name.
  return { ...page, ...page.itemRenderTO, sku, now, promotion, settings, isSoon, isOver };
}

// `toMatchObject` ignores fields that aren't listed, but arrays must have the same length. So
// `skuAttributes: []` demands an item without attributes, and `[{}, {}]` demands exactly two
// entries.
test.each<[keyof typeof SHOWCASE, object]>([
  ['variants', { skuAttributes: [{ attrKey: 'Colour' }, { attrKey: 'Size' }], now: { priceType: 'CASH' } }],
  ['plain', { skuAttributes: [], sku: { attributes: [] } }],
  ['memberPrice', { now: { salePrc: 699, memberPrc: 659 } }],
  ['memberBeatsPromotion', { now: { memberPrc: 679 }, promotion: { payAmount: 699 } }],
  [
    'series',
    { recommendGroupTO: { recommendGroupDetailList: [{}, {}] }, videoUrl: expect.stringMatching(/mp4$/) },
  ],
  ['weighed', { businessType: 'WEIGH', sku: { adjustStep: 0.5, unitName: 'kg' } }],
  ['points', { now: { priceType: 'POINT', cashPrc: 0 }, sku: { pointPrc: 3900 } }],
  ['pointsAndCash', { now: { priceType: 'POINT', cashPrc: 49 } }],
  ['gift', { itemType: 'GIFT' }],
  ['bareGift', { itemType: 'GIFT', itemDetail: {} }],
  [
    'foreign',
    { shopRenderTO: { tradeType: 'CROSS-BORDER' }, taxRateBearer: 'BUYER', now: { taxRateFee: 24.39 } },
  ],
  ['taxIncluded', { taxRateBearer: 'SELLER', now: { taxRateFee: 0 } }],
  ['sameDay', { shopRenderTO: { shopType: 'O2O' } }],
  ['seckill', { promotion: { playType: 'SECKILL', payAmount: 49.9 }, now: { salePrc: 65 } }],
  ['seckillSoldOut', { promotion: { playType: 'SECKILL' }, now: { campaignPurchaseLimit: 0 } }],
  ['seckillSoon', { promotion: { playType: 'SECKILL' }, isSoon: true, settings: { limitPreHeat: false } }],
  [
    'seckillSoonOnSale',
    { promotion: { playType: 'SECKILL' }, isSoon: true, settings: { limitPreHeat: true } },
  ],
  ['priceCut', { promotion: { playType: 'STRAIGHT_DOWN' } }],
  ['priceCutSoon', { promotion: { playType: 'STRAIGHT_DOWN' }, isSoon: true }],
  ['group', { promotion: { playType: 'GROUP_PURCHASING' }, settings: { isPasserbyGroup: true } }],
  ['groupOfFriends', { settings: { isPasserbyGroup: false } }],
  ['groupSoon', { promotion: { playType: 'GROUP_PURCHASING' }, isSoon: true }],
  ['presaleWithDeposit', { settings: { preSellPayTypeDict: 'DEPOSIT_PAYMENT', preSellProductList: [{}] } }],
  ['presaleInFull', { settings: { preSellPayTypeDict: 'FULL_PAYMENT', deliveryDay: 15 } }],
  ['presaleSoon', { promotion: { playType: 'PRESELL' }, isSoon: true }],
  ['atLeast', { now: { purchaseAvailabilityTO: { initPurchaseType: 'QUANTITY', initPurchaseValue: 3 } } }],
  ['atMost', { now: { purchaseAvailabilityTO: { limitPurchaseValue: 2 } } }],
  ['soldOut', { now: { purchaseLimit: 0 } }],
  ['offShelf', { statusDict: 'OFF_SHELF', now: { purchaseLimit: 0 } }],
  ['frozen', { itemStatus: 'FROZEN' }],
  ['service', { itemType: 'SERVICE', serviceTimeTypeDict: 'CUSTOM', serviceExpireDate: 365 }],
  ['serviceForCoupons', { saleType: 'COUPON_EXCHANGE', serviceTimeTypeDict: 'TIME_RANGE' }],
  ['serviceExpired', { isOver: true }],
  ['giftCard', { businessType: 'ELECTRONIC_GIFT_CARD' }],
  ['randomRoute', { businessType: 'RANDOM_PRODUCT', skuAttributes: [] }],
  ['randomOrigin', { businessType: 'RANDOM_PRODUCT', skuAttributes: [{ attrKey: 'From' }] }],
  ['newRandom', { businessType: 'NEW_RANDOM_PRODUCT' }],
  ['flyFreely', { businessType: 'FLY_FREELY' }],
  ['luckyBag', { businessType: 'LUCKY_BAG' }],
])('the mall has an item that shows "%s"', async (name, expected) => {
  expect(await open(name)).toMatchObject(expected);
});

test('fruit can’t be delivered to the far west, but other goods can', async () => {
  // The place goes only into the request for the variant, as the static page is loaded without it.
  const tibet = { provinceId: 540000 };
  expect((await open('presaleInFull', tibet)).now.purchaseLimit).toBe(0);
  // The second item shows that the zero above comes from the goods and not from the province
  // alone.
  expect((await open('variants', tibet)).now.purchaseLimit).toBeGreaterThan(0);
});

/*
 * Tests the cart through its HTTP routes: prices, refusals, campaign discounts, gifts and delivery
 * regions. Each test starts with a new world and an empty-handed login, fills the cart with add,
 * and reads it back with render. Because the answer is a nested tree of groups, linesOf flattens
 * it before lines are compared. For a refused request, ask gives the refusal's code instead of
 * data.
 */
import { ask, logIn, startBackend } from '@test/backend';
import type { Cart, CartLine } from '@/services/types/trade/cart';
import { SHOWCASE } from '../../seed/mall/showcase';
import type { World } from '../../world';

/**
 * Replaced before each test, so carts and sales don't carry over. It is kept here because the last
 * test ends the sessions directly.
 */
let world: World;

const add = (...lines: [skuId: number, quantity: number][]) =>
  ask(
    '/api/trade/cart/batch-add',
    lines.map(([shopSkuId, skuQty]) => ({ shopSkuId, skuQty })),
  );
const render = (place = 530000): Promise<Cart> =>
  ask('/api/trade/cart/render', { type: 'B2C', location: { districtList: [place] } });

/**
 * Walks the groups depth first and keeps their order. A group with a cartLine is a leaf; one with
 * neither a line nor children adds nothing.
 */
function linesOf(cart: Cart): CartLine[] {
  const collect = (group: object): CartLine[] => {
    const { cartLine, children = [] } = group as { cartLine?: CartLine; children?: object[] };
    return cartLine ? [cartLine] : children.flatMap(collect);
  };
  return (cart.group?.children ?? []).flatMap(collect);
}

const CHEN = '13900001002';
const ZHOU = '13900001003';
// CHEN is the default buyer. Tests that need the club's member prices log in again as ZHOU.
beforeEach(async () => {
  world = startBackend();
  await logIn(CHEN);
});

test.each<[what: string, mobile: string, skuId: number]>([
  ['an ordinary variant', CHEN, 3010201],
  ['a larger size in a price cut', CHEN, 3000505 - 3],
  ['what members of the club pay less for', ZHOU, 3010102],
  ['a price cut that a member price beats', ZHOU, 3010701],
  ['a seckill that a member price beats', ZHOU, 3070101],
])('%s has the same price in the cart as on its page', async (_, mobile, skuId) => {
  await logIn(mobile);
  const {
    salePrc,
    memberPrc = salePrc,
    hitPromotions,
  } = await ask('/api/item/shopItem/dynamic', {
    shopSkuId: skuId,
  });
  // Without a promotion, the defaults give no play type and the sale price, so the comparison
  // below still works.
  const [{ playType = '', payAmount = salePrc } = {}] = hitPromotions;
  // Only a straight price cut lowers the price in the cart. A seckill's price is left out, so that
  // case expects the member price.
  const prices = [salePrc, ...(playType === 'STRAIGHT_DOWN' ? [payAmount] : [])];
  if (mobile === ZHOU) prices.push(memberPrc);
  expect(await add([skuId, 2])).toBe(true);
  const cart = await render();
  const price = Math.min(...prices);
  expect(linesOf(cart)).toMatchObject([{ skuQty: 2, price: { actualAmt: price } }]);
  // Twice a decimal price can carry a floating-point error, so the sum is compared to five places.
  expect(cart.total?.excludeSkuTotalAmt).toBeCloseTo(price * 2, 5);
});

test.each<[what: string, lines: [number, number][], code: string]>([
  ['more than there is', [[3010301, 7]], 'cart.stock'],
  ['more than one buyer can have', [[SHOWCASE.atMost * 100 + 1, 3]], 'cart.limit'],
  ['a seckill', [[SHOWCASE.seckill * 100 + 1, 1]], 'cart.CAMPAIGN_NOT_SATISFIED'],
  ['what isn’t sold yet', [[3050701, 1]], 'cart.CAMPAIGN_NOT_SATISFIED'],
  ['what costs points', [[SHOWCASE.points * 100 + 1, 1]], 'cart.points'],
  ['what is off the shelf', [[SHOWCASE.offShelf * 100 + 1, 1]], 'cart.OFF_SHELF'],
  ['what isn’t made', [[3000506, 1]], 'cart.OFF_SHELF'],
])('the cart refuses %s, also piece by piece', async (_, [line], code) => {
  const [skuId = 0, quantity = 0] = line ?? [];
  let answer: unknown;
  // Adds single pieces first, so the check has to count what is already in the cart. With 7
  // pieces, the seventh is the one that must be refused.
  for (let piece = 0; piece < quantity; piece++) answer = await add([skuId, 1]);
  expect(answer).toBe(code);
  expect(await add([skuId, quantity])).toBe(code);
  // Refused pieces leave the line from the earlier ones in place. Where the first piece is already
  // refused, the cart stays empty.
  expect(linesOf(await render())).toHaveLength(quantity > 1 ? 1 : 0);
});

test('campaigns show what is missing, give the exact discount, and end when items are removed', async () => {
  // Coffee and noodles of a shop with ¥30 off from ¥199.
  await add([3000101, 2], [3030301, 1]);
  const shopOf = (cart: Cart) => {
    const [valid] = cart.group?.children ?? [];
    const [shop] = valid?.children ?? [];
    return (shop as { children: { cartCampaign: object }[] }).children[0]?.cartCampaign;
  };
  // The goods cost 163, which is 36 short of 199.
  expect(shopOf(await render())).toMatchObject({
    satisfied: false,
    display: { details: { fee: 199, needFee: 36, nextDiscount: 30 } },
  });
  await add([3030301, 1]);
  const met = await render();
  // One more pack of noodles at 45 makes 208. That earns the 30 off, and the next step, at 399, is
  // 191 away.
  expect(shopOf(met)).toMatchObject({
    satisfied: true,
    display: { details: { discount: 30, needFee: 191 } },
  });
  expect(met.total).toMatchObject({ excludeSkuTotalAmt: 208, shopDiscountAmt: 30, totalAmt: 178 });

  // Two pillows have 10 % off, a single one doesn't.
  const pillows = 3000601;
  await add([pillows, 2]);
  // Two pillows at 79 make 158, and 10 % of that is 15.8. With the 178 from before, the total is
  // 178 + 158 − 15.8 = 320.2.
  expect((await render()).total).toMatchObject({ platformDiscountAmt: 15.8, totalAmt: 320.2 });
  const line = linesOf(await render()).find(({ sku }) => sku?.id === pillows);
  const cart: Cart = await ask('/api/trade/cart/update-quantity', {
    cartLines: [{ id: line?.id, skuQty: 1 }],
  });
  // One pillow at its full 79 on top of 178 gives 257.
  expect(cart.total).toMatchObject({ platformDiscountAmt: 0, totalAmt: 257 });
});

test('gifts stay in the cart while it qualifies for them', async () => {
  const gift = { selectShopCampaign: 7102, shopSkuId: SHOWCASE.gift * 100 + 1, skuQty: 1 };
  await add([3040101, 1]);
  const [bangle] = linesOf(await render());
  await ask('/api/trade/cart/campaign/batch-add', {
    campaignCartLineList: [gift],
    cartLineIds: [bangle?.id],
  });
  expect(linesOf(await render())).toMatchObject([
    {},
    { sourceType: 'PREFERENTIAL_GIFT', price: { actualAmt: 0 }, isSelected: true },
  ]);
  // A bangle only earns one gift.
  const other = { ...gift, shopSkuId: 3090501 };
  await ask('/api/trade/cart/campaign/batch-add', {
    campaignCartLineList: [gift, other],
    cartLineIds: [bangle?.id],
  });
  // Both gifts are accepted into the cart, but the one beyond what the bangle earns is shown as
  // invalid.
  expect(linesOf(await render()).filter(({ invalidType }) => invalidType !== 'NONE')).toMatchObject([
    { invalidType: 'CAMPAIGN_NOT_SATISFIED', sku: { id: other.shopSkuId } },
  ]);
  // A new choice replaces the campaign's earlier gifts, so this leaves just the first one.
  await ask('/api/trade/cart/campaign/batch-add', {
    campaignCartLineList: [gift],
    cartLineIds: [bangle?.id],
  });
  // Without the bangle, the gift isn't deleted but becomes invalid.
  const cart: Cart = await ask('/api/trade/cart/batch-delete', { cartLineIds: [bangle?.id] });
  expect(linesOf(cart)).toMatchObject([{ invalidType: 'CAMPAIGN_NOT_SATISFIED' }]);

  // A bangle and a vase earn two gifts.
  await add([3040101, 1], [3050601, 1]);
  // The latest item is first, so the vase comes before the bangle.
  const [vase, second] = linesOf(await render());
  await ask('/api/trade/cart/campaign/batch-add', {
    campaignCartLineList: [gift, other],
    cartLineIds: [second?.id, vase?.id],
  });
  const left: Cart = await ask('/api/trade/cart/update-selected-status', {
    cartLines: [{ id: vase?.id, isSelected: false }],
  });
  // Without the vase, what stays selected is the bangle and the one gift that it earns.
  expect(linesOf(left).filter(({ isSelected }) => isSelected)).toHaveLength(2);
});

test('a visitor’s cart is empty, and items depend on the delivery region', async () => {
  await add([3030701, 1]);
  // The item could be added because adding doesn't look at the region; only rendering for a place
  // does.
  expect(linesOf(await render(540000))).toMatchObject([{ invalidType: 'OUT_OF_RANGE' }]);
  world.sessions.clear();
  expect((await render()).group?.totalLineCnt).toBe(0);
});

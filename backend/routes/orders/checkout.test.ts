/*
 * Runs the checkout end to end through requests to a simulated backend: cart, preview, order,
 * payment, and what follows. Most expectations compare the answers with the state in world and in
 * lin, the buyer who is logged in before each test. A test usually renders a preview, creates the
 * order from the preview's id and then pays or moves the clock. Refusals arrive in two forms: as a
 * code such as 'order.twice' in place of the answer, or as buyCanBuyTO with canBuy set to false.
 */
import { advanceMinutes, ask, logIn, reportPayment, startBackend } from '@test/backend';
import type { Cart, CartLine } from '@/services/types/trade/cart';
import type { OrderLineRequest, PreOrderRender, RenderRequest } from '@/services/types/trade/checkout';
import type { TradeOrder } from '@/services/types/trade/orders';
import { CAMPAIGNS } from '../../seed/mall/campaigns';
import { receive } from '../../seed/mall/coupons';
import { promotionIdOf } from '../../seed/mall/promotions';
import { SHOWCASE } from '../../seed/mall/showcase';
import { leftOf } from '../../seed/mall/stock';
import { findVariant } from '../../seed/mall/variants';
import { createSlots } from '../../seed/orders/slots';
import type { Account, World } from '../../world';

let world: World;
let lin: Account;
// Each test gets a new world, since the tests change prices, coupons and addresses in place. The
// login comes last because it needs the running backend.
beforeEach(async () => {
  world = startBackend();
  lin = world.accounts[0] as Account;
  await logIn();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Dropping the last two digits of a variant id gives its item id: 3010201 belongs to item 30102.
 * The item's promotion is requested by default, and more can override any field.
 */
const line = (skuId: number, tradeQty = 1, more: Partial<OrderLineRequest> = {}): OrderLineRequest => ({
  shopSkuId: skuId,
  tradeQty,
  campaignId: promotionIdOf(Math.floor(skuId / 100)),
  ...more,
});
const render = (lines: OrderLineRequest[], choices: Partial<RenderRequest> = {}): Promise<PreOrderRender> =>
  ask('/api/trade/order/render', { renderTradeOrderLineReqVO: lines, ...choices });
/**
 * Narrows the optional contract for the type checker and stops a test with a clear message if the
 * preview has none.
 */
const contractOf = ({ renderTradeContractRspVO }: PreOrderRender) => {
  if (!renderTradeContractRspVO) throw new Error('There is no contract');
  return renderTradeContractRspVO;
};
/**
 * Only the preview's id refers to what was rendered. Lines, trade type, delivery time and group
 * come from the saved request, but coupons, points and gift cards are read from this payload, so a
 * test that chose them has to send them again.
 */
const create = (render: PreOrderRender, choices: object = {}) =>
  ask('/api/trade/order/create', { id: contractOf(render).id, ...choices });
const detail = (tradeOrderId: number): Promise<TradeOrder> =>
  ask('/api/trade/order/detail', { tradeOrderId });

/**
 * Opens the cashier with the key of the bill, then starts a payment for the payment order that it
 * names. The result holds the paymentRecordId, but nothing is paid until that record is reported.
 */
async function startPayment(
  { id, payUniqueKey }: { id: number; payUniqueKey: number },
  payChannel = 'ALIPAY_APP',
) {
  const { paymentOrderId } = await ask('/api/trade/pay/cashier', { tradeId: payUniqueKey });
  return ask('/api/trade/order/pay/first-pay', { payChannel, paymentOrderId, contractId: id });
}
/**
 * Plays both sides of a successful payment: the app starts it, then the payment channel reports
 * the record under its number with an M in front.
 */
async function pay(contract: { id: number; payUniqueKey: number }) {
  const { paymentRecordId } = await startPayment(contract);
  return reportPayment(`M${paymentRecordId}`);
}

/**
 * Walks the cart's tree down to its lines. A node with a cartLine is a leaf, and a group without
 * children yields nothing.
 */
const collect = (group: object): CartLine[] => {
  const { cartLine, children = [] } = group as { cartLine?: CartLine; children?: object[] };
  return cartLine ? [cartLine] : children.flatMap(collect);
};

/** Converts the selected cart lines to order lines, as the app does. */
function handOver(cart: Cart): OrderLineRequest[] {
  // Only these two source types get a business type. For other lines the lookup gives undefined,
  // which leaves the field empty.
  const TYPES: Record<string, string> = { PREFERENTIAL_GIFT: 'GIFT', PREFERENTIAL_EXCHANGE: 'EXCHANGE' };
  return (cart.group?.children ?? [])
    .flatMap(collect)
    .filter(({ isSelected }) => isSelected)
    .map(({ id, sku, skuQty = 0, itemPromotion, matchShopCampaign, matchPlatformCampaign, sourceType }) => ({
      shopSkuId: sku?.id ?? 0,
      tradeQty: skuQty,
      cartLineId: id,
      campaignId: itemPromotion?.campaignId,
      businessType: TYPES[sourceType ?? ''],
      chosenShopBenefit: matchShopCampaign && { linkId: matchShopCampaign.id },
      chosenPlatformBenefit: matchPlatformCampaign && { linkId: matchPlatformCampaign.id },
    }));
}

/**
 * Refuses coupons for the platform and for three shops. Otherwise the order could become cheaper
 * than the cart total that it is compared with.
 */
const NO_COUPONS = {
  noUsePlatformCoupon: true,
  chosenShopCouponList: [5001, 5002, 5004].map(id => ({ shop: { id }, noUseShopCoupon: true })),
};

test.each([
  ['B2C', 6],
  ['O2O', 2],
])('an order has the price of the cart %s plus delivery, and empties it', async (type, count) => {
  // The count guards the comparison below: if handOver lost a line, the prices alone wouldn't say
  // why they differ.
  const cart: Cart = await ask('/api/trade/cart/render', { type });
  const lines = handOver(cart);
  expect(lines).toHaveLength(count);
  const shown = await render(lines, { ...NO_COUPONS, tradeType: `NORMAL_SALE_${type}` });
  const { needPayAmt = 0, shippingAmtExcludeShopDiscount = 0, skuAmt } = contractOf(shown);
  const { totalAmt = 0, totalTariff = 0, excludeSkuTotalAmt } = cart.total ?? {};
  expect(skuAmt).toBeCloseTo(excludeSkuTotalAmt ?? 0, 5);
  expect(needPayAmt).toBeCloseTo(totalAmt + totalTariff + shippingAmtExcludeShopDiscount, 5);

  // The cart is counted before the order is created, because creating it removes the ordered
  // lines. Ids from 1e6 on mark lines that were never stored, so they are left out of the expected
  // difference.
  const before = lin.cart.length;
  const { tradeOrderIdList, isFreeTrade } = await create(shown, NO_COUPONS);
  expect(isFreeTrade).toBe(false);
  // Automatic gifts aren't stored in the cart.
  expect(before - lin.cart.length).toBe(lines.filter(({ cartLineId }) => Number(cartLineId) < 1e6).length);
  // The contract is split into several orders. Their amounts must add up to the contract's, so no
  // cent may be lost or added by dividing discounts.
  const orders = await Promise.all(tradeOrderIdList.map(detail));
  const due = orders.reduce((sum, order) => sum + (order.needPayAmt ?? 0), 0);
  expect(due).toBeCloseTo(needPayAmt, 5);
});

/** Stock, coupons, points and gift card, which an order uses. */
const means = (skuId: number) => {
  const variant = findVariant(world.items, skuId);
  return {
    left: variant && leftOf(world.sold, variant),
    coupons: lin.mallCoupons.slice(0, 3).map(({ status }) => status),
    points: lin.member.pointAccount?.availableAmt,
    card: world.giftCards[0]?.left,
  };
};

// Both ways of ending an unpaid order must have the same effect, so they share one test. The
// second makes no request and only lets 30 minutes pass.
test.each<[what: string, end: (contract: { id: number }) => unknown]>([
  ['the buyer cancels it', ({ id }) => ask(`/api/trade/order/cancel?tradeContractId=${id}`)],
  ['its time is up', () => advanceMinutes(30)],
])('an order reserves goods, coupon, points and gift card until %s', async (_, end) => {
  const skuId = 3000504;
  const before = means(skuId);
  const chosen: Partial<RenderRequest> = {
    usedPointNum: 2000,
    benefitParams: [{ benefitType: 'SHOPPING_CARD', activityId: 58_001, benefitId: 57_001 }],
  };
  // The expected amount is 798 - 50 - 40 - 20 - 100 = 588. The 2000 points are therefore worth 20,
  // and the card gives 100.
  const shown = await render([line(skuId, 2)], { ...chosen, enablePointDeduction: true });
  // Minus the campaign, the shop's coupon, the points and the gift card.
  expect(contractOf(shown)).toMatchObject({ needPayAmt: 798 - 50 - 40 - 20 - 100, usedPointNum: 2000 });
  // The missing password is refused before the preview is used up, so the same preview still works
  // on the next line. That success removes it, which is why the third attempt answers
  // 'order.twice'.
  expect(await create(shown, chosen)).toBe('order.password');
  const contract = await create(shown, { ...chosen, pointPassword: lin.pointPassword });
  expect(await create(shown, { ...chosen, pointPassword: lin.pointPassword })).toBe('order.twice');
  // The means are held as soon as the order exists, before any payment: two pieces are gone, one
  // coupon is frozen, and the gift card is empty after giving its 100.
  expect(means(skuId)).toEqual({
    left: Number(before.left) - 2,
    coupons: ['NOTUSE', 'NOTUSE', 'FREEZE'],
    points: Number(before.points) - 2000,
    card: 0,
  });
  // The payment is started while the order is still open, so that its report can arrive after the
  // order has closed.
  const { paymentRecordId } = await startPayment(contract);

  await end(contract);
  const paid = 588;
  expect(await detail(contract.tradeOrderIdList[0])).toMatchObject({
    displayStatus: 'CLOSED',
    needPayAmt: paid,
    tradeOrderLineList: [{ priceInfo: { needPaySkuAmt: paid } }],
  });
  // Everything must be back exactly as it was, including the coupon's status. The late report and
  // a new payment are then refused, so the released goods can't be paid for after all.
  expect(means(skuId)).toEqual(before);
  expect(await reportPayment(`M${paymentRecordId}`)).toBe('pay.closed');
  expect(await startPayment(contract)).toBe('pay.closed');
});

/**
 * Gives the variant numbered 01 of a showcase item, the reverse of the division in line.
 */
const sku = (name: keyof typeof SHOWCASE) => SHOWCASE[name] * 100 + 1;

// Each row names the obstacle, the lines, the operation expected in the answer and the extra
// choices. Only the last row expects '1', because there the address is the obstacle.
test.each<[what: string, lines: OrderLineRequest[], operation: string, choices: object]>([
  ['more than the stock', [line(3010301, 7)], '0', {}],
  ['more than the maximum per buyer', [line(sku('atMost'), 3)], '0', {}],
  ['less than the minimum', [line(sku('atLeast'), 2)], '0', {}],
  ['an item that isn’t on sale', [line(sku('offShelf'))], '0', {}],
  ['an expired service', [line(sku('serviceExpired'))], '0', {}],
  ['a flash sale before it starts', [line(sku('seckillSoon'))], '0', {}],
  ['an item that is sold out in its flash sale', [line(sku('seckillSoldOut'))], '0', {}],
  ['more points than the buyer has', [line(sku('points'), 4)], '0', {}],
  ['a full group', [line(3020201)], '0', { isGroupPurchasing: true, groupPurchasingId: 60_003 }],
  [
    'a group that the buyer is already in',
    [line(3020201)],
    '0',
    { isGroupPurchasing: true, groupPurchasingId: 60_011 },
  ],
  [
    'flowers for another city',
    [line(sku('sameDay'))],
    '1',
    { tradeType: 'NORMAL_SALE_O2O', selectedAddress: { id: 40_009 } },
  ],
])('a user can’t buy %s', async (_, lines, operation, choices) => {
  // The second address lies far from the others. It is added for all rows, but only the flowers
  // select it.
  lin.addresses.push({ id: 40_009, type: 'o2o', addressLatitude: 39.9, addressLongitude: 116.4 });
  // An impossible purchase is still rendered with a contract, whose id create needs. Creating must
  // repeat the check instead of relying on the app to respect the first answer.
  const shown = await render(lines, { ...choices });
  expect(shown.buyCanBuyTO).toMatchObject({ canBuy: false, operation });
  expect((await create(shown, choices)).buyCanBuyTO).toMatchObject({ canBuy: false });
  // New orders would get ids from 80_000 on, so this shows that none was stored.
  expect(lin.mallOrders.every(({ id }) => id < 80_000)).toBe(true);
});

// Only the first row really changes the price. The other two set it to 329 again and differ in the
// choices sent with create, which then no longer match those of the preview.
test.each<[what: string, price: number, choices: object]>([
  ['another price', 339, {}],
  ['other coupons', 329, { chosenShopCouponList: [{ shop: { id: 5001 }, noUseShopCoupon: true }] }],
  ['another gift card', 329, { benefitParams: [{ benefitType: 'SHOPPING_CARD', benefitId: 57_002 }] }],
])('an order with %s than shown fails', async (_, price, choices) => {
  const shown = await render([line(3010201)]);
  Object.assign(world.items.find(({ id }) => id === 30102) ?? {}, { price });
  expect((await create(shown, choices)).buyCanBuyTO).toMatchObject({ canBuy: false });
});

test('a gift card never pays more than shown', async () => {
  const benefitParams = [{ benefitType: 'SHOPPING_CARD', benefitId: 57_001 } as const];
  const shown = await render([line(3010601)], { benefitParams });
  // The card covers the whole price, so the cash due starts at 0. After the price is raised, the
  // order must be refused and not quietly draw more from the card than the buyer agreed to.
  expect(contractOf(shown).needPayAmt).toBe(0);
  Object.assign(world.items.find(({ id }) => id === 30106) ?? {}, { price: 91 });
  expect((await create(shown, { benefitParams })).buyCanBuyTO).toMatchObject({ canBuy: false });
});

test('ignores repeated gift cards, surplus coupons and negative points', async () => {
  // The buyer has just these two coupons, so no other discount can blur the result. The card
  // counts once for 100, one coupon gives 15, and the negative points add nothing: 329 - 100 - 15
  // = 214.
  lin.mallCoupons = [receive(1, 'thanks'), receive(2, 'thanks')];
  const card = { benefitType: 'SHOPPING_CARD', benefitId: 57_001 } as const;
  const choices = {
    usedPointNum: -5000,
    enablePointDeduction: true,
    benefitParams: [card, card],
    chosenPlatformCoupon: [{ couponId: 1 }, { couponId: 2 }],
  };
  const shown = await render([line(3010201)], choices);
  expect(contractOf(shown).needPayAmt).toBe(329 - 100 - 15);
});

// The campaign changes at three pieces and changes back at five, so it can't be derived from the
// number of pieces alone. The matched list must hold exactly one campaign, since toMatchObject
// also compares the length of arrays.
test.each([
  [1, 'yearEnd'],
  [3, 'electronics'],
  [5, 'yearEnd'],
] as const)(
  '%i power banks take part in the first campaign whose threshold they reach',
  async (pieces, name) => {
    const { renderTradeOrderTOList: [order] = [] } = contractOf(await render([line(3000901, pieces)]));
    const [bought] = order?.renderTradeOrderLineRspVOList ?? [];
    expect(bought?.matchedPlatformBenefitList).toMatchObject([{ id: CAMPAIGNS[name].id }]);
  },
);

// With the chosen address gone, the backend's lookup falls back to another one of the same type.
// Creating must notice that the ids differ and answer with operation '1'. A preview without a
// selection accepts the fallback, as the last line shows.
test('an order is never sent to an address that wasn’t selected', async () => {
  const [address] = lin.addresses;
  const selectedAddress = { id: address?.id };
  const shown = await render([line(3010201)], { selectedAddress });
  lin.addresses = lin.addresses.filter(each => each !== address);
  expect((await create(shown, { selectedAddress })).buyCanBuyTO).toMatchObject({ operation: '1' });
  expect((await create(await render([line(3010201)]))).buyCanBuyTO).toEqual({ canBuy: true });
});

test.each([true, false])(
  'flowers are never delivered at another time than shown (chosen: %s)',
  async isChosen => {
    // The first bookable slot is taken for the chosen case. In the other case the backend shows
    // its own earliest slot, and that promise has to hold as well.
    const chosen = createSlots().find(({ enable }) => enable)?.hashKey;
    const choices = {
      tradeType: 'NORMAL_SALE_O2O',
      shopExpectedDeliveryTime: { 5003: isChosen ? chosen : undefined },
    } as const;
    const shown = await render([line(3040401)], choices);
    // A day later the chosen slot no longer exists, and the earliest one is a different slot. Both
    // lead to the same refusal.
    advanceMinutes(24 * 60);
    expect((await create(shown)).buyCanBuyTO).toMatchObject({
      canBuy: false,
      reason: expect.stringMatching(/^所选时间已过/),
    });
  },
);

// Deliveries get the earliest slot by default, but a pick-up doesn't. Without a choice it can be
// rendered but not created.
test('a pick-up needs a time', async () => {
  const choices = { tradeType: 'NORMAL_SALE_O2O', fulfillmentType: 'SITE_PICK_UP' } as const;
  expect(await create(await render([line(3040401)], choices))).toBe('order.time');
  const shopExpectedDeliveryTime = { 5003: createSlots().at(-1)?.hashKey };
  const shown = await render([line(3040401)], { ...choices, shopExpectedDeliveryTime });
  expect((await create(shown)).buyCanBuyTO).toEqual({ canBuy: true });
});

test('goods from abroad are for certified buyers', async () => {
  await logIn('13900001002');
  // The second buyer gets the first one's addresses, so that a missing address can't be the reason
  // for the refusal.
  const chen = world.accounts[1] as Account;
  chen.addresses = lin.addresses;
  const shown = await render([line(3070601)]);
  expect(contractOf(shown).certificateId).toBeUndefined();
  expect(await create(shown)).toBe('order.certificate');
  // The refusal has left the preview in place, so the same one succeeds as soon as the buyer is
  // verified. The status is read again on creation and not taken from the preview.
  chen.member.verifyStatus = 'SUCCESS';
  expect((await create(shown)).buyCanBuyTO).toEqual({ canBuy: true });
});

// Follows two attempts to pay one bill. The first is closed by the buyer and the second succeeds,
// after which the cashier no longer opens.
test('an order can only be paid once, and a closed payment can’t be paid', async () => {
  const contract = await create(await render([line(3010201)]));
  const query = `?contractId=${contract.id}&payUniqueKey=${contract.payUniqueKey}`;
  const state = async () =>
    (await ask(`/api/trade/order/pay-result/query${query}`)).paymentRecord.recordStatus;
  const first = await startPayment(contract);
  expect(await state()).toBe('PAY_PENDING');
  // Asking for a second payment while one is pending must return the same record, so that two
  // payments never run side by side.
  expect(await ask('/api/trade/order/pay/secondary-pay', { payUniqueKey: contract.payUniqueKey })).toEqual({
    paymentRecordStatus: 'PAY_PENDING',
    paymentRecordId: first.paymentRecordId,
  });
  // The array is filled from left to right, so the state is read before the late report arrives.
  await ask('/api/trade/order/pay/close-record', { ...first, tradeContractId: contract.id });
  expect([await state(), await reportPayment(`M${first.paymentRecordId}`)]).toEqual([
    'PAY_CLOSED',
    'pay.closed',
  ]);

  const second = await startPayment(contract, 'WECHATPAY_APP');
  await reportPayment(`M${second.paymentRecordId}`);
  expect(await state()).toBe('PAY_SUCCESS');
  expect(await ask('/api/trade/pay/cashier', { tradeId: contract.payUniqueKey })).toBe('pay.paid');
  // The closed attempt stays in the list beside the successful one. Both were for 329 - 40 = 289,
  // the price minus the coupon, and the coupon is used up once in spite of the two attempts.
  expect(world.payments.map(({ payStatus, cash }) => [payStatus, cash])).toEqual([
    ['3', 329 - 40],
    ['1', 329 - 40],
  ]);
  expect(lin.mallCoupons.filter(({ status }) => status === 'USE')).toHaveLength(1);
});

// With nothing left to pay in cash, the order must skip the payment and be ready for delivery
// right after creation. The points drop from 12,860 to 8,960.
test('points alone pay for an order at once', async () => {
  const shown = await render([line(sku('points'))]);
  expect(contractOf(shown)).toMatchObject({ needPayAmt: 0, actualNeedPayPoints: 3900 });
  const { isFreeTrade, tradeOrderIdList } = await create(shown, { pointPassword: lin.pointPassword });
  expect(isFreeTrade).toBe(true);
  expect(lin.member.pointAccount?.availableAmt).toBe(12_860 - 3900);
  expect(await detail(tradeOrderIdList[0])).toMatchObject({
    displayStatus: 'UN_DELIVERY',
    payStatus: 'PAID',
  });
});

// The expiry in the order is compared with the item's own page, so the test doesn't depend on a
// fixed date.
test('vouchers expire on the day that their item names', async () => {
  const contract = await create(await render([line(3_081_101)]));
  await pay(contract);
  const { expirationTime } = await detail(contract.tradeOrderIdList[0]);
  const { itemRenderTO } = await ask('/api/item/shopItem/static', { shopItemId: 30811 });
  expect(expirationTime).toBe(itemRenderTO.serviceValidityExpireAt);
});

// The deposit is 100 for both buyers, and the price of 599 or 569 only shows in the balance. After
// the coupon of 40, that is 459 for anybody and 429 for a paying member.
test.each([
  ['anybody', false, 599],
  ['a paying member', true, 569],
])('%s pays a pre-sale in two stages, with discounts on the balance', async (_, isPaid, price) => {
  lin.member.isPaid = isPaid;
  const shown = await render([line(sku('presaleWithDeposit'))]);
  expect(contractOf(shown).needPayAmt).toBe(100);
  const deposit = await create(shown);
  await pay(deposit);
  const [id] = deposit.tradeOrderIdList;
  expect(await detail(id)).toMatchObject({ displayStatus: 'PENDING_BALANCE', tradeId: deposit.payUniqueKey });
  // The balance can be viewed before its period starts, but not paid.
  const early = await ask('/api/trade/order/render/presale', { id: deposit.id });
  expect(early.buyCanBuyTO.canBuy).toBe(false);

  // Thirteen days of 1440 minutes each bring the clock into the period of the balance.
  advanceMinutes(13 * 1440);
  const due = await ask('/api/trade/order/render/presale', { id: deposit.id });
  expect(due).toMatchObject({
    buyCanBuyTO: { canBuy: true },
    renderTradeContractRspVO: { needPayAmt: price - 100 - 40 },
  });
  // Emptying the list takes the coupon away after the balance was shown with it, so the balance
  // would be higher now and must be refused. The refusal leaves the balance unconfirmed, and with
  // the coupons back the same request goes through.
  const coupons = lin.mallCoupons.splice(0);
  const dearer = await ask('/api/trade/order/update/presale', { id: deposit.id });
  expect(dearer.buyCanBuyTO.canBuy).toBe(false);
  lin.mallCoupons.push(...coupons);
  const balance = await ask('/api/trade/order/update/presale', { id: deposit.id });
  // The balance is a bill of its own with its own key, and the order points to the bill that is
  // due now.
  expect(balance.payUniqueKey).not.toBe(deposit.payUniqueKey);
  expect(await detail(id)).toMatchObject({
    tradeId: balance.payUniqueKey,
    preSaleInfo: { balanceSaleAmount: price - 140 },
  });
  // A confirmed balance can't be confirmed again, even though it isn't paid yet.
  const again = await ask('/api/trade/order/render/presale', { id: deposit.id });
  expect(again.buyCanBuyTO).toMatchObject({ canBuy: false, operation: '90' });
  await pay(balance);
  // Both stages add up: 100 + 459 = 559 for the price of 599, or 529 for a member.
  expect(await detail(id)).toMatchObject({ displayStatus: 'UN_DELIVERY', paidAmt: price - 40 });
});

// The campaign takes 19.8 off 396, which leaves 376.2. The two coupons may give no more than this
// together, so the amount due stops at 0 and doesn't become negative.
test('codes for two passengers never exceed the price', async () => {
  lin.mallCoupons.push(receive(1, 'mysteryCode'), receive(2, 'mysteryCode'));
  const shown = await render([line(3080101, 2)], {
    chosenPlatformCoupon: [{ couponId: 1 }, { couponId: 2 }],
  });
  expect(contractOf(shown)).toMatchObject({
    skuAmt: 396,
    platformDiscountAmt: 19.8,
    platformCouponDiscountAmt: 376.2,
    needPayAmt: 0,
  });
});

// One piece with two passengers must fail. The mismatch is found on creation, after the price
// check.
test('a box can only be bought for its own number of passengers', async () => {
  const [one, other] = lin.passengers.map(({ id }) => ({ id }));
  const shown = await render([line(3080101)], { selectedPassengers: [one, other] as { id: number }[] });
  expect((await create(shown)).buyCanBuyTO).toMatchObject({ canBuy: false });
});

test('a parent with three children learns how many one adult can take', async () => {
  // A copy of the child under another id makes the third child. Four pieces match the four
  // travellers, so the number of pieces isn't what fails, and the message must name the limit of
  // two per adult.
  const [parent, , child, infant] = lin.passengers;
  lin.passengers.push({ ...child, id: 1 });
  const selectedPassengers = [parent, child, infant, { id: 1 }].map(each => ({ id: each?.id ?? 0 }));
  const shown = await render([line(3080101, 4)], { selectedPassengers });
  expect((await create(shown)).buyCanBuyTO?.reason).toMatch(/每位成人限带两名/);
});

// Covers three groups: one that other users fill, one that fills up before the buyer has paid, and
// one that nobody joins in time.
test('other users fill a group, and a failed group is refunded', async () => {
  const open = { isGroupPurchasing: true, groupPurchasingId: null };
  const shown = await render([line(3020201)], open);
  expect(contractOf(shown).renderTradeOrderTOList?.[0]?.orderTotalAmt).toBe(169);
  const contract = await create(shown);
  const [id] = contract.tradeOrderIdList;
  // Opening a group adds it at the end of world.groups. Joining one's own group is refused even
  // before the payment.
  const again = { isGroupPurchasing: true, groupPurchasingId: world.groups.at(-1)?.id };
  expect((await render([line(3020201)], again)).buyCanBuyTO).toMatchObject({ operation: '90' });
  await pay(contract);
  const grouping = await detail(id);
  expect(grouping).toMatchObject({ displayStatus: 'GROUPING', groupPurchasingStatus: 'PROCESS' });
  advanceMinutes(3);
  await detail(id);
  advanceMinutes(3);
  expect(await detail(id)).toMatchObject({ displayStatus: 'UN_DELIVERY', groupPurchasingStatus: 'SUCCESS' });

  const late = await create(await render([line(3020201)], { ...open, groupPurchasingId: 60_002 }));
  // The group is marked as full while this order is unpaid, so the buyer has come too late.
  Object.assign(world.groups.find(group => group.id === 60_002) ?? {}, { fullAt: Date.now() });
  expect(await detail(late.tradeOrderIdList[0])).toMatchObject({ groupPurchasingStatus: 'EXPIRED' });

  const friends = await create(await render([line(sku('groupOfFriends'))], open));
  await pay(friends);
  // The stock is read after the order, when the piece is already taken. The failed group must
  // therefore bring it back to one more than this, along with a refund of all that was paid.
  const before = means(sku('groupOfFriends'));
  advanceMinutes(25 * 60);
  const failed = await detail(friends.tradeOrderIdList[0]);
  expect(failed).toMatchObject({ displayStatus: 'GROUP_EXPIRED', stockOutRefundAmt: failed.paidAmt });
  expect(means(sku('groupOfFriends')).left).toBe(Number(before.left) + 1);
});

// Two items travel in two parcels. The first three states come from the clock, three minutes
// apart, and the last two from confirming one parcel after the other.
test('an order is complete when all its parcels are confirmed', async () => {
  const contract = await create(await render([line(3000504), line(3000601)]));
  await pay(contract);
  const [tradeOrderId] = contract.tradeOrderIdList;
  const states = [(await detail(tradeOrderId)).displayStatus];
  for (const minutes of [3, 3]) {
    advanceMinutes(minutes);
    states.push((await detail(tradeOrderId)).displayStatus);
  }
  const toSign = () => ask('/api/trade/fulfillment/packages/sign/search', { tradeOrderId });
  const parcels = await toSign();
  expect(parcels).toHaveLength(2);
  for (const { id: packageId } of parcels) {
    expect(await ask('/api/trade/fulfillment/packages/to-sign', { packageId })).toBe(true);
    states.push((await detail(tradeOrderId)).displayStatus);
  }
  expect(states).toEqual(['UN_DELIVERY', 'PARTIAL_DELIVERY', 'UN_RECEIVED', 'PARTIAL_RECEIVED', 'COMPLETE']);
  // Confirmed parcels leave the list, and an order that was sent can't be rejected any more.
  expect(await toSign()).toEqual([]);
  expect(await ask(`/api/trade/order/reject?tradeOrderId=${tradeOrderId}`)).toBe('order.sent');
});

// Follows a card from its purchase to its use. Points can't pay for it, and its code appears in
// the order once it is paid.
test('a bought gift card can be added once by its code', async () => {
  const shown = await render([line(sku('giftCard'))]);
  expect(contractOf(shown)).toMatchObject({ needPayAmt: 500, canUsePoints: [] });
  const contract = await create(shown);
  await pay(contract);
  const { tradeOrderLineList, displayStatus } = await detail(contract.tradeOrderIdList[0]);
  expect(displayStatus).toBe('PENDING_USE');
  const resourceCode = tradeOrderLineList?.[0]?.tradeOrderLineCoupon?.[0]?.couponCode;
  const bind = () => ask('/api/promotion/user/card/exchange', { resourceCode });
  // The app repeats the request if the response was lost.
  expect([await bind(), await bind()]).toEqual([true, true]);
  // The newest card in the world is the one just added. It pays the full price of another item, so
  // nothing remains due.
  const { benefitInfo, renderTradeContractRspVO } = await render([line(3010201)], {
    benefitParams: [{ benefitType: 'SHOPPING_CARD', benefitId: world.giftCards.at(-1)?.id }],
  });
  expect([benefitInfo?.totalUsedCount, renderTradeContractRspVO?.needPayAmt]).toEqual([1, 0]);
  // Repeating the request is harmless only for the owner. For another user, the same code is
  // refused.
  await logIn(world.accounts[1]?.user.mobile);
  expect(await bind()).toBe('card.bound');
});

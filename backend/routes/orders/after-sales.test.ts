import { advanceMinutes, ask, logIn, startBackend } from '@test/backend';
import type { ReverseOrder } from '@/services/types/trade/after-sales';
import { MINUTE } from '@/utils/constants/durations';
import { CAMPAIGNS, type Campaign } from '../../seed/mall/campaigns';
import { leftOf } from '../../seed/mall/stock';
import { findVariant } from '../../seed/mall/variants';
import { createContract } from '../../seed/orders/contracts';
import { isUsable } from '../../seed/orders/gift-cards';
import { type OrderWish, pricePurchase } from '../../seed/orders/purchase';
import type { MallOrder } from '../../seed/orders/records';
import { type Account, nextId, type World } from '../../world';
import { placeContract, settle } from './own-orders';

let world: World;
let lin: Account;
beforeEach(async () => {
  world = startBackend();
  lin = world.accounts[0] as Account;
  await logIn();
});
afterEach(() => jest.restoreAllMocks());

const left = (skuId: number) => {
  const variant = findVariant(world.items, skuId);
  return variant && leftOf(world.sold, variant);
};
/** Lin's points, gift card and coupons. */
const means = () => ({
  points: lin.member.pointAccount?.availableAmt,
  card: world.giftCards[0]?.left,
  coupons: lin.mallCoupons.map(({ status }) => status),
});
const moneyFor = ({ id }: MallOrder) =>
  world.refunds.filter(({ orderId }) => orderId === id).reduce((sum, { cents }) => sum + cents, 0);

/** Buys items with a coupon, points, a gift card and money. */
function buy(lines: [skuId: number, quantity: number, givenBy?: Campaign][], points = 2001): MallOrder {
  const wishes = lines.flatMap(([skuId, quantity, givenBy], key): OrderWish[] => {
    const variant = findVariant(world.items, skuId);
    return variant ? [{ key, variant, quantity, givenBy }] : [];
  });
  const purse = { buyer: {}, points: 9000, coupons: lin.mallCoupons, cards: world.giftCards };
  const purchase = pricePurchase(wishes, purse, { points, cards: [57_001] });
  const buying = { id: nextId(world), buyerId: 1001, isPickedUp: false, address: lin.addresses[0] };
  const contract = createContract(purchase, buying, () => nextId(world));
  placeContract(world, lin, contract, []);
  for (const bill of contract.bills) settle(world, lin, contract, bill, 'ALIPAY_APP');
  return contract.orders[0] as MallOrder;
}

const wish = (order: MallOrder, type: string, [lineId, reverseQty]: [number?, number?], more = {}) => ({
  reverseTradeOrder: {
    reverseTradeOrderType: type,
    tradeOrderId: order.id,
    reverseTradeOrderLineList: [{ tradeOrderLineId: lineId ?? order.lines[0]?.id, reverseQty, ...more }],
  },
});
const apply = (...asked: Parameters<typeof wish>) => ask('/api/trade/reverse/buyer/apply', wish(...asked));
const newest = async (): Promise<ReverseOrder> =>
  (await ask('/api/trade/reverse/buy/page', { pageNo: 1 })).reverseTradeOrderPaging.data[0];

async function sendBack() {
  const { id } = await newest();
  const serviceProvider = { id: 4, code: 'ZTO', name: '' };
  const packageInfo = { reverseOrderId: id, serviceCode: 'A1', serviceProvider };
  return ask('/api/trade/reverse/buyer/return', { id, packageInfo, returnMode: 'SELF_DELIVERY' });
}

test.each<[what: string, pieces: number[]]>([
  ['at once', [3]],
  ['piece by piece', [1, 1, 1]],
  ['after it was taken back once', [0, 2, 1]],
])('three pieces returned %s refund their price once', async (_, pieces) => {
  const skuId = 3000504;
  const before = { ...means(), left: left(skuId) };
  const order = buy([[skuId, 3]]);
  expect(means()).toMatchObject({ points: Number(before.points) - 2001, card: 0 });
  advanceMinutes(40);
  const twice = wish(order, 'SALE_RETURN', [undefined, 1]);
  twice.reverseTradeOrder.reverseTradeOrderLineList.push(
    ...twice.reverseTradeOrder.reverseTradeOrderLineList,
  );
  expect(await ask('/api/trade/reverse/buyer/apply', twice)).toBe('reverse.type');
  for (const quantity of pieces) {
    expect(await apply(order, 'SALE_RETURN', [undefined, quantity || 3])).toEqual({ operationFlag: true });
    expect(await apply(order, 'SALE_RETURN', [undefined, 3])).toMatch(/reverse.(type|quantity)/);
    if (!quantity) {
      await ask('/api/trade/reverse/buyer/revoke', { id: (await newest()).id });
      continue;
    }
    advanceMinutes(3);
    expect(await sendBack()).toBe(true);
    expect(await sendBack()).toBe('reverse.state');
    advanceMinutes(10);
    expect((await newest()).reverseTradeOrderStatus).toBe('REFUND_DONE');
  }
  advanceMinutes(1440);
  await newest();
  expect({ ...means(), left: left(skuId) }).toEqual(before);
  expect(moneyFor(order)).toBe(order.amounts.due);
  expect(await apply(order, 'SALE_REFUND', [])).toBe('reverse.type');
});

test.each<[what: string, returns: number[][], kept: number[]]>([
  ['before what has earned it', [[1], [0]], [0, 0]],
  ['after that', [[0], [1]], [29.1, -29.1]],
  ['with it', [[1, 0]], [0]],
])('an add-on returned %s refunds its price, and otherwise costs the full one', async (_, returns, kept) => {
  const before = means();
  const order = buy([
    [3010101, 1],
    [3010501, 1, CAMPAIGNS.luggage],
  ]);
  advanceMinutes(40);
  const shown: ReverseOrder[] = [];
  for (const places of returns) {
    const asked = wish(order, 'SALE_RETURN', []);
    asked.reverseTradeOrder.reverseTradeOrderLineList = places.map(place => ({
      tradeOrderLineId: order.lines[place]?.id,
      reverseQty: 1,
    }));
    const preview = await ask('/api/trade/reverse/buyer/render', asked);
    await ask('/api/trade/reverse/buyer/apply', asked);
    advanceMinutes(3);
    await sendBack();
    advanceMinutes(10);
    const done = await newest();
    expect(done.applyRefundAmt).toBe(preview.reverseTradeOrder.applyRefundAmt);
    shown.push(done);
  }
  expect(shown.map(({ applyChargeFeeAmt }) => applyChargeFeeAmt)).toEqual(kept);
  expect([moneyFor(order), means()]).toEqual([order.amounts.due, before]);
});

test.each([
  ['with what has earned it', 0, [3000401, 3090201]],
  ['not with anything else', 1, [3011001]],
])('a gift is returned %s', async (_, place, expected) => {
  const order = buy([
    [3000401, 1],
    [3011001, 1],
    [3090201, 1, CAMPAIGNS.captain],
  ]);
  advanceMinutes(40);
  const asked = wish(order, 'SALE_RETURN', [order.lines[place]?.id]);
  const { reverseTradeOrder } = await ask('/api/trade/reverse/buyer/render', asked);
  const lines: ReverseOrder['reverseTradeOrderLineList'] = reverseTradeOrder.reverseTradeOrderLineList;
  expect(lines?.map(({ shopSku }) => shopSku?.id)).toEqual(expected);
});

test('a refund deducts a used coupon that the purchase had earned', async () => {
  lin.mallCoupons = [];
  const order = buy([[3070401, 4]]);
  const [thanks] = lin.mallCoupons;
  const small = buy([[3000504, 1]], 0);
  expect(lin.mallCoupons).toMatchObject([{ name: 'thanks', status: 'USE' }]);
  expect(await ask(`/api/trade/order/reject?tradeOrderId=${order.id}`)).toBe('order.unearned');
  const preview = await ask('/api/trade/reverse/buyer/render', wish(order, 'SALE_CANCEL_BEFORE_SHIP', []));
  expect(preview.reverseTradeOrder).toMatchObject({
    applyChargeFeeAmt: 15,
    changeSource: '已使用的返券按抵扣金额扣除',
  });
  await apply(order, 'SALE_CANCEL_BEFORE_SHIP', []);
  advanceMinutes(5);
  await newest();
  expect(moneyFor(order)).toBe(order.amounts.due - 1500);
  // The refund paid for the coupon, so it becomes valid again when its purchase is returned.
  await apply(small, 'SALE_REFUND', []);
  advanceMinutes(5);
  await newest();
  expect(thanks?.status).toBe('NOTUSE');
  expect(thanks?.until).toBeGreaterThan(Date.now());
});

test('returning an item confirms its delivery', async () => {
  const order = buy([[3010201, 2]]);
  advanceMinutes(40);
  const status = async () => (await ask('/api/trade/order/detail', { tradeOrderId: order.id })).displayStatus;
  expect(await status()).toBe('UN_RECEIVED');
  await apply(order, 'SALE_RETURN', [undefined, 1]);
  advanceMinutes(3);
  await sendBack();
  expect(await status()).toBe('COMPLETE');
});

test('refunds the difference for a lower weight, and the rest after a return', async () => {
  const order = lin.mallOrders.find(({ id }) => id === 71_303) as MallOrder;
  const { needPayAmt, stockOutRefundAmt } = await ask('/api/trade/order/detail', { tradeOrderId: order.id });
  const preview = await ask('/api/trade/reverse/buyer/render', wish(order, 'SALE_REFUND', []));
  // 1.86 of 2 kilos at ¥19.80 were delivered, with other goods for ¥29.90.
  expect([needPayAmt, stockOutRefundAmt, preview.reverseTradeOrder.applyRefundAmt]).toEqual([
    69.5, 2.77, 36.83,
  ]);
});

test('a refund to an expired gift card makes it valid again', async () => {
  const [card] = world.giftCards;
  if (card) card.until = Date.now() + MINUTE / 2;
  const order = buy([[3000504, 1]]);
  advanceMinutes(1);
  await ask(`/api/trade/order/reject?tradeOrderId=${order.id}`);
  expect([card?.left, card && isUsable(card)]).toEqual([10_000, true]);
});

test.each([3_081_401, 3_081_601, 3_081_701])('a membership can’t be refunded: %i', async skuId => {
  expect(await apply(buy([[skuId, 1]]), 'SALE_REFUND', [])).toBe('reverse.type');
});

test('a box for two can only be returned as a whole', async () => {
  await apply(buy([[3_081_501, 2]]), 'SALE_REFUND', [undefined, 1]);
  expect((await newest()).reverseTradeOrderLineList).toMatchObject([{ reverseQty: 2 }]);
});

test('an exchange delivers the other item and refunds no money', async () => {
  const order = buy([[3010201, 1]]);
  advanceMinutes(40);
  const before = means();
  const stock = [left(3010201), left(3010202)].map(Number);
  await apply(order, 'SALE_EXCHANGE', [], { derivativeShopSku: { id: 3010202 } });
  advanceMinutes(3);
  await sendBack();
  advanceMinutes(10);
  const { id, derivativeTradeOrderId: tradeOrderId, reverseTradeOrderStatus } = await newest();
  expect(reverseTradeOrderStatus).toBe('WAITING_FOR_BUYER_CONFIRMED');
  const [parcel] = await ask('/api/trade/fulfillment/packages/sign/search', { tradeOrderId });
  expect(parcel.packageLineList[0].tradeOrderLine.shopSku.id).toBe(3010202);
  await ask('/api/trade/fulfillment/packages/to-sign', { packageId: parcel.id });
  const { reverseTradeOrder } = await ask(`/api/trade/reverse/buy/detail/${id}`);
  expect(reverseTradeOrder).toMatchObject({ reverseTradeOrderStatus: 'REVERSE_DONE', actualRefundAmt: 0 });
  expect([left(3010201), left(3010202)]).toEqual([Number(stock[0]) + 1, Number(stock[1]) - 1]);
  expect([means(), moneyFor(order)]).toEqual([before, 0]);
  expect(await apply(order, 'SALE_REFUND', [])).toBe('reverse.type');
});

test('a second cancellation, from another phone, isn’t refused as if the order had been sent', async () => {
  const { id } = buy([[3010801, 1]]);
  const reject = () => ask(`/api/trade/order/reject?tradeOrderId=${id}`);
  expect([await reject(), await reject()]).toEqual([true, 'order.cancelled']);
});

test('cancelled lines aren’t sent, and the order can’t be cancelled again', async () => {
  const order = buy([
    [3010801, 1],
    [3011001, 2],
  ]);
  const [scale, bag] = order.lines;
  const reject = () => ask(`/api/trade/order/reject?tradeOrderId=${order.id}`);
  expect(await apply(order, 'SALE_RETURN', [scale?.id])).toBe('reverse.type');
  await apply(order, 'SALE_CANCEL_BEFORE_SHIP', [scale?.id]);
  await apply(order, 'SALE_CANCEL_BEFORE_SHIP', [bag?.id, 1]);
  expect(await reject()).toBe('order.reversing');
  advanceMinutes(40);
  const [parcel] = await ask('/api/trade/fulfillment/packages/all/search', { tradeOrderId: order.id });
  expect(parcel.packageLineList).toMatchObject([{ tradeOrderLine: { id: bag?.id }, actualExecuteQty: 1 }]);
});

test('refunds unused codes of an expired service', async () => {
  const order = buy([[3080801, 2]], 2000);
  const [first] = order.lines[0]?.codes ?? [];
  if (first) first.isUsed = true;
  advanceMinutes(365 * 1440 + 1);
  await newest();
  advanceMinutes(10);
  expect(await newest()).toMatchObject({ reverseTradeOrderStatus: 'REFUND_DONE' });
  expect(moneyFor(order)).toBe(order.amounts.due / 2);
});

test('a code can’t be used during its refund', async () => {
  const card = lin.mallOrders.find(({ id }) => id === 71_103) as MallOrder;
  const exchange = () => ask('/api/promotion/user/card/exchange', { resourceCode: 'KORVANA2026' });
  expect(await apply(card, 'SALE_REFUND', [undefined, 1])).toEqual({ operationFlag: true });
  expect(await exchange()).toBe('card.missing');
  await ask('/api/trade/reverse/buyer/revoke', { id: (await newest()).id });
  expect(await exchange()).toBe(true);
  expect(await apply(card, 'SALE_REFUND', [undefined, 1])).toBe('reverse.type');
});

import { advanceMinutes, ask, HOST, logIn, reportPayment, startBackend } from '@test/backend';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import type { MallOrder } from '../../seed/orders/records';
import type { World } from '../../world';

const [LIN, ZHOU] = ['13900001001', '13900001003'];
/** Zhou's distributor id. */
const ZHOUS_ID = 66_003;
const HEADPHONES = 3_010_701;
const FLASK = 3_000_801;
/** Zhou's reward for one flask, in cents: 5 per cent of ¥129, plus a third. */
const REWARD = 858;

let world: World;
beforeEach(() => {
  world = startBackend();
});
afterEach(() => jest.restoreAllMocks());

async function read(path: string) {
  const answer = await fetch(`${HOST}/api/distribute/${path}`);
  return (await answer.json()).data;
}

/** Reads Zhou's earnings from all pages, in cents. */
async function readMoney() {
  await logIn(ZHOU);
  const cents = (yuan: number) => Math.round(yuan * 100);
  const income = async (status = '') =>
    cents((await read(`profit/page-with-summary?pageSize=1&status=${status}`)).summary);
  const orders = (await read('order/page?pageSize=9999')).data as { reward: number; rewardType: string }[];
  const worth: Record<string, number> = { CASH: 100, POINTS: 1, COUPON: 0 };
  return {
    all: await income(),
    waiting: await income('TO_SETTLE'),
    settled: await income('SETTLE'),
    inOrders: cents(
      orders.reduce((sum, { reward, rewardType }) => sum + reward * (worth[rewardType] ?? 0), 0) / 100,
    ),
    available: cents((await read('assets-account/detail')).availableAmt),
  };
}

/** Buys two pieces through Zhou's link and returns the order. */
async function buy(mobile: string, { skuId = FLASK, isPaid = true } = {}) {
  await logIn(mobile);
  const rendered: PreOrderRender = await ask('/api/trade/order/render', {
    renderTradeOrderLineReqVO: [{ shopSkuId: skuId, tradeQty: 2, distributorId: String(ZHOUS_ID) }],
  });
  const contract = await ask('/api/trade/order/create', { id: rendered.renderTradeContractRspVO?.id });
  if (isPaid) {
    const payment = { payChannel: 'ALIPAY_APP', contractId: contract.id };
    const { paymentRecordId } = await ask('/api/trade/order/pay/first-pay', {
      ...payment,
      paymentOrderId: contract.paymentOrderId,
    });
    await reportPayment(`M${paymentRecordId}`);
  }
  const order = world.accounts
    .flatMap(({ mallOrders }) => mallOrders)
    .find(({ id }) => id === contract.tradeOrderIdList[0]);
  if (!order) throw new Error('Nothing was ordered');
  return order;
}

/** Requests a refund as Lin. */
async function askBack({ id, lines: [line] }: MallOrder, reverseQty: number) {
  await logIn(LIN);
  await ask('/api/trade/reverse/buyer/apply', {
    reverseTradeOrder: {
      tradeOrderId: id,
      reverseTradeOrderType: 'SALE_REFUND',
      reverseReason: 'COMMODITY_QUALITY_PROBLEM',
      reverseTradeOrderLineList: [{ tradeOrderLineId: line?.id, reverseQty }],
    },
  });
}

test('a paid sale earns a reward, which can be withdrawn once it is settled', async () => {
  const before = await readMoney();
  expect(before.inOrders).toBe(before.all);
  expect(before.settled + before.waiting).toBe(before.all);

  await buy(LIN, { isPaid: false });
  expect(await readMoney()).toEqual(before);

  const order = await buy(LIN);
  const reward = 2 * REWARD;
  const [all, waiting] = [before.all + reward, before.waiting + reward];
  expect(await readMoney()).toEqual({ ...before, all, waiting, inOrders: all });
  expect((await read('customer/page?distributeLevel=1')).data[0]).toMatchObject({
    nickname: '晓航',
    orderQuantity: 1,
  });

  advanceMinutes(30);
  for (const parcel of order.parcels) parcel.signedAt = Date.now();
  expect((await readMoney()).settled).toBe(before.settled);
  advanceMinutes(3);
  const [settled, available] = [before.settled + reward, before.available + reward];
  expect(await readMoney()).toEqual({ ...before, all, settled, available, inOrders: all });

  await askBack(order, 1);
  expect((await readMoney()).available).toBe(available - REWARD);
});

test('a purchase through one’s own link earns nothing', async () => {
  const [lin, , zhou] = world.accounts;
  Object.assign(zhou ?? {}, { addresses: lin?.addresses });
  const before = await readMoney();
  await buy(ZHOU);
  expect(await readMoney()).toEqual(before);
});

test('rankings show the same totals as the income pages', async () => {
  await logIn(ZHOU);
  const { summary } = await read('profit/page-with-summary?dateType=YESTERDAY');
  const { personalRank, rankVOPaging } = await read('rank/profit?pageNo=1&dateType=YESTERDAY');
  expect(personalRank.totalProfit).toBe(summary);
  expect(rankVOPaging.data[personalRank.rank - 1]).toMatchObject({
    distributorId: ZHOUS_ID,
    distributorName: '周**',
  });
});

test('a withdrawal lowers the balance at once, and a rejection restores it', async () => {
  const { available } = await readMoney();
  const withdraw = (withdrawAmt: string, withdrawAddress = 66_301) =>
    ask('/api/distribute/withdraw/apply', { withdrawAmt, withdrawAddress });
  expect(await withdraw(String(available / 100 + 0.01))).toBe('distribute.withdraw.balance');
  expect(await withdraw('50')).toBe(true);
  expect((await readMoney()).available).toBe(available - 5000);

  const receiverInfo = { receiverType: 'ALIPAY', account: '13700000000', holderName: '别人' };
  await ask('/api/distribute/withdraw-address/create', { receiverInfo });
  const [latest] = await read('withdraw-address/list');
  expect(await withdraw('20', latest.id)).toBe(true);
  expect((await readMoney()).available).toBe(available - 7000);
  const states = async () =>
    (await read('withdraw/page?pageSize=2')).data.map(({ status }: { status: string }) => status);
  expect(await states()).toEqual(['TO_AUDIT', 'TO_AUDIT']);
  advanceMinutes(2);
  expect(await states()).toEqual(['DISAPPROVE', 'SUCCESS']);
  expect((await readMoney()).available).toBe(available - 5000);
});

test('a coupon earned by a sale is added once, and expires after a full return', async () => {
  const [, , zhou] = world.accounts;
  const order = await buy(LIN, { skuId: HEADPHONES });
  advanceMinutes(30);
  for (const parcel of order.parcels) parcel.signedAt = Date.now();
  await readMoney();
  expect(zhou?.mallCoupons).toEqual([]);
  advanceMinutes(3);
  await readMoney();
  expect(zhou?.mallCoupons).toHaveLength(1);
  const end = () => zhou?.mallCoupons[0]?.until;
  await askBack(order, 2);
  expect(end()).toBeGreaterThan(Date.now());
  advanceMinutes(5);
  await readMoney();
  expect(end()).toBeLessThanOrEqual(Date.now());
});

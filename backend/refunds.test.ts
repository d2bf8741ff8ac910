import { advanceMinutes, ask, askTickets, logIn, reportPayment, startBackend } from '@test/backend';
import { ordersOf } from '@test/ordered';
import { getExpectedRefund } from '@/pages/tickets/confirm-refund-info/expected-refund';
import { getRefundAmounts } from '@/pages/tickets/refund-ticket-detail/refund-amounts';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import type { RefundAmountReply } from '@/services/types/flight/refunds';
import type { TradeOrder } from '@/services/types/trade/orders';
import { today } from './seed/flights/fares';
import { findFare } from './seed/flights/journeys';
import { addDays, seededRandom } from './seed/flights/network';
import { sum, toCents } from './seed/money';
import { discountOf } from './seed/tickets/coupons';
import { type TicketOrder, ticketsOf } from './seed/tickets/records';
import type { Account, World } from './world';

let world: World;
let lin: Account;
beforeEach(async () => {
  world = startBackend();
  lin = world.accounts[0] as Account;
  await logIn();
});
afterEach(() => jest.restoreAllMocks());

/** Lin's money in cents, relative to the start of the test, and her points, gift cards and coupons. */
function purse() {
  const lines = lin.ticketOrders.flatMap(order => [
    ...ticketsOf(order).flatMap(ticket => [ticket, ...ticket.orderAnclProducts]),
    ...order.orderAnclProducts,
  ]);
  const isGood = ({ until }: { until: number }) => Date.now() < until;
  return {
    cash:
      sum(lines.map(({ refundInfo: back }) => toCents(back?.cash) + toCents(back?.refundCouponCash))) +
      sum(world.refunds.map(({ cents }) => cents)) -
      sum(world.payments.filter(({ payStatus }) => payStatus === '1').map(({ cash }) => toCents(cash))),
    points: lin.member.pointAccount?.availableAmt ?? 0,
    cards: sum(world.giftCards.filter(({ ownerId }) => ownerId === lin.user.id).map(({ left }) => left)),
    coupons: [
      ...lin.mallCoupons.filter(each => each.status === 'NOTUSE' && isGood(each)),
      ...lin.flightCoupons.filter(({ couponOwnerStatus }) => couponOwnerStatus === 'NOTUSE'),
    ]
      .map(({ id }) => Number(id))
      .sort(),
  };
}

/** Creates a seeded random generator. */
function createChance(seed: number) {
  let thrown = 0;
  const upTo = (most: number) => Math.floor(seededRandom(`${seed}/${thrown++}`) * (most + 1));
  const pick = <Thing>(things: Thing[]) => things[upTo(things.length - 1)] as Thing;
  return { upTo, pick, some: <Thing>(things: Thing[]) => things.filter(() => upTo(1)) };
}
type Chance = ReturnType<typeof createChance>;

/** From two shops. Some of them earn coupons. */
const GOODS = [3000504, 3000601, 3010601, 3010701, 3010801, 3011001, 3030401];

async function buyGoods({ upTo, pick, some }: Chance) {
  const lines = [...new Set([pick(GOODS), ...some(GOODS)])].map(shopSkuId => ({
    shopSkuId,
    tradeQty: 1 + upTo(2),
    chosenPlatformBenefit: { linkId: pick([7003, 7005]) },
  }));
  const means = {
    usedPointNum: pick([0, 1234, 5000]),
    pointPassword: lin.pointPassword,
    benefitParams: some([57_001, 57_002]).map(benefitId => ({ benefitType: 'SHOPPING_CARD', benefitId })),
  };
  const shown = await ask('/api/trade/order/render', {
    ...means,
    renderTradeOrderLineReqVO: lines,
    enablePointDeduction: true,
  });
  const contract = await ask('/api/trade/order/create', { ...means, id: shown.renderTradeContractRspVO.id });
  if (contract.isFreeTrade) return;
  const { paymentOrderId } = await ask('/api/trade/pay/cashier', { tradeId: contract.payUniqueKey });
  const payment = { payChannel: 'ALIPAY_APP', paymentOrderId, contractId: contract.id };
  const { paymentRecordId } = await ask('/api/trade/order/pay/first-pay', payment);
  await reportPayment(`M${paymentRecordId}`);
}

/** Fees of a refund. */
interface Kept {
  cash: number;
  points: number;
  /** Coupon that paid a fee. */
  coupon?: number;
}
const NOTHING: Kept = { cash: 0, points: 0 };

/** Returns some pieces of a line or cancels its order. Returns undefined when nothing is left. */
async function returnGoods({ upTo, pick }: Chance): Promise<Kept | undefined> {
  const orders: TradeOrder[] = await Promise.all(
    ordersOf(world).map(({ id }) => ask('/api/trade/order/detail', { tradeOrderId: id })),
  );
  const open = orders.flatMap(order =>
    (order.tradeOrderLineList ?? []).flatMap(line =>
      (line.availableReverseTypes ?? [])
        .filter(type => type !== 'SALE_EXCHANGE')
        .map(type => ({ order, line, type })),
    ),
  );
  if (!open.length) return undefined;
  const { order, line, type } = pick(open);
  const canReject = order.operationList?.some(({ operation }) => operation === 'buyerCancelAfterPay');
  if (canReject && !upTo(3)) {
    await ask(`/api/trade/order/reject?tradeOrderId=${order.id}`);
    return NOTHING;
  }
  const most = (line.canReverseQty || line.canCancelQty) ?? 0;
  await ask('/api/trade/reverse/buyer/apply', {
    reverseTradeOrder: {
      reverseTradeOrderType: type,
      tradeOrderId: order.id,
      reverseReason: 'COMMODITY_DAMAGED',
      reverseTradeOrderLineList: [{ tradeOrderLineId: line.id, reverseQty: 1 + upTo(most - 1) }],
    },
  });
  const newest = async () =>
    (await ask('/api/trade/reverse/buy/page', { pageNo: 1 })).reverseTradeOrderPaging.data[0];
  const { id } = await newest();
  if (!upTo(4)) await ask('/api/trade/reverse/buyer/revoke', { id });
  advanceMinutes(3);
  const packageInfo = { reverseOrderId: id, serviceCode: 'A1', serviceProvider: { code: 'ZTO' } };
  if (type === 'SALE_RETURN') await ask('/api/trade/reverse/buyer/return', { id, packageInfo });
  advanceMinutes(10);
  await newest();
  return NOTHING;
}

/** The ticket order of this test. */
const trip = () => lin.ticketOrders[0] as TicketOrder;

/** Pays the open amount with money only, or also with points or a coupon. */
async function payTrip({ upTo, pick }: Chance) {
  const { orderNo } = trip();
  const payment = trip().orderPayInfos.find(({ payStatus }) => payStatus === '0');
  if (!payment) return;
  const { payPrice: amount, itemId, anclOrderId } = payment;
  const coupons: FlightOrderCoupon[] = await askTickets('/xbe/user/queryCoupons', { orderNo });
  const coupon = upTo(2) ? coupons[upTo(coupons.length - 1)] : undefined;
  const point = coupon ? 0 : Math.min(pick([0, 777, 12_000]), purse().points);
  const off = coupon ? discountOf(coupon, trip(), payment) : Math.min(point, toCents(amount));
  const wish = {
    orderId: orderNo,
    itemId,
    anclOrderId,
    amount,
    payChannel: 'ALI_APP',
    couponIds: coupon && [coupon.id],
    point,
    pointPassword: lin.pointPassword,
    cash: (toCents(amount) - off) / 100,
  };
  if (!wish.cash) return askTickets('/xbe/pay/zeroPay', wish);
  const { payOrderNo } = await askTickets('/xbe/order/pay', wish);
  await reportPayment(payOrderNo);
}

async function buyTrip(by: Chance) {
  const { upTo, some } = by;
  const flights = ['QZ5801', 'QZ5802'].slice(0, 1 + upTo(1));
  const [goPriceInfo, backPriceInfo] = flights.map((flight, index) => {
    const day = addDays(today(), 12 + index);
    const fares = ['M', 'Y', 'R'].map(id => `${flight}.${day}.${id}`);
    const hasTwoSeats = (fare: string) => Number(findFare(fare)?.fare.left) >= 2;
    return { pricePointUUIDs: [{ pricePointUUID: fares.find(hasTwoSeats) }] };
  });
  const extras = (...codes: string[]) =>
    some(codes).map(productCode => ({ productCode, count: 1 + upTo(1), flightNo: flights[0] }));
  const passengers = lin.passengers.slice(0, 1 + upTo(1)).map(({ id, certificateNo }) => ({
    passengerId: id,
    type: 'ADT',
    documentInfo: { docType: 'NI', docID: certificateNo },
    goPriceInfo,
    backPriceInfo,
    anclProducts: extras('CS03', 'XL10', 'BX02'),
  }));
  const contact = { name: '林晓航', mobile: '13900001001' };
  await askTickets('/xbe/order/bookApp', { passengers, contact, insuranceCode: 'KB1' });
  await payTrip(by);
  await askTickets('/xbe/ancl/book', {
    orderNo: trip().orderNo,
    passengers: [{ passengerId: passengers[0]?.passengerId, anclProducts: extras('CS01', 'CS04', 'XL5') }],
  });
  await payTrip(by);
}

/** Returns tickets or an extra. */
async function returnTrip({ upTo, pick, some }: Chance): Promise<Kept | undefined> {
  const { orderNo } = trip();
  const open = ticketsOf(trip()).filter(({ ticketStatus }) => ticketStatus === 'OPEN FOR USE');
  if (!open.length) return undefined;
  const extras = open
    .flatMap(ticket => ticket.orderAnclProducts)
    .filter(({ status, insuranceType }) => status === 'TICKETED' && !insuranceType);
  if (extras.length && upTo(1)) {
    await askTickets('/xbe/ancl/refund', { orderNo, refundAnclProducts: [pick(extras)] });
    return NOTHING;
  }
  const ticketRefundInfos = [...new Set([pick(open), ...some(open)])].map(({ ticketId }) => ({ ticketId }));
  const refund = { orderNo, ticketRefundInfos, passive: !upTo(1) };
  const reply: RefundAmountReply = await askTickets('/xbe/order/refund/query', refund);
  const offer = upTo(1) ? reply.refundCouponInfos?.[0] : undefined;
  const coupon = offer?.flightCouponInfos?.[0];
  const { refundId } = await askTickets('/xbe/order/refund/submit', {
    ...refund,
    refundCouponInfo: coupon && { ticketId: offer?.ticketId, flightCouponInfos: [coupon] },
    refundTotalMoney: (reply.refundMoney ?? 0) + (coupon?.couponCash ?? 0),
  });
  // The refund page shows the promised amounts.
  const { refundInfos } = await askTickets('/order/flight/queryRefundInfo', { refundId });
  const { paid, withheld, back } = getRefundAmounts(refundInfos[0].orderDetailRes, refundId, []);
  const promise = getExpectedRefund(reply, { passengers: [], journeys: [], coupon });
  expect([paid, withheld, back]).toEqual([promise.paid, promise.withheld, promise.refunded]);
  advanceMinutes(5);
  await askTickets('/xbe/order/list', {});
  return {
    cash: toCents(reply.deductionMoney) - toCents(coupon?.couponCash),
    points: reply.deductionPoint ?? 0,
    coupon: coupon && Number(coupon.id),
  };
}

test.each(Array.from({ length: 24 }, (_, seed) => seed))(
  'refunds return every payment in full, in any parts and order: %i',
  async seed => {
    const by = createChance(seed);
    // Members have free delivery. Delivery fees are never refunded.
    lin.member.isPaid = true;
    const before = purse();
    await buyGoods(by);
    await buyTrip(by);
    if (by.upTo(1)) advanceMinutes(40);

    const most = { ...before };
    const open = [returnGoods, returnTrip];
    while (open.length) {
      const giveBack = by.pick(open);
      const kept = await giveBack(by);
      if (!kept) open.splice(open.indexOf(giveBack), 1);
      most.cash -= kept?.cash ?? 0;
      most.points -= kept?.points ?? 0;
      most.coupons = most.coupons.filter(id => id !== kept?.coupon);
      const { cash, points, cards } = purse();
      expect([cash <= most.cash, points <= most.points, cards <= most.cards]).toEqual([true, true, true]);
    }
    // A refund insurance isn't refunded after it was used.
    for (const { refundInfo, payInfo: paid, orderAnclProducts } of ticketsOf(trip())) {
      const covers = orderAnclProducts.filter(({ status }) => status === 'TICKETED');
      const hasFee = refundInfo?.cash !== paid?.cash || refundInfo?.point !== paid?.point;
      if (!hasFee || refundInfo?.refundCouponCash) expect(covers).toEqual([]);
      most.cash -= sum(covers.map(({ payInfo }) => toCents(payInfo?.cash)));
      most.points -= sum(covers.map(({ payInfo }) => payInfo?.point ?? 0));
    }
    expect(purse()).toEqual(most);
  },
);

import { format } from 'date-fns/format';
import type { OrderLineCoupon, TradeOrder } from '@/services/types/trade/orders';
import { DAY, HOUR, MINUTE } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { account } from '../account';
import { CAMPAIGNS, type Campaign } from '../mall/campaigns';
import { createItems, type MallItem } from '../mall/items';
import { findVariant } from '../mall/variants';
import { addCases } from './case-samples';
import { type Buying, createContract } from './contracts';
import type { FlightProduct } from './flight-products';
import { createFlightOrders } from './flight-samples';
import { type Choices, type OrderWish, pricePurchase, type Stage } from './purchase';
import type { MallOrder, OrderedLine } from './records';

const PURSE = { buyer: {}, points: 20_000, coupons: [], cards: [] };
const lin = account.lin(account.newUser(1001, '13900001001', '86'));

type Line = [skuId: number, quantity: number, givenBy?: Campaign];

interface SampleOrder extends Partial<Omit<Buying, 'id'>>, Choices {
  stage?: Stage;
  isUnpaid?: boolean;
  closedAt?: number;
  /** Changes to its orders. `changes` are for their lines. */
  orders?: Partial<MallOrder>;
  changes?: Partial<OrderedLine>[];
  flight?: Partial<FlightProduct>;
}

/** Creates a past purchase of Lin. `orderId` is the id of its first order. */
function buyFrom(
  items: MallItem[],
  orderId: number,
  minutesAgo: number,
  lines: Line[],
  past: SampleOrder = {},
) {
  const {
    stage,
    isUnpaid,
    closedAt,
    orders,
    changes = [],
    flight,
    points,
    isPickedUp = false,
    ...buying
  } = past;
  const wishes = lines.flatMap(([skuId, quantity, givenBy], index): OrderWish[] => {
    const variant = findVariant(items, skuId);
    return variant ? [{ key: index + 1, variant, quantity, joins: true, givenBy }] : [];
  });
  const orderedAt = Date.now() - minutesAgo * MINUTE;
  // The contract and its bill take the three ids before the order's.
  const id = orderId - 3;
  let last = id;
  const contract = createContract(
    pricePurchase(wishes, PURSE, { points, isPickedUp }, stage),
    { id, buyerId: 1001, tradeType: 'NORMAL_SALE_B2C', isPickedUp, address: lin.addresses?.[1], ...buying },
    () => ++last,
    orderedAt,
  );
  const [bill] = contract.bills;
  if (bill && !isUnpaid) {
    const serialNo = `2026${bill.payUniqueKey}8840017`;
    Object.assign(bill, { paidAt: orderedAt + MINUTE, channel: 'ALIPAY_APP', serialNo });
  }
  contract.closedAt = closedAt;
  for (const order of contract.orders) {
    Object.assign(order, orders);
    if (order.flight) Object.assign(order.flight, flight);
    for (const [index, change] of changes.entries()) Object.assign(order.lines[index] ?? {}, change);
  }
  return contract.orders;
}

/** Sent to a friend of Lin, and paid by her company. */
const GIFT: SampleOrder = {
  address: {
    id: 40_091,
    receiverName: '阿依古丽·买买提江',
    receiverPhone: '13899061187',
    districtList: ['新疆维吾尔自治区', '乌鲁木齐市', '天山区', '解放北路街道'].map((name, index) => ({
      id: 650_000 + index,
      level: index + 1,
      name,
    })),
    detail: '中山路 86 号红山新世纪广场 3 号楼 2 单元 1804 室',
  },
  notes: { 5002: '请用礼盒包装，附上手写贺卡：“祝阿依古丽生日快乐！”送货前请先打电话。' },
  orders: {
    invoice: { ...lin.invoices?.[1], invoiceType: 'PROFESSION' },
  },
};

const code = (id: number, couponCode: string, usedDaysAgo?: number): OrderLineCoupon => ({
  id,
  couponCode,
  isUsed: !!usedDaysAgo,
  expirationTime: Date.now() + 300 * DAY,
  useTime: usedDaysAgo && Date.now() - usedDaysAgo * DAY,
});

/** Starts the balance period, which would otherwise be days away. */
function openBalance(orders: MallOrder[], paidAt?: number) {
  for (const { lines, contract } of orders) {
    const [from, until] = [Date.now() - DAY / 4, Date.now() + 1.75 * DAY];
    const unit = lines[0]?.unit;
    if (unit?.promotion) unit.promotion = { ...unit.promotion, balanceFrom: from, balanceUntil: until };
    Object.assign(contract.bills[1] ?? {}, {
      from,
      until,
      paidAt,
      isStarted: !!paidAt,
      channel: 'WECHATPAY_APP',
    });
  }
  return orders;
}

/** Creates orders in all states, newest first. */
// biome-ignore format: a table reads best with a line for each order
export function createOrders(): MallOrder[] {
  const items = createItems();
  const buy = (orderId: number, minutesAgo: number, lines: Line[], past?: SampleOrder) => buyFrom(items, orderId, minutesAgo, lines, past);
  const now = Date.now();
  const received = (orders: MallOrder[]) => {
    for (const { contract, parcels } of orders) for (const parcel of parcels) parcel.signedAt = contract.orderedAt + DAY;
    return orders;
  };
  const tonight = `${format(now, 'yyyy-MM-dd')} 20:00-21:00`;
  const orders = [
    // Unpaid: from two shops, a deposit, and one that expires in three minutes.
    buy(70_103, 2, [[3010901, 1], [3030401, 1]], { isUnpaid: true, notes: { 5001: '请送到前台，谢谢' } }),
    buy(70_203, 6, [[3020101, 1]], { isUnpaid: true, stage: 'DEPOSIT' }),
    buy(70_303, 27, [[3010601, 1]], { isUnpaid: true }),
    // On their way: in two parcels, and from abroad.
    buy(70_403, 40, [[3000505, 1], [3000601, 2]], { orders: { invoice: lin.invoices?.[0] } }),
    buy(70_503, 90, [[3070401, 1], [3070601, 2]], { tradeType: 'NORMAL_SALE_CBE' }),
    // Pre-sales: with the balance due, paid at once, and fully paid with virtual coins.
    openBalance(buy(70_603, 3 * 1440, [[3020101, 1]], { stage: 'DEPOSIT' })),
    buy(70_703, 120, [[3031101, 2]]),
    openBalance(buy(72_203, 4 * 1440, [[3020101, 1]], { stage: 'DEPOSIT', orders: { more: { extraInfo: { virtualCoinAmount: 59_900 } } } }), now - 2 * HOUR),
    // Group purchases: an open one and a failed one.
    buy(70_803, 180, [[3020201, 1]], { groupId: 60_011 }),
    buy(70_903, 2 * 1440, [[3020201, 1]], { groupId: 60_012, orders: { cancelledAt: now - DAY } }),
    // Codes of a service and of gift cards, some used.
    buy(71_003, 4 * 1440, [[3080801, 3]], { changes: [{ codes: [code(71_081, 'KVS204418873', 2), code(71_082, 'KVS204418881'), code(71_083, 'KVS204418899')] }] }),
    buy(71_103, 5 * 1440, [[3040501, 2]], { changes: [{ codes: [code(71_181, 'KV5700341187', 3), code(71_182, 'KORVANA2026')] }] }),
    // From shops with same-day delivery: for pick-up, and by weight with a gift.
    buy(71_203, 35, [[3040401, 1]], { tradeType: 'NORMAL_SALE_O2O', isPickedUp: true, address: undefined, pickupPhone: '13900001001', orders: { slot: tonight } }),
    buy(71_303, 13 * 1440, [[3031301, 2], [3031401, 1], [3090401, 1, CAMPAIGNS.tasting]], { tradeType: 'NORMAL_SALE_O2O', address: lin.addresses?.[2], changes: [{ deliveredQty: 1.86 }] }),
    // Paid with points; with an item to return and one that was out of stock.
    buy(71_403, 15 * 1440, [[3020701, 1], [3021001, 1]]),
    buy(71_503, 16 * 1440, [[3000101, 1], [3030301, 2], [3030801, 1]], { ...GIFT, points: 1000, changes: [{}, { isMissing: true }, { isPart: true }] }),
    buy(71_603, 45 * 1440, [[3081601, 1]]),
    // Reviewed: the text is in `mall/reviews`.
    buy(72_153, 45 * 1440, [[3010901, 1], [3000601, 2]], { orders: { isReviewed: true } }),
    // Cancelled before and after the payment, the second with an add-on.
    buy(72_003, 30 * 1440, [[3011101, 1]], { isUnpaid: true, closedAt: now - 30 * DAY }),
    buy(72_103, 31 * 1440, [[3010101, 1], [3010501, 1, CAMPAIGNS.luggage]], { orders: { cancelledAt: now - 31 * DAY } }),
    // With returns.
    received(buy(72_303, 30 * 1440, [[3011201, 1]], { points: 500 })),
    received(buy(72_403, 14 * 1440, [[3000701, 1], [3010701, 1], [3030201, 1]])),
    received(buy(72_503, 10 * 1440, [[3020401, 1], [3010901, 1], [3011001, 1]])),
    received(buy(72_603, 8 * 1440, [[3010601, 1], [3010801, 1], [3000601, 2]])),
    ...createFlightOrders(buy),
  ].flat().sort((one, other) => other.contract.orderedAt - one.contract.orderedAt);
  addCases(orders, items);
  return orders;
}

/** Orders of the previous sales system. */
export const createFormerOrders = (): TradeOrder[] => [
  bilingual(
    {
      id: 79_001,
      orderCode: 'BD202403180042',
      originChannel: 'DIRECT_SALES_HISTORICAL_ORDER',
      itemName: '昆明',
      displayStatus: 'COMPLETE',
      displaySkuAmt: 198,
      timeline: { orderedTime: Date.UTC(2024, 2, 18, 4) },
    },
    { itemName: 'Kunming' },
  ),
];

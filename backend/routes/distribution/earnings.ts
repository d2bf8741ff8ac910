import type { DistributeReward } from '@/services/types/item-detail';
import { rewardOf, worthOf } from '../../seed/distribution/rewards';
import { type Sale, type Seller, updateSale } from '../../seed/distribution/sales';
import { receive } from '../../seed/mall/coupons';
import type { MallItem } from '../../seed/mall/items';
import { keptQuantity } from '../../seed/orders/cases';
import { receivedAt, statusOf } from '../../seed/orders/course';
import { isPaid, type MallOrder } from '../../seed/orders/records';
import { moneyOf } from '../../seed/paid-amounts';
import { type Account, nextId, type World } from '../../world';

/** Time from the delivery until a reward is settled. */
const TIME_TO_SETTLE = 2 * 60_000;
/** Share of the seller's inviter. */
const SHARE_OF_INVITER = 0.2;

/** Reward for a sale. The seller is on level 1, the seller's inviter on level 2. */
export interface Earning {
  earnerId: number;
  level: 1 | 2;
  sale: Sale;
  item: MallItem;
  reward: DistributeReward;
  /** The reward in cents. 0 for coupons and returned items. */
  cents: number;
  settledAt?: number;
}

const toSeller = ({ distributor, user, inviterId, appliedAt }: Account): Seller[] =>
  distributor.id
    ? [
        {
          id: distributor.id,
          name: distributor.realName || user.nickname,
          mobile: user.mobile,
          avatar: user.avatar,
          isSenior: distributor.distributorType?.id === 2,
          inviterId,
          joinedAt: appliedAt,
        },
      ]
    : [];

export const sellersOf = ({ accounts, colleagues }: World): Seller[] => [
  ...accounts.flatMap(toSeller),
  ...colleagues,
];

/** Returns the sales in an order that came from another user's recommendation. */
function salesIn(order: MallOrder, { user, distributor }: Account, { groups }: World, now: number) {
  const { contract } = order;
  const paidAt = isPaid(contract) ? contract.bills.at(-1)?.paidAt : undefined;
  if (!paidAt) return [];
  return order.lines.flatMap((line): Sale[] => {
    const { distributorId: sellerId } = line;
    if (!sellerId || sellerId === distributor.id) return [];
    const kept = keptQuantity(order, line);
    return [
      {
        id: line.id,
        orderId: order.id,
        orderCode: order.code,
        sellerId,
        buyer: user,
        skuId: line.skuId,
        quantity: line.quantity,
        unit: line.unit.cents,
        paid: moneyOf(line.paid),
        kept,
        paidAt,
        receivedAt: receivedAt(order, groups, now),
        status: kept ? statusOf(order, [], groups, now) : 'CLOSED',
      },
    ];
  });
}

function rewardFor({ kept }: Sale, item: MallItem, { isSenior }: Seller, level: 1 | 2) {
  // Level 2 is always paid in money. Returned items have an amount of 0.
  if (level === 2 || !kept) {
    const cents = Math.round(worthOf(item) * 100 * SHARE_OF_INVITER) * kept;
    return { cents, reward: { reward: cents / 100, rewardType: 'CASH' as const } };
  }
  const { reward = 0, rewardType } = rewardOf(item, isSenior);
  if (rewardType === 'COUPON') return { cents: 0, reward: { reward, rewardType } };
  const isPoints = rewardType === 'POINTS';
  const cents = Math.round(isPoints ? reward : reward * 100) * kept;
  return { cents, reward: { reward: isPoints ? cents : cents / 100, rewardType } };
}

const salesNow = (world: World, now: number) =>
  world.accounts.flatMap(buyer => buyer.mallOrders.flatMap(order => salesIn(order, buyer, world, now)));

function toEarnings(sales: Sale[], world: World, now: number): Earning[] {
  const sellers = new Map(sellersOf(world).map(seller => [seller.id, seller]));
  const items = new Map(world.items.map(item => [item.id, item]));
  return sales.flatMap((sale): Earning[] => {
    const item = items.get(Math.floor(sale.skuId / 100));
    const seller = sellers.get(sale.sellerId);
    if (!item || !worthOf(item) || !seller) return [];
    const inviter = sellers.get(seller.inviterId ?? 0);
    const settlesAt = sale.kept && sale.receivedAt ? sale.receivedAt + TIME_TO_SETTLE : undefined;
    const settledAt = settlesAt && settlesAt <= now ? settlesAt : undefined;
    const earn = (earner: Seller, level: 1 | 2): Earning => ({
      earnerId: earner.id,
      level,
      sale,
      item,
      settledAt,
      ...rewardFor(sale, item, earner, level),
    });
    return [earn(seller, 1), ...(inviter ? [earn(inviter, 2)] : [])];
  });
}

/** Returns all earnings, newest first. All pages of the programme are based on them. */
export function listEarnings(world: World, now = Date.now()): Earning[] {
  const sales = [...salesNow(world, now), ...world.pastSales.map(sale => updateSale(sale, now))];
  return toEarnings(sales, world, now).sort((one, other) => other.sale.paidAt - one.sale.paidAt);
}

/** Adds the coupons that settled sales earned, once each. */
export function giveCoupons(world: World, now: number) {
  for (const { sale, earnerId, reward, settledAt } of toEarnings(salesNow(world, now), world, now)) {
    if (!settledAt || reward.rewardType !== 'COUPON' || world.rewardedSales.has(sale.id)) continue;
    const coupon = receive(nextId(world), 'thanks');
    world.rewardedSales.set(sale.id, coupon);
    const earner = world.accounts.find(({ distributor }) => distributor.id === earnerId);
    earner?.mallCoupons.unshift(coupon);
  }
}

export const earningsOf = (world: World, { distributor }: Account) =>
  distributor.id ? listEarnings(world).filter(({ earnerId }) => earnerId === distributor.id) : [];

/** A user who bought something through a recommendation becomes the distributor's customer. */
interface WonCustomer {
  buyer: Sale['buyer'];
  level: 1 | 2;
  since: number;
  /** Sales that weren't returned, newest first. */
  orders: Sale[];
}

export function customersOf(earnings: Earning[]): WonCustomer[] {
  const customers = new Map<number, WonCustomer>();
  for (const { sale, level } of earnings) {
    const { buyer, paidAt, kept, orderId } = sale;
    const customer = customers.get(buyer.id) ?? { buyer, level, since: paidAt, orders: [] };
    const isNew = kept > 0 && !customer.orders.some(order => order.orderId === orderId);
    customers.set(buyer.id, {
      ...customer,
      level: level === 1 ? 1 : customer.level,
      since: Math.min(customer.since, paidAt),
      orders: isNew ? [...customer.orders, sale] : customer.orders,
    });
  }
  return [...customers.values()].sort((one, other) => other.since - one.since);
}

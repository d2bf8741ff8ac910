import type { DistributeReward } from '@/services/types/item-detail';
import { rewardOf, worthOf } from '../../seed/distribution/rewards';
import { followSale, type Sale, type Seller } from '../../seed/distribution/sales';
import { receive } from '../../seed/mall/coupons';
import type { MallItem } from '../../seed/mall/items';
import { moneyOf } from '../../seed/means';
import { keptOf } from '../../seed/orders/cases';
import { receivedAt, statusOf } from '../../seed/orders/course';
import { isPaid, type MallOrder } from '../../seed/orders/records';
import { type Account, nextId, type World } from '../../world';

/** How long after the receipt a reward is certain. */
const TIME_TO_SETTLE = 2 * 60_000;
/** What a sale brings to whoever has brought in its seller. */
const SHARE_OF_INVITER = 0.2;

/** What somebody gets for a sale: the seller on the first level, who invited the seller on the second. */
export interface Earning {
  earnerId: number;
  level: 1 | 2;
  sale: Sale;
  item: MallItem;
  reward: DistributeReward;
  /** The same in cents. A coupon is none, and neither is what came back. */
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

/** The sales in an order that others have recommended. A purchase over the buyer's own link is none. */
function salesIn(order: MallOrder, { user, distributor }: Account, { groups }: World, now: number) {
  const { contract } = order;
  const paidAt = isPaid(contract) ? contract.bills.at(-1)?.paidAt : undefined;
  if (!paidAt) return [];
  return order.lines.flatMap((line): Sale[] => {
    const { distributorId: sellerId } = line;
    if (!sellerId || sellerId === distributor.id) return [];
    const kept = keptOf(order, line);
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
  // The second level is money, and so is the nothing that is left of what came back.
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

function weigh(sales: Sale[], world: World, now: number): Earning[] {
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

/** All that was earned, the newest first: what every page of the programme is worked out from. */
export function listEarnings(world: World, now = Date.now()): Earning[] {
  const sales = [...salesNow(world, now), ...world.pastSales.map(sale => followSale(sale, now))];
  return weigh(sales, world, now).sort((one, other) => other.sale.paidAt - one.sale.paidAt);
}

/** Some sales earn a coupon. It comes once, when it is certain. */
export function giveCoupons(world: World, now: number) {
  for (const { sale, earnerId, reward, settledAt } of weigh(salesNow(world, now), world, now)) {
    if (!settledAt || reward.rewardType !== 'COUPON' || world.rewardedSales.has(sale.id)) continue;
    const coupon = receive(nextId(world), 'thanks');
    world.rewardedSales.set(sale.id, coupon);
    const earner = world.accounts.find(({ distributor }) => distributor.id === earnerId);
    earner?.mallCoupons.unshift(coupon);
  }
}

export const earningsOf = (world: World, { distributor }: Account) =>
  distributor.id ? listEarnings(world).filter(({ earnerId }) => earnerId === distributor.id) : [];

/** Somebody who has bought after a recommendation belongs to its distributor from then on. */
interface WonCustomer {
  buyer: Sale['buyer'];
  level: 1 | 2;
  since: number;
  /** That weren't given back, the newest first. */
  orders: Sale[];
}

export function customersOf(earnings: Earning[]): WonCustomer[] {
  const customers = new Map<number, WonCustomer>();
  for (const { sale, level } of earnings) {
    const { buyer, paidAt, kept, orderId } = sale;
    const known = customers.get(buyer.id) ?? { buyer, level, since: paidAt, orders: [] };
    const isNew = kept > 0 && !known.orders.some(order => order.orderId === orderId);
    customers.set(buyer.id, {
      ...known,
      level: level === 1 ? 1 : known.level,
      since: Math.min(known.since, paidAt),
      orders: isNew ? [...known.orders, sale] : known.orders,
    });
  }
  return [...customers.values()].sort((one, other) => other.since - one.since);
}

import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subWeeks } from 'date-fns/subWeeks';
import type { DistributionOrder, PersonalRank, SettleStatus } from '@/services/types/distribution';
import { type Backend, pageOf } from '../../answers';
import type { Seller } from '../../seed/distribution/sales';
import { describeSku, findVariant } from '../../seed/mall/variants';
import { sum } from '../../seed/money';
import type { Account } from '../../world';
import { customersOf, type Earning, earningsOf, listEarnings, sellersOf } from './earnings';

/** Returns the start and end of a period. Weeks start on Monday. */
function periodOf(dateType?: string | null): [from: number, until: number] {
  const today = startOfDay(Date.now());
  const week = startOfWeek(today, { weekStartsOn: 1 });
  const month = startOfMonth(today);
  const periods: Record<string, [from: Date, until: Date | number]> = {
    TODAY: [today, Number.POSITIVE_INFINITY],
    YESTERDAY: [subDays(today, 1), today],
    RECENT_7_DAYS: [subDays(today, 6), Number.POSITIVE_INFINITY],
    LAST_WEEK: [subWeeks(week, 1), week],
    LAST_MONTH: [subMonths(month, 1), month],
  };
  const [from, until] = periods[dateType ?? ''] ?? [0, Number.POSITIVE_INFINITY];
  return [Number(from), Number(until)];
}

const isWithin = (at: number, [from, until]: [number, number]) => from <= at && at < until;

const maskName = (name = '') => name.replace(/(?<=.)./g, '*');
const maskMobile = (mobile?: string) => mobile?.replace(/^(\d{3})\d+(\d{4})$/, '$1****$2');

const settleStatusOf = ({ settledAt }: Earning): SettleStatus => (settledAt ? 'SETTLE' : 'TO_SETTLE');

/** Sales, earnings, customers and rankings of distributors. */
export function economyRoutes({ answerUser, world }: Backend) {
  answerUser('GET /api/distribute/profit/page-with-summary', ({ account, payload }) => {
    const { status, dateType } = payload;
    const period = periodOf(dateType);
    // Settled earnings are filtered by the time of settlement.
    const found = earningsOf(world, account).filter(
      earning =>
        earning.cents > 0 &&
        (!status || settleStatusOf(earning) === status) &&
        isWithin((status === 'SETTLE' && earning.settledAt) || earning.sale.paidAt, period),
    );
    const rows = found.map(earning => ({
      id: earning.sale.id,
      orderId: earning.sale.orderId,
      tradeOrderCode: earning.sale.orderCode,
      tradeAmt: earning.sale.paid / 100,
      reward: earning.cents / 100,
      settleStatus: settleStatusOf(earning),
      createdAt: earning.sale.paidAt,
      updatedAt: earning.settledAt,
    }));
    return { paging: pageOf(rows, payload), summary: sum(found.map(({ cents }) => cents)) / 100 };
  });

  function toOrder({ sale, reward, level }: Earning): DistributionOrder {
    const variant = findVariant(world.items, sale.skuId);
    return {
      id: sale.id,
      tradeOrderCode: sale.orderCode,
      tradeQty: sale.quantity,
      tradeAmt: sale.paid / 100,
      ...reward,
      distributeLevel: level,
      tradeOrderLine: {
        displayStatus: sale.status,
        user: { mobile: maskMobile(sale.buyer.mobile) },
        shopSku: variant && { ...describeSku(variant), salePrc: sale.unit / 100 },
      },
    };
  }

  // Returned sales are neither settled nor pending.
  answerUser('GET /api/distribute/order/page', ({ account, payload }) => {
    const { settleStatus, keyword = '' } = payload;
    const wanted = keyword.trim().toLowerCase();
    const found = earningsOf(world, account).filter(earning => {
      const { sale, item } = earning;
      const texts = [sale.orderCode, item.itemName, item.english.itemName];
      return (
        (!settleStatus || (sale.kept > 0 && settleStatusOf(earning) === settleStatus)) &&
        texts.some(text => text.toLowerCase().includes(wanted))
      );
    });
    const { data, total } = pageOf(found, payload);
    return { data: data.map(toOrder), total };
  });

  answerUser('GET /api/distribute/customer/page', ({ account, payload }) => {
    const level = Number(payload.distributeLevel);
    const rows = customersOf(earningsOf(world, account))
      .filter(customer => !level || customer.level === level)
      .map(({ buyer, since, orders }) => ({
        id: buyer.id,
        nickname: buyer.nickname,
        username: buyer.username,
        createdAt: since,
        orderRecentTime: orders[0]?.paidAt,
        orderQuantity: orders.length,
      }));
    return pageOf(rows, payload);
  });

  answerUser('GET /api/distribute/distributor/subordinates', ({ account, payload }) => {
    const own = account.distributor.id;
    const earnings = listEarnings(world);
    const rows = sellersOf(world)
      .filter(({ inviterId }) => own && inviterId === own)
      .sort((one, other) => (other.joinedAt ?? 0) - (one.joinedAt ?? 0))
      .map(({ id, name, mobile, avatar, joinedAt }) => ({
        id,
        name,
        mobile: maskMobile(mobile),
        avatar,
        createdAt: joinedAt,
        profitOrderQuantity: new Set(
          earnings.flatMap(({ earnerId, sale }) => (earnerId === id && sale.kept ? sale.orderId : [])),
        ).size,
      }));
    return pageOf(rows, payload);
  });

  /** Ranks all distributors with a score above 0. */
  function rank(measure: (earnings: Earning[]) => number) {
    const earnings = listEarnings(world);
    return sellersOf(world)
      .map(seller => ({ seller, score: measure(earnings.filter(({ earnerId }) => earnerId === seller.id)) }))
      .filter(({ score }) => score > 0)
      .sort((one, other) => other.score - one.score || one.seller.id - other.seller.id)
      .map((row, index) => ({ ...row, rank: index + 1 }));
  }

  const faceOf = ({ name, avatar }: Seller) => ({ distributorName: maskName(name), avatar });

  function placeOf(
    { distributor }: Account,
    ranking: ReturnType<typeof rank>,
    toScore: (score: number) => Pick<PersonalRank, 'totalCustomer' | 'totalProfit'>,
  ): PersonalRank {
    const own = sellersOf(world).find(({ id }) => id === distributor.id);
    const row = ranking.find(({ seller }) => seller.id === own?.id);
    if (!own) return {};
    const distributorPhone = maskMobile(own.mobile);
    return { ...faceOf(own), distributorPhone, rank: row?.rank, ...toScore(row?.score ?? 0) };
  }

  answerUser('GET /api/distribute/rank/profit', ({ account, payload }) => {
    const period = periodOf(payload.dateType);
    const ranking = rank(
      earnings =>
        sum(earnings.filter(({ sale }) => isWithin(sale.paidAt, period)).map(({ cents }) => cents)) / 100,
    );
    const rows = ranking.map(({ seller, score: totalProfit, rank }) => ({
      ...faceOf(seller),
      rank,
      totalProfit,
      distributorId: seller.id,
      distributorPhone: maskMobile(seller.mobile),
    }));
    return {
      rankVOPaging: pageOf(rows, payload),
      personalRank: placeOf(account, ranking, totalProfit => ({ totalProfit })),
    };
  });

  answerUser('GET /api/distribute/rank/customer', ({ account, payload }) => {
    const period = periodOf(payload.dateType);
    const ranking = rank(
      earnings => customersOf(earnings).filter(({ since }) => isWithin(since, period)).length,
    );
    const rows = ranking.map(({ seller, score: totalCustomer, rank }) => ({
      id: seller.id,
      name: maskName(seller.name),
      phone: maskMobile(seller.mobile),
      avatar: seller.avatar,
      rank,
      totalCustomer,
    }));
    return {
      rankVOPaging: pageOf(rows, payload),
      personalRank: placeOf(account, ranking, totalCustomer => ({ totalCustomer })),
    };
  });
}

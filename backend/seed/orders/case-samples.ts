/*
 * Adds after-sales cases to orders that already exist, each frozen at a different stage. Stages
 * aren't stored: a case holds only dates counted back from now and a pace, and functions such as
 * `reviewedAt` and `refundedAt` work out from these how far it has got. The inner `add` finds a
 * matching order, calculates the amounts and puts the case on the order. Cases, parcels and the
 * replacement draw ids from one shared counter, so the order of the calls decides who gets which
 * id.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { DAY, HOUR } from '@/utils/constants/durations';
import type { MallItem } from '../mall/items';
import { moneyOf } from '../paid-amounts';
import { CARRIERS, COURIER } from './carriers';
import { FLIGHT_FEE } from './case-views';
import { codeFor } from './cases';
import type { MallOrder, ReturnParcel, ReverseCase } from './records';
import { calculateReturn, refundOf } from './refunds';
import { createReplacement } from './replacements';

interface SampleCase extends Partial<ReverseCase> {
  daysAgo: number;
  /** By default the whole line. */
  quantity?: number;
  wantedId?: number;
  /** Number of days since the goods were sent. */
  sent?: number;
}

/** Adds a return case in each state to these orders. */
export function addCases(orders: MallOrder[], items: MallItem[]) {
  const now = Date.now();
  // Incremented before use, so the first id handed out is 73,001.
  let last = 73_000;

  function add(
    skuId: number,
    type: ReverseCase['type'],
    { daysAgo, quantity, wantedId, sent, ...past }: SampleCase,
  ) {
    // Takes the first order with an id above 72,300 that contains the SKU. Without a match nothing
    // is added and the result is undefined, so callers must check it before they use the case.
    const order = orders.find(({ id, lines }) => id > 72_300 && lines.some(line => line.skuId === skuId));
    const line = order?.lines.find(each => each.skuId === skuId);
    if (!order || !line) return;
    const id = ++last;
    const claim = { line, quantity: quantity ?? line.quantity, wantedId };
    const appliedAt = now - daysAgo * DAY;
    const number = `78${id}40155`;
    const opened: ReverseCase = {
      id,
      code: codeFor(id, appliedAt),
      type,
      order,
      ...calculateReturn(order, type, [claim]),
      fee: 0,
      pictures: [],
      coupons: [],
      appliedAt,
      pace: 4 * HOUR,
      parcel: sent === undefined ? undefined : send({ id: ++last, bookedAt: now - sent * DAY, number }),
      ...past,
    };
    // Runs after `calculateReturn`, which therefore gets the order without this case. The case
    // added last comes first in the list.
    order.cases.unshift(opened);
    return opened;
  }
  const send = (parcel: Pick<ReturnParcel, 'id' | 'bookedAt' | 'number'>): ReturnParcel => ({
    ...parcel,
    mode: 'SELF_DELIVERY',
    leavesAt: parcel.bookedAt,
    carrier: CARRIERS[3] ?? COURIER,
  });

  // `unrefundedQuantity` counts a case as refunded only with this flag, and even then skips
  // exchanges and cases that `endOf` reports as ended.
  const done = { isSettled: true };
  add(3011201, 'SALE_RETURN', {
    daysAgo: 22,
    sent: 21,
    ...done,
    reason: 'COMMODITY_ITEM_MISMATCH',
    coupons: [51_001],
    remark: '镜片颜色比图片深，戴着有点晕。',
  });
  add(3000701, 'SALE_REFUND', {
    daysAgo: 10,
    withdrawnAt: now - 10 * DAY + HOUR,
    ...done,
    reason: 'REFUND_ONLY',
    remark: '少了一副耳塞',
  });
  add(3010701, 'SALE_RETURN', {
    daysAgo: 9,
    sent: 8,
    ...done,
    reason: 'COMMODITY_QUALITY_PROBLEM',
    remark: '左耳偶尔没有声音',
    refusal: {
      at: 'QC',
      chinese: '耳机外壳有明显磕碰，不符合退货条件，商品将寄回给您',
      english:
        'The headphones show signs of a fall, so we can’t accept them. They’re on their way back to you.',
    },
  });
  add(3030201, 'SALE_RETURN', {
    daysAgo: 6,
    ...done,
    reason: 'OTHER',
    remark: '买多了，吃不完',
    refusal: {
      at: 'AUDIT',
      chinese: '食品无质量问题不支持退换，感谢您的理解',
      english: 'Food can only be returned if something is wrong with it',
    },
  });
  const exchange = add(3020401, 'SALE_EXCHANGE', {
    daysAgo: 4,
    sent: 3,
    wantedId: 3020404,
    reason: 'OTHER',
    remark: '颜色想换成海军蓝',
    ...done,
  });
  if (exchange) exchange.replacement = createReplacement(exchange, items, () => ++last);
  // Approved two days ago, but the inspection takes two paces from the departure, so it ends a day
  // from now.
  add(3010901, 'SALE_RETURN', {
    daysAgo: 3,
    sent: 1,
    pace: DAY,
    reason: 'COMMODITY_MISSING',
    remark: '六件套只收到五件',
  });
  const tomorrow = addDays(now, 1).setHours(10, 0, 0, 0);
  // `past` is spread last in `add`, so this parcel replaces the undefined one. Its id is drawn
  // before that of the case, and its number contains the same id.
  add(3011001, 'SALE_RETURN', {
    daysAgo: 1,
    reason: 'COMMODITY_DAMAGED',
    remark: '挂钩断了',
    pictures: ['/pictures/items/toiletry-bag--wood.svg'],
    parcel: {
      id: ++last,
      mode: 'SF_PICK_UP',
      bookedAt: now - HOUR,
      leavesAt: tomorrow,
      carrier: COURIER,
      number: `SF13400${last}21`,
      bookTime: format(tomorrow - HOUR, 'yyyy-MM-dd HH:mm'),
      address: exchange?.order.contract.address,
    },
  });
  // Reviewed after 18 hours and refunded after 36, so a day after the application the refund is
  // still 12 hours away.
  add(3010601, 'SALE_REFUND', { daysAgo: 1, pace: 18 * HOUR, reason: 'REFUND_ONLY', remark: '一直充不上电' });
  add(3010801, 'SALE_RETURN', {
    daysAgo: 0.5,
    reason: 'COMMODITY_QUALITY_PROBLEM',
    remark: '称重不准，差了两公斤',
  });
  add(3000601, 'SALE_RETURN', {
    daysAgo: 0.1,
    quantity: 1,
    pace: 3 * DAY,
    reason: 'COMMODITY_DELIVERY_MISMATCH',
    remark: '颜色发错了',
  });
  const flight = add(3080201, 'SALE_REFUND', {
    daysAgo: 0.2,
    pace: 3 * DAY,
    reason: 'REFUND_WITHIN_EXCHANGE_PERIOD',
  });
  // Set afterwards because `refundOf` needs the finished case, whose fee is still 0 here. Rounded
  // to whole cents: 123,456 gives 12,346.
  if (flight) flight.fee = Math.round(moneyOf(refundOf(flight)) * FLIGHT_FEE);
}

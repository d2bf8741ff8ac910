import type { ApplyType } from '@/services/types/trade/after-sales';
import { sum, toCents } from '../money';
import { addUp, NOTHING, type PaidAmounts, partOf, splitFee, subtract } from '../paid-amounts';
import { remainderOfLine, returnableQuantity, unrefundedQuantity } from './cases';
import type { Contract, MallOrder, OrderedLine, ReverseCase, ReversedLine, Reward } from './records';

/** An actual or planned return. */
type Returning = Pick<ReverseCase, 'type' | 'order' | 'lines' | 'freight' | 'fee' | 'refund'>;

/** Returns what the buyer keeps, after also returning `also`. */
export const remainderOf = ({ orders }: Contract, also?: Pick<Returning, 'lines'>) =>
  orders
    .flatMap(order => order.lines.map(line => ({ line, pieces: unrefundedQuantity(order, line, also) })))
    .filter(({ pieces }) => pieces > 0);
type Left = ReturnType<typeof remainderOf>;

/** Whether the remaining items qualify for the reward. Gifts and add-ons don't count. */
export function isEarned({ skuIds, fee, quantity = 0 }: Reward, left: Left) {
  const earning = left.filter(({ line }) => line.source === 'NORMAL' && skuIds.includes(line.skuId));
  const cents = sum(earning.map(({ line, pieces }) => line.unit.cents * pieces));
  return cents >= toCents(fee) && sum(earning.map(({ pieces }) => pieces)) >= quantity;
}

export interface Claim {
  line: OrderedLine;
  quantity: number;
  wantedId?: number;
}

/** Calculates a return, including gifts that the remaining items don't qualify for. */
export function calculateReturn(order: MallOrder, type: ApplyType, claims: Claim[]) {
  const left = order.lines.map(line => {
    const claimed = claims.find(claim => claim.line === line)?.quantity ?? 0;
    return { line, pieces: returnableQuantity(order, line) - claimed };
  });
  const isAll = left.every(({ line, pieces }) => line.source === 'GIFT' || pieces <= 0);
  const isLost = (gift: OrderedLine) =>
    order.contract.rewards.some(
      reward =>
        reward.gifts.includes(gift.skuId) &&
        claims.some(({ line }) => reward.skuIds.includes(line.skuId)) &&
        !isEarned(reward, left),
    );
  const isSentBack = type === 'SALE_RETURN' || type === 'SALE_CANCEL_BEFORE_SHIP';
  const gifts = left.filter(
    ({ line, pieces }) => isSentBack && line.source === 'GIFT' && pieces > 0 && (isAll || isLost(line)),
  );
  const all: Claim[] = [...claims, ...gifts.map(({ line, pieces }) => ({ line, quantity: pieces }))];
  const lines = all.map(({ line, quantity, wantedId }): ReversedLine => {
    const rest = remainderOfLine(order, line);
    return { line, quantity, wantedId, paid: partOf(rest.paid, quantity, rest.quantity) };
  });
  // The delivery fee is refunded if everything is cancelled before it is sent.
  const freight = isAll && type === 'SALE_CANCEL_BEFORE_SHIP' ? freightOf(order) : NOTHING;
  return { lines, freight };
}

/** Returns how the delivery was paid. */
function freightOf({ amounts, lines }: MallOrder): PaidAmounts {
  const { cash, cards } = addUp(lines.map(({ paid }) => paid));
  return { cash: amounts.due - cash, cards: amounts.cardOff - cards, points: 0 };
}

/** A discount that the buyer keeps although the remaining items don't qualify for it, in cents. */
interface Unearned {
  cents: number;
  /** Its name, and how the buyer can get the amount refunded. */
  chinese: [what: string, later: string];
  english: [what: string, later: string];
}

function unearnedOf({ rewards }: Contract, left: Left): Unearned[] {
  const lost = rewards.filter(reward => !isEarned(reward, left));
  const addOns = lost.flatMap(reward => reward.addOns);
  const spent = lost.flatMap(({ coupons }) => coupons.filter(({ status }) => status !== 'NOTUSE'));
  const savings = addOns.flatMap(({ skuId, saved }) =>
    left
      .filter(({ line }) => line.source === 'EXCHANGE' && line.skuId === skuId)
      .map(({ pieces }) => saved * pieces),
  );
  const all: Unearned[] = [
    {
      cents: sum(savings),
      chinese: ['保留的换购商品按原价计算', '之后退回换购商品时，扣除的金额一并退还。'],
      english: [
        'The add-on that you keep costs its full price',
        'You get it back if you return the add-on too.',
      ],
    },
    {
      cents: sum(spent.map(({ off = 0 }) => off)),
      chinese: ['已使用的返券按抵扣金额扣除', '之后退回用券购买的商品时，返券退回您的账户。'],
      english: [
        'What you saved with the coupons that came for it is taken off',
        'If you return what you bought with a coupon, you get the coupon back.',
      ],
    },
  ];
  return all.filter(({ cents }) => cents > 0);
}

/** Returns the reasons why the refund is lower than the price. */
export const reasonsFor = (each: Pick<Returning, 'order' | 'lines'>) =>
  unearnedOf(each.order.contract, remainderOf(each.order.contract, each));

/**
 * Whether cancelling the whole order refunds the full price. If not, the user must request a refund, which shows the
 * amount.
 */
export const isRefundedWhole = (order: MallOrder) =>
  !reasonsFor({ order, lines: order.lines.map(line => ({ ...line, line })) }).length;

/**
 * Calculates the refund for a part of a purchase. All refunds together are the price of the returned items minus
 * unearned discounts, independent of their order.
 */
function calculateRefund(contract: Contract, paid: PaidAmounts, left: Left): PaidAmounts {
  const { returns } = contract;
  const all = addUp([...returns.map(each => each.paid), paid]);
  const unearned = sum(unearnedOf(contract, left).map(({ cents }) => cents));
  const due = subtract(all, splitFee(all, unearned));
  const { cash, cards, points } = subtract(due, addUp(returns.map(({ refund }) => refund)));
  return { cash: Math.max(0, cash), cards: Math.max(0, cards), points: Math.max(0, points) };
}

/** Records a return and returns its refund. */
export function bookReturn(contract: Contract, paid: PaidAmounts) {
  const refund = calculateRefund(contract, paid, remainderOf(contract));
  contract.returns.push({ paid, refund });
  return refund;
}

/** Returns the price minus the fee. */
export function paidFor({ lines, freight, fee }: Pick<ReverseCase, 'lines' | 'freight' | 'fee'>) {
  const paid = addUp([...lines.map(line => line.paid), freight]);
  return subtract(paid, splitFee(paid, fee));
}

/** Returns the refund, which is 0 for an exchange. */
export function refundOf(each: Returning): PaidAmounts {
  const { type, order, refund } = each;
  if (type === 'SALE_EXCHANGE') return NOTHING;
  return refund ?? calculateRefund(order.contract, paidFor(each), remainderOf(order.contract, each));
}

import { DAY } from '@/utils/constants/durations';
import { Refusal } from '../../refusal';
import { covers, type OwnedCoupon, receive } from '../../seed/mall/coupons';
import { join } from '../../seed/mall/groups';
import { takeStock } from '../../seed/mall/stock';
import { findItem, findVariant } from '../../seed/mall/variants';
import { extendMembership } from '../../seed/member/cards';
import { holdPoints, movePoints, returnPoints, spendHeldPoints } from '../../seed/member/points';
import { issueCard, payWith } from '../../seed/orders/gift-cards';
import type { Bill, Contract, MallOrder, OrderedLine } from '../../seed/orders/records';
import { currentBill, isPaid } from '../../seed/orders/records';
import { bookReturn, isEarned, remainderOf } from '../../seed/orders/refunds';
import type { PaidAmounts } from '../../seed/paid-amounts';
import { randomDigits } from '../../verification';
import { type Account, nextId, type World } from '../../world';

/** Includes replacement orders, which are only visible in their return case. */
export const ordersOf = ({ mallOrders }: Account) =>
  mallOrders.flatMap(order => [order, ...order.cases.flatMap(({ replacement }) => replacement ?? [])]);

export function findOrder(account: Account, id?: number | string): MallOrder {
  const order = ordersOf(account).find(each => each.id === Number(id));
  if (!order) throw new Refusal('order.missing', '订单不存在', 'We couldn’t find this order');
  return order;
}

export const contractsOf = ({ mallOrders }: Account) => [
  ...new Set(mallOrders.map(({ contract }) => contract)),
];

export function findContract(account: Account, id?: number | string): Contract {
  const contract = contractsOf(account).find(each => each.id === Number(id));
  if (!contract) throw new Refusal('order.missing', '订单不存在', 'We couldn’t find this order');
  return contract;
}

/** Removes a quantity from the stock. A negative one adds it back. */
export function moveStock({ items, sold }: World, { skuId, unit }: OrderedLine, quantity: number) {
  const variant = findVariant(items, skuId);
  const joined = !!unit.promotion && unit.promotion.playType !== 'STRAIGHT_DOWN';
  if (variant) takeStock(sold, variant, quantity, joined);
}

/** The order number that the buyer sees. */
const numberOf = ({ orders, code }: Contract) => orders[0]?.code ?? code;

/** Reserves the coupons, gift cards and points of an order. */
export function reservePayment(world: World, account: Account, contract: Contract) {
  for (const coupon of account.mallCoupons) {
    if (contract.coupons.includes(coupon.id)) coupon.status = 'FREEZE';
  }
  for (const { id, cents } of contract.cards) {
    const card = world.giftCards.find(each => each.id === id);
    if (card) payWith(card, cents, numberOf(contract));
  }
  for (const { amounts, code } of contract.orders) {
    holdPoints(account, amounts.pointOff + amounts.points, '商城购物抵扣', code);
  }
}

/** Places orders: reserves the goods and removes them from the cart. */
export function placeContract(world: World, account: Account, contract: Contract, cartLines: number[]) {
  account.mallOrders = [...contract.orders, ...account.mallOrders];
  account.cart = account.cart.filter(({ id }) => !cartLines.includes(id));
  for (const order of contract.orders) for (const line of order.lines) moveStock(world, line, line.quantity);
  reservePayment(world, account, contract);
  const bill = currentBill(contract);
  if (bill && !bill.cents) settle(world, account, contract, bill, 'NONE');
}

/** Cancels an order: releases its goods, points and gift cards, and coupons that only applied to it. */
export function cancelOrder(world: World, account: Account, order: MallOrder, withCoupons = true) {
  const { contract, amounts, code } = order;
  order.cancelledAt = Date.now();
  for (const line of order.lines) moveStock(world, line, -line.quantity);
  const paid = { cash: amounts.due, cards: amounts.cardOff, points: amounts.pointOff + amounts.points };
  const { cash, cards, points } = isPaid(contract) ? bookReturn(contract, paid) : paid;
  returnPoints(account, points, '商城订单退回', code);
  if (isPaid(contract)) {
    order.refund = { cash, cards, points };
    world.refunds.push({ orderId: order.id, cents: cash });
  }
  returnToCards(world, contract, cards);
  if (withCoupons) returnCoupons(world, account, contract);
}

/** Refunds an amount in money, gift cards and points. */
export function refundAmounts(
  world: World,
  account: Account,
  { id: orderId, contract }: MallOrder,
  { cash, cards, points }: PaidAmounts,
  caseId?: number,
) {
  world.refunds.push({ orderId, caseId, cents: cash });
  returnToCards(world, contract, cards);
  movePoints(account, points, '商城售后退回');
}

/** Refunds an amount to the gift cards that were used. */
function returnToCards(world: World, contract: Contract, cents: number) {
  let back = cents;
  for (const used of contract.cards) {
    const card = world.giftCards.find(({ id }) => id === used.id);
    const part = Math.min(back, used.cents);
    if (card && part) payWith(card, -part, numberOf(contract));
    used.cents -= part;
    back -= part;
  }
}

/** Releases coupons if all items that they apply to were returned. Returns their ids. */
export function returnCoupons(world: World, account: Account, contract: Contract) {
  const left = remainderOf(contract);
  const isNeeded = ({ name }: OwnedCoupon) =>
    left.some(({ line }) => {
      if (line.source !== 'NORMAL') return false;
      const item = findVariant(world.items, line.skuId)?.item;
      return item && covers(name, item);
    });
  const returned = account.mallCoupons.filter(each => contract.coupons.includes(each.id) && !isNeeded(each));
  for (const coupon of returned) coupon.status = 'NOTUSE';
  contract.coupons = contract.coupons.filter(id => !returned.some(coupon => coupon.id === id));
  // Coupons earned by a purchase expire if the remaining items wouldn't earn them. Used ones were deducted from the
  // refund.
  const lost = contract.rewards.filter(reward => !isEarned(reward, left)).flatMap(({ coupons }) => coupons);
  // Coupons that distributors earned for returned items expire, too.
  const back = contract.orders
    .flatMap(({ lines }) => lines)
    .filter(line => !left.some(each => each.line === line));
  lost.push(...back.flatMap(({ id }) => world.rewardedSales.get(id) ?? []));
  for (const coupon of lost) if (coupon.status === 'NOTUSE') coupon.until = Date.now();
  return returned.map(({ id }) => id);
}

/** Closes an unpaid contract and cancels its orders. */
export function closeContract(world: World, account: Account, contract: Contract) {
  contract.closedAt = Date.now();
  for (const order of contract.orders) cancelOrder(world, account, order);
}

/** Marks a bill as paid and fulfils the contract once all bills are paid. */
export function settle(world: World, account: Account, contract: Contract, bill: Bill, channel?: string) {
  const number = nextId(world);
  Object.assign(bill, {
    paidAt: Date.now(),
    channel,
    serialNo: channel === 'NONE' ? undefined : `2026${number}`,
  });
  if (!isPaid(contract)) return;
  for (const { code } of contract.orders) spendHeldPoints(account, code);
  for (const coupon of account.mallCoupons) {
    if (contract.coupons.includes(coupon.id)) coupon.status = 'USE';
  }
  for (const reward of contract.rewards) {
    reward.coupons = Array.from({ length: reward.count }, () => receive(nextId(world), 'thanks'));
    account.mallCoupons.unshift(...reward.coupons);
  }
  for (const line of contract.orders.flatMap(order => order.lines)) {
    extendMembership(account, Math.floor(line.skuId / 100), line.quantity, () => nextId(world));
    issueCodes(world, line);
  }
  const group = world.groups.find(({ id }) => id === contract.groupId);
  const [order] = contract.orders;
  const { id, nickname = '', avatar } = account.user;
  const member = { id, name: nickname, icon: avatar, orderId: order?.id, lineId: order?.lines[0]?.id };
  if (group) join(group, member);
}

/** Creates the codes of services and gift cards. */
function issueCodes(world: World, line: OrderedLine) {
  const item = findItem(world.items, Math.floor(line.skuId / 100));
  const { businessType = '', page = {} } = item ?? {};
  const isCard = businessType === 'ELECTRONIC_GIFT_CARD';
  if (!isCard && businessType !== 'SERVICE') return;
  const expirationTime = page.serviceValidityExpireAt ?? Date.now() + (page.serviceExpireDate ?? 1095) * DAY;
  line.codes = Array.from({ length: line.quantity }, () => {
    const id = nextId(world);
    const couponCode = `KV${randomDigits(12)}`;
    if (!isCard) return { id, couponCode, expirationTime };
    const card = issueCard(id, line.unit.cents, couponCode);
    world.giftCards.push(card);
    return { id, couponCode, expirationTime: card.until };
  });
}

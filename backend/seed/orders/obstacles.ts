/*
 * Decides whether a priced purchase can go ahead, and answers with `canBuy: true` or the first
 * obstacle, as a message in two languages and a code for the app's next step. `checkPurchase` adds
 * up the pieces per variant, has `findProblem` look at the lines one by one, and then checks
 * gifts, points, the buying group and delivery. The order of the checks matters, because a buyer
 * with several obstacles is told only about the first.
 */
import type { CanBuy } from '@/services/types/trade/checkout';
import { bilingual } from '../../bilingual';
import { type BuyingGroup, isFull, isOpen } from '../mall/groups';
import { canReach } from '../mall/item-page';
import { isSent, isUpcoming } from '../mall/pricing';
import { distanceTo, SHOPS } from '../mall/shops';
import { leftInPromotion, leftOf, type Sold } from '../mall/stock';
import type { Variant } from '../mall/variants';
import { sum } from '../money';
import type { OrderLine, Purchase } from './purchase';
import { boughtOf, type MallOrder, openBill } from './records';

/** Maximum distance for same-day delivery, in kilometres. */
const MAX_DISTANCE = 30;

interface PurchaseContext {
  sold: Sold;
  /** Earlier orders of the buyer. */
  orders: MallOrder[];
  points: number;
  address?: { districtList?: { id: number | string }[]; addressLatitude?: number; addressLongitude?: number };
  isPickedUp: boolean;
  userId: number;
  group?: BuyingGroup;
}

/** With "0" the app goes back, with "90" it opens the orders, with "1" it offers another address. */
const no = (operation: CanBuy['operation'], reason: string, english: string): CanBuy =>
  bilingual({ canBuy: false, reason, operation }, { reason: english });

/**
 * `wanted` is the total of the variant in the whole purchase, not the quantity of this line. Lines
 * with 2 and 3 pieces of one variant are both checked with 5, so they can't pass the stock check
 * separately.
 */
function findProblem(
  { wish, unit }: OrderLine,
  wanted: number,
  context: PurchaseContext,
): CanBuy | undefined {
  const { variant, joins, agreed, givenBy } = wish;
  const { item, isMade } = variant;
  const { itemName, english, least, most } = item;
  if (agreed) return undefined;
  const isOver = Date.now() > (item.page.serviceValidityExpireAt ?? Number.POSITIVE_INFINITY);
  if (!isMade || item.isItemDelete || item.isFrozen || isOver) {
    return no('0', `“${itemName}”已下架`, `“${english.itemName}” is no longer on sale`);
  }
  if (isUpcoming(item)) return no('0', '活动尚未开始，请稍后再来', 'This offer hasn’t started yet');
  const isSeckill = joins && unit.promotion?.playType === 'SECKILL';
  // `openBill` finds nothing once a contract is closed or fully paid, so such orders don't block a
  // new one. The item id is the variant id without its last two digits: 1203 belongs to item 12.
  const isUnpaid = ({ contract, lines }: MallOrder) =>
    openBill(contract) && lines.some(({ skuId }) => Math.floor(skuId / 100) === item.id);
  if (isSeckill && context.orders.some(isUnpaid)) {
    return no(
      '90',
      '您有该秒杀商品的待付款订单，请先完成支付',
      'You already have an unpaid order for this offer. Please pay for it first.',
    );
  }
  const left = (unit.promotion && joins ? leftInPromotion : leftOf)(context.sold, variant);
  if (wanted > left) {
    return left
      ? no('0', `“${itemName}”库存不足，仅剩 ${left} 件`, `Only ${left} of “${english.itemName}” left`)
      : no('0', `“${itemName}”已售罄`, `“${english.itemName}” is sold out`);
  }
  // Earlier orders count unless they were closed or cancelled, so unpaid ones use up the limit
  // too. With a limit of 5 and 3 pieces bought before, 2 more pass and 3 are refused. Gifts and
  // add-ons have no limit, nor do items where `most` is missing or 0.
  if (!givenBy && most && wanted + boughtOf(context.orders, item.id) > most) {
    return no(
      '0',
      `“${itemName}”每人限购 ${most} 件`,
      `Each buyer can have ${most} of “${english.itemName}”`,
    );
  }
  if (least && wanted < least) {
    return no('0', `“${itemName}”${least} 件起售`, `Please order at least ${least} of “${english.itemName}”`);
  }
  return undefined;
}

/**
 * Returns 0 if the shop isn't of type O2O or a coordinate is missing, so that the comparison with
 * `MAX_DISTANCE` has no effect then.
 */
function findDistance({ shop }: OrderLine['wish']['variant']['item'], { address }: PurchaseContext) {
  const { addressLatitude: lat, addressLongitude: lon } = address ?? {};
  return SHOPS[shop].shopType === 'O2O' && lat && lon ? distanceTo(SHOPS[shop], lat, lon) : 0;
}

/** Checks whether the purchase is possible. */
export function checkPurchase(purchase: Purchase, context: PurchaseContext): CanBuy {
  const { lines, campaigns, pricePoints } = purchase;
  const wanted = new Map<number, number>();
  for (const { wish } of lines) {
    wanted.set(wish.variant.id, (wanted.get(wish.variant.id) ?? 0) + wish.quantity);
  }
  const quantityOf = ({ id }: Variant) => wanted.get(id) ?? 0;
  for (const line of lines) {
    const problem = findProblem(line, quantityOf(line.wish.variant), context);
    if (problem) return problem;
  }
  const given = lines.filter(({ wish }) => wish.givenBy);
  for (const { wish } of given) {
    // A campaign that isn't in the list allows 0 pieces, so its gifts are refused. Quantities are
    // added up over the lines of a campaign: 1 and 2 pieces exceed an allowance of 2.
    const earned = campaigns.find(({ campaign }) => campaign === wish.givenBy)?.allowed ?? 0;
    if (
      sum(given.filter(each => each.wish.givenBy === wish.givenBy).map(each => each.wish.quantity)) > earned
    ) {
      return no(
        '0',
        '赠品或换购条件已不满足，请返回重新选择',
        'This gift or add-on no longer applies to your order. Please choose again.',
      );
    }
  }
  if (pricePoints > context.points) {
    return no('0', '可用积分不足', 'You don’t have enough points');
  }
  const { group, userId } = context;
  // Comes before the membership check, so that a buyer with an open bill is sent to the orders to
  // pay, not told to invite friends.
  if (group && context.orders.some(({ contract }) => contract.groupId === group.id && openBill(contract))) {
    return no(
      '90',
      '您有该团的待付款订单，请先完成支付',
      'You already have an unpaid order in this group. Please pay for it first.',
    );
  }
  if (group?.members.some(({ id }) => id === userId)) {
    return no(
      '0',
      '您已在该团中，快邀请好友参团吧',
      'You’re in this group already. Why not invite a friend?',
    );
  }
  if (group && (isFull(group) || !isOpen(group))) {
    return no('0', '当前拼团已结束，请重新开团', 'This group is closed. Please start a new one.');
  }
  // Stays empty for a pick-up, which skips both the district and the distance check.
  const sent = context.isPickedUp ? [] : lines.filter(({ wish }) => isSent(wish.variant.item));
  const tooFar = sent.find(
    ({ wish }) =>
      !canReach(wish.variant.item, context.address?.districtList?.[0]?.id) ||
      findDistance(wish.variant.item, context) > MAX_DISTANCE,
  );
  if (tooFar) {
    const { itemName, english } = tooFar.wish.variant.item;
    return no('1', `“${itemName}”无法配送到该地址`, `We can’t deliver “${english.itemName}” to this address`);
  }
  return { canBuy: true };
}

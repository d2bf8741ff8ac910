import { couponOf, covers, type OwnedCoupon } from '../mall/coupons';
import type { MallItem } from '../mall/items';
import {
  type Basket,
  type Buyer,
  deliveryOf,
  divide,
  hasFee,
  type PricedLine,
  priceBasket,
  restOf,
  share,
  type Wish,
} from '../mall/pricing';
import { SHOPS, type ShopName } from '../mall/shops';
import { sum, toCents } from '../money';
import { isUsable, type OwnedCard } from './gift-cards';

export interface OrderWish extends Wish {
  /** Its place in the purchase. */
  key: number;
  cartLineId?: number;
  /** Who has recommended it. */
  distributorId?: number;
}
export type OrderLine = PricedLine<OrderWish>;

/** What the buyer can pay with beside money. */
interface Purse {
  buyer: Buyer;
  points: number;
  coupons: OwnedCoupon[];
  cards: OwnedCard[];
}

/** What of it is used. A coupon is named by its id, null stands for none, and nothing for the best one. */
export interface Choices {
  /** Several only for what is bought for several passengers. */
  platformCoupons?: number[] | null;
  /** By the id of the shop. */
  shopCoupons?: Record<string, number | null | undefined>;
  points?: number;
  /** In this order. */
  cards?: number[];
  isPickedUp?: boolean;
  /** A code pays for everything. */
  isPaidByCode?: boolean;
}

/** Of a pre-sale in two stages, coupons, points, cards and the delivery belong to the balance. */
export type Stage = 'WHOLE' | 'DEPOSIT' | 'BALANCE';

export interface CouponUse {
  coupon: OwnedCoupon;
  /** What it takes off, or would. Nothing when it can't be used. */
  off: number;
  isUsed: boolean;
}

/** In cents: the fee, and who pays it in the buyer's place. */
export interface Delivery {
  fee: number;
  byShop: number;
  byMembership: number;
  byCoupon: number;
}

/** What is bought of one shop. */
export interface ShopPart {
  shop: ShopName;
  lines: OrderLine[];
  delivery: Delivery;
  coupons: CouponUse[];
}

export interface Purchase {
  stage: Stage;
  parts: ShopPart[];
  lines: OrderLine[];
  campaigns: Basket<OrderWish>['campaigns'];
  /** Of the whole mall. */
  coupons: CouponUse[];
  /** The most points that can be used, and those that are. A point is a cent. */
  maxPoints: number;
  usedPoints: number;
  cards: { card: OwnedCard; cents: number }[];
  /** What is paid now. */
  due: number;
  /** What points are paid for beside the money. */
  pricePoints: number;
}

const itemOf = ({ wish }: OrderLine): MallItem => wish.variant.item;

/** Nobody buys gift cards with gift cards, or with points. */
const isMoney = (line: OrderLine) => itemOf(line).businessType === 'ELECTRONIC_GIFT_CARD';

export const stillToPay = ({ fee, byShop, byMembership, byCoupon }: Delivery) =>
  fee - byShop - byMembership - byCoupon;

/** What a line costs in the end, and what lines do that are sent together. */
export const costOf = (line: OrderLine) => restOf(line) + line.tax;
export const dueFor = (lines: OrderLine[], delivery: Delivery) =>
  sum(lines.map(costOf)) + stillToPay(delivery);

export const depositOf = (lines: OrderLine[]) =>
  sum(lines.map(({ wish, unit }) => toCents(unit.promotion?.deposit) * wish.quantity));

/** Prices a purchase to the last cent, for the page that confirms it and for the order alike. */
export function pricePurchase(
  wishes: OrderWish[],
  purse: Purse,
  choices: Choices = {},
  stage: Stage = 'WHOLE',
): Purchase {
  const { buyer } = purse;
  const { lines, campaigns, points: pricePoints } = priceBasket(wishes, buyer);
  if (choices.isPaidByCode) share(sum(lines.map(restOf)), lines, 'platformOff');
  const isDeposit = stage === 'DEPOSIT';
  const deposit = stage === 'WHOLE' ? 0 : depositOf(lines);
  const owned = isDeposit ? [] : purse.coupons.filter(({ status }) => status === 'NOTUSE');
  const couponsOf = (shop?: ShopName) => owned.filter(({ name }) => couponOf(name).shop === shop);

  const parts = [...new Set(lines.map(line => itemOf(line).shop))].map((shop): ShopPart => {
    const own = lines.filter(line => itemOf(line).shop === shop);
    const sent = own.filter(line => hasFee(itemOf(line)));
    const isDelivered = sent.length > 0 && !choices.isPickedUp && !isDeposit;
    const coupons = weigh(couponsOf(shop), own, wishFor(choices.shopCoupons?.[SHOPS[shop].id]));
    use(coupons, own, 'shopCouponOff');
    const delivery = isDelivered
      ? deliveryOf(shop, sum(sent.map(({ cents }) => cents)), buyer)
      : { fee: 0, byShop: 0, byMembership: 0 };
    return { shop, lines: own, delivery: { ...delivery, byCoupon: 0 }, coupons };
  });

  // Points and a coupon of the whole mall exclude each other.
  const payable = isDeposit ? [] : lines.filter(line => !isMoney(line) && !line.unit.points);
  const mostPoints = Math.min(purse.points - pricePoints, sum(payable.map(restOf)) - deposit);
  const maxPoints = mostPoints < 100 ? 0 : mostPoints;
  const usedPoints = Math.min(choices.points ?? 0, maxPoints);
  const freight = sum(parts.map(({ delivery }) => stillToPay(delivery)));
  // Each passenger has a coupon, or nobody has. The buyer decides that.
  const people = sum(lines.filter(line => isCouponForEach(itemOf(line))).map(({ wish }) => wish.quantity));
  const { platformCoupons: wanted = people ? null : undefined } = choices;
  const coupons = weigh(couponsOf(), lines, usedPoints ? null : wanted, freight, people);
  use(coupons, lines, 'platformCouponOff');
  const forFreight = coupons.find(({ coupon, isUsed }) => isUsed && isForFreight(coupon));
  const fees = divide(
    forFreight?.off ?? 0,
    parts.map(({ delivery }) => stillToPay(delivery)),
  );
  for (const [index, { delivery }] of parts.entries()) delivery.byCoupon = fees[index] ?? 0;
  share(usedPoints, payable, 'pointOff');

  const total = sum(parts.map(part => dueFor(part.lines, part.delivery)));
  let forCards = isDeposit ? 0 : total - deposit - sum(lines.filter(isMoney).map(restOf));
  const cards = (choices.cards ?? []).flatMap(id => {
    const card = purse.cards.find(each => each.id === id && isUsable(each));
    const cents = Math.min(card?.left ?? 0, forCards);
    forCards -= cents;
    return card && cents ? { card, cents } : [];
  });
  const paid = sum(cards.map(({ cents }) => cents));
  const due = isDeposit ? deposit : Math.max(0, total - paid - deposit);
  return { stage, parts, lines, campaigns, coupons, maxPoints, usedPoints, cards, due, pricePoints };
}

const wishFor = (id?: number | null) => (typeof id === 'number' ? [id] : id);

/** Whether coupons are for a passenger each. */
export const isCouponForEach = ({ businessType }: MallItem) => businessType.endsWith('RANDOM_PRODUCT');

const isForFreight = ({ name }: OwnedCoupon) => couponOf(name).kind === 'SHIPPING';

/** Takes off what the chosen coupon is worth, where it is good. Of several the last ones may find less to take. */
function use(coupons: CouponUse[], lines: OrderLine[], field: 'shopCouponOff' | 'platformCouponOff') {
  for (const { coupon, off, isUsed } of coupons) {
    const covered = coveredBy(coupon, lines);
    if (isUsed && !isForFreight(coupon)) share(Math.min(off, sum(covered.map(restOf))), covered, field);
  }
}

const coveredBy = ({ name }: OwnedCoupon, lines: OrderLine[]) =>
  lines.filter(line => covers(name, itemOf(line)) && !line.wish.givenBy);

/** What each coupon would take off these lines, and which one does: one for each passenger, where there are any. */
function weigh(
  owned: OwnedCoupon[],
  lines: OrderLine[],
  wanted?: number[] | null,
  freight = 0,
  people = 0,
): CouponUse[] {
  const now = Date.now();
  const offers = owned
    .filter(({ from, until }) => from <= now && now < until)
    .map(coupon => ({ coupon, off: offOf(coupon, lines, freight), isUsed: false }))
    .sort((one, other) => other.off - one.off);
  const chosen = offers.filter(({ coupon }) => wanted === undefined || wanted?.includes(coupon.id));
  for (const offer of chosen.slice(0, people || 1)) offer.isUsed = offer.off > 0;
  return offers;
}

function offOf(coupon: OwnedCoupon, lines: OrderLine[], freight: number) {
  const { kind, value, fee, quantity = 0 } = couponOf(coupon.name);
  const covered = coveredBy(coupon, lines);
  const cents = sum(covered.map(restOf));
  const pieces = sum(covered.map(({ wish }) => wish.quantity));
  if (!covered.length || cents < toCents(fee) || pieces < quantity) return 0;
  if (kind === 'SHIPPING') return Math.min(toCents(value), freight);
  return kind === 'DISCOUNT' ? Math.round(cents * (1 - value / 10)) : Math.min(toCents(value), cents);
}

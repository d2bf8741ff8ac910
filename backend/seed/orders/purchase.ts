import { couponOf, covers, type OwnedCoupon } from '../mall/coupons';
import type { MallItem } from '../mall/items';
import {
  amountAfterDiscounts,
  type Basket,
  type Buyer,
  deliveryOf,
  divide,
  hasDeliveryFee,
  type PricedLine,
  priceBasket,
  share,
  type Wish,
} from '../mall/pricing';
import { SHOPS, type ShopName } from '../mall/shops';
import { sum, toCents } from '../money';
import { isUsable, type OwnedCard } from './gift-cards';

export interface OrderWish extends Wish {
  /** Position in the purchase. */
  key: number;
  cartLineId?: number;
  /** The distributor who recommended it. */
  distributorId?: number;
}
export type OrderLine = PricedLine<OrderWish>;

/** Points, coupons and gift cards of the buyer. */
interface BuyerFunds {
  buyer: Buyer;
  points: number;
  coupons: OwnedCoupon[];
  cards: OwnedCard[];
}

/** The buyer's selection. Coupons are ids, null means none, undefined the best one. */
export interface Choices {
  /** Several only for purchases for several passengers. */
  platformCoupons?: number[] | null;
  /** By shop id. */
  shopCoupons?: Record<string, number | null | undefined>;
  points?: number;
  /** In order of use. */
  cards?: number[];
  isPickedUp?: boolean;
  /** A partner's code pays for everything. */
  isPaidByCode?: boolean;
}

/** In a pre-sale with a deposit, coupons, points, gift cards and delivery are part of the balance. */
export type Stage = 'WHOLE' | 'DEPOSIT' | 'BALANCE';

export interface CouponUse {
  coupon: OwnedCoupon;
  /** Possible discount in cents, 0 if it can't be used. */
  off: number;
  isUsed: boolean;
}

/** Delivery fee in cents, and the parts that the buyer doesn't pay. */
export interface Delivery {
  fee: number;
  byShop: number;
  byMembership: number;
  byCoupon: number;
}

/** The part of a purchase from one shop. */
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
  /** Coupons of the mall. */
  coupons: CouponUse[];
  /** Maximum number of points for a discount. A point is one cent. */
  maxPoints: number;
  usedPoints: number;
  cards: { card: OwnedCard; cents: number }[];
  /** Amount due now. */
  due: number;
  /** Points that are part of the price. */
  pricePoints: number;
}

const itemOf = ({ wish }: OrderLine): MallItem => wish.variant.item;

/** Gift cards can't be bought with gift cards or points. */
const isGiftCard = (line: OrderLine) => itemOf(line).businessType === 'ELECTRONIC_GIFT_CARD';

export const stillToPay = ({ fee, byShop, byMembership, byCoupon }: Delivery) =>
  fee - byShop - byMembership - byCoupon;

/** Final price of a line. `dueFor` adds the delivery. */
export const costOf = (line: OrderLine) => amountAfterDiscounts(line) + line.tax;
export const dueFor = (lines: OrderLine[], delivery: Delivery) =>
  sum(lines.map(costOf)) + stillToPay(delivery);

export const depositOf = (lines: OrderLine[]) =>
  sum(lines.map(({ wish, unit }) => toCents(unit.promotion?.deposit) * wish.quantity));

/** Calculates the prices of a purchase, for the confirmation page and the order. */
export function pricePurchase(
  wishes: OrderWish[],
  funds: BuyerFunds,
  choices: Choices = {},
  stage: Stage = 'WHOLE',
): Purchase {
  const { buyer } = funds;
  const { lines, campaigns, points: pricePoints } = priceBasket(wishes, buyer);
  if (choices.isPaidByCode) share(sum(lines.map(amountAfterDiscounts)), lines, 'platformOff');
  const isDeposit = stage === 'DEPOSIT';
  const deposit = stage === 'WHOLE' ? 0 : depositOf(lines);
  const owned = isDeposit ? [] : funds.coupons.filter(({ status }) => status === 'NOTUSE');
  const couponsOf = (shop?: ShopName) => owned.filter(({ name }) => couponOf(name).shop === shop);

  const parts = [...new Set(lines.map(line => itemOf(line).shop))].map((shop): ShopPart => {
    const own = lines.filter(line => itemOf(line).shop === shop);
    const sent = own.filter(line => hasDeliveryFee(itemOf(line)));
    const isDelivered = sent.length > 0 && !choices.isPickedUp && !isDeposit;
    const coupons = evaluateCoupons(
      couponsOf(shop),
      own,
      toRequestedIds(choices.shopCoupons?.[SHOPS[shop].id]),
    );
    applyCoupons(coupons, own, 'shopCouponOff');
    const delivery = isDelivered
      ? deliveryOf(shop, sum(sent.map(({ cents }) => cents)), buyer)
      : { fee: 0, byShop: 0, byMembership: 0 };
    return { shop, lines: own, delivery: { ...delivery, byCoupon: 0 }, coupons };
  });

  // Points and a coupon of the mall can't be combined.
  const payable = isDeposit ? [] : lines.filter(line => !isGiftCard(line) && !line.unit.points);
  const mostPoints = Math.min(funds.points - pricePoints, sum(payable.map(amountAfterDiscounts)) - deposit);
  const maxPoints = mostPoints < 100 ? 0 : mostPoints;
  const usedPoints = Math.min(choices.points ?? 0, maxPoints);
  const freight = sum(parts.map(({ delivery }) => stillToPay(delivery)));
  // Coupons per passenger are never selected automatically.
  const people = sum(lines.filter(line => isCouponForEach(itemOf(line))).map(({ wish }) => wish.quantity));
  const { platformCoupons: wanted = people ? null : undefined } = choices;
  const coupons = evaluateCoupons(couponsOf(), lines, usedPoints ? null : wanted, freight, people);
  applyCoupons(coupons, lines, 'platformCouponOff');
  const forFreight = coupons.find(({ coupon, isUsed }) => isUsed && isForFreight(coupon));
  const fees = divide(
    forFreight?.off ?? 0,
    parts.map(({ delivery }) => stillToPay(delivery)),
  );
  for (const [index, { delivery }] of parts.entries()) delivery.byCoupon = fees[index] ?? 0;
  share(usedPoints, payable, 'pointOff');

  const total = sum(parts.map(part => dueFor(part.lines, part.delivery)));
  let forCards = isDeposit ? 0 : total - deposit - sum(lines.filter(isGiftCard).map(amountAfterDiscounts));
  const cards = (choices.cards ?? []).flatMap(id => {
    const card = funds.cards.find(each => each.id === id && isUsable(each));
    const cents = Math.min(card?.left ?? 0, forCards);
    forCards -= cents;
    return card && cents ? { card, cents } : [];
  });
  const paid = sum(cards.map(({ cents }) => cents));
  const due = isDeposit ? deposit : Math.max(0, total - paid - deposit);
  return { stage, parts, lines, campaigns, coupons, maxPoints, usedPoints, cards, due, pricePoints };
}

const toRequestedIds = (id?: number | null) => (typeof id === 'number' ? [id] : id);

/** Whether each passenger needs a coupon. */
export const isCouponForEach = ({ businessType }: MallItem) => businessType.endsWith('RANDOM_PRODUCT');

const isForFreight = ({ name }: OwnedCoupon) => couponOf(name).kind === 'SHIPPING';

/** Applies the selected coupons. If there are several, less may be left for the last ones. */
function applyCoupons(
  coupons: CouponUse[],
  lines: OrderLine[],
  field: 'shopCouponOff' | 'platformCouponOff',
) {
  for (const { coupon, off, isUsed } of coupons) {
    const covered = linesCoveredBy(coupon, lines);
    if (isUsed && !isForFreight(coupon))
      share(Math.min(off, sum(covered.map(amountAfterDiscounts))), covered, field);
  }
}

const linesCoveredBy = ({ name }: OwnedCoupon, lines: OrderLine[]) =>
  lines.filter(line => covers(name, itemOf(line)) && !line.wish.givenBy);

/** Returns the discount of each coupon and selects one, or one per passenger. */
function evaluateCoupons(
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
  const covered = linesCoveredBy(coupon, lines);
  const cents = sum(covered.map(amountAfterDiscounts));
  const pieces = sum(covered.map(({ wish }) => wish.quantity));
  if (!covered.length || cents < toCents(fee) || pieces < quantity) return 0;
  if (kind === 'SHIPPING') return Math.min(toCents(value), freight);
  return kind === 'DISCOUNT' ? Math.round(cents * (1 - value / 10)) : Math.min(toCents(value), cents);
}

/*
 * Turns a priced purchase into an unpaid contract with its bills and orders. `createContract`
 * first builds the contract with one bill, then lets `divideOrders` split the lines and the gift
 * card money, and finally adds a second bill for a deposit, since the balance depends on the
 * totals of the orders. Contract and orders refer to each other, so the contract must exist before
 * its orders. Creating a contract also writes to the coupons of the purchase. All amounts are in
 * cents.
 */
import type { InvoiceTitle } from '@/services/types/basic';
import { MINUTE } from '@/utils/constants/durations';
import { divide, isSent, type PricedLine, priceOf } from '../mall/pricing';
import { SHOPS } from '../mall/shops';
import { sum } from '../money';
import { NOTHING, type PaidAmounts } from '../paid-amounts';
import { createFlightProduct, type FlightProduct } from './flight-products';
import { costOf, type Delivery, dueFor, type OrderLine, type Purchase, stillToPay } from './purchase';
import type { Amounts, Bill, Contract, MallOrder, OrderedLine, Parcel } from './records';

const NO_DELIVERY: Delivery = { fee: 0, byShop: 0, byMembership: 0, byCoupon: 0 };

export function amountsOf(lines: OrderLine[], delivery: Delivery, cardOff = 0): Amounts {
  // Accepts only fields that exist both on a priced line and in the totals, so a misspelt field
  // doesn't compile.
  const total = (field: keyof PricedLine & keyof Amounts) => sum(lines.map(line => line[field]));
  return {
    ...delivery,
    goods: sum(lines.map(({ cents }) => cents)),
    tax: total('tax'),
    points: total('points'),
    shopOff: total('shopOff'),
    shopCouponOff: total('shopCouponOff'),
    platformOff: total('platformOff'),
    platformCouponOff: total('platformCouponOff'),
    pointOff: total('pointOff'),
    cardOff,
    due: dueFor(lines, delivery) - cardOff,
  };
}

/** Divides a purchase into orders: one per shop for goods, and one for each service, card or flight. */
export function divideOrders({ parts, cards }: Purchase) {
  const orders = parts.flatMap(({ shop, lines, delivery }) => {
    // Goods that are sent stay together and carry the delivery fee of the shop. Every other line
    // becomes an order of its own without a fee, so two parcel items and a voucher from one shop
    // make two orders.
    const sent = lines.filter(({ wish }) => isSent(wish.variant.item));
    const others = lines.filter(line => !sent.includes(line));
    return [
      ...(sent.length ? [{ shop, lines: sent, delivery }] : []),
      ...others.map(line => ({ shop, lines: [line], delivery: NO_DELIVERY })),
    ];
  });
  // What is left on the gift cards, used up order by order. With 10,000 on the cards and orders of
  // 7,000 and 5,000, the first gets 7,000 and the second 3,000.
  let fromCards = sum(cards.map(({ cents }) => cents));
  return orders.map(({ shop, lines, delivery }) => {
    const isGiftCard = lines[0]?.wish.variant.item.businessType === 'ELECTRONIC_GIFT_CARD';
    // A gift card can't be paid for with another one, so its order leaves the money to the next
    // orders.
    const cardOff = isGiftCard ? 0 : Math.min(fromCards, dueFor(lines, delivery));
    fromCards -= cardOff;
    // Gift cards also pay for the delivery.
    const shares = divide(cardOff, [...lines.map(costOf), stillToPay(delivery)]);
    // `shares` has one entry more than `lines`, the one for delivery, which isn't part of any
    // line. Cash and cards of a line therefore add up to its `costOf`.
    const paid = lines.map((line, index): PaidAmounts => {
      const fromCard = shares[index] ?? 0;
      return { cash: costOf(line) - fromCard, cards: fromCard, points: line.points + line.pointOff };
    });
    return { shop, lines, paid, amounts: amountsOf(lines, delivery, cardOff) };
  });
}

/** Categories of large items, which are sent separately. */
const LARGE_CATEGORIES = [6111, 6112, 6511, 6621];

/**
 * `lines` and `sold` must have the same order, because the category of a line is looked up by its
 * index. Returns at most two parcels, the large one first, and `leavesAt` sends them in that
 * order.
 */
function pack(lines: OrderedLine[], sold: OrderLine[], newId: () => number): Parcel[] {
  const isLarge = (_: OrderedLine, index: number) =>
    LARGE_CATEGORIES.includes(sold[index]?.wish.variant.item.frontCategoryId ?? 0);
  const large = lines.filter(isLarge);
  // Filters by membership, and both filters start from the full list, so the indexes passed to
  // `isLarge` stay valid.
  const small = lines.filter(line => !large.includes(line));
  return [large, small].filter(each => each.length).map(each => ({ id: newId(), lines: each }));
}

export interface Buying
  extends Pick<
      Contract,
      'buyerId' | 'tradeType' | 'isPickedUp' | 'address' | 'pickupPhone' | 'presaleMobile' | 'groupId'
    >,
    Partial<Pick<FlightProduct, 'passengers' | 'contact'>> {
  /** Id of the previewed contract. */
  id: number;
  /** By shop id. */
  notes?: Record<string, string | undefined>;
  /**
   * Looked up by shop id like the notes, so if a shop's lines are divided into several orders,
   * each gets the same slot, note and invoice.
   */
  slots?: Record<string, string | undefined>;
  invoices?: Record<string, InvoiceTitle | undefined>;
}

/** Saves the discount of each selected coupon and returns their ids. */
export const spendCoupons = (purchase: Purchase) =>
  [purchase, ...purchase.parts].flatMap(({ coupons }) =>
    coupons.flatMap(({ coupon, off, isUsed }) => {
      // A coupon that isn't used keeps its `off` and is left out of the ids.
      if (!isUsed) return [];
      coupon.off = off;
      return coupon.id;
    }),
  );

/** Creates unpaid orders for a purchase. */
export function createContract(
  purchase: Purchase,
  { notes = {}, slots = {}, invoices = {}, passengers, contact, ...buying }: Buying,
  newId: () => number,
  now = Date.now(),
): Contract {
  // Only the first line decides on the promotion, and with it the time to pay and whether there is
  // a balance.
  const promotion = purchase.lines[0]?.unit.promotion;
  const minutes = promotion?.playType === 'SECKILL' ? 10 : 30;
  // Draws two new ids per bill. `from` and `until` limit the time in which it can be paid.
  const bill = (cents: number, from: number, until: number, isStarted: boolean): Bill => ({
    payUniqueKey: newId(),
    paymentOrderId: newId(),
    cents,
    from,
    until,
    isStarted,
  });
  const contract: Contract = {
    ...buying,
    // A copy, so that changing the saved address doesn't change the order.
    address: buying.address && { ...buying.address },
    code: `HT${buying.id}`,
    orderedAt: now,
    bills: [bill(purchase.due, now, now + minutes * MINUTE, true)],
    orders: [],
    coupons: spendCoupons(purchase),
    cards: purchase.cards.map(({ card, cents }) => ({ id: card.id, cents })),
    rewards: purchase.campaigns
      .filter(({ isMet }) => isMet)
      .map(({ campaign, lines, details: { fee, quantity, discount = 0 } }) => ({
        skuIds: lines.map(({ wish }) => wish.variant.id),
        fee,
        quantity,
        count: campaign.key === 'full.rebate' ? discount : 0,
        coupons: [],
        gifts: purchase.lines
          .filter(line => line.wish.givenBy === campaign && sourceOf(line) === 'GIFT')
          .map(({ wish }) => wish.variant.id),
        addOns: purchase.lines
          .filter(line => line.wish.givenBy === campaign && sourceOf(line) === 'EXCHANGE')
          .map(({ wish: { variant }, unit }) => ({
            skuId: variant.id,
            saved: Math.max(0, priceOf(variant).cents - unit.cents),
          })),
      })),
    returns: [],
  };
  contract.orders = divideOrders(purchase).map(({ shop, lines: sold, paid, amounts }): MallOrder => {
    const id = newId();
    const lines = sold.map(
      (line, index): OrderedLine => ({
        id: newId(),
        skuId: line.wish.variant.id,
        quantity: line.wish.quantity,
        unit: line.unit,
        paid: paid[index] ?? NOTHING,
        source: sourceOf(line),
        distributorId: line.wish.distributorId,
      }),
    );
    // The order number below takes eight digits of the timestamp and adds the id, which keeps
    // numbers of the same moment apart: 1712345678901 and id 72001 give SC1234567872001.
    const shopId = SHOPS[shop].id;
    return {
      id,
      code: `SC${now.toString().slice(2, 10)}${id}`,
      contract,
      shop,
      lines,
      amounts,
      postponed: 0,
      cases: [],
      flight: sold[0] && createFlightProduct(sold[0].wish.variant, { passengers, contact }, `${id}`, now),
      parcels: sold.some(({ wish }) => isSent(wish.variant.item)) ? pack(lines, sold, newId) : [],
      note: notes[shopId],
      slot: slots[shopId],
      invoice: invoices[shopId],
    };
  });
  // The first bill covers just the deposit. If the orders come to 50,000 and the deposit is
  // 10,000, the second bill is 40,000, payable in the period of the promotion.
  if (purchase.stage === 'DEPOSIT' && promotion) {
    const total = sum(contract.orders.map(({ amounts }) => amounts.due));
    contract.bills.push(bill(total - purchase.due, promotion.balanceFrom, promotion.balanceUntil, false));
  }
  return contract;
}

/**
 * Lines that the buyer chose have no `givenBy`. Among those from a campaign, add-ons bought at a
 * reduced price are told apart from free gifts by the key of the campaign.
 */
export function sourceOf({ wish }: OrderLine): OrderedLine['source'] {
  if (!wish.givenBy) return 'NORMAL';
  return wish.givenBy.key === 'emit.exchange' ? 'EXCHANGE' : 'GIFT';
}

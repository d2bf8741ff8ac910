import type { CampaignDetails } from '@/services/types/trade/campaigns';
import { sum, toCents } from '../money';
import { CAMPAIGNS, type Campaign, type Step } from './campaigns';
import type { MallItem } from './items';
import type { Promotion } from './promotions';
import { SHOPS, type ShopName } from './shops';
import { isForeign, typeOf, type Variant } from './variants';

/** The buyer's properties that affect prices. */
export interface Buyer {
  /** Has the paid membership with member prices. */
  isPaid?: boolean;
}

/** Returns the item's current or next promotion. */
export const promotionOf = ({ promotion }: MallItem, now = Date.now()): Promotion | undefined =>
  promotion && now < promotion.endAt ? promotion : undefined;

export const isRunning = ({ startAt }: Promotion, now = Date.now()) => now >= startAt;

/** Whether the item can't be bought before its promotion starts. */
export function isUpcoming(item: MallItem) {
  const promotion = promotionOf(item);
  if (!promotion || promotion.playType === 'STRAIGHT_DOWN') return false;
  return !isRunning(promotion) && !promotion.sellsBefore;
}

export interface UnitPrice {
  cents: number;
  /** In addition to the money. */
  points: number;
  isMemberPrice: boolean;
  /** Promotion that lowers the price. */
  promotion?: Promotion;
}

export const ordinaryCents = ({ item, more }: Variant) => toCents(item.price + more);
/** Crossed-out price in yuan, if any. */
export const formerPriceOf = ({ item: { originalPrc }, more }: Variant) => originalPrc && originalPrc + more;
export const promotionCents = ({ item, more }: Variant) => toCents(item.promotionPrice + more);
export const memberCents = ({ item, more }: Variant) =>
  item.memberPrc === undefined ? undefined : toCents(item.memberPrc + more);

/**
 * Returns the price of a piece, or of one step for items sold by weight. Price cuts apply to everybody. Flash sales,
 * group purchases and pre-sales only apply with `joins`. A pre-sale stays a pre-sale even at the member price.
 */
export function priceOf(variant: Variant, { isPaid }: Buyer = {}, joins = false): UnitPrice {
  const running = promotionOf(variant.item);
  const promotion =
    running && isRunning(running) && (joins || running.playType === 'STRAIGHT_DOWN') ? running : undefined;
  const cents = promotion ? promotionCents(variant) : ordinaryCents(variant);
  const member = isPaid ? memberCents(variant) : undefined;
  const points = variant.item.pointPrc ?? 0;
  const isMemberPrice = member !== undefined && member < cents;
  return {
    cents: isMemberPrice ? member : cents,
    points,
    isMemberPrice,
    promotion: isMemberPrice && promotion?.playType !== 'PRESELL' ? undefined : promotion,
  };
}

/** Import tax on foreign goods. */
const TAX_RATE = 0.091;

export const taxOn = (item: MallItem, cents: number) =>
  isForeign(item) && item.page.taxRateBearer !== 'SELLER' ? Math.round(cents * TAX_RATE) : 0;

/** Whether the item is delivered. Services and codes aren't. */
export const isSent = (item: MallItem) => typeOf(item) === 'COMMON' || typeOf(item) === 'GIFT';

/** Items for points have free delivery. */
export const hasDeliveryFee = (item: MallItem) => isSent(item) && !item.pointPrc;

/** Returns the delivery fee of a shop for an order value, and who pays it instead of the buyer. */
export function deliveryOf(shop: ShopName, cents: number, { isPaid }: Buyer) {
  const { fee, freeFrom } = SHOPS[shop].delivery;
  const isFree = cents >= toCents(freeFrom);
  return {
    fee: toCents(fee),
    byShop: isFree ? toCents(fee) : 0,
    byMembership: isPaid && !isFree ? toCents(fee) : 0,
  };
}

/** An item that the user wants to buy. */
export interface Wish {
  variant: Variant;
  quantity: number;
  /** Takes part in the item's promotion. */
  joins?: boolean;
  /** Price that was agreed earlier. */
  agreed?: UnitPrice;
  /** Not selected, so it doesn't count. */
  isUnselected?: boolean;
  /** Campaign, if this is a gift or add-on. */
  givenBy?: Campaign;
  /** Selected campaign, null for none. */
  shopCampaign?: number | null;
  platformCampaign?: number | null;
}

/** Discounts of a line, in the order in which they are applied. */
const NOTHING_OFF = { shopOff: 0, platformOff: 0, shopCouponOff: 0, platformCouponOff: 0, pointOff: 0 };
type Deductions = typeof NOTHING_OFF;

export interface PricedLine<Wanted extends Wish = Wish> extends Deductions {
  wish: Wanted;
  unit: UnitPrice;
  /** Total before discounts. */
  cents: number;
  points: number;
  tax: number;
  /** Possible campaigns. The selected ones follow. */
  options: Campaign[];
  shopCampaign?: Campaign;
  platformCampaign?: Campaign;
}

/** Progress of the lines in a campaign. */
export interface Progress<Wanted extends Wish = Wish> {
  campaign: Campaign;
  lines: PricedLine<Wanted>[];
  isMet: boolean;
  /** Discount in cents. */
  off: number;
  /** Allowed number of gifts or add-ons. `chosen` is the selected number. */
  allowed: number;
  chosen: number;
  details: CampaignDetails;
}

export interface Basket<Wanted extends Wish = Wish> {
  lines: PricedLine<Wanted>[];
  campaigns: Progress<Wanted>[];
  /** Total of the selected lines before campaigns. */
  goods: number;
  points: number;
  tax: number;
  shopOff: number;
  platformOff: number;
}

const amountOf = (unit: number, quantity: number, { kilos = 1 }: MallItem) =>
  Math.round((unit * quantity) / kilos);

/** Calculates the prices of a cart or purchase. */
export function priceBasket<Wanted extends Wish>(wishes: Wanted[], buyer: Buyer): Basket<Wanted> {
  const lines = wishes.map(wish => priceLine(wish, buyer));
  const bought = lines.filter(({ wish }) => !wish.isUnselected);
  const campaigns = (['shopCampaign', 'platformCampaign'] as const).flatMap(level => {
    for (const line of lines) line[level] = campaignOf(line, level, lines);
    return [...new Set(lines.flatMap(line => line[level] ?? []))].map(campaign => {
      const progress = measure(
        campaign,
        lines.filter(line => line[level] === campaign),
        bought.filter(({ wish }) => wish.givenBy === campaign),
      );
      share(
        progress.off,
        progress.lines.filter(({ wish }) => !wish.isUnselected),
        level === 'shopCampaign' ? 'shopOff' : 'platformOff',
      );
      return progress;
    });
  });
  return {
    lines,
    campaigns,
    goods: sum(bought.map(({ cents }) => cents)),
    points: sum(bought.map(({ points }) => points)),
    tax: sum(bought.map(({ tax }) => tax)),
    shopOff: sum(bought.map(({ shopOff }) => shopOff)),
    platformOff: sum(bought.map(({ platformOff }) => platformOff)),
  };
}

/** Returns the selected campaign of a line, by default the first whose threshold the lines reach or can reach. */
function campaignOf(
  { wish, options }: PricedLine,
  level: 'shopCampaign' | 'platformCampaign',
  lines: PricedLine[],
) {
  const chosen = wish[level];
  if (chosen === null) return undefined;
  const fitting = options.filter(
    ({ groupType }) => groupType === (level === 'shopCampaign' ? 'SHOP' : 'PLATFORM'),
  );
  const isReached = (campaign: Campaign) => {
    const canJoin = (line: PricedLine) =>
      line.options.includes(campaign) && (line.wish[level] === undefined || line.wish[level] === campaign.id);
    return measure(campaign, lines.filter(canJoin), []).isMet;
  };
  return fitting.find(({ id }) => id === chosen) ?? fitting.find(isReached) ?? fitting[0];
}

function priceLine<Wanted extends Wish>(wish: Wanted, buyer: Buyer): PricedLine<Wanted> {
  const { variant, quantity, joins, agreed, givenBy } = wish;
  const { item } = variant;
  const special = givenBy?.goods?.find(({ itemId }) => itemId === item.id);
  const unit: UnitPrice = special
    ? { cents: toCents(special.price), points: 0, isMemberPrice: false }
    : (agreed ?? priceOf(variant, buyer, joins));
  const cents = amountOf(unit.cents, quantity, item);
  const isOwnPrice = unit.promotion && unit.promotion.playType !== 'STRAIGHT_DOWN';
  return {
    wish,
    unit,
    cents,
    points: unit.points * quantity,
    tax: taxOn(item, cents),
    options: special || unit.points || isOwnPrice ? [] : campaignsFor(item),
    ...NOTHING_OFF,
  };
}

/** Returns the campaigns of an item. Flash sales and pre-sales can't be combined with campaigns. */
export function campaignsFor(item: MallItem): Campaign[] {
  const running = promotionOf(item);
  const isOffer = running && isRunning(running) && ['SECKILL', 'PRESELL'].includes(running.playType);
  if (isOffer) return [];
  return item.offers.flatMap(offer => (offer in CAMPAIGNS ? CAMPAIGNS[offer as keyof typeof CAMPAIGNS] : []));
}

/** Calculates the progress of lines in a campaign. */
export function measure<Wanted extends Wish>(
  campaign: Campaign,
  lines: PricedLine<Wanted>[],
  given: PricedLine<Wanted>[],
): Progress<Wanted> {
  const { key, steps, isCycle, goods } = campaign;
  const bought = lines.filter(({ wish }) => !wish.isUnselected);
  const cents = sum(bought.map(amountAfterDiscounts));
  // Items sold by weight count as one piece.
  const pieces = sum(bought.map(({ wish }) => (wish.variant.item.kilos ? 1 : wish.quantity)));
  const isReached = ({ fee = 0, quantity = 0 }: Step) =>
    bought.length > 0 && cents >= toCents(fee) && pieces >= quantity;

  const step = steps.findLast(isReached);
  const times =
    step && isCycle ? Math.floor(step.fee ? cents / toCents(step.fee) : pieces / (step.quantity ?? 1)) : 1;
  const [first] = steps;
  const next =
    isCycle && first ? repeated(first, step ? times + 1 : 1) : steps.find(each => !isReached(each));
  const gives = (step?.gives ?? 0) * times;
  const off = step ? Math.min(cents, offOf(key, gives, step, bought)) : 0;
  const allowed = goods && step ? gives : 0;
  const chosen = sum(given.map(({ wish }) => wish.quantity));
  return {
    campaign,
    lines,
    isMet: !!step,
    off,
    allowed,
    chosen,
    details: {
      ...describeSteps(campaign, { step, next, gives, off }),
      needFee: next?.fee && (toCents(next.fee) - cents) / 100,
      needQuantity: next?.quantity && next.quantity - pieces,
      ...(goods && { limitedQuantity: allowed, validGiftQuantity: chosen }),
    },
  };
}

const repeated = ({ fee, quantity, gives }: Step, times: number): Step => ({
  fee: fee && fee * times,
  quantity: quantity && quantity * times,
  gives: gives * times,
});

interface Reached {
  step?: Step;
  next?: Step;
  gives: number;
  off: number;
}

/** Returns the current benefit and what is missing for the next one. */
function describeSteps(
  { key, steps, isCycle }: Campaign,
  { step, next, gives, off }: Reached,
): CampaignDetails {
  const shown = step ?? next;
  const isRate = key === 'percent.discount';
  const discount = isRate || key === 'deduction' ? off / 100 : gives;
  return {
    fee: shown?.fee,
    quantity: shown?.quantity,
    discount: key === 'compose.fixed.price' ? shown?.gives : discount,
    discountRatio: isRate ? step?.gives : undefined,
    nextDiscount: isRate ? undefined : next?.gives,
    nextDiscountRatio: isRate ? next?.gives : undefined,
    useMode: isCycle ? 'CYCLE' : steps.length > 1 ? 'LADDER' : 'SINGLE',
  };
}

function offOf(key: Campaign['key'], gives: number, { quantity = 0 }: Step, lines: PricedLine[]) {
  const piecesOf = () => lines.flatMap(({ wish, unit }) => Array<number>(wish.quantity).fill(unit.cents));
  if (key === 'deduction') return toCents(gives);
  if (key === 'percent.discount') {
    return Math.round(sum(lines.map(amountAfterDiscounts)) * (1 - gives / 10));
  }
  // The most expensive pieces have a fixed total price.
  if (key === 'compose.fixed.price') {
    const dearest = piecesOf()
      .sort((one, other) => other - one)
      .slice(0, quantity);
    return Math.max(0, sum(dearest) - toCents(gives));
  }
  if (key === 'fixed.price') return sum(piecesOf().map(unit => Math.max(0, unit - toCents(gives))));
  return 0;
}

/** Returns the amount of a line after discounts. */
export const amountAfterDiscounts = (line: PricedLine) =>
  line.cents - sum((Object.keys(NOTHING_OFF) as (keyof Deductions)[]).map(each => line[each]));

/** Distributes a discount over lines in proportion to their amounts. */
export function share(off: number, lines: PricedLine[], field: keyof Deductions) {
  for (const [index, part] of divide(off, lines.map(amountAfterDiscounts)).entries()) {
    const line = lines[index];
    if (line) line[field] += part;
  }
}

/** Divides an amount in proportion to `others`, without rounding differences. */
export function divide(amount: number, others: number[]): number[] {
  let [left, rest] = [amount, sum(others)];
  return others.map(other => {
    const part = rest ? Math.round((left * other) / rest) : 0;
    left -= part;
    rest -= other;
    return part;
  });
}

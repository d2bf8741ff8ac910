import type { CampaignDetails } from '@/services/types/trade/campaigns';
import { sum, toCents } from '../money';
import { CAMPAIGNS, type Campaign, type Step } from './campaigns';
import type { MallItem } from './items';
import type { Promotion } from './promotions';
import { SHOPS, type ShopName } from './shops';
import { isForeign, typeOf, type Variant } from './variants';

/** What the mall's prices depend on, beside the hour. */
export interface Buyer {
  /** Pays for the membership, which has prices of its own. */
  isPaid?: boolean;
}

/** The promotion that the item is in, or will be. */
export const promotionOf = ({ promotion }: MallItem, now = Date.now()): Promotion | undefined =>
  promotion && now < promotion.endAt ? promotion : undefined;

export const isRunning = ({ startAt }: Promotion, now = Date.now()) => now >= startAt;

/** Whether its promotion hasn't started, and it isn't sold before. */
export function isToCome(item: MallItem) {
  const promotion = promotionOf(item);
  if (!promotion || promotion.playType === 'STRAIGHT_DOWN') return false;
  return !isRunning(promotion) && !promotion.sellsBefore;
}

export interface UnitPrice {
  cents: number;
  /** Beside the money. */
  points: number;
  isMemberPrice: boolean;
  /** What makes it cheaper. */
  promotion?: Promotion;
}

export const ordinaryCents = ({ item, more }: Variant) => toCents(item.price + more);
/** In yuan, if there was another. */
export const formerPriceOf = ({ item: { originalPrc }, more }: Variant) => originalPrc && originalPrc + more;
export const promotionCents = ({ item, more }: Variant) => toCents(item.promotionPrice + more);
export const memberCents = ({ item, more }: Variant) =>
  item.memberPrc === undefined ? undefined : toCents(item.memberPrc + more);

/**
 * What one piece costs, or of goods sold by weight one step. Everybody gets a price cut; a seckill, a group purchase
 * or a pre-sale has to be joined. A pre-sale stays one at a member's price.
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

/** What the customs ask for goods from abroad. */
const TAX_RATE = 0.091;

export const taxOn = (item: MallItem, cents: number) =>
  isForeign(item) && item.page.taxRateBearer !== 'SELLER' ? Math.round(cents * TAX_RATE) : 0;

/** Whether something is sent at all. Services and codes aren't. */
export const isSent = (item: MallItem) => typeOf(item) === 'COMMON' || typeOf(item) === 'GIFT';

/** What is paid with points comes free. */
export const hasFee = (item: MallItem) => isSent(item) && !item.pointPrc;

/** The delivery of goods of one shop, for what they cost together: its fee, and who pays it in the buyer's place. */
export function deliveryOf(shop: ShopName, cents: number, { isPaid }: Buyer) {
  const { fee, freeFrom } = SHOPS[shop].delivery;
  const isFree = cents >= toCents(freeFrom);
  return {
    fee: toCents(fee),
    byShop: isFree ? toCents(fee) : 0,
    byMembership: isPaid && !isFree ? toCents(fee) : 0,
  };
}

/** One thing that somebody wants to buy. */
export interface Wish {
  variant: Variant;
  quantity: number;
  /** At the price of the item's promotion. */
  joins?: boolean;
  /** At a price that was promised earlier. */
  agreed?: UnitPrice;
  /** Not chosen for now: it counts for nothing. */
  isLeftOut?: boolean;
  /** A gift of this campaign, or what it sells at a price of its own. */
  givenBy?: Campaign;
  /** The campaign that the buyer chose, or null for none. */
  shopCampaign?: number | null;
  platformCampaign?: number | null;
}

/** What is taken off a line, in the order in which it happens: by campaigns, by coupons, and by points. */
const NOTHING_OFF = { shopOff: 0, platformOff: 0, shopCouponOff: 0, platformCouponOff: 0, pointOff: 0 };
type Deductions = typeof NOTHING_OFF;

export interface PricedLine<Wanted extends Wish = Wish> extends Deductions {
  wish: Wanted;
  unit: UnitPrice;
  /** Of all pieces, before anything is taken off. */
  cents: number;
  points: number;
  tax: number;
  /** The campaigns that it can take part in, and does. */
  options: Campaign[];
  shopCampaign?: Campaign;
  platformCampaign?: Campaign;
}

/** How far the lines of a campaign have got. */
export interface Progress<Wanted extends Wish = Wish> {
  campaign: Campaign;
  lines: PricedLine<Wanted>[];
  isMet: boolean;
  /** What it takes off. */
  off: number;
  /** The gifts, or pieces at a price of its own, that it allows, and those that are chosen. */
  allowed: number;
  chosen: number;
  details: CampaignDetails;
}

export interface Basket<Wanted extends Wish = Wish> {
  lines: PricedLine<Wanted>[];
  campaigns: Progress<Wanted>[];
  /** Of what isn't left out, before campaigns. */
  goods: number;
  points: number;
  tax: number;
  shopOff: number;
  platformOff: number;
}

/** What a line costs whose unit has this price. */
const amountOf = (unit: number, quantity: number, { kilos = 1 }: MallItem) =>
  Math.round((unit * quantity) / kilos);

/** Prices what somebody wants, for the cart, the check-out and everything else alike. */
export function priceBasket<Wanted extends Wish>(wishes: Wanted[], buyer: Buyer): Basket<Wanted> {
  const lines = wishes.map(wish => priceLine(wish, buyer));
  const bought = lines.filter(({ wish }) => !wish.isLeftOut);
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
        progress.lines.filter(({ wish }) => !wish.isLeftOut),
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

/** The campaign that the buyer chose for a line. Else the first that these lines have reached, or can reach. */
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

/** What the item takes part in. A seckill and a pre-sale are offers of their own. */
export function campaignsFor(item: MallItem): Campaign[] {
  const running = promotionOf(item);
  const isOffer = running && isRunning(running) && ['SECKILL', 'PRESELL'].includes(running.playType);
  if (isOffer) return [];
  return item.offers.flatMap(offer => (offer in CAMPAIGNS ? CAMPAIGNS[offer as keyof typeof CAMPAIGNS] : []));
}

/** How far these lines have got in a campaign, with the gifts that were chosen. */
export function measure<Wanted extends Wish>(
  campaign: Campaign,
  lines: PricedLine<Wanted>[],
  given: PricedLine<Wanted>[],
): Progress<Wanted> {
  const { key, steps, isCycle, goods } = campaign;
  const bought = lines.filter(({ wish }) => !wish.isLeftOut);
  const cents = sum(bought.map(restOf));
  // A bag of apples is one piece, whatever it weighs.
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

/** What the lines get, and what they would get for some more. */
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
    return Math.round(sum(lines.map(restOf)) * (1 - gives / 10));
  }
  // The dearest pieces, as many as it names, cost together what it gives.
  if (key === 'compose.fixed.price') {
    const dearest = piecesOf()
      .sort((one, other) => other - one)
      .slice(0, quantity);
    return Math.max(0, sum(dearest) - toCents(gives));
  }
  if (key === 'fixed.price') return sum(piecesOf().map(unit => Math.max(0, unit - toCents(gives))));
  return 0;
}

/** What a line still costs. */
export const restOf = (line: PricedLine) =>
  line.cents - sum((Object.keys(NOTHING_OFF) as (keyof Deductions)[]).map(each => line[each]));

/** Divides what is taken off among lines by what they cost, to the cent. */
export function share(off: number, lines: PricedLine[], field: keyof Deductions) {
  for (const [index, part] of divide(off, lines.map(restOf)).entries()) {
    const line = lines[index];
    if (line) line[field] += part;
  }
}

/** Parts of an amount in proportion to some others. Together they are the whole. */
export function divide(amount: number, others: number[]): number[] {
  let [left, rest] = [amount, sum(others)];
  return others.map(other => {
    const part = rest ? Math.round((left * other) / rest) : 0;
    left -= part;
    rest -= other;
    return part;
  });
}

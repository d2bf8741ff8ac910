/*
 * Prices a member's stored cart and converts it to the responses for the whole cart and for a
 * single campaign. Both go through openCart, which sorts entries into goods, gifts and invalid
 * lines, prices the goods to learn which gifts they earn, and then prices everything once more.
 * toCart groups the result by shop and campaign, while toPartialCart picks one campaign. Nothing
 * here changes the stored cart. Amounts stay in cents until a response is built, and campaigns,
 * wishes and lines are matched by object identity, so copying them too early breaks the lookups.
 */
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type {
  Cart,
  CartCounts,
  CartLine,
  CartLineGroup,
  CartShop,
  PartialCart,
} from '@/services/types/trade/cart';
import { bilingual } from '../../bilingual';
import { boughtOf, type MallOrder } from '../orders/records';
import { type Campaign, findCampaign } from './campaigns';
import { COUPONS, type CouponName, couponOf, isOffered, type OwnedCoupon, toOffered } from './coupons';
import { canReach, toShopRecord } from './item-page';
import type { MallItem } from './items';
import {
  amountAfterDiscounts,
  type Basket,
  type Buyer,
  isRunning,
  isUpcoming,
  measure,
  type PricedLine,
  type Progress,
  priceBasket,
  priceOf,
  promotionOf,
  type Wish,
} from './pricing';
import { benefitIdOf, promotionIdOf } from './promotions';
import { type MallShop, SHOPS } from './shops';
import { leftOf, type Sold } from './stock';
import { describeSku, findVariant, tradeOf, type Variant } from './variants';

export interface CartEntry {
  /**
   * Automatic gifts get a calculated id instead, see openCart.
   */
  id: number;
  skuId: number;
  quantity: number;
  isSelected: boolean;
  /** Campaign of a gift or add-on. */
  givenBy?: number;
  /** Selected campaigns, null for none. */
  shopCampaign?: number | null;
  /**
   * Null and undefined differ: null sets noUsePlatformCampaign on the line, while undefined leaves
   * it false because no choice was made.
   */
  platformCampaign?: number | null;
}

/**
 * Without 'NONE' and undefined, a value of this type is a real reason, and obstacleTo returns
 * undefined for a variant that can be bought.
 */
type Obstacle = Exclude<CartLine['invalidType'], 'NONE' | undefined>;

interface CartContext {
  sold: Sold;
  buyer: Buyer;
  provinceId?: number | string;
}

/** Returns why a variant can't be bought from the cart, if so. */
export function obstacleTo(variant: Variant, { sold, buyer, provinceId }: CartContext): Obstacle | undefined {
  const { item, isMade } = variant;
  const promotion = promotionOf(item);
  // The first reason that applies wins, so a withdrawn item is reported as off the shelf even if
  // it is also sold out.
  if (!isMade || item.isItemDelete || item.isFrozen) return 'OFF_SHELF';
  if (!leftOf(sold, variant)) return 'SOLD_OUT';
  if (!canReach(item, provinceId)) return 'OUT_OF_RANGE';
  // Flash sales and pre-sales are only sold on the item page, unless the member price is lower.
  const isItemPageOnly = promotion?.playType === 'SECKILL' || promotion?.playType === 'PRESELL';
  // Applies while the promotion is running. Before it starts, isUpcoming below refuses the item
  // whatever the member price is.
  const isRefused = isItemPageOnly && isRunning(promotion) && !priceOf(variant, buyer, true).isMemberPrice;
  return isRefused || isUpcoming(item) ? 'CAMPAIGN_NOT_SATISFIED' : undefined;
}

/** Maximum quantity for this buyer. */
export const maxQuantity = (sold: Sold, variant: Variant, bought = 0) =>
  Math.min(leftOf(sold, variant), Math.max(0, (variant.item.most ?? Number.POSITIVE_INFINITY) - bought));

interface CartWish extends Wish {
  entry: CartEntry;
  /**
   * Result of maxQuantity: with 8 left, a limit of 5 per buyer and 2 already bought, it is min(8,
   * 5 - 2) = 3. Without a limit only the stock counts, and it never falls below 0 because of
   * earlier purchases.
   */
  most: number;
}

interface Owner {
  cart: CartEntry[];
  mallCoupons: OwnedCoupon[];
  mallOrders: MallOrder[];
  member: Buyer;
}

interface CartQuestion {
  type?: string;
  /**
   * Narrows an O2O cart to the shop with this id. It has no effect on the other cart.
   */
  smallCarId?: number;
  location?: { districtList?: (number | string)[] };
}

const isAskedFor = ({ shop }: MallItem, { type, smallCarId }: CartQuestion) => {
  const { shopType, id } = SHOPS[shop];
  // The two carts never overlap: O2O shops appear only when asked for, and all other shops only
  // when not.
  return type === 'O2O' ? shopType === 'O2O' && (!smallCarId || id === smallCarId) : shopType !== 'O2O';
};

/** Returns the automatic gifts of a campaign. */
export const giftsOf = ({ campaign, allowed }: Progress, items: MallItem[]) =>
  (campaign.givesAll && allowed ? (campaign.goods ?? []) : []).flatMap(({ itemId }) => {
    // Gifts name an item, but a line needs a variant, so the first one is taken: item 30902
    // becomes variant 3090201. A gift whose variant isn't found is left out.
    const variant = findVariant(items, itemId * 100 + 1);
    return variant ? { variant, quantity: allowed, givenBy: campaign } : [];
  });

/** Returns the content of the requested cart with prices for its owner and delivery region. */
function openCart({ items, sold }: { items: MallItem[]; sold: Sold }, owner: Owner, question: CartQuestion) {
  const buyer = owner.member;
  // The first district in the list is taken as the province. It is undefined if the request has no
  // location.
  const provinceId = question.location?.districtList?.[0];
  const invalid: { entry: CartEntry; variant: Variant; why: Obstacle }[] = [];
  const goods: CartWish[] = [];
  const gifts: CartWish[] = [];
  for (const entry of owner.cart) {
    const variant = findVariant(items, entry.skuId);
    // Entries of unknown variants or of the other cart are skipped silently and don't count as
    // invalid.
    if (!variant || !isAskedFor(variant.item, question)) continue;
    const why = obstacleTo(variant, { sold, buyer, provinceId });
    // Earlier purchases are counted for the item, not for the single variant.
    const most = maxQuantity(sold, variant, boughtOf(owner.mallOrders, variant.item.id));
    // givenBy must follow the spread, which would otherwise put the campaign's numeric id back in
    // place of the campaign.
    const wish = { entry, variant, most, ...entry, givenBy: findCampaign(entry.givenBy) };
    if (why) invalid.push({ entry, variant, why });
    else if (wish.givenBy) gifts.push(wish);
    else goods.push({ ...wish, isUnselected: !entry.isSelected || entry.quantity > most });
  }

  // Prices the goods as if all were selected, to find the gifts that this cart could earn. Those
  // stay visible when their goods are deselected, instead of moving to the invalid lines.
  const everything = priceBasket(
    goods.map(wish => ({ ...wish, isUnselected: false })),
    buyer,
  );
  for (const { givenBy, variant, quantity } of everything.campaigns.flatMap(each => giftsOf(each, items))) {
    // This entry isn't stored, so its id is calculated to stay the same between requests: campaign
    // 7103 and item 30902 give 710330902. Item ids must stay below 100,000 to keep these ids
    // distinct.
    const entry = {
      id: givenBy.id * 100_000 + variant.item.id,
      skuId: variant.id,
      quantity,
      isSelected: true,
      givenBy: givenBy.id,
    };
    // The maximum equals the quantity, so an automatic gift isn't counted as disabled.
    gifts.push({ entry, variant, most: quantity, ...entry, givenBy });
  }
  // Returns the same objects that are in gifts, which the includes check below relies on.
  const valid = earnedBy(everything, gifts);
  for (const gift of gifts) {
    if (!valid.includes(gift)) invalid.push({ ...gift, why: 'CAMPAIGN_NOT_SATISFIED' });
  }
  // Checks the valid gifts again, now against the selected goods only. If the whole cart allows
  // one gift but the selection allows none, the gift remains a valid line but is unselected.
  const selected = earnedBy(priceBasket(goods, buyer), valid);
  // The final pricing has to include the gifts, because add-ons have a price of their own. The
  // copies are made only after selected has been compared with the original wishes.
  const basket = priceBasket(
    [...goods, ...valid.map(wish => ({ ...wish, isUnselected: !selected.includes(wish) }))],
    buyer,
  );
  return { basket, invalid };
}

/** Returns the gifts and add-ons that the basket qualifies for. Surplus ones are dropped. */
function earnedBy({ campaigns }: Basket, gifts: CartWish[]) {
  // Pieces taken so far for each campaign.
  const chosen = new Map<Campaign | undefined, number>();
  return gifts.filter(({ givenBy, quantity }) => {
    // Gifts of a givesAll campaign are each compared with the allowance alone, since the buyer
    // gets all of them. Otherwise the pieces add up across the campaign's gifts.
    const pieces = (givenBy?.givesAll ? 0 : (chosen.get(givenBy) ?? 0)) + quantity;
    // A campaign that isn't in the basket allows 0, so its gifts are dropped.
    const isEarned = pieces <= (campaigns.find(({ campaign }) => campaign === givenBy)?.allowed ?? 0);
    // Dropped gifts use up nothing. With 2 allowed and quantities of 1, 2 and 1, the second would
    // make 3 and is dropped, and the third still fits. Earlier entries have priority.
    if (isEarned) chosen.set(givenBy, pieces);
    return isEarned;
  });
}

export function toMatched({
  campaign,
  lines,
  isMet,
  details,
}: Progress<Wish & { entry?: CartEntry }>): MatchedCampaign {
  const { id, groupType, key, playType, playTags, playDescription, steps, goods, givesAll } = campaign;
  const { english = {} } = campaign as { english?: object };
  // Finds the step whose thresholds equal those in details, or -1 if there is none. A step without
  // thresholds matches details without them. For campaign 7103 at step 0, validContentId becomes
  // 71030.
  const step = steps.findLastIndex(
    ({ fee, quantity }) => fee === details.fee && quantity === details.quantity,
  );
  return bilingual(
    {
      id,
      benefitId: id + 1000,
      groupType,
      playType,
      playTags,
      playDescription,
      satisfied: isMet,
      display: { key, details },
      lines: lines.flatMap(({ wish }) => wish.entry?.id ?? []),
      lastMatchedStep: isMet ? step : undefined,
      giftSendType: goods && (givesAll ? 'ALL' : 'USER_CHOICE'),
      discountId: id + 1000,
      validContentId: id * 10 + step,
    },
    english,
  );
}

/**
 * Measures the campaign without any lines, so the option describes the campaign itself and not the
 * cart's progress towards it.
 */
const toOption = (campaign: Campaign) => toMatched(measure(campaign, [], []));

const toCartShop = (shop: MallShop): CartShop => ({
  ...toShopRecord(shop),
  entity: { id: shop.merchantId },
  companyEntity: { id: shop.merchantId + 100 },
});

const describeLine = ({ id, quantity }: CartEntry, variant: Variant): CartLine => {
  const { item } = variant;
  const { itemName, mainImage, businessType, english } = item;
  return {
    id,
    item: bilingual(
      { id: item.id, itemName, mainImage, businessType, commerceType: tradeOf(item) },
      { itemName: english.itemName },
    ),
    sku: describeSku(variant),
    shop: { id: SHOPS[item.shop].id },
    skuQty: quantity,
  };
};

function toLine(line: PricedLine<CartWish>): CartLineGroup {
  const { wish, unit, tax, options, shopCampaign, platformCampaign } = line;
  const { entry, variant, givenBy, most, isUnselected } = wish;
  const { item } = variant;
  // Gifts refer to their campaign.
  const inShop = shopCampaign ?? (givenBy?.groupType === 'SHOP' ? givenBy : undefined);
  // A line's own campaign comes first. The campaign that gave the line only fills in on the level
  // it belongs to, shop or platform.
  const inMall = platformCampaign ?? (givenBy?.groupType === 'PLATFORM' ? givenBy : undefined);
  const source = givenBy
    ? givenBy.key === 'emit.exchange'
      ? 'PREFERENTIAL_EXCHANGE'
      : 'PREFERENTIAL_GIFT'
    : 'DEFAULT';
  // For items sold by weight the price is shown per kilo and rounded to a cent: 2990 cents for 2
  // kilos become 1495, shown as 14.95. They also start at their weight as the minimum quantity
  // unless the item sets another one.
  return {
    type: 'LINE',
    cartLine: {
      ...describeLine(entry, variant),
      price: { actualAmt: Math.round(unit.cents / (item.kilos ?? 1)) / 100, tariff: tax / 100 },
      maxLimitQty: most,
      minLimitQty: item.least ?? item.kilos ?? 1,
      isSelected: !isUnselected,
      isEnabled: entry.quantity <= most,
      invalidType: 'NONE',
      sourceType: source,
      cartLineSourceDict: source,
      cartLineTypeDict: 'NORMAL',
      isPaidMemberPrice: unit.isMemberPrice,
      optionalCampaignList: options.map(toOption),
      matchShopCampaign: inShop && toOption(inShop),
      matchPlatformCampaign: inMall && toOption(inMall),
      noUseShopCampaign: entry.shopCampaign === null,
      noUsePlatformCampaign: entry.platformCampaign === null,
      matchSkuCampaign: unit.promotion && { playType: unit.promotion.playType },
      itemPromotion: unit.promotion && {
        campaignId: promotionIdOf(item.id),
        benefitId: benefitIdOf(item.id),
      },
    },
  };
}

/**
 * Goods above their maximum count as disabled and never as selected, because openCart deselects
 * them.
 */
const countsOf = (lines: PricedLine<CartWish>[]): Required<CartCounts> => ({
  totalLineCnt: lines.length,
  disableLineCnt: lines.filter(({ wish }) => wish.entry.quantity > wish.most).length,
  selectedLineCnt: lines.filter(({ wish }) => !wish.isUnselected).length,
});

/** Returns the coupons of a shop or of the mall. */
const offeredBy = (shop: string | undefined, owned: OwnedCoupon[]) =>
  (Object.keys(COUPONS) as CouponName[])
    .filter(name => couponOf(name).shop === shop && isOffered(name))
    .map(name => toOffered(name, owned));

/** Converts the cart to a response. */
export function toCart(world: { items: MallItem[]; sold: Sold }, owner: Owner, question: CartQuestion): Cart {
  const { basket, invalid } = openCart(world, owner, question);
  const { lines, campaigns, goods, shopOff, platformOff, tax } = basket;
  // Weighed items count as one piece in selectedItemQty whatever their quantity, so 3 of a weighed
  // item and 2 of another make 3.
  const selected = lines.filter(({ wish }) => !wish.isUnselected);
  // Shops appear in the order of their first line. Gifts are left out, so a gift alone doesn't
  // open a group for its shop.
  const shops = [
    ...new Set(lines.filter(({ wish }) => !wish.givenBy).map(({ wish }) => wish.variant.item.shop)),
  ];
  // Tax is reported apart from totalAmt: goods of 50000 cents with 3000 off by the shop and 5000
  // off by the platform give 420 yuan, whatever the tariff is.
  return {
    group: {
      totalLineCnt: lines.length + invalid.length,
      hitPlatformCampaignList: campaigns
        .filter(({ campaign }) => campaign.groupType === 'PLATFORM')
        .map(toMatched),
      platformCartCouponList: offeredBy(undefined, owner.mallCoupons),
      children: [
        {
          type: 'VALID',
          ...countsOf(lines),
          children: shops.map(shop => {
            // Gifts are excluded because they are listed beneath the campaign that gave them, even
            // if the gift item belongs to another shop.
            const own = lines.filter(({ wish }) => wish.variant.item.shop === shop && !wish.givenBy);
            // A shop campaign goes to the shop of its first line, and one without lines is left
            // out. The check needs the campaigns to hold the same line objects as the basket.
            const earned = campaigns.filter(
              ({ campaign, lines: [first] }) => campaign.groupType === 'SHOP' && first && own.includes(first),
            );
            const given = (campaign: Campaign) => lines.filter(({ wish }) => wish.givenBy === campaign);
            return {
              type: 'SHOP',
              ...countsOf([...own, ...earned.flatMap(({ campaign }) => given(campaign))]),
              shop: toCartShop(SHOPS[shop]),
              shopCouponList: offeredBy(shop, owner.mallCoupons),
              children: [
                ...earned.map(progress => ({
                  type: 'CAMPAIGN' as const,
                  cartCampaign: toMatched(progress),
                  giftLineInfoList: given(progress.campaign).map(({ wish }) => ({
                    cartLineId: wish.entry.id,
                    skuId: wish.entry.skuId,
                    selectedQuantity: wish.quantity,
                  })),
                  campaignSelectedQuantity: progress.chosen,
                  children: [...progress.lines, ...given(progress.campaign)].map(toLine),
                })),
                ...own.filter(({ shopCampaign }) => !shopCampaign).map(toLine),
              ],
            };
          }),
        },
        {
          type: 'INVALID',
          children: invalid.map(({ entry, variant, why }) => ({
            type: 'LINE',
            cartLine: {
              ...describeLine(entry, variant),
              invalidType: why,
              isSelected: false,
              isEnabled: false,
            },
          })),
        },
      ],
    },
    total: {
      excludeSkuTotalAmt: goods / 100,
      totalAmt: (goods - shopOff - platformOff) / 100,
      shopDiscountAmt: shopOff / 100,
      platformDiscountAmt: platformOff / 100,
      totalTariff: tax / 100,
      selectedItemQty: selected.reduce(
        (sum, { wish }) => sum + (wish.variant.item.kilos ? 1 : wish.quantity),
        0,
      ),
      needReconfirm: campaigns.some(({ allowed, chosen }) => chosen < allowed),
    },
  };
}

/** Returns the progress of one campaign. */
export function toPartialCart(
  world: { items: MallItem[]; sold: Sold },
  owner: Owner,
  question: CartQuestion,
  campaignId?: number | string | null,
): PartialCart {
  const { basket } = openCart(world, owner, question);
  const campaign = findCampaign(campaignId);
  if (!campaign) return {};
  // A campaign that the basket doesn't contain is measured without lines, so the response still
  // describes it, with a total of 0.
  const progress = basket.campaigns.find(each => each.campaign === campaign) ?? measure(campaign, [], []);
  // Deselected lines belong to the campaign's progress but don't add to its total.
  const cents = progress.lines
    .filter(({ wish }) => !wish.isUnselected)
    .reduce((sum, line) => sum + amountAfterDiscounts(line), 0);
  return { total: { totalAmt: cents / 100 }, group: { selectHitCampaign: toMatched(progress) } };
}

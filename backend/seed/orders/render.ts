/*
 * Turns a priced purchase into the data of the confirmation page. `toRender` works out the facts
 * about the whole contract, then converts each shop's part with `toOrder`, which converts its
 * lines with `toLine`. The parts share one function from `toReferences` that remembers which
 * campaigns of the mall were already written out, so they must be converted once and in the order
 * of the result. Amounts stay in cents while they are added up and become yuan when they are
 * written to the result.
 */
import type { SavedAddress } from '@/services/types/basic';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type {
  CanBuy,
  CouponEntry,
  PreOrderRender,
  Reference,
  RenderedLine,
  RenderedOrder,
  TradeSource,
} from '@/services/types/trade/checkout';
import type { MemberPassenger } from '@/services/types/traveller';
import { bilingual } from '../../bilingual';
import type { Campaign } from '../mall/campaigns';
import { toMatched } from '../mall/cart';
import { toOwned } from '../mall/coupons';
import { toShopRecord } from '../mall/item-page';
import { isSent } from '../mall/pricing';
import { SHOPS } from '../mall/shops';
import { describeSku } from '../mall/variants';
import { sum, toYuan } from '../money';
import { amountsOf, sourceOf } from './contracts';
import { isFlightProduct } from './flight-products';
import { isUsable, type OwnedCard, toCardEntry } from './gift-cards';
import { type CouponUse, depositOf, dueFor, type OrderLine, type Purchase, type ShopPart } from './purchase';
import { withReferences } from './references';
import { createSlots } from './slots';
import { toPreSale } from './views';

/**
 * An item with `kilos` is sold by weight and counts as one piece whatever its quantity. A line of
 * 3 boxes and a weighed line of quantity 2 give 3 + 1 = 4.
 */
const piecesOf = (lines: OrderLine[]) =>
  sum(lines.map(({ wish }) => (wish.variant.item.kilos ? 1 : wish.quantity)));

/** Subtotal before discounts of the mall. */
function subtotalOf({ lines, delivery }: ShopPart) {
  const { goods, tax, shopOff, shopCouponOff, fee, byShop } = amountsOf(lines, delivery);
  // Works in cents: goods of 20000, 3000 off by the shop, a fee of 1000 and 400 of it paid by the
  // shop give 17600. `byMembership`, `byCoupon` and the platform discounts are left out on purpose
  // of the total, so it can be higher than what `dueFor` returns.
  return goods + tax - shopOff - shopCouponOff + fee - byShop;
}

// The app identifies the coupon by another field, so `id` only numbers the rows.
const toEntry = ({ coupon, isUsed }: CouponUse, index: number): CouponEntry => ({
  ...toOwned(coupon),
  id: index + 1,
  checked: isUsed,
});
/**
 * A coupon is usable if it takes something off, so one with an `off` of 0 goes to `others`. Rows
 * are numbered after the split. Both lists therefore start at 1, and the same `id` can occur in
 * each.
 */
const toLists = (coupons: CouponUse[]) => ({
  usable: coupons.filter(({ off }) => off).map(toEntry),
  others: coupons.filter(({ off }) => !off).map(toEntry),
});

/** Data for the confirmation page. */
export interface Rendering {
  /** Id of the contract. */
  id: number;
  purchase: Purchase;
  canBuy: CanBuy;
  /**
   * Only reaches the page for pre-sales, inside `preSale`.
   */
  mobile?: string;
  certificateId?: number;
  address?: SavedAddress;
  /**
   * Has to contain the same objects as `purchase.cards`, because the used amounts are looked up by
   * object and not by id.
   */
  cards: OwnedCard[];
  isPickedUp: boolean;
  tradeSource?: TradeSource;
  passengers?: MemberPassenger[];
}

/** Converts a purchase for the confirmation page. */
export function toRender(rendering: Rendering): PreOrderRender {
  const { id, purchase, canBuy, certificateId, address, cards, isPickedUp, tradeSource } = rendering;
  const { stage, parts, lines, coupons, maxPoints, usedPoints, due, pricePoints, campaigns } = purchase;
  const isDeposit = stage === 'DEPOSIT';
  const isSomethingSent = lines.some(({ wish }) => isSent(wish.variant.item));
  // One shop of another type is enough to hide the delivery time and the choice of pick-up for the
  // whole purchase.
  const isSameDay = parts.every(({ shop }) => SHOPS[shop].shopType === 'O2O');
  // The facts about pre-sales for the whole page follow the first line alone. `toLine` adds the
  // details for each line itself.
  const presale = lines[0]?.unit.promotion?.playType === 'PRESELL' ? lines[0].unit.promotion : undefined;
  const hasPoints = lines.some(({ unit }) => unit.points);
  const types = lines.map(({ wish }) => wish.variant.item.businessType);
  // Only a purchase made up entirely of gift cards counts here, while a single flight product or
  // membership is enough for `isForPeople`. A gift card bought together with a box of tea can thus
  // still be paid with other gift cards.
  const isGiftCard = types.every(type => type === 'ELECTRONIC_GIFT_CARD');
  const isForPeople = types.some(type => isFlightProduct(type) || type === 'PLUS_MEMBER');

  const platformCampaignOf = toReferences(campaigns);
  // The index becomes part of the paths of references, so it must stay the position in
  // `renderTradeOrderTOList`. Sorting or filtering `orders` afterwards would make references point
  // to the wrong line.
  const orders = parts.map((part, index) => toOrder(part, index, purchase, platformCampaignOf));
  const { usable, others } = toLists(coupons);
  const used = new Map(purchase.cards.map(({ card, cents }) => [card, cents]));
  const takesCards = !isDeposit && !isGiftCard;
  const delivery = (field: 'fee' | 'byShop' | 'byMembership') => sum(parts.map(part => part.delivery[field]));
  // Covers the lines of all shops, with delivery set to zero because `delivery` sums those costs
  // separately. This is why `byCoupon` has to be added to the platform coupons below.
  const amounts = amountsOf(lines, { fee: 0, byShop: 0, byMembership: 0, byCoupon: 0 });

  // `orderList` reuses the lines that are already converted. Converting them again would give
  // references only, as the campaigns have been written out by then. Each card lands in exactly
  // one list of `benefitInfo`: if the purchase takes no cards, even usable ones are listed as
  // unavailable.
  return withReferences<PreOrderRender>({
    renderTradeContractRspVO: {
      id,
      tradeSource,
      certificateId,
      // The page can only show one place for pick-up.
      bizArea:
        isSameDay && isSomethingSent && parts.length === 1
          ? ['SITE_SHIPPING', 'SITE_PICK_UP']
          : ['SITE_SHIPPING'],
      selectedAddress: address && {
        id: address.id,
        receiverName: address.receiverName,
        receiverPhone: address.receiverPhone,
        districtList: address.districtList?.map(({ name, level }) => ({
          districtName: name,
          districtLevel: level,
        })),
        poiName: address.poi,
        detailAddress: address.detail,
      },
      canUsePoints: maxPoints ? [maxPoints] : [],
      usedPointNum: usedPoints,
      availablePlatformCouponList: usable,
      disablePlatformCouponList: others,
      renderTradeOrderTOList: orders,
      skuTotalCount: piecesOf(lines),
      skuAmt: toYuan(amounts.goods),
      shippingAmtExcludeShopDiscount: toYuan(delivery('fee') - delivery('byShop')),
      shippingDiscountAmt: toYuan(delivery('byMembership')),
      platformDiscountAmt: toYuan(amounts.platformOff),
      platformCouponDiscountAmt: toYuan(
        amounts.platformCouponOff + sum(parts.map(part => part.delivery.byCoupon)),
      ),
      pointDiscountTotalAmt: toYuan(usedPoints),
      needPayAmt: toYuan(due),
      actualNeedPayPoints: pricePoints,
    },
    visibleTO: {
      addressInfoIsVisible: isSomethingSent && !isPickedUp,
      reservedPhoneNumberVisible: isPickedUp,
      pickupTimeVisible: isPickedUp,
      deliveryTimeVisible: isSameDay && !isPickedUp,
      buyerNoteIsVisible: isSomethingSent && stage !== 'BALANCE',
      shippingFeeIsVisible: isSomethingSent && !isPickedUp && !isDeposit,
      shopActivityFeeIsVisible: !isDeposit && !hasPoints && !isForPeople,
      couponInfoIsVisible: !isDeposit && !hasPoints,
      platformActivityFeeIsVisible: !isDeposit && amounts.platformOff > 0,
      memberPointsIsVisible: !isDeposit && !hasPoints && !isGiftCard && !isForPeople,
      shoppingCardInfoVisible: takesCards,
      canShowBalanceTime: isDeposit,
      shipTimeVisible: !!presale,
    },
    visibleInfo: { shoppingCardInfoVisible: takesCards },
    priceInfo: { benefitDiscountFee: toYuan(sum([...used.values()])) },
    benefitInfo: {
      availableList: takesCards
        ? cards.filter(card => isUsable(card)).map(card => toCardEntry(card, used.get(card)))
        : [],
      unavailableList: cards.filter(card => !takesCards || !isUsable(card)).map(card => toCardEntry(card)),
      totalUsedCount: used.size,
    },
    buyCanBuyTO: canBuy,
    preSale: presale && { mobile: rendering.mobile },
    selectedPassengers: rendering.passengers,
    orderList: orders.map(({ renderTradeOrderLineRspVOList: orderLineList }) => ({
      activityOrderList: [{ orderLineGroups: [{ orderLineList }] }],
    })),
  });
}

/** Includes a campaign of the mall in its first line. Other lines refer to it. */
function toReferences(campaigns: Purchase['campaigns']) {
  // Belongs to one call of `toReferences`, so every rendering starts with no campaign written out.
  const paths = new Map<Campaign, string>();
  return (line: OrderLine, path: string): (MatchedCampaign | Reference)[] => {
    const progress = campaigns.find(({ campaign }) => campaign === line.platformCampaign);
    // Also covers lines without a campaign of the mall.
    if (!progress) return [];
    const firstPath = paths.get(progress.campaign);
    if (firstPath) return [{ $ref: `$root.${firstPath}` }];
    // The index 0 is right because a line gets at most one entry. For the second line of the first
    // shop, the path ends in
    // `renderTradeOrderTOList[0].renderTradeOrderLineRspVOList[1].matchedPlatformBenefitList[0]`,
    // and later lines with this campaign get it with `$root.` in front.
    paths.set(progress.campaign, `${path}.matchedPlatformBenefitList[0]`);
    return [toMatched(progress)];
  };
}

/** Converts the part of one shop. */
function toOrder(
  part: ShopPart,
  place: number,
  purchase: Purchase,
  platformCampaignOf: ReturnType<typeof toReferences>,
): RenderedOrder {
  const { stage } = purchase;
  const isDeposit = stage === 'DEPOSIT';
  const shop = toShopRecord(SHOPS[part.shop]);
  const { merchantId } = SHOPS[part.shop];
  const amounts = amountsOf(part.lines, part.delivery);
  const deposit = depositOf(part.lines);
  // The deposit has been paid when the balance is due, so it is taken off both totals. With a
  // subtotal of 59900 and a deposit of 10000 cents, the page shows 100 yuan in the deposit stage
  // and 499 in the balance stage.
  const earlier = stage === 'BALANCE' ? deposit : 0;
  const { usable, others } = toLists(part.coupons);
  // Slots are sorted by day and hour, so the first enabled one is the earliest possible delivery.
  const slots = createSlots();
  // Repeats the nesting of the result of `toRender`. If a field on this path is renamed there, it
  // must be renamed here too, or the references lead nowhere.
  const path = `renderTradeContractRspVO.renderTradeOrderTOList[${place}].renderTradeOrderLineRspVOList`;
  // `groupsOf` assigns a campaign to this shop if the campaign's first line is one of the very
  // objects in `part.lines`. Campaigns without lines are dropped.
  return bilingual<RenderedOrder>(
    {
      shop,
      shopId: shop.id,
      shopName: shop.shopName,
      sellerId: merchantId,
      tradeQty: piecesOf(part.lines),
      skuTotalCount: piecesOf(part.lines),
      shopDiscountAmt: toYuan(amounts.shopOff),
      shopCouponDiscountAmt: toYuan(amounts.shopCouponOff),
      taxAmt: toYuan(amounts.tax),
      shippingAmt: toYuan(amounts.fee),
      shippingDiscountAmt: toYuan(amounts.byShop),
      orderTotalAmt: toYuan(isDeposit ? deposit : subtotalOf(part) - earlier),
      needPayAmt: toYuan(isDeposit ? deposit : dueFor(part.lines, part.delivery) - earlier),
      actualNeedPayPoints: amounts.points,
      ...(SHOPS[part.shop].shopType === 'O2O' && {
        shopScheduleTimeList: [{ arriveTimeList: slots }],
        immediateDeliveryTime: slots.find(({ enable }) => enable),
      }),
      availableShopCouponList: usable,
      disableShopCouponList: others,
      renderTradeOrderLineRspVOList: part.lines.map((line, index) =>
        toLine(line, platformCampaignOf(line, `${path}[${index}]`)),
      ),
      shopBenefitGroupList: groupsOf(part, purchase),
    },
    { shopName: SHOPS[part.shop].english.name },
  );
}

/**
 * Converts one line. `unit.cents` is the price of a single unit, while `cents` covers the whole
 * quantity. Weighed items show their price per kilogram: a unit of 0.5 kilos for 1495 cents gives
 * 2990, shown as 29.9 yuan.
 */
function toLine(
  line: OrderLine,
  matchedPlatformBenefitList: RenderedLine['matchedPlatformBenefitList'],
): RenderedLine {
  const { wish, unit, cents, tax } = line;
  const { variant, quantity, key } = wish;
  const source = sourceOf(line);
  const { item } = variant;
  return {
    uniqueKey: key,
    shopSkuId: variant.id,
    tradeQty: quantity,
    itemBusinessType: item.businessType,
    shopSku: { ...describeSku(variant), salePrc: toYuan(unit.cents), shopId: SHOPS[item.shop].id },
    tradeOrderLinePrice: {
      displayUnitAmt: Math.round(unit.cents / (item.kilos ?? 1)) / 100,
      displaySkuAmt: toYuan(cents),
      taxAmt: toYuan(tax),
      pointUnitAmt: unit.points,
    },
    campaignSubType: unit.promotion?.playType,
    promotionTag: source === 'NORMAL' ? undefined : source,
    tradeOrderLineBusinessType: source,
    matchedPlatformBenefitList,
    isPaidMemberPrice: unit.isMemberPrice,
    preSaleInfoTO:
      unit.promotion?.playType === 'PRESELL' ? toPreSale(unit.promotion, cents, quantity) : undefined,
  };
}

/** Returns the campaigns of a shop with their lines and gifts. */
const groupsOf = ({ lines }: ShopPart, { campaigns }: Purchase): RenderedOrder['shopBenefitGroupList'] =>
  campaigns
    .filter(({ campaign, lines: [first] }) => campaign.groupType === 'SHOP' && first && lines.includes(first))
    .map(progress => ({
      matchedShopBenefit: toMatched(progress),
      tradeOrderLineSet: progress.lines.map(({ wish }) => wish.key),
      giftTradeOrderLineSet: lines
        .filter(({ wish }) => wish.givenBy === progress.campaign)
        .map(({ wish }) => wish.key),
      giftSelectedQty: progress.chosen,
    }));

/*
 * Turns a checkout request, whose ids may be strings, numbers or absent, into the numeric form
 * that pricing and ordering use. Lines become wishes with a resolved variant and checked quantity,
 * followed by automatic gifts; the payment part becomes a set of choices. In both results, null
 * records that the buyer declined a benefit, while undefined means that the request named none.
 */
import type { Id } from '@/services/types/query';
import type {
  BalanceRenderRequest,
  CreateRequest,
  OrderLineRequest,
  RenderRequest,
} from '@/services/types/trade/checkout';
import { Refusal } from '../../refusal';
import { findCampaign } from '../../seed/mall/campaigns';
import { giftsOf } from '../../seed/mall/cart';
import { priceBasket } from '../../seed/mall/pricing';
import { promotionIdOf } from '../../seed/mall/promotions';
import type { Choices, OrderWish } from '../../seed/orders/purchase';
import type { Account, World } from '../../world';
import { variantOf } from '../mall/items';

/**
 * Handles null separately because Number(null) would give the id 0.
 */
export const idOf = (id?: Id | null) => (id === undefined || id === null ? undefined : Number(id));

function readLine(world: World, line: OrderLineRequest, index: number): OrderWish {
  const variant = variantOf(world, line.shopSkuId);
  const quantity = Number(line.tradeQty);
  // Goods with a kilos value are sold in multiples of it: 1.5 at 0.5 kilos is 3 steps, while 0.7
  // is 1.4 steps and refused. The tolerance is needed because 0.3 / 0.1 gives 2.9999999999999996.
  // Writing !(steps > 0) also refuses NaN from an unreadable quantity.
  const steps = quantity / (variant.item.kilos ?? 1);
  if (!(steps > 0) || Math.abs(steps - Math.round(steps)) > 1e-9) {
    throw new Refusal('order.quantity', '商品数量有误', 'This quantity isn’t possible');
  }
  const { chosenShopBenefit, chosenPlatformBenefit, businessType } = line;
  const isGiven = businessType === 'GIFT' || businessType === 'EXCHANGE';
  // For a gift or exchange line, these links name the campaign that grants it, and the shop link
  // takes precedence.
  const [shop, platform] = [idOf(chosenShopBenefit?.linkId), idOf(chosenPlatformBenefit?.linkId)];
  return {
    key: index + 1,
    variant,
    quantity,
    cartLineId: idOf(line.cartLineId),
    joins: idOf(line.campaignId) === promotionIdOf(variant.item.id),
    givenBy: isGiven ? findCampaign(shop ?? platform) : undefined,
    shopCampaign: line.noUseShopCampaigns ? null : shop,
    platformCampaign: line.noUsePlatformCampaigns ? null : platform,
    distributorId: idOf(line.distributorId),
  };
}

/** Returns the requested lines and their automatic gifts. */
export function readLines(
  world: World,
  { member }: Account,
  { renderTradeOrderLineReqVO = [] }: RenderRequest,
): OrderWish[] {
  const wishes = renderTradeOrderLineReqVO.map((line, index) => readLine(world, line, index));
  // The requested lines must be priced first, because the campaigns they reach decide the gifts.
  // Campaigns where something was already chosen add no automatic ones.
  const { campaigns } = priceBasket(wishes, member);
  const gifts = campaigns.flatMap(progress => (progress.chosen ? [] : giftsOf(progress, world.items)));
  // Gift keys continue after those of the wishes, so keys stay unique: three wishes have 1 to 3
  // and the first gift gets 4.
  return [...wishes, ...gifts.map((gift, index) => ({ ...gift, key: wishes.length + index + 1 }))];
}

/** Returns the selected coupons, points and gift cards. */
export function readChoices(request: RenderRequest | BalanceRenderRequest | CreateRequest): Choices {
  const {
    chosenPlatformCoupon,
    noUsePlatformCoupon,
    chosenShopCouponList = [],
    benefitParams = [],
  } = request;
  // A request type without this field counts as using points. If the field is present, it must be
  // truthy.
  const usesPoints = !('enablePointDeduction' in request) || request.enablePointDeduction;
  // Points are cut to a whole number of at least 0: 120.7 gives 120, while -5 or unreadable input
  // gives 0. If a shop is listed twice, its last entry counts.
  return {
    platformCoupons: noUsePlatformCoupon
      ? null
      : chosenPlatformCoupon?.flatMap(({ couponId }) => idOf(couponId) ?? []),
    shopCoupons: Object.fromEntries(
      chosenShopCouponList.map(({ shop, noUseShopCoupon, chosenBenefit }) => [
        shop?.id,
        noUseShopCoupon ? null : idOf(chosenBenefit?.couponId),
      ]),
    ),
    points: usesPoints ? Math.max(0, Math.floor(Number(request.usedPointNum)) || 0) : 0,
    // Removes duplicates, so that a card can't pay twice.
    cards: [
      ...new Set(
        benefitParams
          .filter(({ benefitType }) => benefitType === 'SHOPPING_CARD')
          .map(({ benefitId }) => Number(benefitId)),
      ),
    ],
  };
}

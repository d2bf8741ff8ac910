/*
 * Turns the cart's state into the data that the order confirmation works with. `toPurchase` picks
 * the selected lines of the valid group, derives the trade type from them and the cart's scope,
 * and maps each line with `toOrderLine`, which reduces matched campaigns to id links with
 * `linkTo`.
 */
import type { Id } from '@/services/types/query';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type { CartLine } from '@/services/types/trade/cart';
import type { OrderLineRequest } from '@/services/types/trade/checkout';
import type { CartScope } from '@/utils/cart-params';
import { CART_LINE_TAG, CART_PRODUCT_PROMO_TAG_MAP } from '@/utils/constants/cart';
import { SHOP_TYPE } from '@/utils/constants/items';
import { ORDER_SOURCE } from '@/utils/constants/trade';
import { getReceiveLocation } from '@/utils/delivery-region';
import { isCrossProduct } from '@/utils/order-texts';
import type { Purchase } from '@/utils/purchase';
import { linesIn, validGroupOf } from './cart-lines';
import type { CartState } from './cart-store';

/**
 * Gives undefined for a missing campaign or one without an id, so callers can use the result as
 * the condition for adding a field.
 */
const linkTo = (campaign?: MatchedCampaign): { linkId?: Id } | undefined =>
  campaign?.id ? { linkId: campaign.id } : undefined;

/**
 * Optional fields are spread in behind a condition. Spreading false or undefined adds nothing, so
 * a field that doesn't apply is absent from the request.
 */
function toOrderLine(line: CartLine): OrderLineRequest {
  const { id, sku, skuQty = 1, itemPromotion, sourceType, bundledCode } = line;
  // Opting out beats a match: a line with `noUseShopCampaign` sends that flag and no link, even if
  // a campaign matched.
  const shop = line.noUseShopCampaign ? undefined : linkTo(line.matchShopCampaign);
  const platform = line.noUsePlatformCampaign ? undefined : linkTo(line.matchPlatformCampaign);
  // The platform campaign takes precedence when both apply. With neither, this is undefined and a
  // gift line gets no `giftSendType`.
  const giver = platform ? line.matchPlatformCampaign : shop && line.matchShopCampaign;
  return {
    cartLineId: id,
    shopSkuId: sku?.id ?? 0,
    tradeQty: skuQty,
    orderedQty: skuQty,
    bundledCode,
    ...(itemPromotion && {
      campaignId: itemPromotion.campaignId,
      piscesBenefitId: itemPromotion.benefitId,
    }),
    ...(sourceType &&
      sourceType !== CART_LINE_TAG.normal && {
        businessType: CART_PRODUCT_PROMO_TAG_MAP[sourceType] ?? null,
      }),
    ...(line.noUseShopCampaign && { noUseShopCampaigns: true }),
    ...(shop && { chosenShopBenefit: shop }),
    ...(line.noUsePlatformCampaign && { noUsePlatformCampaigns: true }),
    ...(platform && { chosenPlatformBenefit: platform }),
    ...(sourceType === CART_LINE_TAG.gift && giver && { giftSendType: giver.giftSendType }),
  };
}

/** Converts the selected lines to a purchase for the confirmation page. */
export function toPurchase({ cart, region }: CartState, { businessType }: CartScope): Purchase {
  const selected = linesIn(validGroupOf(cart)).filter(({ isSelected }) => isSelected);
  // One cross-border item is enough: among three selected lines it makes the whole purchase `cbe`,
  // even in an `o2o` cart.
  const isFromAbroad = selected.some(({ item }) => item && isCrossProduct(item));
  return {
    tradeType: isFromAbroad ? 'cbe' : businessType === SHOP_TYPE.o2o ? 'o2o' : 'bbc',
    orderSource: ORDER_SOURCE.cart,
    orderLineList: selected.map(toOrderLine),
    ...(region && { locationList: getReceiveLocation(region) }),
  };
}

import { postApiItemShopItemDynamic } from '@/services/item';
import type { CurrentSku } from '@/services/types/item-detail';
import type { Id } from '@/services/types/query';
import { CAMPAIGN_SUB_TYPE } from '@/utils/constants/promotions';
import type { ReceiveAddress } from '@/utils/delivery-region';

/** The request requires a position. The app always sends the same one. */
const GEO_LOCATION = { lat: 30.132317, lon: 120.080074 };

/** Fetches the current price and stock of an SKU for a region. */
export const getSkuNow = (shopSkuId: Id, { provinceId, cityId, regionId }: ReceiveAddress) =>
  postApiItemShopItemDynamic({ shopSkuId, provinceId, cityId, regionId, geoLocation: GEO_LOCATION });

/** Returns the `playType` of the current promotion. */
export const promotionOf = ({ matchedBenefit }: CurrentSku) => matchedBenefit?.benefitCampaignLink?.playType;

/** Returns the unit price in the cart. Promotions that users join on the item's page don't apply there. */
export function cartPriceOf(sku: CurrentSku, isPaidMember?: boolean) {
  const { salePrc, memberPrc, hitPromotions = [] } = sku;
  if (salePrc === undefined) return undefined;
  const cut = hitPromotions.find(({ playType }) => playType === CAMPAIGN_SUB_TYPE.straightDown);
  const isCut = promotionOf(sku) === CAMPAIGN_SUB_TYPE.straightDown;
  return Math.min(salePrc, (isCut && cut?.payAmount) || salePrc, (isPaidMember && memberPrc) || salePrc);
}

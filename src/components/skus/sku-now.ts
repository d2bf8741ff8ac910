import { postApiItemShopItemDynamic } from '@/services/item';
import type { CurrentSku } from '@/services/types/item-detail';
import type { Id } from '@/services/types/query';
import { CAMPAIGN_SUB_TYPE } from '@/utils/constants/promotions';
import type { ReceiveAddress } from '@/utils/delivery-region';

/** The back end asks for a place, and gets the same one from everybody. */
const GEO_LOCATION = { lat: 30.132317, lon: 120.080074 };

/** What a variant costs, and how much of it there is for this region. */
export const getSkuNow = (shopSkuId: Id, { provinceId, cityId, regionId }: ReceiveAddress) =>
  postApiItemShopItemDynamic({ shopSkuId, provinceId, cityId, regionId, geoLocation: GEO_LOCATION });

/** The play type of the promotion that sets its price now. */
export const promotionOf = ({ matchedBenefit }: CurrentSku) => matchedBenefit?.benefitCampaignLink?.playType;

/** What one piece costs in the cart. Promotions that are joined on the item's page don't count there. */
export function cartPriceOf(sku: CurrentSku, isPaidMember?: boolean) {
  const { salePrc, memberPrc, hitPromotions = [] } = sku;
  if (salePrc === undefined) return undefined;
  const cut = hitPromotions.find(({ playType }) => playType === CAMPAIGN_SUB_TYPE.straightDown);
  const isCut = promotionOf(sku) === CAMPAIGN_SUB_TYPE.straightDown;
  return Math.min(salePrc, (isCut && cut?.payAmount) || salePrc, (isPaidMember && memberPrc) || salePrc);
}

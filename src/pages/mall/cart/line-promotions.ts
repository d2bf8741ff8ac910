import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type { CartLine, CartLineChange } from '@/services/types/trade/cart';
import { CART_PROMOTION_LEVEL } from '@/utils/constants/cart';

/** A campaign for a line, or `NO_PROMOTION`. */
export type PromotionOption = Pick<MatchedCampaign, 'id' | 'playTags' | 'playDescription'>;

export const NO_PROMOTION: PromotionOption = { id: -1 };

/** A shop's promotion can be combined with one of the mall. */
export interface Promotions {
  shop?: PromotionOption;
  platform?: PromotionOption;
}

/** Returns the promotions available for a line, and the selected ones. */
export function getPromotionInfo(line: CartLine) {
  const optionsOf = (level: string) => {
    const options: PromotionOption[] = (line.optionalCampaignList ?? []).filter(
      ({ groupType }) => groupType === level,
    );
    return options.length ? [...options, NO_PROMOTION] : [];
  };
  const shopPromotionList = optionsOf(CART_PROMOTION_LEVEL.shop);
  const platformPromotionList = optionsOf(CART_PROMOTION_LEVEL.platform);
  const choose = (options: PromotionOption[], isNone?: boolean, match?: MatchedCampaign) =>
    options.length && isNone ? NO_PROMOTION : match;
  return {
    shopPromotionList,
    platformPromotionList,
    selectedShopPromo: choose(shopPromotionList, line.noUseShopCampaign, line.matchShopCampaign),
    selectedPlatformPromo: choose(
      platformPromotionList,
      line.noUsePlatformCampaign,
      line.matchPlatformCampaign,
    ),
  };
}

/** Converts the choice for the request. A level without a choice stays unchanged. */
export const toChoice = (id: number, { shop, platform }: Promotions): CartLineChange => ({
  id,
  ...(shop &&
    (shop === NO_PROMOTION
      ? { noUseShopCampaign: true, selectShopCampaign: null }
      : { selectShopCampaign: shop.id })),
  ...(platform &&
    (platform === NO_PROMOTION
      ? { noUsePlatformCampaign: true, selectPlatformCampaign: null }
      : { selectPlatformCampaign: platform.id })),
});

import type { CampaignSku } from '@/services/types/item-detail';
import type { GiftLineInfo } from '@/services/types/trade/cart';

/** An offer of a campaign with the user's selection. */
export interface Gift extends CampaignSku {
  /** 0 if the user can't select it. */
  maxQuantity: number;
  quantity: number;
  isChosen: boolean;
}

/** The user's changes, by the id of the gift. */
export type Changes = Record<number, Partial<Pick<Gift, 'quantity' | 'isChosen'>>>;

const NO_LIMIT = 99;

export function toGifts(offers: CampaignSku[], inCart: GiftLineInfo[], changes: Changes): Gift[] {
  return offers.map(offer => {
    const { restQuantity = 0, limitQty = NO_LIMIT, joinLimit = NO_LIMIT } = offer;
    const maxQuantity = Math.max(0, Math.min(restQuantity, limitQty, Math.max(1, joinLimit)));
    const line = inCart.find(({ skuId }) => skuId === offer.skuId);
    const { quantity = line?.selectedQuantity ?? 1, isChosen = !!line } = changes[offer.id] ?? {};
    // Limits the values here, so that the user sees what is counted and sent.
    return {
      ...offer,
      maxQuantity,
      quantity: Math.max(1, Math.min(quantity, maxQuantity)),
      isChosen: isChosen && maxQuantity > 0,
    };
  });
}

export const countOf = (gifts: Gift[]) =>
  gifts.reduce((sum, { isChosen, quantity }) => sum + (isChosen ? quantity : 0), 0);

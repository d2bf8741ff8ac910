import type { CampaignSku } from '@/services/types/item-detail';
import type { GiftLineInfo } from '@/services/types/trade/cart';

/** What a campaign offers, as far as the buyer has chosen it. */
export interface Gift extends CampaignSku {
  /** How many one buyer can have. 0 when it can't be chosen. */
  most: number;
  quantity: number;
  isChosen: boolean;
}

/** What the buyer has changed, by the id of the gift. */
export type Changes = Record<number, Partial<Pick<Gift, 'quantity' | 'isChosen'>>>;

const NO_LIMIT = 99;

export function toGifts(offers: CampaignSku[], inCart: GiftLineInfo[], changes: Changes): Gift[] {
  return offers.map(offer => {
    const { restQuantity = 0, limitQty = NO_LIMIT, joinLimit = NO_LIMIT } = offer;
    const most = Math.max(0, Math.min(restQuantity, limitQty, Math.max(1, joinLimit)));
    const line = inCart.find(({ skuId }) => skuId === offer.skuId);
    const { quantity = line?.selectedQuantity ?? 1, isChosen = !!line } = changes[offer.id] ?? {};
    // The choice on show is the one that counts and is sent.
    return {
      ...offer,
      most,
      quantity: Math.max(1, Math.min(quantity, most)),
      isChosen: isChosen && most > 0,
    };
  });
}

export const countOf = (gifts: Gift[]) =>
  gifts.reduce((sum, { isChosen, quantity }) => sum + (isChosen ? quantity : 0), 0);

import type { PromotionType } from '../codes';
import type { Id } from '../query';

/** What several items together earn, as far as the cart or the order has got. */
export interface MatchedCampaign {
  id: number;
  benefitId?: number;
  groupType?: 'SHOP' | 'PLATFORM';
  playType?: PromotionType;
  /** A short tag, and what it promises. */
  playTags?: string;
  playDescription?: string;
  /** At least one of its steps is reached. */
  satisfied?: boolean;
  display?: CampaignDisplay;
  /** The cart lines that take part. */
  lines?: Id[];
  /** For the gift chooser, which asks the back end with it. */
  lastMatchedStep?: unknown;
  /** "USER_CHOICE" when the buyer chooses among its gifts. */
  giftSendType?: 'USER_CHOICE' | 'ALL';
  discountId?: number;
  validContentId?: number;
}

export interface CampaignDisplay {
  /** One of `ACTIVITY_KEY_TYPE`. */
  key?: string;
  /** Amounts in yuan, rates such as 8.5 for 15 % off. */
  details?: CampaignDetails;
}

export interface CampaignDetails {
  /** The threshold of the step that was reached, else of the next one. */
  fee?: number;
  quantity?: number;
  /** What was earned: yuan off, a price, or pieces. */
  discount?: number;
  discountRatio?: number;
  /** What is missing for the next step, and what that earns. */
  needFee?: number;
  needQuantity?: number;
  nextDiscount?: number;
  nextDiscountRatio?: number;
  /** "CYCLE" is earned anew each time. */
  useMode?: 'SINGLE' | 'CYCLE' | 'LADDER';
  /** The gifts that may be chosen, and those that are. */
  limitedQuantity?: number;
  validGiftQuantity?: number;
}

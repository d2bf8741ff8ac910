import type { PromotionType } from '../codes';
import type { Id } from '../query';

/** A promotion for several items, with its current result for a cart or an order. */
export interface MatchedCampaign {
  id: number;
  benefitId?: number;
  groupType?: 'SHOP' | 'PLATFORM';
  playType?: PromotionType;
  /** Short tag and description. */
  playTags?: string;
  playDescription?: string;
  /** At least one threshold is reached. */
  satisfied?: boolean;
  display?: CampaignDisplay;
  /** Cart lines in the promotion. */
  lines?: Id[];
  /** Needed to request the gifts. */
  lastMatchedStep?: unknown;
  /** "USER_CHOICE" if the buyer chooses the gifts. */
  giftSendType?: 'USER_CHOICE' | 'ALL';
  discountId?: number;
  validContentId?: number;
}

export interface CampaignDisplay {
  /** One of `ACTIVITY_KEY_TYPE`. */
  key?: string;
  /** Amounts are in yuan. A rate such as 8.5 means 15 % off. */
  details?: CampaignDetails;
}

export interface CampaignDetails {
  /** Threshold that was reached, or else the next one. */
  fee?: number;
  quantity?: number;
  /** Current benefit: money off, a price or a number of pieces. */
  discount?: number;
  discountRatio?: number;
  /** What is missing for the next threshold, and its benefit. */
  needFee?: number;
  needQuantity?: number;
  nextDiscount?: number;
  nextDiscountRatio?: number;
  /** "CYCLE" applies repeatedly. */
  useMode?: 'SINGLE' | 'CYCLE' | 'LADDER';
  /** Maximum number of gifts, and number of chosen ones. */
  limitedQuantity?: number;
  validGiftQuantity?: number;
}
